namespace Zuvanta.Collection;

/// <summary>Everything that the girl says, to be heard at leisure. Lines that are still to be won are locked.</summary>
public sealed class VoiceListController : RoomWindow
{
    GetVoicePlayListResponse? voiceData;

    /// <summary>What she says at home, and in a match.</summary>
    public required Toggle outGameButton { get; init; }

    /// <inheritdoc cref="outGameButton"/>
    public required Toggle inGameButton { get; init; }

    public required Label voiceTitle { get; init; }

    public required Template itemPrefab { get; init; }

    public void Activate()
    {
        PlayMoveSE();
        var girl = Client.GetCurrentCharacterProfileData();
        voiceTitle.Text = $"{girl?.name} ({girl?.cv})";
        Run(LoadData());
    }

    public void LoadGeneralItems() => Load(voiceData?.home_voice, true);

    public void LoadBattleItems() => Load(voiceData?.battle_voice, false);

    public static void PlayVoice(string soundID) => Client.PlayVoice(soundID, null, false);

    Steps LoadData()
    {
        var voices = Client.Ask<GetVoicePlayListResponse>(status => Client.GetVoicePlayList(Client.GetMainCharacterID(), status));
        yield return Wait.For(ConnectEffect.During(voices));
        if (!voices.finished) yield break;
        voiceData = voices.returnData;
        LoadGeneralItems();
        Show();
    }

    void Load(VoicePlayListItem[]? items, bool isGeneral)
    {
        if (items == null) return;
        (outGameButton.IsSwitchedOn, inGameButton.IsSwitchedOn) = (isGeneral, !isGeneral);
        Clear();
        // At home she begins with what can be heard.
        foreach (var item in isGeneral ? items.OrderBy(IsLocked) : items.AsEnumerable()) LoadItem(item);
    }

    void LoadItem(VoicePlayListItem item)
    {
        var row = itemPrefab.Place(itemParent);
        row.Find<Label>("voiceTMP")!.Text = item.voice_text;
        row.Find<Button>("buttonArea/play")!.Bound = _ => PlayVoice(item.voice_id);
        row.Find("lockedCover")!.ActiveSelf = IsLocked(item);
    }

    /// <summary>Whoever supports the girl hears also what others have to win.</summary>
    bool IsLocked(VoicePlayListItem item)
    {
        bool isSupporter = Client.userDataFromServer!.user_data.support.GetValueOrDefault(Client.GetMainCharacterID()) is { flag: true };
        return !item.can || !item.disp || !isSupporter && (item.locked || item.subsc);
    }
}
