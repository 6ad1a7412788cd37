using System.Globalization;
using Zuvanta.Online;
using Zuvanta.Server.Hosting;
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Endpoints;

/// <summary>Sets up matches against the computer.</summary>
sealed class MatchEndpoints : IEndpointFamily
{
    const string Computer = "com", Story = "setting";

    public void Declare(EndpointList list) => list.Get("offline/setting", Access.GameOfPlayer, SetUp);

    /// <summary>Tells how both players appear, and the terms if it is a battle of a story.</summary>
    static Dictionary<string, object> SetUp(Call call)
    {
        int.TryParse(call.Query("mode"), CultureInfo.InvariantCulture, out int strength);
        var reply = new Dictionary<string, object>
        {
            [call.Player.Id] = Appearance.OfPlayer(call.Tables, call.Player),
            [Computer] = Appearance.OfComputer(call.Tables, strength, call.Player.Get<Companions>().MainGirl),
        };
        var story = call.Tables.Matches.Story;
        if (call.Query("story_id").Length > 0) reply[Story] = new NetworkDataSetting.StoryBattle { com_level = story.ComputerLevel, rounds = story.Rounds };
        return reply;
    }
}
