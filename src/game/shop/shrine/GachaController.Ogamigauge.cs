/*
 * Shows how far the gauge has filled by uncovering a golden rope, and lets the player pull it once
 * it is full. createAsync copies the gauge's values from the shared _info and draws them; after a
 * draw, applyData takes over the new value, while rise and showFulleffect animate it. The effects
 * and the turning tags run as routines whose handles are kept, so that a new run stops the one
 * before. Pull fades the rope, plays the bell, turns the carousel to the gauge's page and brings
 * the rope back.
 */
namespace Zuvanta.Shop;

public sealed partial class GachaController
{
    /// <summary>The rope that turns golden with every draw. When it is full, a pull leads to the wishes; a tag on it tells in turns what there is to know.</summary>
    public sealed class Ogamigauge
    {
        /// <summary>Seconds in which the rope has just become full.</summary>
        const float GlitterSeconds = 2;

        /// <summary>
        /// Highest number that the tag shows; guage_save_cnt itself isn't cut.
        /// </summary>
        const int MostWishes = 99;

        readonly SceneObject gameObject, gacha_tokugauge_fulleffect, gacha_tokugauge_fulleffect2, gacha_tokugauge_hosi3_txt,
            gacha_gauge_animation_h_m_s, gacha_gauge_animation_kaisu;
        /// <summary>
        /// The tags that TurnTags shows one after the other: time left, saved count, three stars.
        /// </summary>
        readonly SceneObject[] gaugeInfoEffects;

        /// <summary>What fades while the bell rings.</summary>
        readonly SceneObject[] rope;

        readonly GachaController controller;
        /// <summary>
        /// Handles of the running routines. TurnTags has no end of its own, so losing its handle
        /// would leave it running beside the next one.
        /// </summary>
        Routine? fullEffect, infoEffects;

        public int guage_save_cnt { get; private set; }

        /// <summary>
        /// Share of the rope that is golden: 0.25 is a quarter, and 1 or more is full.
        /// </summary>
        public float gauge_value { get; private set; }

        public int gauge_lv { get; private set; }

        internal Ogamigauge(GachaController controller)
        {
            this.controller = controller;
            gameObject = controller.gacha_ogamigauge;
            (gacha_tokugauge_fulleffect, gacha_tokugauge_fulleffect2) = (controller.gacha_tokugauge_fulleffect, controller.gacha_tokugauge_fulleffect2);
            gacha_tokugauge_hosi3_txt = controller.gacha_tokugauge_hosi3_txt;
            var tags = gacha_tokugauge_hosi3_txt.Parent!;
            // The assignments inside the list also set the two fields, so each tag is looked up
            // once.
            gaugeInfoEffects = [gacha_gauge_animation_h_m_s = tags.Find("gacha_gauge_animation_h_m_s")!,
                gacha_gauge_animation_kaisu = tags.Find("gacha_gauge_animation_kaisu")!, gacha_tokugauge_hosi3_txt];
            rope = [gacha_tokugauge_fulleffect, gacha_tokugauge_fulleffect2, gameObject];
            var button = gameObject.Get<Button>()!;
            // Registered once here; updateView decides through Interactable whether a press
            // counts.
            controller.Let(button, SEType.s_select01, () => controller.Run(Pull()));
        }

        public Steps createAsync(Action? completed)
        {
            // Must come before updateView, which draws the copied values and not those in _info.
            initData();
            // The player may have left last time before it had come back.
            foreach (var part in rope) part.GetOrAdd<Group>().Alpha = 1;
            updateView();
            completed?.Invoke();
            yield break;
        }

        /// <summary>
        /// Needs _info to be loaded. applyData writes a new value back there as well, so calling
        /// this again doesn't bring back the value from before the draw.
        /// </summary>
        public void initData()
        {
            var gauge = _info!.gacha_usr_data;
            (guage_save_cnt, gauge_value, gauge_lv) = (gauge.guage_save_cnt, gauge.gauge_value, gauge.gauge_lv);
        }

        /// <summary>Takes over what a draw has brought.</summary>
        public void applyData(float gauge_value) => this.gauge_value = _info!.gacha_usr_data.gauge_value = gauge_value;

        public bool isGuageFull() => gauge_value >= 1;

        /// <summary>Only outfits of three stars are left.</summary>
        public bool isGuageHosi3() => gauge_lv == 1;

        /// <summary>Until a full gauge is drawn for the player; none if it waits.</summary>
        public static TimeSpan? getGaugeInfoTimeRemaining() => _info!.gacha_usr_data.gauge_limit_at?.ToUniversalTime() - OutGameAPIDataManager.UtcNow;

        /// <summary>
        /// A limit that has passed still counts: the remaining time is then negative, and Round
        /// shows it as 0 seconds.
        /// </summary>
        public static bool isGaugeInfoTimerShow(TimeSpan? remaining) => remaining != null;

        /// <summary>
        /// A single saved one gets no tag; it takes at least two.
        /// </summary>
        public static bool isGaugeInfoKaisuShow(int guage_save_cnt) => guage_save_cnt > 1;

        public void updateView()
        {
            Uncover(gauge_value);
            gameObject.Get<Button>()!.Interactable = isGuageFull();
            ShrineRope.Dress(gameObject, isGuageFull());
            // The shine starts switched off even for a full rope; showFulleffect brings it in.
            gacha_tokugauge_fulleffect.ActiveSelf = gacha_tokugauge_fulleffect2.ActiveSelf = false;
            int left = _info!.gacha_usr_data.reward_cnt;
            gacha_tokugauge_hosi3_txt.Parent!.Find<Label>("tag/text")!.Text = isGuageFull() ? "鈴を引くと\n願いが叶う" : $"願いまで\nあと{left}回";
            // A turn that is stopped halfway leaves its tag switched on, so all are hidden before
            // the turning starts afresh.
            foreach (var effect in gaugeInfoEffects) effect.ActiveSelf = false;
            controller.Run(showGaugeInfoEffects(true));
        }

        /// <summary>Lets a full rope glitter and then shine; nothing for one that isn't full.</summary>
        public void showFulleffect(float delay)
        {
            if (!isGuageFull()) return;
            // An earlier shine still waiting would otherwise switch its parts on and off in the
            // midst of this one.
            fullEffect?.Stop();
            fullEffect = controller.Run(Shine(delay));
        }

        /// <summary>
        /// Switching on starts the turning and returns at once; switching off waits until the
        /// visible tags have faded.
        /// </summary>
        public Steps showGaugeInfoEffects(bool on)
        {
            infoEffects?.Stop();
            if (on)
            {
                // At least one tag must be due: with none, the loop in TurnTags would never yield
                // and the game would hang. The three answers are fixed for the whole run, so a
                // change shows after the next call.
                if (isGaugeInfoTimerShow(getGaugeInfoTimeRemaining()) || isGaugeInfoKaisuShow(guage_save_cnt) || isGuageHosi3())
                    infoEffects = controller.Run(TurnTags(isGaugeInfoTimerShow(getGaugeInfoTimeRemaining()), isGaugeInfoKaisuShow(guage_save_cnt), isGuageHosi3()));
                yield break;
            }
            // Taken as an array because the loop below switches the tags off, and a lazy filter
            // would be asked again.
            var active = gaugeInfoEffects.Where(static effect => effect.ActiveSelf).ToArray();
            yield return Wait.For(controller.fadeAnimsAsync(active, -1, 0, FADE_SECONDS));
            foreach (var effect in active)
            {
                effect.ActiveSelf = false;
                // Opacity is restored once the tag is hidden, so that Play finds it visible next
                // time without a flash now.
                effect.GetOrAdd<Group>().Alpha = 1;
            }
        }

        /// <summary>Lets gold climb the rope from where the player has seen it last.</summary>
        public void rise(float from)
        {
            // Gold just climbs: from 0.4 to 0.7 it moves, while an equal or smaller value leaves
            // the rope as it is.
            if (from < gauge_value) Tween.Value(gameObject, nameof(rise), from, gauge_value, 1, Uncover, Ease.OutCubic);
        }

        /// <summary>
        /// The mask keeps the rope's full width and takes a share of its height: on a rope 400
        /// high, 0.25 uncovers 100.
        /// </summary>
        void Uncover(float share) => gameObject.FindDeep("gacha_gauge_mask")!.Rect.Size = gameObject.Rect.Size * new System.Numerics.Vector2(1, share);

        /// <summary>
        /// Glitter comes first, then the steady shine fades in over it, and the glitter goes last,
        /// so that there is no dark moment between them.
        /// </summary>
        Steps Shine(float delay)
        {
            yield return Wait.Seconds(delay);
            gacha_tokugauge_fulleffect2.ActiveSelf = true;
            yield return Wait.Seconds(GlitterSeconds);
            gacha_tokugauge_fulleffect.ActiveSelf = true;
            yield return Wait.For(fadeAnimAsync(gacha_tokugauge_fulleffect, 0, 1, FADE_SECONDS));
            gacha_tokugauge_fulleffect2.ActiveSelf = false;
        }

        /// <summary>
        /// Runs until its handle is stopped. Each Play waits for its tag's animation, so the tags
        /// don't overlap.
        /// </summary>
        Steps TurnTags(bool hasLimit, bool hasMany, bool hasOnlyFine)
        {
            while (true)
            {
                if (hasLimit)
                {
                    // Read anew in each round, so the number falls as time passes. 90 minutes left
                    // give 1 and h, 59 minutes give 59 and m; a limit that has vanished meanwhile
                    // counts as 0 seconds.
                    var (number, unit) = Round(getGaugeInfoTimeRemaining() ?? default);
                    Write(gacha_gauge_animation_h_m_s, number);
                    // Leaves one unit mark on. The names of the scene objects are made from the
                    // enum's members, so renaming h, m or s breaks the lookup.
                    foreach (var mark in (TimeUnit[])[TimeUnit.h, TimeUnit.m, TimeUnit.s]) gacha_gauge_animation_h_m_s.FindDeep("nokor_" + mark)!.ActiveSelf = mark == unit;
                    yield return Wait.For(Play(gacha_gauge_animation_h_m_s));
                }
                if (hasMany)
                {
                    // 120 saved ones show as 99.
                    Write(gacha_gauge_animation_kaisu, Math.Min(guage_save_cnt, MostWishes));
                    yield return Wait.For(Play(gacha_gauge_animation_kaisu));
                }
                if (hasOnlyFine) yield return Wait.For(Play(gacha_tokugauge_hosi3_txt));
            }
        }

        /// <summary>In whole hours, minutes or seconds; a time that is over is 0 seconds.</summary>
        public static (int Number, TimeUnit Unit) Round(TimeSpan left) =>
            left.TotalHours >= 1 ? ((int)left.TotalHours, TimeUnit.h)
            : left.TotalMinutes >= 1 ? ((int)left.TotalMinutes, TimeUnit.m)
            : (Math.Max(0, (int)left.TotalSeconds), TimeUnit.s);

        /// <summary>
        /// Both tags with a number keep it in a child of this same name, whatever it counts.
        /// </summary>
        static void Write(SceneObject tag, int number) => tag.FindDeep("gacha_gauge_h")!.Get<Label>()!.Text = $"{number}";

        static Steps Play(SceneObject tag)
        {
            tag.ActiveSelf = true;
            yield return new WaitForAnimation(tag.Get<Animator>()!);
            tag.ActiveSelf = false;
        }

        /// <summary>The bell answers, and the strip turns to the wishes.</summary>
        Steps Pull()
        {
            // A shine still under way would switch its parts on again while the rope fades.
            fullEffect?.Stop();
            // The rope and the tags fade side by side, while the bell starts without waiting for
            // them.
            controller.Run(controller.fadeAnimsAsync(rope, -1, 0, FADE_SECONDS));
            controller.Run(showGaugeInfoEffects(false));
            yield return GachaGaugeEffect.start(gauge_lv == 1);
            // Without a page for the gauge FindIndex gives −1, which becomes 0, the first page.
            controller.m_carousel!.changePage(Math.Max(0, controller.m_panelGroup!.items.FindIndex(static page => page.isGaugeGacya())));
            // The rope returns in the state in which Shine ends: steady shine on, glitter off.
            gacha_tokugauge_fulleffect.ActiveSelf = true;
            gacha_tokugauge_fulleffect2.ActiveSelf = false;
            controller.Run(controller.fadeAnimsAsync([gacha_tokugauge_fulleffect, gacha_tokugauge_fulleffect2], 0, 1, FADE_SECONDS));
            controller.Run(showGaugeInfoEffects(true));
            yield return Wait.For(fadeAnimAsync(gameObject, 0, 1, FADE_SECONDS));
        }

        /// <summary>
        /// Round never returns none.
        /// </summary>
        public enum TimeUnit { none, h, m, s }
    }
}
