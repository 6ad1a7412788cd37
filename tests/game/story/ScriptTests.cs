/*
 * Plays scripts of a few lines in the real story scene and checks what they leave behind:
 * variables, texts, names, backgrounds, music and the next scene. Play adds the script to a static
 * list, points the story state at its number and loads the scene, where the registered catalogue
 * entry hands the text back. From then on the test drives the stage with taps and waits, and reads
 * the result through Script and Value. Variables double as signposts: a script sets one after the
 * step in question, and the test waits for that value before it looks. Script may be used only
 * after Play, which returns once the scene is in its main mode.
 */
namespace Zuvanta.Tests.Story;

/// <summary>Plays short scripts on the stage of the stories.</summary>
public sealed class ScriptTests : GameStage
{
    /// <summary>
    /// Scripts are only added, never removed or changed, because the position of each is its story
    /// number. The first one played is test0, the next test1, so no address ever stands for two
    /// different texts.
    /// </summary>
    static readonly List<string> scripts = [];

    static StoryScriptManager Script => StoryScriptManager.GetInstance()!;

    /// <summary>
    /// The list is looked up when an address is loaded, not when it is registered, so one
    /// registration serves scripts that are added later. StoryData/test3 gives the number 3 and
    /// thus scripts[3].
    /// </summary>
    static ScriptTests() => Catalogue.Register("StoryData/test{number}", static values => scripts[int.Parse(values["number"])]);

    /// <summary>
    /// A variable that was not set since the state was cleared reads as 0, so an expected 0 also
    /// means that a command changed nothing.
    /// </summary>
    static int Value(string name) => GlobalStates.gameStoryState.GetVariableValue(name);

    /// <summary>
    /// Without a jump the expected number is the value of a after the command: 7.5 is no whole
    /// number and leaves 0, as do a name in capitals and a line behind #, while a wide space in
    /// front does no harm. With a jump, 0 means that it was taken and 1 that it was not. As b is
    /// unset, 1 =&lt; 0 fails and gives 1, 0 &lt; 1 holds and gives 0, and the unknown operator ~
    /// does not jump.
    /// </summary>
    [Theory]
    [InlineData("""{"api": "var", "name": "a", "value": 7}""", 7)]
    [InlineData("""{"api": "var", "name": "a", "value": 7.5}""", 0)]
    [InlineData("""{"api": "var_add", "name": "a", "add": -2}""", -2)]
    [InlineData("""{"api": "VAR", "name": "a", "value": 7}""", 0)]
    [InlineData("""# {"api": "var", "name": "a", "value": 7}""", 0)]
    [InlineData("""　{"api": "var", "name": "a", "value": 7}""", 7)]
    [InlineData("""{"api": "if", "value1": 1, "operator": "=<", "value2": "b", "goto": "past"}""", 1)]
    [InlineData("""{"api": "if", "value1": "b", "operator": "<", "value2": 1, "goto": "past"}""", 0)]
    [InlineData("""{"api": "goto", "name": "past"}""", 0)]
    [InlineData("""{"api": "if", "value1": 1, "operator": "~", "value2": 1, "goto": "past"}""", 1)]
    [InlineData("""{"api": "var", "name": "\ud83d", "value": 7}""", 0)]
    public void Commands_change_variables_and_jump(string command, int expected)
    {
        // A command that may jump is followed by one that sets a to 1, which the jump passes over.
        // Other commands get an empty line there, since the extra command would overwrite the
        // value under test.
        bool jumps = command.Contains("goto", StringComparison.Ordinal);
        // The label past stands here twice, and the variable past is set between the two. A jump
        // to the second label would miss that line and the wait below would fail, so the first
        // label has to win.
        Play($$"""
            {{command}}
            {{(jumps ? """{"api": "var", "name": "a", "value": 1}""" : "")}}
            {"api": "label", "name": "past"}
            {"api": "var", "name": "past", "value": 1}
            {"api": "label", "name": "past"}
            """);
        // Reaching this value also proves that the script survived the command, even one that it
        // could not carry out.
        Assert.True(driver.WaitUntil(() => Value("past") == 1));
        Assert.Equal(expected, Value("a"));
    }

    [Fact]
    public void A_circle_without_a_wait_leaves_the_game_alive()
    {
        // This script never ends and never waits, so the manager itself has to give the frame back
        // now and then. If it did not, the test would hang instead of failing. A value above 1
        // shows that the circle was run through more than once.
        Play("""
            {"api": "label", "name": "again"}
            {"api": "var_add", "name": "a", "add": 1}
            {"api": "goto", "name": "again"}
            """);
        driver.Wait(0.1f);
        Assert.True(Value("a") > 1);
    }

    [Fact]
    public void A_message_waits_for_two_taps_and_the_menu_leaves()
    {
        Play("""
            {"api": "message_show"}
            {"api": "message", "chara_name": "こま"}
            はい。
            いいえ。
            {"api": "message_end"}
            {"api": "var", "name": "a", "value": 1}
            {"api": "message"}
            もう一度。
            {"api": "message_end"}
            """);
        var text = Script.textMessage;
        // The lines between message and message_end become one text, joined by a line feed and
        // without one at the end.
        Assert.True(driver.WaitUntil(() => text.Text == "はい。\nいいえ。"));
        Assert.Equal("こま", Script.textCharaName.Text);
        driver.Tap("screen");
        // The first tap does not leave the message yet, so the command behind message_end must not
        // have run.
        Assert.Equal(0, Value("a"));
        driver.Tap("screen");
        Assert.True(driver.WaitUntil(() => text.Text == "もう一度。"));
        Assert.Equal(1, Value("a"));

        driver.Tap("menuButton");
        driver.Wait(0.3f);
        driver.Tap(StoryMenuSelect.EndButton);
        // The pattern holds in two cases: the scene is already gone and the instance is null, or
        // it is still there in mode End. Any other mode keeps the wait going.
        Assert.True(driver.WaitUntil(static () => GameStory.GetInstance() is not { activeMode: not GameStory.Mode.End }));
        // Play set this to false, and leaving through the menu must not turn it into a story that
        // was read.
        Assert.False(StoryMenuController.info.clear);
    }

    [Fact]
    public void Only_a_name_that_is_told_stands_beside_a_message()
    {
        // The five messages cover a name with a speaker, a speaker without a name, a name without
        // a speaker, and neither. The nameless ones follow named ones, so a name that was wrongly
        // kept would show up.
        Play("""
            {"api": "message_show"}
            {"api": "message", "chara_name": "？？？", "active": "koma"}
            いち。
            {"api": "message_end"}
            {"api": "message", "chara_name": "ねね", "active": "nene"}
            に。
            {"api": "message_end"}
            {"api": "message", "active": "koma"}
            さん。
            {"api": "message_end"}
            {"api": "message", "chara_name": "ねね"}
            よん。
            {"api": "message_end"}
            {"api": "message"}
            ご。
            {"api": "message_end"}
            """);
        // NameBeside moves the story on while it looks for its text, so the texts have to be asked
        // for in the order of the script.
        Assert.Equal(["？？？", "ねね", "", "ねね", ""], ((string[])["いち。", "に。", "さん。", "よん。", "ご。"]).Select(NameBeside));
    }

    /// <summary>Goes on to a text, and tells the name that is shown with it.</summary>
    string NameBeside(string text)
    {
        Assert.True(driver.WaitUntil(() =>
        {
            // A new tap is fed only when the one before has been used up. Taps that pile up would
            // carry the story past the wanted text.
            if (Script.textMessage.Text != text && Input.Feed.IsEmpty) Input.Feed.Tap(Stage.WorldToScreen(Driver.Find("screen")!.Rect.WorldPosition));
            return Script.textMessage.Text == text;
        }));
        // Whether the name area can be seen decides, not what the label holds, so a hidden area
        // counts as no name.
        return Script.nameArea.Alpha > 0 ? Script.textCharaName.Text : "";
    }

    [Fact]
    public void Skipping_stops_at_a_question_and_its_answer_counts()
    {
        Play("""
            {"api": "message_show"}
            {"api": "message"}
            いち。
            {"api": "message_end"}
            {"api": "message"}
            に。
            {"api": "message_end"}
            {"api": "select", "var": "a"}
            {"api": "select_item", "caption": "はい", "value": 3}
            {"api": "select_item", "caption": "いいえ", "value": 4}
            {"api": "select_show"}
            {"api": "var", "name": "past", "value": 1}
            {"api": "select", "var": "b"}
            {"api": "select_show"}
            {"api": "end"}
            """);
        driver.Tap("fastButton");
        // The limit of two seconds makes sure that the messages were really skipped, as nobody
        // taps them here.
        Assert.True(driver.WaitUntil(static () => StorySelect.GetInstance() is { activeMode: StorySelect.Mode.Wait }, 2));
        Assert.Equal(StoryScriptManager.PlayModeState.Normal, Script.PlayMode);
        // Answers are numbered from 0, so two items give answer0 and answer1, and answer2 must not
        // exist.
        Assert.Null(Driver.Find("answer2"));
        // The question has no text of its own and takes that of the last message, even when it was
        // skipped.
        Assert.Equal("に。", StorySelect.GetInstance()!.question.Text);
        // This is the second item, whose value 4 goes into the variable that select named.
        driver.Tap("answer1");
        Assert.True(driver.WaitUntil(static () => Value("past") == 1));
        Assert.Equal(4, Value("a"));
        // A question without answers closes by itself.
        Assert.True(driver.WaitUntil(static () => StoryMenuController.info.clear));
    }

    [Fact]
    public void A_place_that_is_missing_leaves_the_old_one()
    {
        // The short wait lets the test look at the first background before the second command
        // runs. The long one at the end keeps the scene from closing while the children are
        // compared.
        Play("""
            {"api": "bg", "screen_id": "60050001"}
            {"api": "var", "name": "a", "value": 1}
            {"api": "wait", "time": 0.1}
            {"api": "bg", "screen_id": "60059999"}
            {"api": "var", "name": "a", "value": 2}
            {"api": "wait", "time": 9}
            """);
        Assert.True(driver.WaitUntil(static () => Value("a") == 1));
        var ground = Assert.Single(Script.bgParent.Children);
        // The script has to get past the missing background and not stop at it.
        Assert.True(driver.WaitUntil(static () => Value("a") == 2));
        // The very same object has to be left, neither replaced nor joined by an empty one.
        Assert.Equal([ground], Script.bgParent.Children);
    }

    [Fact]
    public void What_is_said_in_the_dark_can_be_read()
    {
        Play("""
            {"api": "front_color"}
            {"api": "message_show"}
            {"api": "message"}
            だれ？
            {"api": "message_end"}
            {"api": "wait", "time": 9}
            """);
        var words = Driver.Find("words")!.Get<Group>()!;
        // The switch goes on when the message waits for its tap, so the words are looked at only
        // once they are complete.
        Assert.True(driver.WaitUntil(static () => Script.waitAnime.GetSwitch("Play")));
        Assert.Equal(1, words.Alpha);
        driver.Tap("screen");
        // The wait of nine seconds still runs here, so the words vanish because the message was
        // left and not because the scene closed.
        Assert.True(driver.WaitUntil(() => words.Alpha == 0));
    }

    [Fact]
    public void Music_may_follow_at_once_on_music_that_stops()
    {
        // The second piece starts while the first is still fading out for 0.2 seconds. A fade that
        // went on afterwards would pull down the volume of the new piece or stop it.
        Play("""
            {"api": "bgm", "bgm_id": "39970004", "volume": 1}
            {"api": "wait", "time": 0.5}
            {"api": "bgm_stop", "time": 0.2}
            {"api": "bgm", "bgm_id": "39970020", "volume": 0.5}
            {"api": "wait", "time": 9}
            """);
        // This is well past the wait of 0.5 and the fade of 0.2 seconds, so volume and clip have
        // settled.
        driver.Wait(2.5f);
        Assert.Equal("BGM/39970020", Catalogue.AddressOf(BGM.instance!.audioSource.Clip!));
        Assert.Equal(0.5f, BGM.instance.audioSource.Volume, 3);
    }

    [Fact]
    public void After_a_match_the_story_goes_on_behind_it()
    {
        Play("""
            {"api": "var", "name": "a", "value": 5}
            {"api": "koikoi", "battle_no": 2}
            {"api": "var_add", "name": "a", "add": 1}
            {"api": "end", "clear_flag": false}
            """);
        Assert.True(driver.WaitUntil(static () => GameStory.GetInstance() is { nextScene: "GameKoikoi" }));
        Assert.Equal(($"test{scripts.Count - 1}", 2, GameStates2.GameMode.StoryBattle), (GlobalStates.gameStates.story_id, GlobalStates.gameStates.story_battle_no, GlobalStates.gameStates.gameMode));
        Assert.Equal(2, GlobalStates.gameStoryState.storyReturnPos);
        Assert.Equal(5, Value("a"));
    }

    /// <summary>Opens the scene of the stories with a script in place of a story's.</summary>
    void Play(string text)
    {
        // The script must be in the list before the scene loads, since loading looks it up by its
        // number.
        scripts.Add(text);
        // This flag is static and would otherwise still carry the result of an earlier test.
        StoryMenuController.info.clear = false;
        GlobalStates.gameStoryState.Clear();
        GlobalStates.gameStoryState.storyID = $"test{scripts.Count - 1}";
        Stage.LoadScene("GameStory");
        Assert.True(driver.WaitUntil(static () => GameStory.GetInstance() is { activeMode: GameStory.Mode.Main }));
    }
}
