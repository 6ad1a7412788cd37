/*
 * Answers with a dictionary that has one entry under the player's id and one under "com". With a
 * story_id the opponent comes from that story's battle, and a third entry, "setting", carries its
 * terms. Otherwise the computer's strength comes from mode.
 */
using System.Globalization;
using Zuvanta.Online;

namespace Zuvanta.Server.Endpoints;

/// <summary>Sets up matches against the computer.</summary>
sealed class MatchEndpoints : IEndpointFamily
{
    const string Computer = "com", Story = "setting";

    public void Declare(EndpointList list) => list.Get("offline/setting", Access.GameOfPlayer, SetUp);

    /// <summary>Tells how both players appear, and the terms if it is a battle of a story.</summary>
    static Dictionary<string, object> SetUp(Call call)
    {
        var reply = new Dictionary<string, object>();
        if (call.Query("story_id") is { Length: > 0 } story)
        {
            // An unknown story and an unknown battle number both end here, before anything is put
            // into the reply.
            if (call.Tables.Stories.GetValueOrDefault(story)?.Battles.GetValueOrDefault(call.Query("battle_no")) is not { } battle) throw new Refusal(Refusal.Unreadable);
            reply[call.Player.Id] = Appearance.OfPlayerAgainst(call.Tables, call.Player, battle.Opponent);
            reply[Computer] = Appearance.OfComputer(call.Tables, battle.Opponent);
            reply[Story] = new NetworkDataSetting.StoryBattle { com_level = battle.ComputerLevel, rounds = battle.Rounds, seed_mode = battle.SeedMode };
            return reply;
        }
        // A mode that is missing or no number leaves strength at 0, as TryParse sets it, and the
        // match goes on with that.
        int.TryParse(call.Query("mode"), CultureInfo.InvariantCulture, out int strength);
        reply[call.Player.Id] = Appearance.OfPlayer(call.Tables, call.Player);
        reply[Computer] = Appearance.OfComputer(call.Tables, strength, call.Player.Get<Companions>().MainGirl);
        return reply;
    }
}
