/*
 * Runs a coroutine given by a scene after sounds, cards, voices, jingles and the yaku announcement
 * have loaded. Start sets up the game states and the rules first, then loads one thing after the
 * other, and calls play last.
 */
using Zuvanta.Bridge;
using Zuvanta.Engine;
using Zuvanta.Match;
using Zuvanta.Api;
using Zuvanta.Platform;
using Zuvanta.Table;

namespace Zuvanta.Scenes.TableScenes;

/// <summary>Loads what announcements need and then plays what a scene wants to show.</summary>
public sealed class AnnouncementPlayer(Func<IEnumerator<Wait>> play) : Component
{
    protected override void OnStart() => Run(Start());

    IEnumerator<Wait> Start()
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        GlobalStates.think.Init(Think.RuleType.Koikoi, 1);
        GlobalStates.think.GetStatus();
        yield return Wait.For(Zuvanta.Framework.CommonSE.LoadInstanceCoroutine(this));
        yield return Wait.For(CardManager.InitCourutine(this));
        yield return Wait.For(CardManager.GetInstance()!.LoadCardImageCoroutine());
        // Voices, jingle and yaku announcement are left out where the scene has no such object, so
        // a scene need not contain them all.
        for (int seat = 0; seat < GameKoikoi2.PLAYER_MAX; seat++)
            if (GameVoice.OfSeat(seat) is { } voice) yield return Wait.For(voice.LoadCoroutine(seat));
        if (GameJingle.GetInstance() is { } jingle) yield return Wait.For(jingle.LoadCoroutine());
        if (YakuAnime2.GetInstance() is { } yaku) yield return Wait.For(yaku.LoadCoroutine());
        yield return Wait.For(play());
    }
}
