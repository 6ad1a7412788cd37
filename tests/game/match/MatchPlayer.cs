using Zuvanta.Match;
using Zuvanta.Results;
using Zuvanta.Table;

namespace Zuvanta.Tests.Match;

/// <summary>Sits at the table as the own player and plays by tapping what can be seen. The computer tells what to play.</summary>
sealed class MatchPlayer(Driver driver, int charactorID)
{
    int plannedAt = -1;
    ulong plan;

    static GameKoikoi2? Game => GameKoikoi2.GetInstance();

    static Think Think => GlobalStates.think;

    /// <summary>Does what there is to do now, if anything.</summary>
    public void Act()
    {
        if (Game is not { } game) return;
        if (KoikoiSelect.GetInstance() is { activeMode: KoikoiSelect.Mode.Wait }) driver.Tap(Plan() == 0 ? "game_button_shobu" : "game_button_koikoi");
        else if (game.activeMode == GameKoikoi2.Mode.HandSelect && game.workHandSelect.IsBusy()) TapOneOf(HandOf(game));
        else if (game.activeMode is GameKoikoi2.Mode.BafudaSelect0 or GameKoikoi2.Mode.BafudaSelect1 && game.workBafudaSelect.IsBusy()) TapOneOf(game.bafudaGroup.actionCardObjs);
    }

    static IEnumerable<CardObj> HandOf(GameKoikoi2 game) => game.tefudaParents[0].Object.Children.Select(static card => card.Get<CardObj>()!);

    /// <summary>The computer's choice for the present position of the engine.</summary>
    ulong Plan()
    {
        if (plannedAt != Think.m_bw.GetGameLength())
        {
            plannedAt = Think.m_bw.GetGameLength();
            plan = Think.SelectAction(charactorID);
        }
        return plan;
    }

    void TapOneOf(IEnumerable<CardObj> cards)
    {
        ulong action = Plan();
        if (cards.FirstOrDefault(card => Rule.FindCard(action, card.CardID)) is not { } chosen) return;
        // The next card of the fan covers the right part.
        var point = chosen.Rect.PointToWorld(new(-40, 0));
        Input.Feed.Tap(Stage.WorldToScreen(point));
        driver.Frame();
        driver.Frame();
    }
}
