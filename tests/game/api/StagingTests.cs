/*
 * Checks how a client without stage or server changes, reads and counts the player's effect
 * settings. UpdateEffects fills parts that aren't given from client.effects and writes to the
 * settings in the user data, here called Own. The constructor makes both the same object, until a
 * test separates them.
 */
namespace Zuvanta.Tests;

public sealed class StagingTests
{
    readonly OutGameAPIDataManager client = new() { userDataFromServer = new() };

    JSONEffects Own => client.userDataFromServer!.user_data.effects;

    public StagingTests()
    {
        Own.ef_setting.book = new() { voice = "v", move = "m", addon = "a" };
        client.effects = Own.ef_setting;
    }

    [Fact]
    public void A_change_keeps_the_parts_that_are_not_given()
    {
        Assert.Same(Own.ef_setting, client.UpdateEffects("1170", "V", null, null));
        Assert.Equal(("V", "m", "a"), PartsOf(Own.ef_setting.book));

        // Now the two differ: the missing voice and addon come from here as sv and sa, not from
        // Own, which still holds V and a.
        client.effects = new() { book = { voice = "sv", move = "sm", addon = "sa" }, result_win_voice = "sw" };
        client.UpdateEffects("1170", null, "M", null);
        Assert.Equal(("sv", "M", "sa"), PartsOf(Own.ef_setting.book));
        // Row 1250 has only a voice. None is given, so it becomes sw, and M and A are dropped.
        client.UpdateEffects("1250", null, "M", "A");
        client.UpdateEffects("1010", "start", "M", "A");
        Assert.Equal(("sw", "start"), (Own.ef_setting.result_win_voice, Own.ef_setting.match_voice));
        Assert.Equal(("sw", "--", "--"), PartsOf(client.GetEffectSetting("1250")!));

        string before = CUtil.toJson(Own);
        // 1060 is the id of "kiken" and 9999 is no row in use here; neither may change anything.
        foreach (string id in (string[])["1060", "9999"]) client.UpdateEffects(id, "x", "x", "x");
        Assert.Equal(before, CUtil.toJson(Own));
    }

    [Fact]
    public void Rows_show_what_they_stand_for()
    {
        // This row hands out the stored setting itself, while 1010 gets a new object at each call.
        Assert.Same(Own.ef_setting.goko, client.GetEffectSetting("1070"));
        Assert.NotSame(client.GetEffectSetting("1010"), client.GetEffectSetting("1010"));
        Own.get_voice.result_win = ["w"];
        Assert.Equal(["w"], client.GetVoiceOptions("1250")!);
        Assert.Null(client.GetVoiceOptions("1020"));
        Assert.Null(client.GetEffectSetting("1020"));
        // A name without a row comes back as it is.
        Assert.Equal(("1060", "1250", "home"), (client.EffectNameToID("kiken"), client.EffectNameToID("result_win_voice"), client.EffectNameToID("home")));
    }

    [Fact]
    public void Only_what_can_be_staged_counts()
    {
        Own.get_effect = ["1", "2", "3"];
        Own.get_effect_2 = ["1", "2"];
        Own.get_voice = new() { goko = ["1", "2"], last_result_lose = ["1"], title = ["1", "2", "3", "4"], home = ["1"] };
        client.UpdateEffectCounts(Own, "003");
        // Three and two effects, two voices of goko and one of last_result_lose make 8; the five
        // of title and home are left out.
        Assert.Equal(8, client.calculatedCharacterEffectCounts["003"]);
    }

    static (string, string, string) PartsOf(JSONEffectSetting setting) => (setting.voice, setting.move, setting.addon);
}
