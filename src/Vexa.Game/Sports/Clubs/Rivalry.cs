namespace Vexa.Game.Sports;

/// <summary>The first club that beats the coach clearly becomes his rival; the later in the season, the less it takes.</summary>
public static class Rivalry
{
    private const int FirstDay = 4;

    public static bool IsBorn(Season season, GameScore game, SportsTeam coachTeam) =>
        string.IsNullOrEmpty(coachTeam.RivalTeamId)
        && season.CurrentDay >= FirstDay
        && game.HasBeenPlayed()
        && game.GetLoserTeamId() == coachTeam.Id
        && game.GetWinnerScore() - game.GetLoserScore() >= Career.Sport.GetClearMargin(season.CurrentDay);
}
