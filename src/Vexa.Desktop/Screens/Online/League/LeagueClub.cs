namespace Vexa.Desktop.Screens.Online;

/// <summary>One of the clubs of a league as the fridge shows it.</summary>
/// <param name="Stats">What it has done.</param>
/// <param name="Team">Its name and colours; the player's own as it is now.</param>
/// <param name="IsOwn">Whether it is the player's.</param>
public sealed record LeagueClub(MpCustomLeagueTeamStats Stats, SportsTeam Team, bool IsOwn)
{
    public Picture? Emblem => TeamUiUtils.GetTeamLogo(Team);

    public string Name => $"{Team.City} {Team.Name}".Trim();

    /// <summary>"You", a first name, or who else leads it.</summary>
    public string Coach => IsOwn ? TranslationService.Instance.GetString("league_you")
        : string.IsNullOrEmpty(Stats.CoachName) ? TranslationService.Instance.GetString("league_computer")
        : Stats.CoachName.Split(' ')[0];

    public static LeagueClub Of(MpCustomLeagueTeamStats stats, SportsTeam? own) =>
        new(stats, own ?? new BasketballTeam(stats.TeamCity, stats.TeamName, stats.TeamColor) { Logo = stats.TeamLogo }, own is not null);
}
