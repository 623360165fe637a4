namespace Vexa.Desktop.Screens.Seasons;

/// <summary>One of the two teams of a playoff series, or of one of its games.</summary>
/// <param name="Seed">Its place in the conference, where that counts.</param>
/// <param name="Score">Won games or points; nothing before the first game.</param>
public sealed record SeriesSide(string Name, Picture Emblem, string Seed = "", string Score = "")
{
    public bool IsOwn { get; init; }

    /// <summary>It has won.</summary>
    public bool IsThrough { get; init; }

    public bool IsOut { get; init; }

    public static SeriesSide Of(BasketballTeam team, string? coachTeamId) => new(team.Name, TeamUiUtils.GetTeamLogo(team)) { IsOwn = team.Id == coachTeamId };

    /// <summary>A team of a series that is being played or is over.</summary>
    public static SeriesSide Of(BasketballTeam team, int wins, PlayoffsBracket.Series series, string? coachTeamId) => Of(team, coachTeamId) with
    {
        Score = series.FirstWins + series.SecondWins == 0 ? "" : Figures.Whole(wins),
        IsThrough = series.Winner == team,
        IsOut = series.Winner is { } winner && winner != team,
    };

    /// <summary>A team with its points of a single game.</summary>
    public static SeriesSide Of(BasketballTeam team, BasketballGameScore game, string? coachTeamId) => Of(team, coachTeamId) with
    {
        Score = Figures.Whole(game.HomeTeamId == team.Id ? game.FinalHomeTeamScore : game.FinalVisitorTeamScore),
        IsThrough = game.GetWinnerTeamId() == team.Id,
    };
}
