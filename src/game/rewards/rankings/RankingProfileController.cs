namespace Zuvanta.Rewards;

/// <summary>Another player as she is seen from a ranking, to which this leads back as it was left.</summary>
public sealed partial class RankingProfileController : PanelScreen
{
    /// <summary>The record pages are moving.</summary>
    public const int MODE_MOVE = 20;

    /// <summary>Under which the screen is kept.</summary>
    public const string Key = "ranking-profile";

    string user_id = "";

    /// <summary>Everything of the screen; hidden until the player is known.</summary>
    public required SceneObject profile_panel { get; init; }

    public required SceneObject profilecard { get; init; }

    public required RecordArea profile_recordcard_area { get; init; }

    public required CarouselArea carousel { get; init; }

    public required Button main_button_return { get; init; }

    protected override SceneObject Content => profile_panel;

    static RankingController? Ranking => SceneMenuButtonsController.instance?.Panels?.Find("ranking")?.Get<RankingController>();

    /// <summary>Chooses who is shown when the screen opens.</summary>
    public void changeUser(string user_id) => this.user_id = user_id;

    /// <summary>Whoever goes elsewhere from here doesn't come back to the ranking.</summary>
    public override void hide()
    {
        if (Object.IsActive && m_mode != MODE_HIDE && Ranking is { m_mode: RankingController.MODE_HIDE_FOR_NOT_RELEASE } ranking) ranking.hide();
        base.hide();
    }

    public override void stop()
    {
        Ranking?.comeBack();
        SceneMenuButtonsController.instance?.Panels?.Hide(Key);
    }

    protected override void OnWake() => carousel.Bind(this);

    protected override Steps Open()
    {
        yield return Wait.For(Fetch<UserProfileResponseFormat>(status => Client.GetUserProfile(user_id, status), static _ => 0, reply =>
        {
            profile_panel.ActiveSelf = true;
            Fill(reply.profile);
            profile_recordcard_area.Fill(reply.profile);
        }));
        carousel.setPage(CarouselArea.page_min);
        LetClose(main_button_return);
    }

    void Fill(UserProfileDataFormat profile)
    {
        showTemplate(profilecard.Find("charaArea")!, $"Chara_{profile.variation_id}/Character_view_{profile.variation_id}",
            static girl => girl.Get<FigureView>()?.Player?.SetAnimation(0, "Idle/Smile1", loop: true));
        var data = profilecard.Find("playerdata")!;
        data.Find<Label>("plate/shogo_1TMP")!.Text = profile.title;
        data.Find<Label>("plate/playernameTMP")!.Text = profile.player_name;
        data.Find<Label>("plate/level/levelTMP")!.Text = profile.player_level?.ToString() ?? "";
        var badges = data.Find("icon_subscription")!;
        foreach (var (place, badge) in badges.Children.Index())
        {
            badge.ActiveSelf = place < profile.badge.Length;
            if (badge.ActiveSelf) RankingRow.ShowBadge(badge, profile.badge[place], profile.badge_info);
        }
        data.Find("text_nothing")!.ActiveSelf = profile.badge.Length == 0;
    }
}
