namespace Zuvanta.Match;

/// <summary>Holds the card pictures of a table: both players' faces and backs, and the frame of the guide.</summary>
public sealed class CardManager : Component
{
    public const string FUDA_FILENAME_BASE = "62{0:000}{1:00}{2}";
    public const string FUDA_BACK_FILENAME_BASE = "61{0:000}{1:000}";
    public const string FUDA_GUIDE_FILENAME = "FudaCreateTest/game_fuda_select_red";

    /// <summary>Place of the back in a player's list of card art.</summary>
    public const int CARD_BACK_NO = 48;

    public const string Address = "TobrekAssets/CardManager";

    const int Players = GameKoikoi2.PLAYER_MAX, MonthCards = 4;

    static AssetHandle<Template>? loadInstanceOperationHandle;

    readonly Sprite?[] cardBackSprite = new Sprite?[Players];
    readonly AssetHandles cardHandleList = new();
    Sprite?[,] cardSprites = new Sprite?[Players, CARD_BACK_NO];
    Sprite? guideSprite;

    /// <summary>The pictures have been loaded, as far as there are any.</summary>
    public bool IsLoaded { get; private set; }

    public static CardManager? GetInstance() => Stage.Find<CardManager>();

    /// <summary>Creates the manager of the scene; without its template there is none.</summary>
    public static Steps InitCourutine(Component? behaviour = null)
    {
        if (GetInstance() != null) yield break;
        loadInstanceOperationHandle = Catalogue.Load<Template>(Address);
        yield return Wait.For(loadInstanceOperationHandle);
        loadInstanceOperationHandle.Result?.Place();
        yield return Wait.Frame;
    }

    public Steps LoadCardImageCoroutine()
    {
        IsLoaded = false;
        yield return Wait.For(LoadCardImageCoroutine2());
        IsLoaded = true;
    }

    public Steps LoadCardImageCoroutine2()
    {
        cardHandleList.Release();
        cardSprites = new Sprite?[Players, CARD_BACK_NO];
        Array.Clear(cardBackSprite);
        try
        {
            var art = new[] { GameKoikoi2.GetFudaIDs(0), GameKoikoi2.GetFudaIDs(1) };
            // All are on their way before the first is waited for.
            var faces = art.Select(own => Enumerable.Range(0, CARD_BACK_NO).Select(card => LoadCard(own, card, GetDefaultFace(card))).ToArray()).ToArray();
            var backs = art.Select(own => LoadCard(own, CARD_BACK_NO, string.Format(FUDA_BACK_FILENAME_BASE, 0, 0))).ToArray();
            var guide = cardHandleList.Load<Sprite>(FUDA_GUIDE_FILENAME);
            for (int player = 0; player < Players; player++)
            {
                for (int card = 0; card < CARD_BACK_NO; card++)
                {
                    yield return Wait.For(faces[player][card]);
                    cardSprites[player, card] = faces[player][card].Result;
                }
                yield return Wait.For(backs[player]);
                cardBackSprite[player] = backs[player].Result;
            }
            yield return Wait.For(guide);
            guideSprite = guide.Result;
        }
        finally
        {
            // Cards may have been dealt before their pictures were there.
            foreach (var face in Stage.FindAll<CardFace>())
            {
                face.RenewCardImage();
                face.RenewGuideImage();
            }
        }
    }

    /// <summary>Nothing is left to do here: the guide's frame comes with the cards.</summary>
    public Steps LoadGuideImageCoroutine()
    {
        yield break;
    }

    /// <summary>The face of a card in the art of the player who sits at the bottom (0) or the top (1) of the screen.</summary>
    public Sprite? GetCardSprite(int cardID, int seat) => cardID is >= 0 and < CARD_BACK_NO ? cardSprites[GameKoikoi2.GetSeat(seat), cardID] : null;

    /// <summary>How brightly that face shines, from 0 to 4.</summary>
    public static int GetCardRarity(int cardID, int seat) =>
        GameKoikoi2.GetFudaLvs(GameKoikoi2.GetSeat(seat)) is var levels && cardID >= 0 && cardID < levels.Count ? CardObj.GetCardRarity(levels[cardID]) : 0;

    public Sprite? GetCardBackSpriteWithTeban(int teban) => cardBackSprite[teban];

    public Sprite? GetCardGuideSprite() => guideSprite;

    protected override void OnDestroy()
    {
        cardHandleList.Release();
        loadInstanceOperationHandle?.Release();
        loadInstanceOperationHandle = null;
    }

    /// <summary>Where a card's face lies in the own player's art.</summary>
    public static string GetOwnFace(int card) =>
        Entry(GameKoikoi2.GetFudaIDs(GlobalStates.GetPlayerTeban()), card) is { } chosen ? CardPictures.Find(chosen) : GetDefaultFace(card);

    /// <summary>The pictures of a month are numbered from its best card down.</summary>
    public static string GetDefaultFace(int card) =>
        string.Format(FUDA_FILENAME_BASE, 0, card / MonthCards + 1, MonthCards - 1 - card % MonthCards);

    AssetHandle<Sprite> LoadCard(List<string> art, int index, string usual) =>
        cardHandleList.Load<Sprite>(Entry(art, index) is { } chosen ? CardPictures.Find(chosen) : usual);

    static string? Entry(List<string> art, int index) => index < art.Count ? art[index] : null;
}
