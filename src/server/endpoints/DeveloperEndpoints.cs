/*
 * Lets a developer's player have money, a level, items, outfits and supports without playing for
 * them. Every request is declared with Access.Developer and changes the player of the call
 * directly. Items and outfits are first looked up in the game's tables; an unknown id changes
 * nothing and comes back with an error.
 */
using System.Globalization;

namespace Zuvanta.Server.Endpoints;

/// <summary>Gives things away for nothing, for trying the game out.</summary>
sealed class DeveloperEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Post<AddGemPostFormat, AddGemResponseFormat>("users/add_gem", Access.Developer, AddMoney);
        list.Post("users/develop", Access.Developer, SetLevel);
        list.Post<AddItemPostFormat, AddItemResponseJSON>("users/add_item", Access.Developer, AddItem);
        list.Post<CharChangePostFormat, AddVariationResponseFormat>("char/add_variation", Access.Developer, AddOutfit);
        list.Post("users/add_char_support", Access.Developer, AddSupport);
    }

    static AddGemResponseFormat AddMoney(Call call, AddGemPostFormat input)
    {
        var purse = call.Player.Get<Purse>();
        // A negative amount counts as zero, so that -5 coins leaves the purse as it is. The reply
        // holds the totals after giving, not the gifts.
        purse.GivePaidGems(Math.Max(0, input.paid_gem));
        purse.GiveFreeGems(Math.Max(0, input.free_gem));
        purse.GiveCoins(Math.Max(0, input.coin));
        return new() { paid_gem = purse.paid_gem, free_gem = purse.free_gem, coin = purse.coin };
    }

    /// <summary>Brings the main character to a level, as far as she can rise now.</summary>
    static int SetLevel(Call call)
    {
        var (levels, bond) = (call.Tables.Levels, call.Player.Get<Companions>().MainBond);
        if (!int.TryParse(call.Query("develop_level"), CultureInfo.InvariantCulture, out int level)) throw new Refusal(Refusal.Unreadable);
        // The experience is set to where the level begins, so that she can fall as well as rise.
        // With a cap of 40, 99 becomes 40 and 0 becomes 1.
        bond.exp = levels.Begin(Math.Clamp(level, 1, levels.Caps[bond.breaks]));
        return call.Tables.LevelOf(bond);
    }

    static AddItemResponseJSON AddItem(Call call, AddItemPostFormat input)
    {
        bool isKnown = call.Tables.Items.ContainsKey(input.item_id) && input.quantity > 0;
        if (isKnown) Gifts.Give(call.Player, input.item_id, input.quantity);
        return new() { err = Err.Unless(isKnown), item_id = input.item_id, quantity = input.quantity };
    }

    static AddVariationResponseFormat AddOutfit(Call call, CharChangePostFormat input)
    {
        bool isKnown = call.Tables.Outfits.ContainsKey(input.variation_id);
        // The stamp follows only when Add answers true, while an outfit that is in the tables
        // gives no error either way.
        if (isKnown && call.Player.Get<Companions>().Add(input.variation_id)) call.Player.Get<Stamps>().Add(Companions.GirlOf(input.variation_id));
        return new() { err = Err.Unless(isKnown), variation_id = input.variation_id };
    }

    static bool AddSupport(Call call)
    {
        call.Player.Get<Supports>().girls.Add(call.QueryGirl("char_id"));
        return true;
    }
}
