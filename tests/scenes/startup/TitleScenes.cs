/*
 * Opens the title scene with a server link whose start throws, once for a returning player and
 * once going on by itself.
 */
namespace Zuvanta.Scenes.StartupScenes;

public static class TitleScenes
{
    [TestScene("title", "the title, as a player sees it who comes back; there is no server behind it")]
    public static SceneObject Title() => Open(goesOn: false);

    [TestScene("title-no-server", "the start of the game when the server can't be started")]
    public static SceneObject NoServer() => Open(goesOn: true);

    static SceneObject Open(bool goesOn)
    {
        // The link and the static flag are set before TitleScene loads, which happens when the
        // scene starts.
        ServerLink.Open(static () => throw new IOException("This scene has none."));
        TitleScene.GoesOnByItself = goesOn;
        return new() { Components = { new AtStart(static () => Stage.LoadScene("TitleScene")) } };
    }
}
