using Zuvanta.Match;

namespace Zuvanta.Tests.Match;

/// <summary>The menus of the table.</summary>
public sealed class MenuTests : GameStage
{
    [Fact]
    public void TheBackKeyOpensTheMenuAndClosesIt()
    {
        var match = new TableMatch(seed: 5);
        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect));
        var menu = GameMenuSelect2.GetInstance()!;
        match.Driver.Wait(1);
        match.Driver.Press(Key.Escape);
        match.Driver.Wait(1);
        Assert.True(menu.IsShow);
        match.Driver.Press(Key.Escape);
        match.Driver.Wait(1);
        Assert.False(menu.IsShow);
        Assert.Equal(GameKoikoi2.Mode.HandSelect, match.Game.activeMode);
    }

    [Theory]
    [InlineData(new[] { Key.Enter }, 0)]
    [InlineData(new[] { Key.Down, Key.Enter }, 1)]
    [InlineData(new[] { Key.Up, Key.Enter }, 2)]
    [InlineData(new[] { Key.Down, Key.Down, Key.Down, Key.Enter }, 0)]
    public void KeysGoAroundTheMenuAndChoose(Key[] keys, int expected)
    {
        int chosen = -1;
        var menu = BuildMenu();
        menu.Show(index => chosen = index);
        driver.Wait(0.5f);
        foreach (var key in keys) driver.Press(key);
        Assert.True(driver.WaitUntil(() => chosen >= 0, 2));
        Assert.Equal(expected, chosen);
    }

    static GameMenuSelect BuildMenu()
    {
        var buttons = new SceneObject("buttons") { Place = Place.Fill() };
        var cursor = new SceneObject("cursor") { Components = { new Group(), new RectCursor() } };
        var window = new SceneObject("window") { Place = Place.Fill(), Children = { buttons, cursor } };
        var menu = new GameMenuSelect { allParent = window, windowObj = window, buttonParent = buttons, cursor = cursor.Get<RectCursor>()! };
        for (int i = 0; i < 3; i++)
            buttons.Children.Add(new SceneObject($"button{i}") { Place = Place.Centre(400, 100, 0, -120 * i), Components = { new CustomButton { OnClick = menu.OnButtonClick } } });
        Stage.Place(new("input") { Components = { new GameInput(), new InputTargetManager() } });
        return Stage.Place(new("menu") { Place = Place.Fill(), Components = { new GameInputTarget(), menu }, Children = { window } }).Get<GameMenuSelect>()!;
    }
}
