namespace Zuvanta.Table;

/// <summary>Who speaks and plays at the table.</summary>
public static class TableSounds
{
    /// <summary>The voices of both seats, the own one first.</summary>
    public static SceneObject[] BuildVoices() => [Voice("voice0"), Voice("voice1")];

    public static SceneObject BuildJingle() => new("jingle") { Components = { Source("JINGLE"), new GameJingle() } };

    static SceneObject Voice(string name) => new(name) { Components = { Source("VOICE"), new GameVoice() } };

    static SoundSource Source(string group) => new() { Group = Mixer.FindGroup(group) };
}
