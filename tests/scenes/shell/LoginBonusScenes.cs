/*
 * Shows the login bonus boards for somebody who returns after a long time. House.At brings the
 * player home, then Show puts made-up bonus data into LoginBonusChecker and loads the house scene
 * again over it.
 */
namespace Zuvanta.Scenes.ShellScenes;

public static class LoginBonusScenes
{
    [TestScene("login-boards", "the bonuses for who comes back after a long time: the book of seals, then the tablets, few and many")]
    public static SceneObject Boards() => House.At("home", Show);

    static IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(1);
        static ItemDataJSONFormat Item(string id, string name, int count) => new() { item_id = id, item_name = name, quantity = count };
        // Has to be filled before the scene is loaded below. The first board is at step 1 of three
        // gifts; the second is at step 6 of ten, whose counts rise from 10 to 100.
        LoginBonusChecker.loginBonusInfoBase = new()
        {
            user_data = new()
            {
                login_bonus_info =
                [
                    new()
                    {
                        type = 1, text = "おかえりなさい", step = 1,
                        bonus_item = [Item("20030001", "宝玉", 30), Item("20010005", "錦の布", 3), Item("20030001", "宝玉", 30)],
                    },
                    new()
                    {
                        type = 1, text = "秋のお月見", step = 6, end_time = new DateTimeOffset(2026, 9, 30, 14, 59, 0, TimeSpan.Zero).ToUnixTimeMilliseconds(),
                        bonus_item = [.. Enumerable.Range(1, 10).Select(static day => Item("20030001", "宝玉", 10 * day))],
                    },
                ],
            },
        };
        Stage.LoadScene(outGameSceneName);
    }
}
