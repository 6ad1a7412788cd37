/*
 * Builds the match scene for tests that place cards by hand. The controller is disabled before the
 * scene goes on the stage, so no match starts and nothing else moves the cards. Two frames then
 * let the scene settle before a test begins.
 */
using System.Numerics;

namespace Zuvanta.Tests.Match;

/// <summary>The table of a match without its controller: tests lay the cards out themselves.</summary>
public abstract class CardTable : GameStage
{
    protected readonly SceneObject scene;
    protected readonly GameKoikoi2 parts;

    protected TefudaGroup Hand => parts.tefudaParents[0];

    protected BafudaGroupManager Table => parts.bafudaGroup;

    protected CardTable()
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        scene = MatchScene.Build();
        parts = scene.Get<GameKoikoi2>()!;
        parts.Enabled = false;
        Stage.Place(scene);
        driver.Frame();
        driver.Frame();
    }

    /// <summary>
    /// Without a parent the card goes to moveParent, at its origin and at half size.
    /// </summary>
    protected CardObj Add(int card, SceneObject? parent = null, bool isOpen = true) =>
        CardObj.CreateCard(CardTemplates.Card, card, isOpen, false, 0, parent ?? parts.moveParent, Vector2.Zero, 0.5f);

    /// <summary>
    /// The card starts under moveParent and stays there if the slot is already taken.
    /// </summary>
    protected CardObj Lay(int card, int slot)
    {
        var laid = Add(card);
        Table.AttachGroup(laid, slot);
        return laid;
    }

    /// <summary>Starts steps on the scene.</summary>
    protected Routine Run(IEnumerator<Wait> steps) => scene.Get<KoikoiFirstAnime>()!.Run(steps);

    /// <summary>
    /// Lists cards in child order; each child must carry a CardObj.
    /// </summary>
    protected static int[] NumbersIn(SceneObject parent) => [.. parent.Children.Select(static card => card.Get<CardObj>()!.CardID)];
}
