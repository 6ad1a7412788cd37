using SkiaSharp;

namespace Zuvanta.Online;

/// <summary>
/// The room in which an opponent is awaited. Its doors close over the screen; shadows pass behind the paper until one of them comes in.
/// </summary>
public sealed class WaitingRoom : Component
{
    /// <summary>Width of a door, and how far it is pushed aside for the guest.</summary>
    public const float DoorWidth = 540, OpenWidth = 506;

    const float CloseSeconds = 1 / 3f, FlySeconds = 0.25f, PassSeconds = 2.4f;

    static readonly SKColor shadeOfGirls = new(0x5A, 0x2E, 0x1C, 190);

    readonly List<WaitingPage> pages = [];
    readonly Random random = new();
    Routine? passing;

    /// <summary>Everything; off while nobody waits.</summary>
    public required SceneObject Content { get; init; }

    /// <summary>What stands before the doors.</summary>
    public required SceneObject Inside { get; init; }

    public required SceneObject LeftDoor { get; init; }

    public required SceneObject RightDoor { get; init; }

    /// <summary>Between the paper of the right door and its frame.</summary>
    public required SceneObject Shadows { get; init; }

    public required SceneObject Host { get; init; }

    /// <summary>Who waits; none for the player's main girl.</summary>
    public string? HostOutfit { get; set; }

    public required SceneObject Guest { get; init; }

    /// <summary>The guest's cushion and tea.</summary>
    public required SceneObject Seat { get; init; }

    /// <summary>Stamped when the guest comes.</summary>
    public required SceneObject Call { get; init; }

    public required Label Title { get; init; }

    public required Label Large { get; init; }

    public required Label Small { get; init; }

    public required Picture[] Flowers { get; init; }

    public void Enter(WaitingPage page)
    {
        if (pages.Count > 0) pages[^1].Content.ActiveSelf = false;
        pages.Add(page);
        if (pages.Count == 1) Close();
        Refresh();
    }

    public void Leave(WaitingPage page)
    {
        page.Content.ActiveSelf = false;
        pages.Remove(page);
        if (pages.Count > 0)
        {
            Refresh();
            return;
        }
        HostOutfit = null;
        Run(OpenCoroutine());
    }

    /// <summary>Shows the page in front as it is now.</summary>
    public void Refresh()
    {
        if (pages.Count == 0) return;
        var page = pages[^1];
        page.Content.ActiveSelf = true;
        Title.Text = page.Title;
        (Large.Text, Small.Text) = page.Message;
        bool isWaiting = page.Message.Large.Length > 0;
        foreach (var flower in Flowers) flower.Object.ActiveSelf = isWaiting;
        Seat.ActiveSelf = isWaiting;
    }

    /// <summary>The door flies open, and the girl of the opponent stands there.</summary>
    public void Found(string outfit)
    {
        passing?.Stop();
        Shadows.DestroyChildren();
        Refresh();
        foreach (var flower in Flowers) flower.Address = "ui/waiting-flower-lit";
        Put(outfit, Guest, "Idle/Smile1");
        Put(HostOutfit, Host, "Idle/Smile3");
        Slide(RightDoor, -OpenWidth, FlySeconds);
        CommonSE.PlaySE(SEType.s_match);
        Call.ActiveSelf = true;
    }

    protected override void OnFrame()
    {
        if (!Content.ActiveSelf || Call.ActiveSelf) return;
        // One flower after the other lights up.
        int lit = (int)(Stage.Time / 0.6) % Flowers.Length;
        for (int i = 0; i < Flowers.Length; i++) Flowers[i].Address = i == lit ? "ui/waiting-flower-lit" : "ui/waiting-flower";
    }

    static void Put(string? outfit, SceneObject place, string mood)
    {
        outfit ??= OutGameAPIDataManager.instance?.GetFullMainCharacterID() ?? GameKoikoi2.variationIDs[0];
        if (CharacterTable.Shared.FindVariation(outfit) is not { } girl) return;
        place.DestroyChildren();
        place.Children.Add(new SceneObject("figure") { Place = Place.Fill(), Components = { new FigureView(girl.Figure) { InitialAnimation = mood } } });
    }

    static void Slide(SceneObject door, float to, float seconds)
    {
        float from = door.Rect.Position.X;
        Tween.Stop(door, "slide");
        Tween.Value(door, "slide", from, to, seconds, x => door.Rect.Position = door.Rect.Position with { X = x }, Ease.OutCubic);
    }

    void Close()
    {
        StopRoutines();
        Content.ActiveSelf = true;
        Call.ActiveSelf = false;
        Guest.DestroyChildren();
        Put(HostOutfit, Host, "Idle/Normal");
        LeftDoor.Rect.Position = LeftDoor.Rect.Position with { X = -DoorWidth };
        RightDoor.Rect.Position = RightDoor.Rect.Position with { X = DoorWidth };
        Slide(LeftDoor, 0, CloseSeconds);
        Slide(RightDoor, 0, CloseSeconds);
        Inside.GetOrAdd<Group>().FadeTo("alpha", 0, 1, CloseSeconds);
        passing = Run(PassCoroutine());
    }

    Steps OpenCoroutine()
    {
        passing?.Stop();
        Inside.GetOrAdd<Group>().FadeTo("alpha", 1, 0, CloseSeconds / 2);
        Slide(LeftDoor, -DoorWidth, CloseSeconds);
        Slide(RightDoor, DoorWidth, CloseSeconds);
        yield return Wait.Seconds(CloseSeconds);
        Content.ActiveSelf = false;
    }

    /// <summary>Somebody walks by outside, each time another girl.</summary>
    Steps PassCoroutine()
    {
        string[] girls = [.. CharacterTable.Shared.Variations.Select(static girl => girl.Figure).Distinct()];
        random.Shuffle(girls);
        for (int i = 0; ; i++)
        {
            Shadows.DestroyChildren();
            var girl = new SceneObject("shadow")
            {
                Place = GirlPlace.At(0.54f, DoorWidth + 200, 1086),
                Components = { new FigureView(girls[i % girls.Length]) { IsShadow = true, Color = shadeOfGirls, InitialAnimation = "Neutral/Normal" } },
            };
            Shadows.Children.Add(girl);
            float height = girl.Rect.Position.Y;
            Tween.Value(girl, "walk", 0, 1, PassSeconds, way =>
                girl.Rect.Position = new(DoorWidth + 260 - way * (DoorWidth + 520), height + 8 * MathF.Abs(MathF.Sin(way * 18))));
            yield return Wait.Seconds(PassSeconds);
        }
    }
}
