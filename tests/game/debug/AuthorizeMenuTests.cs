/*
 * Checks that tapping twice on the developers' sign-in sends one request, and that both the
 * waiting overlay and the failure display are hidden after the answer.
 */
namespace Zuvanta.Tests;

public sealed class AuthorizeMenuTests : ServerStage
{
    [Fact]
    public void A_second_tap_waits_for_the_answer_to_the_first()
    {
        Replies["users/authorize"] = Authorized;
        Stage.LoadScene(nameof(AuthorizeUserMenu));
        Assert.True(driver.WaitUntil(static () => Driver.Find("authorize") != null));
        var menu = Stage.Find<AuthorizeUserMenu>()!;
        menu.userEmailInput.Text = "koharu";
        // Holds the answer back, so that the second tap surely falls into the wait for the first.
        Held = new();
        driver.Tap("authorize");
        driver.Tap("authorize");
        Assert.True(menu.transmissionWaitOverlay.ActiveSelf);
        Held.Set();
        Held = null;
        Assert.True(driver.WaitUntil(() => !menu.waitingForUserAuthorizationResponse));
        Assert.Single(Asked, "POST users/authorize");
        Assert.Contains("\"user_id\":\"koharu\"", LastRequest.Body);
        Assert.Equal((false, false), (menu.transmissionWaitOverlay.ActiveSelf, menu.authenticationFailedDisplay.ActiveSelf));
    }
}
