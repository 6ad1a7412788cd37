namespace Zuvanta.Scenes.MatchScenes;

/// <summary>Plays the own side by touching cards and buttons, so that a match can be watched.</summary>
public sealed class AutoPlayer : Component
{
    /// <summary>Pressed whenever they can be.</summary>
    static readonly string[] buttons = ["game_button_koikoi", "game_button_shobu"];

    /// <summary>Seconds before each touch.</summary>
    public float Hesitation { get; init; } = 1.5f;

    protected override void OnStart() => Run(Play());

    IEnumerator<Wait> Play()
    {
        for (int turn = 0; ; turn++)
        {
            yield return Wait.Until(() => FindTarget(turn) != null);
            yield return Wait.Seconds(Hesitation);
            if (FindTarget(turn) is { } target) Input.Feed.Tap(Stage.WorldToScreen(target.Rect.WorldPosition));
            yield return Wait.Frame;
            yield return Wait.Frame;
        }
    }

    /// <summary>What to touch now, if it is the player's turn; different turns choose differently.</summary>
    public static SceneObject? FindTarget(int turn)
    {
        if (WorkHandSelect.GetInstance() is not { } choice) return null;
        if (choice.IsBusy())
        {
            var hand = Stage.FindAll<TefudaGroup>().First(static hand => hand.seatNo == 0);
            return hand[Enumerable.Range(0, hand.Count).FirstOrDefault(i => HandCards.think().IsExistAifuda(hand[i].CardID))].Object;
        }
        var cards = Stage.Find<BafudaGroupManager>()?.actionCardObjs;
        if (cards is { Count: > 0 }) return cards[turn % cards.Count].Object;
        return Driver.Find(buttons[turn % buttons.Length]) is { } button && Driver.IsReachable(button) ? button : null;
    }
}
