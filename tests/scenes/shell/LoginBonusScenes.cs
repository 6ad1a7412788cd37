using Zuvanta.Api;
using Zuvanta.Platform;
using Zuvanta.Rewards;
using static Zuvanta.Api.OutGameAPIDataManager;

namespace Zuvanta.Scenes.ShellScenes;

public static class LoginBonusScenes
{
    [TestScene("login-boards", "the bonuses for who comes back after a long time: the book of seals, then the tablets, with an item that was owned already")]
    public static SceneObject Boards() => House.At("home", Show);

    static IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(1);
        static ItemDataJSONFormat Item(string id, string name, int count) => new() { item_id = id, item_name = name, quantity = count };
        LoginBonusChecker.loginBonusInfoBase = new()
        {
            user_data = new()
            {
                login_bonus_info =
                [
                    new()
                    {
                        type = 1, text = "おかえりなさい", step = 1,
                        bonus_item = [Item("20030001", "宝玉", 30), Item("20010005", "花束", 3), Item("20030001", "宝玉", 30)],
                    },
                ],
            },
        };
        Stage.LoadScene(outGameSceneName);
    }
}
