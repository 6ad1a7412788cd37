/*
 * Plays friend matches between the game on the stage and friend, a Rival with a connection of its
 * own. The constructor leads the game to the password dialog but doesn't connect the friend: a
 * test first sets Wish, which says whether the friend joins or opens a room, and then calls
 * Connect. Await and PlayUntil move the stage, while what the friend hears comes over the network
 * and is awaited in real time with SpinUntil.
 */
namespace Zuvanta.Tests;

/// <summary>Matches among friends, from the password to the next match.</summary>
public sealed class FriendMatchTests : OnlineStage
{
    readonly Rival friend;

    public FriendMatchTests()
    {
        friend = NewRival(habits: 5);
        StartGame();
        Tap("friendBattleButton");
        Await(static () => Lobby.Password.IsShow);
    }

    public override void Dispose()
    {
        friend.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// Looked up at each use, so that no dialog from before a Restart is held on to.
    /// </summary>
    static BattleNetworkManagger Lobby => BattleNetworkManagger.GetInstance();

    [Fact]
    public void A_friend_comes_with_the_password_and_plays_again()
    {
        Tap("make");
        Await(static () => Lobby.MakeRoom.copyButton.IsUsable);
        Tap("main_button_copy");
        // The password reaches the friend by way of the clipboard, which also shows that the copy
        // button works. It has to be read before Connect.
        friend.Wish = ("join_room", new() { ["password"] = Clipboard.Text });
        Tap("button0");
        friend.Connect();
        FinishWith(friend);
        Await(static () => IsVisible("buttonsFriend/main_button_report"));

        // The friend's wish for another match is already there when the own side taps, and both
        // together start it.
        friend.Say("rematching", []);
        Tap("main_button_retry");
        Await(static () => Match is { activeMode: GameKoikoi2.Mode.OyaSelect });
        PlayUntil(static () => Match is { activeMode: GameKoikoi2.Mode.HandSelect });
        // With the friend resigning, the own side must be shown as the winner.
        friend.Say("resign", []);
        PlayUntil(static () => IsAtResult);
        Assert.True(PointView2.GetInstance()!.winLogo.ActiveSelf);

        // Nobody is left to play again with, so the tap brings a message and the button stays off.
        friend.Cut();
        Tap("main_button_retry");
        Await(static () => BoxText?.StartsWith("対戦相手が") == true);
        Assert.False(PointView2.GetInstance()!.retryButton.Interactable);
    }

    [Fact]
    public void A_room_is_found_by_its_password_alone()
    {
        friend.Wish = ("reserved_room", new() { ["room_type"] = "1", ["expire"] = 600 });
        friend.Connect();
        Assert.True(SpinWait.SpinUntil(() => friend.Password != null, patience));
        // Nothing has been typed yet, so one can't go on.
        Assert.False(Lobby.Password.nextButton.IsUsable);
        // A password that is surely wrong: should the room happen to have 000000, 1 is typed.
        Type(friend.Password == "000000" ? "1" : "000000");
        Tap("main_button_done");
        Await(static () => BoxText == "ルームがありません");
        Tap("button0");
        // After the refusal one is back at the password and can try again, without having entered
        // the search for a match.
        Await(static () => Lobby.Password.nextButton.IsUsable);
        Assert.False(Lobby.Matching.IsShow);
        Type(friend.Password!);
        Tap("main_button_done");
        PlayUntil(static () => Match is { activeMode: GameKoikoi2.Mode.HandSelect });
        Assert.Equal(GameStates2.GameMode.NetworkFriends, GlobalStates.gameStates.gameMode);
    }

    [Fact]
    public void A_guest_neednt_wait_for_a_host_who_has_gone()
    {
        friend.Wish = ("reserved_room", new() { ["room_type"] = "1", ["expire"] = 600 });
        friend.Connect();
        Assert.True(SpinWait.SpinUntil(() => friend.Password != null, patience));
        // The room outlives its host's connection, so the password is still accepted and the guest
        // gets as far as waiting.
        friend.Cut();
        Type(friend.Password!);
        Tap("main_button_done");
        Await(static () => Lobby.Matching.IsShow);
        // The way out lies where the password was confirmed.
        driver.Wait(0.5f);
        Tap("main_button_cancel");
        Await(static () => !Lobby.Matching.IsShow);
        Assert.True(Lobby.Password.IsShow);
    }

    [Fact]
    public void A_room_stays_open_while_the_game_is_away_and_can_be_closed()
    {
        Tap("make");
        Await(static () => Lobby.MakeRoom.copyButton.IsUsable);
        Tap("main_button_copy");
        string password = Clipboard.Text;
        // Emptied so that the comparison below can succeed only through the second copy, made
        // after the restart.
        Clipboard.Text = "";
        Restart();
        // The way in after the restart must lead back to the open room by itself, without "make"
        // being tapped again.
        Assert.True(Arrival.PassTo(driver, "main_button_copy"));
        Await(static () => Lobby.MakeRoom.copyButton.IsUsable);
        Tap("main_button_copy");
        Assert.Equal(password, Clipboard.Text);
        Tap("button0");
        Tap("main_button_cancel");
        Await(static () => !Lobby.MakeRoom.IsShow);
    }

    [Fact]
    public void Somebody_else_with_this_account_takes_its_place()
    {
        Tap("make");
        Await(static () => Lobby.MakeRoom.copyButton.IsUsable);
        // The twin signs in with the game's own user and token. The game, still waiting in its
        // room, is turned away with a message.
        using var twin = friend.TakePlaceOf(OutGameAPIDataManager.instance!.userDataFromServer!.user_id, OutGameAPIDataManager.instance.cachedCsrfToken);
        Await(static () => BoxText == "マッチングできませんでした");
        Tap("button0");
        Await(static () => !Lobby.MakeRoom.IsShow);
    }

    /// <summary>
    /// Typed keys go to the field that has the focus, so nothing is fed before typing has begun.
    /// Old text is removed first because a test may try twice, and the last frame lets the input
    /// arrive.
    /// </summary>
    void Type(string password)
    {
        Lobby.Password.inputPasswordText.Focus();
        Lobby.Password.inputPasswordText.Text = "";
        Await(static () => Input.IsTyping);
        Input.Feed.Type(password);
        driver.Frame();
    }
}
