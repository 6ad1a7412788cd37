/*
 * Opens a window with a card art loaded from the web and fades it in. Open runs the steps in
 * order: wait for the player's data, load the window, fade it in, load the art, then show the card
 * and allow closing. The routines and the input blocker are kept in fields so that stop can end
 * them at any point, and the mode tells stop how far the opening has come.
 */
namespace Zuvanta.Collection;

/// <summary>Shows a card art from the web, marked as a sample, before the player takes it. A tap closes it.</summary>
public sealed class FudaePreviewController : ControllerBase
{
    const string Address = "FudaePreviewBack";

    string imgUrl = "";
    InputBlocker? inputBlocker;
    Routine? runningRoutine;
    Routine? fading;

    public static FudaePreviewController start(string imgUrl)
    {
        var preview = start<FudaePreviewController>();
        preview.imgUrl = imgUrl;
        return preview;
    }

    public override void stop()
    {
        // Further calls during the fade out are ignored, so done isn't reached twice.
        if (isDone() || m_mode == MODE_OUT) return;
        // Has to be read before the mode changes. While the window is still loading the root is
        // switched off, so there is nothing to fade and done is called at once.
        bool isSeen = Object.IsActive && m_mode != MODE_NONE;
        setMode(MODE_OUT);
        stopCoroutine(ref runningRoutine);
        stopCoroutine(ref fading);
        stopController(ref inputBlocker);
        if (isSeen) Run(fadeAnimAsync(m_root!, -1, 0, FADE_SECONDS, done));
        else done();
    }

    protected override void OnStart()
    {
        // Beyond the safe area, to the edges of the screen.
        m_root!.Rect.Place = Place.Fill(-300, -500, -300, -500);
        inputBlocker = InputBlocker.start(false, m_root);
        runningRoutine = Run(Open());
    }

    Steps Open()
    {
        setMode(MODE_IN);
        // Hidden until the window has been loaded, so no empty frame shows.
        m_root!.ActiveSelf = false;
        // Waits only if there is a client whose data hasn't arrived; with no client at all it goes
        // on at once.
        yield return Patience.Until(static () => OutGameAPIDataManager.instance is not { userDataFromServer: null });
        var loaded = new SceneObject?[1];
        yield return Wait.For(loadPrefabsAsync([Address], loaded));
        if (loaded[0] is not { } window)
        {
            stop();
            yield break;
        }
        m_root.ActiveSelf = true;
        // Not waited for: the window fades in while the art is still loading.
        fading = Run(fadeAnimAsync(m_root, 0, 1, FADE_SECONDS));

        var card = window.Find("Object_Fuda_Preview")!;
        // The card stays invisible until its art is there, though the window around it can already
        // be seen.
        card.GetOrAdd<Group>().Alpha = 0;
        Sprite? art = null;
        yield return Wait.For(loadWebTextureAsync(imgUrl, loadedArt => art = loadedArt, useCache: false));
        if (art == null)
        {
            // The preview stays open behind the message and closes only once the message is gone.
            var box = OutGameAPIDataManager.showMsgBox("", "札絵が読み込めませんでした。\n通信環境を確認してください。", ["OK"]);
            yield return Wait.Until(() => !box.Exists());
            stop();
            yield break;
        }
        card.Find<Picture>("Image_Fuda")!.Sprite = art;
        card.Find("Image_SampleCover")!.ActiveSelf = true;
        Run(fadeAnimAsync(card, 0, 1, FADE_SECONDS));
        // Tapping the window closes it only from here on, when the card has its art.
        LetClose(window.Get<Button>()!);
        setMode(MODE_MAIN);
    }
}
