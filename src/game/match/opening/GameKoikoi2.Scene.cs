namespace Zuvanta.Match;

// What lies on the table. The scene sets all of it; arrays go by the seat on the screen, the own one first.
public sealed partial class GameKoikoi2
{
    public GameInput gameInput = null!;

    /// <summary>Everything that shows cards.</summary>
    public SceneObject cardAllParent = null!;

    public SceneObject yamaParent = null!;
    public TefudaGroup[] tefudaParents = [];
    public BafudaGroupManager bafudaGroup = null!;
    public AifudaGroupManager[] aifudaGroups = [];
    public YakuGroupManager[] yakuParents = [];

    /// <summary>Where cards fly, over all that lie.</summary>
    public SceneObject moveParent = null!;

    public Template cardObjPrefab = null!;
    public Template yakuObjPrefab = null!;
    public WorkHandSelect workHandSelect = null!;
    public WorkBafudaSelect workBafudaSelect = null!;

    public ValueText roundValue = null!;
    public ValueText maxRoundValue = null!;
    public GameStateArea[] gameStateAreas = [];
    public TimerObj2 timerObj = null!;
    public Button menuButton = null!;
    public GameVoice[] gameVoices = [];
    public GameStampObj[] gameStamps = [];
    public GameLogoAnime logoStart = null!;
    public GameLogoAnime logoYourMove = null!;
    public GameThinkingLogo logoThinking = null!;

    /// <summary>Makes the menu usable or not; closing it, and what was opened from it, goes with the latter.</summary>
    public void SetMenuButtonEnabled(bool sw)
    {
        menuButton.Interactable = sw;
        if (sw) return;
        GameMenuSelect2.GetInstance()?.Hide("");
        RuleView2.GetInstance()?.Hide("");
        GameYakuView.GetInstance()?.Hide("");
        GameResignSelect.GetInstance()?.Hide("");
    }

    public void SetStateButtonEnabled(bool sw)
    {
        foreach (var area in gameStateAreas) area.Object.GetOrAdd<Group>().Interactable = sw;
    }

    /// <summary>Marks the player to move, −1 for none, and tells the own one.</summary>
    public void SetPlayerActive(int player)
    {
        MarkPlayer(player);
        bool announces = player == GlobalStates.GetPlayerTeban() && GlobalStates.gameConfig2.dispTebanNotification;
        if (announces && tefudaParents[0].Object.Children.Count > 1) logoYourMove.Show();
    }

    void MarkPlayer(int player)
    {
        for (int teban = 0; teban < PLAYER_MAX; teban++) gameStateAreas[GetSeat(teban)].SetActive(teban == player, true);
    }

    /// <summary>The layer of the cards: seen or not, and with it whether it takes presses.</summary>
    void SetCardLayer(bool sw)
    {
        var group = cardAllParent.Get<Group>()!;
        group.Alpha = sw ? 1 : 0;
        group.Interactable = group.CatchesTaps = sw;
    }

    void ClearTable()
    {
        foreach (var hand in tefudaParents) hand.Clear();
        bafudaGroup.Clear();
        foreach (var piles in aifudaGroups) piles.Clear();
        foreach (var panels in yakuParents) panels.Clear();
    }
}
