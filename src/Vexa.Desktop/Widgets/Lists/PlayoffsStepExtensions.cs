using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Desktop.Widgets;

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
}
