using System.Numerics;

namespace Zuvanta.Match;

/// <summary>
/// Leads a match of Koi-Koi: a mode says what happens now, each mode runs one routine, and that routine sets the next mode.
/// The engine holds the truth; the cards on the table follow it.
/// </summary>
public sealed partial class GameKoikoi2 : Component
{
    public const int PLAYER_MAX = 2;

    /// <summary>Breath between two steps of a round.</summary>
    const float Pause = 0.2f;

    readonly AssetHandles handleList = new();

    /// <summary>The present mode has begun.</summary>
    bool modeState;

    /// <summary>What the present mode runs.</summary>
    Routine? modeRoutine;

    string nextScene = "";

    /// <summary>Everything went well while the match was loading.</summary>
    public bool IsInit { get; private set; }

    /// <summary>The match is over and only its result remains to be shown.</summary>
    public bool IsGameEnd { get; private set; }

    /// <summary>The own player has resigned.</summary>
    public bool IsGiveUp { get; private set; }

    public Mode activeMode { get; private set; } = Mode.None;

    /// <summary>Begins a mode in the next frame, also the present one once more. What is on its way out stays there.</summary>
    public void SetMode(Mode mode)
    {
        if (!MayFollow(activeMode, mode)) return;
        if (mode is Mode.None or Mode.GiveUp or Mode.NetworkServerEnd) Halt();
        modeState = false;
        activeMode = mode;
    }

    public void ChangeScene(string scene)
    {
        gameInput.isEnabled = false;
        nextScene = scene;
        SetMode(Mode.Out);
    }

    /// <summary>Leaves the table for the place from which the match was started.</summary>
    public void SceneBack()
    {
        isLeaving = true;
        Exchange.Disconnect();
        if (GetGameStates().IsStoryBattleGame())
        {
            // A match that never began has no result with which the story could go on.
            ChangeScene(IsInit ? "GameStory" : OutGameAPIDataManager.outGameSceneName);
            return;
        }
        OutGameAPIDataManager.instance?.ReturnToBattleMenu(true, GetBackString());
        ChangeScene(OutGameAPIDataManager.outGameSceneName);
    }

    public AssetHandle<T> LoadAssetAsync<T>(string assetBundleName, string assetName) where T : class =>
        handleList.Load<T>($"{assetBundleName}/{assetName}");

    /// <summary>Cards that only lie there take no press.</summary>
    public bool OnMousePush(Vector2 position) => false;

    /// <inheritdoc cref="OnMousePush"/>
    public bool OnMouseMove(Vector2 position) => false;

    /// <inheritdoc cref="OnMousePush"/>
    public bool OnMousePull(Vector2 position) => false;

    /// <inheritdoc cref="OnMousePush"/>
    public bool OnMouseCancel(Vector2 position) => false;

    /// <inheritdoc cref="OnMousePush"/>
    public bool OnMouseHover(Vector2 position) => false;

    protected override void OnStart()
    {
        Run(LoadAssetCoroutine());
        BackKeyManager.Regist(menuButton, BackKeyManager.DELAY);
        SetMenuButtonEnabled(false);
        SetStateButtonEnabled(false);
    }

    protected override void OnFrame()
    {
        if (modeState) return;
        modeState = true;
        if (activeMode == Mode.Branch) Branch();
        else if (StepsOf(activeMode) is { } steps)
        {
            // What ends at once may have handed over to another routine already.
            var routine = Run(steps);
            if (!routine.IsDone) modeRoutine = routine;
        }
    }

    protected override void OnDestroy()
    {
        Desktop.KeepsScreenOn = false;
        handleList.Release();
        SceneAssetManager.UnloadSceneBundle(Name);
    }

    static bool MayFollow(Mode present, Mode next) => present switch
    {
        Mode.End => false,
        Mode.Out => next is Mode.End,
        Mode.NetworkServerEnd => next is Mode.None or Mode.Out or Mode.End,
        Mode.GiveUp => next is Mode.NetworkServerEnd or Mode.None or Mode.Out or Mode.End,
        _ => true,
    };

    /// <summary>Ends whatever is under way: neither a move nor the time of a turn may bring the match back to life.</summary>
    void Halt()
    {
        modeRoutine?.Stop();
        timerObj.StopTimer();
        workHandSelect.SetActive(false, -1);
        workBafudaSelect.SetActive(false, 0, false);
    }

    /// <summary>The routine of a mode; none for those that wait for something from outside.</summary>
    Steps? StepsOf(Mode mode) => mode switch
    {
        Mode.In => ModeInCoroutine(),
        Mode.Start => ModeStartCoroutine(),
        Mode.OyaSelect => ModeOyaSelectCoroutine(),
        Mode.RoundStart => ModeRoundStartCoroutine(isLoad: false),
        Mode.LoadStart => ModeRoundStartCoroutine(isLoad: true),
        Mode.HandSelect => ModeHandSelectCoroutine(),
        Mode.BafudaSelect0 => ModeBafudaSelect0Coroutine(),
        Mode.HandMove => ModeHandMoveCoroutine(),
        Mode.PileOpen => ModePileOpenCoroutine(),
        Mode.BafudaSelect1 => ModeBafudaSelect1Coroutine(),
        Mode.PileMove => ModePileMoveCoroutine(),
        Mode.AifudaMove => ModeAifudaMoveCoroutine(),
        Mode.YakuMatch => ModeYakuMatchCoroutine(),
        Mode.EarlyRoundEnd => ModeEarlyRoundEndCoroutine(),
        Mode.RoundCancelled => ModeRoundCancelledCoroutine(),
        Mode.YakuMatchRoundEnd => ModeRoundEndCoroutine(RouneEndType.YakuMatch),
        Mode.FlowRoundEnd => ModeRoundEndCoroutine(RouneEndType.Flow),
        Mode.CancelRoundEnd => ModeRoundEndCoroutine(RouneEndType.Cancel),
        Mode.GiveUp => ModeGiveUpCoroutine(),
        Mode.NetworkServerEnd => ModeNetworkServerEndCoroutine(),
        Mode.Out => ModeOutCoroutine(),
        _ => null,
    };

    Steps ModeOutCoroutine()
    {
        if (!IsNetworkNotDisconnect) Exchange.Disconnect();
        BGM.Stop();
        SetMode(Mode.End);
        yield return SceneAssetManager.Leave(nextScene, Name);
        // Nothing is left to do here for whoever couldn't leave: only home remains.
        while (true) yield return SceneAssetManager.Leave(OutGameAPIDataManager.outGameSceneName, Name);
    }
}
