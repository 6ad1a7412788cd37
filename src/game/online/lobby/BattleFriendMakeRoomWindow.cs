namespace Zuvanta.Online;

/// <summary>The host's page of a match among friends: it shows the password under which the friend finds the room.</summary>
public sealed class BattleFriendMakeRoomWindow : WaitingPage
{
    /// <summary>Set smaller than the digits, so that it stays on one line.</summary>
    const string Making = "<size=32%>\n(作成中...)</size>";

    /// <summary>Digits of a line on the tag.</summary>
    const int LineLength = 3;

    string password = "";

    public required Label dispPasswordText { get; init; }

    public required Button copyButton { get; init; }

    public static BattleFriendMakeRoomWindow GetInstance() => BattleNetworkManagger.GetInstance().MakeRoom;

    /// <summary>Opens a room, or shows the one that is open still.</summary>
    public void Show(string roomType = NetworkGame.ROOMTYPE_NORMAL)
    {
        if (IsShow) return;
        (Title, Message) = ("友だち対戦", ("合言葉を伝えてください", "友だちを待っています"));
        cancelButton.Object.ActiveSelf = true;
        Open(null);
        dispPasswordText.Text = Making;
        copyButton.Interactable = false;
        Entry.TestStartReservedRoomLogin("", roomType.Length > 0 ? roomType : NetworkGame.ROOMTYPE_NORMAL);
    }

    /// <summary>Bound to the cancel button. The page stays until the server has closed the room.</summary>
    public void OnCancel(SceneObject sender)
    {
        CommonSE.PlaySE(SEType.s_cancel);
        copyButton.Interactable = false;
        Entry.MatchingCancel();
    }

    public void OnCopy(SceneObject sender)
    {
        CommonSE.PlaySE(SEType.s_ok01);
        Clipboard.Text = password;
        MsgBox3.Note("クリップボードにコピーしました");
    }

    protected override void OnStart()
    {
        FollowEntry();
        Entry.OnReservedRoom += OnReservedRoom;
        Entry.OnContinueFriendlyRoom += OnReservedRoom;
    }

    protected override void OnEntryEvent(string room_id)
    {
        copyButton.Interactable = false;
        base.OnEntryEvent(room_id);
    }

    /// <summary>The room is open, now or still.</summary>
    void OnReservedRoom(string told)
    {
        if (!IsShow) return;
        password = told;
        Run(WriteCoroutine());
        copyButton.Interactable = true;
    }

    /// <summary>One letter after the other.</summary>
    Steps WriteCoroutine()
    {
        const float letterSeconds = 0.1f;
        string text = string.Join('\n', password.Chunk(LineLength).Select(static line => new string(line)));
        for (int length = 1; length <= text.Length; length++)
        {
            dispPasswordText.Text = text[..length];
            yield return Wait.Seconds(letterSeconds);
        }
    }
}
