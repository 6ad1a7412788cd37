/*
 * Prepares the rules once, then plays matches with the engine to time some of the computer's
 * moves, and afterwards times seed evaluations. The engine holds the running match between calls:
 * BW_Initialize starts it and BW_MakeAction carries it on. Measure and BestOfFive take the times,
 * in milliseconds, and Report sums them up.
 */
#:project ../../src/game/Game.csproj
#:project measures/Measures.csproj

// The computer's move at its strongest level and the choice of a deal seed, over positions and seeds of real matches.
// Times are those of one core at work, so that whatever else the machine does hardly disturbs them.

using Zuvanta;
using Zuvanta.Bench;
using Zuvanta.Bridge;
using Zuvanta.Engine;

const int Playouts = 1000;

GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
byte[] rules = Think.GetRuleKoikoi().GetBytes();
MeasureMoves(positions: 60, every: 3);
MeasureSeeds(count: 200);

void MeasureMoves(int positions, int every)
{
    var times = new List<double>();
    var actions = new ulong[LibBrimwell.MaxActions];
    int decisions = 0;
    double rounds = 0;
    for (uint seed = 1; times.Count < positions; seed++)
    {
        LibBrimwell.BW_Initialize(rules, seed);
        while (times.Count < positions && LibBrimwell.BW_GetGameState() != (int)GameState.GameOver)
        {
            ulong action = 0;
            void Choose() => action = LibBrimwell.BW_SelectAction(Playouts, 0, 0, 0);

            int choices = LibBrimwell.BW_GetActions(actions);
            // With fewer than two choices there is nothing to weigh, so the move is left out of
            // the count, but action must still be set for BW_MakeAction. The first real choice is
            // printed apart, as it may carry the cost of first use. After it every third one is
            // timed: the 3rd, the 6th and so on.
            if (choices < 2) Choose();
            else if (decisions++ == 0) Console.WriteLine($"first move of the program: {Measure(Choose):F1} ms");
            else if (decisions % every == 0)
            {
                times.Add(BestOfFive(Choose));
                rounds += choices * Playouts;
            }
            else Choose();
            LibBrimwell.BW_MakeAction(action);
        }
    }
    // Times are in milliseconds, so 300,000 rounds in 100 ms are 3,000 a millisecond, which is 3
    // million a second.
    Console.WriteLine($"{rounds / times.Sum() / 1000:F2} million rounds played out in a second");
    Report($"move of {Playouts} play-outs", times);
}

void MeasureSeeds(int count)
{
    var times = new List<double>();
    var evaluation = new byte[LibBrimwell.SeedEvaluationSize];
    for (uint seed = 0; seed < count; seed++) times.Add(BestOfFive(() => LibBrimwell.BW_GetSeedEvaluation(rules, seed, 200, evaluation)));
    Report("seed evaluation of 200 play-outs", times);
}

static double Measure(Action action)
{
    double start = Cpu.SecondsOfThread;
    action();
    return (Cpu.SecondsOfThread - start) * 1000;
}

// The action runs five times, so it must bear repeating. For a move, the choice of the fifth run
// is the one that gets played.
static double BestOfFive(Action action) => Enumerable.Range(0, 5).Min(_ => Measure(action));

static void Report(string name, List<double> times)
{
    // Sorting in place puts the median in the middle and the longest last; the list must not be
    // empty.
    times.Sort();
    Console.WriteLine($"{name}: median {times[times.Count / 2]:F2} ms, mean {times.Average():F2} ms, longest {times[^1]:F2} ms");
}
