namespace Zuvanta.Bridge;

/// <summary>The player's options, kept in the preferences of this computer.</summary>
public sealed class GameConfig2
{
    public const string SAVE_FILENAME = "gameconfig2";

    /// <summary>Steps of a volume.</summary>
    public const int VOLUME_LEN = 11;

    public const int VOLUME_DEFAULT = 6;

    /// <summary>Factor on the length of card movements, by <see cref="playSpeed"/>.</summary>
    public static readonly float[] PLAYSPEED_RATES = [1, 1, 1];

    public static readonly float[] PLAYSPEED_INTERVALS = [1, 0.5f, 0];

    public bool IsLoaded { get; private set; }

    public int volumeBGM;
    public int volumeSE;
    public int volumeVoice;

    /// <summary>Whether the opponent's stamps are shown.</summary>
    public bool dispStamp;

    /// <summary>Whether the own turn is announced.</summary>
    public bool dispTebanNotification;

    public bool dispNotification;
    public int playSpeed;

    /// <summary>Whether cards that can capture blink.</summary>
    public bool guide;

    public int cardType;

    /// <summary>−1 while nothing has been chosen.</summary>
    public int windowSizeType;

    /// <summary>Rounds that the player prefers in rated games online: three or six.</summary>
    public RuleSettingKoikoi.RoundMode roundMode;

    public GameConfig2() => Clear();

    public static string GetPrefsKey(string name) => SAVE_FILENAME + "_" + name;

    public void Clear()
    {
        volumeBGM = volumeSE = volumeVoice = VOLUME_DEFAULT;
        dispStamp = dispTebanNotification = dispNotification = guide = true;
        playSpeed = 1;
        cardType = 2;
        windowSizeType = -1;
        roundMode = RuleSettingKoikoi.RoundMode.Month3;
    }

    /// <summary>Reads the stored options, once in a run.</summary>
    public void Load()
    {
        if (IsLoaded) return;
        Clear();
        Read(nameof(volumeBGM), ref volumeBGM);
        Read(nameof(volumeSE), ref volumeSE);
        Read(nameof(volumeVoice), ref volumeVoice);
        Read(nameof(dispStamp), ref dispStamp);
        Read(nameof(dispTebanNotification), ref dispTebanNotification);
        Read(nameof(dispNotification), ref dispNotification);
        Read(nameof(playSpeed), ref playSpeed);
        Read(nameof(guide), ref guide);
        Read(nameof(windowSizeType), ref windowSizeType);
        int rounds = (int)roundMode;
        Read(nameof(roundMode), ref rounds);
        roundMode = rounds is 1 or 2 ? (RuleSettingKoikoi.RoundMode)rounds : RuleSettingKoikoi.RoundMode.Month3;
        playSpeed = Math.Clamp(playSpeed, 0, PLAYSPEED_RATES.Length - 1);
        IsLoaded = true;
    }

    public void Save()
    {
        static void Write(string name, int value) => Preferences.Set(GetPrefsKey(name), value);
        static void WriteFlag(string name, bool value) => Write(name, value ? 1 : 0);

        Write(nameof(volumeBGM), volumeBGM);
        Write(nameof(volumeSE), volumeSE);
        Write(nameof(volumeVoice), volumeVoice);
        WriteFlag(nameof(dispStamp), dispStamp);
        WriteFlag(nameof(dispTebanNotification), dispTebanNotification);
        WriteFlag(nameof(dispNotification), dispNotification);
        Write(nameof(playSpeed), playSpeed);
        WriteFlag(nameof(guide), guide);
        Write(nameof(windowSizeType), windowSizeType);
        Write(nameof(roundMode), (int)roundMode);
        Preferences.Save();
    }

    public float GetPlaySpeedRate() => PLAYSPEED_RATES[playSpeed];

    /// <summary>Pause between the steps of a move, in seconds.</summary>
    public float GetPlaySpeedInterval() => 0.2f;

    /// <summary>Decibels of a volume step, −80 for silence to 0.</summary>
    public static float GetVolumeDB(int volume) => Math.Clamp(20 * MathF.Log10(volume / 10f), -80, 0);

    static void Read(string name, ref int value) => value = Preferences.GetInt(GetPrefsKey(name)) ?? value;

    static void Read(string name, ref bool value)
    {
        if (Preferences.GetInt(GetPrefsKey(name)) is { } stored) value = stored != 0;
    }
}
