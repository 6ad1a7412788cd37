/*
 * Shows two things that change independently: a view, kept in m_view, and a screen of the house,
 * kept by TestHome. A button is first looked up among the views and then in the switch. Views
 * makes the hidden objects, DebugTemplates puts them into place, and changeView finds them there
 * by name.
 */
namespace Zuvanta.Debug;

/// <summary>A home for trying out what one does with a girl.</summary>
public sealed class OutGamePresentForTest : TestHome
{
    const string PresentView = "sorrin_panel_present";

    /// <summary>The view of each button.</summary>
    static readonly Dictionary<string, string> views = new()
    {
        ["main_button_changeCharacter"] = "main_panel_sample1",
        ["main_button_setEffect"] = "sorrin_panel_setEffect",
        ["main_button_present"] = PresentView,
        ["main_button_profile"] = "sorrin_panel_profile",
        ["main_button_changeVariation"] = "main_panel_sample2",
    };

    /// <summary>The view that is shown.</summary>
    public SceneObject? m_view { get; private set; }

    protected override Dictionary<string, string> Keys { get; } = new()
    {
        ["MissionController"] = "mission",
        ["MissionController-Static"] = "mission",
        ["GachaController"] = "gacha",
        ["ShopController"] = "shop",
    };

    public void changeView(SceneObject? view)
    {
        if (view == m_view) return;
        // The present view itself stays active; its controllers are told to hide instead. Any
        // other view is switched off at once.
        if (m_view is { Name: PresentView })
            foreach (var screen in m_view.GetAllInChildren<PresentController>()) screen.hide();
        else if (m_view != null) m_view.ActiveSelf = false;
        m_view = view;
        if (view == null) return;
        view.ActiveSelf = true;
        // Its controller was hidden, not the view, so on return the controller's object must be
        // switched on as well. The view has to contain an object of that name.
        if (view.Name == PresentView) view.Find(nameof(PresentController))!.ActiveSelf = true;
    }

    public override void OnButtonClick(SceneObject button)
    {
        // Buttons without a view, such as those of the footer, leave the shown view alone.
        if (views.TryGetValue(button.Name, out string? view)) changeView(place.Find(view));
        switch (button.Name)
        {
            case "main_button_toBattle":
                LeaveForTitle();
                break;
            case "main_button_footer_home":
                changePanel(null);
                break;
            case "main_button_footer_character":
                changePanel(nameof(MsgBox3));
                break;
            case "main_button_footer_gatya":
                changePanel("GachaController");
                break;
            case "main_button_footer_shop":
                changePanel("ShopController");
                break;
            case "main_button_footer_menu":
                // PanelName gives a class name, which can't contain a hyphen, so this name never
                // equals it and each press closes and reopens the goals.
                changePanel("MissionController-Static");
                break;
        }
    }

    /// <summary>The views, still hidden.</summary>
    public static IEnumerable<SceneObject> Views() => views.Values.Select(static name => new SceneObject(name)
    {
        Place = Place.Fill(),
        ActiveSelf = false,
        Children = { name == PresentView ? PresentPages.Build() : [Kit.Panel("page", Place.Centre(900, 500), Kit.Text("name", name, Lettering.Message, Place.Fill()))] },
    });
}
