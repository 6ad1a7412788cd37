namespace Zuvanta.Server.Tables;

/// <summary>Where a goal is listed, by the digit under which games know it.</summary>
enum GoalTab { Day = 1, Ever, First, Supporters, Week, Festival }
