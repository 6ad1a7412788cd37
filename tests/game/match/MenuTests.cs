/*
 * Works two menus by keys alone. One test opens the menu of a running match with Escape, closes it
 * again and checks that the match still waits for a hand card. The other places the earlier menu
 * on the stage without a match and reads the index handed to its callback.
 */
namespace Zuvanta.Tests.Match;

/// <summary>The menus of the table.</summary>
public sealed class MenuTests : GameStage
{
    [Fact]
    public void The_back_key_opens_the_menu_and_closes_it()
    {
        var match = new TableMatch(seed: 5);
        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect));
        var menu = GameMenuSelect2.GetInstance()!;
        match.Driver.Wait(1);
        match.Driver.Press(Key.Escape);
        match.Driver.Wait(1);
        Assert.True(menu.IsShow);
        match.Driver.Press(Key.Down);
        Assert.Equal("main_button_yaku", KeyCursor.GetInstance()!.Chosen?.Name);
        match.Driver.Press(Key.Escape);
        match.Driver.Wait(1);
        Assert.False(menu.IsShow);
        Assert.Equal(GameKoikoi2.Mode.HandSelect, match.Game.activeMode);
    }

    /// <summary>
    /// There are four entries, 0 to 3, and the cursor wraps: Up from 0 gives 3, and Down four times
    /// comes back to 0. Backspace gives 3 without Enter.
    /// </summary>
    [Theory]
    [InlineData(new[] { Key.Enter }, 0)]
    [InlineData(new[] { Key.Down, Key.Enter }, 1)]
    [InlineData(new[] { Key.Up, Key.Enter }, 3)]
    [InlineData(new[] { Key.Backspace }, 3)]
    [InlineData(new[] { Key.Down, Key.Down, Key.Down, Key.Down, Key.Enter }, 0)]
    public void Keys_go_around_the_menu_and_choose(Key[] keys, int expected)
    {
        // Minus one means that nothing has been chosen yet, since 0 is a valid entry.
        int chosen = -1;
        Stage.Place(new("input") { Components = { new GameInput(), new InputTargetManager() } });
        Stage.Place(EarlierMenu.Build()).Get<GameMenuSelect>()!.Show(index => chosen = index);
        driver.Wait(0.5f);
        foreach (var key in keys) driver.Press(key);
        Assert.True(driver.WaitUntil(() => chosen >= 0, 2));
        Assert.Equal(expected, chosen);
    }
}
