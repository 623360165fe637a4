namespace Vexa.Desktop.Widgets;

/// <summary>A game as the scoreboard has it: the visitor first.</summary>
/// <param name="Note">Stands in place of the score while there is none.</param>
public sealed record ScoreboardRow(ScoreboardSide Visitor, ScoreboardSide Home, string Note) : ListRow<ScoreboardCell>
{
    /// <summary>Leads to the score of a game that was played.</summary>
    public GameScoreArgs? PlayedGame { get; init; }

    public bool HasScore => Visitor.Score is not null && Home.Score is not null;

    public bool HasVisitorWon => Visitor.Score > Home.Score;

    public bool HasHomeWon => Home.Score > Visitor.Score;

    public static ScoreboardRow Of(BasketballGameScore? gameScore, SportsTeam homeTeam, SportsTeam visitorTeam)
    {
        bool isPlayed = gameScore?.HasBeenPlayed() == true;
        return new ScoreboardRow(
            ScoreboardSide.Of(visitorTeam, isPlayed ? gameScore?.FinalVisitorTeamScore : null),
            ScoreboardSide.Of(homeTeam, isPlayed ? gameScore?.FinalHomeTeamScore : null),
            TranslationService.Instance.GetString("scoreboard_at"));
    }
}
