namespace Zuvanta.Rewards;

/// <summary>
/// Shows what a sign-in has brought, one board after another: today's seal is stamped, then a slip names the reward.
/// A tap or a key goes on at any moment.
/// </summary>
public sealed class LoginBonusChecker : Component
{
    /// <summary>Seconds from one thing that happens on a board to the next, and from one board to the next.</summary>
    const float Beat = 1, BetweenBoards = 0.5f;

    /// <summary>The sign-in whose bonuses are still to be shown.</summary>
    public static AuthorizedUserDataJSONFormat? loginBonusInfoBase { get; set; }

    /// <summary>Lies over the whole house while boards are shown.</summary>
    public required SceneObject MainCover { get; init; }

    protected override void OnStart()
    {
        // Whoever isn't signed in is on the way to the title.
        if (loginBonusInfoBase is not { } signIn || OutGameAPIDataManager.instance is not { userDataFromServer: not null }) return;
        Run(Play(signIn.user_data.login_bonus_info));
    }

    Steps Play(JSONLoginBonusInfo[] bonuses)
    {
        MainCover.ActiveSelf = true;
        foreach (var bonus in bonuses)
        {
            yield return Wait.For(Show(bonus));
            yield return Wait.Seconds(BetweenBoards);
            MainCover.DestroyChildren();
        }
        loginBonusInfoBase = null;
        Client.FinishLoginBonus();
        yield return Wait.For(ControllerBase.fadeAnimAsync(MainCover, 1, 0, ControllerBase.FADE_SECONDS));
        MainCover.ActiveSelf = false;
    }

    Steps Show(JSONLoginBonusInfo bonus)
    {
        var today = bonus.step >= 0 && bonus.step < bonus.bonus_item.Length ? bonus.bonus_item[bonus.step] : null;
        var template = new Template(() => LoginBoards.Build(bonus, Client.GetFullMainCharacterID()));
        var pictures = template.LoadAssets().ToArray();
        yield return Wait.Until(() => pictures.All(static picture => picture.IsDone));
        var board = template.Place(MainCover);
        foreach (var picture in pictures) picture.Release();
        if (bonus.type == 0) Greet(board);
        else
        {
            CommonSE.PlaySE(SEType.s_gacha);
            CommonSE.PlaySE(SEType.s_logbo01);
        }
        // The first tap ends the way in, the next one the stamping, and one more the board.
        yield return Wait.For(WaitOrTap(PanelMoves.Seconds + BetweenBoards));
        foreach (var part in board.GetAllInChildren<Animator>())
            if (part.HasState(PanelMoves.SlideIn)) part.Play(PanelMoves.SlideIn, 1);
        var stamping = Run(Stamp(board, bonus, today));
        yield return Wait.Frame;
        yield return Wait.Until(() => stamping.IsDone || KeyCursor.IsAnythingPressed);
        if (!stamping.IsDone)
        {
            stamping.Stop();
            LoginBoards.Finish(board, bonus);
        }
        if (today == null) yield break;
        CommonSE.PlaySE(SEType.s_get);
        var slip = Stage.Place(LoginBoards.Reward(today), board);
        slip.Get<Animator>()!.SetTrigger("viewTrigger");
        yield return Wait.Frame;
        yield return Wait.Until(static () => KeyCursor.IsAnythingPressed);
        slip.Get<Animator>()!.SetTrigger("hideTrigger");
    }

    /// <summary>Today's place gets its stamp. What the player owns already changes into something else before.</summary>
    static Steps Stamp(SceneObject board, JSONLoginBonusInfo bonus, ItemDataJSONFormat? today)
    {
        bool isBook = bonus.type == 0;
        if (today?.confirm_item != null)
        {
            yield return Wait.Seconds(isBook ? Beat : 2 * Beat);
            LoginBoards.Smoke(board, bonus.step);
            CommonSE.PlaySE(SEType.s_gatya02);
            yield return Wait.Seconds(Beat);
            LoginBoards.Convert(board, bonus);
            yield return Wait.Seconds(Beat);
        }
        if (board.FindDeep("seal_today") is not { } seal) yield break;
        seal.ActiveSelf = true;
        if (isBook)
        {
            yield return Wait.Seconds(LoginBoards.StampOfBook);
            CommonSE.PlaySE(SEType.s_present);
            LoginBoards.Jump(board, bonus.step);
            yield return Wait.Seconds(Beat);
            CommonSE.PlaySE(SEType.s_logbo02);
            yield break;
        }
        yield return Wait.Seconds(LoginBoards.StampOfTablet);
        CommonSE.PlaySE(SEType.s_logbo02);
        yield return Wait.Seconds(BetweenBoards);
    }

    /// <summary>She greets with one of the lines that she has for the book.</summary>
    static void Greet(SceneObject board)
    {
        const int lines = 3;
        string girl = Client.GetMainCharacterID(), number = $"032{Random.Shared.Next(lines)}";
        AudioVoice.Instance.play(girl, number);
        if (board.FindDeep("greeting")?.Get<Label>() is { } text) text.Text = HomeCanvas.GetSerifuText($"3{girl}{number}");
    }

    static Steps WaitOrTap(float seconds)
    {
        yield return Wait.Frame;
        yield return Patience.Until(static () => KeyCursor.IsAnythingPressed, seconds);
    }
}
