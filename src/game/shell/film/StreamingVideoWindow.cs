using System.Numerics;

namespace Zuvanta.Shell;

/// <summary>
/// Explains the game in less than a minute: a turn with real cards, from the hand card that takes its month to the choice after a yaku.
/// A tap goes on to the next line; the button or the back key asks whether to end it.
/// </summary>
public sealed partial class StreamingVideoWindow : Component
{
    public const string Address = "Main/StreamingVideoWindow";

    const float FlySeconds = 0.45f, FlipSeconds = 0.3f;

    /// <summary>The music under the film, which leaves the cards to be heard.</summary>
    const string Music = "BGM/39970002";

    const float MusicFade = 1, MusicVolume = 0.35f;

    static readonly Vector2 InHand = new(214, 350), OnTable = new(180, 295), Large = new(310, 507), OfYaku = new(372, 609);

    /// <summary>The five brights, the most beautiful hand there is.</summary>
    static readonly string[] brights = ["62000010", "62000030", "62000080", "62000110", "62000120"];

    readonly Dictionary<string, SceneObject> cards = [];

    /// <summary>It stands still because the player is being asked; the player has ended it; everything has been told.</summary>
    bool isAsking, isSkipped, isTold;

    /// <summary>All of the film.</summary>
    public required SceneObject screen { get; init; }

    public required SceneObject table { get; init; }
    public required Label line { get; init; }
    public required Button skipButton { get; init; }
    public required Label skipCaption { get; init; }

    /// <summary>The head of the girl who explains.</summary>
    public required Picture speaker { get; init; }

    /// <summary>What the places of the table are called, as long as cards lie there.</summary>
    public required SceneObject places { get; init; }

    /// <summary>Shown with the yaku, and with the choice that follows.</summary>
    public required SceneObject yaku { get; init; }

    /// <inheritdoc cref="yaku"/>
    public required SceneObject choice { get; init; }

    /// <summary>A tap that isn't meant for the button or for the question.</summary>
    bool IsTapped => !isAsking && skipButton.State != ButtonState.Pressed
        && (Input.WasPressed(PointerButton.Left) || Input.WasPressed(KeyCursor.Enter));

    /// <summary>Opens the film over any screen. The listener hears when it has closed.</summary>
    public static Steps OpenAsync(Action? listener)
    {
        var template = Catalogue.Load<Template>(Address);
        yield return Wait.For(template);
        if (template.Result?.Place(ControllerBase.getSafeArea()) is { } placed)
        {
            var window = placed.Get<StreamingVideoWindow>()!;
            yield return window.Run(window.Play(Client.GetMainCharacterID()));
            placed.Destroy();
        }
        template.Release();
        listener?.Invoke();
    }

    /// <summary>Ends when the film is over or the player has seen enough.</summary>
    /// <param name="girl">Who explains it, by her number.</param>
    public Steps Play(string girl)
    {
        Client.PauseMusic();
        Film? sent = null;
        if (Client.userDataFromServer?.movie_url is { Length: > 0 } url) yield return Wait.For(ConnectEffect.During(Run(Fetch(url, film => sent = film))));
        if (sent == null) yield return Wait.For(BGM.AudioPlayCoroutine(this, Music, MusicFade, 1, MusicVolume));
        speaker.Address = CharacterTable.Shared.FindVariation($"1{girl}0011")!.IconAddress;
        isAsking = isSkipped = isTold = false;
        skipCaption.Text = "とばす";
        screen.ActiveSelf = true;
        OverlapObj.Hide();
        Desktop.KeepsScreenOn = true;
        try
        {
            BackKeyManager.Regist(skipButton, BackKeyManager.DELAY);
            yield return Wait.For(ControllerBase.fadeAnimAsync(screen, 0, 1, ControllerBase.FADE_SECONDS));
            var film = Run(sent == null ? Tell() : Show(sent));
            yield return Wait.Until(() => film.IsDone || isSkipped);
            if (isTold) Client.QueueMissionUpdate(Deed.RuleFilm);
            film.Stop();
            yield return Wait.For(ControllerBase.fadeAnimAsync(screen, 1, 0, ControllerBase.FADE_SECONDS));
            Clear();
            screen.ActiveSelf = false;
        }
        finally
        {
            // The player may be led to the title in the middle of it.
            Desktop.KeepsScreenOn = false;
            OverlapObj.Show();
        }
        BGM.Stop();
        Client.UnpauseMusic();
    }

    protected override void OnWake() => skipButton.Bound = _ =>
    {
        CommonSE.PlaySE(SEType.s_return);
        if (isTold) isSkipped = true;
        else if (!isAsking) Run(AskToStop());
    };

    Steps AskToStop()
    {
        isAsking = true;
        var answer = MsgBox3.Ask("動画再生を中断", "動画再生を中断しますか？\n(中断した場合報酬は得られません)", "中断する", "続きを見る");
        yield return answer;
        isAsking = false;
        isSkipped = answer.Choice == 0;
        CommonSE.PlaySE(isSkipped ? SEType.s_cancel : SEType.s_select01);
    }

    Steps Tell()
    {
        Clear();
        // Four of a kind
        for (int i = 0; i < 4; i++) Put($"6200003{i}", new(i % 2 == 0 ? -170 : 170, i < 2 ? 384 : -156), Large);
        yield return Wait.For(Say("花札は、四十八枚。\nおなじ花が、四枚ずつあります。", 4.5f));
        yield return Wait.For(Sweep());

        // The table: what lies there, the pile, and the own hand
        string[] lying = ["62000030", "62000090", "62000061", "62000112"], hand = ["62000033", "62000052", "62000121", "62000013"];
        for (int i = 0; i < lying.Length; i++) Put(lying[i], new(-398 + i * 196, 582), OnTable);
        for (int i = 0; i < 3; i++) Put("back" + i, new(400 + i * 4, 582 + i * 4), OnTable, "61000000");
        for (int i = 0; i < hand.Length; i++) Put(hand[i], new(-375 + i * 250, -346), InHand);
        FadePart(places, 1);
        yield return Wait.For(Say("下が、あなたの手札。\n上が、場の札です。", 4));

        Mark("62000033");
        Mark("62000030");
        yield return Wait.For(Say("手札とおなじ花が場にあれば、\n二枚とも取れます。", 2.5f));
        yield return Wait.For(Take("62000033", "62000030", 0));
        yield return Wait.For(Say("桜で、桜の幕を取りました。", 2.5f));

        yield return Wait.For(Say("つぎに、右の山札から\n一枚めくります。", 3));
        yield return Wait.For(Flip("back2", "62000093"));
        Mark("back2");
        Mark("62000090");
        yield return Wait.For(Say("山札から、菊が出ました。\n場の菊と、二枚とも取れます。", 2.5f));
        yield return Wait.For(Take("back2", "62000090", 2));
        yield return Wait.For(Say("おなじ花がなければ、\nその札は場に置いておきます。", 3.5f));

        // The yaku
        foreach (string card in new[] { "62000061", "62000112", "back0", "back1", "62000052", "62000121", "62000013", "62000033", "back2" }) Fade(card, 0);
        FadePart(places, 0);
        Fly("62000030", new(-210, -40), OfYaku);
        Fly("62000090", new(210, -40), OfYaku);
        yield return Wait.Seconds(FlySeconds);
        CommonSE.PlaySE(SEType.s_yaku);
        AudioJingle.Instance.play("Jingle/39980009");
        yaku.ActiveSelf = true;
        yield return Wait.For(Say("取った札の組みあわせが「役」。\n幕と盃で「花見で一杯」です。", 4));
        yield return Wait.For(Say("役の点は「文」で数えます。\n「花見で一杯」は、五文。", 4));

        // The choice
        yaku.ActiveSelf = false;
        Fly("62000030", new(-175, 450), Large);
        Fly("62000090", new(175, 450), Large);
        choice.ActiveSelf = true;
        Stress("shobu");
        yield return Wait.For(Say("役ができたら、選びます。\n「勝負」は、文をもらって終わり。", 4.5f));
        Stress("koikoi");
        yield return Wait.For(Say("「こいこい」は、続けて\nもっと大きな役をねらいます。", 4.5f));
        yield return Wait.For(Say("そのあと役がふえないと、\n文は、もらえません。", 3.5f));
        yield return Wait.For(Say("でも、あとで相手が役を作ると、\n相手の文が二倍に……！", 4.5f));
        choice.ActiveSelf = false;
        Fan(brights);
        skipCaption.Text = "わかった";
        isTold = true;
        yield return Wait.For(Say("三回戦の、合計の文で決着です。\nこれで、もう打てます！", 4));
    }

    /// <summary>Shows a line until it has been read, or until a tap.</summary>
    Steps Say(string text, float seconds)
    {
        line.Text = text;
        yield return Wait.Frame;
        for (float left = seconds; left > 0 && !IsTapped; left -= isAsking ? 0 : Stage.Delta) yield return Wait.Frame;
    }

    void Put(string name, Vector2 at, Vector2 size, string? picture = null)
    {
        var card = Stage.Place(new SceneObject(name)
        {
            Place = Place.Centre(size.X, size.Y, at.X, at.Y),
            Components = { new Picture(picture ?? name) { TakesTaps = false }, new Group { Alpha = 0 } },
        }, table);
        cards[name] = card;
        Fade(name, 1);
    }

    /// <summary>Cards held open like a fan.</summary>
    void Fan(string[] hand)
    {
        foreach (var card in table.Children) card.ActiveSelf = false;
        for (int i = 0; i < hand.Length; i++)
        {
            int side = i - hand.Length / 2;
            Put(hand[i], new(side * 152, 150 - side * side * 24), Large);
            cards[hand[i]].Rect.Rotation = side * -9;
        }
    }

    /// <summary>Lets one of the two answers shine while it is explained.</summary>
    void Stress(string answer)
    {
        foreach (var each in choice.Children) each.GetOrAdd<Group>().Alpha = each.Name == answer ? 1 : 0.35f;
    }

    void Fade(string card, float alpha) => FadePart(cards[card], alpha);

    static void FadePart(SceneObject part, float alpha)
    {
        var group = part.GetOrAdd<Group>();
        group.FadeTo("fade", group.Alpha, alpha, ControllerBase.FADE_SECONDS);
    }

    /// <summary>The frame of a card that can be played.</summary>
    void Mark(string name)
    {
        var mark = Kit.Icon("mark", "FudaCreateTest/game_fuda_select_red", Place.Fill(-6, -6, -6, -6));
        Stage.Place(mark, cards[name]);
        CommonSE.PlaySE(SEType.s_select02);
    }

    /// <summary>One card falls on the other, and both go to what has been won.</summary>
    Steps Take(string taker, string taken, int place)
    {
        cards[taker].SetAsLastSibling();
        Fly(taker, cards[taken].Rect.Position + new Vector2(22, -26), OnTable);
        yield return Wait.Seconds(FlySeconds);
        CommonSE.PlaySE(SEType.s_fuda03);
        yield return Wait.Seconds(0.25f);
        foreach (string card in new[] { taker, taken }) cards[card].DestroyChildren();
        Fly(taken, new(-398 + place * 196, 166), OnTable);
        Fly(taker, new(-398 + (place + 1) * 196, 166), OnTable);
        yield return Wait.Seconds(FlySeconds);
    }

    Steps Flip(string name, string face)
    {
        var card = cards[name];
        card.SetAsLastSibling();
        Tween.Value(card, "flip", 1, 0, FlipSeconds / 2, width => card.Rect.Scale = card.Rect.Scale with { X = width }, Ease.InQuad);
        yield return Wait.Seconds(FlipSeconds / 2);
        CommonSE.PlaySE(SEType.s_fuda02);
        card.Get<Picture>()!.Address = face;
        Tween.Value(card, "flip", 0, 1, FlipSeconds / 2, width => card.Rect.Scale = card.Rect.Scale with { X = width }, Ease.OutQuad);
        yield return Wait.Seconds(FlipSeconds / 2);
    }

    void Fly(string name, Vector2 to, Vector2 size)
    {
        var card = cards[name];
        Vector2 from = card.Rect.Position, small = card.Rect.Size;
        CommonSE.PlaySE(SEType.s_fuda01);
        Tween.Value(card, "fly", 0, 1, FlySeconds, part =>
        {
            // A flat arc, as a hand would throw it.
            card.Rect.Position = Vector2.Lerp(from, to, part) + new Vector2(0, MathF.Sin(part * MathF.PI) * 46);
            card.Rect.Size = Vector2.Lerp(small, size, part);
        }, Ease.OutCubic);
    }

    Steps Sweep()
    {
        foreach (string card in cards.Keys) Fade(card, 0);
        yield return Wait.Seconds(ControllerBase.FADE_SECONDS);
        Clear();
    }

    void Clear()
    {
        table.DestroyChildren();
        screen.Find("movie")?.Destroy();
        cards.Clear();
        yaku.ActiveSelf = choice.ActiveSelf = false;
        places.GetOrAdd<Group>().Alpha = 0;
        line.Text = "";
    }
}
