/*
 * Wraps one series in a ScoreboardRow, the visitor first and the home team second.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>A playoff series; its score counts won games.</summary>
public sealed record PlayoffsRow(string RoundTitle, string RoundFormat, ScoreboardRow Series) : ListRow<PlayoffsCell>
{
    public static PlayoffsRow Of(
        string roundTitle, string roundFormat, SportsTeam homeTeam, SportsTeam visitorTeam, int homeScore, int visitorScore, bool isInProgress)
    {
        // Both scores stay null until a running series has a won game: 0 and 0 show none, 1 and 0
        // show both.
        bool hasScore = isInProgress && homeScore + visitorScore > 0;
        ScoreboardRow series = new(
            ScoreboardSide.Of(visitorTeam, hasScore ? visitorScore : null),
            ScoreboardSide.Of(homeTeam, hasScore ? homeScore : null),
            TranslationService.Instance.GetString("scoreboard_at"));
        return new PlayoffsRow(roundTitle, roundFormat, series);
    }
}
