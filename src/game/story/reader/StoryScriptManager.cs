namespace Zuvanta.Story;

/// <summary>
/// Plays a script: sets up places and girls, lets them speak, asks the player, jumps. Commands that take time either hold up
/// the script or go on beside it as jobs, for which "wait_async" waits.
/// </summary>
public sealed partial class StoryScriptManager : Component
{
    /// <summary>A script that jumps in a circle gives back the frame after so many lines.</summary>
    const int MostLinesAtOnce = 10_000;

    readonly AssetHandles handleList = new();
    readonly List<Routine> jobList = [];

    bool isRunning;

    /// <summary>True from the first line to the end of the run.</summary>
    public bool IsBusy { get; private set; }

    public StoryDataManager StoryData { get; private set; } = null!;

    static GameStoryState State => GlobalStates.gameStoryState;

    public static StoryScriptManager? GetInstance() => Stage.Find<StoryScriptManager>();

    /// <summary>Runs the script from the reader's present line to its end.</summary>
    public Steps RunScript()
    {
        IsBusy = isRunning = true;
        long frame = Stage.Frame;
        int lines = 0;
        while (isRunning && StoryData.GetLine() is { } line)
        {
            if (frame != Stage.Frame) (frame, lines) = (Stage.Frame, 0);
            if (++lines > MostLinesAtOnce) yield return Wait.Frame;
            if (!line.StartsWith('{')) message = message.Length == 0 ? line : message + "\n" + line;
            else if (StoryCommand.Parse(line) is { } command && Obey(command) is { } steps) yield return Wait.For(steps);
        }
        IsBusy = false;
    }

    public int GetVariableValue(string name) => State.GetVariableValue(name);

    public void SetVariableValue(string name, int value) => State.SetVariableValue(name, value);

    public AssetHandle<T> LoadAssetAsync<T>(string address) where T : class => handleList.Load<T>(address);

    protected override void OnWake()
    {
        StoryData = Get<StoryDataManager>()!;
        textCharaName.Text = "";
        textMessage.Text = "";
        messageWindow.Alpha = 0;
        nameArea.Alpha = 0;
        nameAreaDefaultPosition = nameArea.Rect.Position;
    }

    protected override void OnStart() => RenewPlayModeButtonState();

    protected override void OnDestroy() => handleList.Release();

    /// <summary>Loads by address; a failure is told in the log and the story goes on without.</summary>
    Steps LoadCoroutine<T>(string address, Action<T> loaded) where T : class
    {
        var load = LoadAssetAsync<T>(address);
        yield return Wait.For(load);
        if (load.Result is { } result) loaded(result);
        else DebugLogger.LogError("Asset Load Error: " + address);
    }

    /// <summary>Does what a command says. The steps that it returns hold up the script; unknown commands do nothing.</summary>
    Steps? Obey(StoryCommand command) => command.Api switch
    {
        "bg" => ShowGround(command),
        "chara" => AddFigure(command),
        "chara_anime" => ChangeFace(command),
        "chara_pos" => Start(MoveFigure(command)),
        "chara_color" => Start(TintFigure(command)),
        "chara_scale" => Start(ScaleFigure(command)),
        "chara_order" => Do(() => FindFigure(command)?.SetOrder(command.Text("order"))),
        "chara_active" => Start(HighlightCoroutine(command.Names("name"))),
        "chara_delete" => Do(() => FindFigure(command)?.Object.Destroy()),
        "message" => Do(() => BeginMessage(command)),
        "message_show" => ShowWindowCoroutine(true),
        "message_hide" => ShowWindowCoroutine(false),
        "message_end" => MessageCoroutine(),
        "name_hide" => IsShowNameArea ? ShowNameAraa(false, IsAnimated) : null,
        "wait_input" => InputWaitCoroutine(),
        "wait" => WaitCoroutine(command.Number("time")),
        "wait_async" => WaitForJobsCoroutine(),
        "voice" => Start(PlayCoroutine(voiceAudioSource, VoiceAddress(command.Text("voice_id")))),
        "se" => Start(PlayCoroutine(seAudioSource, Address("SE/", command.Text("se_id")))),
        "jingle" => Start(PlayCoroutine(jingleAudioSource, Address("Jingle/", command.Text("jingle_id")))),
        "bgm" => Start(PlayMusic(command)),
        "bgm_stop" => Start(StopMusic(IsSkipping ? SkippedMusicChange : command.Number("time", BGM.BGMFADE_DURATION))),
        "bgm_volume" => Start(ChangeMusicVolume(command)),
        "front_color" => Start(ChangePlane(frontColorImage, command)),
        "back_color" => Start(ChangePlane(backColorImage, command)),
        "shake" => Start(Shake(command.Number("time"))),
        "goto" => Do(() => GoLabel(command.Text("name"))),
        "var" => Do(() => SetVariableValue(command.Text("name"), command.Integer("value"))),
        "var_add" => Do(() => SetVariableValue(command.Text("name"), unchecked(GetVariableValue(command.Text("name")) + command.Integer("add")))),
        "if" => Do(() => GoIf(command)),
        "select" => Do(() => BeginSelect(command.Text("var"))),
        "select_item" => Do(() => selectItemList.Add(new(command.Text("caption"), command.Integer("value")))),
        "select_show" => SelectCoroutine(),
        "koikoi" => KoikoiCoroutine(command),
        "end" => Do(() => End(command.Flag("clear_flag", true))),
        // A label is only a place to go to.
        _ => null,
    };

    static Steps? Do(Action action)
    {
        action();
        return null;
    }

    /// <summary>Lets steps go on beside the script.</summary>
    Steps? Start(Steps? job)
    {
        if (job != null) jobList.Add(Run(job));
        return null;
    }

    Steps WaitForJobsCoroutine()
    {
        foreach (var job in jobList) yield return job;
        jobList.Clear();
    }

    static Steps WaitCoroutine(float seconds)
    {
        yield return Wait.Seconds(seconds);
    }
}
