namespace Zuvanta.Api;

/// <summary>Asks for a review of the game, now and then.</summary>
public static partial class AppReview
{
    /// <summary>Somebody who has only tried the game isn't asked yet.</summary>
    const int LeastLoginDays = 2;

    /// <summary>Asks at most once a month. No store stands behind this game yet, so that only the time is noted.</summary>
    public static void request()
    {
        if (OutGameAPIDataManager.instance?.userDataFromServer?.user_data is not { login_days: >= LeastLoginDays }) return;
        var review = SettingsSaveDataManager.LoadLocalSaveData().appReviewData;
        var now = OutGameAPIDataManager.UtcNow;
        if (now < review.lastDateTime.AddMonths(1)) return;
        review.lastDateTime = now;
        SettingsSaveDataManager.SaveLocalSaveData();
    }

    /// <summary>A part of the player's local settings.</summary>
    public sealed class Data
    {
        /// <summary>When the player was last asked.</summary>
        public DateTime lastDateTime;
    }
}
