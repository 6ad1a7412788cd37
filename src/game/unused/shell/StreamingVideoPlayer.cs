namespace Zuvanta.Shell;

/// <summary>Plays the film of the rules whenever its object is switched on, and switches it off afterwards.</summary>
public sealed class StreamingVideoPlayer : Component
{
    /// <summary>Stands below this object.</summary>
    public required StreamingVideoWindow film { get; init; }

    protected override void OnEnable() => Run(Play());

    Steps Play()
    {
        // The film wakes after what it stands below.
        yield return Wait.Frame;
        yield return film.Run(film.Play(Client.GetMainCharacterID()));
        Object.ActiveSelf = false;
    }
}
