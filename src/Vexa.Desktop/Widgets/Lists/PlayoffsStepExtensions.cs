/*
 * Turns playoff steps into translated texts, one for the title of a round and one for how a club's
 * finished season ended.
 */
using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// DescribeEnd looks up steps without a case of their own by their distance from Wildcard, so
/// Wildcard takes entry 0 of the translated array; the enum's order and the array's must agree. A
/// season whose last step is null gets a general text.
/// </summary>
internal static class PlayoffsStepExtensions
{
    /// <summary>The round as the players call it. The playoffs count them differently.</summary>
    public static string GetTitle(this PlayoffsStep step) => TranslationService.Instance.GetString(step switch
    {
        PlayoffsStep.Wildcard => "playoffs_first_round",
        PlayoffsStep.FirstRound => "playoffs_second_round",
        PlayoffsStep.SecondRound => "playoffs_third_round",
        PlayoffsStep.Finale => "playoffs_finale_series",
        _ => "playoffs_title",
    });

    /// <summary>How far the club came in a finished season.</summary>
    public static string DescribeEnd(this ClubSeason season) => season.Last switch
    {
        PlayoffsStep.None => TranslationService.Instance.GetString("end_season_no_playoffs_title"),
        PlayoffsStep.Finale => TranslationService.Instance.GetString("end_season_finalist"),
        PlayoffsStep.Finished => TranslationService.Instance.GetString("end_season_champion"),
        { } last => TranslationService.Instance.GetStringArray("end_season_rounds")[last - PlayoffsStep.Wildcard],
        null => TranslationService.Instance.GetString("end_season_playoffs"),
    };
}
