namespace Vexa.Desktop.Widgets;

/// <summary>A player's team on a leaderboard of the hosted backend.</summary>
public sealed record LeaderboardRow(int Rank, string TeamName, Picture? Emblem, string Value) : ListRow<LeaderboardCell>
{
    private const string TeamSeparator = ":/:";
    private const int PartsOfTeam = 4;
    private const int Medals = 3;

    public override bool CanBeOpened => false;

    public bool HasMedal => Rank is > 0 and <= Medals;

    public bool IsFirst => Rank == 1;

    public bool IsSecond => Rank == 2;

    /// <param name="teamAddress">Where the backend keeps city, name, colour and logo of the player's team.</param>
    /// <param name="position">Counted from 0.</param>
    /// <param name="statValue">What he has posted.</param>
    /// <param name="isOwn">Whether it is the one who plays here.</param>
    public static LeaderboardRow Of(string? teamAddress, int position, int statValue, bool isOwn)
    {
        string[] team = (teamAddress ?? "").Split(TeamSeparator);
        bool isKnown = team.Length >= PartsOfTeam;
        return new LeaderboardRow(
            position + 1,
            isKnown ? $"{team[0]} {team[1]}".Trim() : TranslationService.Instance.GetString("leaderboards_unknown_team"),
            isKnown ? TeamUiUtils.GetTeamLogo(team[3]) : null,
            Figures.Grouped(statValue))
        {
            IsOwn = isOwn,
        };
    }
}
