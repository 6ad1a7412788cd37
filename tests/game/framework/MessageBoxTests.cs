/*
 * Follows a MsgBox3 from its showing to its end: when it takes presses, what it shows, how it
 * sounds and what it keeps from the scene below. Open makes a box whose listener adds each answer
 * to results, so a test can see both the chosen button and that it came only once. For sounds the
 * class is itself a listener, and notes the last clip begun while Mixer.Listener points to it.
 * Waits are often counted in frames of 1/60 s, as the tests look at moments just before and after
 * a change.
 */
namespace Zuvanta.Tests;

public sealed class MessageBoxTests : GameStage, ISoundListener
{
    readonly List<int> results = [];

    SoundClip? heard;

    void ISoundListener.Begin(SoundSource source, SoundClip clip) => heard = clip;

    void ISoundListener.Hear(SoundSource source, SoundClip clip, ReadOnlySpan<float> block) { }

    [Fact]
    public void It_takes_presses_after_its_opening_and_answers_once_when_it_has_closed()
    {
        var box = Open(MsgBoxType.NonTitle_2Buttons);
        Assert.Null(Driver.Find("button1"));
        driver.Frame();
        // Opening takes 1/6 s, which is 10 frames. One frame and then 10 - 3 = 7 more leave the
        // box just short of that, so the first tap must do nothing.
        driver.Wait(1 / 6f - 3 * Frame);
        driver.Tap("button1");
        Assert.True(box.IsShow);
        driver.Wait(2 * Frame);

        driver.Tap("button1");
        Assert.False(box.IsShow);
        // The box is already closing with answer 1. Another call to hide it must neither add an
        // answer nor replace that one.
        box.Hide(0);
        // Closing also takes about 10 frames. After 8 the listener must not have been called, and
        // after 4 more it has been, with the box gone.
        driver.Wait(1 / 6f - 2 * Frame);
        Assert.Empty(results);
        driver.Wait(4 * Frame);
        Assert.Equal([1], results);
        Assert.False(box.Exists());
    }

    [Theory]
    [InlineData(MsgBoxType.NonTitle_0Button, 0, false)]
    [InlineData(MsgBoxType.NonTitle_1Button, 1, false)]
    [InlineData(MsgBoxType.NonTitle_2Buttons, 2, false)]
    [InlineData(MsgBoxType.Title_0Button, 0, true)]
    [InlineData(MsgBoxType.Title_1Button, 1, true)]
    [InlineData(MsgBoxType.Title_2Buttons, 2, true)]
    public void Each_type_shows_its_texts_and_buttons(MsgBoxType type, int buttons, bool isTitled)
    {
        var box = Open(type);
        box.SetTitleText("題");
        // No type has a button 5, so this checks that an index out of range is ignored. The title
        // set above is likewise ignored by types without one.
        box.SetButtonText(5, "none", MsgBoxSEType.ok);
        driver.Wait(0.5f);
        Assert.Equal(buttons, box.buttons.Length);
        Assert.All(box.buttons, static button => Assert.True(Driver.IsReachable(button.Object)));
        Assert.Equal(isTitled ? "題" : null, box.textTitle?.Text);
        // The longest notice must not push them off the screen.
        box.SetText(new string('文', 2000));
        driver.Wait(0.1f);
        Assert.All(box.buttons, static button => Assert.True(Driver.IsReachable(button.Object)));
    }

    [Theory]
    [InlineData(MsgBoxSEType.ok, true)]
    [InlineData(MsgBoxSEType.cancel, true)]
    [InlineData(MsgBoxSEType.None, false)]
    public void Its_buttons_sound_as_they_were_told(MsgBoxSEType type, bool isHeard)
    {
        // The sounds of the buttons are played by this one shared object, so it has to exist
        // before a button is pressed.
        Finish(MsgBoxAudio.LoadInstanceCoroutine());
        Open(MsgBoxType.NonTitle_1Button).SetButtonText(0, "閉じる", type);
        driver.Wait(0.5f);
        driver.Tap("button0");
        Assert.Equal(isHeard, MsgBoxAudio.GetInstance()!.Get<SoundSource>()!.IsPlaying);
    }

    [Theory]
    [InlineData(true, "SE/39990007")]
    [InlineData(false, "SE/39990001")]
    public void A_mere_note_is_heard_to_close(bool isNote, string sound)
    {
        Finish(MsgBoxAudio.LoadInstanceCoroutine());
        _ = isNote ? MsgBox3.Note("本文") : MsgBox3.Open("", "本文", ["OK"]);
        driver.Wait(0.5f);
        // Listening starts only now, so that nothing heard before the tap is taken for the closing
        // sound. The listener is static and has to be taken away again after the tap.
        Mixer.Listener = this;
        driver.Tap("button0");
        Mixer.Listener = null;
        // By its length, as another test may have had the sounds loaded anew.
        Assert.Equal(Catalogue.LoadNow<SoundClip>(sound).Result!.Frames, heard?.Frames);
    }

    [Fact]
    public void Nothing_below_it_reacts_from_the_moment_it_is_shown()
    {
        List<string> pressed = [];
        var below = AddButton("below", pressed, -700);
        BackKeyManager.Regist(below, BackKeyManager.DELAY);
        var table = Stage.Place(new SceneObject("table") { Components = { new GameInput() } }).Get<GameInput>()!;
        driver.Wait(0.5f);
        Assert.True(table.IsActiveTarget(null));

        var box = Open(MsgBoxType.NonTitle_0Button);
        // The first round runs before any frame has passed since Show, so the block must hold at
        // once and not only when the box has opened. The back key is pressed in each round and
        // must not get to the button either.
        for (int i = 0; i < 40; i++)
        {
            Assert.False(Driver.IsReachable(below.Object));
            Assert.False(table.IsActiveTarget(null));
            GoBack();
        }
        box.Hide(0);
        Assert.True(driver.WaitUntil(() => !box.Exists()));
        Assert.Empty(pressed);

        driver.Tap("below");
        GoBack();
        // One press comes from the tap and one from the back key, for which the button was
        // registered above.
        Assert.Equal(["below", "below"], pressed);
    }

    [Fact]
    public void It_is_in_nobodys_way_before_it_is_shown_and_goes_when_its_listener_fails()
    {
        List<string> pressed = [];
        AddButton("below", pressed);
        // Created but not yet shown, the box must let the tap below through.
        var box = MsgBox3.Create_1Button()!;
        driver.Wait(0.2f);
        driver.Tap("below");
        Assert.Equal(["below"], pressed);

        string? failure = null;
        // Replaces the throwing handler of GameStage, so the listener's error is caught here and
        // the box can be seen to close in spite of it.
        Stage.ErrorHandler = (error, _) => failure = error.Message;
        box.SetOnSelectListener(static _ => throw new InvalidOperationException("broken"));
        box.Show();
        driver.Wait(0.5f);
        driver.Tap("button0");
        driver.Wait(0.5f);
        Assert.Equal("broken", failure);
        Assert.False(box.Exists());
    }

    MsgBox3 Open(MsgBoxType type)
    {
        var box = MsgBox3.CreateInstance(type)!;
        box.SetText("本文");
        box.SetOnSelectListener(results.Add);
        box.Show();
        return box;
    }
}
