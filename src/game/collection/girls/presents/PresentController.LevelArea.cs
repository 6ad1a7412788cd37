namespace Zuvanta.Collection;

public partial class PresentController
{
    /// <summary>How close the girl is: her level, the way to the next one, and the limit.</summary>
    public sealed class LevelArea
    {
        const float SettleSeconds = 0.3f;

        readonly SceneObject levelArea;
        readonly PresentController controller;

        /// <summary>The present whose gifts wait to be sent.</summary>
        public PresentArea.Item? focusItem;

        public int char_level, char_exp;

        /// <summary>Experience at the ends of the bar.</summary>
        public int char_exp_min, char_exp_max;

        public int cap_level;

        /// <summary>Experience at which the highest level begins; holding gives no more than that.</summary>
        public int char_exp_max_for_cap_level;

        /// <summary>Leads to the breakthrough; only on the screen of presents.</summary>
        public SceneObject? main_button_limit { get; }

        static int[] Table => User.exp_tbl;

        SceneObject Bar => levelArea.Find(controller.isLimit ? "main_limitBar" : "main_expBar")!;

        public LevelArea(SceneObject levelArea, PresentController controller)
        {
            (this.levelArea, this.controller) = (levelArea, controller);
            if (!controller.isLimit)
            {
                // It lies over the cover of the presents, so that it leaves the bar when it is first used.
                if (levelArea.Find("main_expBar/main_button_limit") is { } button)
                {
                    button.SetParent(levelArea.Parent, keepWorld: true);
                    button.Get<Button>()!.Bound = _ => controller.OpenLimit();
                }
                main_button_limit = levelArea.Parent!.Find("main_button_limit");
            }
            initData();
        }

        /// <summary>The level whose first experience has been reached.</summary>
        public static int getCharLevelFromCharExp(int char_exp, int[] exp_tbl) => 2 + Array.FindLastIndex(exp_tbl, start => start > 0 && char_exp >= start);

        public static int getCharExpMin(int char_exp, int[] exp_tbl) => Math.Min(char_exp, Array.FindLast(exp_tbl, start => start > 0 && char_exp >= start));

        public static int getCharExpMax(int char_exp, int[] exp_tbl) => Math.Max(char_exp, Array.Find(exp_tbl, start => start > char_exp));

        public static int getCharExpMaxForCapLevel(int char_exp, int cap_level, int[] exp_tbl) =>
            Math.Max(char_exp, cap_level - 2 >= 0 && cap_level - 2 < exp_tbl.Length ? exp_tbl[cap_level - 2] : 0);

        /// <summary>Back to what the server has confirmed.</summary>
        public void initData()
        {
            char_level = User.effects.char_level ?? 0;
            if (controller.isLimit)
            {
                var offer = _info.res!;
                (char_exp, char_exp_min, char_exp_max) = (offer.now_limit_exp, 0, offer.limit_exp);
                (cap_level, char_exp_max_for_cap_level) = (offer.limit_level, offer.limit_exp);
                return;
            }
            char_exp = User.effects.char_exp ?? 0;
            cap_level = User.effects.cap_level;
            SetBounds();
            char_exp_max_for_cap_level = getCharExpMaxForCapLevel(char_exp, cap_level, Table);
        }

        /// <summary>Takes over what the server has confirmed.</summary>
        public void applyData(int char_level, int char_exp)
        {
            (this.char_level, this.char_exp) = (char_level, char_exp);
            if (controller.isLimit) return;
            SetBounds();
            (User.effects.char_level, User.effects.char_exp) = (char_level, char_exp);
        }

        public void updateCharLevelFromCharExp()
        {
            if (!controller.isLimit) char_level = getCharLevelFromCharExp(char_exp, Table);
        }

        public bool isLevelUp() => char_exp >= char_exp_max;

        public bool isCapLevelReached() => char_level >= cap_level;

        /// <summary>The level that the server last confirmed.</summary>
        public int getCharLevelForPrev() => User.effects.char_level ?? 0;

        /// <param name="useLock">Also shows whether she has reached her limit; not while gifts are still unconfirmed.</param>
        public void updateView(bool useLock)
        {
            levelArea.Find<Label>("levelTMP")!.Text = controller.isLimit
                ? $"レベル<size=120%>{char_level}/</size><size=180%>{User.effects.cap_level}</size> → <size=120%>{char_level}/</size><size=180%>{cap_level}</size>"
                : $"<size=71%>レベル</size>{char_level}<size=71%> /{cap_level}</size>";
            var exp = levelArea.Find("expTMP")!;
            exp.ActiveSelf = !controller.isLimit2;
            exp.Get<Label>()!.Text = $"{char_exp - char_exp_min:N0} / {char_exp_max - char_exp_min:N0}";
            Bar.Find<Picture>("fill")!.Fill = ShareOf(char_exp);
            ShowConfirmed(controller.isLimit ? _info.res!.now_limit_exp : User.effects.char_exp ?? 0);
            if (useLock) ShowLock();
        }

        /// <summary>A full bar where there is no way left to go.</summary>
        float ShareOf(int exp) => char_exp_max > char_exp_min ? Math.Clamp((float)(exp - char_exp_min) / (char_exp_max - char_exp_min), 0, 1) : 1;

        void SetBounds() => (char_exp_min, char_exp_max) = (getCharExpMin(char_exp, Table), getCharExpMax(char_exp, Table));

        /// <summary>What she has for certain lies in red over what is just being given.</summary>
        void ShowConfirmed(int exp)
        {
            var confirmed = Bar.Find<Picture>("confirmed")!;
            float share = ShareOf(exp);
            if (share <= confirmed.Fill) confirmed.Fill = share;
            else if (confirmed.Fill < share)
            {
                Tween.StopAll(confirmed.Object);
                Tween.Value(confirmed.Object, "fill", confirmed.Fill, share, SettleSeconds, fill => confirmed.Fill = fill);
            }
        }

        void ShowLock()
        {
            var bolt = Bar.Find("lock")!;
            if (!controller.isLimit)
            {
                bolt.ActiveSelf = isCapLevelReached();
                main_button_limit?.ActiveSelf = isCapLevelReached() && _info.canLimitbreak();
                return;
            }
            bool isOpen = controller.isLimit2 ? char_exp >= char_exp_max : isCapLevelReached();
            bolt.ActiveSelf = isOpen || controller.isLimit2;
            if (!isOpen) return;
            controller.Run(fadeAnimAsync(bolt, -1, 0, FADE_SECONDS, () =>
            {
                bolt.Get<Group>()?.Destroy();
                bolt.ActiveSelf = false;
            }));
        }
    }
}
