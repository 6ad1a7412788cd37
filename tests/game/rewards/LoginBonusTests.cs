/*
 * Shows login bonuses from data laid directly into LoginBonusChecker and counts the presses that
 * lead past them. The data has to be there and the flag reset before the scene is loaded, since
 * the boards come up by themselves after that. Pass takes one board from its appearance to its
 * end, the first by touch and the second by pad.
 */
namespace Zuvanta.Tests;

public sealed class LoginBonusTests : RewardStage
{
    /// <summary>
    /// Null while the slip is hidden, otherwise the item's name and its count with a space between,
    /// such as "コイン +500".
    /// </summary>
    static string? Slip => Driver.Find("window/text_item") is { IsActive: true } slip ? $"{slip.Get<Label>()!.Text} {Driver.Find("window/count")!.Get<Label>()!.Text}" : null;

    [Fact]
    public void Three_taps_lead_past_each_board()
    {
        var coins = new ItemDataJSONFormat { item_id = "20020001", item_name = "コイン", quantity = 500 };
        var title = new ItemDataJSONFormat { item_id = "10016", item_name = "称号", quantity = 1, confirm_item = new() { item_id = "20030001", item_name = "宝玉", quantity = 10 } };
        // The step is an index from 0 into bonus_item: 1 picks the title on the first board and
        // the unset 0 picks the coins on the second. Step 3 lies beyond the single item of the
        // third.
        LoginBonusChecker.loginBonusInfoBase = new()
        {
            user_id = OutGameAPIDataManager.instance!.userDataFromServer!.user_id,
            user_data = new() { login_bonus_info = [new() { step = 1, bonus_item = [coins, title] }, new() { type = 1, text = "おかえり", bonus_item = [coins] }, new() { type = 1, step = 3, bonus_item = [coins] }] },
        };
        OutGameAPIDataManager.instance.ResetLoginBonusFlag();
        Stage.LoadScene(outGameSceneName);

        // The title carries a confirm_item, whose name the slip shows with the title's own
        // quantity, 1. The board shows the quantity of the confirm_item, 10.
        Pass("bonus_login1", "宝玉 +1", onBoard: "+10");
        Pass("bonus_login2", "コイン +500", onBoard: "+500", hasPad: true);
        // One whose day isn't on it tells of nothing.
        Await(static () => OutGameAPIDataManager.instance!.loginBonusFinished);
        Assert.Null(LoginBonusChecker.loginBonusInfoBase);
    }

    /// <summary>One press ends the way in, one the stamping, and one the board.</summary>
    void Pass(string board, string brought, string onBoard, bool hasPad = false)
    {
        Await(() => Driver.Find(board) is { IsActive: true });
        driver.Wait(0.1f);
        Press();
        // The first press only brings the board to rest. If it also ended the stamping, the slip
        // would be there already.
        Assert.Null(Slip);
        Press();
        Await(static () => Slip != null);
        Assert.Equal(brought, Slip);
        Assert.Equal((true, onBoard), (Driver.Find("seal_today")!.IsActive, Driver.Find("seal_today")!.Parent!.Find<Label>("count")!.Text));
        Press();
        Await(() => Driver.Find(board) is not { IsActive: true } || Slip == null);

        void Press()
        {
            if (!hasPad)
            {
                driver.Tap("MainCover");
                return;
            }
            // Press and release get a frame each, so that the next call counts as a new press.
            Input.Feed.Press(PadButton.Circle, 1);
            driver.Frame();
            Input.Feed.Release(PadButton.Circle, 1);
            driver.Frame();
        }
    }
}
