/*
 * Lists the parcels in the player's box and hands them over, one or several at a time. Both ways
 * of taking look a parcel up by its id among those still waiting and leave the handing over to
 * Box.Take. They differ when the id isn't found: a single request is refused as a whole, while a
 * request for several gets an error for that id alone.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>The present box: what waits in it, and what has been taken out.</summary>
sealed class BoxEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Tell("boxitem", Access.Player, List);
        list.Post<BoxItemPostFormat, BoxItemResponseFormat>("boxitem", Access.Player, TakeOne);
        list.Post<BoxItemAllPostFormat, BoxItemAllResponseFormat>("boxitem/all", Access.Player, Take);
    }

    /// <summary>The newest first.</summary>
    static GetBoxItemResponseFormat List(Call call)
    {
        // This comes before the box is read and the ready goals are counted, so that whatever it
        // changes already shows in this reply.
        Goals.Begin(call, call.Player);
        var (box, terms) = (call.Player.Get<Box>(), call.Tables.Get<BoxTable>());
        return new()
        {
            boxitem = [.. box.Waiting(call.Tables).Reverse().Select(parcel => Describe(call, parcel))],
            recive_boxitem = [.. Enumerable.Reverse(box.received).Where(parcel => Gifts.CanBeGiven(call.Tables, parcel.item)).Select(parcel => Describe(call, parcel))],
            player_level = Snapshot.LevelOf(call.Tables, call.Player),
            mission_item_cnt = new Goals(call, call.Player).Ready,
            max_box_item_cnt = terms.Most,
            max_box_recive_item_cnt = terms.Received,
        };
    }

    static BoxItemResponseFormat TakeOne(Call call, BoxItemPostFormat input) =>
        Find(call, input.unique_id) is { } parcel ? new() { item = call.Player.Get<Box>().Take(call, call.Player, parcel) } : throw new Refusal(Refusal.Unreadable);

    /// <summary>
    /// Each id is answered once: a, a, b gives two results. Without Distinct the second a would
    /// look for a parcel that the first had just taken.
    /// </summary>
    static BoxItemAllResponseFormat Take(Call call, BoxItemAllPostFormat input) => new() { result = [.. input.unique_ids.Distinct().Select(id => Take(call, id))] };

    static BoxItemAllResponseFormat.Result Take(Call call, string id)
    {
        if (Find(call, id) is { } parcel) return new() { unique_id = id, item = call.Player.Get<Box>().Take(call, call.Player, parcel) };
        // It has been taken elsewhere, or has come by itself.
        var gone = call.Player.Get<Box>().received.Find(parcel => parcel.id == id && Gifts.CanBeGiven(call.Tables, parcel.item));
        // The error goes out together with the item if the parcel is among those received, and
        // with an empty item if it is unknown there too.
        return new() { unique_id = id, err = Err.Refused, item = gone == null ? new() : Gifts.Describe(call.Tables, gone.Gift) };
    }

    static Box.Parcel? Find(Call call, string id) => call.Player.Get<Box>().Waiting(call.Tables).FirstOrDefault(parcel => parcel.id == id);

    static JSONBoxItem Describe(Call call, Box.Parcel parcel) => new()
    {
        unique_id = parcel.id,
        expire_time = parcel.until,
        description2 = parcel.text,
        item_data = Gifts.Describe(call.Tables, parcel.Gift),
        recive_at = parcel.taken,
    };
}
