/*
 * Fills the page of texts about the girl who plays now. LoadProfile asks the server for them, and
 * once the reply is there it opens the page and has ListProfiles place one entry for each text,
 * with locked entries up to a fixed number. How many texts have been seen is kept for each girl in
 * the local save data, which is how new ones are told from old.
 */
namespace Zuvanta.Collection;

// Texts about the girl: one to begin with, and one more every ten levels.
public sealed partial class MainTamsuCanvasController
{
    const int ShownProfiles = 11, LevelsPerProfile = 10;

    public required SceneObject ProfileContentArea { get; init; }

    /// <summary>A text that the player may read, and one that is still to come.</summary>
    public required Template MainProfileMOD { get; init; }

    /// <inheritdoc cref="MainProfileMOD"/>
    public required Template MainProfileDisabledMOD { get; init; }

    /// <summary>
    /// The girl's id is taken before the wait, so the count of seen texts is stored for the girl
    /// who was asked about.
    /// </summary>
    Steps LoadProfile()
    {
        string girl = Client.GetMainCharacterID();
        ProfileContentArea.DestroyChildren();
        var request = Client.Ask<CharacterJSONFormatChild>(status => Client.GetCharInfo(girl, status));
        var sign = ConnectEffect.start(ConnectEffect.Type.None);
        try
        {
            yield return Patience.Until(() => request.IsOver);
        }
        finally
        {
            if (sign.Exists()) sign.stop();
        }
        // The player may have turned to another page during the wait; this one must not open over
        // it then.
        if (selectedDisplayedPanel != displayedPanel.profile) yield break;
        Open(displayedPanel.profile);
        ProfileContentArea.Rect.Position = default;
        // Without a reply nothing has been read either.
        if (request.returnData is not { } info) yield break;
        // The old count has to be read before the next line replaces it, or no text would be
        // marked as new. It is 0 for a girl whose texts were never listed.
        ListProfiles(info, Local.viewedCharacterProfileTotal.GetValueOrDefault(girl));
        Local.viewedCharacterProfileTotal[girl] = info.profiles.Length;
        SettingsSaveDataManager.SaveLocalSaveData();
        yield return Wait.For(MissionManager.connectMissionUpdateAsync(Deed.Profile, 1));
    }

    /// <summary>
    /// With 3 texts and 2 seen, only entry 3 is marked as new; entries 4 to 11 are locked and name
    /// the levels 30 to 100. More than 11 texts are all listed, with no locked entry.
    /// </summary>
    void ListProfiles(CharacterJSONFormatChild info, int seen)
    {
        string name = Client.GetCurrentCharacterProfileData()?.name ?? info.name;
        for (int number = 1; number <= Math.Max(info.profiles.Length, ShownProfiles); number++)
        {
            string header = $"プロフィール{number}";
            if (number > info.profiles.Length)
            {
                MainProfileDisabledMOD.Place(ProfileContentArea).Get<ProfileInfoItemDisplay>()!.UpdateDisplay(header, "", name, (number - 1) * LevelsPerProfile);
                continue;
            }
            var entry = MainProfileMOD.Place(ProfileContentArea);
            entry.Find<Label>("main_head3_default/main_head3_TMP")!.Text = header;
            entry.Find("main_head3_default/main_iconDecoration_new")!.ActiveSelf = number > seen;
            entry.Find<Label>("main_profile_TMP")!.Text = info.profiles[number - 1];
            var voice = entry.Find("main_profile_TMP/main_profile_cvTMP")!;
            voice.ActiveSelf = number == 1;
            voice.Get<Label>()!.Text = info.cv;
        }
    }
}
