namespace Zuvanta.Shell;

/// <summary>The player as others see her: name, title and girl, and what she has reached.</summary>
public sealed partial class ProfilePanelController() : LoadedScreen("Menu/profile")
{
    UserProfileDataFormat profile = new();

    /// <summary>Lies over the bar of the house as long as the page is open.</summary>
    SceneObject? header;

    SceneObject recordGroup = null!;

    /// <summary>Leads from an editor back to the records; it lies over the button that closes the page.</summary>
    SceneObject editorBack = null!;

    Label playerNameText = null!, shogo1Text = null!;

    static UserDataJSONFormatChild Data => Client.userDataFromServer!.user_data;

    /// <summary>Without a title there is a word that says so.</summary>
    public void SetProfileShogoDisplayText(string title) => shogo1Text.Text = title.Length > 0 ? title : "なし";

    /// <summary>A page of the house needs no dimmed screen behind it.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        inputBlocker?.setTranslucent(false);
    }

    protected override Steps Prepare()
    {
        var request = Client.Ask<UserProfileResponseFormat>(status => Client.GetUserProfile("", status));
        yield return Wait.For(ConnectEffect.During(request));
        if (request.returnData is { } reply) profile = reply.profile;
        else stop();
    }

    protected override Button Build(SceneObject window)
    {
        // The bars stay in use.
        stopController(ref inputBlocker);
        header = window.Find("header")!;
        if (SceneMenuButtonsController.instance?.MiniPanelHolder is { } over) header.Parent = over;
        header.Find<Label>("StartDate")!.Text = "はじめた日　" + ProfileTexts.DateOf(profile.start_game_time);

        if (CharacterTable.Shared.FindVariation(Client.GetFullMainCharacterID()) is { } girl)
            Stage.Place(new SceneObject("figure") { Place = Place.Fill(), Components = { new FigureView(girl.Figure) { InitialAnimation = "Smile1/Neutral" } } },
                window.Find("characterIconParent"));
        playerNameText = window.Find<Label>("plate/PlayerNameText")!;
        shogo1Text = window.Find<Label>("plate/Shogo1Text")!;
        playerNameText.Text = Data.profile.player_name;
        SetProfileShogoDisplayText(Data.title_name);
        window.Find<Label>("plate/level/PlayerLevelText")!.Text = ProfileTexts.Plain(profile.player_level);
        window.Find("nothingText")!.ActiveSelf = profile.badge.Length == 0;
        foreach (var (place, id) in profile.badge.Take(ProfilePage.MostBadges).Index())
            Stage.Place(ProfilePage.Badge(place, id, profile.badge_info.GetValueOrDefault(id)), window.Find("SubscriptionIcons"));

        recordGroup = window.Find("page/RecordGroup")!;
        recordGroup.Get<RecordCarousel>()!.Fill(RecordPages.Build(profile));
        editorBack = window.Find("back/editor_button_return")!;
        editorBack.Get<Button>()!.Bound = _ =>
        {
            PlayBackSE();
            ShowOnPage(recordGroup);
        };
        BackKeyManager.Regist(editorBack.Get<Button>()!, BackKeyManager.DELAY);
        BindTitles(window);
        BindName(window);
        return window.Find<Button>("back/main_button_return")!;
    }

    protected override Steps PlayView()
    {
        yield return Wait.Seconds(PanelMoves.Seconds);
    }

    protected override Steps PlayHide()
    {
        header?.Destroy();
        return PanelMoves.SlideOut(content!);
    }

    protected override void OnDestroy()
    {
        header?.Destroy();
        base.OnDestroy();
    }

    /// <summary>Shows one of the editors in place of the records, or the records again.</summary>
    void ShowOnPage(SceneObject part)
    {
        recordGroup.ActiveSelf = part == recordGroup;
        nameEditPanel.ActiveSelf = part == nameEditPanel;
        shogoEditPanel.ActiveSelf = part == shogoEditPanel;
        editorBack.ActiveSelf = part != recordGroup;
    }
}
