/*
 * Takes presents by id, one or many in a single request, and shows the outcome. Rows whose result
 * has no error are marked as taken, then the arrivals and the refusals are shown in turn. At the
 * end the taken rows leave while the box is fetched anew.
 */
namespace Zuvanta.Rewards;

// From the press of a seal to the present.
public partial class PresentBoxController
{
    Steps Receive(string[] ids)
    {
        yield return Wait.For(Client.AskUntilDone<BoxItemAllResponseFormat>(status => Client.PostBoxItemAll(ids, status), static reply => reply.err, out var request));
        if (request.returnData is not { } reply) yield break;

        foreach (var result in reply.result)
            if (result.err == 0 && items.Find(row => row.item.unique_id == result.unique_id) is { } row) (row.IsTaken, row.is_new) = (true, false);
        front.Refresh(items, isLog);
        var received = reply.result.Where(static one => one.err == 0).Select(static one => (one.item, true)).ToArray();
        if (received.Length > 0) yield return Wait.For(Arrivals.Show(SmallWindowReceiveItemController.Type.PresentBox, received));
        ItemDataJSONFormat[] refused = [.. reply.result.Where(static one => one.err != 0 && one.item.item_id.Length > 0).Select(static one => one.item)];
        if (refused.Length > 0) yield return SmallWindowReceiveItemController.start(SmallWindowReceiveItemController.Type.Error, [.. refused]);
        var blocker = InputBlocker.start(false, null);
        try
        {
            // The player can go on as soon as the rows have left.
            var fetching = Run(Fetch());
            // Works on the old rows although the fetch is already running: Fetch leaves items
            // alone, and Fill, which replaces it, has to wait for both.
            yield return Wait.For(front.TakeDown(items));
            yield return fetching;
            Fill(true);
        }
        finally
        {
            blocker.done();
        }
    }
}
