namespace Vexa.Desktop.Widgets;

/// <summary>The question before the coach pays to see other people for a job on his staff.</summary>
public static class OtherCandidates
{
    private static TranslationService Texts => TranslationService.Instance;

    /// <summary>True when others have come. When the club can't pay for them, the player is told.</summary>
    /// <param name="team">Pays.</param>
    /// <param name="price">In training points.</param>
    /// <param name="call">Takes the price and lets them come; false when that failed.</param>
    public static async Task<bool> Ask(BasketballTeam team, int price, Func<BasketballTeam, bool> call)
    {
        if (!await new ConfirmPopup(
            Texts.GetString("coaches_refresh_title"),
            Texts.GetString("coaches_refresh_hint", price, team.TrainingPoints),
            Texts.GetString("coaches_refresh_keep"),
            Texts.GetString("coaches_refresh_act")).Show())
        {
            return false;
        }

        if (!call(team))
        {
            ToastService.Instance.Toast(Texts.GetString("coaches_refresh_error", price));
            return false;
        }

        return true;
    }
}
