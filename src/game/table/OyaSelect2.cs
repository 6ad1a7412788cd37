namespace Zuvanta.Table;

/// <summary>Shows who deals first: each player turns up a card, and the earlier month deals.</summary>
public sealed class OyaSelect2 : InputTargetBase
{
    public static OyaSelect2? GetInstance() => Stage.Find<OyaSelect2>();

    public Steps ShowCoroutine(Action listener)
    {
        listener();
        yield break;
    }
}
