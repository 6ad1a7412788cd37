/*
 * Loads five prefabs and shows them in turn: the bar, the girl's entry, her thanks with hearts,
 * then the logo with a spoken line. Play drives the sequence and hands each part to Skippable,
 * which ends it early when a tap has set isSkip. The room's own girl is switched off after the bar
 * and called back just before the effect fades. Callers use start, which hands over the new level
 * and the previous one.
 */
namespace Zuvanta.Collection;

/// <summary>
/// The girl has come closer: the bar fills, she comes, thanks, and says what she thinks of it. A tap goes on to the next part,
/// except in the first second of the last one.
/// </summary>
public sealed class LevelUpEffect : ControllerBase
{
    const float BarBefore = 0.8f, BarAfter = 1.7f, ThanksSeconds = 1.5f, LogoSeconds = 2, Pause = 0.5f, LastStep = 1 / 15f;

    /// <summary>Seconds in which nobody skips by accident what has just appeared.</summary>
    const float IgnoreSeconds = 1;

    /// <summary>
    /// Same order as gid, because go uses the enum value as index; a new part needs a place in
    /// both. OnWake fills the two empty slots with the main girl's art, which has to happen before
    /// Play loads the list.
    /// </summary>
    readonly string[] filenames = ["Present/levelUp_bar", "", "", "Present/present_Effect_heart2", "JA/Main/levelUp_logo"];
    readonly SceneObject?[] gameObjects = new SceneObject?[(int)gid.Length];
    InputBlocker? inputBlocker;
    int char_level, char_level_prev;

    /// <summary>
    /// Stays set until the logo appears, so one tap during the bar passes over her entry and her
    /// thanks as well.
    /// </summary>
    bool isSkip;

    /// <summary>The closer she is, the more she smiles: 0 to 3.</summary>
    int smile;

    public static LevelUpEffect start(int char_level, int char_level_prev)
    {
        var effect = start<LevelUpEffect>();
        (effect.char_level, effect.char_level_prev) = (char_level, char_level_prev);
        return effect;
    }

    /// <summary>The lines that fit a level, and the one that belongs to a milestone if it has just been passed.</summary>
    public static string[] VoicesFor(int level, int previous) => level switch
    {
        < 1 => [],
        < 10 => ["0190", "0270"],
        < 30 => previous < 10 ? ["0290"] : ["0190", "0270", "0290"],
        < 50 => previous < 30 ? ["0310"] : ["0190", "0270", "0290", "0310"],
        < 70 => previous < 50 ? ["0300"] : ["0190", "0270", "0290", "0310", "0300"],
        _ => previous < 70 ? ["0311"] : ["0190", "0270", "0290", "0310", "0300", "0311"],
    };

    protected override void OnWake()
    {
        string girl = Client.GetFullMainCharacterID();
        for (int art = 1; art <= 2; art++) filenames[art] = $"Chara_{girl}/Skill_{girl}_0{art}";
    }

    protected override void OnStart()
    {
        inputBlocker = InputBlocker.start(false, m_root);
        Run(Play());
    }

    SceneObject go(gid id) => gameObjects[(int)id]!;

    Steps Play()
    {
        m_root!.ActiveSelf = false;
        yield return Wait.For(loadPrefabsAsync(filenames, gameObjects));
        // go relies on every slot being filled, so a single missing prefab ends the effect before
        // anything is shown.
        if (gameObjects.Contains(null))
        {
            done();
            yield break;
        }
        m_root.ActiveSelf = true;
        // Level 1 gives 0, levels 2 to 49 give 1, 50 to 79 give 2, and from 80 on it is 3.
        smile = char_level switch { <= 1 => 0, < 50 => 1, < 80 => 2, _ => 3 };
        foreach (var part in gameObjects) part!.ActiveSelf = false;
        var skipper = InputBlocker.start(false, null);
        skipper.setAction(() => isSkip = true);
        inputBlocker!.setTranslucent(true);
        try
        {
            go(gid.levelUp_bar).ActiveSelf = true;
            yield return Wait.For(Skippable(FillBar()));
            go(gid.levelUp_bar).ActiveSelf = false;
            MainTamsuCanvasController.instance?.ShowGirl(false);
            go(gid.Skill_xxxxxxxx_01).ActiveSelf = true;
            yield return Wait.For(Skippable(Enter()));
            go(gid.present_Effect_heart2).ActiveSelf = true;
            // After a skip Thank doesn't run, and it is what otherwise sets her smile.
            if (isSkip) Smile();
            yield return Wait.For(Skippable(Thank()));
            go(gid.present_Effect_heart2).ActiveSelf = false;
            go(gid.levelUp_logo).ActiveSelf = true;
            // Until this time a tap only sets isSkip to false again, so the logo can't be tapped
            // away at once.
            double ignored = Stage.Time + IgnoreSeconds;
            skipper.setAction(() => isSkip = Stage.Time > ignored);
            isSkip = false;
            yield return Wait.For(Skippable(Speak()));
        }
        finally
        {
            if (skipper.Exists()) skipper.stop();
        }
        Play(smile == 3 ? gid.Skill_xxxxxxxx_02 : gid.Skill_xxxxxxxx_01, (smile == 0 ? "Normal" : $"Smile{smile}") + "/SlideIn_end");
        MainTamsuCanvasController.instance?.ShowGirl(true, LastStep);
        yield return Wait.Seconds(LastStep);
        stopController(ref inputBlocker);
        yield return Wait.For(fadeAnimAsync(Object, -1, 0, FADE_SECONDS, done));
    }

    /// <summary>Plays a part until it ends or the player has seen enough.</summary>
    Steps Skippable(IEnumerator<Wait> part)
    {
        // A part skipped beforehand never starts, so its sounds and changes are left out too.
        if (isSkip) yield break;
        var routine = Run(part);
        yield return Wait.Until(() => isSkip || routine.IsDone);
        routine.Stop();
    }

    static Steps FillBar()
    {
        yield return Wait.Seconds(BarBefore);
        CommonSE.PlaySE(SEType.s_exp);
        yield return Wait.Seconds(BarAfter);
    }

    Steps Enter()
    {
        var entry = Play(gid.Skill_xxxxxxxx_01, "Normal/Right");
        // A null entry counts as finished, so a figure without a player doesn't hold up the
        // sequence.
        yield return Wait.Until(() => entry is not { IsCompleted: false, IsEnded: false });
    }

    Steps Thank()
    {
        CommonSE.PlaySE(SEType.s_present);
        Smile();
        yield return Wait.Seconds(ThanksSeconds);
    }

    Steps Speak()
    {
        CommonSE.PlaySE(SEType.s_levelup);
        // Level 12 after 9 gives only "0290", after 11 one of three lines; a jump from 5 to 35
        // gives only "0310". Below level 1 there is no line, and just the pause remains.
        if (VoicesFor(char_level, char_level_prev) is { Length: > 0 } voices)
        {
            yield return Wait.Seconds(LogoSeconds);
            AudioVoice.Instance.play(PresentController.PresentArea.getCharID(Client.GetFullMainCharacterID()), voices[Random.Shared.Next(voices.Length)]);
            yield return Wait.Until(static () => !AudioVoice.Instance.isPlaying);
        }
        yield return Wait.Seconds(Pause);
    }

    void Smile()
    {
        // Without a smile the first art stays as it is. Level 60 keeps that art and plays
        // "Neutral/Smile2"; level 85 swaps in the second art for "Neutral/Smile3".
        if (smile == 0) return;
        (go(gid.Skill_xxxxxxxx_01).ActiveSelf, go(gid.Skill_xxxxxxxx_02).ActiveSelf) = (smile < 3, smile == 3);
        Play(smile == 3 ? gid.Skill_xxxxxxxx_02 : gid.Skill_xxxxxxxx_01, $"Neutral/Smile{smile}");
    }

    FigureEntry? Play(gid art, string animation) => go(art).GetInChildren<FigureView>()?.Player?.SetAnimation(0, animation, false);

    enum gid { levelUp_bar, Skill_xxxxxxxx_01, Skill_xxxxxxxx_02, present_Effect_heart2, levelUp_logo, Length }
}
