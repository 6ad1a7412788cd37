namespace Zuvanta.Framework;

/// <summary>What the persistent services show: the fade, and the signs that something is under way.</summary>
static class ServiceTemplates
{
    static readonly AnimationStates Turning = new() { ["turn"] = Turn() };

    public static SceneObject Fade()
    {
        var group = new Group();
        var illustration = new Picture { TakesTaps = false };
        return new("Fade3")
        {
            Place = Place.Fill(),
            Components = { new Canvas(Layer.Fade), group, new Fill(Palette.Night), new Fade3 { canvasGroup = group, illustImage = illustration } },
            Children = { new SceneObject("illust") { Place = Place.Fill(), Components = { illustration } } },
        };
    }

    /// <summary>Sits in the lower left corner, out of the way of what the player does.</summary>
    public static SceneObject Busy()
    {
        var group = new Group { CatchesTaps = false };
        var busy = BusySign(Place.Anchored(0, 0, 104, 104, 84, 84));
        var saving = Kit.Piece("saving", "Main/icon_saving", Place.Anchored(0, 0, 240, 64, 264, 84));
        return new("WaitIcon")
        {
            Place = Place.Fill(),
            Components = { new Canvas(Layer.Busy), group, new WaitIcon { canvasGroup = group, imageObject = busy, saveImageObject = saving } },
            Children = { busy, saving },
        };
    }

    /// <summary>The small sign of a short wait.</summary>
    public static SceneObject Connecting() => new("main_icon_stay")
    {
        Place = Place.Fill(),
        Children = { BusySign(Place.Anchored(1, 1, 104, 104, -84, -214)) },
    };

    /// <summary>The cover for a wait in which nothing else is to be seen.</summary>
    public static SceneObject ConnectingCover() => new("main_cover_stay")
    {
        Place = Place.Fill(),
        Components = { new Fill(Palette.Cover) },
        Children = { BusySign(Place.Centre(160, 160)) },
    };

    static SceneObject BusySign(Place place) => new("busy")
    {
        Place = place,
        Components = { new Picture("Main/icon_busy") { TakesTaps = false }, new Animator(Turning) },
    };

    static Clip Turn()
    {
        var clip = new Clip(1.6f) { Loops = true };
        clip.Add(Track.Rotation("", new(0, 0), new(1.6f, -360)));
        return clip;
    }
}
