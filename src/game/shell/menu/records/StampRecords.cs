namespace Zuvanta.Api;

// The stamps that are at hand with each girl.
public partial class OutGameAPIDataManager
{
    public sealed class GetStampResponseFormat
    {
        /// <summary>Empty where there is none.</summary>
        public string stamp1 = "", stamp2 = "", stamp3 = "", stamp4 = "";

        /// <summary>All stamps that the player owns.</summary>
        public string[] stamps = [];

        public Dictionary<string, bool> enable_char = [];
        public string csrf_token = "";
    }

    public sealed class StampPostFormat
    {
        public string stamp1 = "", stamp2 = "", stamp3 = "", stamp4 = "";
        public string char_id = "";
    }

    public sealed class StampResponseFormat
    {
        public string csrf_token = "";
    }
}
