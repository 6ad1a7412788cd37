namespace Zuvanta.Table;

/// <summary>The window in which the player chooses a stamp to send.</summary>
public sealed class GameStampSelect : Component
{
    public const string STAMP_FILENAME_BASE = "Stamp/Character_stamp_{0}";
    public const string STAMP_ID_BASE = "5{0}{1:0000}";
    public const string SHOW_ANIME_KEY = "viewTrigger";
    public const string HIDE_ANIME_KEY = "hideTrigger";

    const float AnimeDuration = 0.16666667f;

    /// <summary>Height of the window by <see cref="Type"/>.</summary>
    public static readonly float[] TypeParentPositionY = [-790, -635];

    /// <summary>The stamps in games without settings.</summary>
    public static readonly List<string> stampIDs = ["50150001", "50150002", "50150003", "50150004"];

    readonly AssetHandles handleList = new();

    public required SceneObject allParent;
    public required Animator animator;

    /// <summary>Where the picture of each button goes.</summary>
    public required SceneObject[] stampImageParents;

    public required Button[] buttons;

    public bool IsShow { get; private set; }

    /// <summary>The window is opening or closing.</summary>
    public bool IsBusy { get; private set; }

    Group Window => allParent.GetOrAdd<Group>();

    static int OwnTeban => GlobalStates.GetPlayerTeban();

    public static GameStampSelect? GetInstance() => Stage.Find<GameStampSelect>();

    public static string GetStampFileName(string stampID) => string.Format(STAMP_FILENAME_BASE, stampID);

    /// <summary>The id of a character's own stamp, counted from 1.</summary>
    public static string GetStampID2(string charaID, int stampIndex) => string.Format(STAMP_ID_BASE, charaID, stampIndex);

    /// <summary>The player's stamp on a button; none if there isn't any.</summary>
    public string? GetStampID(int index)
    {
        if (index < 0) return null;
        var states = GlobalStates.gameStates;
        if (!states.IsNetworkGame() && !states.IsOfflineGame()) return stampIDs.ElementAtOrDefault(index);
        if (states.IsNetworkGame() && GameKoikoi2.GetStampIDs(OwnTeban).ElementAtOrDefault(index) is { } chosen && IsUsable(chosen)) return chosen;
        if (GetSavedStampID(index) is { } saved && IsUsable(saved)) return saved;
        return GetStampID2(GameKoikoi2.GetCharaID(OwnTeban), index + 1);
    }

    /// <summary>Puts the pictures on the buttons.</summary>
    public Steps InitCoroutine()
    {
        for (int i = 0; i < stampImageParents.Length; i++)
        {
            if (GetStampID(i) is not { } id)
            {
                buttons[i].Interactable = false;
                buttons[i].Object.ActiveSelf = false;
                continue;
            }
            var load = handleList.Load<Template>(GetStampFileName(id));
            yield return Wait.For(load);
            if (load.Result is not { } picture) continue;
            picture.Place(stampImageParents[i]);
            buttons[i].Interactable = true;
        }
    }

    /// <summary>What every button for stamps does: it opens the window, or closes it while it is open.</summary>
    public static void Toggle(Type type)
    {
        CommonSE.PlaySE(SEType.s_ok01);
        if (GetInstance() is not { } window) return;
        if (window.IsShow) window.Hide();
        else window.Show(type);
    }

    public void Show(Type type) => Run(ShowCoroutine(type));

    public Steps ShowCoroutine(Type type)
    {
        if (IsBusy || IsShow) yield break;
        IsShow = true;
        IsBusy = true;
        Window.Interactable = true;
        Window.CatchesTaps = true;
        allParent.Rect.Position = allParent.Rect.Position with { Y = TypeParentPositionY[(int)type] };
        animator.SetTrigger(SHOW_ANIME_KEY);
        yield return Wait.Seconds(AnimeDuration);
        yield return Wait.Frame;
        IsBusy = false;
    }

    public void Hide() => Run(HideCoroutine());

    public Steps HideCoroutine()
    {
        while (IsBusy) yield return Wait.Frame;
        if (!IsShow) yield break;
        IsShow = false;
        IsBusy = true;
        animator.SetTrigger(HIDE_ANIME_KEY);
        yield return Wait.Seconds(AnimeDuration);
        yield return Wait.Frame;
        Window.Interactable = false;
        Window.CatchesTaps = false;
        IsBusy = false;
    }

    /// <summary>Bound to each stamp button.</summary>
    public void OnButtonClick(SceneObject obj)
    {
        if (IsBusy) return;
        if (GetStampID(Array.FindIndex(buttons, button => button.Name == obj.Name)) is { } id && !Send(id)) return;
        Hide();
    }

    public void OnCloseClick(SceneObject obj)
    {
        CommonSE.PlaySE(SEType.s_cancel);
        Hide();
    }

    protected override void OnWake()
    {
        Window.Interactable = false;
        Window.CatchesTaps = false;
    }

    /// <summary>A press on the table closes the window and counts there as well: a card can be played at once.</summary>
    protected override void OnFrame()
    {
        if (IsShow && !IsBusy && Input.WasPressed(PointerButton.Left) && Pointers.Over?.GetInParents<IClickable>() == null) Hide();
    }

    protected override void OnDestroy() => handleList.Release();

    /// <summary>False if the player's last stamp is still up.</summary>
    static bool Send(string id)
    {
        // Online the stamp shows when the server passes it on to both players.
        if (!GlobalStates.gameStates.IsNetworkGame()) return GameKoikoi2.GetInstance()?.ShowStamp(OwnTeban, id, true) ?? true;
        NetworkGame.GetInstance()?.SendStamp(GameKoikoi2.GetUIDWithTeban(OwnTeban), id);
        return true;
    }

    static string? GetSavedStampID(int index)
    {
        var saved = OutGameAPIDataManager.instance?.userDataFromServer?.user_data.savedata;
        return index switch
        {
            0 => saved?.stamp1,
            1 => saved?.stamp2,
            2 => saved?.stamp3,
            3 => saved?.stamp4,
            4 => saved?.stamp5,
            _ => null,
        };
    }

    static bool IsUsable(string id) => id is not ("" or "-1");

    /// <summary>Where the window stands: over the table, or over the result of a round.</summary>
    public enum Type { Normal, Result }
}
