namespace Zuvanta.Shop;

/// <summary>The shrine. Each of its offers is a page on the front of the offering box; beside the keeper hangs the rope that fills with every draw.</summary>
public sealed partial class GachaController : PanelScreen, IPanel
{
    /// <summary>A page slides in.</summary>
    public const int MODE_MOVE = 20;

    const string Title = "生肖神社", HelpID = "100009", ShrineMusic = "39970002";

    /// <summary>Who serves the shrine, and what she says to those who come and to those who have drawn.</summary>
    const string Keeper = "021", Greeting = "0360", Thanks = "0361";

    PanelGroup? m_panelGroup;
    Ogamigauge? m_ogamigauge;
    Carousel? m_carousel;

    /// <summary>The group that was asked for when the player was led here.</summary>
    string original_group_id = "";

    /// <summary>The player's record in what the server has told.</summary>
    public static UserDataJSONFormatChild user_data => Client.userDataFromServer!.user_data;

    /// <summary>The last good list of offers.</summary>
    public static GachaInfoGroupFormat? _info { get; private set; }

    /// <summary>The player has come from an event, to which a button of its own offers leads back.</summary>
    public static bool isBackToEvent { get; set; }

    /// <summary>Everything that is there only when the offers are known.</summary>
    public required SceneObject gacha_panel { get; init; }

    /// <summary>The strip of pages.</summary>
    public required SceneObject panel_layoutgroup { get; init; }

    public required SceneObject gacha_ogamigauge { get; init; }

    /// <summary>What shines while the rope is full, and what tells that it has just become so.</summary>
    public required SceneObject gacha_tokugauge_fulleffect { get; init; }

    /// <inheritdoc cref="gacha_tokugauge_fulleffect"/>
    public required SceneObject gacha_tokugauge_fulleffect2 { get; init; }

    /// <summary>Tells that only outfits of three stars are left.</summary>
    public required SceneObject gacha_tokugauge_hosi3_txt { get; init; }

    public required Button main_button_help { get; init; }

    public required SceneObject carousel { get; init; }

    /// <summary>Who stands behind the box.</summary>
    public required ShrineKeeper keeper { get; init; }

    protected override SceneObject Content => gacha_panel;

    /// <summary>What the reload after the last draw has found.</summary>
    public PanelAsyncInfo m_pai { get; } = new();

    /// <summary>The screen opens on the first page of a group.</summary>
    public void changeGroup(string group_id) => original_group_id = PanelGroup.group_id = group_id;

    public void changeCategory(string category) => changeGroup(category);

    /// <summary>Lets the keeper say one of her lines.</summary>
    static void Speak(string line) => AudioVoice.Instance.play(Keeper, line);

    /// <summary>To the stall where gems are.</summary>
    public static void goToShop() => ShopController.OpenAt("hogyoku");

    protected override void OnWake() => Let(main_button_help, null, static () => Client.OpenHelp(HelpID));

    protected override Steps Open()
    {
        yield return Wait.For(connectGachaInfoAsync(null));
        yield return Wait.For(loadAsync());
        gacha_panel.ActiveSelf = true;
        yield return Wait.For(createAsync());
        m_ogamigauge!.showFulleffect(0);
        Speak(Greeting);
        Client.OpenAutoHelp(HelpID);
    }

    public override void Forget() => (isBackToEvent, PanelGroup.group_id) = (false, "");

    protected override void OnDisable()
    {
        base.OnDisable();
        if (m_mode != MODE_MOVE) m_panelGroup?.Clear();
    }

    /// <summary>Asks for the offers. Whoever gives up while the screen opens leaves it; later the old ones stay.</summary>
    /// <param name="completed">Hears whether there are new ones.</param>
    public Steps connectGachaInfoAsync(Action<bool>? completed)
    {
        yield return Wait.For(Client.AskUntilDone<GachaInfoGroupFormat>(Client.GetGachaInfoTest, static reply => reply.mente_info == null ? reply.err : 0, out var request));
        if (request.returnData is { err: 0 } reply)
        {
            CUtil.applyUserFreeGachaCnt(reply.free_gacha_cnt);
            _info = reply;
            completed?.Invoke(true);
            yield break;
        }
        if (request.returnData is { mente_info: { } closed }) yield return Wait.For(showMaintenanceMessage(Title, closed));
        completed?.Invoke(false);
        if (m_mode == MODE_IN) yield return Wait.For(GiveUp());
    }

    /// <summary>Fetches what the pages are made of. Those of earlier offers go.</summary>
    public Steps loadAsync()
    {
        m_panelGroup ??= new(panel_layoutgroup, this);
        m_panelGroup.Clear();
        var loads = new List<Routine>();
        foreach (var offer in _info!.gacha_info)
        {
            var page = new PanelGroup.Item(offer, m_panelGroup);
            m_panelGroup.items.Add(page);
            loads.Add(Run(page.loadAsync()));
        }
        foreach (var load in loads) yield return load;
        // A page that can't be shown is left out.
        m_panelGroup.items.RemoveAll(static page => !page.isLoaded);
    }

    /// <summary>Builds the pages, the rope and what leads from page to page.</summary>
    public Steps createAsync()
    {
        m_ogamigauge ??= new(this);
        m_carousel ??= new(carousel, m_panelGroup!, this);
        Routine[] parts = [.. m_panelGroup!.items.Select(page => Run(page.createAsync())), Run(m_ogamigauge.createAsync(null)), Run(m_carousel.createAsync())];
        foreach (var part in parts) yield return part;
        keeper.Hang(MissingOutfits());
    }

    /// <summary>Some of those that may come.</summary>
    static Variation[] MissingOutfits()
    {
        const int shown = 3;
        var owned = user_data.variation.Select(static outfit => outfit.variation_id).ToHashSet();
        Variation[] missing = [.. CharacterTable.Shared.Variations.Where(outfit => outfit.Character.Sign.Length > 0 && !owned.Contains(outfit.Id))];
        Random.Shared.Shuffle(missing);
        return missing[..Math.Min(shown, missing.Length)];
    }

    /// <summary>Whether the same draw may be offered again after its show.</summary>
    public sealed class PanelAsyncInfo
    {
        public bool done, success;

        /// <summary>The same offer among the new ones; none if it has gone or costs something else.</summary>
        public PanelGroup.Item? item;
    }
}
