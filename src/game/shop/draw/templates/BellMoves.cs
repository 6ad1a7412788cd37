using System.Numerics;

namespace Zuvanta.Shop;

/// <summary>
/// How the small bells of a draw come down on their cords, and open one after the other. The moves depend on who is inside, because a
/// girl looks out first. Whoever follows them sees a bell vanish from its cord when it gives its prize, and the prize grow to its full size.
/// </summary>
static class BellMoves
{
    /// <summary>Until the first bell opens: there the music opens too.</summary>
    const float FirstOpening = 1.75f;

    /// <summary>From one prize to the opening of the next bell.</summary>
    const float Step = 0.5f;

    /// <summary>Before it opens, a bell falls and then keeps still for a moment.</summary>
    const float Fall = 0.2f, Still = 0.2f;

    /// <summary>Until whoever is inside has looked out.</summary>
    const float Look = 0.75f;

    const float Flight = 0.4f;

    /// <summary>Late ears come out while everything keeps still: first at this time, later when a prize has arrived.</summary>
    const float FirstRest = 1.5f, Rest = 0.05f;

    const float Turning = 0.3f, Coming = 0.5f;

    public static AnimationStates For(BellRack rack, IReadOnlyList<GachaEffect.MimiType> ears)
    {
        var tracks = new List<Track>
        {
            // One looks down from the great bell, after the small ones.
            Track.Y("", new(0, -1920), new(Turning, 0, Ease.OutCubic)),
            Track.Active("cords", new(0, 0), new(Turning, 1)),
            Track.Active("Crystal", new(0, 0), new(Turning, 1)),
        };
        float open = FirstOpening, rest = FirstRest;
        for (int i = 0; i < ears.Count; i++)
        {
            if (ears[i] == GachaEffect.MimiType.Second) open = Math.Max(open, rest + Rest + Fall + Still);
            bool isSomebodyInside = ears[i] != GachaEffect.MimiType.None;
            float prize = open + (isSomebodyInside ? Look : 0.05f);
            tracks.AddRange(Hang(rack, i, drop: open - Still - Fall, prize));
            tracks.AddRange(Open(rack, i, open, prize, isSomebodyInside));
            tracks.AddRange(Give(rack, i, prize));
            rest = prize + Flight;
            open = prize + Step;
        }
        var clip = new Clip(rest + 0.2f);
        foreach (var track in tracks) clip.Add(track);
        return new() { ["open"] = clip };
    }

    /// <summary>A cord comes down with its bell, sways, and jerks up when the bell leaves it.</summary>
    static IEnumerable<Track> Hang(BellRack rack, int i, float drop, float prize)
    {
        string bell = $"Crystal/{i + 1}", cord = $"cords/{i + 1}";
        float start = Turning - 0.05f + 0.025f * (i * 7 % 10), there = start + Coming, length = rack.Places[i].Y - BellRack.CordTop,
            sway = MathF.Min(9, 2600 / length) * (i % 2 == 0 ? 1 : -1);
        KeyFrame[] down = [new(start, length + 400), new(there, 0, Ease.OutBack)],
            swing = [new(start, sway), new(there, -sway, Ease.InOutSine),
                new(there + 0.3f, sway * 0.5f, Ease.InOutSine), new(there + 0.6f, -sway * 0.2f, Ease.InOutSine), new(there + 0.85f, 0, Ease.InOutSine)];
        foreach (string piece in (string[])[bell, cord])
        {
            yield return Track.Y(piece, down);
            yield return Track.Rotation(piece, swing);
        }
        yield return Track.Active(bell, new(0, 1), new(prize, 0));
        yield return Track.Alpha(bell, new(drop, 1), new(drop + 0.001f, 0));
        yield return Track.ScaleY(cord, new(drop, 1), new(drop + 0.07f, 0.8f, Ease.OutSine), new(drop + 0.2f, 0.93f, Ease.InOutSine),
            new(drop + 0.32f, 0.88f, Ease.InOutSine), new(prize + Flight - 0.1f, 0.88f), new(prize + Flight, 1));
    }

    /// <summary>The bell falls towards the player, opens, and makes room for the next.</summary>
    static IEnumerable<Track> Open(BellRack rack, int i, float open, float prize, bool isSomebodyInside)
    {
        string place = $"Effect/Particle System_split{i + 1}", bell = place + "/bell", near = bell + "/near";
        float arrival = open - Still, drop = arrival - Fall, gone = prize + 0.32f, size = rack.BellScale * 100 / BellRack.Radius;
        Vector2 way = rack.Places[i] - BellRack.CloseBy;
        yield return Track.Active(place, new(0, 0), new(drop, 1), new(gone, 0));
        yield return Track.X(bell, new(drop, way.X), new(arrival, 0, Ease.OutSine));
        yield return Track.Y(bell, new(drop, -way.Y), new(arrival, 0, Ease.InQuad), new(prize, 0), new(prize + 0.08f, 30, Ease.OutSine), new(gone, -1000, Ease.InQuad));
        yield return Track.ScaleX(bell, new(drop, size), new(arrival, 1, Ease.InQuad), new(arrival + 0.05f, 1.09f), new(arrival + 0.14f, 1),
            new(open - 0.02f, 1.05f), new(open + 0.05f, 0.95f), new(open + 0.13f, 1), new(prize - 0.06f, 1), new(prize, 1.06f),
            new(prize + 0.08f, 0.96f));
        yield return Track.ScaleY(bell, new(drop, size), new(arrival, 1, Ease.InQuad), new(arrival + 0.05f, 0.91f), new(arrival + 0.14f, 1),
            new(open - 0.02f, 0.94f), new(open + 0.05f, 1.07f), new(open + 0.13f, 1), new(prize - 0.06f, 1), new(prize, 0.93f),
            new(prize + 0.08f, 1.05f));
        yield return Track.Rotation(bell, new(drop, -9), new(arrival, 0), new(open - 0.08f, 4), new(open - 0.04f, -4), new(open, 0));
        yield return Track.Alpha(place + "/shadow", new(drop, 0), new(arrival, 1, Ease.InQuad), new(prize + 0.08f, 1), new(gone, 0));
        yield return Track.Alpha(place + "/split", new(arrival, 0), new(arrival + 0.1f, 1), new(prize, 1), new(prize + 0.15f, 0));
        yield return Track.Active(near + "/open", new(0, 0), new(open, 1));
        KeyFrame[] awake = isSomebodyInside ? [new(0, 0), new(open, 1), new(open + 0.22f, 0), new(open + 0.3f, 1), new(open + 0.4f, 0), new(open + 0.48f, 1)] : [new(0, 0)];
        yield return Track.Active(near + "/eyes", awake);
        yield return Track.Active(near + "/eyes-shut", [new(0, 0), .. awake.Skip(2).Select(static key => key with { Value = 1 - key.Value })]);
    }

    /// <summary>The prize is tossed out of the bell up to its place.</summary>
    static IEnumerable<Track> Give(BellRack rack, int i, float start)
    {
        string prize = $"item/{i + 1}";
        float end = start + Flight;
        Vector2 way = BellRack.CloseBy - rack.Places[i];
        yield return Track.Active(prize, new(0, 0), new(start + 0.01f, 1));
        yield return Track.X(prize, new(start + 0.06f, way.X), new(end, 0, Ease.OutSine));
        yield return Track.Y(prize, new(start, -way.Y - 160), new(start + 0.06f, -way.Y - 110), new(start + 0.32f, 34, Ease.OutCubic), new(end, 0, Ease.InOutSine));
        yield return Track.Scale(prize, new(start, 0.35f * rack.PrizeScale), new(end, rack.PrizeScale, Ease.OutSine));
        yield return Track.Rotation(prize, new(start, way.X < 0 ? 40 : -40), new(start + 0.3f, way.X < 0 ? -5 : 5, Ease.OutQuad), new(end, 0));
    }
}
