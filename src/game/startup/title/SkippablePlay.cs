namespace Zuvanta.Startup;

/// <summary>Something that plays by itself, and which a tap or a key ends before its time.</summary>
public sealed class SkippablePlay : Component
{
    static readonly Key[] keys = [Key.Enter, Key.Space, Key.Escape];

    /// <summary>Seconds that it lasts.</summary>
    public required float Length { get; init; }

    /// <summary>The last time it was ended by the player.</summary>
    public bool IsSkipped { get; private set; }

    /// <summary>Switches the object on, lets its animators play, and switches it off.</summary>
    public Steps Play()
    {
        IsSkipped = false;
        Object.ActiveSelf = true;
        yield return Wait.Frame;
        for (float left = Length; left > 0 && !IsSkipped; left -= Stage.Delta)
        {
            IsSkipped = Input.WasPressed(PointerButton.Left) || keys.Any(Input.WasPressed);
            yield return Wait.Frame;
        }
        yield return Wait.For(ControllerBase.fadeAnimAsync(Object, -1, 0, ControllerBase.FADE_SECONDS));
        Object.ActiveSelf = false;
        Object.Require<Group>().Alpha = 1;
    }
}
