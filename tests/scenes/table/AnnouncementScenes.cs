/*
 * Shows the announcements of a match, such as yaku, calls, cancelled deals and cut-ins, over a
 * dealt table. Each scene hands a coroutine to Table, which deals, loads the sounds and the yaku
 * announcement, and then starts it. Most steps use ViewStage.Until, which hands an announcement a
 * callback for its closing, so that the next one follows when it is done.
 */
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Scenes.ResultScenes;

namespace Zuvanta.Scenes.TableScenes;

public static class AnnouncementScenes
{
    /// <summary>In the order of their numbers.</summary>
    static readonly Yakus[] all = [.. Enum.GetValues<Yakus>().Where(static yaku => yaku >= 0 && yaku < Yakus.Yakus && Rule.YAKU_NAMES[(int)yaku].Length > 0)];

    [TestScene("yaku", "the announcement of all yaku, one after the other")]
    public static SceneObject AllYaku() => Table(() => Announce(all));

    [TestScene("yaku-goko", "the announcement of the greatest yaku")]
    public static SceneObject Goko() => Table(() => Announce(Yakus.Goko));

    [TestScene("yaku-art", "the greatest yaku in shining art of the player's own")]
    public static SceneObject Art() => MatchScenes.TableScenes.WithArt(Table(static () => Announce(Yakus.Goko)));

    [TestScene("yaku-kasu", "the announcement of the smallest yaku")]
    public static SceneObject Kasu() => Table(() => Announce(Yakus.Kasu));

    /// <summary>
    /// The older announcement reports its end through a callback, which is logged here. There is
    /// nothing to wait for, so an empty coroutine is returned; the work is done when Table calls
    /// the delegate.
    /// </summary>
    [TestScene("earlier-yaku", "the announcement of the earlier table")]
    public static SceneObject Earlier() => Table(static () =>
    {
        Stage.Place(EarlierAnnouncement.Build()).Get<YakuAnime>()!.Show(Yakus.Kasu, 2, Rule.GetYakuCards(Yakus.Kasu), static () => Log.Info("closed"));
        return Enumerable.Empty<Wait>().GetEnumerator();
    });

    [TestScene("calls", "koi-koi from both sides, shobu, and both messages of a cancelled deal")]
    public static SceneObject Calls() => Table(Call);

    [TestScene("cut-ins", "all ways for a girl to come on and leave")]
    public static SceneObject Cutins() => Table(ShowCutins);

    /// <summary>Plays something over a dealt table, once everything that is heard and seen is there.</summary>
    static SceneObject Table(Func<IEnumerator<Wait>> play)
    {
        // The name MatchScenes is needed in front: plain TableScenes means the namespace here, not
        // the class.
        return MatchScenes.TableScenes.With(Steps);

        IEnumerator<Wait> Steps(TableDealer table)
        {
            table.Deal(1);
            yield return Wait.For(CommonSE.LoadInstanceCoroutine());
            // Unlike AnnouncementPlayer, this counts on every voice, the jingle and the
            // announcement being there; a missing one fails on null.
            for (int seat = 0; seat < GameKoikoi2.PLAYER_MAX; seat++) yield return Wait.For(GameVoice.OfSeat(seat)!.LoadCoroutine(seat));
            yield return Wait.For(GameJingle.GetInstance()!.LoadCoroutine());
            yield return Wait.For(YakuAnime2.GetInstance()!.LoadCoroutine());
            yield return Wait.For(play());
        }
    }

    static IEnumerator<Wait> Announce(params Yakus[] list)
    {
        // Marks each yaku as made by the player to move before the announcement is shown. The
        // marks stay in the shared state afterwards.
        foreach (var yaku in list) GlobalStates.think.m_yakuMatch[GlobalStates.think.m_playerToMove, (int)yaku] = 1;
        // Shifting by 16 leaves the lowest 48 bits set, as many as there are cards in a hanafuda
        // deck, so no card is left out for any yaku.
        yield return Wait.For(ViewStage.Until(closed => YakuAnime2.GetInstance()!.Show(0, list, ulong.MaxValue >> 16, closed)));
    }

    static IEnumerator<Wait> Call()
    {
        // The entries are delegates, so each instance is looked up when its turn comes, after the
        // table and its windows exist.
        Action<Action>[] calls =
        [
            closed => KoikoiAnime.GetInstance()!.Show(0, closed),
            closed => KoikoiAnime.GetInstance()!.Show(1, closed),
            closed => ShobuAnime.GetInstance()!.Show(0, closed),
            closed => CancelMessage.GetInstance()!.Show(CancelMessage.MessageType.SameMonth, closed),
            closed => CancelMessage.GetInstance()!.Show(CancelMessage.MessageType.SpecialYaku, closed),
        ];
        foreach (var call in calls) yield return Wait.For(ViewStage.Until(call));
    }

    static IEnumerator<Wait> ShowCutins()
    {
        // One cut-in object serves for all movements; it is loaded anew with each id.
        var girl = Stage.Place(Announcements.Cutin()).Get<CharaCutinObj>()!;
        foreach (var param in CharaCutinObj.charaCutinParams)
        {
            yield return Wait.For(girl.LoadCoroutine("10020011", param.id));
            girl.Play();
            yield return Wait.Seconds(1.2f);
            // Waits until the girl has left, so that loading the next movement doesn't cut off her
            // leaving.
            yield return Wait.For(girl.StopCoroutine());
        }
    }
}
