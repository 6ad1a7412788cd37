/*
 * Tests the developers' scenes: the story launcher, the tool that draws all cards into one
 * picture, and the display of the deal during a match. Open loads a scene and returns it once it
 * is in main mode, so that taps are taken.
 */
using SkiaSharp;

namespace Zuvanta.Tests;

/// <summary>The scenes that only developers open.</summary>
public sealed class DeveloperSceneTests : GameStage
{
    [Theory]
    [InlineData("ButtonMain02", "61100102", false)]
    [InlineData("ButtonScriptTest", "", true)]
    public void A_button_leads_to_its_story(string button, string story, bool isLocal)
    {
        var scene = Open<StoryTest>(DebugOutCanvas.LauncherScene);
        // An earlier story is set first, so that the check sees it replaced, even by an empty one.
        GlobalStates.gameStoryState.storyID = "61100101";
        driver.Tap(button);
        Assert.Equal((DeveloperScene.Mode.Out, story, isLocal), (scene.activeMode, GlobalStates.gameStoryState.storyID, GlobalStates.gameStoryState.IsLocalDebug));
    }

    [Fact]
    public void A_button_without_a_story_only_clears_the_last_one()
    {
        var scene = Open<StoryTest>(DebugOutCanvas.LauncherScene);
        GlobalStates.gameStoryState.storyID = "61100101";
        scene.OnButtonClick(new("ButtonMain99"));
        Assert.Equal((DeveloperScene.Mode.Main, ""), (scene.activeMode, GlobalStates.gameStoryState.storyID));
    }

    [Theory]
    [InlineData(0, 0, 1173, "62000010")]
    [InlineData(14, 3598, 1173, "62000042")]
    [InlineData(15, 0, 782, "62000043")]
    [InlineData(47, 514, 0, "62000123")]
    public void Each_card_has_its_place_in_the_large_picture(int index, int x, int y, string address)
    {
        // Fifteen cards fill a row from the bottom up, in steps of 257 and 391. Index 47 is 3 rows
        // and 2 places on, so x is 514 and y is 0.
        Assert.Equal(SKRectI.Create(x, y, 256, 390), FudaCreateTest.GetFudaRect(index));
        Assert.Equal(address, FudaCreateTest.AddressOf(index));
    }

    [Fact]
    public void All_cards_fit_into_one_picture()
    {
        var scene = Open<FudaCreateTest>(FudaCreateTest.SceneName);
        driver.Tap("ButtonCreate");
        // The tap has already begun a picture, so a second start is refused.
        Assert.False(scene.CraateFudaTest());
        Assert.True(driver.WaitUntil(() => scene.dispTex != null));
        Assert.StartsWith("Time: ", scene.outputText.Text);
        // The last card lies in the lowest row, and beside it there is nothing.
        using var picture = SKBitmap.FromImage(scene.dispTex!.Image);
        // Skia counts from the top, so half a card above the lower edge is 4096 - 195. Card 47
        // covers x from 514 to 770; 642 is its middle, and 914 lies beside it.
        Assert.Equal((byte)255, picture.GetPixel(514 + 128, 4096 - 195).Alpha);
        Assert.Equal((byte)0, picture.GetPixel(514 + 400, 4096 - 195).Alpha);
        // The frame's half transparent edge has replaced the card below it.
        Assert.Contains(Enumerable.Range(514 + 4, 16), x => picture.GetPixel(x, 4096 - 195).Alpha is > 0 and < 255);
    }

    [Fact]
    public void A_match_tells_developers_which_deal_it_is()
    {
        OutGameAPIDataManager.isTestSvr = GlobalStates.isDebugDisp = true;
        QuickMatch.Practise(0);
        bool isTold = driver.WaitUntil(static () => DebugOutCanvas.GetInstance() is { allParent.IsActive: true, debugOutText.Text.Length: > 0 });
        // Both switches are static, so they are turned off before the check; a failure would
        // otherwise leave them on for later tests.
        OutGameAPIDataManager.isTestSvr = GlobalStates.isDebugDisp = false;
        Assert.True(isTold);
    }

    T Open<T>(string scene) where T : DeveloperScene
    {
        Stage.LoadScene(scene);
        Assert.True(driver.WaitUntil(static () => Stage.Find<T>() is { activeMode: DeveloperScene.Mode.Main }));
        return Stage.Find<T>()!;
    }
}
