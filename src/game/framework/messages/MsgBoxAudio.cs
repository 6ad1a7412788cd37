namespace Zuvanta.Framework;

/// <summary>Marks the sound source of all message boxes, which goes on sounding when a box or its scene has gone.</summary>
public sealed class MsgBoxAudio : Component
{
    const string Address = "MsgBox/MsgBoxAudio";

    public static MsgBoxAudio? GetInstance() => Stage.Find<MsgBoxAudio>();

    public static Steps LoadInstanceCoroutine()
    {
        if (GetInstance() != null) yield break;
        var load = Catalogue.Load<Template>(Address);
        yield return Wait.For(load);
        load.Result?.Place(Stage.Persistent);
    }
}
