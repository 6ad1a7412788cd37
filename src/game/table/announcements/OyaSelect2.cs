/*
 * Plays the scene in which the dealer is made known, though the dealer is read from the engine and
 * the cards are only chosen to fit. ShowCoroutine hands ChooseCoroutine to the fading base view,
 * which does the whole sequence: clear, load, fade in, turn up card by card, show the result, fade
 * out. Cards are indexed by turn (teban), while cards, names and month panels in the scene are
 * indexed by seat, so GameKoikoi2.GetSeat stands between the two.
 */
namespace Zuvanta.Table;

/// <summary>Shows who deals first: each player turns up a card, and the earlier month deals.</summary>
public sealed class OyaSelect2 : FadingView
{
    public const string MONTH_FILE_NAME_BASE = "Game/game_oyagime_monthLabel_{0:00}";
    public const string MONTH_LABEL_OBJ_NAME = "monthLabel";
    public const float FADE_DURATION = 0.4f, WAIT_DURATION = 0.4f, WAIT_LONG_DURATION = 2;

    const int Months = 12, CardsOfMonth = 4;

    /// <summary>What the player is told as the dealer, and as the other side.</summary>
    public static readonly string[] resultFileNames = ["Game/game_msg_oyagime_oya", "Game/game_msg_oyagime_ko"];

    /// <summary>By seat, as all that follow.</summary>
    public required CardObj[] cardObjs;

    public required Label[] nameTexts;

    /// <summary>Panels with a picture named "monthLabel".</summary>
    public required SceneObject[] monthImages;

    public required Picture resultImage;

    public static OyaSelect2? GetInstance() => Stage.Find<OyaSelect2>();

    /// <summary>A card of another month for each player, by turn index; the dealer's month is the earliest.</summary>
    public static int[] DrawCards(int dealer, int players)
    {
        // Distinct months from 0 to 11 in ascending order, so months[0] is the earliest. The
        // dealer must lie within 0 to players - 1, else the loop below reads past the end.
        int[] months = [.. Enumerable.Range(0, Months).OrderBy(static _ => Random.Shared.Next()).Take(players).Order()];
        int[] cards = new int[players];
        int next = 1;
        for (int player = 0; player < players; player++)
        {
            // With dealer 1 and months 2 and 7, player 0 gets month 7 (cards 28 to 31) and the
            // dealer month 2 (cards 8 to 11).
            int month = player == dealer ? months[0] : months[next++];
            cards[player] = month * CardsOfMonth + Random.Shared.Next(CardsOfMonth);
        }
        return cards;
    }

    /// <summary>Plays the choice and ends when it has faded out. The engine has already decided.</summary>
    public Steps ShowCoroutine(Action listener) => PlayCoroutine(ChooseCoroutine(), listener);

    Steps ChooseCoroutine()
    {
        foreach (var month in monthImages) SetAlpha(month, 0);
        SetAlpha(resultImage.Object, 0);
        int dealer = GlobalStates.think.m_bw.GetOya(), own = GlobalStates.GetPlayerTeban();
        int[] cards = ChooseCards(dealer);
        // The loads run side by side and are all awaited before the view fades in, so no picture
        // is exchanged in sight.
        List<Routine> loads = [Run(LoadPictureCoroutine(resultFileNames[dealer == own ? 0 : 1], resultImage))];
        for (int teban = 0; teban < cards.Length; teban++)
        {
            int seat = GameKoikoi2.GetSeat(teban);
            cardObjs[seat].SetCard(cards[teban], false, false, own);
            nameTexts[seat].Text = GameKoikoi2.GetName(teban);
            // Months count from 0 in card numbers but from 1 in file names: card 11 gives 11 / 4 +
            // 1 = 3, hence label 03.
            string month = string.Format(MONTH_FILE_NAME_BASE, cards[teban] / CardsOfMonth + 1);
            loads.Add(Run(LoadPictureCoroutine(month, monthImages[seat].Find<Picture>(MONTH_LABEL_OBJ_NAME)!)));
        }
        foreach (var load in loads) yield return load;

        yield return Wait.For(FadeIn(FADE_DURATION));
        yield return Wait.Seconds(WAIT_DURATION);
        for (int teban = 0; teban < cards.Length; teban++) yield return Wait.For(TurnUpCoroutine(teban, cards[teban]));
        if (dealer == own && GameVoice.OfSeat(GameKoikoi2.GetSeat(own)) is { } voice)
        {
            yield return Patience.Until(() => voice.IsLoaded);
            voice.Play(GameVoice.VoiceType.Oya, 1);
        }
        Tween.Value(resultImage.Object, "", 0f, 1, FADE_DURATION, alpha => SetAlpha(resultImage.Object, alpha), Ease.OutQuint);
        Tween.Value(resultImage.Object, "", 2f, 1, FADE_DURATION, scale => resultImage.Rect.Scale = new(scale), Ease.OutBack);
        // Neither tween is awaited; this pause of 2.4 seconds covers their 0.4 and leaves 2 for
        // reading.
        yield return Wait.Seconds(FADE_DURATION + WAIT_LONG_DURATION);
        yield return Wait.For(FadeOut(FADE_DURATION));
    }

    /// <summary>Online both players see the cards that the room has drawn.</summary>
    int[] ChooseCards(int dealer)
    {
        var drawn = GlobalStates.networkDataRoomObj.client_param.extra.oyaSelect;
        // A single -1 anywhere in the list, or fewer cards than names, rejects the room's draw as
        // a whole, and cards are drawn here instead.
        bool isDrawn = GlobalStates.gameStates.IsNetworkGame() && drawn.Count >= nameTexts.Length && !drawn.Contains(-1);
        return isDrawn ? [.. drawn.Take(nameTexts.Length)] : DrawCards(dealer, nameTexts.Length);
    }

    Steps TurnUpCoroutine(int teban, int card)
    {
        int seat = GameKoikoi2.GetSeat(teban);
        yield return Wait.For(cardObjs[seat].FlipCoroutine(true, true));
        var levels = GameKoikoi2.GetFudaLvs(teban);
        // The list of levels may be too short for this card, which then plays no effect.
        if (levels.Count > card) cardObjs[seat].PlayCardEffect(levels[card]);
        Fade(monthImages[seat], 0, 1, FADE_DURATION);
        yield return Wait.Seconds(WAIT_DURATION);
    }

    Steps LoadPictureCoroutine(string address, Picture target)
    {
        var load = LoadAssetAsync<Sprite>(address);
        yield return Wait.For(load);
        target.Sprite = load.Result;
    }
}
