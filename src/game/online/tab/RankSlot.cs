using SkiaSharp;

namespace Zuvanta.Online;

/// <summary>A landing of the rank stair with the girl who leads that rank.</summary>
public sealed class RankSlot : Component
{
    const float OwnScale = 96 / 78f;

    /// <summary>The girls of other ranks stand in the shade.</summary>
    static readonly SKColor shade = new(0x90, 0x88, 0x8C);

    public required SceneObject NowFrame, RankCover, CountingFrame;

    public required Picture Face, Crest;

    /// <param name="leader">Address of her face; none where nobody leads.</param>
    /// <param name="crest">The own girl's, where the player stands.</param>
    /// <param name="isCounting">Nobody knows yet who leads.</param>
    public void Show(string? leader, string? crest, bool isCounting)
    {
        bool isOwn = crest != null;
        NowFrame.ActiveSelf = isOwn;
        CountingFrame.ActiveSelf = isCounting && !isOwn;
        RankCover.ActiveSelf = !isOwn && !isCounting;
        Face.Object.ActiveSelf = leader != null && !isCounting;
        Face.Color = isOwn ? SKColors.White : shade;
        Face.Rect.Scale = new(isOwn ? OwnScale : 1);
        if (leader != null) Face.Address = leader;
        if (crest != null) Crest.Address = crest;
    }
}
