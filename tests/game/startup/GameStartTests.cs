/*
 * Plays the start of the game as a player meets it and checks what outlasts a restart or a match.
 * Each test calls Start first, for only an arrived player has user data from the server to compare
 * with. A call of files.Restart and another Start together stand for the next launch.
 */
namespace Zuvanta.Tests;

/// <summary>The whole way from the start of the game to the house and the table, with the server that players get.</summary>
public sealed class GameStartTests : PlayerStage
{
    [Fact]
    public void A_player_finds_an_account_and_keeps_it()
    {
        Start();
        string account = SettingsSaveDataManager.LoadLocalSaveData().fbname;
        Assert.NotEmpty(account);
        Assert.Equal(account, OutGameAPIDataManager.instance!.userDataFromServer!.user_id);

        files.Restart();
        Start();
        Assert.Equal(account, SettingsSaveDataManager.LoadLocalSaveData().fbname);
    }

    [Theory]
    [InlineData("acc.dat*", "")]
    [InlineData("acc.dat*", null)]
    [InlineData("server/settings.json*", null)]
    public void Whoever_has_lost_the_account_file_is_let_in_again(string lost, string? damage)
    {
        // The first start creates the account whose files are then damaged; a null damage deletes
        // them, and an empty one leaves them there with nothing inside.
        Start();
        string account = SettingsSaveDataManager.LoadLocalSaveData().fbname;
        foreach (string file in Directory.GetFiles(UserFolder.Data, lost))
        {
            if (damage == null) File.Delete(file);
            else File.WriteAllText(file, damage);
        }
        // The second round starts from what the first one left behind, so an account that was
        // found again but not kept would fail here.
        for (int time = 0; time < 2; time++)
        {
            files.Restart();
            Start();
            Assert.Equal(account, OutGameAPIDataManager.instance!.userDataFromServer!.user_id);
        }
    }

    [Fact]
    public void A_match_leads_back_to_where_it_was_started()
    {
        Start();
        Tap("home_button_battle");
        Assert.True(Arrival.PassTo(driver, "practice0"));
        Tap("practice0");
        Assert.True(driver.WaitUntil(static () => GameKoikoi2.GetInstance() is { IsInit: true }));
        Assert.Equal((49, 49), (GameKoikoi2.GetFudaIDs(0).Count, GameKoikoi2.GetFudaIDs(1).Count));
        Assert.Equal("10010011", GameKoikoi2.GetVariationID(0));
        Assert.NotEqual(GameKoikoi2.GetVariationID(0), GameKoikoi2.GetVariationID(1));
        GameKoikoi2.GetInstance()!.SceneBack();
        // The match was begun from the battle panel, so that is where SceneBack has to end, not at
        // home.
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance is { lastPanel: "battle" }));
        Tap("bar_home");
        Assert.True(Arrival.Pass(driver));
    }

    void Start() => Arrival.Start(driver);
}
