using id = Zuvanta.Shop.ShopController.CategoryGroup.Category.id;

namespace Zuvanta.Shop;

/// <summary>Who keeps a stall, and what she says there.</summary>
/// <param name="Dye">The colour of the stall's cloth.</param>
/// <param name="Girl">With whose voice she speaks.</param>
/// <param name="Figure">How she is dressed.</param>
/// <param name="Welcome">When somebody comes; with the number of its voice.</param>
/// <param name="Question">Over the window that asks whether to buy.</param>
/// <param name="Thanks">When something is bought.</param>
sealed record StallKeeper(string Dye, string Girl, string Figure, (string Text, string Voice) Welcome, string Question, (string Text, string Voice) Thanks)
{
    static readonly StallKeeper
        celebrations = new("gold", "002", "ox-crane", ("できましたね。", "0350"), "これ、ですね。\nごゆっくり、どうぞ。", ("まあ、\nこんなにたくさん。", "0352")),
        gems = new("green", "005", "dragon-wisteria", ("本日、宝玉。\nところにより、あめ玉。", "0360"), "ひとつ、\n降らせましょうか。", ("ありがたく、\nいただきます。", "0361")),
        presents = new("red", "001", "rat-trade", ("お茶は百。\nおしゃべりは、ただ。", "0360"), "お得だよ？\n包み紙は、ただ。", ("まいど！", "0361")),
        festival = new("blue", "021", "visitor-festival", ("ねえ、きょう、\n何日？", "0362"), "それにする？\nいいと思う。", ("ありがとう。\n四文、だっけ。", "0363")),
        cards = new("plum", "009", "monkey-show", ("ようこそ！\n似てた？", "0320"), "これにする？\n見る目あるね！", ("やったね！\n拍手！", "0350"));

    public static StallKeeper Find(id stall) => stall switch
    {
        id.sale or id.limited => celebrations,
        id.hogyoku => gems,
        id.Event => festival,
        id.card or id.supporter => cards,
        _ => presents,
    };

    /// <summary>Whom something is asked of: the keeper, or the girl herself whom the player wants to support.</summary>
    public static StallKeeper Find(id stall, string? girl, bool isSupported) => girl != null && CharacterTable.Shared.FindVariation($"1{girl}0011") is { } supported
        ? cards with { Girl = girl, Figure = supported.Figure, Question = isSupported ? "いつも応援、\nありがとう！" : "応援、\nしてくれる？" }
        : Find(stall);

    /// <summary>Lets her look over the upper edge of a window.</summary>
    public void StandAbove(SceneObject window)
    {
        Stage.Place(new("figure") { Place = GirlPlace.At(0.8f, 550, 380), Components = { new FigureView(Figure) { InitialAnimation = "Idle/Smile3" } } }, window.Find("keeper")!);
        window.Find<Label>("balloon/text")!.Text = Question;
        if (window.Find<Picture>("tile/cloth/pattern") is { } cloth) cloth.Address = "ui/goods-row-" + Dye;
    }
}
