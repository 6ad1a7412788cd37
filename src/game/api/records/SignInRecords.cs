namespace Zuvanta.Api;

public partial class OutGameAPIDataManager
{
    /// <summary>A user of the sign-in service; the secret is what the user's device proves itself with.</summary>
    public sealed class HostedUser
    {
        public string uid = "", secret = "";
    }

    public sealed class CustomSignInInput
    {
        public string token = "";
    }

    public sealed class IdTokenResult
    {
        public string idtoken = "";
    }
}
