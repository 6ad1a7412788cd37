/*
 * Describes the girls and changes who accompanies the player. ListAll and TellAbout share
 * Describe, which joins two tables and shows as much of a profile as the given level allows.
 * ListAll has no player to go by and uses level 1, while TellAbout takes the level from the
 * player's bond. Change sets the main outfit, and with it the main girl, then sends back what
 * depends on her.
 */
using System.Globalization;

namespace Zuvanta.Server.Endpoints;

/// <summary>Tells about the girls, and lets the player choose the one who plays.</summary>
sealed class CharacterEndpoints : IEndpointFamily
{
    const int Shown = 1;

    public void Declare(EndpointList list)
    {
        list.Get("char/first_select_list", Access.Game, ListAll);
        list.Get("char/info", Access.Player, TellAbout);
        list.Post<CharChangePostFormat, CharChangeResponseFormat>("char/change_variation", Access.Player, Change);
        list.Get("char/mvp", Access.Game, static call => new GetCharMVPResponseFormat { mvp_char_id = Leaders.Of(call.Tables, call.Now) });
    }

    static CharacterJSONFormat ListAll(Call call) => new()
    {
        character = [.. call.Tables.Girls.Keys.Order(StringComparer.Ordinal).Select(girl => Describe(call.Tables, girl, level: 1))],
        tamsu_ids = call.Tables.Girls.Keys.ToDictionary(static girl => girl, static _ => Shown),
    };

    static AuthorizedCharacterJSONFormat TellAbout(Call call)
    {
        string girl = call.QueryGirl("char_id");
        // A girl without a bond is described from an empty one, which isn't stored.
        var bond = call.Player.Get<Companions>().bonds.GetValueOrDefault(girl) ?? new();
        var info = Describe(call.Tables, girl, call.Tables.LevelOf(bond));
        info.char_exp = bond.exp;
        return new() { info = info };
    }

    /// <summary>
    /// The id must be in both tables, and the first outfit's id must be a number. Profile texts add
    /// up with the level: of texts for levels 1, 3 and 5, a girl at level 3 shows the first two.
    /// </summary>
    static CharacterJSONFormatChild Describe(GameTables tables, string id, int level)
    {
        var (girl, figure) = (tables.Girls[id], tables.Figures[id]);
        return new()
        {
            char_id = id,
            name = figure.Name,
            name_kana = girl.Kana,
            name_tamsu = figure.Sign,
            starter_img = int.Parse(GameTables.FirstOutfitOf(id), CultureInfo.InvariantCulture),
            birth_day = new() { month = girl.Birthday[0], day = girl.Birthday[1] },
            profiles = [.. girl.Profile.Where(text => text.Key <= level).Select(static text => text.Value)],
            char_level = level,
            cv = girl.Voice,
            starter = true,
        };
    }

    /// <summary>Takes an outfit, or a girl, who then wears what she wore first.</summary>
    static CharChangeResponseFormat Change(Call call, CharChangePostFormat input)
    {
        var companions = call.Player.Get<Companions>();
        // The id may name an outfit or a girl. For a girl, the first of her outfits in the
        // player's list is taken.
        string? outfit = companions.outfits.Find(owned => owned == input.variation_id || Companions.GirlOf(owned) == input.variation_id);
        // This has to precede the reply, which is built from the new main girl. If nothing
        // matches, the old outfit stays and the reply describes it, along with an error.
        if (outfit != null) companions.main = outfit;
        return new()
        {
            err = Err.Unless(outfit != null),
            change = new() { profile = Snapshot.ProfileOf(call.Tables, call.Player), effects = GirlEffects.Of(call.Tables, call.Player, companions.MainGirl) },
            home_voice_tbl = Snapshot.HomeVoicesOf(call.Tables, companions.MainGirl),
            item = Snapshot.ItemsOf(call.Tables, call.Player),
            savedata = Snapshot.SaveDataOf(call.Player),
        };
    }
}
