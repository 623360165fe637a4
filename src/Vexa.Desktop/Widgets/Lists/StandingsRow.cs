namespace Vexa.Desktop.Widgets;

/// <summary>A team's place in a table: its record, or one figure by which teams are ranked.</summary>
/// <param name="Rank">From 1; 0 for who has nothing yet to be ranked by.</param>
/// <param name="Figure">The share of won games, or what the teams are ranked by.</param>
public sealed record StandingsRow(int Rank, string Name, Picture? Emblem, string Figure) : ListRow<StandingsTeamCell>
{
    /// <summary>Empty for what is no team of the league.</summary>
    public string TeamId { get; private init; } = "";

    public string Wins { get; private init; } = "";

    public string Losses { get; private init; } = "";

    /// <summary>The games won or lost in a row, such as "W3". Only shown where there is room.</summary>
    public string Streak { get; init; } = "";

    public string Place => Rank > 0 ? Figures.Whole(Rank) : "";

    public bool HasRecord => Wins.Length > 0;

    public bool HasStreak => Streak.Length > 0;

    public static StandingsRow Of(SportsTeam team, SportsTeamStats teamStats, bool isPlayerTeam, int rank) =>
        Of(team.NameInTable(), TeamUiUtils.GetTeamLogo(team), teamStats.Wins, teamStats.Loses, isPlayerTeam, rank) with { TeamId = team.Id };

    public static StandingsRow Of(AiMinorTeam team, int rank, bool isPlayerTeam) =>
        Of($"{team.City} {team.Name}".TrimStart(), TeamUiUtils.GetTeamLogo(team.Logo, team.Color), team.Wins, team.Loses, isPlayerTeam, rank);

    /// <summary>Any league that counts wins and losses.</summary>
    public static StandingsRow Of(string name, Picture? emblem, int wins, int losses, bool isOwn, int rank) =>
        new(rank, name, emblem, Figures.Ratio(wins + losses == 0 ? 0 : (double)wins / (wins + losses)))
        {
            Wins = Figures.Whole(wins),
            Losses = Figures.Whole(losses),
            IsOwn = isOwn,
        };

    /// <summary>A ranking by another figure than wins.</summary>
    public static StandingsRow Of(SportsTeam team, int rank, string statsToDisplay, bool isPlayerTeam) =>
        new(rank, team.NameInTable(), TeamUiUtils.GetTeamLogo(team), statsToDisplay) { TeamId = team.Id, IsOwn = isPlayerTeam };

    /// <summary>A ranking of things that have no emblem.</summary>
    public static StandingsRow Of(string label, int count, int rank, bool isCoachTeam) =>
        new(rank, label, null, Figures.Grouped(count)) { IsOwn = isCoachTeam };
}
