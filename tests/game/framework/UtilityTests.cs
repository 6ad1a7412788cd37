/*
 * Covers the CUtil helpers that merge server replies into the player's data, write log lines, keep
 * objects in files and report network errors. The constructor places a client whose data is the
 * user field, so the helpers change that very object and the tests read the outcome from it. Log
 * output is read through a LogCapture, which has to exist before the call that logs.
 */
namespace Zuvanta.Tests;

public sealed class UtilityTests : GameStage
{
    readonly UserDataJSONFormatChild user = new() { savedata = { coin = 100, free_gem = 5 }, profile = { main_character = "10030012" } };

    public UtilityTests()
    {
        var client = new OutGameAPIDataManager { userDataFromServer = new() { user_data = user } };
        Stage.Place(new("client") { Components = { client } }, Stage.Persistent);
    }

    [Fact]
    public void Received_items_are_added_to_what_the_player_owns()
    {
        ItemDataJSONFormat charm = new() { item_id = "20010001", item_type = "001", quantity = 2 };
        // Three of the five count: coins 100 + 500 = 600, free gems 5 + 10 = 15, and the charm.
        // The gem entry with id 20039999 and the type 005 change nothing here.
        ItemDataJSONFormat[] items =
        [
            new() { item_type = "002", quantity = 500 },
            new() { item_type = "003", item_id = "20030001", quantity = 10 },
            new() { item_type = "003", item_id = "20039999", quantity = 10 },
            new() { item_type = "005", quantity = 1 },
            charm,
        ];
        Assert.Equal(3, CUtil.applyUserItems(items));
        Assert.Equal((600, 15, 0), (user.savedata.coin, user.savedata.free_gem, user.savedata.paid_gem));
        // The charm comes to 2 + 2 + 1 = 5 in a single entry. The item passed in must still say 2,
        // so the player's entry cannot be the same object as the reply's.
        CUtil.applyUserItems([charm]);
        CUtil.applyUserItemQuantity("20010001", 1);
        Assert.Equal((5, 2), (Assert.Single(user.item).quantity, charm.quantity));
    }

    [Fact]
    public void Only_what_the_reply_names_changes()
    {
        // A negative amount means that the reply did not name it, so only the paid gems change.
        CUtil.applyUserGem(-1, 100, -1);
        Assert.Equal((100, 100, 5), (user.savedata.coin, user.savedata.paid_gem, user.savedata.free_gem));

        user.chara_lv = [new() { char_id = "003", level = 1 }];
        // A character missing from the list is not added; only the level of 003 changes.
        CUtil.applyUserCharaLv(new() { char_id = "004", level = 9 });
        CUtil.applyUserCharaLv(new() { char_id = "003", level = 2 });
        Assert.Equal(2, Assert.Single(user.chara_lv).level);

        // Two effects and one voice make 3 of the four strings. The entry under 003, digits also
        // found in the main character 10030012, becomes the user's current effects.
        JSONEffects main = new() { char_id = "003", get_effect = ["a", "b"], get_voice = { koikoi = ["c"], home = ["d"] } };
        CUtil.applyUserLastEffects(new() { ["003"] = main, ["004"] = new() { char_id = "004" } });
        Assert.Same(main, user.effects);
        Assert.Equal(3, OutGameAPIDataManager.instance!.calculatedCharacterEffectCounts["003"]);
    }

    [Fact]
    public void A_diagnostic_line_names_its_place()
    {
        using var log = new LogCapture();
        CUtil.log("{0} cards", 8);
        // A malformed format must not throw, as a log call may stand anywhere; it is reported as
        // an error line instead.
        CUtil.TRACE("unmatched {");
        Assert.Matches(@"^\d\d:\d\d:\d\d\.\d{3} \[\d+\] UtilityTests\.cs\(\d+\) UtilityTests\.A_diagnostic_line_names_its_place\(\) 8 cards$", log.Lines[0]);
        Assert.Equal("[ERROR] fmt='unmatched {'", log.Lines[^1]);
    }

    [Fact]
    public void Objects_are_kept_in_files()
    {
        string file = Path.Combine(Directory.CreateTempSubdirectory("files-").FullName, "level.json");
        using var log = new LogCapture();
        Assert.Null(CUtil.loadFromFile<CharPresentLv>(file));
        Assert.True(CUtil.saveToFile(file, new CharPresentLv { char_id = "003", level = 4 }));
        Assert.Equal(4, CUtil.loadFromFile<CharPresentLv>(file)!.level);
        // The parent of this path is a file, so the folder cannot exist; the failure comes back as
        // false, not as an exception.
        Assert.False(CUtil.saveToFile(Path.Combine(file, "below"), new CharPresentLv()));
        Directory.Delete(Path.GetDirectoryName(file)!, recursive: true);
    }

    /// <summary>
    /// Without a status there is no number to show, and the text speaks of the connection instead.
    /// </summary>
    [Theory]
    [InlineData(503, "しばらくしてから再度お試しください。\n(status: 503)")]
    [InlineData(null, "通信状況を確認してから\n再度お試しください。")]
    public void A_network_error_can_be_tried_again(int? error, string text)
    {
        // Starts at -1, which no button gives, so a callback that never came cannot pass for an
        // answer.
        int choice = -1;
        CUtil.showMsgForNetErr(error is { } code ? new OutGameAPIRequestStatus { errorCode = code } : null, index => choice = index);
        driver.Wait(1);
        Assert.Equal(text, Stage.Find<MsgBox3>()!.text.Text);
        driver.Tap("button1");
        driver.Wait(1);
        Assert.Equal(1, choice);
    }
}
