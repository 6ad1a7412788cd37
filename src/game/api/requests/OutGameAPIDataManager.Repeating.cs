namespace Zuvanta.Api;

// Requests that the player may have sent again when the server says no.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>
    /// Sends a request under the connecting sign until the server has done it or the player gives up. The steps belong to the screen
    /// that waits for them, and end with it.
    /// </summary>
    /// <param name="errorOf">The number of what a reply says went wrong; 0 for a good one.</param>
    /// <param name="status">Has the good reply in the end; without one, the number of what went wrong last.</param>
    public Steps AskUntilDone<TReply>(Func<OutGameAPIRequestStatus<TReply>, Steps> request, Func<TReply, int> errorOf,
        out OutGameAPIRequestStatus<TReply> status) where TReply : class
    {
        status = new();
        return Repeat(request, errorOf, status);
    }

    Steps Repeat<TReply>(Func<OutGameAPIRequestStatus<TReply>, Steps> request, Func<TReply, int> errorOf, OutGameAPIRequestStatus<TReply> status) where TReply : class
    {
        const int again = 1;
        int choice;
        do
        {
            var attempt = Ask(request);
            yield return Wait.For(ConnectEffect.During(attempt));
            status.errorCode = attempt.returnData is { } reply ? errorOf(reply) : 0;
            if (attempt.returnData != null && status.errorCode == 0)
            {
                (status.returnData, status.finished) = (attempt.returnData, true);
                yield break;
            }
            // The player has been told already.
            if (attempt.failed) break;
            choice = -1;
            var box = CUtil.showMsgForNetErr(status, pressed => choice = pressed);
            yield return Wait.Until(() => choice >= 0 || !box.Exists());
        }
        while (choice == again);
        status.failed = true;
    }
}
