#:project ../../src/engine/Engine.csproj

// The computer's move at its strongest level and the choice of a deal seed, over positions and seeds of real matches.

using System.Diagnostics;
using System.Runtime.InteropServices;
using Zuvanta.Engine;

byte[] rules = MatchRules();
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
    var evaluation = new byte[512];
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

static byte[] MatchRules()
{
    int[] record = new int[158];
    (record[0], record[1], record[2], record[3], record[4], record[5], record[6], record[20]) = (2, 8, 8, 3, 1, 1, 7, 1);
    (Yakus, int)[] yaku =
    [
        (Yakus.Goko, 10), (Yakus.Shiko, 8), (Yakus.AmeShiko, 7), (Yakus.Sanko, 5),
        (Yakus.HanamideIppai, 5), (Yakus.TsukimideIppai, 5), (Yakus.Nomi, 10),
        (Yakus.Inoshikacho, 6), (Yakus.Akatan, 6), (Yakus.Aotan, 6), (Yakus.Akaaotan, 12),
        (Yakus.Tane, 1), (Yakus.Tan, 1), (Yakus.Kasu, 1),
    ];
    foreach (var (id, points) in yaku) (record[22 + (int)id], record[56 + (int)id]) = (points, 1);
    foreach (int dealt in (int[])[(int)Yakus.Teshi, (int)Yakus.Kuttsuki]) (record[90 + dealt], record[124 + dealt]) = (6, 1);
    return MemoryMarshal.AsBytes<int>(record).ToArray();
}
