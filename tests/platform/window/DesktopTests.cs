/*
 * Checks that Desktop.OpenPage refuses, by returning false, local files, a script address, a bare
 * host name and empty text.
 */
namespace Zuvanta.Platform.Tests;

public sealed class DesktopTests
{
    [Theory]
    [InlineData("file:///etc/passwd")]
    [InlineData("/usr/bin/true")]
    [InlineData("javascript:alert(1)")]
    [InlineData("example.com")]
    [InlineData("")]
    public void Only_web_pages_are_opened(string address) => Assert.False(Desktop.OpenPage(address));
}
