/*
 * Writes fixed text into two labels found by path, which both have to exist.
 */
namespace Zuvanta.Rewards;

/// <summary>A row of that ranking.</summary>
public sealed class RankingPanelItem : Component
{
    protected override void OnStart()
    {
        Object.Find<Label>("nameArea/playernameTMP")!.Text = "test";
        Object.Find<Label>("scoreTMP")!.Text = "1234";
    }
}
