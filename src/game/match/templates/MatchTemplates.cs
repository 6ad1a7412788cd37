namespace Zuvanta.Match;

/// <summary>The scene of a match and what it creates by address.</summary>
static class MatchTemplates
{
    public static void Register()
    {
        Template.Register("Result/report", ReportTemplate.Build);
        Template.Register(MatchScene.Address, MatchScene.Build);
        Template.Register(CardManager.Address, static () => new("CardManager") { Components = { new CardManager() } });
    }
}
