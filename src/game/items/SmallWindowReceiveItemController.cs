using ItemData = Zuvanta.Api.OutGameAPIDataManager.ItemDataJSONFormat;

namespace Zuvanta.Items;

/// <summary>Lists the items that the player has received, each kind once with its number.</summary>
public sealed class SmallWindowReceiveItemController() : SmallWindow("Main/Common/small_window_receiveitem")
{
    /// <summary>Hidden, but kept to be shown again: only a window that was placed in a scene.</summary>
    public const int MODE_HIDE = 10;

    const string ScrollPath = "main_small_window_scroll_forMainPanel";

    /// <summary>Of the window without its list.</summary>
    const float HeightOfFrame = 420;

    const int LeastLines = 1;

    Type type;
    List<ItemData> items = [];
    bool isStatic;

    public static SmallWindowReceiveItemController start(Type type, List<ItemData> items)
    {
        var window = start<SmallWindowReceiveItemController>();
        window.type = type;
        window.items = items;
        return window;
    }

    public override void stop()
    {
        if (isStatic) hide();
        else base.stop();
    }

    /// <summary>Puts a window that was placed in a scene away until it is switched on again.</summary>
    public void hide()
    {
        if (!Object.IsActive || m_mode == MODE_HIDE) return;
        stopCoroutine(ref runningRoutine);
        inputBlocker?.setTranslucent(false);
        runningRoutine = Run(Hide());
    }

    /// <summary>Scrolls the list, 0 for its end and 1 for its top, as soon as it has been laid out.</summary>
    public void setScrollPos(float position) => Run(Scroll(position));

    protected override void OnStart()
    {
        isStatic = m_root == null;
        if (isStatic) content = m_root = Object.Find("small_window_receiveitem");
        base.OnStart();
    }

    protected override void OnEnable()
    {
        if (!isStatic) return;
        if (m_mode == MODE_IN) runningRoutine = Run(Open());
        if (m_mode is not (MODE_MAIN or MODE_HIDE)) return;
        setMode(MODE_MAIN);
        inputBlocker?.setTranslucent(true);
        content!.Get<Animator>()!.SetTrigger("viewTrigger");
    }

    protected override Button Build(SceneObject window)
    {
        window.Find<Label>("text_title")!.Text = TitleOf(type);
        var list = window.Find<Label>(ScrollPath + "/Viewport/text_receiveitem")!;
        list.Text = ListOf(items);
        string[] pictures = [.. items.DistinctBy(static item => item.item_id).Select(static item => ItemIcons.PictureOf(item.icon_id.Length > 0 ? item.icon_id : item.item_id))];
        foreach (var (line, picture) in pictures.Index())
            if (Catalogue.HasPicture(picture)) Stage.Place(ItemWindows.Received(picture, line), list.Object);
        // A few items don't need all of the paper.
        window.Rect.Height = Math.Min(window.Rect.Height, HeightOfFrame + ItemWindows.LineHeight * Math.Max(pictures.Length, LeastLines));
        setScrollPos(1);
        // A new level has had its own sound.
        if (type is Type.PresentBox or Type.Mission or Type.Gacha or Type.AutoGacha or Type.RankUp) CommonSE.PlaySE(SEType.s_get);
        return window.Find<Button>("main_button_close")!;
    }

    static string TitleOf(Type type) => type switch
    {
        Type.PresentBox => "お届けものを受け取りました",
        Type.Mission => "報酬を受け取りました",
        Type.Present => "レベルアップ報酬を受け取りました",
        Type.Gacha => "前回の「生肖神社」結果",
        Type.Error => "受け取れなかったもの",
        Type.Shop => "セット内容",
        Type.RankUp => "昇段報酬を受け取りました",
        Type.AutoGacha => "制限時間を迎えた「Sorrin確定 特別参拝」の結果",
        _ => "",
    };

    static string ListOf(List<ItemData> items) => string.Concat(items.GroupBy(static item => item.item_id).Select(static same =>
    {
        int quantity = same.Sum(static item => item.quantity);
        string name = same.First().item_name;
        return quantity > 1 ? $"{name} ×{quantity:N0}\n" : name + "\n";
    }));

    Steps Scroll(float position)
    {
        var list = content!.Find<ScrollView>("window/" + ScrollPath)!;
        yield return Wait.Until(() => list.Content.Rect.Height > 0 || items.Count == 0);
        list.VerticalPosition = position;
    }

    Steps Hide()
    {
        setMode(MODE_HIDE);
        yield return Wait.For(PlayHide());
        Object.ActiveSelf = false;
    }

    /// <summary>Where the items come from; it decides the title.</summary>
    public enum Type { PresentBox, Mission, Present, Gacha, Error, Shop, RankUp, AutoGacha }
}
