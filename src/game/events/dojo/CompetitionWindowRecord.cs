/*
 * Shows the wins and losses of the current run beside the numbers that end it, with the girl who
 * plays. The start method hands over the competition, and Build only reads it, so the window shows
 * the state from when it was opened.
 */
using DojoBattle = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.DojoBattle;

namespace Zuvanta.Events;

/// <summary>Shows how far the run in the practice hall has come, and what it takes.</summary>
public sealed class CompetitionWindowRecord() : SmallWindow("Competition/Prefab/Competition_Window_Record")
{
    DojoBattle item = null!;

    public static CompetitionWindowRecord start(DojoBattle item)
    {
        var window = start<CompetitionWindowRecord>();
        window.item = item;
        return window;
    }

    protected override SEType CloseSound => SEType.s_cancel;

    protected override Button Build(SceneObject window)
    {
        var (record, terms) = (item.record, item.condition);
        ContestPieces.SeatGirl(window, item.musha_training_character, "Idle/Smile3");
        // Before the first match, at 0 and 0, the title keeps the text it was built with; three
        // wins and one loss give 現在の戦績：3勝1敗.
        if (record.win_count + record.lose_count > 0) Write("paper/text_title", $"現在の戦績：{record.win_count}勝{record.lose_count}敗");
        Write("paper/ruleTMP", $"{item.rule_text}");
        Write("paper/winArea/rankUpTMP", $"{terms.rank_up}勝");
        Write("paper/loseArea/failedTMP", $"{terms.rank_reset}敗");
        window.Find<RunMarks>("paper/winArea/marks")!.Show(record.win_count, terms.rank_up);
        window.Find<RunMarks>("paper/loseArea/marks")!.Show(record.lose_count, terms.rank_reset);
        return window.Find<Button>("paper/button_close")!;

        void Write(string label, string text) => window.Find<Label>(label)!.Text = text;
    }
}
