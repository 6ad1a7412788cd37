namespace Zuvanta.Events;

/// <summary>The wins or the losses of a run in the practice hall: places in a row, into which stars are pressed.</summary>
public sealed class RunMarks : Component
{
    const string Open = "ui/star-open";
    const float KnockSeconds = 0.18f;

    /// <summary>The picture of a mark that has been earned.</summary>
    public required string Star { get; init; }

    /// <param name="count">How many have been earned.</param>
    /// <param name="total">How many there are to earn.</param>
    public void Show(int count, int total)
    {
        // Those of a long run are smaller, or they would cover what stands beside them.
        Rect.Scale = new(Math.Min(1, Rect.Width / (total * (Object.Children[0].Rect.Width + Get<Row>()!.Spacing))));
        foreach (var (place, mark) in Object.Children.Index())
        {
            mark.ActiveSelf = place < total;
            mark.Get<Picture>()!.Address = place < count ? Star : Open;
        }
    }

    /// <summary>Presses a new one in; nothing if there is no place left for it.</summary>
    /// <param name="place">From 0.</param>
    public void Press(int place)
    {
        if (place >= Object.Children.Count || Object.Children[place] is not { ActiveSelf: true } mark) return;
        mark.Get<Picture>()!.Address = Star;
        Tween.Value(mark, "knock", 1.7f, 1, KnockSeconds, scale => mark.Rect.Scale = new(scale), Ease.InQuad);
    }

    /// <summary>One jumps out again.</summary>
    /// <inheritdoc cref="Press"/>
    public void TakeBack(int place)
    {
        if (place >= Object.Children.Count) return;
        var mark = Object.Children[place];
        mark.Get<Picture>()!.Address = Open;
        Tween.Value(mark, "knock", 1.3f, 1, KnockSeconds, scale => mark.Rect.Scale = new(scale), Ease.OutQuad);
    }
}
