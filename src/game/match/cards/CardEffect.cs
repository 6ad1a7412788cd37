namespace Zuvanta.Match;

/// <summary>The flash over a card that has been slammed down.</summary>
public sealed class CardEffect : Component
{
    const string Flash = "Disp";

    public static CardEffect? GetInstance() => Stage.Find<CardEffect>();

    public void Show(SceneObject targetObject) => Run(ShowCoroutine(targetObject));

    Steps ShowCoroutine(SceneObject targetObject)
    {
        Rect.WorldPosition = targetObject.Rect.WorldPosition;
        yield return Wait.For(Tools.PlayClipAnimation(Get<ClipPlayer>()!, Flash));
    }
}
