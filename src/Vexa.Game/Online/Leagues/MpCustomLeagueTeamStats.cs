namespace Vexa.Game.Online;

/// <summary>What one club of a league has done until now.</summary>
public sealed class MpCustomLeagueTeamStats
{
    public string GamerTag = "";
    public int Wins;
    public int Loses;
    public string TeamCity = "";
    public string TeamName = "";
    public string TeamLogo = "";
    public string TeamColor = "";
    public int PointsScored;
    public int PointsAllowed;
    public int TotalRebounds;
    public int TotalAssists;

    /// <summary>Nothing for a club that the computer coaches.</summary>
    public string? CoachName;

    public int GamesPlayed => Wins + Loses;

    public double GetWinPercentage() => GamesPlayed == 0 ? 0 : Wins / (double)GamesPlayed;

    public int GetPointsDiff() => PointsScored - PointsAllowed;

    public string GetTeamName() => $"The {TeamCity} {TeamName}";

    /// <summary>The best first: by won games, then by the difference in points.</summary>
    public static List<MpCustomLeagueTeamStats> Rank(IEnumerable<MpCustomLeagueTeamStats> teams) =>
        [.. teams.OrderByDescending(team => team.GetWinPercentage()).ThenByDescending(team => team.GetPointsDiff())];

    /// <summary>Whom a finished league belongs to; if its answer names nobody, whoever has won most.</summary>
    public static MpCustomLeagueTeamStats? FindChampion(MpCustomLeague league, IReadOnlyList<MpCustomLeagueTeamStats> teams) =>
        teams.FirstOrDefault(team => team.GamerTag == league.GetWinnerTag()) ?? teams.OrderByDescending(team => team.Wins).ThenByDescending(team => team.GetPointsDiff()).FirstOrDefault();
}
