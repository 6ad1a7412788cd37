/*
 * Builds the stair of ranks as one object whose BattleRankAreaController gets the RankSlot of
 * every landing, from left to right, and the text shown while ranks are being counted. That order
 * is the only link between a slot and its rank, so landings must not be reordered.
 */
namespace Zuvanta.Online;

/// <summary>Twelve landings from left to right, each a little higher; on each stands a girl.</summary>
static class RankStair
{
    const int Ranks = 12;
    const float Width = 86, Rise = 5, Height = 46, FaceSize = 78;

    /// <summary>A stair whose first landing has its upper left corner at a point of its parent.</summary>
    public static SceneObject Build(float left, float top)
    {
        SceneObject[] landings = [.. Enumerable.Range(0, Ranks).Select(static i => Landing(i))];
        var counting = Kit.Text("battle_counting", "集計中", Lettering.Name with { Color = Palette.PaleGold }, Place.Box(0, -100, Ranks * Width, 50));
        counting.ActiveSelf = false;
        return new("rankArea")
        {
            Place = Place.Box(left, top, Ranks * Width, Height),
            Components = { new BattleRankAreaController { Slots = [.. landings.Select(static landing => landing.Get<RankSlot>()!)], Counting = counting } },
            Children = { landings, counting },
        };
    }

    static SceneObject Landing(int index)
    {
        // All three fill the landing, and RankSlot.Show leaves just one of them active.
        SceneObject now = Kit.Piece("nowFrame", "ui/stair-own", Place.Fill()), cover = Kit.Piece("otherRankCover", "ui/stair", Place.Fill()),
            counting = Kit.Piece("rankSlot_lock", "ui/stair-counting", Place.Fill());
        var crest = Small("nowIcon", Place.Anchored(0.5f, 1, 40, 40, 0, -27));
        now.Children.Add(crest);
        // The pivot is at the feet, so when Show enlarges the own girl from 78 to 96 she grows
        // upwards and stays on her landing.
        var face = Small("characterFace", Place.Anchored(0.5f, 1, FaceSize, FaceSize, 0, -8).WithPivot(0.5f, 0) with { Position = new(0, -8) });
        face.Add(new Group());
        // Landing 11 begins 55 higher and is 101 tall instead of 46, so all landings end on one
        // line.
        return new("rank")
        {
            Place = Place.Box(index * Width, -index * Rise, Width, Height + index * Rise),
            Components = { new RankSlot { NowFrame = now, RankCover = cover, CountingFrame = counting, Face = face.Get<Picture>()!, Crest = crest.Get<Picture>()! } },
            Children = { now, cover, counting, face },
        };
    }

    static SceneObject Small(string name, Place place) => Kit.Icon(name, null, place, keepsAspect: true);
}
