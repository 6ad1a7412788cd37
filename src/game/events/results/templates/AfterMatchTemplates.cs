/*
 * Ties the addresses of windows and views to the methods that build their scene objects, while the
 * layouts themselves stay in the other template classes. Register has to run before one of these
 * addresses is looked up.
 */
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
        Template.Register("GameKoikoi/EventBonusUpWindow", static () => BonusTemplates.Offer(1));
        // This address also fits the pattern Event{id}FinalWindow below, but it needs the offer
        // with room for one reward, not the table of points.
        Template.Register("GameKoikoi/Event009FinalWindow", static () => BonusTemplates.Offer(1));
        Template.Register("GameKoikoi/EventBonusUpWindow2", static () => BonusTemplates.Offer(BonusTemplates.MostRewards));
        Template.Register("GameKoikoi/Event{id}FinalWindow", static _ => BonusTemplates.Points());
        Template.Register("GameKoikoi/Event_Final_Button_Bonus", BonusTemplates.Button);
        Template.Register("GameKoikoi/Get_Eff", BonusTemplates.Arrival);
        Template.Register("GameKoikoi/ScoreGuardConfirmWindow", OfferTemplates.Guard);
        Template.Register("GameKoikoi/ScoreGuardSubscriptionWindow", OfferTemplates.FreeGuard);
    }
}
