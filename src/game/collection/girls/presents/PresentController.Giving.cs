/*
 * Turns presses on a present into gifts that only change the numbers held here until they are
 * sent. Bind hooks up the button: OnDown gives one through consumeOne, a hold plans more in
 * consumeBegin and plays the plan through consumeUpdate, and OnUp decides when Send runs. After a
 * tap the sending waits, so that further taps join the same request; a hold or a reached level
 * sends on release. The controller's mode, its pendingRoutine and levelArea.focusItem are shared
 * by the items and keep a second present from being given in between.
 */
namespace Zuvanta.Collection;

public partial class PresentController
{
    public partial class PresentArea
    {
        // Tapping and holding.
        public partial class Item
        {
            /// <summary>Seconds after the last gift before the server hears of them, and within which holding gives all.</summary>
            const float SendDelay = 0.5f, CountSeconds = 1;

            /// <summary>Sounds of counting are at least so far apart.</summary>
            const float SoundStep = 1 / 15f;

            /// <summary>
            /// Set by consumeBegin and left alone during the hold, so that each update counts from
            /// the same start and rounding errors don't add up.
            /// </summary>
            AnimInfo ai_quantity, ai_char_exp;
            LongPressButton button = null!;
            LongPressEffect? longPressEffect;
            PreLevelUpEffect? preLevelUpEffect;
            double nextPlaySETime;

            /// <summary>
            /// Doubles as the flag of a running count: OnDown turns it on, the end of the plan or
            /// OnUp turns it off, and OnLongPressUpdate does nothing while it is off.
            /// </summary>
            SceneObject SelectedFrame => gatyaIcon!.Find("selected_frame")!;

            /// <summary>Gives one; false if that can't be.</summary>
            public bool consumeOne()
            {
                // Once the end of the bar is reached, isLevelUp stays true until applyData or
                // initData moves char_exp_max, so further taps are refused until then.
                if (levelArea.isLevelUp() || quantity <= 0 || levelArea.isCapLevelReached()) return false;
                quantity--;
                updateView();
                levelArea.char_exp += plusValue;
                Follow();
                return true;
            }

            /// <summary>Plans what holding will give: as many as her limit takes. False if there is nothing to give and nothing to send.</summary>
            public bool consumeBegin()
            {
                if (quantity <= 0 && Batch == 0) return false;
                // Kept from going below 0, or the count could turn negative and holding would take
                // gifts back.
                int gap = Math.Max(0, levelArea.char_exp_max_for_cap_level - levelArea.char_exp);
                // Rounded up, so the last present may overshoot the limit: with a gap of 25, a
                // worth of 10 and 5 left, (25 + 9) / 10 = 3 are planned and 2 stay. A worth of 0
                // plans none, which also avoids dividing by zero.
                int count = plusValue > 0 ? Math.Min(quantity, (gap + plusValue - 1) / plusValue) : 0;
                ai_quantity = new(quantity, quantity - count);
                ai_char_exp = new(levelArea.char_exp, levelArea.char_exp + plusValue * count);
                return true;
            }

            /// <summary>Shows a part of the plan, in whole presents; true if the number has changed.</summary>
            /// <param name="s">From 0 to 1.</param>
            public bool consumeUpdate(float s)
            {
                // The plan runs downwards, so taken is negative: from 5 to 2 at s = 0.5, -1.5
                // rounds to the even -2. That leaves 3, and subtracting it below adds the
                // experience of two presents.
                int before = quantity, taken = (int)MathF.Round(ai_quantity.dir * s, MidpointRounding.ToEven);
                quantity = ai_quantity.from + taken;
                updateView();
                levelArea.char_exp = ai_char_exp.from - taken * plusValue;
                Follow();
                return quantity != before;
            }

            void Follow()
            {
                levelArea.updateCharLevelFromCharExp();
                levelArea.updateView(false);
            }

            void Bind(LongPressButton pressed)
            {
                button = pressed;
                button.onDown += OnDown;
                button.onUp += OnUp;
                button.onLongPressBegin += OnLongPressBegin;
                button.onLongPressUpdate += OnLongPressUpdate;
                button.onLongPressEnd += OnLongPressEnd;
            }

            void OnDown()
            {
                // While the batch of one present waits, the others are refused, as a request names
                // a single item.
                if (controller.m_mode == MODE_MAIN && (levelArea.focusItem == null || levelArea.focusItem == this))
                {
                    if (consumeOne())
                    {
                        // The wait starts over on release; left running, it would send while the
                        // finger is still down. Three quick taps thus become one request for 3.
                        controller.stopCoroutine(ref controller.pendingRoutine);
                        CommonSE.PlaySE(SEType.s_select01);
                        SelectedFrame.ActiveSelf = true;
                        LongPressEffect.start(gatyaIcon!, true);
                        Reactions.Tapped(gatyaIcon!, Batch);
                        controller.setMode(MODE_CONSUME);
                        return;
                    }
                    CommonSE.PlaySE(SEType.s_miss);
                }
                // Tells OnUp that this press gave nothing. A wait that still runs from earlier
                // taps isn't touched and sends those.
                button.Interactable = false;
            }

            void OnUp()
            {
                if (Batch > 0 && button.Interactable)
                {
                    if (levelArea.isLevelUp() || button.isLongPress)
                    {
                        if (button.isLongPress) Reactions.LetGo();
                        // Not kept in pendingRoutine, so DropWaiting can't stop a request under
                        // way.
                        controller.Run(Send());
                    }
                    else
                    {
                        controller.pendingRoutine = controller.Run(connectCharPresentDelayAsync(SendDelay));
                        levelArea.focusItem = this;
                        // Leaves MODE_CONSUME, in which OnDown would refuse the next tap.
                        controller.setMode(MODE_MAIN);
                    }
                }
                SelectedFrame.ActiveSelf = false;
                button.Interactable = true;
            }

            void OnLongPressBegin()
            {
                if (consumeBegin())
                {
                    longPressEffect = LongPressEffect.start(gatyaIcon!, false);
                    Reactions.Held(gatyaIcon!);
                    return;
                }
                SelectedFrame.ActiveSelf = false;
                button.Interactable = false;
            }

            void OnLongPressUpdate(float elapsed)
            {
                if (!SelectedFrame.ActiveSelf) return;
                // The seconds serve directly as the share, which fits only as long as CountSeconds
                // is 1.
                float share = elapsed < CountSeconds ? easeInSine(elapsed) : 1;
                bool isChanged = consumeUpdate(share);
                Reactions.Counted(Batch, elapsed / CountSeconds);
                if (share < 1)
                {
                    if (!isChanged || Stage.Time <= nextPlaySETime) return;
                    CommonSE.PlaySE(SEType.s_select01);
                    nextPlaySETime = Stage.Time + SoundStep;
                    return;
                }
                // Later updates of the same hold now return at once, so the effect below starts a
                // single time.
                SelectedFrame.ActiveSelf = false;
                stopController(ref longPressEffect);
                if (levelArea.isLevelUp()) preLevelUpEffect = PreLevelUpEffect.start(controller.isLimit);
            }

            void OnLongPressEnd()
            {
                stopController(ref longPressEffect);
                stopController(ref preLevelUpEffect);
                Reactions.Uncount();
            }

            /// <summary>Sends the gifts after a while, in which more may come.</summary>
            Steps connectCharPresentDelayAsync(float delay)
            {
                yield return Wait.Seconds(delay);
                // From here on taps are refused, and with the field cleared DropWaiting no longer
                // finds this routine to cut it off.
                controller.setMode(MODE_CONSUME);
                controller.pendingRoutine = null;
                yield return Wait.For(Send());
            }

            Steps Send() => controller.isLimit ? connectCharPresentLimitbreakAsync() : connectCharPresentAsync();

            /// <summary>A value on its way.</summary>
            readonly record struct AnimInfo(int from, int to)
            {
                public int dir => to - from;
            }
        }
    }
}
