using System.Globalization;

namespace Zuvanta.Shop;

// What the stalls do for other screens.
public sealed partial class ShopController
{
    const string IconFolder = "GatyaIcon/GatyaIcon_";

    /// <summary>What the screen opens on next; whoever leads here fills it.</summary>
    public static readonly Info info = new();

    /// <summary>Fetches what the server knows of the player, under the connecting sign.</summary>
    public static Steps connectUserDataAsync() => ConnectEffect.During(Client.Ask<UserDataJSONFormatChild>(Client.GetUserData));

    /// <summary>A girl thanks for being supported.</summary>
    internal static Steps ThankAsync(string char_id)
    {
        const string thanks = "0290", moreThanks = "0310";
        AudioVoice.Instance.play(char_id, thanks);
        yield return Wait.Until(static () => !AudioVoice.Instance.isPlaying);
        yield return Wait.Seconds(0.5f);
        AudioVoice.Instance.play(char_id, moreThanks);
    }

    /// <summary>Puts the picture of an item under a parent, with how many there are; the callback gets none if there is no picture.</summary>
    public static Steps loadGatyaIconAsync(ControllerBase controller, SceneObject parent, ItemDataJSONFormat item_data, Action<SceneObject?> completed)
    {
        Template? template = null;
        yield return Wait.For(controller.loadAssetAsync<Template>(getGatyaIconFilename(item_data), loaded => template = loaded));
        if (template == null || !parent.Exists())
        {
            completed(null);
            yield break;
        }
        var icon = template.Place(parent);
        if (icon.Find<Label>("numTMP") is { } number)
        {
            number.Text = $"+{item_data.quantity:N0}";
            number.Object.ActiveSelf = item_data.item_type != ItemType.GemPack;
        }
        string id = CategoryGroup.Category.Item.IdOf(item_data);
        if (CategoryGroup.Category.Item.isEffectType(item_data.item_type) && id.Length > 3
            && int.TryParse(id.AsSpan(0, 3), NumberStyles.None, CultureInfo.InvariantCulture, out int girl) && girl > 0)
            Show("main_icon_chara", $"Chara_{girl:D3}/Chara_{girl:D3}_icon[Chara_{girl:D3}_icon_outLine]");
        else if (CategoryGroup.Category.Item.isFudaType(item_data.item_type) && CardPictures.Find(id) is { } art) Show("item", art);
        completed(icon);

        // The icon loads it itself, also for somebody who has left before it came.
        void Show(string part, string address)
        {
            if (!Catalogue.HasPicture(address) || icon.Find<Picture>(part) is not { } place) return;
            place.Address = address;
            place.Object.ActiveSelf = true;
        }
    }

    /// <summary>The address of the picture for an item; empty if there can't be one.</summary>
    public static string getGatyaIconFilename(ItemDataJSONFormat item_data)
    {
        string id = CategoryGroup.Category.Item.IdOf(item_data);
        string? picture = item_data switch
        {
            { icon_id.Length: > 0 } => item_data.icon_id,
            { item_type: ItemType.GemPack } => CUtil.FreeGems,
            { item_type: ItemType.Outfit } => item_data.extra?.some_id ?? "",
            { item_type: ItemType.Effect or ItemType.EffectSet } => CategoryGroup.Category.Item.EffectOf(id) switch
            {
                ['0', ..] and var movement => "Motion_" + movement,
                ['1', ..] and var effect => "Skill_eff_" + effect,
                _ => null,
            },
            { item_type: ItemType.Title } => "shogo",
            { item_type: ItemType.CardArt } => id switch
            {
                [_, '1', ..] => "Fuda_61XXXXXX",
                [_, '2', ..] => "Fuda_62XXXXXX",
                _ => null,
            },
            _ => item_data.item_id,
        };
        return picture == null ? "" : IconFolder + picture;
    }

    /// <summary>Tells more of an item: an effect is played, anything else described.</summary>
    internal static void Explain(ItemDataJSONFormat item_data)
    {
        if (CategoryGroup.Category.Item.isEffectType(item_data.item_type))
            EffectPreviewController.start(null, CategoryGroup.Category.Item.EffectOf(CategoryGroup.Category.Item.IdOf(item_data)));
        else SmallWindowItemInfo.start(item_data, Catalogue.LoadNow<Template>(getGatyaIconFilename(item_data)).Result);
    }

    /// <summary>What the screen opens on once.</summary>
    public sealed class Info
    {
        /// <summary>The girl whom the player wants to support.</summary>
        public string? char_id;

        /// <summary>The series of card art, in three digits.</summary>
        public string? group_id;

        public int fuda_group_id
        {
            set => group_id = value.ToString("D3");
        }
    }
}
