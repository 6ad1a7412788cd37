/*
 * Joins what the exported functions report about the current game into one line, so that two
 * games, or one game at two moments, can be compared as plain strings. It needs no cleaning up, as
 * it only reads.
 */
using System.Text;

namespace Zuvanta.Engine.Tests;

/// <summary>All that the interface tells about the current game, as text.</summary>
internal static class GameTranscript
{
    public static string Describe()
    {
        var text = new StringBuilder();
        text.Append($"{LibBrimwell.BW_GetGameState()} {LibBrimwell.BW_GetSeed()} {LibBrimwell.BW_GetGameLength()} ");
        text.Append($"{LibBrimwell.BW_GetPlayerToMove()} {LibBrimwell.BW_GetOya()} {LibBrimwell.BW_GetKoiPlayer()} ");
        text.Append($"{LibBrimwell.BW_GetDrawSize()} {LibBrimwell.BW_GetDrawTop()} {LibBrimwell.BW_GetTableCards()} {LibBrimwell.BW_GetCurrentRound()}");
        for (int seat = 0; seat < 2; seat++)
        {
            text.Append($" {LibBrimwell.BW_GetHand(seat)} {LibBrimwell.BW_GetCaptured(seat)}");
            text.Append($" {LibBrimwell.BW_GetScore(LibBrimwell.BW_GetCurrentRound(), seat)}");
        }
        var actions = new ulong[LibBrimwell.MaxActions];
        // The buffer has room for MaxActions, but only the first count entries belong to this
        // position. Their order is part of the text.
        for (int i = 0, count = LibBrimwell.BW_GetActions(actions); i < count; i++) text.Append($" {actions[i]}");
        var details = new byte[LibBrimwell.ScoreDetailsSize];
        LibBrimwell.BW_GetScoreDetails(details);
        return text.Append($" {Checksum.Of<byte>(details)}").ToString();
    }
}
