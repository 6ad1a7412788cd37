namespace Zuvanta.Table;

/// <summary>The badges of a player who supports some of the girls.</summary>
public sealed class GameVSSubscription : Component
{
    public const string SUBSCRIPTION_ICON_FILENAME_BASE = "Chara_{0}/Chara_{0}_icon_subscription";
    public const string SUBSCRIPTION_ICON_SUBASSETNAME_BASE = "Chara_{0}_icon_subscription_{1}";

    /// <summary>A few badges are large; more of them are small, so that there is room for those of all girls.</summary>
    const float Large = 96, Small = 60;

    const int MostLarge = 3;

    readonly AssetHandles handleList = new();

    /// <summary>The grid that holds the badges.</summary>
    public required SceneObject subscriptionArea;

    /// <summary>A badge that has no picture yet.</summary>
    public required Template iconPrefab;

    /// <param name="badge_info">Grade of the badge, from 1, by the girl's id.</param>
    public Steps SetSubscriptionCoroutine(IReadOnlyDictionary<string, int> badge_info)
    {
        subscriptionArea.ActiveSelf = badge_info.Count > 0;
        subscriptionArea.Get<Grid>()!.CellSize = new(badge_info.Count > MostLarge ? Small : Large);
        foreach (var (girl, grade) in badge_info)
        {
            var badge = iconPrefab.Place(subscriptionArea);
            var load = handleList.Load<SpriteSheet>(string.Format(SUBSCRIPTION_ICON_FILENAME_BASE, girl));
            yield return Wait.For(load);
            if (load.Result is not { } sheet) continue;
            string name = string.Format(SUBSCRIPTION_ICON_SUBASSETNAME_BASE, girl, Math.Max(0, grade - 1));
            badge.Get<Picture>()!.Sprite = sheet.Find(name);
        }
    }

    protected override void OnDestroy() => handleList.Release();
}
