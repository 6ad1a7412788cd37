/*
 * Builds a round button from a picture, a caption and one or more signs, with an Animator that
 * shows or hides a glowing ring. The ring follows the animator's "Checked" switch, which nothing
 * here sets. Loop also serves StoryMoves, whose clips repeat in the same way.
 */
namespace Zuvanta.Story;

/// <summary>The round buttons below a story; the one of the present play mode is lit.</summary>
static class StoryControls
{
    const float Size = 100, Middle = 1798, Sign = 54;

    static readonly TextStyle Caption = Lettering.Caption with { Size = 27, Color = Palette.White, Edge = Lettering.OnPicture };

    /// <summary>
    /// The alpha begins and ends its 1.2 seconds at 1, so the pulse has no jump where the clip
    /// starts again.
    /// </summary>
    static readonly AnimationStates Light = new AnimationStates
    {
        ["off"] = new Clip(0) { Track.Active("on", new KeyFrame(0, 0)) },
        ["on"] = Loop(1.2f, Track.Active("on", new KeyFrame(0, 1)), Track.Alpha("on", new(0, 1), new(0.6f, 0.6f, Ease.InOutSine), new(1.2f, 1, Ease.InOutSine))),
    }.OnSwitch("Checked", true, "on").OnSwitch("Checked", false, "off");

    /// <param name="signs">One sign, or two that overlap.</param>
    public static SceneObject Build(string name, string caption, float x, params string[] signs)
    {
        const float step = 24;
        // Keeps the row of signs centred: two stand at -12 and 12, a single one at 0.
        float left = -(signs.Length - 1) * step / 2;
        return new(name)
        {
            Place = Place.Box(x - Size / 2, Middle - Size / 2, Size, Size * 111 / 104),
            Components = { new Picture("ui/button-round"), new Button(), new ButtonLook("ui/button-round"), new Animator(Light) },
            Children =
            {
                Kit.Icon("on", "fx/ring", Place.Centre(150, 150, 0, 3), color: Palette.PaleGold),
                signs.Select((picture, i) => Kit.Icon("sign", picture, Place.Centre(Sign, Sign, left + i * step, 3))),
                Kit.Text("text", caption, Caption, Place.Anchored(0.5f, 0, 160, 40, 0, -24)),
            },
        };
    }

    /// <summary>A clip that starts again at its end.</summary>
    public static Clip Loop(float length, params Track[] tracks)
    {
        // The first and last key of a track should agree, or the picture jumps at each turn.
        var clip = new Clip(length) { Loops = true };
        foreach (var track in tracks) clip.Add(track);
        return clip;
    }
}
