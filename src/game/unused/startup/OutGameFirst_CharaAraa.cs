namespace Zuvanta.Startup;

/// <summary>Shows the girls with whom a player can begin, all together.</summary>
public sealed class OutGameFirst_CharaAraa : Component
{
    /// <summary>Up to this number girls are looked for; one who isn't there is told to the log.</summary>
    public const int CHARACTOR_MAX = 13;

    readonly List<AssetHandle<Template>> handleList = [];

    /// <summary>Holds the girls.</summary>
    public required SceneObject charactorArea { get; init; }

    protected override void OnStart() => Run(Load());

    protected override void OnDestroy()
    {
        foreach (var handle in handleList) handle.Release();
    }

    Steps Load()
    {
        for (int number = 1; number <= CHARACTOR_MAX; number++)
        {
            string address = $"Chara_1{number:000}0011/Skill_1{number:000}0011_01";
            var load = Catalogue.Load<Template>(address);
            handleList.Add(load);
            yield return Wait.For(load);
            if (load.Result is { } girl) girl.Place(charactorArea);
            else DebugLogger.LogError("Asset Load Error: " + address);
        }
    }
}
