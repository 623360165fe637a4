namespace Vexa.Desktop.Widgets;

/// <summary>Tells the coach how the players have answered his offers.</summary>
internal static class OfferAnswers
{
    public static string Describe(OpenOffers.Answer answer)
    {
        TranslationService texts = TranslationService.Instance;
        string name = answer.Player.name;
        return answer.Outcome switch
        {
            OpenOffers.Outcome.Signed => texts.GetString(
                "offer_answer_signed", name, texts.GetString(Career.Mode.Word("contract_money"), answer.Offer.money), Figures.Years(answer.Offer.duration)),
            OpenOffers.Outcome.SignedElsewhere => texts.GetString("offer_answer_elsewhere", name, answer.Team!.city),
            OpenOffers.Outcome.Outbid => texts.GetString("offer_answer_outbid", name),
            _ => texts.GetString("offer_answer_refused", name),
        };
    }
}
