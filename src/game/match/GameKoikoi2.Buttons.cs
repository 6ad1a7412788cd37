namespace Zuvanta.Match;

// The buttons of the table, told apart by their objects' names.
public sealed partial class GameKoikoi2
{
    public void OnButtonClick(SceneObject obj)
    {
        switch (obj.Name)
        {
            case "MenuButton" or "game_button_menu":
                CommonSE.PlaySE(SEType.s_ok01);
                GameMenuSelect2.GetInstance()?.Show(OnMenuSelect);
                break;
            case "Button_game_icon_stamp":
                GameStampSelect.Toggle(GameStampSelect.Type.Normal);
                break;
            case "Button_game_icon_mute":
                CommonSE.PlaySE(SEType.s_ok01);
                var config = GlobalStates.gameConfig2;
                config.dispStamp = !config.dispStamp;
                config.Save();
                SetStampMute(!config.dispStamp);
                break;
        }
    }

    /// <summary>The way to the list of yaku for whoever taps the slips.</summary>
    public void ShowYakuList()
    {
        if (!menuButton.Interactable) return;
        CommonSE.PlaySE(SEType.s_ok01);
        OnMenuSelect("main_button_yaku");
    }

    void OnMenuSelect(string button)
    {
        switch (button)
        {
            // Practice has nothing to lose.
            case "main_button_resign" when GetGameStates().IsTrainingGame():
                if (!IsGameEnd) SceneBack();
                break;
            case "main_button_resign":
                GameResignSelect.GetInstance()?.Show(OnResignSelect);
                break;
            case "main_button_rule":
                RuleView2.GetInstance()?.Show(static _ => { });
                break;
            case "main_button_yaku":
                GameYakuView.GetInstance()?.Show(static _ => { });
                break;
        }
    }

    void OnResignSelect(string button)
    {
        // The window tells of a press only when it has closed. If the round has ended meanwhile, that stands.
        if (button != "main_button_resign" || IsGameEnd || !menuButton.Interactable) return;
        SetMenuButtonEnabled(false);
        SetMode(Mode.GiveUp);
    }

    /// <summary>Silences the opponent's stamps, or lets them be seen again.</summary>
    void SetStampMute(bool sw)
    {
        const int opponent = 1;
        gameStamps[opponent].IsMute = sw;
        if (PointView2.GetInstance() is { } points) points.gameStamps[opponent].IsMute = sw;
        if (ResultView2.GetInstance() is { } result) result.gameStamps[opponent].IsMute = sw;
        gameStateAreas[opponent].SetStampMute(sw);
    }
}
