namespace Zuvanta.Api;

// What players tell the server of others who have behaved badly.
public partial class OutGameAPIDataManager
{
    public sealed class ReportPostFormat
    {
        public string room_id = "", target = "", reason = "";
    }

    public sealed class ReportResponse
    {
        public int err;
        public string csrf_token = "";
    }
}
