namespace Vexa.Game.Football;

/// <summary>Founds the league of a new football career around the coach's team, and invents players.</summary>
public static class FootballGenerator
{
    /// <summary>Founds and stores a whole career in the current slot. When it fails the slot stays as it was.</summary>
    public static Task<CareerStepResult> FoundCareer(City city, string coachName) => LeagueFounder.Found<FootballSeason, FootballTeam>(
        city, coachName, new SeasonConfig { AreInjuriesEnabled = true }, (season, team) => team.GenerateTeam(season.ListFreeNames(), season.IsUsingRandomRoster));

    public static List<FootballPlayer> GenerateListPlayers(int count, int level)
    {
        List<string> names = Career.Season!.ListFreeNames();
        List<FootballPlayer> players = [];
        while (players.Count < count)
        {
            FootballPlayer player = FootballPlayer.GeneratePlayer(Surnames.Draw(names, players), FootballTeam.DrawPosition(), level, 0);
            if (level == SportsPlayer.PlayerLevelRookie)
            {
                player.GeneratePotential();
            }

            players.Add(player);
        }

        return players;
    }
}
