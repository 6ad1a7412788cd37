namespace Zuvanta.Api;

/// <summary>An advertisement. It can be closed at any time, but brings its gift only to whoever has looked at it for some seconds.</summary>
public sealed class RewardedAd() : SmallWindow(Still)
{
    public const string Still = "Store/advertisement";

    const int Seconds = 5;

    /// <summary>The player has looked at it long enough.</summary>
    public bool IsEarned { get; private set; }

    protected override bool NeedsPlayer => false;

    protected override Button Build(SceneObject window)
    {
        Run(Count(window.Find<Label>("time")!));
        return window.Find<Button>("close")!;
    }

    Steps Count(Label time)
    {
        for (int left = Seconds; left > 0; left--)
        {
            time.Text = $"あと{left}秒で、ごほうびです。";
            yield return Wait.Seconds(1);
        }
        IsEarned = true;
        time.Text = "ごほうびをどうぞ。";
        CommonSE.PlaySE(SEType.s_get);
    }
}
