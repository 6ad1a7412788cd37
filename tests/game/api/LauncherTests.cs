/*
 * Reads a launcher's command line with DmmAuth and checks the four values left on the instance,
 * and that IsLauncherArgument accepts each argument after the first.
 */
namespace Zuvanta.Tests;

public sealed class LauncherTests
{
    /// <summary>
    /// A repeated argument keeps its last value, so viewer ids 1 and 2 give 2, and /sandbox counts
    /// with or without a value.
    /// </summary>
    [Theory]
    [InlineData(new[] { "game" }, "", "", "", false)]
    [InlineData(new[] { "game", "/viewer_id=123456", "/onetime_token=abc", "/access_token=t.o.k" }, "123456", "abc", "t.o.k", false)]
    [InlineData(new[] { "game", "/sandbox", "/viewer_id=1", "/viewer_id=2" }, "2", "", "", true)]
    [InlineData(new[] { "game", "/sandbox=1" }, "", "", "", true)]
    public void The_launcher_tells_in_the_arguments_who_the_player_is(string[] arguments, string viewer, string onetime, string access, bool sandbox)
    {
        var launcher = new DmmAuth();
        launcher.Read(arguments);
        Assert.Equal((viewer, onetime, access, sandbox), (launcher.viewerId, launcher.onetimeToken, launcher.accessToken, launcher.sandbox));
        Assert.All(arguments.Skip(1), static argument => Assert.True(DmmAuth.IsLauncherArgument(argument)));
    }
}
