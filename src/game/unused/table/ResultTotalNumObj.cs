namespace Zuvanta.Table;

/// <summary>The total of the earlier result, whose old and new number lie over each other while it changes.</summary>
public sealed class ResultTotalNumObj : Component
{
    /// <summary>The new number, then the old one.</summary>
    public NumObj[] numObjs = [];

    public int Value => numObjs[0].Value;

    public void SetValue(int value, IReadOnlyList<Sprite> numSprites)
    {
        foreach (var number in numObjs) number.SetValue(value, numSprites);
    }

    public Steps SetTotalPointCoroutine(int value, IReadOnlyList<Sprite> numSprites, bool isAnime)
    {
        numObjs[0].SetValue(value, numSprites);
        if (isAnime) yield return Wait.For(Tools.PlayClipAnimation(Get<ClipPlayer>()!, "Change"));
        numObjs[1].SetValue(value, numSprites);
    }

    protected override void OnWake()
    {
        if (numObjs.Length == 0) numObjs = [Object.Find<NumObj>("TotalNumObj0")!, Object.Find<NumObj>("TotalNumObj1")!];
    }
}
