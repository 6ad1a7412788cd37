namespace Zuvanta.Rewards;

/// <summary>The head of an earlier ranking, with a girl and names to see how it looks.</summary>
public sealed class RankingPanel : Component
{
    const string Girl = "10030011";

    public required SceneObject upperBody { get; init; }

    public required Label rankName { get; init; }

    public required Label playerName { get; init; }

    protected override void OnStart()
    {
        Client.InstantiateSprite(CharacterTable.Shared.FindVariation(Girl)!.OutfitAddress, upperBody, new());
        rankName.Text = "ねずみXYZ";
        playerName.Text = "NameXYZ★";
    }
}
