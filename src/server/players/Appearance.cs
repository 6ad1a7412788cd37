using System.Globalization;
using Zuvanta.Online;

namespace Zuvanta.Server.Players;

/// <summary>How somebody appears in a match: her girl, what she says and does, and the cards that she holds.</summary>
static class Appearance
{
    /// <summary>The longest match has that many rounds; each may be staged in another way.</summary>
    const int Rounds = 12;

    const int MonthCards = 4;

    /// <summary>Who sits in for a player whose only girl is the opponent.</summary>
    static readonly string[] hosts = ["10110011", "10010011"];

    public static NetworkDataSetting.Settings OfPlayer(GameTables tables, Player player) => OfPlayer(tables, player, player.Get<Companions>().main);

    /// <summary>The player against a certain girl. If she is the player's own, another outfit or another girl keeps the two apart.</summary>
    public static NetworkDataSetting.Settings OfPlayerAgainst(GameTables tables, Player player, string opponent)
    {
        var companions = player.Get<Companions>();
        if (companions.main != opponent) return OfPlayer(tables, player);
        string girl = companions.MainGirl;
        var others = companions.outfits.Where(outfit => outfit != opponent).OrderByDescending(outfit => Companions.GirlOf(outfit) == girl);
        return OfPlayer(tables, player, others.Concat(hosts.Where(host => Companions.GirlOf(host) != girl)).First());
    }

    /// <summary>The player with one of her girls.</summary>
    public static NetworkDataSetting.Settings OfPlayer(GameTables tables, Player player, string outfit)
    {
        string girl = Companions.GirlOf(outfit);
        var effects = GirlEffects.Of(tables, player, girl);
        var leftOut = player.Get<StagingChoice>().left_out;
        string[] random = [.. effects.get_effect_2.Except(leftOut)];
        var settings = Stage(tables, outfit, effects, random.Length > 0 ? random : [tables.Staging.AlwaysRandom]);
        var cards = player.Get<CardArt>();
        SetCards(settings, cards.decks[cards.selected - 1], art => tables.CardArts.LevelAt(cards.ExpOf(art)));
        settings.badge_info = player.Get<Supports>().Badges;
        settings.title = Snapshot.TitleOf(tables, player);
        settings.stamp = [.. player.Get<Stamps>().slots.GetValueOrDefault(girl) ?? GameTables.StampsOf(girl)];
        return settings;
    }

    /// <summary>The computer plays as another girl than the player's. The stronger it is, the finer she is dressed.</summary>
    /// <param name="strength">0 to 2, as players choose it for training.</param>
    public static NetworkDataSetting.Settings OfComputer(GameTables tables, int strength, string playersGirl)
    {
        string[] girls = [.. tables.Girls.Keys.Where(girl => girl != playersGirl)];
        return OfComputer(tables, OutfitFor(tables, Pick(girls), strength));
    }

    /// <inheritdoc cref="OfComputer(GameTables, int, string)"/>
    public static string OutfitFor(GameTables tables, string girl, int strength)
    {
        string[] outfits = tables.OutfitsOf(girl);
        return outfits[Math.Clamp(strength, 0, outfits.Length - 1)];
    }

    /// <summary>The computer plays as a certain girl, who can do everything.</summary>
    public static NetworkDataSetting.Settings OfComputer(GameTables tables, string outfit)
    {
        string girl = Companions.GirlOf(outfit);
        int highest = tables.Levels.Caps[^1];
        var voices = GirlEffects.VoicesAt(tables, girl, highest);
        var effects = new JSONEffects
        {
            ef_setting = GirlEffects.Usual(voices),
            get_voice = voices,
            get_effect = GirlEffects.IdsAt(tables.Staging.Movements, highest),
            get_effect_2 = GirlEffects.IdsAt(tables.Staging.Effects, highest),
        };
        var settings = Stage(tables, outfit, effects, effects.get_effect_2);
        // Every girl brings cards of her own.
        int back = int.Parse(Companions.GirlOf(outfit), CultureInfo.InvariantCulture) % tables.CardArts.Backs.Count(static back => !back.IsGift);
        SetCards(settings, [.. GameTables.FirstDeck().SkipLast(1), CardArtTable.BackOf(back)], static _ => 1);
        settings.stamp = [.. GameTables.StampsOf(girl)];
        return settings;
    }

    /// <summary>Matches don't know random choices, so that they are made here, for each round anew.</summary>
    static NetworkDataSetting.Settings Stage(GameTables tables, string outfit, JSONEffects effects, string[] randomEffects)
    {
        var settings = new NetworkDataSetting.Settings { main_character = outfit, bgm = tables.Get<MatchTable>().Music, bg = Pick(tables.Get<MatchTable>().Stages) };
        foreach (string occasion in NetworkDataSetting.VoiceTypeKeys)
        {
            string[] voices = StagingFields.GetVoices(effects.get_voice, occasion);
            string chosen = occasion switch
            {
                "match" => effects.ef_setting.match_voice,
                "result_win" => effects.ef_setting.result_win_voice,
                _ => JSONEffectSetting.Random,
            };
            settings.voice[occasion] = EachRound(chosen, voices);
        }
        foreach (var (yaku, setting) in StagingFields.OfYaku(effects.ef_setting))
        {
            settings.voice[yaku] = EachRound(setting.voice, StagingFields.GetVoices(effects.get_voice, yaku));
            settings.effect[yaku] = new() { move = EachRound(setting.move, effects.get_effect), addon = EachRound(setting.addon, randomEffects) };
        }
        return settings;
    }

    static List<string> EachRound(string chosen, string[] choices) => chosen switch
    {
        JSONEffectSetting.None => [],
        JSONEffectSetting.Random => choices.Length == 0 ? [] : [.. Enumerable.Range(0, Rounds).Select(_ => Pick(choices))],
        _ => [chosen],
    };

    /// <summary>A match lists the cards of a month from the least one up, a deck from the best one down.</summary>
    static void SetCards(NetworkDataSetting.Settings settings, List<int> deck, Func<int, int> levelOf)
    {
        for (int card = 0; card < deck.Count; card++)
        {
            bool isBack = card == deck.Count - 1;
            int art = deck[isBack ? card : card - card % MonthCards + MonthCards - 1 - card % MonthCards];
            settings.fuda.Add(art.ToString());
            settings.fuda_lv.Add(levelOf(art));
        }
        settings.back = settings.fuda[^1];
    }

    static string Pick(string[] choices) => choices[Random.Shared.Next(choices.Length)];
}
