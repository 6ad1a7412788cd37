namespace Zuvanta.Table;

/// <summary>Shows a whole number as text and can count it up or down to a new one.</summary>
public sealed class ValueText : Component
{
    /// <summary>Where the number is written; the text of the own object unless a template says otherwise.</summary>
    public Label? text;

    /// <summary>The text round the number, which takes the place of "{0}"; empty for the bare number.</summary>
    public string format = "";

    public int value;

    /// <summary>Makes a running count jump to its target.</summary>
    public bool isSkip2;

    public void SetValue(int n)
    {
        value = n;
        ChangeDisp();
    }

    public void ChangeDisp()
    {
        if (text == null) return;
        text.Text = format.Length == 0
            ? value.ToString()
            : string.Format(format, value);
    }

    /// <summary>Ends a running count at its target in the next frame.</summary>
    public void SetSkip() => isSkip2 = true;

    /// <summary>Counts in whole steps and ends exactly on the sum, however long the frames are.</summary>
    public Steps AddValueCoroutine(int add, float duration, bool isSkip)
    {
        if (add == 0) yield break;
        int point = value + add;
        float interval = duration / Math.Abs(add);
        float elapse = 0;
        isSkip2 = isSkip || duration <= 0;
        while (value != point)
        {
            yield return Wait.Frame;
            if (isSkip2)
            {
                SetValue(point);
                yield break;
            }
            elapse += Stage.Delta;
            int steps = (int)Math.Min(elapse / interval, int.MaxValue / 2);
            if (steps < 1) continue;
            SetValue(add > 0 ? (int)Math.Min((long)value + steps, point) : (int)Math.Max((long)value - steps, point));
            elapse -= interval * steps;
        }
    }

    protected override void OnWake()
    {
        text ??= Get<Label>();
        ChangeDisp();
    }
}
