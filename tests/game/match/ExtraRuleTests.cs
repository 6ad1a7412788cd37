/*
 * Checks the extra task of a room: which captures or calls of koi-koi fulfil it, and what is
 * decided only when the match ends. Set writes the task into the shared room object, the RuleExtra
 * methods of GameKoikoi2 check it, and the marks for both seats gather in Progress. Tasks count
 * only in some modes, so the constructor chooses a match between friends. Dispose clears the room,
 * because the marks would otherwise last into the next test.
 */
namespace Zuvanta.Tests.Match;

/// <summary>The tasks that rooms may set.</summary>
public sealed class ExtraRuleTests : IDisposable
{
    const int MakeYaku = 1, AvoidYaku = 2, MakeLargeYaku = 3, CallInRow = 4, AnswerCall = 5, Points = 6;

    static NetworkDataRoomObj Room => GlobalStates.networkDataRoomObj;

    static NetworkPutExtraData Progress => Room.client_param.extra;

    public ExtraRuleTests()
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        GlobalStates.think.Init(Think.RuleType.Koikoi, 1);
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.NetworkFriends;
    }

    public void Dispose()
    {
        Room.Clear();
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
    }

    /// <summary>
    /// The points of a row are checked one after another on the same progress. For MakeYaku with 2,
    /// the value 2 fulfils the task, and 3 no longer reports it. AvoidYaku reports nothing here, as
    /// it is settled at the end of the match.
    /// </summary>
    [Theory]
    [InlineData(MakeYaku, 2, new[] { 1, 0, 2, 3 }, new[] { false, false, true, false })]
    [InlineData(AvoidYaku, 1, new[] { 0, 1 }, new[] { false, false })]
    [InlineData(MakeLargeYaku, 6, new[] { 0, 1, 2, 3 }, new[] { false, false, true, false })]
    public void Captures_are_checked_for_the_yaku(int type, int number, int[] points, bool[] expected)
    {
        Set(type, number);
        Assert.Equal(expected, points.Select(static points =>
        {
            GlobalStates.think.m_yakuMatch[1, (int)Yakus.Tan] = points;
            return GameKoikoi2.RuleExtraCheckYaku(1);
        }));
    }

    /// <summary>
    /// Each digit is the seat that calls, and the last number is the index of the call that fulfils
    /// the task. In 010011, seat 0 calls twice running at calls 2 and 3. In 00101, seat 1 answers
    /// seat 0 at calls 2 and 4. A new round breaks a row and leaves nothing to answer.
    /// </summary>
    [Theory]
    [InlineData(CallInRow, 2, "010011", 3)]
    [InlineData(CallInRow, 2, "0|0|00", 3)]
    [InlineData(AnswerCall, 2, "00101", 4)]
    [InlineData(AnswerCall, 1, "0|1|01", 3)]
    public void Calls_of_koikoi_are_counted(int type, int number, string players, int done)
    {
        Set(type, number);
        int call = 0, firstDone = -1;
        foreach (char player in players)
        {
            // A line stands for a new round.
            if (player == '|') GameKoikoi2.RuleExtraRoundInit();
            else if (GameKoikoi2.RuleExtraCheckKoikoi(player - '0') && firstDone < 0) firstDone = call;
            // Round marks are not calls, so they don't move the index.
            if (player != '|') call++;
        }
        Assert.Equal(done, firstDone);
    }

    [Fact]
    public void The_end_of_the_match_settles_the_rest()
    {
        Set(AvoidYaku, 0);
        GlobalStates.think.m_yakuMatch[0, (int)Yakus.Tan] = 1;
        GameKoikoi2.RuleExtraCheckYaku(0);
        GameKoikoi2.RuleExtraCheckLast(false);
        // Seat 0 made the yaku to be avoided and fails; seat 1 didn't and is marked as done.
        Assert.Equal([false, true], Progress.ruleExtraComplete);

        // Set changes only the task and keeps the marks, so seat 1's true is left from before. One
        // point is out of reach without scoring, while 0 is met by both seats.
        Set(Points, 1);
        GameKoikoi2.RuleExtraCheckLast(false);
        Assert.Equal([false, true], Progress.ruleExtraComplete);
        Set(Points, 0);
        GameKoikoi2.RuleExtraCheckLast(false);
        Assert.Equal([true, true], Progress.ruleExtraComplete);
    }

    [Fact]
    public void Games_against_the_computer_have_no_task()
    {
        Set(MakeYaku, 1);
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.Training;
        GlobalStates.think.m_yakuMatch[0, (int)Yakus.Tan] = 1;
        Assert.False(GameKoikoi2.RuleExtraCheckYaku(0));
    }

    static void Set(int type, int number) => (Room.rule_extra.rule_type, Room.rule_extra.rule_num, Room.rule_extra.rule_yaku) = (type, number, Yakus.Tan);
}
