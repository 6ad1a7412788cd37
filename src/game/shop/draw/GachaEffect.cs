using GachaResult = Zuvanta.Api.OutGameAPIDataManager.PostGachaSimulationResponse.Result;

namespace Zuvanta.Shop;

/// <summary>
/// The show after a draw at the shrine. The great bell rings, and a small bell falls for each prize. They hang on their cords and open
/// one after the other; who looks out of one with ears and is new steps out of her card. What the player owned already changes in smoke.
/// Then the player leaves, or draws again.
/// </summary>
public partial class GachaEffect : ControllerBase
{
    protected const string CutInAddress = "Gatya/Prefabs/NEW_Catin/NEW_Catin";

    /// <summary>Places of the parts in <see cref="gameObjects"/>.</summary>
    protected enum gid { Gatya_zin, Gatya_ren, NEW_Catin }

    /// <summary>The stage of the great bell, the small bells, and the card of somebody new. The first two depend on the draw.</summary>
    readonly string[] filenames = ["Gatya_zin_xxxx", "Gatya_xxxx_ren", CutInAddress];

    readonly SceneObject?[] gameObjects = new SceneObject?[3];
    readonly List<Item> items = [];

    /// <summary>How many prizes were drawn: 1, 3 or 10.</summary>
    int ren;

    GachaResult[] result = [];
    GachaController? gachaController;
    SceneObject? gacha_button_end, gacha_button_more;

    /// <summary>The window about a prize that the player has tapped.</summary>
    SmallWindowItemInfo? smallWindowItemInfo;

    Routine? closing;
    bool isAllSeen;

    /// <summary>The player has drawn again: the next show has taken over, and there is nothing to do after this one.</summary>
    public bool isQuietQuit { get; private set; }

    /// <summary>The player wants to buy gems.</summary>
    public bool isGoToShop { get; private set; }

    public static GachaEffect start(int ren, GachaResult[] result, GachaController? gachaController)
    {
        var effect = start<GachaEffect>();
        (effect.ren, effect.result, effect.gachaController) = (ren, result, gachaController);
        return effect;
    }

    /// <summary>Fades out.</summary>
    public override void stop()
    {
        if (isDone() || closing != null) return;
        setMode(MODE_OUT);
        closing = Run(fadeAnimAsync(Object, -1, 0, FADE_SECONDS, done));
    }

    protected override void OnStart() => Run(Show());

    protected override void OnDestroy()
    {
        LeaveNight();
        prayer?.Destroy();
        base.OnDestroy();
    }

    SceneObject go(gid part) => gameObjects[(int)part]!;

    /// <summary>Whatever goes wrong, nobody is left in the dark: the results stay in the history, so that the player finds them at home.</summary>
    Steps Show()
    {
        yield return Run(Prepare());
        if (building != null)
        {
            setMode(MODE_MAIN);
            yield return Run(Play());
        }
        if (isAllSeen) yield break;
        Log.Error($"A draw of {ren} couldn't be shown.");
        done();
    }
}
