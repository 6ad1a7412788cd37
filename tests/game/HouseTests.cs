using System.Text.RegularExpressions;

namespace Zuvanta.Tests;

/// <summary>The folders of the game stand one on another, as its map tells.</summary>
public sealed partial class HouseTests
{
    /// <summary>Files that must know of something above them, by the beginning of their names, and why.</summary>
    static readonly Dictionary<string, string> allowed = new()
    {
        ["api/account/OutGameAPIDataManager.SignIn"] = "What a sign-in has brought is left with the screens that will show it.",
        ["api/local/LocalSaveData"] = "What screens remember is kept in one file, by their own records.",
        ["api/player/CUtil.UserData"] = "Badges follow the player's data.",
        ["bridge/GameStates2"] = "An interrupted match is kept in the player's files.",
        ["match/GameKoikoi2.Events"] = "Missions are counted at the table.",
        ["rewards/login/LoginBonusChecker"] = "The home screen waits for it.",
        ["shell/navigator/SceneMenuButtonsController"] = "Some of its fixed calls lead to a certain screen.",
        ["table/windows/RuleView2"] = "The rules in pictures are a page of the house.",
    };

    [Fact]
    public void No_folder_uses_one_that_stands_above_it()
    {
        string root = ProjectFolder.PathOf("src/game");
        var files = Directory.EnumerateFiles(root, "*.cs", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))
            .Where(static file => file.Contains('/') && !file.StartsWith("obj/") && !file.StartsWith("bin/")).ToArray();
        var floors = FloorsOf(File.ReadAllLines(Path.Combine(root, "README.md")));
        Assert.Equal(files.Select(FolderOf).Distinct().Order(), floors.Keys.Order());

        // Some folders have a ground floor of their own, "shell/navigator".
        string FolderOf(string file) => floors.Keys.Where(folder => file.StartsWith(folder + "/")).MaxBy(static folder => folder.Length) ?? file.Split('/')[0];

        // A type is at home where the file is that has exactly its name.
        var homes = files.Where(static file => !Path.GetFileNameWithoutExtension(file).Contains('.'))
            .GroupBy(static file => Path.GetFileNameWithoutExtension(file).Split('{')[0])
            .Where(same => same.Select(FolderOf).Distinct().Count() == 1).ToDictionary(static same => same.Key, same => FolderOf(same.First()));
        var wrong = new List<string>();
        var needed = new HashSet<string>();
        foreach (string file in files)
        {
            foreach (string name in Names().Matches(Texts().Replace(File.ReadAllText(Path.Combine(root, file)), "")).Select(static match => match.Value).Distinct())
            {
                if (!homes.TryGetValue(name, out string? home) || floors[home] <= floors[FolderOf(file)]) continue;
                if (allowed.Keys.FirstOrDefault(file.StartsWith) is { } exception) needed.Add(exception);
                else wrong.Add($"{file} uses {name}, which stands above it in {home}");
            }
        }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
        Assert.Equal(allowed.Keys.Order(), needed.Order());
    }

    /// <summary>The map lists the folders from the ground up, in a table; those in one row may use each other.</summary>
    static Dictionary<string, int> FloorsOf(string[] map)
    {
        var floors = new Dictionary<string, int>();
        for (int i = 0; i < map.Length; i++)
            if (map[i].StartsWith("| `"))
                foreach (System.Text.RegularExpressions.Match folder in Folders().Matches(map[i].Split('|')[1])) floors.TryAdd(folder.Groups[1].Value, i);
        return floors;
    }

    /// <summary>Comments and texts.</summary>
    [GeneratedRegex("""//[^\n]*|"(\\.|[^"\\\n])*" """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Texts();

    /// <summary>What may name a type: no member of something else, and no function that is called.</summary>
    [GeneratedRegex(@"(?<=\bnew\s+)\w+|(?<![.\w])[A-Za-z]\w+(?![\w(])")]
    private static partial Regex Names();

    [GeneratedRegex("`([\\w/]+)`")]
    private static partial Regex Folders();
}
