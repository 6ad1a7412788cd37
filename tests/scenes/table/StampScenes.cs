namespace Zuvanta.Scenes.TableScenes;

/// <summary>What players say to each other.</summary>
public static class StampScenes
{
    const int Words = 5;

    /// <summary>Size in the window in which players choose one.</summary>
    const float Scale = 0.45f;

    [TestScene("stamps", "all stamps of all girls, as small as in the window to choose from")]
    public static SceneObject All()
    {
        IEnumerable<(string Girl, int First)> rows = [.. CharacterTable.Shared.Characters.Select(static girl => (girl.Id, 1)), ("021", Words + 1)];
        return new("stamps")
        {
            Place = Place.Fill(),
            Components = { new Picture("ui/panel") },
            // The lowest row first, so that each word lies over the head below it.
            Children = { rows.SelectMany(static (row, y) => Enumerable.Range(0, Words).Select(x => Stamp(row.Girl, row.First + x, x, y))).Reverse() },
        };
    }

    static SceneObject Stamp(string girl, int number, int x, int y)
    {
        string id = string.Format(GameStampSelect.STAMP_ID_BASE, girl, number);
        var stamp = Catalogue.LoadNow<Template>(GameStampSelect.GetStampFileName(id)).Result!.Build();
        stamp.Place = Place.Centre(320, 320, (x - 2) * 200, 880 - y * 135) with { Scale = new(Scale) };
        return stamp;
    }
}
