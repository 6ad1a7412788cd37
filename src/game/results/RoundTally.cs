namespace Zuvanta.Results;

/// <summary>What a player has won in each round of the match, as a row of panels that fill up while the rounds are counted.</summary>
public sealed class RoundTally : Component
{
    const string Open = "Result/round_open", Won = "Result/round_won", Lost = "Result/round_lost", Drawn = "Result/round_drawn";

    /// <summary>More rounds than this stand in two rows of the same length.</summary>
    const int MostInRow = 6;

    /// <summary>By round, each with a picture and a text.</summary>
    public required SceneObject[] panels;

    /// <summary>Lays them out.</summary>
    public required Grid grid;

    /// <summary>Shows the rounds up to one for a seat; the others are still open.</summary>
    public void Show(int seat, int lastRound)
    {
        int teban = GameKoikoi2.GetSeat(seat);
        List<int> own = GainsOf(teban), other = GainsOf(1 - teban);
        grid.Columns = own.Count > MostInRow ? (own.Count + 1) / 2 : MostInRow;
        for (int i = 0; i < panels.Length; i++)
        {
            panels[i].ActiveSelf = i < own.Count;
            if (i >= own.Count) continue;
            bool isCounted = i < lastRound;
            panels[i].Get<Picture>()!.Address = !isCounted ? Open : own[i] > other[i] ? Won : own[i] < other[i] ? Lost : Drawn;
            panels[i].GetInChildren<Label>()!.Text = isCounted ? own[i].ToString() : "";
        }
    }

    /// <summary>By round; what a player had from the start isn't won.</summary>
    static List<int> GainsOf(int teban)
    {
        var gains = GameKoikoi2.GetRoundScore(teban);
        var rules = GlobalStates.gameStates.GetRuleSettingKoikoi();
        if (rules.IsCompetition) gains[0] -= rules.startMon.ElementAtOrDefault(teban);
        return gains;
    }
}
