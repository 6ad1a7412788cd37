namespace Zuvanta.Events;

/// <summary>Lets the water in a pipe run up and down.</summary>
public sealed class RaidEventGameDamageBar : Component
{
    /// <summary>The part of the whole pipe that passes in a second, if nothing else is asked for.</summary>
    public const float DEFAULT_VPS = 0.4f;

    /// <summary>In a second, while the pipe is full.</summary>
    public const float MostDrops = 50;

    bool isStop;

    /// <summary>The share that is seen.</summary>
    float slider;

    public required RainPipe Pipe { get; init; }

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
        Pipe.Show(NowValue, MaxValue, slider);
        if (Rain != null) Rain.Rate = MostDrops * slider;
    }

    /// <summary>Lets the water run up or down to a value. Where it is stopped it stays.</summary>
    /// <param name="vps">The part of the whole pipe that passes in a second.</param>
    public Steps MoveValueCoroutine(int targetValue, float vps, bool isSE, bool isCanStop)
    {
        float target = PartOf(targetValue);
        int way = Math.Sign(target - slider);
        isStop = false;
        using var sound = way != 0 && isSE ? CommonSE.CountAloud() : null;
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
        slider = target;
        NowValue = targetValue;
        ChangeText();
    }

    /// <summary>Ends a move that may be stopped.</summary>
    public void SetStop() => isStop = true;

    float PartOf(int value) => MaxValue > 0 ? Math.Clamp((float)value / MaxValue, 0, 1) : 0;
}
