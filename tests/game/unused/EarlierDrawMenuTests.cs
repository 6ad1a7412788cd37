/*
 * Drives the earlier menu for drawing cards, put together by hand from bare scene objects instead
 * of a full screen. The constructor fills the menu's fields before placing it, and the tests call
 * its methods directly and look at panels, texts and positions. They cover the price of ten
 * prayers, the turning of the offers and the clearing away of ten cards.
 */
namespace Zuvanta.Tests;

public sealed class EarlierDrawMenuTests : GameStage
{
    readonly GachaMenuManager menu;
    readonly SceneObject[] cards = [.. Enumerable.Range(1, 10).Select(static number => new SceneObject($"card {number}"))];

    public EarlierDrawMenuTests()
    {
        Stage.Place(new SceneObject("api") { Components = { new OutGameAPIDataManager() } });
        menu = new GachaMenuManager
        {
            useCreditsPanel = Part("use", isShown: false), purchaseCreditsPanel = Part("purchase", isShown: false), playAgainPanel = Part("again", isShown: false), oneTimePrayButton = Part("pray once"), tenTimesPrayButton = Part("pray ten times"),
            useCreditsPanelCostCredits = new(), useCreditsPanelBeforeCredits = new(), useCreditsPanelAfterCredits = new(),
            purchaseCreditsPanelCostCredits = new(), purchaseCreditsPanelBeforeCredits = new(), purchaseCreditsPanelAfterCredits = new(),
            eventDisplayParent = Part("offers"), EventContentsObject = new(Offer),
            oneGachaItemParent = Part("one", isShown: false), oneGachaItem = Part("card"), tenGachaItemsParent = Part("ten", isShown: false), tenGachaItems = cards,
            CutIn = new(static () => new("cut-in") { Children = { new SceneObject("BGEffect"), new SceneObject("Chara") } }), CutInParticleEffect = new(static () => new("sparks")), CutInCharacter = new(static () => new("girl")),
        };
        // The menu's array and the parent hold the same ten objects, so a change made through one
        // is seen through the other.
        menu.tenGachaItemsParent.Children.Add(cards);
        Stage.Place(new SceneObject("menu") { Components = { menu } });
    }

    [Fact]
    public void Nobody_has_credits_so_every_prayer_leads_to_their_purchase()
    {
        menu.CheckCreditsCost(10);
        // Ten prayers cost 3000, or 300 apiece. Starting from 0 credits, paying would leave -3000,
        // so the purchase panel opens.
        Assert.Equal((3000, "3000", "-3000"), (menu.totalCost, menu.purchaseCreditsPanelAfterCredits.Text, menu.useCreditsPanelAfterCredits.Text));
        Assert.NotNull(Driver.Find("purchase"));
        menu.PurchaseCredits();
        Assert.Null(Driver.Find("purchase"));
        driver.Wait(0.6f);
        // Buying closes the panel but brings no credits, and within 0.6 s it is open again.
        Assert.NotNull(Driver.Find("purchase"));
    }

    [Fact]
    public void Offers_turn_in_a_circle()
    {
        for (int i = 0; i < 3; i++) menu.AddEventObject(1, "祭り", "", "", i, "", "");
        var place = menu.eventDisplayParent.Rect;
        // Three offers lie 1100 apart. A step back from the first wraps to the last at -2200, a
        // step on wraps to 0, and the next goes to -1100.
        foreach (var (direction, x) in ((int, float)[])[(-1, -2200), (1, 0), (1, -1100)])
        {
            menu.StartScrollEvents(direction);
            driver.Wait(0.5f);
            Assert.Equal(x, place.LocalPosition.X, 1f);
        }
    }

    [Fact]
    public void The_tenth_card_that_is_tapped_away_closes_the_cards_and_brings_all_back()
    {
        menu.OpenTenCardPanel();
        driver.Wait(0.8f);
        Assert.True(menu.gachaSelectable);
        foreach (var card in cards) menu.DisableButton(card);
        // The tenth card closes the panel and switches the ten on again for the next draw.
        // ActiveSelf is a card's own flag, so the hidden parent doesn't affect the count.
        Assert.Equal((false, false, 10), (menu.gachaSelectable, menu.tenGachaItemsParent.ActiveSelf, cards.Count(static card => card.ActiveSelf)));
    }

    /// <summary>
    /// Places the object on the stage as well as returning it, so that the tests can find a panel
    /// by its name.
    /// </summary>
    static SceneObject Part(string name, bool isShown = true) => Stage.Place(new SceneObject(name) { ActiveSelf = isShown });

    /// <summary>
    /// Makes a new offer with its own labels on each call, as the menu needs one for every event
    /// added.
    /// </summary>
    static SceneObject Offer() => new("offer")
    {
        Components = { new GachaEventDisplay { stars = [], nameText = new(), editionText = new(), tamsuText = new(), levelText = new(), eventText = new() } },
    };
}
