namespace Zuvanta.Table;

/// <summary>Announces the yaku that a player has just made: her girl comes on, then each yaku has its moment with name, cards, jingle and voice.</summary>
public sealed partial class YakuAnime2 : StagedView
{
    public const float FADE_DURATION = 0.4f, CHARA_ANIME_WAIT = 0.5f, YAKU_ANIME_WAIT = 0.56666666f, YAKU_WAIT = 2;
    public const string yakuLogoFilePathBase = "SkillEffect/{0}";

    /// <summary>Child of a logo that lies behind the girl, and the one that tells how many cards count.</summary>
    public const string GroundName = "ground", CountName = "game_koikoiTMP_point";

    /// <summary>Seconds from card to card, and until the first.</summary>
    const float CardStep = 0.05f, FirstCard = 0.2f;

    /// <summary>Seconds from the last card until levelled art shines.</summary>
    const float ShineDelay = 1;

    const float HardlySeen = 0.01f;

    /// <summary>Few, because the players greet each other meanwhile.</summary>
    const int RehearsedFrames = 4;

    public required SceneObject[] fadeTargets;
    public required SceneObject bgObj;

    /// <summary>Takes the grounds of the logos.</summary>
    public required SceneObject groundParent;

    public required YakuCardGroup yakuCardGroup;
    public required Template yakuCardObjPrefab;

    /// <summary>Twinkles over the row of cards.</summary>
    public required Template cardLightPrefab;

    public required CharaCutinObj charaCutinObj;
    public required SkillEffectObj skillEffectObj;
    public required SceneObject yakuParent;

    Routine? coStart;
    bool isShow;

    public Mode activeMode { get; private set; } = Mode.None;

    /// <summary>Announcements wait until the effects of the match are there.</summary>
    public bool isLoaded { get; private set; }

    protected override bool TakesPointer => activeMode == Mode.Wait;

    public static YakuAnime2? GetInstance() => Stage.Find<YakuAnime2>();

    public Steps LoadCoroutine()
    {
        try
        {
            yield return Wait.For(skillEffectObj.LoadCoroutine());
            yield return Wait.For(RehearseCoroutine());
        }
        finally
        {
            // Whatever went wrong: an announcement without effects is better than a match that waits for ever.
            isLoaded = true;
        }
    }

    public void Show(int player, Yakus yaku, ulong captured, Action listener) => Show(player, [yaku], captured, listener);

    /// <param name="player">The engine's number of the player whose yaku they are.</param>
    /// <param name="captured">That player's captured cards; a yaku of a dealt hand finds its cards itself.</param>
    public void Show(int player, IReadOnlyList<Yakus> yakuList, ulong captured, Action listener)
    {
        if (yakuList.Count == 0)
        {
            listener();
            return;
        }
        GameStampSelect.GetInstance()?.Hide();
        coStart = Run(ShowCoroutine(player, yakuList, captured, listener));
    }

    public void Hide() => Run(HideCoroutine());

    /// <summary>Address of the line that names a yaku.</summary>
    public static string GetVoiceAssetName(Yakus yaku, int teban)
    {
        var settings = GlobalStates.networkDataSetting;
        if (!settings.IsRead) return GameVoice.GetAddress(GameKoikoi2.GetCharaID(teban), YakuVoiceIDs[(int)yaku]);
        string id = settings.GetYakuVoiceFileNameWithUID(GameKoikoi2.GetUIDWithTeban(teban), yaku);
        return GameVoice.GetAddress(GameKoikoi2.ConvertVoiceFileName(id, teban));
    }

    public YakuCardObj CreateYakuCard(int cardID, bool isDispOpponent) =>
        YakuCardObj.CreateCard(yakuCardObjPrefab, cardID, isDispOpponent, yakuCardGroup.Object);

    protected override void OnWake()
    {
        base.OnWake();
        foreach (var layer in fadeTargets) Vanish(layer);
    }

    /// <summary>Puts both girls and a name up unseen: what happens for the first time takes longer than a frame of an announcement may.</summary>
    Steps RehearseCoroutine()
    {
        const Yakus piece = Yakus.Goko;
        for (int player = 0; player < GameKoikoi2.PLAYER_MAX; player++)
            yield return Wait.For(charaCutinObj.LoadCoroutine(GameKoikoi2.GetVariationID(player), GameKoikoi2.GetCutinID(player, piece)));
        yield return Wait.For(skillEffectObj.SetYakuCoroutine(0, piece));
        var logo = LoadLogo(piece)!;
        yield return Wait.For(logo);
        if (logo.Result != null) ShowLogo(logo.Result.Build(), piece, 0);
        // Drawn, though nobody can see it: the graphics card prepares for each kind of drawing when it first meets it.
        foreach (var layer in fadeTargets) SetAlpha(layer, HardlySeen);
        for (int frame = 0; frame < RehearsedFrames; frame++) yield return Wait.Frame;
        foreach (var layer in fadeTargets) SetAlpha(layer, 0);
        ClearStage();
    }

    void ClearStage()
    {
        skillEffectObj.Clear();
        yakuParent.DestroyChildren();
        groundParent.DestroyChildren();
        GiveBackAssets();
    }

    Steps ShowCoroutine(int player, IReadOnlyList<Yakus> yakuList, ulong captured, Action listener)
    {
        while (!isLoaded) yield return Wait.Frame;
        isShow = true;
        onClose = listener;
        Claim(true, false);
        foreach (var layer in fadeTargets) SetCatching(layer, true);
        SetAlpha(bgObj, 0);
        // The girl already comes on before the ground of the first yaku, so that a wide window needn't change its sides twice.
        YakuLogos.ShowGround(bgObj.Get<Picture>()!, yakuLogoFileNames[(int)yakuList[0]]);
        skillEffectObj.SetAlpha(0);
        SetAlpha(yakuCardGroup.Object, 0);

        // Names and voices arrive while the girl does, so that no yaku has to wait for its own.
        var assets = yakuList.Select(yaku => new YakuAssets(LoadLogo(yaku), LoadVoice(yaku, player))).ToArray();
        yield return Wait.For(skillEffectObj.SetYakuCoroutine(player, yakuList[0]));
        yield return Wait.For(charaCutinObj.LoadCoroutine(GameKoikoi2.GetVariationID(player), GameKoikoi2.GetCutinID(player, yakuList[0])));

        foreach (var layer in fadeTargets) SetAlpha(layer, 1);
        Tween.Value(bgObj, "alpha", 0, 1, FADE_DURATION, alpha => SetAlpha(bgObj, alpha));
        Tween.Value(bgObj, "effectAlpha", 0, 1, FADE_DURATION, skillEffectObj.SetAlpha);
        charaCutinObj.Play();
        yield return Wait.Seconds(CHARA_ANIME_WAIT);
        Claim(true, true);
        activeMode = Mode.Wait;

        bool logoShown = false;
        for (int i = 0; i < yakuList.Count; i++)
        {
            if (logoShown) yield return Wait.For(ClearYakuCoroutine());
            yield return Wait.For(AnnounceCoroutine(player, yakuList[i], captured, assets[i]));
            logoShown = assets[i].Logo?.Result != null;
        }
        coStart = null;
        Hide();
    }

    /// <summary>Lets the name and the cards of a yaku fade before the next one.</summary>
    Steps ClearYakuCoroutine()
    {
        FadeOut(yakuCardGroup.Object);
        FadeOut(yakuParent);
        yield return Wait.Seconds(FADE_DURATION);
        yield return Wait.Frame;
        yakuParent.DestroyChildren();
        SetAlpha(yakuParent, 1);
    }

    Steps AnnounceCoroutine(int player, Yakus yaku, ulong captured, YakuAssets assets)
    {
        var (cards, points) = FindCards(yaku, captured);
        yakuCardGroup.Object.DestroyChildren();
        SetAlpha(yakuCardGroup.Object, 1);
        if (assets.Logo != null) yield return Wait.For(assets.Logo);
        if (assets.Voice != null) yield return Wait.For(assets.Voice);

        if (assets.Logo?.Result is { } logo) ShowLogo(logo.Build(), yaku, points);
        charaCutinObj.Rejoice(!RuleSettingKoikoi.IsCounting(yaku));
        bool isDispOpponent = player != GlobalStates.GetPlayerTeban();
        var row = yakuCardGroup.LayOut(cards, card => CreateYakuCard(card, isDispOpponent));
        if (row.Count > 0) cardLightPrefab.Place(yakuCardGroup.Object).Rect.Width = row[^1].Rect.Position.X - row[0].Rect.Position.X + row[0].Rect.Width;
        var levels = GameKoikoi2.GetFudaLvs(player);
        float delay = FirstCard;
        foreach (var card in row)
        {
            Run(card.DispAnimeCoroutine(delay, LevelOf(card)));
            delay += CardStep;
        }
        var shine = Run(ShineCoroutine());
        var sound = Run(SoundCoroutine(yaku, assets.Voice?.Result));
        yield return Wait.Frame;
        yield return Wait.Seconds(YAKU_ANIME_WAIT + YAKU_WAIT);
        yield return Wait.For(shine);
        yield return Wait.For(sound);

        int LevelOf(YakuCardObj card) => card.CardID < levels.Count ? levels[card.CardID] : 0;

        Steps ShineCoroutine()
        {
            yield return Wait.Seconds(delay + ShineDelay);
            foreach (var card in row)
                if (card.Exists()) card.PlayCardEffect(LevelOf(card));
        }
    }

    static Steps SoundCoroutine(Yakus yaku, SoundClip? voice)
    {
        GameJingle.GetInstance()?.PlayYakuJingle(yaku, 1);
        // The own seat's source speaks for both players.
        if (GameVoice.OfSeat(0) is { } speaker) yield return Wait.For(speaker.PlayCoroutine(voice, 1));
    }

    void ShowLogo(SceneObject logo, Yakus yaku, int points)
    {
        if (RuleSettingKoikoi.IsCounting(yaku) && logo.FindDeep(CountName)?.Get<Label>() is { } count)
            count.Text = string.Format("{0}枚", GlobalStates.gameStates.GetRuleSettingKoikoi().CountCards(yaku, points));
        if (logo.Find(GroundName) is { } ground)
        {
            // The new ground fades in over the one before, which therefore stays until the next change.
            while (groundParent.Children.Count > 1) groundParent.Children[0].Destroy();
            ground.SetParent(groundParent);
        }
        Stage.Place(logo, yakuParent);
    }

    Steps HideCoroutine()
    {
        if (!isShow) yield break;
        isShow = false;
        coStart?.Stop();
        coStart = null;
        activeMode = Mode.None;
        Claim(true, false);
        var leaving = Run(charaCutinObj.StopCoroutine());
        foreach (var layer in fadeTargets) layer.GetOrAdd<Group>().FadeTo("alpha", 1, 0, FADE_DURATION);
        yield return Wait.Seconds(FADE_DURATION);
        yield return Wait.For(leaving);
        foreach (var layer in fadeTargets) Vanish(layer);
        ClearStage();
        Close();
    }

    AssetHandle<Template>? LoadLogo(Yakus yaku) =>
        yakuLogoFileNames[(int)yaku] is { Length: > 0 } name ? LoadAssetAsync<Template>(string.Format(yakuLogoFilePathBase, name)) : null;

    AssetHandle<SoundClip>? LoadVoice(Yakus yaku, int player) =>
        YakuVoiceIDs[(int)yaku] > 0 ? LoadAssetAsync<SoundClip>(GetVoiceAssetName(yaku, player)) : null;

    static void FadeOut(SceneObject layer)
    {
        var group = layer.GetOrAdd<Group>();
        if (group.Alpha > float.Epsilon) group.FadeTo("alpha", group.Alpha, 0, FADE_DURATION);
    }

    public enum Mode { None = -1, Wait, Max }

    /// <summary>What is loaded for one yaku; none where it has none.</summary>
    readonly record struct YakuAssets(AssetHandle<Template>? Logo, AssetHandle<SoundClip>? Voice);
}
