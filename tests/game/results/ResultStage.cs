namespace Zuvanta.Tests;

/// <summary>A table for the views that open and close rounds and matches.</summary>
public abstract class ResultStage : BareTable
{
    /// <summary>An outfit that nobody has ever drawn.</summary>
    protected const string NoOutfit = "19990011";

    protected readonly List<string> calls = [];

    protected ResultStage()
    {
        table.Children.Add([.. TableSounds.BuildVoices(), TableSounds.BuildJingle()]);
        // Silent, but ready.
        foreach (var speaker in Stage.FindAll<TableSpeaker>()) speaker.IsLoaded = true;
    }
}
