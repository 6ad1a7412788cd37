namespace Zuvanta.Api;

/// <summary>
/// The requests for accounts, girls, staging and matches; those of single screens stand beside their calls. Most follow one of three
/// patterns, and a row tells only what is different.
/// </summary>
public static class Endpoints
{
    /// <summary>Seconds that most requests wait for the player to be signed in.</summary>
    const float Patience = 10;

    // Whether the game may be played.
    public static readonly Endpoint
        CheckSystem = Keyed("GET", "check/system") with { HasDialog = false },
        CheckUserSystem = Own("GET", "check/user_system");

    // Accounts.
    public static readonly Endpoint
        Login = Open("users/login"),
        CreateUser = Open("users"),
        CreateUserOnDmm = Open("users/dmm"),
        Authorize = Open("users/authorize"),
        AuthorizeOnDmm = Open("users/authorize/dmm"),
        DmmLoginCheck = Open("dmm/login_check"),
        DmmAccountCheck = Open("dmm/account_check"),
        Rebirth = Open("users/rebirth") with { EmptyCode = OutGameAPIDataManager.UnreadableCode },
        User = Own("GET", "users"),
        DeleteUser = Own("DELETE", "users") with { IsQueued = false, SignInPatience = float.PositiveInfinity, HasDialog = false },
        CopyUser = Own("POST", "users/copy"),
        ChangeName = Own("POST", "users/name"),
        TestName = Keyed("POST", "users/name_test") with { HasDialog = false },
        Titles = Own("GET", "users/title"),
        ChangeTitle = Own("POST", "users/title"),
        PushToken = Keyed("POST", "firebase/fcm_token") with { HasUserID = true, HasDialog = false },
        AssetPassword = Keyed("GET", "crypt/asset_str") with { HasDialog = false };

    // Characters and their voices.
    public static readonly Endpoint
        Characters = Keyed("GET", "char/first_select_list") with { EmptyCode = null },
        CharacterInfo = Own("GET", "char/info") with { IsSentAnyway = true, HasDialog = false },
        ChangeVariation = Own("POST", "char/change_variation"),
        LevelRewards = Own("GET", "char/lvup_reward_list"),
        VoiceList = Own("GET", "voice/play_list"),
        PlayVoice = Keyed("POST", "voice/play") with { HasUserID = true, HasDialog = false },
        LimitBreak = Own("GET", "char/limitbreak_info") with { SignInPatience = 0 },
        Present = Own("POST", "char/present") with { RenewsSignIn = true },
        LimitBreakPresent = Own("POST", "char/present_limitbreak"),
        MostValued = Keyed("GET", "char/mvp");

    // Staging.
    public static readonly Endpoint
        Effect = Own("GET", "users/effect"),
        ChangeEffect = Own("POST", "users/effect"),
        AllEffects = Own("GET", "users/full_effect"),
        BackgroundEffects = Own("GET", "users/bg_effect"),
        ChangeBackgroundEffect = Own("POST", "users/bg_effect");

    // Matches. They tell whoever asks of a failure, and nobody else.
    public static readonly Endpoint
        OfflineSetting = Keyed("GET", "offline/setting") with { TakesAnySuccess = true, HasDialog = false },
        StartRaid = new("POST", "offline/raid_battle_start") { SignedBy = Endpoint.Signature.Player },
        EndRaid = OfMatch("POST", "offline/raid_battle_end"),
        Result = OfMatch("GET", "online/get_result_data") with { TakesAnySuccess = true },
        BonusUp = OfMatch("POST", "online/bonus_up"),
        ScoreGuard = OfMatch("POST", "online/score_guard"),
        ReturnToCompetition = OfMatch("POST", "online/return_dojo");

    // For developers; servers take them only if they are set up to.
    public static readonly Endpoint
        AllVoices = Open("voice/list") with { Method = "GET", HasDialog = false },
        Test = new("POST", "users/test") { SignedBy = Endpoint.Signature.Player },
        AddGems = Developer("users/add_gem"),
        Develop = Developer("users/develop"),
        AddItem = Developer("users/add_item") with { SignInPatience = Patience },
        AddVariation = Developer("char/add_variation") with { SignInPatience = Patience, HasDialog = true },
        AddSupport = Developer("users/add_char_support") with { SignInPatience = Patience, HasDialog = true };

    /// <summary>Reads or changes what belongs to the player: one at a time, signed by the player.</summary>
    public static Endpoint Own(string method, string path) => new(method, path)
    {
        SignedBy = Endpoint.Signature.Player, IsQueued = true, HasUserID = true, SignInPatience = Patience, HasDialog = true,
    };

    /// <summary>Asks what is the same for everybody, at any time.</summary>
    public static Endpoint Keyed(string method, string path) => new(method, path) { SignedBy = Endpoint.Signature.Key, HasDialog = true };

    /// <summary>Settles a match while other requests may be on their way.</summary>
    static Endpoint OfMatch(string method, string path) => new(method, path) { SignedBy = Endpoint.Signature.KeyAndPlayer };

    /// <summary>Leads to a sign-in, so that there is nothing yet to sign it with.</summary>
    static Endpoint Open(string path) => new("POST", path) { HasDialog = true, EmptyCode = 200 };

    static Endpoint Developer(string path) => new("POST", path) { SignedBy = Endpoint.Signature.Developer, HasUserID = true };
}
