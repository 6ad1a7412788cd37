using System.Globalization;
using SkiaSharp;

namespace Zuvanta.Story;

/// <summary>The places in which stories happen: grounds of the home screen, rooms of the matches, and places of their own.</summary>
static class StoryGrounds
{
    const string Landing = "60050019";

    /// <summary>From here on, one landing for each month.</summary>
    const int FirstLanding = 60050031;

    /// <summary>What the landing's greys are multiplied with, from January to December.</summary>
    static readonly SKColor[] tints =
    [
        new(0xFFA9D6C0), new(0xFFF6B9B4), new(0xFFFFD6E2), new(0xFFD9C6F6), new(0xFFB4CCF9), new(0xFFF9B09A),
        new(0xFFDDEC9E), new(0xFFF0DDB0), new(0xFFFFE08A), new(0xFFFFB47E), new(0xFFB4DC9A), new(0xFFDCE2F6),
    ];

    /// <summary>Fails for a place that nobody has drawn, so that a story stays where it is.</summary>
    public static Template Find(string id) =>
        MonthOf(id) != null || Catalogue.HasPicture(AddressOf(id)) ? new(() => Build(id)) : throw new InvalidKeyException(id);

    static SceneObject Build(string id)
    {
        if (MonthOf(id) is { } month) return BuildLanding(month);
        return new("ground") { Place = Place.Fill(), Components = { new Picture(AddressOf(id)) { TakesTaps = false } }, Children = { StoryMoves.In(id) } };
    }

    /// <summary>A small piece of the place, for the list of stories.</summary>
    public static SceneObject BuildIcon(string id)
    {
        var month = MonthOf(id);
        var icon = new SceneObject("icon") { Place = Place.Fill(), Components = { new Picture($"Story/StageIcon/{(month == null ? id : Landing)}") { Color = month is { } tint ? tints[tint] : SKColors.White, TakesTaps = false } } };
        if (month is { } flower) icon.Children.Add(new SceneObject("flower") { Place = Place.Box(22, 44, 63, 63), Components = { new Picture(FlowerOf(flower)) { TakesTaps = false } } });
        return icon;
    }

    /// <summary>From 0, for one of the twelve landings.</summary>
    static int? MonthOf(string id)
    {
        if (!int.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out int number)) return null;
        int month = number - FirstLanding;
        return month >= 0 && month < tints.Length ? month : null;
    }

    static string FlowerOf(int month) => $"GameStory/flower_{month + 1:00}";

    static SceneObject BuildLanding(int month) => new("ground")
    {
        Place = Place.Fill(),
        Components = { new Picture($"GameStory/ground_{Landing}") { Color = tints[month], TakesTaps = false } },
        Children =
        {
            new SceneObject("flower") { Place = Place.Box(124, 258, 184, 184), Components = { new Picture(FlowerOf(month)) { TakesTaps = false } } },
            StoryMoves.OnLanding(month),
        },
    };

    static string AddressOf(string id) => id[..Math.Min(id.Length, 4)] switch
    {
        "6001" => $"Home/homeBG/ground_{id}",
        "6003" => $"Game/Stage{id[4..]}/stage",
        _ => $"GameStory/ground_{id}",
    };
}
