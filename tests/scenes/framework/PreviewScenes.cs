/*
 * Opens previews of effects and of card art from buttons on WindowScenes.Ground. The ground also
 * gets a character panel, a menu controller that refers to it, and user data written out by hand.
 * Card art is fetched by address, so ServeCard turns a sprite into a PNG and serves it from a
 * local web server.
 */
using SkiaSharp;
using Zuvanta.Tests;

namespace Zuvanta.Scenes.FrameworkScenes;

public static class PreviewScenes
{
    const string Card = "62000080";

    /// <summary>
    /// Started by the first press of the card button and kept in a static field, so later presses
    /// use the same server.
    /// </summary>
    static WebServer? server;

    [TestScene("previews", "effects and card art as they are shown before the player takes them")]
    public static SceneObject Previews()
    {
        var ground = WindowScenes.Ground(
            ("motion", "動き", () => EffectPreviewController.start("0033", null)),
            ("effect", "背景", () => EffectPreviewController.start(null, "1464")),
            ("both", "どれか", () => EffectPreviewController.start("-1", "-1")),
            ("card", "札絵", () => FudaePreviewController.start((server ??= ServeCard()).Url + "card.png")),
            ("missing", "ない札絵", () => FudaePreviewController.start("http://localhost:9/card.png")));
        var panel = CharacterPanel.Build();
        panel.ActiveSelf = false;
        ground.Children.Add(panel);
        ground.Add(new SceneMenuButtonsController { SorrinPanel = panel });
        ground.Add(new OutGameAPIDataManager
        {
            userDataFromServer = new()
            {
                user_data = new() { profile = { main_character = "10030012" }, effects = { get_effect = ["0001", "0025", "0037"], get_effect_2 = ["1025", "1030", "1076"] } },
            },
        });
        return ground;
    }

    static WebServer ServeCard()
    {
        var sprite = Catalogue.LoadNow<Sprite>(Card).Result!;
        // The sprite is a region of a larger image, so only its Source rectangle is cut out.
        using var card = sprite.Image.Subset(sprite.Source);
        // The bytes are copied out before the method ends and disposes of the image, since
        // requests arrive later. They answer every request, whatever its path.
        byte[] data = card.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        return new(context => context.Response.Close(data, willBlock: false));
    }
}
