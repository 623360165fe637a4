/*
 * Turns a player's answer into a translated sentence: the outcome picks the text key, and the
 * name, money, contract length or city fill it in where that text takes them.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>Tells the coach how the players have answered his offers.</summary>
internal static class OfferAnswers
{
    public static string Describe(OpenOffers.Answer answer)
    {
        TranslationService texts = TranslationService.Instance;
        string name = answer.Player.Name;
        string money = texts.GetString("contract_money", answer.Offer.Money);
        // Team is read only for SignedElsewhere, so such an answer must carry one. An outcome
        // without an arm of its own is worded as a refusal.
        return answer.Outcome switch
        {
            OpenOffers.Outcome.Signed => texts.GetString("offer_answer_signed", name, money, Figures.Years(answer.Offer.Duration)),
            OpenOffers.Outcome.SignedElsewhere => texts.GetString("offer_answer_elsewhere", name, answer.Team!.City),
            OpenOffers.Outcome.Outbid => texts.GetString("offer_answer_outbid", name),
            OpenOffers.Outcome.Thinking => texts.GetString("offer_answer_thinking", name, money, Figures.Years(answer.Offer.Duration)),
            _ => texts.GetString("offer_answer_refused", name),
        };
    }
}
