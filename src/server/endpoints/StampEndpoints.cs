/*
 * Shows and sets the four stamps that each girl has at hand; Stamps keeps these by girl, beside
 * the stamps that the player owns.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>The stamps that are at hand with each of the player's girls.</summary>
sealed class StampEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Get("stamp/setting", Access.Player, List);
        list.Post<StampPostFormat, StampResponseFormat>("stamp/setting", Access.Player, Choose);
    }

    static GetStampResponseFormat List(Call call)
    {
        var stamps = call.Player.Get<Stamps>();
        // Each girl's array needs four entries, as they are read by position; Choose keeps this by
        // storing all four, with empty ones in their places.
        string[] slots = stamps.slots[call.QueryOwnedGirl()];
        return new()
        {
            stamp1 = slots[0],
            stamp2 = slots[1],
            stamp3 = slots[2],
            stamp4 = slots[3],
            stamps = [.. stamps.owned],
            enable_char = stamps.slots.Keys.ToDictionary(static girl => girl, static _ => true),
        };
    }

    /// <summary>A place may stay empty, but nobody holds the same stamp twice.</summary>
    static StampResponseFormat Choose(Call call, StampPostFormat input)
    {
        var stamps = call.Player.Get<Stamps>();
        string[] chosen = [input.stamp1, input.stamp2, input.stamp3, input.stamp4], held = [.. chosen.Where(static stamp => stamp.Length > 0)];
        // Checks everything before writing, so a bad choice changes nothing. The choice a, empty,
        // a, b is refused because a, a, b has only two distinct stamps. Different girls may have
        // the same one.
        if (!stamps.slots.ContainsKey(input.char_id) || held.Distinct().Count() < held.Length || held.Except(stamps.owned).Any()) throw new Refusal(Refusal.Unreadable);
        stamps.slots[input.char_id] = chosen;
        return new();
    }
}
