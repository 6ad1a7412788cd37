/*
 * Carries the unconfirmed gifts of one present to the server and settles the outcome. Either
 * connect method sends the batch inside WhileRising, then hands an answer to its Receive or,
 * without one, calls TakeBack. The mode is MODE_CONSUME meanwhile, so no tap changes the quantity
 * under a request. GoOn opens the screen for taps again at the end, except after an unlocked
 * limit, when the screen closes instead.
 */
namespace Zuvanta.Collection;

public partial class PresentController
{
    public partial class PresentArea
    {
        // What the server hears of the gifts, and what comes of them.
        public partial class Item
        {
            /// <summary>Sends all gifts that aren't confirmed. After an error the player may try again, or take them back.</summary>
            public Steps connectCharPresentAsync()
            {
                // Fixed before the request, so that another try sends the same number and Receive
                // can still report it to the missions.
                int count = Batch;
                yield return Wait.For(WhileRising(Client.AskUntilDone<CharPresentResponseJSON>(
                    status => Client.PostCharacterPresent(item.item_id, count, item.item_type, User.profile.main_character, status), static reply => reply.err, out var request)));
                if (request.returnData is { } reply) yield return Wait.For(Receive(reply, count));
                else TakeBack();
            }

            /// <summary>The same for the way to a higher limit.</summary>
            public Steps connectCharPresentLimitbreakAsync()
            {
                int count = Batch;
                yield return Wait.For(WhileRising(Client.AskUntilDone<PostCharPresentLimitbreakResponse>(
                    status => Client.PostCharPresentLimitbreak(item.item_id, count, item.item_type, User.profile.main_character, status),
                    static reply => reply.err, out var request)));
                if (request.returnData is { } reply) yield return Wait.For(Receive(reply));
                else TakeBack();
            }

            /// <summary>Shows meanwhile that the gifts are on their way.</summary>
            Steps WhileRising(Steps sending)
            {
                var rising = PreLevelUpEffect.start(controller.isLimit);
                try
                {
                    yield return Wait.For(sending);
                }
                finally
                {
                    if (rising.Exists()) rising.stop();
                }
            }

            Steps Receive(CharPresentResponseJSON reply, int count)
            {
                yield return Wait.For(MissionManager.connectMissionUpdateAsync(Deed.Presents, count));
                // Read before applyData, which overwrites the confirmed level that
                // getCharLevelForPrev returns.
                var (previous, now) = (levelArea.getCharLevelForPrev(), reply.char_lv.level);
                if (previous < now) yield return LevelUpEffect.start(now, previous);
                // Must come before updateView(true), which reads the offer to decide whether the
                // button to the breakthrough shows.
                if (reply.lv_cap) yield return Wait.For(controller.connectCharLimitbreakInfoAsync());
                levelArea.applyData(reply.char_lv.level, reply.char_lv.exp);
                applyData(reply.quantity, false);
                levelArea.updateView(true);
                updateView();
                if (ListOf(reply.get_data) is { Count: > 0 } rewards)
                {
                    var window = SmallWindowReceiveItemController.start(SmallWindowReceiveItemController.Type.Present, rewards);
                    yield return window;
                }
                if (previous < now)
                {
                    Client.CharLevelSaleCheck(now, previous, new());
                    // Builds new items and a new LevelArea from fresh user data, so this item is
                    // no longer the one on the screen afterwards.
                    yield return Wait.For(Rebuild());
                }
                GoOn();
            }

            Steps Receive(PostCharPresentLimitbreakResponse reply)
            {
                // In this mode the offer holds the confirmed experience: updateView draws it, and
                // a later TakeBack returns to it. LevelArea.applyData doesn't store it there.
                _info.res!.now_limit_exp = reply.now_limit_exp;
                levelArea.applyData(levelArea.char_level, reply.now_limit_exp);
                levelArea.updateView(true);
                // The count shown becomes the confirmed one: with 5 confirmed and 2 left, both are
                // now 2 and the batch falls from 3 to 0.
                applyData(quantity, false);
                updateView();
                if (!reply.unlock)
                {
                    GoOn();
                    yield break;
                }
                var show = LockReleaseEffect.start();
                yield return show;
                // Set before the screen of presents is activated, since that reads the limit as it
                // opens, both for the offer and for its level display.
                User.effects.cap_level = reply.limit_level;
                if (controller.isLimit2) yield return Wait.For(ShopController.connectUserDataAsync());
                controller.stop();
                if (controller.Sibling(nameof(PresentController)) is { } presents) presents.ActiveSelf = true;
            }

            /// <summary>A new level changes what she has and needs.</summary>
            Steps Rebuild()
            {
                yield return Wait.Until(static () => Client.RequestIDsEmpty());
                // No pop-up at all counts as closed too.
                yield return Wait.Until(static () => SalePopUp.instance is not { Object.IsActive: true });
                yield return Wait.For(ShopController.connectUserDataAsync());
                // Makes addGatyaIcon start the pictures opaque instead of transparent. The finally
                // block resets it, so that the next normal opening starts them transparent again.
                controller.isReload = true;
                try
                {
                    yield return Wait.For(controller.createAsync());
                }
                finally
                {
                    controller.isReload = false;
                }
            }

            /// <summary>Nothing has been given.</summary>
            void TakeBack()
            {
                // Data before views: with 5 confirmed and 2 left, the quantity returns to 5 and
                // the batch to 0, and the level area rereads its confirmed values. Only then is
                // there nothing unconfirmed, and the lock may be shown.
                initData();
                updateView();
                levelArea.initData();
                levelArea.updateView(true);
                GoOn();
            }

            void GoOn()
            {
                // After Rebuild this reaches the new LevelArea, because the property asks the
                // controller each time.
                levelArea.focusItem = null;
                controller.setMode(MODE_MAIN);
            }

            /// <summary>
            /// Joins the rewards under all keys into one list; the dictionary itself mustn't be
            /// null. A reward without item_data gets an entry with quantity 1, named by its
            /// category if extra_data gives no name.
            /// </summary>
            static List<ItemDataJSONFormat> ListOf(Dictionary<string, GetDataItem[]> rewards) =>
                [.. rewards.Values.SelectMany(static level => level)
                    .Select(static reward => reward.item_data ?? new()
                    {
                        item_id = reward.some_id,
                        icon_id = IconOf(reward),
                        item_name = reward.extra_data?.name ?? reward.category,
                        quantity = 1,
                    })];

            /// <summary>
            /// An effect takes the motion's picture if the catalogue has it, otherwise the
            /// background's. A category not listed here serves as its own icon id.
            /// </summary>
            static string IconOf(GetDataItem reward) => reward.category switch
            {
                "voice" => StagingIds.VoiceItem(reward.some_id),
                "effect" => Catalogue.HasPicture("items/" + StagingIds.MotionItem(reward.some_id))
                    ? StagingIds.MotionItem(reward.some_id)
                    : StagingIds.BackgroundItem(reward.some_id),
                _ => reward.category,
            };
        }
    }
}
