namespace Zuvanta.Online;

/// <summary>A rank beside a <see cref="RankMeter"/>: its picture, and the score with which it begins.</summary>
public sealed class RankDisplayUnit : Component
{
    public int rankNum { get; private set; }

    public int rankExp { get; private set; }

    public required Picture rankNumImage { get; init; }

    public required Label rankExpTMP { get; init; }

    public void UpdateDisplay(int rank, int score, Sprite? picture)
    {
        (rankNum, rankExp, rankNumImage.Sprite) = (rank, score, picture);
        rankExpTMP.Text = score.ToString();
    }
}
