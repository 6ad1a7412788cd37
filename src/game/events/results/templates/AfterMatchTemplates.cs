namespace Zuvanta.Events;

/// <summary>What follows a match of a festival or of the practice hall.</summary>
static class AfterMatchTemplates
{
    public static void Register()
    {
        Template.Register("GameKoikoi/PointViewCompetition", CompetitionResult.Build);
        Template.Register("GameKoikoi/CompetitionFailedConfirmWindow", OfferTemplates.Return);
        Template.Register("GameKoikoi/PointViewFinalGuardArea", OfferTemplates.GuardArea);
        Template.Register("GameKoikoi/ScoreGuardConfirmWindow", OfferTemplates.Guard);
        Template.Register("GameKoikoi/ScoreGuardSubscriptionWindow", OfferTemplates.FreeGuard);
    }
}
