/*
 * Tests what developers reach outside the usual game: signing in by hand or by itself, ornaments
 * that depend on a window's shape, and a menu that switches between two sets of buttons. The
 * sign-in tests first fill Replies, keyed by request path, then load a scene or place a component,
 * and wait with the driver until the answers have had their effect. The other two hand their
 * components plain objects and read back alpha or active state. Replies have to stand before the
 * scene or component, because a component may start asking as soon as it runs.
 */
namespace Zuvanta.Tests;

/// <summary>Ways to sign in that only developers take.</summary>
public sealed class DeveloperSignInTests : ServerStage
{
    [Fact]
    public void The_sign_in_service_can_be_tried_as_nobody_and_with_an_account()
    {
        // Each route answers with its own uid, so the uid seen later tells which route was taken:
        // nobody without an account, koharu with the custom token that the login hands out.
        Replies["auth/anonymous"] = """{"uid":"nobody","secret":"s1"}""";
        Replies["auth/custom"] = """{"uid":"koharu","secret":"s2"}""";
        Replies["auth/id_token"] = """{"idtoken":"id1"}""";
        Replies["users/login"] = """{"custome_token":"c1"}""";
        // DefaultInstance is shared by the whole process, so a user signed in earlier could still
        // be there.
        SignInService.DefaultInstance.SignOut();
        Stage.LoadScene(nameof(SignInServiceTest));
        Assert.True(driver.WaitUntil(static () => Stage.Find<SignInServiceTest>() != null));
        var test = Stage.Find<SignInServiceTest>()!;

        driver.Tap("CreateUser");
        Assert.True(driver.WaitUntil(test.IsIDTokenReceived));
        Assert.Equal(("nobody", "id1"), (test.UserData!.uid, test.idtoken));
        // The button has to be free again before the next tap, or the second sign-in might not
        // begin.
        Assert.True(driver.WaitUntil(() => test.button.Interactable));

        driver.Tap("LoginUser");
        // Both conditions are needed: the button was already free before the tap, and the uid may
        // change before the button is released.
        Assert.True(driver.WaitUntil(() => test.UserData.uid == "koharu" && test.button.Interactable));
    }

    [Fact]
    public void A_refused_login_gives_the_button_back()
    {
        // A number in place of a text answers with that HTTP status, here a refusal.
        Replies["users/login"] = 401;
        Stage.LoadScene(nameof(SignInServiceTest));
        Assert.True(driver.WaitUntil(static () => Stage.Find<SignInServiceTest>() != null));
        driver.Tap("LoginUser");
        Assert.True(driver.WaitUntil(static () => Stage.Find<SignInServiceTest>()!.button.Interactable));
        // The token for auth/custom comes out of the login's reply, so after a refusal no auth/
        // request may follow.
        Assert.DoesNotContain(Asked, static asked => asked.Contains("auth/", StringComparison.Ordinal));
    }

    [Fact]
    public void What_the_server_tells_is_written_down_without_what_signs_requests()
    {
        Replies["users/login"] = """{"custome_token":"custom"}""";
        Replies["auth/custom"] = """{"uid":"u7","secret":"s"}""";
        Replies["auth/id_token"] = """{"idtoken":"id"}""";
        Replies["users/authorize"] = Authorized;
        // Nothing is tapped here. Placing the two components is enough to run the sign-in, and the
        // file is what shows that it has come to its end.
        Stage.Place(new SceneObject("sign-in") { Components = { new SignInServiceMod() } });
        Stage.Place(new SceneObject("scene") { Components = { new LoginUserForTest() } });
        string file = Path.Combine(UserFolder.Data, LoginUserForTest.FileName);
        Assert.True(driver.WaitUntil(() => File.Exists(file)));
        string text = File.ReadAllText(file);
        // None of the replies spelled out above holds koharu, so it can't have come from them.
        Assert.Contains("koharu", text);
        Assert.DoesNotContain("csrf_token", text);
    }

    /// <summary>
    /// Width divided by height decides: 300 by 300 and 400 by 300 end with the first pair, 400 by
    /// 200 and 200 by 100 with the second. The third row begins with the right pair and must keep
    /// it; the others have to change over.
    /// </summary>
    [Theory]
    [InlineData(300, 300, false, true)]
    [InlineData(400, 200, true, false)]
    [InlineData(200, 100, false, false)]
    [InlineData(400, 300, false, true)]
    public void Ornaments_follow_the_size_of_a_window(float width, float height, bool first, bool firstAfterwards)
    {
        // The comparison with 2 binds before the equality, so ornaments 0 and 1 start visible when
        // first is true, and 2 and 3 when it is false.
        Group[] ornaments = [.. Enumerable.Range(0, 4).Select(index => new Group { Alpha = index < 2 == first ? 1 : 0 })];
        Stage.Place(new SceneObject("window")
        {
            Place = Place.Centre(width, height),
            Components = { new test_windowDecoration { decoration1_top = ornaments[0], decoration1_bottom = ornaments[1], decoration2_top = ornaments[2], decoration2_bottom = ornaments[3] } },
            Children = { ornaments.Select(static (group, index) => new SceneObject("ornament" + index) { Components = { group } }) },
        });
        driver.Wait(0.1f);
        Assert.Equal((firstAfterwards ? 1f : 0, firstAfterwards ? 0f : 1), (ornaments[0].Alpha, ornaments[3].Alpha));
    }

    [Fact]
    public void A_battle_menu_changes_between_three_rounds_and_six()
    {
        // The buttons for three rounds start active and those for six inactive, which is also the
        // state that the second change must bring back.
        SceneObject[] buttons = [new("target3"), new("target6") { ActiveSelf = false }, new("friend3"), new("friend6") { ActiveSelf = false }];
        var menu = new Battle_Button_SelectMatch_test { targetMatch3 = buttons[0], targetMatch6 = buttons[1], friendMatch3 = buttons[2], friendMatch6 = buttons[3] };
        Stage.Place(new SceneObject("menu") { Components = { menu }, Children = { new SceneObject("Match03"), new SceneObject("Match06") { ActiveSelf = false }, buttons } });
        menu.changeMatch();
        Assert.Equal([false, true, false, true], buttons.Select(static button => button.ActiveSelf));
        menu.changeMatch();
        Assert.Equal([true, false, true, false], buttons.Select(static button => button.ActiveSelf));
    }
}
