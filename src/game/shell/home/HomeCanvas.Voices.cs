namespace Zuvanta.Shell;

// Which line the girl says: a draw among those that fit the season, the hour and how well she knows the player.
public sealed partial class HomeCanvas
{
    const string BirthdayVoice = "2340", WelcomeBackVoice = "2010";
    const int BirthdayLevel = 25, NeverDrawn = 1;

    /// <summary>Seconds at home before she speaks for the second and the third time, and without a touch before she talks to herself.</summary>
    const float SecondVoice = 60, ThirdVoice = 120, FirstIdleVoice = 180, SecondIdleVoice = 240;

    static readonly string[] idleVoices = ["2330", "2331", "2332", "2333", "2334"];

    readonly List<string> playedSongIDs = [], idleVoiceIDs = [];
    string lastPlayedCharacter = "0";
    float voiceWaitTimer, idleWaitTimer;
    bool playedSecondVoice, playedThirdVoice;

    /// <summary>She has said one of the two idle lines of this round.</summary>
    bool hasSpokenIdly;

    static UserDataJSONFormatChild UserData => Client.userDataFromServer!.user_data;

    /// <summary>Lets her say something, as when the player touches her.</summary>
    public void PlayHomeVoice(bool forcePlay)
    {
        if (!dialogueLocked && canPlayIdleVoice && greeting is not { IsDone: false }) greeting = Run(PlayHomeVoiceCoroutine(forcePlay));
    }

    /// <summary>What a line says; empty for one that has no text.</summary>
    public static string GetSerifuText(string id) => UserData.home_voice_tbl.FirstOrDefault(line => line.voice_id == id)?.serifu ?? "";

    /// <summary>Starts the times anew, for another girl.</summary>
    public void ResetIdleVoice()
    {
        lastPlayedCharacter = Client.GetMainCharacterID();
        Navigator?.ForceRefreshUserData();
        voiceWaitTimer = idleWaitTimer = 0;
        playedSecondVoice = playedThirdVoice = hasSpokenIdly = false;
    }

    /// <summary>The lots of a draw at a time in Japan; a line in it more often comes more often. Cool-downs to be noted go into the second list.</summary>
    public static List<string> DrawLots(UserDataJSONFormatChild data, DateTime now, int rarity, ICollection<string> played,
        LocalSaveData saved, Dictionary<string, DateTime> pending)
    {
        string girl = data.profile.main_character.Substring(1, 3), birthday = "3" + girl + BirthdayVoice;
        int level = Math.Max(data.effects.char_level ?? 1, 1);
        if (now.Month == data.birth.month && now.Day == data.birth.day && level >= BirthdayLevel && IsRested(birthday))
        {
            pending[birthday] = now.AddHours(24);
            return [birthday];
        }
        var lots = new List<string>();
        foreach (var line in data.home_voice_tbl)
        {
            if (played.Contains(line.voice_id) || line.type == NeverDrawn || line.voice_id.Substring(1, 3) != girl || level < line.char_level) continue;
            bool isDated = IsValidDate(line.datetime_start, line.datetime_end, now);
            if (!isDated)
            {
                if (ParseDateTime(line.datetime_start) != ParseDateTime(line.datetime_end) || rarity < line.char_rare) continue;
                bool isAlways = line is { time_start: 0, time_end: 0 };
                if (!isAlways && !IsValidDate(now.Date.AddSeconds(line.time_start), now.Date.AddSeconds(line.time_end), now)) continue;
                if (isAlways && line.interval_hour < 1)
                {
                    Add(line);
                    continue;
                }
            }
            if (!IsRested(line.voice_id)) continue;
            pending[line.voice_id] = now.AddHours(line.interval_hour);
            Add(line);
        }
        return lots;

        bool IsRested(string voice) => !saved.waitUntilVoiceHour.TryGetValue(voice, out string? until) || now >= ParseDateTime(until);

        void Add(HomeVoiceItem line) => lots.AddRange(Enumerable.Repeat(line.voice_id, Math.Max(line.weight, 0)));
    }

    Steps PlayHomeVoiceCoroutine(bool forcePlay)
    {
        yield return Wait.Until(static () => Navigator is not { userDataFetched: false });
        if (Client.playHomeVoice || forcePlay)
        {
            Client.userDataFromServer!.server_time = UnixNow;
            var saved = SettingsSaveDataManager.LoadLocalSaveData();
            int rarity = Client.GetCharacterVariations(Client.GetMainCharacterID()).Select(static outfit => outfit[^1] - '0').DefaultIfEmpty().Max();
            var pending = new Dictionary<string, DateTime>();
            // Nobody is welcomed back who has only just come.
            if (UserData.login_days <= 1) playedSongIDs.Add("3" + Client.GetMainCharacterID() + WelcomeBackVoice);
            var lots = DrawLots(UserData, Client.GetAuthorizedTimeAndDate(), rarity, playedSongIDs, saved, pending);
            // Somebody who has heard everything hears it again.
            if (lots.Count == 0 && forcePlay)
            {
                playedSongIDs.Clear();
                lots = DrawLots(UserData, Client.GetAuthorizedTimeAndDate(), rarity, playedSongIDs, saved, pending);
            }
            if (lots.Count > 0)
            {
                string voice = lots[Random.Shared.Next(lots.Count)];
                if (pending.TryGetValue(voice, out var until))
                {
                    saved.waitUntilVoiceHour[voice] = DateTimeToString(until);
                    SettingsSaveDataManager.SaveLocalSaveData();
                }
                playedSongIDs.Add(voice);
                Say(voice);
            }
        }
        Client.ClearHomeVoice();
    }

    void Say(string voice)
    {
        Client.PlayVoice(voice, null, true);
        Run(DisplayDialogueText(GetSerifuText(voice), GestureOf(voice)));
    }

    void PlayIdleVoice()
    {
        if (Client.helpPanelOpen || Navigator is { lastPanel: not ("home" or "news") }) return;
        CheckBackKey();
        if (canPlayIdleVoice && !isHideBusy)
        {
            idleWaitTimer += Stage.Delta;
            voiceWaitTimer += Stage.Delta;
            if (Client.GetMainCharacterID() != lastPlayedCharacter)
            {
                ResetIdleVoice();
                playedSongIDs.Clear();
            }
            if (voiceWaitTimer >= SecondVoice && !playedSecondVoice)
            {
                playedSecondVoice = true;
                PlayHomeVoice(forcePlay: true);
            }
            if (voiceWaitTimer >= ThirdVoice && !playedThirdVoice)
            {
                playedThirdVoice = true;
                PlayHomeVoice(forcePlay: true);
            }
            if (idleWaitTimer >= FirstIdleVoice && !hasSpokenIdly)
            {
                hasSpokenIdly = true;
                idleVoiceIDs.Clear();
                idleVoiceIDs.AddRange(idleVoices);
                SayIdly(forgets: true);
            }
            if (idleWaitTimer >= SecondIdleVoice)
            {
                hasSpokenIdly = false;
                idleWaitTimer = 0;
                SayIdly(forgets: false);
                playedSongIDs.Clear();
            }
        }
        if (!Input.IsHeld(PointerButton.Left)) return;
        idleWaitTimer = 0;
        hasSpokenIdly = false;
    }

    void SayIdly(bool forgets)
    {
        string voice = idleVoiceIDs[Random.Shared.Next(idleVoiceIDs.Count)];
        if (forgets) idleVoiceIDs.Remove(voice);
        Say($"3{Client.GetMainCharacterID()}{voice}");
    }

    /// <summary>What she does while she says a line, by what the line is about.</summary>
    static string GestureOf(string voice) => voice[4..] switch
    {
        BirthdayVoice => "Smile3/Joy",
        ['2', '3', '3', ..] => "Normal/Ponder",
        ['2', '0', '4', ..] => "Smile2/Joy",
        ['2', '0', '5', ..] => "Smile2/Thank",
        _ => "Smile1/Neutral",
    };
}
