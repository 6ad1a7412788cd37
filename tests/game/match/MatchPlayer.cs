namespace Zuvanta.Tests.Match;

/// <summary>
/// Sits at the table as the own player and plays by tapping what can be seen. The computer tells what to play;
/// now and then the player has second thoughts or looks something up.
/// </summary>
sealed class MatchPlayer(Driver driver, int charactorID, int habits = 0)
{
    readonly Random random = new(habits);
    int plannedAt = -1;
    ulong plan;

    static Think Think => GlobalStates.think;

    /// <summary>Does what there is to do now, if anything.</summary>
    public void Act()
    {
        if (GameKoikoi2.GetInstance() is not { } game) return;
        if (KoikoiSelect.GetInstance() is { activeMode: KoikoiSelect.Mode.Wait }) Answer(Plan() == 0 ? "game_button_shobu" : "game_button_koikoi");
        else if (game.activeMode == GameKoikoi2.Mode.HandSelect && game.workHandSelect.IsBusy())
        {
            if (random.Next(30) == 0) LookUp(random.Next(2) == 0 ? "main_button_yaku" : "main_button_rule");
            else TapOneOf(HandOf(game));
        }
        else if (game.activeMode is GameKoikoi2.Mode.BafudaSelect0 or GameKoikoi2.Mode.BafudaSelect1 && game.workBafudaSelect.IsBusy())
        {
            if (random.Next(4) == 0 && Driver.Find("cancel/back") is { } back) driver.Tap(back);
            else TapOneOf(game.bafudaGroup.actionCardObjs);
        }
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
        Input.Feed.Tap(Stage.WorldToScreen(chosen.Rect.PointToWorld(new(-40, 0))));
        driver.Frame();
        driver.Frame();
    }

    /// <summary>By pointer or by keys.</summary>
    void Answer(string button)
    {
        if (random.Next(2) == 0)
        {
            driver.Tap(button);
            return;
        }
        for (int press = 0; press < 2 && KeyCursor.GetInstance()!.Chosen?.Name != button; press++) driver.Press(Key.Right);
        driver.Press(Key.Enter);
        Assert.True(KoikoiSelect.GetInstance() is { activeMode: KoikoiSelect.Mode.None }, "The keys had no effect on the choice.");
    }

    void LookUp(string page)
    {
        const float opening = 0.4f;
        if (Driver.Find("MenuButton")?.Get<Button>() is not { IsUsable: true } menu) return;
        foreach (string button in (string[])[menu.Name, page, "main_button_none"])
        {
            // A message may have come up over the table.
            if (Stage.Find<MsgBox3>() != null) return;
            driver.Tap(button);
            driver.Wait(opening);
        }
    }
}
