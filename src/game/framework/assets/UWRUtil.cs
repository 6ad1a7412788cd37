namespace Zuvanta.Framework;

/// <summary>Sends web requests that may take long, as long as they get on.</summary>
public static class UWRUtil
{
    /// <summary>Sends a request and waits for its end; without progress for some seconds it is aborted.</summary>
    public static Steps send(WebRequest request, float timeout)
    {
        request.Send();
        long arrived = 0;
        for (float idle = 0; !request.IsDone; idle += Stage.UnscaledDelta)
        {
            if (request.DownloadedBytes != arrived) (arrived, idle) = (request.DownloadedBytes, 0);
            if (idle >= timeout) request.Abort();
            yield return Wait.Frame;
        }
    }
}
