/*
 * Carries the replies to two checks of whether the game may be played, one without a player and
 * one for a player; both share the maintenance record.
 */
namespace Zuvanta.Api;

public partial class OutGameAPIDataManager
{
    /// <summary>Whether this version of the game can play now.</summary>
    public sealed class SystemCheckResult
    {
        public int err;
        public bool version_up;
        public long server_time;
        public MaintenanceInfo? maintenance_info;
        public bool test_svr;
        public string test_svr_url = "";
    }

    public sealed class MaintenanceInfo
    {
        public string name = "";

        /// <summary>0 when it isn't told.</summary>
        public long start_time, end_time;
    }

    public sealed class UserSystemResult
    {
        public int err;
        public bool version_up;
        public long server_time;
        public MaintenanceInfo? maintenance_info;
        /// <summary>
        /// Signs the player's next queued request, so it replaces the token of the reply before.
        /// </summary>
        public string csrf_token = "";
    }
}
