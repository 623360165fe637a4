namespace Vexa.Game.Sports;

/// <summary>At most one a day, away from both ends of the regular season; legends are spared.</summary>
public static class Injuries
{
    private const int SafeDays = 8;

    public static void Happen(Season season)
    {
        int safeDays = Career.Sport.GetDay(SafeDays);
        if (!season.IsPlayingWithInjuries() || season.IsSummer() || season.isInPlayoffs
            || season.currentDay < safeDays || Math.Abs(season.daysInSeason - season.currentDay) < safeDays)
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
        Logger.Log($"{player.name} got an injury for {player.InjuryDays} days");
        if (season.IsLedByComputer(team))
        {
            team.OrganizePositions();
        }
        else
        {
            Career.Inbox.SendInjuryReport(team, player);
        }
    }
}
