using System.Globalization;

namespace Zuvanta.Events;

/// <summary>How much a great one still weeps, as water in a pipe that runs dry.</summary>
public sealed class RaidEventGameDamageBar : Component
{
    /// <summary>The part of the whole pipe that passes in a second, if nothing else is asked for.</summary>
    public const float DEFAULT_VPS = 0.4f;

    /// <summary>Shares below which the water has another colour.</summary>
    const float Middle = 0.5f, Low = 0.2f;

    /// <summary>In a second, while the pipe is full.</summary>
    const float MostDrops = 50;

    bool isStop;

    /// <summary>The share that is seen.</summary>
    float slider;

    /// <summary>Is moved out of the pipe to the left.</summary>
    public required Picture Water { get; init; }

    public required Label maxText { get; init; }

    /// <summary>Rides on the water's edge.</summary>
    public required Label targetText { get; init; }

    /// <summary>Thins with the water.</summary>
    public Particles? Rain { get; init; }

    public int MaxValue { get; set; } = 1000;

    public int NowValue { get; set; } = 500;

    public void SetValue(int nowValue, int maxValue, bool isChangeSlider)
    {
        (NowValue, MaxValue) = (nowValue, maxValue);
        if (isChangeSlider) slider = PartOf(nowValue);
        ChangeText();
    }

    public void ChangeText()
    {
        const float clearOfUmbrella = 90, clearOfFull = 240, behindEdge = 60;
        maxText.Text = MaxValue.ToString("N0", CultureInfo.InvariantCulture);
        targetText.Text = NowValue.ToString("N0", CultureInfo.InvariantCulture);
        if (Rain != null) Rain.Rate = MostDrops * slider;
        float width = Water.Object.Parent!.Rect.Width;
        Water.Address = slider >= Middle ? "ui/rain-high" : slider >= Low ? "ui/rain-middle" : "ui/rain-low";
        Water.Rect.Position = Water.Rect.Position with { X = -width * (1 - slider) };
        targetText.Rect.Position = targetText.Rect.Position with { X = Math.Clamp(width * slider - behindEdge, clearOfUmbrella, width - clearOfFull) };
    }

    /// <summary>Lets the water run up or down to a value. Where it is stopped it stays.</summary>
    /// <param name="vps">The part of the whole pipe that passes in a second.</param>
    public Steps MoveValueCoroutine(int targetValue, float vps, bool isSE, bool isCanStop)
    {
        float target = PartOf(targetValue);
        int way = Math.Sign(target - slider);
        isStop = false;
        if (way != 0 && isSE) CommonSE.GetInstance()?.PlaySELoop(SEType.s_count);
        try
        {
            while (way != 0)
            {
                if (isCanStop && isStop) yield break;
                float next = slider + way * vps * Stage.Delta;
                if ((target - next) * way <= 0) break;
                slider = next;
                NowValue = (int)(slider * MaxValue);
                ChangeText();
                yield return Wait.Frame;
            }
        }
        finally
        {
            if (way != 0 && isSE) CommonSE.GetInstance()?.StopSE();
        }
        slider = target;
        NowValue = targetValue;
        ChangeText();
    }

    /// <summary>Ends a move that may be stopped.</summary>
    public void SetStop() => isStop = true;

    float PartOf(int value) => MaxValue > 0 ? Math.Clamp((float)value / MaxValue, 0, 1) : 0;
}
