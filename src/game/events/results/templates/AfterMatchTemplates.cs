namespace Zuvanta.Events;

/// <summary>What follows a match of a festival or of the practice hall.</summary>
static class AfterMatchTemplates
{
    public static void Register()
    {
        Template.Register("GameKoikoi/PointViewCompetition", CompetitionResult.Build);
        Template.Register("GameKoikoi/CompetitionFailedConfirmWindow", OfferTemplates.Return);
        Template.Register("GameKoikoi/PointViewFinalGuardArea", OfferTemplates.GuardArea);
        Template.Register(Event007GameEnd.Address, RaidEndTemplate.Build007);
        Template.Register(Event012GameEnd.Address, RaidEndTemplate.Build012);
        Template.Register("GameKoikoi/ScoreGuardConfirmWindow", OfferTemplates.Guard);
        Template.Register("GameKoikoi/ScoreGuardSubscriptionWindow", OfferTemplates.FreeGuard);
    }
}
