namespace Zuvanta.Table;

/// <summary>The badges of a player who supports some of the girls.</summary>
public sealed class GameVSSubscription : Component
{
    public const string SUBSCRIPTION_ICON_FILENAME_BASE = "Chara_{0}/Chara_{0}_icon_subscription";
    public const string SUBSCRIPTION_ICON_SUBASSETNAME_BASE = "Chara_{0}_icon_subscription_{1}";

    readonly AssetHandles handleList = new();

    /// <summary>The row that holds the badges.</summary>
    public required SceneObject subscriptionArea;

    /// <summary>A badge that has no picture yet.</summary>
    public required Template iconPrefab;

    /// <param name="badge_info">Grade of the badge, from 1, by the girl's id.</param>
    public Steps SetSubscriptionCoroutine(IReadOnlyDictionary<string, int> badge_info)
    {
        subscriptionArea.ActiveSelf = badge_info.Count > 0;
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
