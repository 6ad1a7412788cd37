namespace Zuvanta.Startup;

/// <summary>A page on which a player either begins anew or signs in.</summary>
public sealed class SignInLoginPanel : TransitionalScene
{
    public Button? registerButton { get; init; }
    public Button? loginButton { get; init; }

    /// <summary>Goes to where a new player begins.</summary>
    public void SelectInitialCharacterScreen() => Run(StartFadeOut(FirstRun.SceneName));

    protected override void OnStart()
    {
        SettingsSaveDataManager.LoadLocalSaveData();
        Run(StartFadeIn());
    }
}
