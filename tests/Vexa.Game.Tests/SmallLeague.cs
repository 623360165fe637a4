/*
 * Builds a ready basketball season for tests: sixteen generated teams, a coach who owns the first
 * of them, a calendar, and the season saved. Found must run inside a TestWorld, since it writes to
 * the shared data containers; FinishDay then passes a day through DayClosing.
 */
namespace Vexa.Game.Tests;

/// <summary>A career in a league of sixteen teams, as small as a league can be that plays playoffs.</summary>
internal static class SmallLeague
{
    private const int TeamsCount = 16;
    private const int RosterSize = 11;

    public static BasketballSeason Found(SeasonConfig? config = null)
    {
        BasketballSeason season = new();
        season.SetConfig(config ?? new SeasonConfig { Is16TeamsLeague = true });
        season.StartSeason();
        for (int i = 0; i < TeamsCount; i++)
        {
            season.AddNewTeam(CreateTeam(i));
        }

        // Needs the teams to exist, because the coach is tied to the id of the first one.
        DataContainer.Instance.SavePlayer(new PlayerProfile { TeamId = season.ListTeams[0].Id });
        season.GenerateDaysForSeason(season.DaysInSeason);
        BasketballDataContainer.Instance.SaveSeason(season, true);
        return season;
    }

    public static void FinishDay(BasketballSeason season) => DayClosing.Pass(season);

    private static BasketballTeam CreateTeam(int number)
    {
        // Even numbers go to conference 0 and odd ones to 1, which gives eight teams each.
        BasketballTeam team = new("City " + number, "Team " + number, "#102030") { Conference = number % 2 };
        for (int i = 0; i < RosterSize; i++)
        {
            // With 11 players, i % 5 gives position 0 three players and positions 1 to 4 two each.
            BasketballPlayer player = BasketballPlayer.GeneratePlayer($"Player {number}-{i}", i % 5, SportsPlayer.PlayerLevelNormal, 0);
            player.CurrentContract = new SportsContract(2, 5, false, false);
            team.AddNewPlayer(player);
        }

        team.TeamMoney = 100;
        team.OrganizePositions();
        return team;
    }
}
