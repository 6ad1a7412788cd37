namespace Zuvanta.Startup;

/// <summary>One of the girls to choose from. The chosen one is raised like a card in the hand.</summary>
public sealed class FirstCharacterSelectionBlock : Component
{
    const float Raised = 14;

    bool isChosen;

    /// <summary>Three digits.</summary>
    public required string charID { get; init; }

    public required SceneObject selectedFrame { get; init; }

    public void SetChosen(bool chosen)
    {
        selectedFrame.ActiveSelf = chosen;
        if (chosen == isChosen) return;
        isChosen = chosen;
        Rect.Position += new System.Numerics.Vector2(0, chosen ? Raised : -Raised);
        if (chosen) Object.SetAsLastSibling();
    }
}
