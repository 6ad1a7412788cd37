/*
 * Plays in the running client from the home page to the practice table: it picks a deck and a card
 * back in the album, then compares the sprites the table has loaded with that choice. The steps
 * build on one another, so a wait stands between them until a page has come or the user data has
 * changed. Tap brings the way to a button clear through Arrival.PassTo before it taps.
 */
namespace Zuvanta.Tests;

/// <summary>What is chosen in the album lies on the next table, with the server that players get.</summary>
public sealed class CardsAtTableTests : GameStage, IDisposable
{
    const string GreenBack = "61000002";

    readonly LocalFiles files = new();

    public CardsAtTableTests() => driver.BeforeFrame = AwaitRequests;

    public void Dispose()
    {
        Stage.Reset();
        files.Dispose();
    }

    [Fact]
    public void A_new_deck_is_played_with_at_once()
    {
        Arrival.Start(driver);
        Tap("home_button_battle");
        Assert.True(driver.WaitUntil(static () => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN }));
        // The first page of help comes a moment after it.
        driver.Wait(0.5f);
        Assert.Equal("61000000", CardInHand);
        Tap("main_button_setCard/button");
        Tap("HudaeSetting_Button_BulkSetting");
        Assert.True(driver.WaitUntil(static () => SecondSeries is { } row && Driver.IsReachable(row)));
        driver.Tap(SecondSeries!);
        Tap("FudaeSetting_Button_Back");
        Tap(GreenBack);
        Assert.True(driver.WaitUntil(static () => OutGameAPIDataManager.instance!.userDataFromServer!.user_data.fuda_deck.select_id[^1].fuda_id.ToString() == GreenBack));
        Tap("main_button_return");
        Assert.True(driver.WaitUntil(static () => CardInHand == GreenBack));

        Tap("practice0");
        Assert.True(driver.WaitUntil(static () => CardManager.GetInstance() is { IsLoaded: true }, 60));
        var art = CardManager.GetInstance()!;
        // The second argument is the side: index 3 gives 62001010 for side 0 but 62000010 for side
        // 1, so the chosen series changes the player's cards and leaves the opponent's as they
        // were.
        Assert.Equal(("62001010", "62001123", GreenBack), (art.GetCardSprite(3, 0)!.Name, art.GetCardSprite(44, 0)!.Name, art.GetCardBackSpriteWithTeban(0)!.Name));
        Assert.Equal("62000010", art.GetCardSprite(3, 1)!.Name);
    }

    /// <summary>
    /// Null until two rows are there, which lets the test wait on it while the list is still being
    /// built.
    /// </summary>
    static SceneObject? SecondSeries => Stage.FindAll<SeriesRow>().Skip(1).FirstOrDefault()?.Object;

    static string? CardInHand => Driver.Find("hand/card")?.Get<Picture>()!.Address;

    void Tap(string name)
    {
        Assert.True(Arrival.PassTo(driver, name), $"{name} can't be reached.");
        driver.Tap(name);
    }
}
