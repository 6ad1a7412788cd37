/*
 * Builds the page that shows what supporting a girl brings, and the window in which the shop
 * offers it. Build lays out rows of empty picture places beside fixed texts and knows no girl;
 * Window puts that page into a scroll area with a note below it. PicturesOf then tells, for one
 * girl, which address belongs in which place. Its paths repeat the names that Build and Row give,
 * so a name changed in one has to be changed in the other.
 */
namespace Zuvanta.Shop;

/// <summary>Tells what supporting a girl brings, with her own pictures; goals show the same page.</summary>
public static class SupporterPage
{
    /// <summary>
    /// Four rows make the page 592 high. The width is that of a row, whose text starts at 440 and
    /// is 440 wide.
    /// </summary>
    const float Width = 880, RowHeight = 148;

    /// <summary>
    /// Shared by the rows and, smaller and paler, by the note under them.
    /// </summary>
    static readonly TextStyle Text = Lettering.SmallMessage with { Size = 34, Align = TextAlign.Left, MinSize = 28 };

    /// <summary>The page; <see cref="ShopSmallWindow.createSubscriptionAsync"/> fills it.</summary>
    public static SceneObject Build() => new("object_item")
    {
        Place = Place.Top(4 * RowHeight),
        Children =
        {
            Row(0, "subscriptioncontents_01", "この子の応援団に入ります。\n何人でも、応援できます。", Enumerable.Range(1, 3).Select(static i => new SceneObject($"character_{i}")
            {
                Place = Place.Box((i - 1) * 136, 2, 130, 138),
                Components = { new Mask { Radius = 16 } },
                Children = { new SceneObject("Character") { Place = Place.Centre(1000, 1080) with { Scale = new(0.13f) } } },
            })),
            Row(1, "subscriptioncontents_02", "声が、ぜんぶ聞けます。\nお礼も言ってくれます。", new SceneObject("object_stamp")
            {
                Place = Place.Fill(),
                Children =
                {
                    Enumerable.Range(1, 3).Select(static i => new SceneObject($"stamp_{i}")
                    {
                        Place = Place.Box(i * 136 - 231, -89, 320, 320) with { Scale = new(0.42f) },
                    }),
                },
            }),
            Row(2, "subscriptioncontents_03", "いっしょに対局すると、\n目標で好物がもらえます。",
                Enumerable.Range(1, 7).Select(static i => new SceneObject($"presentItem_{i}")
                {
                    Place = Place.Box((i - 1) % 4 * 98 + (i > 4 ? 49 : 0), i > 4 ? 60 : -8, 92, 92),
                })),
            Row(3, "subscriptioncontents_04_A", ""),
            Row(3, "subscriptioncontents_04_B", "対局の前に、\n応援のしるしが出ます。",
                Enumerable.Range(1, 2).Select(static i => Kit.Icon($"Image_SubscriptionIcon_{i}", null, Place.Box(60 + (i - 1) * 150, 8, 126, 126), keepsAspect: true))),
        },
    };

    /// <summary>
    /// Being 260 higher than usual, the window measures 1068, of which the scroll area gets 736
    /// after 146 above and 186 below. The content is as high: 592 for the page and 144 for the note
    /// with its gap. A further row would make it scroll unless the window grows too.
    /// </summary>
    public static SceneObject Window() => StallWindows.Window("shop_small_window_buy_subscription_new", 260, 110,
        Kit.Scroll("mainArea_scroll_forMainPanel", Place.Fill(60, 146, 60, 186), new("Content")
        {
            Place = Place.Top(4 * RowHeight + 144),
            Children =
            {
                new SceneObject("shop_window_subscription_New") { Place = Place.Fill(), Children = { new SceneObject("window") { Place = Place.Fill(), Children = { Build() } } } },
                Kit.Text("text", "", Text with { Color = Palette.SoftInk, Size = 30 }, Place.Top(134, 4 * RowHeight + 10)),
            },
        }),
        StallWindows.Cancel(),
        Kit.PrimaryButton("small_window_button_join", "応援する", Place.Anchored(0, 0, 516, Kit.ButtonHeight, 698, 110)));

    /// <summary>Which pictures of a girl belong where on the page.</summary>
    internal static IEnumerable<(string Place, string Address)> PicturesOf(string girl)
    {
        // For a girl given as 02, the first place gets Chara_1020011/Character_upperBody_1020011.
        for (int i = 1; i <= 3; i++) yield return ($"subscriptioncontents_01/icon_group/character_{i}/Character", $"Chara_1{girl}001{i}/Character_upperBody_1{girl}001{i}");
        foreach (var (index, stamp) in ((string[])[$"5{girl}0009", $"5{girl}0011", $"5{girl}0012"]).Index())
            yield return ($"subscriptioncontents_02/icon_group/object_stamp/stamp_{index + 1}", $"Stamp/Character_stamp_{stamp}");
        // Each character is the last digit of one present's address, in the order of the places,
        // so its length has to match the seven places of the third row. The index starts at 0 and
        // the places at 1.
        foreach (var (index, present) in "2331122".Index())
            yield return ($"subscriptioncontents_03/icon_group/presentItem_{index + 1}", $"GatyaIcon/GatyaIcon_2001{girl}{present}");
        // The two badges are those of grades 1 and 10, in this order.
        foreach (var (index, grade) in ((int[])[1, 10]).Index())
            yield return ($"subscriptioncontents_04_B/icon_group/Image_SubscriptionIcon_{index + 1}", Character.BadgeOf(girl, grade));
    }

    /// <summary>
    /// A row without text is built but hidden. That is how subscriptioncontents_04_A and 04_B can
    /// share index 3, both 444 from the top: only the second has a text and is seen.
    /// </summary>
    static SceneObject Row(int index, string name, string text, params IEnumerable<SceneObject> pictures) => new(name)
    {
        Place = Place.Box(0, index * RowHeight, Width, RowHeight),
        ActiveSelf = text.Length > 0,
        Children =
        {
            new SceneObject("icon_group") { Place = Place.Box(0, 2, 410, 142), Children = { pictures } },
            Kit.Text("text", text, Text, Place.Box(440, 2, 440, 142)),
        },
    };
}
