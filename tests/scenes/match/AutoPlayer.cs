using Zuvanta.Match;
using Zuvanta.Platform;

namespace Zuvanta.Scenes.MatchScenes;

/// <summary>Plays the own side by touching cards and buttons, so that a match can be watched.</summary>
public sealed class AutoPlayer : Component
{
    /// <summary>Pressed whenever they can be.</summary>
    static readonly string[] buttons = ["game_button_koikoi", "game_button_shobu"];

    protected override void OnStart() => Run(Play());

    static IEnumerator<Wait> Play()
    {
        const float hesitation = 1;
        for (int turn = 0; ; turn++)
        {
            yield return Wait.Seconds(hesitation);
            if (WorkHandSelect.GetInstance()!.IsBusy())
            {
                var hand = Stage.FindAll<TefudaGroup>().First(static hand => hand.seatNo == 0);
                int card = Enumerable.Range(0, hand.Count).FirstOrDefault(i => HandCards.think().IsExistAifuda(hand[i].CardID));
                Touch(hand[card].Object);
            }
            else if (WorkBafudaSelect.GetInstance()!.IsBusy())
            {
                var cards = Stage.Find<BafudaGroupManager>()!.actionCardObjs;
                if (cards.Count > 0) Touch(cards[turn % cards.Count].Object);
            }
            else if (Driver.Find(buttons[turn % buttons.Length]) is { } button && Driver.IsReachable(button)) Touch(button);
        }
    }

    static void Touch(SceneObject subject) => Input.Feed.Tap(Stage.WorldToScreen(subject.Rect.WorldPosition));
}
