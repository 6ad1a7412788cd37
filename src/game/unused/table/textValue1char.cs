/*
 * Types a bubble's text by raising the number of visible glyphs. Enabling hides the text and calls
 * Show after _startDelay; when the typing ends, Hide follows after _hideDelay, and Close half a
 * second later.
 */
namespace Zuvanta.Table;

/// <summary>A speech bubble whose text is typed letter by letter, with a rest at commas and full stops, and which then closes itself.</summary>
public sealed class textValue1char : Component
{
    const float CloseSeconds = 0.5f;

    public required Label _text;

    /// <summary>The bubble, whose state "view" opens it.</summary>
    public required SceneObject _commentArea;

    public float _delayDuration = 0.1f;
    public float _startDelay = 0.15f;
    public float _hideDelay = 5;

    Routine? _showCoroutine;

    public void Show()
    {
        // Two typings at once would both set the number of visible glyphs.
        _showCoroutine?.Stop();
        _showCoroutine = Run(ShowCoroutine());
    }

    public void Hide()
    {
        if (_commentArea.Get<Animator>() is { } animator)
        {
            // Plays the opening state backwards from its end; Close sets the speed forward again
            // for the next opening.
            animator.SpeedParameter = -1;
            animator.Play("view", 1);
        }
        Run(Tools.DelayMethodCoroutine(CloseSeconds, Close));
    }

    public void Close()
    {
        if (_commentArea.Get<Animator>() is { } animator) animator.SpeedParameter = 1;
        _commentArea.ActiveSelf = false;
    }

    protected override void OnEnable()
    {
        _text.Layout.VisibleGlyphs = 0;
        Run(Tools.DelayMethodCoroutine(_startDelay, Show));
    }

    Steps ShowCoroutine()
    {
        for (int i = 0; i < _text.Text.Length; i++)
        {
            _text.Layout.VisibleGlyphs = i;
            // The wait depends on the letter just shown: 0.3 seconds after '、', 0.4 after '。',
            // otherwise 0.1.
            yield return Wait.Seconds(_delayDuration * (i == 0 ? 1 : Rest(_text.Text[i - 1])));
        }
        // The loop stops one short, at 4 glyphs of 5, so this shows the last letter.
        _text.Layout.VisibleGlyphs = int.MaxValue;
        _showCoroutine = null;
        Run(Tools.DelayMethodCoroutine(_hideDelay, Hide));
    }

    static int Rest(char letter) => letter switch
    {
        '、' or '､' => 3,
        '。' or '！' or '!' or '？' or '?' => 4,
        _ => 1,
    };
}
