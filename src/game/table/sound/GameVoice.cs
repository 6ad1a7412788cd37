namespace Zuvanta.Table;

/// <summary>The voice of the girl at one seat: a line for each occasion, which may differ from round to round.</summary>
public sealed class GameVoice : TableSpeaker
{
    /// <summary>How often out of a hundred times she says something when a card is played, and when the other side has made a yaku.</summary>
    public const int FUDADASHI_PER = 30, KIKEN_PER = 60;

    /// <summary>Girl and number of a line.</summary>
    public const string VOICE_FILENAME_BASE = "Voice_{0}/3{0}{1:D4}";

    /// <summary>Girl and whole id of a line.</summary>
    public const string VOICE_FILENAME_BASE2 = "Voice_{0}/{1}";

    /// <summary>Numbers of the usual lines by <see cref="VoiceType"/>.</summary>
    public static readonly int[] VoiceIDs = [1010, 1020, 1030, 1040, 1050, 1060, 1250, 1260, 1270];

    /// <summary>By <see cref="VoiceType"/>, then by round or as many as the player owns.</summary>
    readonly SoundClip?[][] audioClips = [.. Enumerable.Repeat(Array.Empty<SoundClip?>(), (int)VoiceType.Length)];

    /// <summary>The voice at a seat of the screen; a scene holds the own one first.</summary>
    public static GameVoice? OfSeat(int seat) => Stage.FindAll<GameVoice>().ElementAtOrDefault(seat);

    /// <summary>The address of a line by its id, which names the girl in its digits 2 to 4.</summary>
    public static string GetAddress(string voiceID) =>
        voiceID.Length < 4 ? "" : string.Format(VOICE_FILENAME_BASE2, voiceID.Substring(1, 3), voiceID);

    public static string GetAddress(string charaID, int number) => string.Format(VOICE_FILENAME_BASE, charaID, number);

    public Steps LoadCoroutine(int teban)
    {
        // All are on their way before the first is waited for.
        var loads = new AssetHandle<SoundClip>?[audioClips.Length][];
        for (int kind = 0; kind < loads.Length; kind++)
        {
            string[] addresses = GetAddresses((VoiceType)kind, teban);
            if ((VoiceType)kind == VoiceType.FudaDashi) addresses = [.. addresses.Distinct().SelectMany(GetTakes)];
            loads[kind] = [.. addresses.Select(address => address.Length == 0 ? null : Load(address))];
        }
        for (int kind = 0; kind < loads.Length; kind++)
        {
            foreach (var load in loads[kind])
                if (load != null) yield return Wait.For(load);
            audioClips[kind] = [.. loads[kind].Select(static load => load?.Result)];
        }
        IsLoaded = true;
    }

    /// <summary>Says this round's line.</summary>
    public void Play(VoiceType type, float volumeRate) => PlayOnce(OfRound(type), volumeRate);

    public void Play(SoundClip? clip, float volumeRate) => PlayOnce(clip, volumeRate);

    public Steps PlayCoroutine(VoiceType type, float volumeRate) => PlayCoroutine(OfRound(type), volumeRate);

    public void PlayRandom(VoiceType type, float volumeRate)
    {
        var lines = audioClips[(int)type];
        if (IsLoaded && lines.Length > 0) PlayOnce(lines[Random.Shared.Next(lines.Length)], volumeRate);
    }

    /// <summary>True if she chose to speak.</summary>
    public bool PlayFudaDashi() => PlayByChance(VoiceType.FudaDashi, FUDADASHI_PER);

    /// <inheritdoc cref="PlayFudaDashi"/>
    public bool PlayKiken() => PlayByChance(VoiceType.Kiken, KIKEN_PER);

    bool PlayByChance(VoiceType type, int percent)
    {
        if (Random.Shared.Next(100) >= percent) return false;
        PlayRandom(type, 1);
        return true;
    }

    SoundClip? OfRound(VoiceType type)
    {
        var lines = audioClips[(int)type];
        int index = IsLoaded ? NetworkDataSetting.GetSettingValueIndex(lines.Length, -1) : -1;
        return index < 0 ? null : lines[index];
    }

    /// <summary>What she says to a played card is heard all the time, so there are three takes of it.</summary>
    static string[] GetTakes(string address) => address.EndsWith("1050", StringComparison.Ordinal) ? [address, address + "-2", address + "-3"] : [address];

    static string[] GetAddresses(VoiceType type, int teban)
    {
        var settings = GlobalStates.networkDataSetting;
        if (settings.IsRead)
        {
            var ids = settings.GetVoiceFileNamesWithUID(GameKoikoi2.GetUIDWithTeban(teban), NetworkDataSetting.VoiceTypeKeys[(int)type]);
            return ids == null ? [] : [.. ids.Select(id => GetAddress(GameKoikoi2.ConvertVoiceFileName(id, teban)))];
        }
        string usual = GetAddress(GameKoikoi2.GetCharaID(teban), VoiceIDs[(int)type]);
        return [.. Enumerable.Repeat(usual, GameKoikoi2.GetRuleSetting().GetRounds(true))];
    }

    public enum VoiceType { Match, Shobu, Koikoi, Oya, FudaDashi, Kiken, Win_Result, Win_Last, Lose_Last, Length }
}
