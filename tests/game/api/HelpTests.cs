namespace Zuvanta.Tests;

public sealed class HelpTests : ServerStage
{
    [Fact]
    public void Help_opens_by_itself_once_and_about_ranks_again_at_the_second()
    {
        SignIn();
        var profile = client.userDataFromServer!.user_data.profile;
        Assert.Equal([false, true, false], new[] { "", "100001", "100001" }.Select(client.OpenAutoHelp));
        Assert.Equal([true, true, false], new[] { 1, 2, 3 }.Select(rank =>
        {
            profile.battle_rank = rank;
            return client.OpenAutoHelp("100005");
        }));
    }
}
