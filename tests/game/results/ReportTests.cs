/*
 * Reports an opponent through ReportView against a staged server, which refuses the first request
 * and accepts the second, after which the view must be gone.
 */
namespace Zuvanta.Tests;

public sealed class ReportTests : ServerStage
{
    const string Path = "users/report";

    [Fact]
    public void An_opponent_is_reported_once_the_server_has_taken_it()
    {
        SignIn();
        StagedMatch.SitSecond();
        GlobalStates.networkDataRoomObj.room_id = "r1";
        ReportView.Show();
        Assert.True(driver.WaitUntil(static () => Stage.Find<ReportView>() is { m_mode: ControllerBase.MODE_MAIN }));
        driver.Wait(0.3f);

        Replies[Path] = """{"err":1}""";
        driver.Tap("reasons/stamps");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.Contains("\"target\":\"other\"", LastRequestTo(Path).Body);
        // Changed before the box is answered, because answer 1 sends the report again and needs
        // the new reply.
        Replies[Path] = """{"err":0}""";
        Answer(1);
        Assert.True(driver.WaitUntil(static () => BoxText == "ご報告ありがとうございます。"));
        Answer(0);
        Assert.Null(Stage.Find<ReportView>());
    }
}
