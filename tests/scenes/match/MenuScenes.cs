/*
 * Shows a window of the table above a dealt position. The window is passed as a function and
 * looked up only after the deal and half a second's wait, not while the scene is being built.
 */
namespace Zuvanta.Scenes.MatchScenes;

public static class MenuScenes
{
    [TestScene("table-menu", "the menu of the table")]
    public static SceneObject Menu() => Open(static () => GameMenuSelect2.GetInstance()!);

    [TestScene("table-resign", "the question before resigning")]
    public static SceneObject Resign() => Open(static () => GameResignSelect.GetInstance()!);

    static SceneObject Open(Func<TableWindow> find) => TableScenes.With(table => Steps(table, find));

    static IEnumerator<Wait> Steps(TableDealer table, Func<TableWindow> find)
    {
        table.Deal(1);
        yield return Wait.Seconds(0.5f);
        find().Show(static button => Log.Info($"closed by \"{button}\""));
    }
}
