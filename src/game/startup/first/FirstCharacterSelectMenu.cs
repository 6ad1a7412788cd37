using System.Globalization;
using SkiaSharp;

namespace Zuvanta.Startup;

/// <summary>
/// The choice of the first girl. While she introduces herself the account is made, then the film of the rules is offered,
/// and the way leads home.
/// </summary>
public sealed class FirstCharacterSelectMenu : TransitionalScene
{
    const string FirstGirl = "001", HelloVoice = "1010", ChosenVoice = "1250", Jingle = "Jingle/39980002";
    const float CutinSeconds = 5, RoomSeconds = 1, GroundSeconds = 1 / 3f;

    bool isChosen;

    /// <summary>The selected girl is there, with all that is told of her.</summary>
    bool isShown;

    Routine? profile;

    /// <summary>Where the girl stands.</summary>
    public required SceneObject CharacterArea { get; init; }

    public required Picture ground { get; init; }

    /// <summary>The ground of the girl before, until the new one covers it.</summary>
    public required Picture earlierGround { get; init; }

    public required FirstCharacterSelectionBlock[] CharacterSelectors { get; init; }
    public required Label nameText { get; init; }
    public required Label charaText { get; init; }
    public required Label cvText { get; init; }
    public required Label profileText { get; init; }
    public required Label confirmText { get; init; }

    /// <summary>The ground of each girl.</summary>
    public required string[] grounds { get; init; }

    /// <summary>The twelve and the buttons below the girl.</summary>
    public required SceneObject choice { get; init; }

    /// <summary>Takes the place of the choice when a girl has been chosen.</summary>
    public required SceneObject cutin { get; init; }

    /// <summary>The room of a match, which comes over all of this page when it has done its part.</summary>
    public required SceneObject ruleFadeOutImage { get; init; }

    /// <summary>Holds the film of the rules.</summary>
    public required StreamingVideoWindow film { get; init; }

    public string selectedCharacterID { get; private set; } = "";

    CharacterJSONFormatChild? Selected => Client.GetCharacterProfileData(selectedCharacterID);

    public void SelectCharacter(string id)
    {
        string girl = id.PadLeft(3, '0');
        if (girl == selectedCharacterID || isChosen) return;
        if (selectedCharacterID.Length > 0) CommonSE.PlaySE(SEType.s_select01);
        selectedCharacterID = girl;
        foreach (var block in CharacterSelectors) block.SetChosen(block.charID == girl);
        profile?.Stop();
        profile = Run(ShowProfile());
    }

    /// <summary>Lets her speak again.</summary>
    public void PlayVoice() => Client.PlayVoice($"3{selectedCharacterID}{HelloVoice}", null, false);

    /// <summary>Asks once more: the choice can be changed later, but the beginning can't.</summary>
    public void OpenConfirmationPanel()
    {
        if (isChosen) return;
        showMsgBox("はじめのひとり", $"{Selected?.name}とはじめますか？\nほかの子にも、あとで会えます。", ["えらびなおす", "はじめる"], choice =>
        {
            if (choice == 1) ConfirmSelection();
        });
    }

    public void ConfirmSelection()
    {
        if (isChosen) return;
        isChosen = true;
        Run(Confirm());
    }

    protected override void OnStart()
    {
        if (selectedCharacterID.Length == 0) SelectCharacter(FirstGirl);
    }

    /// <summary>Back from the name, for which the player may have left before the girl had come.</summary>
    protected override void OnEnable()
    {
        if (selectedCharacterID.Length > 0 && !isShown) profile = Run(ShowProfile());
    }

    Steps ShowProfile()
    {
        isShown = false;
        var assets = new AssetHandles();
        try
        {
            var picture = assets.Load<Sprite>(grounds[int.Parse(selectedCharacterID, CultureInfo.InvariantCulture) - 1]);
            var figure = assets.Load<Template>($"Chara_1{selectedCharacterID}0011/Skill_1{selectedCharacterID}0011_01");
            yield return Wait.Until(() => assets.AreDone);
            ChangeGround(picture.Address);
            CharacterArea.DestroyChildren();
            figure.Result?.Place(CharacterArea).GetInChildren<FigureView>()?.Player?.SetAnimation(0, "Normal/Right", false);
        }
        finally
        {
            assets.Release();
        }
        var data = Selected;
        // Written from above to below.
        nameText.Text = string.Join('\n', (data?.name ?? "").AsEnumerable());
        charaText.Text = data?.name_tamsu ?? "";
        cvText.Text = data == null ? "" : "声：" + data.cv;
        profileText.Text = data?.profiles.FirstOrDefault() ?? "";
        confirmText.Text = $"{data?.name}とはじめる";
        isShown = true;
        PlayVoice();
    }

    /// <summary>Fades from the ground that is there to one that has been loaded.</summary>
    void ChangeGround(string address)
    {
        if (ground.Address == address) return;
        earlierGround.Address = ground.Address;
        ground.Address = address;
        Tween.Value(ground.Object, "change", SKColors.White.WithAlpha(0), SKColors.White, GroundSeconds, colour => ground.Color = colour);
    }

    Steps Confirm()
    {
        bool? isCreated = null;
        var creation = SignInServiceMod.instance!;
        creation.Run(creation.CreateUserCoroutine(selectedCharacterID, succeeded => isCreated = succeeded));
        Client.StopMusic();
        choice.ActiveSelf = false;
        cutin.ActiveSelf = true;
        cutin.Find<Label>("name")!.Text = Selected?.name ?? "";
        CharacterArea.GetInChildren<FigureView>()?.Player?.SetAnimation(0, "Smile3/Joy", false);
        AudioJingle.Instance.play(Jingle);
        Client.PlayVoice($"3{selectedCharacterID}{ChosenVoice}", null, false);
        yield return Wait.Seconds(CutinSeconds);
        yield return Wait.Until(static () => !AudioVoice.Instance.isPlaying);
        ruleFadeOutImage.ActiveSelf = true;
        yield return Wait.For(ControllerBase.fadeAnimAsync(ruleFadeOutImage, 0, 1, RoomSeconds));
        if (isCreated == null)
        {
            var connecting = ConnectEffect.start(ConnectEffect.Type.None);
            try
            {
                yield return Wait.Until(() => isCreated != null);
            }
            finally
            {
                connecting.stop();
            }
        }
        // The client tells why, and leads back to the title.
        if (isCreated == false) yield break;
        var answer = MsgBox3.Ask("こいこいの遊びかた", "花札ははじめてですか？\n一分で、遊びかたがわかります。", "知っている", "見る");
        yield return answer;
        if (answer.Choice == 1) yield return Wait.For(film.Play(selectedCharacterID));
        // Nothing is left to do here for whoever couldn't be let in.
        while (true)
        {
            BeginAuthorization(outGameSceneName);
            yield return Wait.Until(() => !clicked);
        }
    }
}
