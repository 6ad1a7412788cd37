using System.Numerics;

namespace Zuvanta.Collection;

/// <summary>The page on which art is cared for. It shows at once what is given will do; the server's reply decides.</summary>
public sealed class CareWindow : Component
{
    /// <summary>How far the first five slots move down when they are alone.</summary>
    const float ToMiddle = 130;

    FudaData fudaData = new();
    int[] table = [];
    int after_exp, now_level;
    Action<CareSlot, FudaePresentData> give = static (_, _) => { };

    public required ArtView View { get; init; }

    /// <summary>Five slots for things that keep, then five for those that have to be used up in time.</summary>
    public required CareSlot[] Slots { get; init; }

    public required SceneObject LastingItems { get; init; }

    /// <summary>Hidden while there is nothing that has to be used up; a hint stands there instead.</summary>
    public required SceneObject PassingItems { get; init; }

    /// <inheritdoc cref="PassingItems"/>
    public required SceneObject Hint { get; init; }

    public bool IsHighest => fudaData.level == fudaData.cap_level;

    /// <summary>The experience up to the highest level.</summary>
    public int Missing => table[fudaData.cap_level - 2] - fudaData.exp;

    /// <param name="giving">Sends what a slot gives.</param>
    public void Fill(FudaData art, int[] expTable, PresentData?[] items, Action<CareSlot, FudaePresentData> giving)
    {
        (table, give) = (expTable, giving);
        View.Show(art, expTable);
        Begin(art);
        for (int i = 0; i < Slots.Length; i++) Slots[i].Fill(this, items[i] ?? new());
        PassingItems.ActiveSelf = items.Skip(Slots.Length / 2).Any(static item => item is { quantity: > 0 } or { display: true });
        Hint.ActiveSelf = !PassingItems.ActiveSelf;
        if (Hint.ActiveSelf) LastingItems.Rect.Position -= new Vector2(0, ToMiddle);
    }

    /// <summary>Counts experience that is about to be given.</summary>
    public void Expect(int exp)
    {
        after_exp += exp;
        for (int span = SpanOf(now_level); now_level < fudaData.cap_level && after_exp >= span; span = SpanOf(now_level))
        {
            after_exp -= span;
            now_level++;
        }
        if (now_level == fudaData.cap_level) after_exp = 0;
        View.Preview(now_level, after_exp);
    }

    public void Give(CareSlot slot, FudaePresentData item) => give(slot, item);

    /// <summary>Takes over art as the server has it.</summary>
    public void Take(FudaData art)
    {
        Begin(art);
        View.Refresh(art);
        if (!IsHighest) return;
        foreach (var slot in Slots) slot.Disable();
    }

    void Begin(FudaData art)
    {
        fudaData = art;
        (now_level, after_exp) = (art.level, ArtExperience.Within(table, art.exp, art.cap_level));
    }

    int SpanOf(int level) => ArtExperience.Span(table, level, fudaData.cap_level);
}
