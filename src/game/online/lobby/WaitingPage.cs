namespace Zuvanta.Online;

/// <summary>One of the windows of the waiting room. Pages lie over one another: when one closes, the one below is there again.</summary>
public abstract class WaitingPage : Component
{
    Action<string>? OnSelect;

    public required WaitingRoom Room { get; init; }

    /// <summary>What belongs to this page alone.</summary>
    public required SceneObject Content { get; init; }

    public required Button cancelButton { get; init; }

    /// <summary>From the start of showing until it closes.</summary>
    public bool IsShow { get; private set; }

    /// <summary>What stands on the curtain.</summary>
    public string Title { get; protected set; } = "";

    /// <summary>What happens now, in a large line and a small one; both empty where buttons stand in their place.</summary>
    public (string Large, string Small) Message { get; protected set; } = ("", "");

    protected static NetworkGameEntry Entry => NetworkGameEntry.GetInstance()!;

    /// <summary>Closes the page and tells the listener which button has done it; empty for none.</summary>
    public void Hide(string buttonName)
    {
        if (!IsShow) return;
        IsShow = false;
        BackKeyManager.Unregist(cancelButton);
        Room.Leave(this);
        var listener = OnSelect;
        OnSelect = null;
        listener?.Invoke(buttonName);
    }

    /// <summary>False if the page is open already.</summary>
    protected bool Open(Action<string>? listener)
    {
        if (IsShow) return false;
        IsShow = true;
        if (listener != null) OnSelect = listener;
        Room.Enter(this);
        BackKeyManager.Regist(cancelButton, BackKeyManager.DELAY);
        return true;
    }

    /// <summary>Lets the page show what comes of the match that it looks for.</summary>
    protected void FollowEntry()
    {
        Entry.cancelButton.Add(cancelButton);
        Entry.OnEntry += OnEntryEvent;
        Entry.OnEntryCancel += OnEntryCancelEvent;
    }

    protected virtual void OnEntryEvent(string room_id)
    {
        if (IsShow) SetEntry();
    }

    void OnEntryCancelEvent() => Hide("");

    /// <summary>The opponent comes in, and soon the match begins.</summary>
    void SetEntry()
    {
        var room = GlobalStates.networkDataRoomObj;
        int guest = 1 - room.GetTebanWithUID(GlobalStates.networkDataUserInfo.user_id);
        cancelButton.Object.ActiveSelf = false;
        Message = ($"{room.GetUserDataWithTeban(guest)?.name}さんが来ました", "まもなく始まります");
        Room.Found(GameKoikoi2.GetVariationID(guest));
        Run(BeginMatch());
    }

    static Steps BeginMatch()
    {
        const float greeting = 2;
        yield return Wait.Seconds(greeting);
        yield return Wait.For(BattleNetworkManagger.GetInstance().GoToTable());
    }
}
