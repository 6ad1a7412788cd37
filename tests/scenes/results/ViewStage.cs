using Zuvanta.Tests;

namespace Zuvanta.Scenes.ResultScenes;

/// <summary>An empty stage with voices and jingles on which single views of a match play.</summary>
public sealed class ViewStage : Component
{
    public required Func<IEnumerator<Wait>> Play { get; init; }

    /// <summary>A stage for a match against the computer, or online as the player who moves second.</summary>
    public static SceneObject Build(bool isSecond, Func<IEnumerator<Wait>> play, params SceneObject[] views)
    {
        SetPlayers(isSecond);
        return new("views")
        {
            Place = Place.Fill(),
            Components = { new GameInput(), new InputTargetManager(), new ViewStage { Play = play } },
            Children =
            {
                new SceneObject("stage") { Place = Place.Fill(), Components = { new ScreenBG() } },
                TableSounds.BuildVoices(),
                TableSounds.BuildJingle(),
                views,
            },
        };
    }

    /// <summary>Seats two players: guests of the shrine, or in an online game the own one as the second.</summary>
    public static void SetPlayers(bool isSecond)
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.Normal;
        if (!isSecond) return;
        StagedMatch.SitSecond();
        foreach (var look in GlobalStates.networkDataSetting.setting.Values) GiveStaging(look);
        GlobalStates.networkDataSetting.setting["own"].badge_info = new() { ["003"] = 2, ["005"] = 1 };
    }

    /// <summary>Shows a view and waits until it tells that it is closed.</summary>
    public static IEnumerator<Wait> Until(Action<Action> show)
    {
        bool isOpen = true;
        show(() => isOpen = false);
        yield return Wait.Until(() => !isOpen);
    }

    /// <summary>A stage of her own, the girl's usual lines, and the same movement and effect for every yaku.</summary>
    static void GiveStaging(NetworkDataSetting.Settings look)
    {
        string girl = GameKoikoi2.GetCharaID(look.main_character);
        (look.bg, look.bgm) = ("60030002", GameKoikoi2.bgmFileName);
        Speak(NetworkDataSetting.VoiceTypeKeys, GameVoice.VoiceIDs);
        Speak(NetworkDataSetting.YakuVoiceKeys, YakuAnime2.YakuVoiceIDs);
        foreach (string yaku in NetworkDataSetting.YakuVoiceKeys) look.effect[yaku] = new() { move = ["0033"], addon = ["1464"] };

        void Speak(string[] occasions, int[] lines)
        {
            foreach (var (occasion, line) in occasions.Zip(lines)) look.voice[occasion] = [$"3{girl}{line:0000}"];
        }
    }

    protected override void OnStart() => Run(Load());

    IEnumerator<Wait> Load()
    {
        yield return Wait.For(CommonSE.LoadInstanceCoroutine());
        yield return Wait.For(CardManager.InitCourutine());
        yield return Wait.For(CardManager.GetInstance()!.LoadCardImageCoroutine());
        yield return Wait.For(ScreenBG.GetInstance()!.LoadCoroutine(GameKoikoi2.stageID));
        for (int player = 0; player < GameKoikoi2.PLAYER_MAX; player++)
            yield return Wait.For(GameVoice.OfSeat(GameKoikoi2.GetSeat(player))!.LoadCoroutine(player));
        yield return Wait.For(GameJingle.GetInstance()!.LoadCoroutine());
        yield return Wait.For(Play());
    }
}
