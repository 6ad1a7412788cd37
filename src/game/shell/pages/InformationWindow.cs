namespace Zuvanta.Shell;

/// <summary>The documents of the game, as its server keeps them.</summary>
public static class InformationWindow
{
    /// <summary>Shows one of them over whatever there is.</summary>
    public static PageWindow start(Type type)
    {
        var (title, path) = type switch
        {
            Type.eula => ("利用規約", "/eula/?view=app"),
            Type.privacy => ("プライバシーポリシー", "/privacy/?view=app"),
            // Whatever server this is, the page is about this copy of the game.
            Type.license => ("ライセンス", "pages/license"),
            Type.settlement => ("資金決済法に基づく表示", "/app/settlement/"),
            Type.transaction => ("特定商取引法に基づく表示", "/app/transaction/"),
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };
        return PageWindow.start(title, path, needsNetwork: type != Type.license);
    }

    public enum Type { eula, privacy, license, settlement, transaction }
}
