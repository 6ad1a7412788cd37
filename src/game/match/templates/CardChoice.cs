/*
 * Builds the touch areas and the question through which a player picks a hand card and then, where
 * needed, a table card. Hand and Table work on the groups of the same CardLayer and share one
 * timer and one input order. Table also receives the question and the cancel area, whose hand
 * region and back button both lead to Cancel.
 */
using SkiaSharp;

namespace Zuvanta.Match;

/// <summary>What the player touches to choose a card, or to take the choice of a hand card back.</summary>
sealed class CardChoice
{
    public SceneObject[] Targets { get; }
    public SceneObject CancelArea { get; }
    public SceneObject Question { get; } = Kit.Text("question", "どちらの札を\n取りますか？",
        Lettering.Caption with { Size = 32, Color = Palette.Washi, Edge = Lettering.OnPicture }, TablePlaces.Question);
    public WorkHandSelect Hand { get; }
    public WorkBafudaSelect Table { get; }

    public CardChoice(CardLayer cards, TimerObj2 timer)
    {
        // Cancel is only bound here. It reads Table when pressed, so it does not matter that Table
        // is set further down.
        var back = Kit.SecondaryButton("back", "もどる", TablePlaces.Back, Cancel);
        back.Components.Add(new BackKeyRegister());
        CancelArea = new("cancel")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("hand") { Place = TablePlaces.HandTouch, Components = { new Fill(SKColors.Transparent), new Button { Bound = Cancel } } },
                back,
            },
        };
        Hand = new() { tefudaParents = cards.Hands, bafudaGroup = cards.Table, timerObj = timer, inputOrder = WorkBafudaSelect.INPUT_ORDER };
        Table = new() { bafudaGroup = cards.Table, timerObj = timer, cancelEventArea = CancelArea, question = Question, inputOrder = WorkBafudaSelect.INPUT_ORDER };
        Targets =
        [
            new("input") { Place = Place.Fill(), Components = { new CardInputTarget() } },
            new("workHandSelect") { Place = TablePlaces.HandTouch, Components = { Hand } },
            new("workBafudaSelect") { Place = TablePlaces.TableTouch, Components = { Table } },
        ];
    }

    /// <summary>A window that claims the input over the table keeps the cards from being chosen.</summary>
    public void BelongTo(SceneObject table)
    {
        // Each entry of Targets must carry a component derived from InputTargetBase; an entry
        // without one would fail here with a null reference.
        foreach (var target in Targets) target.Get<InputTargetBase>()!.inputTarget = table;
    }

    void Cancel(SceneObject _) => Table.OnCancelAreaClicked();
}
