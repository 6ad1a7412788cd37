/*
 * Plays the game from the first start to the second as a new player would, and saves pictures on
 * the way. Road prepares the house and, once its scene starts, Begin opens the local server,
 * places a Walker and reboots to the title. The Walker's coroutine then goes through the screens
 * in a fixed order. It is built from See, which waits for an object and takes a picture, Tap,
 * which waits until an object can be pressed, and PassTo, which clears away whatever covers a
 * button. These waits have no time limit, so a screen that doesn't come holds up the walk at that
 * step.
 */
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Scenes.ShellScenes;

namespace Zuvanta.Scenes.StartupScenes;

public static class RoadScenes
{
    [TestScene("road", "a new player's whole way: title, name, girl, rules, home, a match and home again, then the next start; with --shots a picture of each")]
    public static SceneObject Road()
    {
        House.MoveIn();
        return new("start") { Components = { new AtStart(Begin) } };
    }

    static void Begin()
    {
        // Stays true for the whole walk; the last step of Walk sets it back to false.
        Shots.IsLedByScene = true;
        // Blocks until the link is open, so that the title doesn't start before its server.
        ServerLink.Open(LocalServer.Start).Wait();
        // Placed under Stage.Persistent because the walk goes on through several changes of scene,
        // two reboots among them.
        Stage.Place(new("walker") { Components = { new Walker() } }, Stage.Persistent);
        TitleScene.RebootScene();
    }

    /// <summary>Does what a player does who has never been here.</summary>
    sealed class Walker : Component
    {
        protected override void OnStart() => Run(Walk());

        IEnumerator<Wait> Walk()
        {
            yield return Wait.For(See("CautionObject", "caution", 1));
            yield return Wait.For(See("Title_tap", "title", 1.5f));
            yield return Wait.For(Tap("Title_tap"));
            yield return Wait.For(See("button0", "begin-anew", 0.5f));
            yield return Wait.For(Tap("button0"));

            yield return Wait.For(See("nameInput", "name-empty", 1));
            Input.Feed.Type("さくや");
            yield return Wait.For(See("nameInput", "name", 0.3f));
            yield return Wait.For(Tap("name_button_confirm"));
            yield return Wait.For(See("selector_011", "girl-first", 1.5f));
            // The dog last: she is chosen.
            foreach (int girl in (int[])[2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 11])
            {
                // Object names have three digits and picture names two: girl 2 is "selector_002"
                // and "girl-02".
                yield return Wait.For(Tap($"selector_{girl:D3}"));
                yield return Wait.For(See("CharacterArea", $"girl-{girl:D2}", 1.2f));
            }
            yield return Wait.For(Tap("choice_button_confirm"));
            yield return Wait.For(See("button1", "girl-sure", 0.5f));
            yield return Wait.For(Tap("button1"));
            yield return Wait.For(See("cutin", "girl-chosen", 1));
            yield return Wait.For(See("button1", "rules-offered", 0.5f));
            yield return Wait.For(Tap("button1"));
            yield return Wait.Until(static () => Driver.Find("RuleFilm") != null);
            // The film is looked for before each wait of four seconds, so the last picture can be
            // taken after it has ended: a film of 10 s gives pictures at 4, 8 and 12 s.
            for (int i = 1; Driver.Find("RuleFilm") != null; i++)
            {
                yield return Wait.Seconds(4);
                Shots.Save($"film-{i:D2}");
            }

            yield return Wait.For(PassTo("home_button_battle", "home"));
            yield return Wait.For(Tap("home_button_battle"));
            yield return Wait.For(PassTo("practice0", "battle"));
            yield return Wait.For(Tap("practice0"));
            // The match has to be there and set up before the pictures start; the pattern is also
            // false while there is no instance.
            yield return Wait.Until(static () => GameKoikoi2.GetInstance() is { IsInit: true });
            for (int i = 1; i <= 6; i++)
            {
                yield return Wait.Seconds(3);
                Shots.Save($"match-{i}");
            }
            // From here the match plays itself. Until now nobody has moved, so the six pictures
            // before show the deal and the waiting table.
            Stage.Place(new("player") { Components = { new AutoPlayer { Hesitation = 0.3f } } }, Stage.Persistent);
            yield return Wait.Seconds(30);
            Shots.Save("match-later");
            GameKoikoi2.GetInstance()!.SceneBack();
            // SceneBack doesn't end the match at once for this coroutine; the menu must be back,
            // with "battle" as its last panel, before the next picture.
            yield return Wait.Until(static () => SceneMenuButtonsController.instance is { lastPanel: "battle" });
            yield return Wait.For(See("bar_home", "battle-again", 2));
            TitleScene.RebootScene();
            yield return Wait.For(See("CautionObject", "caution-again", 0.5f));
            yield return Wait.For(Tap("CautionObject"));
            // Five pages, saved as "prologue-1" to "prologue-5"; the first is given 2 s and each
            // later one 3.8 s after it is found.
            for (int page = 0; page < 5; page++) yield return Wait.For(See($"page{page}", $"prologue-{page + 1}", page == 0 ? 2 : 3.8f));
            yield return Wait.For(See("Title_tap", "title-again", 1));
            yield return Wait.For(Tap("Title_tap"));
            yield return Wait.For(PassTo("home_button_battle", "home-again"));
            Shots.IsLedByScene = false;
        }

        /// <summary>Reads and closes whatever comes before a button can be pressed.</summary>
        static IEnumerator<Wait> PassTo(string button, string picture)
        {
            // The order counts: if several can be reached, the first in this list is pressed.
            string[] ways = ["MainCover", "button_close", "button_right"];
            int step = 0;
            yield return Wait.Until(static () => SceneMenuButtonsController.instance != null);
            while (!IsReachable(button))
            {
                // FirstOrDefault gives null when none of the ways can be reached; then the loop
                // just waits a frame and looks again.
                if (ways.FirstOrDefault(IsReachable) is { } way)
                {
                    yield return Wait.Seconds(2.5f);
                    Shots.Save($"{picture}-before-{++step}");
                    // Checked a second time, as the thing may have gone during the 2.5 s wait. The
                    // picture is saved either way, numbered from 1, such as "home-before-1".
                    if (IsReachable(way)) Input.Feed.Tap(Stage.WorldToScreen(Driver.Find(way)!.Rect.WorldPosition));
                    yield return Wait.Seconds(0.5f);
                }
                yield return Wait.Frame;
            }
            yield return Wait.Seconds(2);
            Shots.Save(picture);
        }

        /// <summary>
        /// Waits for the object to exist, not to be pressable, then lets it settle for the given
        /// seconds before the picture.
        /// </summary>
        static IEnumerator<Wait> See(string name, string picture, float seconds)
        {
            yield return Wait.Until(() => Driver.Find(name) != null);
            yield return Wait.Seconds(seconds);
            Shots.Save(picture);
        }

        /// <summary>
        /// Presses the object's position on the screen through the input feed, as a pointer would.
        /// The short wait afterwards gives the tap time to act before the next step looks at the
        /// stage.
        /// </summary>
        static IEnumerator<Wait> Tap(string name)
        {
            yield return Wait.Until(() => IsReachable(name));
            Input.Feed.Tap(Stage.WorldToScreen(Driver.Find(name)!.Rect.WorldPosition));
            yield return Wait.Seconds(0.1f);
        }

        /// <summary>
        /// False also for an object that doesn't exist, so callers can ask about things that may
        /// not have come yet.
        /// </summary>
        static bool IsReachable(string name) => Driver.Find(name) is { } found && Driver.IsReachable(found);
    }
}
