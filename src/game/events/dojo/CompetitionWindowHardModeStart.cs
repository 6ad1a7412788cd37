using DojoBattle = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.DojoBattle;

namespace Zuvanta.Events;

/// <summary>Asks whether a run is to begin that one girl has to play to its end.</summary>
public sealed class CompetitionWindowHardModeStart() : SmallWindow("Competition/Prefab/Competition_Window_HardModeStart")
{
    DojoBattle item = null!;

    /// <summary>The player wants to begin, or to choose another girl first.</summary>
    public bool isStart { get; private set; }

    /// <inheritdoc cref="isStart"/>
    public bool isChangeSetting { get; private set; }

    public static CompetitionWindowHardModeStart start(DojoBattle item)
    {
        var window = start<CompetitionWindowHardModeStart>();
        window.item = item;
        return window;
    }

    protected override SEType CloseSound => SEType.s_cancel;

    protected override Button Build(SceneObject window)
    {
        string outfit = ContestPieces.SeatGirl(window, item.musha_training_character, "Idle/Normal");
        window.Find<Label>("paper/text_sentence")!.Text = $"{CharacterTable.Shared.FindVariation(outfit)?.Character.Name} と共に武者修行を開始しますか？";
        // The stamps lie over this window, which stays.
        Let(window.Find<Button>("paper/main_button_setStamp")!, null, static () => Client.OpenStamps());
        LetChoose(window.Find<Button>("paper/main_button_changeSetting"), SEType.s_select01, () => isChangeSetting = true);
        LetChoose(window.Find<Button>("paper/button_start"), SEType.s_ok02, () => isStart = true);
        return window.Find<Button>("paper/button_cancel")!;
    }
}
