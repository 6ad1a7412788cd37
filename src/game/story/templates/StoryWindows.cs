/*
 * Builds the two windows that lie over a story: the question with its answers, and the menu. Each
 * method makes the pieces, gives them to the component that runs the window (StorySelect or
 * StoryMenuSelect), and binds the buttons to that component's click handler. The component and the
 * tree share the same group, so what the component does to it affects the whole window. The menu
 * registers with the modal input order, the answers with the menu order.
 */
namespace Zuvanta.Story;

/// <summary>The answers and the menu of a story.</summary>
static class StoryWindows
{
    /// <summary>How many answers there can be, and how many the rest leaves room for; with more of them it grows, with fewer it sinks.</summary>
    const int Answers = 5, UsualAnswers = 3;

    /// <summary>
    /// Answers begin at 92, 244, 396, 548 and 700, each 142 high, so 10 stays free between them.
    /// The third ends at 538, well within the rest's 750, but the fifth ends at 842, beyond it.
    /// </summary>
    const float RestHeight = 750, AnswerTop = 92, AnswerStep = 152;

    static readonly TextStyle
        QuestionText = Lettering.SmallMessage with { Size = 42, Color = Palette.Washi, Anchor = TextAnchor.Top, LineStep = 1.3f, MinSize = 30 },
        AnswerText = Lettering.Button with { Size = 46, Color = Palette.Ink };

    public static SceneObject BuildSelect()
    {
        var group = new Group();
        var answers = new SceneObject("answers") { Place = Place.Fill() };
        var question = Kit.Text("question", "", QuestionText, Place.Top(200, 62, 90));
        var all = new SceneObject("all")
        {
            Place = Place.Bottom(RestHeight),
            Children =
            {
                new SceneObject("rest") { Place = Place.Fill(), Components = { new Picture("ui/answer-rest") } },
                question,
                answers,
            },
        };
        // Has to exist before the answers, whose buttons bind to its handler. It therefore
        // receives the parent while that is still empty.
        var select = new StorySelect
        {
            windowCanvasGroup = group,
            allParent = all,
            selectButtonParent = answers,
            question = question.Get<Label>()!,
            itemStep = AnswerStep,
            usualItems = UsualAnswers,
        };
        // Builds the full number of slips with empty labels, whatever a question will need; a
        // question with more than Answers choices has no slip for the rest.
        for (int i = 0; i < Answers; i++) answers.Children.Add(Answer(i, select));
        return new("StorySelect")
        {
            Place = Place.Fill(),
            Components = { group, new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MENU }, select },
            Children = { all },
        };
    }

    public static SceneObject BuildMenu()
    {
        // The buttons sit at 72, -77 and -226, each one step below the one before.
        const float width = 560, step = 149, first = 72;
        SceneObject cover = Kit.Cover();
        SceneObject[] buttons =
        [
            Kit.IndigoButton(StoryMenuSelect.SkipButton, "早送り", Kit.ButtonAt(0, first, width)),
            Kit.IndigoButton(StoryMenuSelect.EndButton, "物語を出る", Kit.ButtonAt(0, first - step, width)),
            Kit.SecondaryButton(StoryMenuSelect.CloseButton, "つづける", Kit.ButtonAt(0, first - 2 * step, width)),
        ];
        var frame = Kit.Frame(Kit.Window("物語", Place.Centre(760, 668), buttons));
        var group = new Group();
        // The cancel button is taken as the last of the array, so the closing button must stay at
        // the end when buttons are added.
        var menu = new StoryMenuSelect
        {
            windowCanvasGroup = group,
            animator = frame.Get<Animator>()!,
            coverAnimator = cover.Get<Animator>()!,
            cancelButton = buttons[^1].Get<Button>()!,
        };
        foreach (var button in buttons) button.Get<Button>()!.Bound = menu.OnButtonClick;
        return new("StoryMenuSelect")
        {
            Place = Place.Fill(),
            Components = { group, new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MODAL }, menu },
            Children = { cover, frame },
        };
    }

    /// <summary>
    /// The name and the position both come from the row, counted from 0: row 2 becomes "answer2" at
    /// 92 + 2 * 152 = 396.
    /// </summary>
    static SceneObject Answer(int row, StorySelect select) => new($"answer{row}")
    {
        Place = Place.Box(90, AnswerTop + row * AnswerStep, 900, 142),
        Components = { new Picture("ui/answer-slip"), new Button { Bound = select.OnButtonClick }, new ButtonLook("ui/answer-slip") { HasDisabled = false } },
        Children = { Kit.Text("label", "", AnswerText, Place.Fill(40, 4, 40, 14)) },
    };
}
