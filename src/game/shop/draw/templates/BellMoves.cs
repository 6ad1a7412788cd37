namespace Zuvanta.Shop;

/// <summary>How the small bells of a draw come in on their cords, and open one after the other.</summary>
static class BellMoves
{
    /// <summary>Until the first bell opens: there the music opens too.</summary>
    const float FirstOpening = 1.75f;

    /// <summary>From one prize to the next.</summary>
    const float Step = 0.5f;

    /// <summary>Before it opens, a bell falls and then keeps still for a moment.</summary>
    const float Fall = 0.2f, Still = 0.2f;

    /// <summary>Until whoever is inside has looked out.</summary>
    const float Look = 0.7f;

    const float Flight = 0.4f;

    /// <summary>Seconds into the show at which late ears can come out at the earliest: everything else keeps still then.</summary>
    const float FirstRest = 1.5f, Rest = 0.05f;

    public static AnimationStates For(BellRack rack, GachaEffect.MimiType[] ears)
    {
        var tracks = new List<Track>();
        float open = FirstOpening, landed = FirstRest;
        for (int i = 0; i < ears.Length; i++)
        {
            if (ears[i] == GachaEffect.MimiType.Second) open = Math.Max(open, landed + Rest + Fall + Still);
            float prize = open + (ears[i] == GachaEffect.MimiType.None ? 0.04f : Look);
            AddBell(tracks, rack, i, open, prize, ears[i] != GachaEffect.MimiType.None);
            AddPrize(tracks, rack, i, prize);
            landed = prize + Flight;
            open = prize + Step;
        }
        var clip = new Clip(landed + 0.2f);
        foreach (var track in tracks) clip.Add(track);
        return new() { ["open"] = clip };
    }

    static void AddBell(List<Track> tracks, BellRack rack, int i, float open, float prize, bool isSomebodyInside)
    {
        string hung = $"Crystal/{i + 1}", cord = $"cords/{i + 1}", effect = $"Effect/Particle System_split{i + 1}", bell = effect + "/bell", near = bell + "/near";
        float drop = open - Still - Fall, arrival = open - Still, gone = prize + 0.3f;
        var way = rack.Places[i] - BellRack.CloseBy;
        float size = rack.BellScale * 100 / 318;

        float come = 0.02f * i;
        tracks.Add(Track.Y(hung, new(come, 1100), new(come + 0.5f, 0, Ease.OutBack)));
        tracks.Add(Track.Y(cord, new(come, 1100), new(come + 0.5f, 0, Ease.OutBack)));
        tracks.Add(Track.Active(hung, new(0, 1), new(prize, 0)));
        tracks.Add(Track.Alpha(hung, new(drop, 1), new(drop + 0.001f, 0)));

        tracks.Add(Track.Active(effect, new(0, 0), new(drop, 1), new(gone, 0)));
        tracks.Add(Track.X(bell, new(drop, way.X), new(arrival, 0, Ease.OutSine)));
        tracks.Add(Track.Y(bell, new(drop, -way.Y), new(arrival, 0, Ease.InQuad), new(prize + 0.04f, 0), new(gone, -1000, Ease.InQuad)));
        tracks.Add(Track.ScaleX(bell, new(drop, size), new(arrival, 1, Ease.InQuad), new(arrival + 0.05f, 1.08f), new(arrival + 0.14f, 1), new(open, 0.97f), new(open + 0.05f, 1.05f), new(open + 0.12f, 1)));
        tracks.Add(Track.ScaleY(bell, new(drop, size), new(arrival, 1, Ease.InQuad), new(arrival + 0.05f, 0.92f), new(arrival + 0.14f, 1), new(open, 1.04f), new(open + 0.05f, 0.95f), new(open + 0.12f, 1)));
        tracks.Add(Track.Rotation(bell, new(drop, -9), new(arrival, 0), new(open - 0.08f, 3), new(open - 0.04f, -3), new(open, 0)));
        tracks.Add(Track.Active(near + "/open", new(0, 0), new(open, 1)));
        if (!isSomebodyInside) return;
        KeyFrame[] blink = [new(0, 0), new(open, 1), new(open + 0.2f, 0), new(open + 0.28f, 1), new(open + 0.4f, 0), new(open + 0.48f, 1)];
        tracks.Add(Track.Active(near + "/eyes", blink));
        tracks.Add(Track.Active(near + "/eyes-shut", [new(0, 0), .. blink.Skip(2).Select(static key => key with { Value = 1 - key.Value })]));
    }

    static void AddPrize(List<Track> tracks, BellRack rack, int i, float start)
    {
        string slot = $"item/{i + 1}";
        var way = BellRack.CloseBy - rack.Places[i];
        float end = start + Flight;
        tracks.Add(Track.Active(slot, new(0, 0), new(start + 0.01f, 1)));
        tracks.Add(Track.X(slot, new(start, way.X), new(end, 0, Ease.InOutSine)));
        tracks.Add(Track.Y(slot, new(start, -way.Y - 60), new(end, 0, Ease.OutBack)));
        tracks.Add(Track.Scale(slot, new(start, 0.3f * rack.PrizeScale), new(end, rack.PrizeScale, Ease.OutQuad)));
        tracks.Add(Track.Rotation(slot, new(start, way.X < 0 ? 30 : -30), new(end, 0, Ease.OutQuad)));
    }
}
