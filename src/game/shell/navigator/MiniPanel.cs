using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>Base of the small panels that open over the screens outside the matches and keep taps from what is behind them.</summary>
public class MiniPanel : Component
{
    const string BlockerName = "ClickBlocker";
    static readonly Vector2 BlockerSize = new(3000, 4000);

    SceneObject? defaultParent;

    /// <summary>True while the panel's blocker is up.</summary>
    public bool mpActivated { get; set; }

    /// <summary>Lifts a panel (this one if none is given) over all others and shows its blocker, dimmed or invisible.</summary>
    public void ActivateClickBlocker(SceneObject? _panel = null, bool showShadow = false)
    {
        if (mpActivated) return;
        mpActivated = true;
        var panel = _panel ?? Object;
        var navigator = SceneMenuButtonsController.instance;
        if (navigator is { MiniPanelHolder: { } holder })
        {
            defaultParent = panel.Parent;
            panel.SetParent(holder, keepWorld: true);
            panel.Rect.Position = Vector2.Zero;
        }
        if (panel.Find(BlockerName) is { } blocker) blocker.ActiveSelf = true;
        else AddBlocker(panel, showShadow);
        navigator?.EnableClickBlocker();
    }

    public void ActivateClickBlockerExternal(bool showShadow) => ActivateClickBlocker(null, showShadow);

    /// <summary>Puts the panel back and hides its blocker.</summary>
    public void DeactivateClickBlocker(SceneObject? _panel = null)
    {
        mpActivated = false;
        var panel = _panel ?? Object;
        // A panel that was never lifted stays where it is.
        if (defaultParent.Exists()) panel.SetParent(defaultParent, keepWorld: true);
        defaultParent = null;
        HideBlocker(panel);
        SceneMenuButtonsController.instance?.DisableClickBlocker();
    }

    /// <summary>Hides the blocker alone.</summary>
    public void ForceDeactivateClickBlocker() => HideBlocker(Object);

    static void AddBlocker(SceneObject panel, bool showShadow)
    {
        var blocker = new SceneObject(BlockerName)
        {
            Place = Place.Centre(BlockerSize.X, BlockerSize.Y),
            Components = { new Fill(SKColors.Black.WithAlpha(showShadow ? (byte)128 : (byte)0)) },
            Parent = panel,
        };
        blocker.SetAsFirstSibling();
    }

    static void HideBlocker(SceneObject panel)
    {
        if (panel.Find(BlockerName) is { } blocker) blocker.ActiveSelf = false;
    }
}
