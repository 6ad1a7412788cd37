/*
 * Builds one offer's page from a template and wires its buttons to the draw. loadAsync must have
 * finished before createAsync, which places the loaded template, fills in texts, and starts one
 * routine per button. The page stays transparent until those routines end, then fades in; only the
 * banner picture may come later. What the page looks like and which buttons it has follow from the
 * offer's colour, cost type and gacha type. A press hands this page, the number of things and the
 * price to the controller, which asks the player and draws.
 */
namespace Zuvanta.Shop;

public sealed partial class GachaController
{
    public sealed partial class PanelGroup
    {
        /// <summary>The page of one offer.</summary>
        public sealed partial class Item(GachaInfoJSONFormat item, PanelGroup parent)
        {
            /// <summary>
            /// Values of the offer's gacha_type. ButtonsOf picks the buttons by them, and loadAsync
            /// fetches an extra template for Three.
            /// </summary>
            const int OneAndTen = 0, One = 1, Ten = 2, Three = 3;

            readonly GachaController controller = parent.controller;
            /// <summary>
            /// Both are filled by loadAsync. button_3shot stays null unless the offer is of type
            /// Three, and CreateButton then leaves the button's wording alone.
            /// </summary>
            Template? panel, button_3shot;

            /// <summary>
            /// Null until createAsync has placed the page, so PanelGroup.Clear has to allow for
            /// pages that were never built.
            /// </summary>
            public SceneObject? gameObject { get; private set; }

            /// <summary>
            /// The initializer reads the constructor's parameter; in the methods the same name
            /// means this property.
            /// </summary>
            public GachaInfoJSONFormat item { get; } = item;

            /// <summary>The offer's own picture, as soon as it is there.</summary>
            public Sprite? texture { get; private set; }

            /// <summary>
            /// Stays false if loading delivered null; createAsync relies on the template without
            /// checking it.
            /// </summary>
            internal bool isLoaded => panel != null;

            bool IsForVideo => item.cost_type == Price.TicketOrVideo;

            /// <param name="ren">How many things are drawn.</param>
            public int getCostType(int ren) => ren == 10 ? item.cost_type_10 : item.cost_type_1;

            /// <summary>
            /// Just a count of exactly 0 blocks the buttons; a negative one doesn't.
            /// </summary>
            public bool isSelectable() => item.remain_count != 0;

            /// <summary>It is paid by the gauge.</summary>
            public bool isGaugeGacya() => item.color_type is 3 or 8;

            /// <summary>The outfit that the gauge brings here; none for what else it may bring.</summary>
            internal Variation? Wish => isGaugeGacya() ? CharacterTable.Shared.FindVariation(item.gacha_id) : null;

            /// <summary>
            /// False also when there is no wish, so whoever sees true may use Wish without a check.
            /// </summary>
            internal bool IsForStranger => Wish is { } wish && !Client.HasCharacter(wish.Character.Id);

            public bool isEventGacha() => item.color_type is 12 or 13;

            /// <summary>When an offer ends.</summary>
            public static string getLimitText(long start, long end) => LimitText(end);

            /// <summary>The last part of the address of a price's icon.</summary>
            public static string getIconType(int cost_type, string item_id) => PriceArea.IconOf(cost_type, item_id).Split('_', 2)[1];

            /// <summary>The address of the page's template: its look follows from the colour.</summary>
            public static string AddressOf(GachaInfoJSONFormat item)
            {
                // Rows of five colours share the letters A to E, and odd rows take number 03.
                // Colour 7 gives 7 % 5 = 2, so C, and 7 / 5 = 1, so 03: typeC_03. Colour 3 gives
                // typeD_01. Colours 10 to 14 are picked out first, and a negative one ends at A
                // and 01.
                int colour = item.color_type;
                var (letter, number) = colour switch
                {
                    10 or 12 => ('F', "01"),
                    11 or 13 => ('F', "03"),
                    14 => ('G', "01"),
                    _ => ((char)('A' + Math.Max(0, colour % 5)), colour / 5 is > 0 and var row && row % 2 == 1 ? "03" : "01"),
                };
                // Offers for a video have one template per letter, hence no number.
                return $"Main/Gacha/Panel/gacha_panel_type{letter}{(item.cost_type == Price.TicketOrVideo ? "" : "_" + number)}";
            }

            public Steps loadAsync()
            {
                yield return Wait.For(controller.loadAssetAsync<Template>(AddressOf(item), loaded => panel = loaded));
                // The wording of a button for three lies in a template of its own, which
                // CreateButton copies from.
                if (item.gacha_type == Three)
                    yield return Wait.For(controller.loadAssetAsync<Template>("Gacha/Prefab/Button/gacha_button_3shot_taypE",
                        loaded => button_3shot = loaded));
            }

            public Steps createAsync()
            {
                var page = gameObject = panel!.Place(parent.gameObject);
                // Hides the half-filled page until the fade at the end.
                page.GetOrAdd<Group>().Alpha = 0;
                if (page.Find("Image_gacha") is { } banner)
                {
                    // The banner is hidden until its picture has come. Loading runs on its own, so
                    // a slow download doesn't hold up the page.
                    banner.ActiveSelf = false;
                    if (item.imgUrl.Length > 0) controller.Run(LoadBanner(banner));
                }
                var contents = page.Find("gacha_contents")!;
                Write(contents, "gacha_bg/text_title", item.name);
                // Wish is null for offers that aren't paid by the gauge, too; Write passes over
                // pages that have no such label.
                if (Wish == null) Write(contents, "text_question", "衣装は、みんなそろいました。");
                if (contents.Find("gacha_bg/text_limit") is { } limit) limit.ActiveSelf = item.disp_period;
                Write(contents, "gacha_bg/text_limit/gacha_limittext_TMP", getLimitText(item.start ?? 0, item.end ?? 0));

                // Spreading into an array starts all button routines now, so that they load side
                // by side; a lazy sequence would start each one just when the loop below reaches
                // it.
                Routine[] buttons = [.. ButtonsOf(contents.Find("gacha_button_group")!).Select(button => controller.Run(button))];
                if (page.FindDeep("gacha_button_content") is { } content)
                {
                    ShrineOffers.ShowChances(content, _info!.chances);
                    controller.Let(content.Get<Button>()!, SEType.s_select01, () => GachaSmallWindowDetail.start(item));
                }
                if (page.FindDeep("gacha_button_wishes")?.Get<Button>() is { } back) controller.Let(back, SEType.s_return, () => controller.m_carousel!.changePage(0));
                LeadBackToEvent(page.Find("main_button_return"));
                if (isEventGacha() && page.Find("countArea") is { } counts) yield return Wait.For(CountTickets(counts));
                // The fade waits for every button, so prices and icons are in place when the page
                // becomes visible.
                foreach (var button in buttons) yield return button;
                yield return Wait.For(fadeAnimAsync(page, 0, 1, FADE_SECONDS));
            }

            /// <summary>Sets up the buttons that this kind of offer has, and puts the other ones away.</summary>
            IEnumerable<Steps> ButtonsOf(SceneObject group)
            {
                SceneObject left = group.Find("gacha_button_left")!, right = group.Find("gacha_button_right")!;
                switch (item.gacha_type)
                {
                    case OneAndTen:
                        return [CreateButton(left, 1, item.text_1, item.cost_1), CreateButton(right, 10, item.text_10, item.cost_10)];
                    case One:
                        // Falls back to the left button where the template has none made for
                        // videos.
                        var only = IsForVideo && group.Find("gacha_button_single_taypB_moviebonus") is { } video ? video : left;
                        // Both are put away before the chosen one is switched on, because that may
                        // be the left one itself.
                        left.ActiveSelf = right.ActiveSelf = false;
                        only.ActiveSelf = true;
                        return [CreateButton(Centre(only), 1, item.text_1, item.cost_1)];
                    case Ten:
                        left.ActiveSelf = false;
                        return [CreateButton(Centre(right), 10, item.text_10, item.cost_10)];
                    case Three:
                        right.ActiveSelf = false;
                        // Three things use the text and cost fields of the single draw, just as
                        // getCostType returns cost_type_1 for anything but 10.
                        return [CreateButton(Centre(left), 3, item.text_1, item.cost_1)];
                    // An unknown type gets no handlers, and its buttons stay as the template has
                    // them.
                    default:
                        return [];
                }
            }

            /// <summary>
            /// Moves anchors, pivot and position together: with all at one half and no offset, the
            /// button sits in the middle of its parent. It returns the same button so that calls
            /// can be nested.
            /// </summary>
            static SceneObject Centre(SceneObject button)
            {
                var rect = button.Rect;
                (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.Position) = (new(0.5f), new(0.5f), new(0.5f), default);
                return button;
            }

            Steps CreateButton(SceneObject button, int ren, string balloon, int? price)
            {
                int cost_type = getCostType(ren);
                ShowBalloon(button, balloon);
                var press = button.GetInChildren<Button>()!;
                press.Interactable = isSelectable();
                // The price type is fixed here, when the button is set up, and goes to the draw
                // with the price; a missing price is passed on as 0.
                controller.Let(press, SEType.s_ok01, () => controller.Run(controller.AskToDraw(this, ren, price ?? 0, cost_type)));
                // A video has no price to show, so its button is finished once balloon and press
                // are set.
                if (IsForVideo) yield break;

                Template? icon = null;
                // Without anything after the first underscore of the address there is no icon to
                // load, and icon stays null.
                if (getIconType(cost_type, item.ticket).Length > 0)
                    yield return Wait.For(controller.loadAssetAsync<Template>(PriceArea.IconOf(cost_type, item.ticket), loaded => icon = loaded));
                // The children are the button's looks, one of them named Disabled. Each is written
                // separately, since any of them may be the one on show.
                foreach (var (index, look) in button.Children.Index())
                {
                    // Comes before the check for a price area, so that looks without one get their
                    // wording too. A wish for a character the player lacks names the character;
                    // otherwise it names the outfit, or the offer if there is no outfit.
                    if (isGaugeGacya()) Write(look, "gacha_button_pull_string", IsForStranger ? $"{Wish!.Character.Name}に会いたい" : $"{Wish?.OutfitName ?? item.name}を願う");
                    if (look.Find("price_group") is not { } group) continue;
                    group.ActiveSelf = price != 0;
                    if (price == 0) continue;
                    // Each look gets its own copy of the icon, with just the outline that suits it
                    // switched on: outline_disabled in the look Disabled, outline in the others.
                    if (icon?.Place(group.Find("icon_space")!) is { } sign)
                        foreach (var state in sign.Children) state.ActiveSelf = state.Name == (look.Name == "Disabled" ? "outline_disabled" : "outline");
                    Write(group, "gacha_price_TMP", $"{price:N0}");
                    // The mark for paid gems stays active and is merely transparent for other
                    // prices.
                    if (group.Find("text_paid") is { } paid) paid.GetOrAdd<Group>().Alpha = cost_type == Price.PaidGems ? 1 : 0;
                    // Takes the word from the child at the same position in the other template;
                    // where that has no such child or label, the present word stays.
                    if (ren == 3 && button_3shot?.Build().Children.ElementAtOrDefault(index)?.Find<Label>("gacha_button_pull_string") is { } word)
                        Write(look, "gacha_button_pull_string", word.Text);
                }
            }

            /// <summary>What a button promises; that of a video tells how often it has been pressed today.</summary>
            void ShowBalloon(SceneObject button, string text)
            {
                var balloon = button.Find("gacha_balloon");
                if (IsForVideo)
                {
                    // The counter is used just when the offer has no text of its own. The page
                    // must already be in gameObject, which createAsync sets before it starts the
                    // buttons.
                    if (text.Length > 0 || gameObject!.Find("countArea/counter") is not { } counter) return;
                    counter.ActiveSelf = true;
                    // With 5 a day and 3 remaining, it shows 2.
                    Write(counter, "number_text", (item.daily_count - item.remain_count).ToString());
                }
                else if (balloon != null)
                {
                    balloon.ActiveSelf = text.Length > 0;
                    Write(balloon, "gacha_balloon_text", text);
                }
            }

            void LeadBackToEvent(SceneObject? button)
            {
                // The way back appears just on pages of the group the controller started from, and
                // when the player is to return to an event.
                if (button == null || !isBackToEvent || item.group_id != controller.original_group_id) return;
                controller.Let(button.Get<Button>()!, SEType.s_return, static () => SceneMenuButtonsController.instance?.ChangePanel("event"));
                button.ActiveSelf = true;
                BackKeyManager.Regist(button.Get<Button>()!, BackKeyManager.DELAY);
            }

            /// <summary>The tickets of an event that the player holds, and the step at which its offer is.</summary>
            Steps CountTickets(SceneObject counts)
            {
                if (item.ticket.Length > 0 && counts.Find("possession") is { } possession)
                {
                    Write(possession, "number_text", $"{GachaSmallWindow.getUserAmount(user_data, Price.Item, item.ticket):N0}");
                    yield return Wait.For(controller.loadAssetAsync<Template>("Main/Common/icon_" + item.ticket, icon => icon?.Place(possession.Find("currencyArea")!)));
                    // Switched on after the icon has loaded, so that number and icon appear
                    // together.
                    possession.ActiveSelf = true;
                }
                // A missing or negative step shows no counter; step 0 does.
                if (item.step_cnt is not >= 0 || counts.Find("counter") is not { } counter) yield break;
                Write(counter, "number_text", $"{item.step_cnt:N0}");
                counter.ActiveSelf = true;
            }

            Steps LoadBanner(SceneObject banner)
            {
                yield return Wait.For(controller.loadWebTextureAsync(item.imgUrl, loaded => texture = loaded, useCache: true));
                // The page may have been destroyed during the download. The picture is kept in
                // texture even then.
                if (texture == null || !banner.Exists()) yield break;
                banner.Get<Picture>()!.Sprite = texture;
                banner.ActiveSelf = true;
                yield return Wait.For(fadeAnimAsync(banner, 0, 1, FADE_SECONDS));
            }

            /// <summary>
            /// A missing label is passed over silently, which lets createAsync treat templates with
            /// different parts alike.
            /// </summary>
            static void Write(SceneObject parent, string path, string text)
            {
                if (parent.Find<Label>(path) is { } label) label.Text = text;
            }
        }
    }
}
