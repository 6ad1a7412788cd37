namespace Zuvanta.Rewards;

/// <summary>The look of the goals: tablets that hang from two cords before their keeper, and the strips of cloth that lead to others.</summary>
public sealed class MissionFront
{
    /// <summary>She keeps the goals for all girls.</summary>
    const string Keeper = "dog-maple";

    public const float CordTop = 650;

    string shownGirl = "";

    public required SceneObject mission_panel { get; init; }

    /// <summary>Holds whoever looks over the rack.</summary>
    public required SceneObject Girl { get; init; }

    public required SceneObject Cartouche { get; init; }

    /// <summary>Its rows are built by <see cref="MissionRow"/> when they come into sight.</summary>
    public required SceneObject List { get; init; }

    /// <summary>From which the tablets hang.</summary>
    public required SceneObject Cords { get; init; }

    /// <summary>Holds what is told to those who support nobody.</summary>
    public required SceneObject Banner { get; init; }

    public required Label text_onpresent { get; init; }

    public required MissionController.Category[] categories { get; init; }

    public required Button main_button_return { get; init; }

    public required Button main_button_log { get; init; }

    public required Button main_button_receiveall { get; init; }

    public required Button main_button_resist { get; init; }

    public Action<SceneObject, int>? FillRow { get; set; }

    /// <summary>Shows whose goals these are.</summary>
    /// <param name="girl">None for all girls together.</param>
    public void Greet(string? girl)
    {
        string figure = girl == null ? Keeper : CharacterTable.Shared.FindVariation(Client.GetFullMainCharacterID())!.Figure;
        string title = girl == null ? "目標" : CharacterTable.Shared.FindCharacter(girl)?.Name + "の目標";
        Cartouche.Place = Place.Box(48, 166, 124, title.Length > 2 ? 400 : 262);
        Cartouche.Find<Label>("text")!.Text = Kit.Upright(title);
        if (shownGirl == figure) return;
        shownGirl = figure;
        Girl.DestroyChildren();
        Stage.Place(new("figure") { Place = Place.Fill(), Components = { new FigureView(figure) { InitialAnimation = "Idle/Smile3" } } }, Girl);
    }

    /// <summary>Hangs out the tabs that there are, the chosen one undyed.</summary>
    public void Hang(MissionController.Category[] shown, MissionController.Category.id chosen)
    {
        Kit.HangStrips(categories.Select(static category => category.tab!), [.. shown.Select(static category => category.tab!)]);
        foreach (var category in categories) Kit.OpenStrip(category.tab!, category.cid == chosen);
    }

    /// <param name="hasLog">Something has been taken that can be looked at.</param>
    /// <param name="isReady">Something can be taken here.</param>
    /// <param name="isLocked">The girl has to be supported first.</param>
    public void ShowButtons(bool hasLog, bool isReady, bool isLocked)
    {
        main_button_log.Interactable = hasLog;
        main_button_log.Object.ActiveSelf = !isLocked;
        main_button_receiveall.Interactable = isReady;
        main_button_receiveall.Object.ActiveSelf = isReady && !isLocked;
        main_button_resist.Object.ActiveSelf = isLocked;
    }

    public void ShowList(MissionController.Category shown, bool isReload)
    {
        // The other tabs keep theirs.
        if (shown.tab != null) main_button_receiveall.Object.Find<Label>("text")!.Text = $"「{shown.tab.Find<Label>("text")!.Text}」をまとめて受け取る";
        var view = List.Get<ScrollView>()!;
        if (!isReload) view.Offset = default;
        List.Get<RowList>()!.Count = shown.items.Count;
        Cords.ActiveSelf = shown.items.Count > 0;
        Cords.Place = Place.Box(0, CordTop, 1080, Math.Min(MissionRow.Step * shown.items.Count, Kit.StripTop - CordTop));
        text_onpresent.Object.ActiveSelf = shown is { items.Count: 0, cid: not (MissionController.Category.id.supporter or MissionController.Category.id.log) };
        text_onpresent.Text = shown.cid == MissionController.Category.id.daily ? "本日の日課はすべて完了しました。" : "すべて完了しました。";
    }

    /// <summary>Brings the rows in sight up to date.</summary>
    public void Refresh(MissionController.Category? shown)
    {
        foreach (var (row, item) in RowsOf(shown)) MissionRow.Refresh(row, item);
    }

    /// <summary>Lets the tablets whose reward has been taken leave.</summary>
    public Steps TakeDown(MissionController.Category shown) => PrizeRow.Leave([.. RowsOf(shown).Where(static row => row.Item.recivedFlag).Select(static row => row.Row)]);

    IEnumerable<(SceneObject Row, MissionController.Category.Item Item)> RowsOf(MissionController.Category? shown) =>
        List.Get<RowList>()!.Shown.Where(row => row.Number < shown?.items.Count).Select(row => (row.Row, shown!.items[row.Number]));
}
