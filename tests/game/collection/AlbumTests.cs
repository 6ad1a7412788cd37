/*
 * Plays through the album of card pictures against a server whose answers the test writes itself.
 * Reply lays down the answer for a path, a tap or a call sends the request, and Settle gives
 * answers and windows time to come; the answer has to be there before the request. Open loads
 * three decks and brings up the panel, and OpenCare opens the window where things are given to
 * raise a picture's level. The tests then compare the shown texts, the bodies of the requests and
 * the player's data in client.
 */
namespace Zuvanta.Tests.Collection;

public sealed class AlbumTests : ServerStage
{
    const int Crane = 62000010, BlueCrane = 62001010, RedBack = 61000000, GreenBack = 61000002;
    const string Slot = "ItemArea_1/slot";

    static FudaeSettingManager Album => Stage.Find<FudaeSettingManager>()!;

    public AlbumTests()
    {
        SignIn();
        // The panel stands under SharedComponents while it is open and under MenuPanelParent when
        // it is closed, so both must exist.
        Stage.Place(new("Canvas")
        {
            Place = Place.Fill(),
            Children = { new SceneObject("MenuPanelParent") { Place = Place.Fill() }, new SceneObject("SharedComponents") { Place = Place.Fill(), Components = { new SetSafeArea() } } },
        });
    }

    [Fact]
    public void The_player_chooses_a_picture_for_a_card()
    {
        Open();
        Assert.Equal("SharedComponents", Album.Object.Parent!.Name);
        Assert.Equal(48, Driver.Find("front")!.GetAllInChildren<Picture>().Count(static picture => picture.Name == "Image_Fuda" && picture.Address != null));
        driver.Tap("Object_MonthGroup_01/Object_FudaGroup/Object_Fuda");
        Settle();
        // 240 experience at 40 a level: 240 / 40 + 1 = 7.
        Assert.Equal("レベル7", TextOf($"{BlueCrane}/Text_Level"));
        Assert.True(Driver.Find($"{Crane}/Object_SerectedCover") != null && Driver.Find($"{BlueCrane}/Object_SerectedCover") == null);

        Reply("fuda/setting", new PostSettingFudaeDeckResponce { last_deck = DeckOf(1, BlueCrane) });
        driver.Tap($"{BlueCrane}");
        Settle();
        Assert.Equal("""{"set_deck_no":1,"set_fuda_ids":[62001010]}""", LastRequest.Body);
        Assert.NotNull(Driver.Find($"{BlueCrane}/Object_SerectedCover"));
        Assert.Equal($"{BlueCrane}", Driver.Find("Object_SelectedFuda/Object_Fuda/Image_Fuda")!.Get<Picture>()!.Address);
        Assert.Equal(BlueCrane, client.userDataFromServer!.user_data.fuda_deck.select_id[0].fuda_id);

        // The first step back leaves the choice of pictures, the second the panel. The closed
        // panel stays in the scene, where FindDeep still finds it but Driver.Find doesn't.
        GoBack();
        driver.Wait(1);
        GoBack();
        driver.Wait(1);
        Assert.Null(Driver.Find("FudaeSetting_panel"));
        Assert.Equal("MenuPanelParent", Stage.Scene.FindDeep("FudaeSetting_panel")!.Parent!.Name);
        Assert.Empty(Stage.FindAll<InputBlocker>());
    }

    [Fact]
    public void The_large_card_leans_to_the_pointer_and_lies_down_again()
    {
        Open();
        Album.OnClickTab(2);
        Settle();
        var card = Driver.Find("back/Object_SelectedFuda/Object_Fuda")!.Rect;
        float usual = card.Rotation;
        // This is half way from the middle of the card to its right edge, where it turns by about
        // 1.5.
        Input.Feed.Move(Stage.WorldToScreen(card.WorldPosition + new System.Numerics.Vector2(card.Width / 4, 0)));
        driver.Wait(2);
        Assert.InRange(usual - card.Rotation, 1.2f, 1.8f);
        Input.Feed.Move(default);
        driver.Wait(2);
        Assert.Equal(usual, card.Rotation, 0.05f);
    }

    [Fact]
    public void A_reply_with_nothing_in_it_is_told_and_changes_nothing()
    {
        // No answer has been laid down for fuda/load yet, so this load ends in a message. The same
        // happens to fuda/setting further down, and the deck keeps Crane.
        client.Run(client.ConnectFudaeDataAsync());
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Answer(0);
        Open();
        driver.Tap("Object_MonthGroup_01/Object_FudaGroup/Object_Fuda");
        Settle();
        driver.Tap($"{BlueCrane}");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Answer(0);
        Assert.Equal(Crane, Album.getFudaeDataResponse!.deck[0].select_id[0].fuda_id);
    }

    [Fact]
    public void A_refused_deck_leaves_everything_as_it_was()
    {
        Open();
        driver.Tap("FudaeSetting_Button_Deck");
        Settle();
        Reply("fuda/select_deck", new PostSelectFudaeDeckResponce { err = 1 });
        driver.Tap("FudaeSetting_Button_FudaeSet_02");
        driver.WaitUntil(() => BoxText != null);
        // The button already names set 2 while the message is open, and goes back to set 1 once
        // that is answered.
        Assert.Equal("札絵セット2", TextOf("FudaeSetting_Button_Deck/face/text"));
        Answer(0);
        Settle();
        Assert.Equal("札絵セット1", TextOf("FudaeSetting_Button_Deck/face/text"));

        Reply("fuda/select_deck", new PostSelectFudaeDeckResponce());
        driver.Tap("FudaeSetting_Button_FudaeSet_02");
        Settle();
        Assert.Null(Driver.Find("FudaeSetting_Window_FudaeSet"));
        // This answer brings no cards, so they come from the decks that Open has loaded. Index 48
        // is the back, after the 48 front cards.
        Assert.Equal((2, GreenBack), (client.userDataFromServer!.user_data.fuda_deck.deck_no, client.userDataFromServer.user_data.fuda_deck.select_id[48].fuda_id));
    }

    [Fact]
    public void A_tap_gives_one_thing_and_holding_gives_all_that_are_needed()
    {
        Open();
        OpenCare(exp: 0, owned: 30);
        TakeCare(exp: 10);
        driver.Tap(Slot);
        Settle();
        Assert.Contains("\"quantity\":1}", LastRequestTo("fuda/present").Body);
        Assert.Equal(("29", "10 / 40"), (TextOf(Slot + "/numTMP"), TextOf("levelArea/expTMP")));

        TakeCare(exp: 20);
        // 0.55 seconds are too short for more than one thing: 29 becomes 28.
        Hold(0.55f);
        Assert.Equal("28", TextOf(Slot + "/numTMP"));

        // The 28 things left bring 10 each and lift 20 to 300, far below the highest level, so all
        // of them go. 300 is 7 levels of 40 and 20 more.
        TakeCare(exp: 300);
        Hold(2);
        Assert.Contains("\"quantity\":28}", LastRequestTo("fuda/present").Body);
        Assert.Equal("0", TextOf(Slot + "/numTMP"));
        Assert.Equal("20 / 40", TextOf("levelArea/expTMP"));

        // 40 are missing to the highest level, which four things bring.
        OpenCare(exp: 960, owned: 30);
        TakeCare(exp: 1000);
        Hold(2);
        Assert.Contains("\"quantity\":4}", LastRequestTo("fuda/present").Body);
        Assert.All(Driver.Find("ItemArea_1")!.GetAllInChildren<LongPressButton>(), static slot => Assert.False(slot.Interactable));
    }

    [Fact]
    public void What_the_server_doesnt_take_is_there_again()
    {
        Open();
        OpenCare(exp: 0, owned: 5);
        Reply("fuda/present", new PostFudaePresentResponse { err = 1 });
        Hold(2);
        // The count falls before the server has agreed. Only when the message is closed are all 5
        // there again.
        Assert.Equal("0", TextOf(Slot + "/numTMP"));
        Answer(0);
        Settle();
        Assert.Equal(("5", "0 / 40"), (TextOf(Slot + "/numTMP"), TextOf("levelArea/expTMP")));
        Assert.True(Driver.Find(Slot)!.Get<LongPressButton>()!.Interactable);
    }

    /// <summary>
    /// The table holds the totals at which levels end. 29 is past 10 but not past 30, so 29 - 10 =
    /// 19 is left; a total that just reaches a mark gives 0.
    /// </summary>
    [Theory]
    [InlineData(5, 5, 5)]
    [InlineData(10, 5, 0)]
    [InlineData(29, 5, 19)]
    [InlineData(30, 5, 0)]
    [InlineData(59, 5, 29)]
    [InlineData(10, 2, 0)]
    [InlineData(30, 3, 0)]
    public void Experience_is_counted_within_a_level(int exp, int highest, int within) =>
        Assert.Equal(within, ArtExperience.Within([10, 30, 60], exp, highest));

    /// <summary>
    /// The steps are those of level / 25 in whole numbers: 74 gives 2, and 99 still gives 3.
    /// </summary>
    [Theory]
    [InlineData(24, 0)]
    [InlineData(25, 1)]
    [InlineData(74, 2)]
    [InlineData(99, 3)]
    [InlineData(100, 4)]
    public void Art_shines_by_its_level(int level, int rarity) => Assert.Equal(rarity, FudaeSettingManager.Rarity(level));

    /// <summary>
    /// Crane comes first in front_fuda, which OpenCare relies on, and BlueCrane is a second picture
    /// for the same card. SkipLast leaves out the back, which belongs in the other list. Only deck
    /// 2 has the green back, so a change of deck can be told by it.
    /// </summary>
    void Open()
    {
        Reply("fuda/load", new GetFudaeDataResponse
        {
            select_deck_no = 1,
            front_fuda = [.. DeckOf(1).select_id.SkipLast(1).Select(static entry => Art<FrontFudaData>(entry.fuda_id, 0)), Art<FrontFudaData>(BlueCrane, 240)],
            back_fuda = [Art<BackFudaData>(RedBack, 0), Art<BackFudaData>(GreenBack, 0)],
            deck = [new() { select_id = DeckOf(1).select_id }, new() { select_id = DeckOf(2, back: GreenBack).select_id }, new() { select_id = DeckOf(3).select_id }],
            exp_tbl = { ["1"] = Table },
        });
        client.Run(client.ConnectFudaeDataAsync());
        Assert.True(driver.WaitUntil(static () => Stage.Find<FudaeSettingManager>() is { getFudaeDataResponse: not null }));
        Settle();
    }

    /// <summary>25 levels of 40 each.</summary>
    static int[] Table => [.. Enumerable.Range(1, 25).Select(static level => level * 40)];

    /// <summary>
    /// exp is the total and not the part within a level: 0 gives level 1, and 1000 gives 26, which
    /// is cap_level.
    /// </summary>
    static T Art<T>(int id, int exp) where T : FudaData, new() =>
        new() { fuda_id = id, name = "松に鶴", description = "鶴", exp = exp, level = exp / 40 + 1, cap_level = 26, use_exp_tbl_key = "1" };

    /// <summary>
    /// The tens of an id count the month from 1 and the ones the card within it: card 0 becomes
    /// 62000010, which is Crane, and card 47 becomes 62000123. The back follows as the 49th entry.
    /// </summary>
    static FudaeDeck DeckOf(int number, int crane = Crane, int back = RedBack) => new()
    {
        deck_no = number,
        select_id = [.. Enumerable.Range(0, 48).Select(card => new FudaeData { fuda_id = card == 0 ? crane : 62000000 + (card / 4 + 1) * 10 + card % 4, level = 1 }), new() { fuda_id = back, level = 1 }],
    };

    /// <summary>
    /// Changes the experience right in the loaded answer, so Open has to come first. Only the first
    /// of the ten presents is owned, and each piece brings 10.
    /// </summary>
    void OpenCare(int exp, int owned)
    {
        var art = Album.getFudaeDataResponse!.front_fuda[0];
        (art.exp, art.level) = (exp, exp / 40 + 1);
        PresentData Item(int quantity) => new() { item_id = "20019001", icon_id = "20019001", item_type = "001", quantity = quantity, param = 10, extra_id = 10 };
        Reply("fuda/info", new GetFudaeLevelUpItemDataResponse
        {
            present01 = Item(owned), present02 = Item(0), present03 = Item(0), present04 = Item(0), present05 = Item(0),
            present11 = Item(0), present12 = Item(0), present13 = Item(0), present14 = Item(0), present15 = Item(0),
        });
        Album.OnClickFudaeLevelWindowOpen(Crane);
        Settle();
    }

    /// <summary>
    /// The window shows the total that the server sends back, so exp must fit the number of things
    /// given.
    /// </summary>
    void TakeCare(int exp) => Reply("fuda/present", new PostFudaePresentResponse { update_fuda = Art<UpdateFudae>(Crane, exp) });

    /// <summary>
    /// The pointer has to be over the slot before the button goes down. The length of the press
    /// decides between one thing and all that are needed.
    /// </summary>
    void Hold(float seconds)
    {
        var slot = Driver.Find(Slot)!;
        Input.Feed.Move(Stage.WorldToScreen(slot.Rect.WorldPosition));
        Input.Feed.Press(PointerButton.Left);
        driver.Wait(seconds);
        Input.Feed.Release(PointerButton.Left);
        Settle();
    }

    void Reply(string path, object record) => Replies[path] = CUtil.toJson(record, prettyPrint: false);

    /// <summary>Until requests have been answered and windows have come or gone.</summary>
    void Settle() => driver.Wait(1);
}
