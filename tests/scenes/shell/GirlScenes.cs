/*
 * Shows the girls' room: as a new player finds it, as a tour that presses its buttons, and with
 * many girls and presents. The first two go straight to the room through House.At. The third
 * starts at home, where a Giver waits for the house, clears away what lies over it, asks the
 * server for gifts and then changes to the room itself.
 */
namespace Zuvanta.Scenes.ShellScenes;

public static class GirlScenes
{
    [TestScene("girls", "the girls' room as a new player finds it, with a server of its own")]
    public static SceneObject Room() => House.At("sorrin");

    /// <summary>What is pressed after each other, and how long it takes to show.</summary>
    static readonly (string Button, float Seconds)[] tour =
    [
        ("Sorrin_Button_View/button", 1.5f), ("FullCharacterViewPanel", 1), ("Sorrin_Button_Voice/button", 1), ("inGameButton", 0.8f), ("main_button_close", 0.6f), ("Sorrin_Button_Reward/button", 1), ("main_button_close", 0.6f),
        ("tab_staging", 1.5f), ("main_button_help", 1), ("main_button_close", 0.6f), ("button_allEffects", 1), ("main_button_close", 0.6f),
        ("StagingRow_1070/EffectSubPanelSelectionIcons/VoiceButton", 1), ("main_button_cancel", 0.6f), ("StagingRow_1070/EffectSubPanelSelectionIcons/BGButton", 1), ("main_button_cancel", 0.6f), ("StagingRow_1070/main_button_play", 8),
        ("tab_profile", 3.5f), ("tab_outfit", 1.5f), ("tab_present", 1.5f),
        ("present1Area/GatyaIcon", 0.4f), ("present1Area/GatyaIcon", 0.4f), ("present1Area/GatyaIcon", 0.4f), ("present1Area/GatyaIcon", 14), ("main_button_close", 1),
    ];

    /// <summary>
    /// Tour.Start marks the pictures as led by the scene while the scene is being built, and the
    /// walk gives that up after its last step.
    /// </summary>
    [TestScene("girls-tour", "opens every page and window of the girls' room; with --shots it saves a picture of each")]
    public static SceneObject Visit() => House.At("sorrin", Tour.Start("girls", tour));

    [TestScene("girls-later", "the same with many girls, outfits and presents, and one girl just before her first limit")]
    public static SceneObject Later()
    {
        // House.At comes first because it chooses the data folder into which TakeDeveloperRequests
        // writes. The server starts only with the visitor's OnStart, so it still finds the
        // settings file.
        var start = House.At("home");
        House.TakeDeveloperRequests();
        // The giver is placed on the persistent stage because the visitor changes the scene to
        // sign in, and the giver has to go on working after that.
        start.Add(new AtStart(static () => Stage.Place(new("giver") { Components = { new Giver() } }, Stage.Persistent)));
        return start;
    }

    /// <summary>Makes the player rich as soon as he has come home, and leads to the room.</summary>
    sealed class Giver : Component
    {
        /// <summary>
        /// The level goes to PostDevelop for the girl chosen last; the other number is how many of
        /// each of the ten presents are given.
        /// </summary>
        const int Level = 39, Presents = 30;

        static readonly string[] outfits = ["10010012", "10030011", "10030012", "10030013", "10040011", "10040013", "10050011", "10080011", "10080012", "10110011"];

        protected override void OnStart() => Run(Give());

        /// <summary>What closes or turns a page that lies over the house.</summary>
        static readonly string[] ways = ["MainCover", "button_close", "button_right", "button0"];

        static IEnumerator<Wait> Give()
        {
            // The guide of House also works towards the home panel; the gifts wait until it shows
            // and no request is open.
            yield return Wait.Until(static () => SceneMenuButtonsController.instance is { lastPanel: "home" } && OutGameAPIDataManager.instance!.RequestIDsEmpty());
            // House.At was called without anything to do on arrival, so the guide does not call
            // Tour.KnowHelp. These pages are marked as shown here instead.
            foreach (string help in (string[])["100002", "100003", "100004", "100026"]) SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp[help] = int.MaxValue;
            // For the home panel the guide leaves the login bonus in place, so pages may cover the
            // house. Until the battle button can be reached, each turn waits a tenth of a second
            // and taps the first entry of ways that is reachable. If none is, it just looks again.
            while (Driver.Find("home_button_battle") is not { } table || !Driver.IsReachable(table))
            {
                yield return Wait.Seconds(0.1f);
                if (ways.Select(Driver.Find).FirstOrDefault(static way => way != null && Driver.IsReachable(way)) is { } found) Input.Feed.Tap(Stage.WorldToScreen(found.Rect.WorldMiddle));
            }
            var client = OutGameAPIDataManager.instance!;
            foreach (string outfit in outfits) yield return Wait.For(client.Ask<OutGameAPIDataManager.AddVariationResponseFormat>(status => client.PostAddVariation(outfit, status)));
            for (int item = 1; item <= 5; item++)
            {
                // The variable of a for loop is shared by all lambdas made in it; this copy gives
                // each request the number of its own turn.
                int number = item;
                yield return Wait.For(client.Ask<OutGameAPIDataManager.AddItemResponseJSON>(status => client.PostAddItem($"2001000{number}", Presents, status)));
                yield return Wait.For(client.Ask<OutGameAPIDataManager.AddItemResponseJSON>(status => client.PostAddItem($"2001003{number}", Presents, status)));
            }
            // This outfit is among those added above, so the change has to follow them, and the
            // level is sent after it.
            yield return Wait.For(client.Ask<OutGameAPIDataManager.UserDataJSONFormatChild>(status => client.PostCharacterChange("10030012", status)));
            yield return Wait.For(client.Ask<int>(status => client.PostDevelop(Level, status)));
            // Fetches the user data again after all gifts, before the room is opened.
            yield return Wait.For(client.Ask<OutGameAPIDataManager.UserDataJSONFormatChild>(client.GetUserData));
            SceneMenuButtonsController.instance!.ChangePanel("sorrin");
        }
    }
}
