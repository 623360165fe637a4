namespace Vexa.Game.Sports;

/// <summary>At most one a day, away from both ends of the regular season; legends are spared.</summary>
public static class Injuries
{
    private const int SafeDays = 8;

    public static void Happen(Season season)
    {
        RestWithoutGame(season);
        int safeDays = Career.Sport.GetDay(SafeDays);
        if (!season.IsPlayingWithInjuries() || season.IsSummer() || season.IsInPlayoffs
            || season.CurrentDay < safeDays || Math.Abs(season.DaysInSeason - season.CurrentDay) < safeDays)
        {
            return;
        }

        bool areHardInjuriesOn = season.GetSeasonConfig().AreHardInjuriesEnabled;
        if (RandomExtension.RollD100() >= (areHardInjuriesOn ? 60 : Career.Sport.InjuryChance)
            || season.Teams.Sample() is not { } team
            || team.Players.Sample() is not { } player
            || player.IsLegendary())
        {
            return;
        }

        player.GetAnInjury(areHardInjuriesOn);
        Logger.Log($"{player.Name} got an injury for {player.InjuryDays} days");
        if (season.IsLedByComputer(team))
        {
            team.OrganizePositions();
        }
        else
        {
            Career.Inbox.SendInjuryReport(team, player);
        }
    }

    /// <summary>Injuries last days, not games: who has no game today heals, too.</summary>
    private static void RestWithoutGame(Season season)
    {
        IEnumerable<SportsPlayer> resting = season.Teams.Where(team => season.GetTodaysGame(team.Id) is null).Append(season.FreeAgents).SelectMany(team => team.Players);
        if (season.IsPreseason || season.IsInPlayoffs || season.GetTodaysGame(DataContainer.Instance.GetPlayerTeamId()) is null)
        {
            // The minor team plays on the club's days of the regular season only.
            resting = resting.Concat(DataContainer.Instance.GetMinorTeam<MinorTeam>()?.GetListPlayers<SportsPlayer>() ?? []);
        }

        foreach (SportsPlayer player in resting)
        {
            player.RestForInjury(false);
        }
    }
}
