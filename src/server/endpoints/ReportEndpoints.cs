/*
 * Checks what a player reports about another and keeps it in the reporting player's own Reports.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>Keeps what players tell of others, for whoever looks after the server.</summary>
sealed class ReportEndpoints : IEndpointFamily
{
    const int MostKept = 100, LongestText = 64;

    public void Declare(EndpointList list) => list.Post<ReportPostFormat, ReportResponse>("users/report", Access.Player, Keep);

    static ReportResponse Keep(Call call, ReportPostFormat input)
    {
        // Each of the three texts needs 1 to 64 characters; one that is empty or longer spoils the
        // whole report, and nothing is stored.
        bool isValid = new[] { input.room_id, input.target, input.reason }.All(static text => text.Length is > 0 and <= LongestText);
        if (isValid)
        {
            var made = call.Player.Get<Reports>().made;
            made.Add(new() { time = call.Now.ToUnixTimeMilliseconds(), room = input.room_id, target = input.target, reason = input.reason });
            // Each call adds one report, so removing one is enough to stay within the limit: the
            // 101st pushes out the oldest.
            if (made.Count > MostKept) made.RemoveAt(0);
        }
        return new() { err = Err.Unless(isValid) };
    }
}
