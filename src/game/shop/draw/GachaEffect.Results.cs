namespace Zuvanta.Shop;

// What is left when all bells have opened: whoever is new, and the ways on.
public partial class GachaEffect
{
    const float EndButtonAlone = 1.2f, ButtonPause = 0.5f;

    /// <summary>Two girls look over the lacquer; the second stands behind the first.</summary>
    static readonly Place[] pair = [GirlPlace.At(0.55f, 360, 1936), GirlPlace.At(0.51f, 764, 1900)], alone = [GirlPlace.At(0.58f, 540, 1950)];

    /// <summary>Below a single prize there is more room.</summary>
    static readonly Place[] belowOne = [GirlPlace.At(0.76f, 540, 2080)];

    static readonly TextStyle GuestName = Lettering.Name with { Size = 34, Color = Palette.White };

    /// <summary>The same draw among the new offers; none while they aren't known or if it has gone.</summary>
    GachaController.PanelGroup.Item? again => gachaController?.m_pai.item;

    /// <summary>The best of the new girls jump up; if there is none, the player's own girl is glad with him.</summary>
    Steps ShowGuests()
    {
        var bells = go(gid.Gatya_ren);
        string[] girls = [.. items.Where(static item => item.IsNewGirl).OrderByDescending(static item => item.Rare).Select(static item => item.Girl).Distinct().Take(pair.Length)];
        SceneObject rest = bells.Find("rest")!, cloth = rest.Find("cloth")!;
        for (int i = 0; i < girls.Length; i++) AddName(cloth, girls[i], girls.Length == 1 ? 540 : 317 + 451 * i);
        rest.ActiveSelf = true;
        Tween.Value(rest, "up", -520, 0, FADE_SECONDS, y => cloth.Rect.Position = new(0, y), Ease.OutCubic);
        if (girls.Length == 0) girls = [Client.GetFullMainCharacterID()];
        var places = girls.Length > 1 ? pair : ren == 1 ? belowOne : alone;
        for (int i = girls.Length - 1; i >= 0; i--)
        {
            var stand = Stage.Place(new("guest") { Place = places[i] }, bells.Find("guests"));
            yield return Wait.For(loadAssetAsync<Template>($"Chara_{girls[i]}/Character_view_{girls[i]}", loaded => loaded?.Place(stand)));
            stand.GetInChildren<FigureView>()?.Player?.SetAnimation(0, "Smile3/Lower", false);
        }
    }

    static void AddName(SceneObject cloth, string girl, float x)
    {
        if (CharacterTable.Shared.FindVariation(girl) is { } guest)
            Stage.Place(Kit.Piece("name", "ui/name-slip", Spot.At(x, 98, 406, 76), Kit.Text("text", NameOf(guest), GuestName, Place.Fill(24, 2, 44, 8))), cloth);
    }

    static string NameOf(Variation guest) => CutIn.isVariationNameActive(guest.Name) ? $"{guest.Character.Name}　{guest.Name}" : guest.Character.Name;

    /// <summary>The way out and, if the shrine still offers the same draw, the way to it.</summary>
    Steps ShowButtons()
    {
        SceneObject end = gacha_button_end!, more = gacha_button_more!;
        if (again is { } offer && offer.isSelectable())
        {
            LabelMore(more, offer);
            more.ActiveSelf = true;
            Run(fadeAnimAsync(more, 0, 1, FADE_SECONDS));
        }
        else
        {
            end.Rect.Position = end.Rect.Position with { X = 0 };
            end.Rect.Width *= EndButtonAlone;
        }
        end.ActiveSelf = true;
        yield return Wait.For(fadeAnimAsync(end, 0, 1, FADE_SECONDS));
        yield return Wait.Seconds(ButtonPause);
    }

    void LabelMore(SceneObject more, GachaController.PanelGroup.Item offer)
    {
        int price = PriceOf(offer);
        SceneObject icon = more.Find("icon_space")!, number = more.Find("text_price")!;
        more.Find<Label>("text")!.Text = $"もう{ren}回";
        icon.ActiveSelf = number.ActiveSelf = price > 0;
        if (price <= 0) return;
        Catalogue.LoadNow<Template>(PriceArea.IconOf(offer.getCostType(ren), offer.item.ticket)).Result?.Place(icon);
        number.Get<Label>()!.Text = $"{price:N0}";
    }

    int PriceOf(GachaController.PanelGroup.Item offer) => (ren == 10 ? offer.item.cost_10 : offer.item.cost_1) ?? 0;

    void WireButtons(SceneObject bells)
    {
        gacha_button_end = bells.Find("gacha_button_end")!;
        gacha_button_more = bells.Find("gacha_button_more")!;
        gacha_button_end.ActiveSelf = gacha_button_more.ActiveSelf = false;
        var end = gacha_button_end.GetInChildren<Button>()!;
        Let(end, SEType.s_cancel, stop);
        BackKeyManager.Regist(end, BackKeyManager.DELAY);
        Let(gacha_button_more.GetInChildren<Button>()!, SEType.s_ok01, () => Run(DrawAgain()));
    }

    /// <summary>This show stays until the next one has begun, so that nobody loses it to an error.</summary>
    Steps DrawAgain()
    {
        if (again is not { } offer) yield break;
        var window = GachaSmallWindow.start(offer.item, PriceOf(offer), offer.getCostType(ren));
        yield return window;
        if (window.isGacha)
            gachaController!.Run(offer.connectGachaSimulationAsync(offer.item.gacha_id, ren, isDrawn =>
            {
                if (!isDrawn) return;
                isQuietQuit = true;
                stop();
            }));
        else if (window.isGoToShop)
        {
            isGoToShop = true;
            stop();
        }
    }
}
