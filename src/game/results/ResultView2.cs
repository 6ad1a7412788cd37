namespace Zuvanta.Results;

/// <summary>Closes a round: who won it with which yaku for how many points, until the next one begins.</summary>
public sealed class ResultView2 : InputTargetBase
{
    /// <summary>Number of the mission counter of each yaku; 0 for those without one.</summary>
    public static readonly int[] yakuMissionIDs = BuildMissionIDs();

    /// <summary>The stamps of each seat while the view is open.</summary>
    public GameStampObj[] gameStamps = [];

    /// <summary>From the start of a show until the view has gone.</summary>
    public bool IsShow { get; private set; }

    public static ResultView2? GetInstance() => Stage.Find<ResultView2>();

    /// <param name="isTeyaku">The round ended by a dealt hand.</param>
    /// <param name="isFlow">The round was drawn.</param>
    public void Show(bool isTeyaku, CScoreDetails scoreDetails, bool isFlow, Action preCloseListener, Action closeListener) { }

    public void Hide() { }

    static int[] BuildMissionIDs()
    {
        int[] ids = new int[(int)Yakus.Yakus];
        Yakus[] counted =
        [
            Yakus.Goko, Yakus.Shiko, Yakus.AmeShiko, Yakus.Sanko, Yakus.HanamideIppai, Yakus.TsukimideIppai, Yakus.Nomi, Yakus.Inoshikacho,
            Yakus.Akatan, Yakus.Aotan, Yakus.Akaaotan, Yakus.Tane, Yakus.Tan, Yakus.Kasu, Yakus.Teshi, Yakus.Kuttsuki,
        ];
        for (int i = 0; i < counted.Length; i++) ids[(int)counted[i]] = 21 + 4 * i;
        return ids;
    }
}
