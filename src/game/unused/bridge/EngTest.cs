namespace Zuvanta.Bridge;

/// <summary>Runs the engine once when its scene starts, to see that it is there.</summary>
public sealed class EngTest : Component
{
    const uint Seed = 194252798;

    protected override void OnStart()
    {
        GlobalStates.gameStates ??= new GameStates2();
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        var rules = Think.GetRuleKoikoi();
        rules.SetRounds(8);
        new Brimwell(rules, Seed).GetCurrentSeedEvaluation(1, new());
    }
}
