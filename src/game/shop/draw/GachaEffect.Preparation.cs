using SkiaSharp;
using GachaResult = Zuvanta.Api.OutGameAPIDataManager.PostGachaSimulationResponse.Result;

namespace Zuvanta.Shop;

// What happens behind the black cover while the player's girl greets: the stage is chosen and loaded.
public partial class GachaEffect
{
    /// <summary>Somebody new with as many stars is a good moment to ask how the player likes the game.</summary>
    const int ReviewRarity = 3;

    /// <summary>What the window shows beside the stage: the night in which the bells hang.</summary>
    static readonly SKColor night = new(0x16, 0x0C, 0x1E);

    static readonly string[] greetings = ["0340", "0341", "0342"];

    /// <summary>Shows that are open; while one is, the earlier colour beside the stage is kept.</summary>
    static int skyboxCnt;
    static SKColor skybox;

    Template? UIParticle_smoke_R;
    int requestAppReviewCnt;
    bool isInNight;
    SceneObject? prayer;

    /// <summary>Hangs up the bells. There is time for it while the girl greets.</summary>
    Routine? building;

    /// <summary>1, or 2 for the special staging.</summary>
    int zinType = 1;

    /// <summary>The stage of a draw: plain, fine or finest by its best prize, which only a girl can make the finest; with a 2 if one of them has a staging of its own.</summary>
    public static string GetStage(IReadOnlyCollection<GachaResult> results)
    {
        int maxRare = results.Select(static result => result.category switch
        {
            "char" => Item.getRare(result),
            "item" or "effect" => Math.Min(Item.getRare(result), 4),
            _ => 1,
        }).Append(1).Max();
        return "Gatya_zin_" + (maxRare switch { <= 2 => "N", <= 4 => "R", _ => "SR" }) + (HasOmen(results) ? "2" : "");
    }

    static bool HasOmen(IEnumerable<GachaResult> results) => results.Any(static result => result.gacha_performance == 1);

    Steps Prepare()
    {
        EnterNight();
        string line = greetings[Random.Shared.Next(greetings.Length)];
        AudioVoice.Instance.play(Client.GetMainCharacterID(), line);
        Run(Pray(line));
        foreach (var prize in result)
            if (prize.item_data is { confirm_item: { } confirmed }) prize.item_data = confirmed;
        if (HasOmen(result)) zinType = 2;
        if (Client.userDataFromServer?.user_data is { login_days: >= 2 })
            requestAppReviewCnt = result.Count(static prize => prize is { category: "char", item_data: null } && Item.getRare(prize) >= ReviewRarity);
        filenames[(int)gid.Gatya_zin] = GetStage(result);
        filenames[(int)gid.Gatya_ren] = ren is 1 or 3 or 10 ? $"Gatya_{ren}ren" : "";

        m_root!.ActiveSelf = false;
        var group = Object.GetOrAdd<Group>();
        (group.Alpha, group.FadesAsOne) = (0, true);
        var smoke = Run(loadAssetAsync<Template>("Gatya/Prefabs/smoke/UIParticle_smoke_R", loaded => UIParticle_smoke_R = loaded));
        yield return Wait.For(loadPrefabsAsync(filenames, gameObjects));
        yield return smoke;
        foreach (var part in gameObjects)
            if (part != null) part.ActiveSelf = false;
        m_root.ActiveSelf = true;
        if (gameObjects[(int)gid.Gatya_zin] != null && gameObjects[(int)gid.Gatya_ren] is { } bells)
        {
            WireButtons(bells);
            building = Run(BuildItems(bells));
        }
        yield return Patience.Until(static () => !AudioVoice.Instance.isPlaying);
    }

    /// <summary>Gives each prize its bell and its place; what the draw doesn't fill is put away.</summary>
    Steps BuildItems(SceneObject bells)
    {
        SceneObject crystals = bells.Find("Crystal")!, slots = bells.Find("item")!;
        var loads = new List<Routine>();
        for (int i = 0; i < crystals.Children.Count; i++)
        {
            if (i >= result.Length)
            {
                crystals.Children[i].ActiveSelf = slots.Children[i].ActiveSelf = false;
                continue;
            }
            var item = new Item(this, slots.Children[i], result[i], i);
            items.Add(item);
            loads.Add(Run(item.HangBell(crystals.Children[i])));
            loads.Add(Run(item.Create()));
        }
        foreach (var load in loads) yield return load;
        bells.Add(new Animator(BellMoves.For(BellRack.For(ren)!, [.. items.Select(static item => item.Ears)])));
    }

    /// <summary>Shows the player's girl in the dark behind this show, whose first picture will cover her.</summary>
    Steps Pray(string line)
    {
        string girl = Client.GetFullMainCharacterID();
        Template? figure = null;
        yield return Wait.For(loadAssetAsync<Template>($"Chara_{girl}/Character_upperBody_{girl}", loaded => figure = loaded));
        if (figure == null || m_mode != MODE_NONE) yield break;
        prayer = Stage.Place(Prayer.Build(figure.Build(), GirlWords.Find(Client.GetMainCharacterID(), line)), Object.Parent);
        prayer.SiblingIndex = Object.SiblingIndex;
        prayer.GetInChildren<FigureView>()?.Player?.SetAnimation(0, "Normal/Bow", false);
    }

    void EnterNight()
    {
        isInNight = true;
        if (skyboxCnt++ > 0) return;
        skybox = Stage.Surround;
        Stage.Surround = night;
    }

    void LeaveNight()
    {
        if (isInNight && --skyboxCnt == 0) Stage.Surround = skybox;
        isInNight = false;
    }
}
