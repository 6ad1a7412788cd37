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

    /// <summary>What the server tells about the player at the sign-in.</summary>
    public sealed partial class AuthorizedUserDataJSONFormat
    {
        public string user_id { get; set; } = "";
        public JSONSaveData savedata { get; set; } = new();
    }

    /// <summary>What the player owns and has set.</summary>
    public sealed partial class JSONSaveData
    {
        public string stamp1 { get; set; } = "";
        public string stamp2 { get; set; } = "";
        public string stamp3 { get; set; } = "";
        public string stamp4 { get; set; } = "";
        public string stamp5 { get; set; } = "";
    }

    /// <summary>Something that the player owns or gets.</summary>
    public partial class ItemDataJSONFormat
    {
        public string item_id { get; set; } = "";
        public string item_name { get; set; } = "";
        public int quantity { get; set; }
        public string description { get; set; } = "";
        public Extra? extra { get; set; }

        /// <summary>A longer description that some items have.</summary>
        public sealed class Extra
        {
            public string some_description { get; set; } = "";
        }
    }

    /// <summary>What a trial draw at the shrine would have given.</summary>
    public sealed partial class PostGachaSimulationResponse
    {
        /// <summary>One thing drawn: an item, a character or an effect.</summary>
        public sealed class Result
        {
            public string category { get; set; } = "";
            public string some_id { get; set; } = "";
            public ItemDataJSONFormat? item_data { get; set; }
            public ExtraData? extra_data { get; set; }
        }

        /// <summary>Name and description of what is no item.</summary>
        public sealed class ExtraData
        {
            public string name { get; set; } = "";
            public string description { get; set; } = "";
        }
    }
}
