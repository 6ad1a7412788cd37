/*
 * Sets the login days and the date of the last request for a review, and tells from a moved date
 * whether AppReview asked again.
 */
namespace Zuvanta.Tests;

public sealed class ReviewTests : GameStage, IDisposable
{
    readonly LocalFiles files = new();

    public void Dispose() => files.Dispose();

    [Theory]
    [InlineData(1, 60, false)]
    [InlineData(2, 60, true)]
    [InlineData(2, 20, false)]
    public void Players_are_asked_from_the_second_day_on_and_once_a_month(int loginDays, int daysAgo, bool isAsked)
    {
        var player = new OutGameAPIDataManager.AuthorizedUserDataJSONFormat { user_data = { login_days = loginDays } };
        Stage.Place(new SceneObject("api") { Components = { new OutGameAPIDataManager { userDataFromServer = player } } });
        var review = SettingsSaveDataManager.LoadLocalSaveData().appReviewData;
        // DateTime is a value, so last keeps the old date when the request changes the one in
        // review.
        var last = review.lastDateTime = OutGameAPIDataManager.UtcNow.AddDays(-daysAgo);
        AppReview.request();
        Assert.Equal(isAsked, review.lastDateTime > last);
        // Without a settings file nothing was saved, which counts as not asked.
        Assert.Equal(isAsked, File.Exists(files.Settings) && files.Restart().appReviewData.lastDateTime > last);
    }
}
