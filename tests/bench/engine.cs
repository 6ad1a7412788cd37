#:project ../../src/game/Game.csproj

// The computer's move at its strongest level and the choice of a deal seed, over positions and seeds of real matches.

using System.Diagnostics;
using Zuvanta;
using Zuvanta.Bridge;
using Zuvanta.Engine;

GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
byte[] rules = Think.GetRuleKoikoi().GetBytes();
var clock = Stopwatch.StartNew();
MeasureMoves(positions: 60, every: 3);
MeasureSeeds(count: 200);

void MeasureMoves(int positions, int every)
{
    var times = new List<double>();
    var actions = new ulong[LibBrimwell.MaxActions];
    int decisions = 0;
    for (uint seed = 1; times.Count < positions; seed++)
    {
        LibBrimwell.BW_Initialize(rules, seed);
        while (times.Count < positions && LibBrimwell.BW_GetGameState() != (int)GameState.GameOver)
        {
            ulong action = 0;
            void Choose() => action = LibBrimwell.BW_SelectAction(1000, 0, 0, 0);

            if (LibBrimwell.BW_GetActions(actions) < 2) Choose();
            else if (decisions++ == 0) Console.WriteLine($"first move of the program: {Measure(Choose):F1} ms");
            else if (decisions % every == 0) times.Add(BestOfThree(Choose));
            else Choose();
            LibBrimwell.BW_MakeAction(action);
        }
    }
    Report("move of 1000 play-outs", times);
}

void MeasureSeeds(int count)
{
    var times = new List<double>();
    var evaluation = new byte[LibBrimwell.SeedEvaluationSize];
    for (uint seed = 0; seed < count; seed++) times.Add(BestOfThree(() => LibBrimwell.BW_GetSeedEvaluation(rules, seed, 200, evaluation)));
    Report("seed evaluation of 200 play-outs", times);
}

double Measure(Action action)
{
    clock.Restart();
    action();
    return clock.Elapsed.TotalMilliseconds;
}

// What else the machine does disturbs single runs.
double BestOfThree(Action action) => Math.Min(Measure(action), Math.Min(Measure(action), Measure(action)));

static void Report(string name, List<double> times)
{
    times.Sort();
    Console.WriteLine($"{name}: median {times[times.Count / 2]:F2} ms, mean {times.Average():F2} ms, longest {times[^1]:F2} ms");
}
