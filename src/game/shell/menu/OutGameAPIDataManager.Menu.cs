namespace Zuvanta.Api;

// What the drawers of the menu ask of the server.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Stands for the main girl.</summary>
    public const string MainGirl = "-1";

    static readonly Endpoint profile = Endpoints.Own("GET", "users/profile") with { HasUserID = false },
        birthday = Endpoints.Own("POST", "users/birth"),
        stamps = Endpoints.Own("GET", "stamp/setting"),
        changeStamps = Endpoints.Own("POST", "stamp/setting");

    /// <param name="_userID">Empty for the player's own.</param>
    public Steps GetUserProfile(string _userID, OutGameAPIRequestStatus<UserProfileResponseFormat>? status) => Send(new ApiRequest<UserProfileResponseFormat>(profile, status)
    {
        Query = { ["user_id"] = _userID.Length > 0 ? _userID : userDataFromServer!.user_id },
    });

    /// <summary>Registers the player's birthday. The girls know of it from then on.</summary>
    public Steps PostBirthday(int month, int day, OutGameAPIRequestStatus<BirthdayResponseFormat>? status) => Send(new ApiRequest<BirthdayResponseFormat>(birthday, status)
    {
        Body = new BirthdayPostFormat { month = month, day = day },
        Refuse = static reply => reply.err < 0 ? RefusedCode : 0,
        Accept = reply => userDataFromServer!.user_data.home_voice_tbl = reply.home_voice_tbl,
    });

    public void GetStamps(OutGameAPIRequestStatus<GetStampResponseFormat>? status, string charID) => Run(Send(new ApiRequest<GetStampResponseFormat>(stamps, status)
    {
        Query = { ["char_id"] = charID == MainGirl ? GetMainCharacterID() : charID },
    }));

    /// <param name="charID">Empty for the main girl.</param>
    public void PostStamps(string stamp1, string stamp2, string stamp3, string stamp4, OutGameAPIRequestStatus<StampResponseFormat>? status, string charID) =>
        Run(Send(new ApiRequest<StampResponseFormat>(changeStamps, status)
        {
            Body = new StampPostFormat { stamp1 = stamp1, stamp2 = stamp2, stamp3 = stamp3, stamp4 = stamp4, char_id = charID.Length > 0 ? charID : GetMainCharacterID() },
        }));
}
