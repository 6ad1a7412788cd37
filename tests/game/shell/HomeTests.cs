/*
 * Taps through the home screen after the constructor has led the player there, and checks when she
 * speaks and how the plain view of her is entered and left.
 */
namespace Zuvanta.Tests;

/// <summary>The home screen, with the server that players get.</summary>
public sealed class HomeTests : PlayerStage
{
    public HomeTests() => Arrival.Start(driver);

    [Fact]
    public void She_goes_on_talking_when_the_news_have_been_read()
    {
        Tap("home_button_news_round");
        Tap("button_close");
        Assert.True(driver.WaitUntil(static () => Driver.Find("voiceDialoguePanel") == null));
        // Her panel must first be gone, or this would find the old one; she then has 70 seconds to
        // begin anew.
        Assert.True(driver.WaitUntil(static () => Driver.Find("voiceDialoguePanel") != null, 70));
    }

    [Fact]
    public void Who_only_looks_at_her_comes_back_by_any_touch_and_by_the_back_key()
    {
        // Each round ends with the view button in reach again, which the next round needs to
        // begin.
        foreach (var goBack in (Action[])[static () => Input.Feed.Tap(new(8, 950)), () => driver.Press(Key.Escape)])
        {
            Tap("home_button_view_round");
            driver.Wait(1);
            goBack();
            driver.Wait(1);
            Assert.True(Driver.IsReachable(Driver.Find("home_button_view_round")!));
        }
    }

    [Fact]
    public void Two_quick_taps_on_the_view_of_her_lead_there_and_not_back()
    {
        Tap("home_button_view_round");
        driver.Wait(0.1f);
        // Taps again where the pointer was left, 0.1 seconds later, when that touch could already
        // count as the one that leads back.
        Input.Feed.Tap(Input.Pointer);
        driver.Wait(1);
        Assert.False(Driver.IsReachable(Driver.Find("home_button_view_round")!));
    }
}
