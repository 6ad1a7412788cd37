/*
 * Members from zero up are indexes into CommonSE.audioFileNames and its queues of clips, so both
 * lists must keep the same order and length.
 */
namespace Zuvanta.Framework;

/// <summary>The sound effects of the whole game; negative ones are silent.</summary>
public enum SEType
{
    s_ok01, s_ok02, s_ok03, s_select01, s_select02, s_select03, s_cancel, s_return, s_miss, s_match,
    s_gacha, s_present, s_exp, s_levelup, s_get, s_fuda01, s_fuda02, s_fuda03, s_fuda04, s_fuda05,
    s_league, s_stamp, s_battle_ok, s_koikoi, s_shoubu, s_yaku, s_mon, s_count, s_timer, s_end,
    /// <summary>
    /// The ids skip numbers here: s_gatyaGauge is 34 and plays 39990035, s_logbo01 is 35 and plays
    /// 39990037, s_39990048 is 39, the last index.
    /// </summary>
    s_gatya01, s_gatya02, s_gatya03, s_teban, s_gatyaGauge, s_logbo01, s_logbo02, s_gamestart, s_limitup, s_39990048,

    Select = s_ok01, Move = s_select01, Cancel = s_cancel, CardMove = s_fuda01, CardFlip = s_fuda02, CardGetSpecial = s_fuda05,

    /// <summary>
    /// These share one value and cannot be told apart; CommonSE.PlaySE returns false for them
    /// before it would index an array.
    /// </summary>
    HandFan = -1, CardMoveMultiple = -1, Yaku = -1, Win = -1, Lose = -1, Point = -1, Count = -1, Info = -1, WindowOpen = -1, SE_5 = -1, SE_7 = -1,
}
