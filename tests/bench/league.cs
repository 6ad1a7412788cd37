#:project ../../src/game/Game.csproj

// Every level of the computer player against every other, in matches as the game plays them.
// Both players of a pair get the same deals, once from each seat. Usage: tools/bench league

using Zuvanta;
using Zuvanta.Bridge;
using Zuvanta.Engine;

const int Matches = 200;

GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
var rules = Think.GetRuleKoikoi();
int levels = Think.charactorLevelIDs.Length;
var wins = new int[levels, levels];
for (int level = 1; level < levels; level++)
    for (int rival = 0; rival < level; rival++)
        for (int match = 0; match < Matches; match++)
            Play(match % 2 == 0 ? [level, rival] : [rival, level], seed: (uint)match / 2);

Console.WriteLine($"matches won of {Matches} with {rules.Rounds} rounds; the rest of a pair's matches were drawn");
Console.WriteLine("level  " + string.Concat(Enumerable.Range(0, levels).Select(rival => $"{"on " + rival,7}")) + "    all");
for (int level = 0; level < levels; level++)
{
    var row = Enumerable.Range(0, levels).Select(rival => wins[level, rival]).ToArray();
    Console.WriteLine($"{level,5}  " + string.Concat(row.Select((won, rival) => $"{(rival == level ? "-" : won),7}")) + $"{row.Sum(),7}");
}

void Play(int[] seats, uint seed)
{
    var match = new Brimwell(rules, seed);
    while (match.GetGameState() != GameState.GameOver)
    {
        var player = Think.charactorDatas[Think.charactorLevelIDs[seats[match.GetPlayerToMove()]]];
        match.MakeAction(match.SelectAction(player.Playouts, player.MinScore, player.MaxScore, player.Slope));
    }
    int lead = match.GetScore(rules.Rounds, 0) - match.GetScore(rules.Rounds, 1);
    if (lead != 0) wins[seats[lead > 0 ? 0 : 1], seats[lead > 0 ? 1 : 0]]++;
}
