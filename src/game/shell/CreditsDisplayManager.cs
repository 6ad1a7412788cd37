/*
 * Shows coins, gems, level, name and title in the header. OnFrame compares the player's data with
 * what was last shown and starts Redraw when something differs, so code that changes coins or gems
 * needn't call anything here. The title isn't part of that comparison; SetTitle therefore asks for
 * the redraw itself.
 */
namespace Zuvanta.Shell;

/// <summary>The header bar: keeps what it shows of the player in step with what the server has told.</summary>
public sealed class CreditsDisplayManager : Component
{
    (int Coins, int Gems, int Level, string Name) last;

    public static CreditsDisplayManager? instance => Only<CreditsDisplayManager>.Current;

    public required Label coinsValue { get; init; }
    public required Label gemsValue { get; init; }
    public required Label playerLevelValue { get; init; }
    public required Label playerName { get; init; }

    /// <summary>The player's title.</summary>
    public required Label shogoName { get; init; }

    static OutGameAPIDataManager.UserDataJSONFormatChild? Data => OutGameAPIDataManager.instance?.userDataFromServer?.user_data;

    /// <summary>Shows a new title, which is made of two halves.</summary>
    public void SetTitle(string first, string second)
    {
        shogoName.Text = first + second;
        // Redraw ends by copying the title from the data into the label, so without this line the
        // old title would come back.
        if (Data is { } data) data.title_name = shogoName.Text;
        UpdateDisplay();
    }

    public void UpdateDisplay() => Run(Redraw());

    protected override void OnStart()
    {
        // When another header bar already holds the place, this one sets nothing up.
        if (!Only<CreditsDisplayManager>.Enter(this)) return;
        foreach (var text in new[] { coinsValue, gemsValue, playerLevelValue, playerName }) text.Text = "";
        // A space has a length above 0, so the first Redraw leaves the title's object active.
        shogoName.Text = " ";
        UpdateDisplay();
    }

    protected override void OnFrame()
    {
        if (Data is not { } data) return;
        // Paid and free gems count as one sum, so a shift between them that keeps the sum causes
        // no redraw.
        var now = (data.savedata.coin, GemsOf(data), data.profile.player_level, data.profile.player_name);
        if (now == last) return;
        last = now;
        UpdateDisplay();
    }

    protected override void OnDestroy() => Only<CreditsDisplayManager>.Leave(this);

    static int GemsOf(OutGameAPIDataManager.UserDataJSONFormatChild data) => data.savedata.paid_gem + data.savedata.free_gem;

    Steps Redraw()
    {
        // Without data from the server the labels stay as they are; OnFrame tries again once there
        // is some.
        if (Data is not { } data) yield break;
        coinsValue.Text = data.savedata.coin.ToString("N0");
        gemsValue.Text = GemsOf(data).ToString("N0");
        playerLevelValue.Text = data.profile.player_level.ToString();
        playerName.Text = data.profile.player_name;
        // The name moves according to the title in the data, not the text still in the label,
        // which follows a frame later.
        playerName.Object.Place = string.IsNullOrWhiteSpace(data.title_name) ? HeaderBar.NameAlone : HeaderBar.NameBelowTitle;
        shogoName.Object.ActiveSelf = shogoName.Text.Length > 0;
        yield return Wait.Frame;
        shogoName.Text = data.title_name;
    }
}
