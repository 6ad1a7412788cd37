namespace Zuvanta.Api;

/// <summary>Talks to the game server and keeps what it told about the player.</summary>
public sealed partial class OutGameAPIDataManager : ControllerBase
{
    /// <summary>None before the client exists.</summary>
    public static OutGameAPIDataManager? instance { get; private set; }

    /// <summary>The game server's address without a path.</summary>
    public static string serverURL { get; set; } = "http://localhost";

    /// <summary>The player's data as of the last sign-in; none before it.</summary>
    public AuthorizedUserDataJSONFormat? userDataFromServer { get; set; }

    /// <summary>The last sign-in has been answered.</summary>
    public bool authorizationComplete { get; set; }

    /// <summary>Opens a message box with up to two buttons; the listener gets the index of the pressed one.</summary>
    public static MsgBox3? showMsgBox(string title, string text, string[] buttonTexts, Action<int>? listener = null)
    {
        var type = (MsgBoxType)(buttonTexts.Length + (title.Length > 0 ? (int)MsgBoxType.Title_0Button : 0));
        if (MsgBox3.CreateInstance(type) is not { } box) return null;
        box.SetTitleText(title);
        box.SetText(text);
        for (int i = 0; i < buttonTexts.Length; i++) box.SetButtonText(i, buttonTexts[i], MsgBoxSEType.ok);
        if (listener != null) box.SetOnSelectListener(listener);
        box.Show();
        return box;
    }

    protected override void OnWake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
        base.OnDestroy();
    }
}
