/*
 * Provides the league that the award tests vote on. AwardLeague sets up its config and day and
 * adds the western club before the eastern one, which West and East rely on by index. Contender
 * turns figures per game into season totals in its constructor, and an object initializer can then
 * override single values.
 */
namespace Vexa.Game.Tests.League;

/// <summary>Two clubs, one of each conference, in which everybody's season is known.</summary>
internal sealed class AwardLeague : BasketballSeason
{
    public AwardLeague(int day)
    {
        SetConfig(new SeasonConfig());
        CurrentDay = day;
        AddNewTeam(new BasketballTeam("Tacoma", "Tugboats", "#102030") { Conference = SportsTeam.ConferenceWest, CoachName = "Whitlock" });
        AddNewTeam(new BasketballTeam("Norfolk", "Anchors", "#302010") { Conference = SportsTeam.ConferenceEast, CoachName = "Marsden" });
    }

    public BasketballTeam West => ListTeams[0];

    public BasketballTeam East => ListTeams[1];

    public string[] WinnersOf(int title) => [.. GetAllListPlayers().Where(player => player.ListTitles.Contains(title)).Select(player => player.Name)];

    /// <summary>A player with his figures per game; he never misses.</summary>
    public sealed class Contender : BasketballPlayer
    {
        public Contender(string name, int position, int games, int points, int rebounds = 0, int assists = 0, int steals = 0, int blocks = 0)
        {
            Name = name;
            Position = position;
            PlayerLevel = PlayerLevelNormal;
            Age = 25;
            DefenseRating = 30;
            Play(games, points);
            SeasonDefensiveRebounds = games * rebounds;
            SeasonAssists = games * assists;
            SeasonSteals = games * steals;
            SeasonBlocks = games * blocks;
        }

        public double LastSeasonWar
        {
            // Appends to the list of past seasons instead of replacing the last one.
            init => ListSeasonWars.Add(value);
        }

        public void Play(int games, int points)
        {
            // The starts grow first and the games then take over their total. If an initializer
            // has lowered the starts, a later call overwrites the games too: 51 games with 19
            // starts become 20 after one more.
            SeasonGames = SeasonStartedGames += games;
            // Each basket counts two points, so an odd product of games and points loses one.
            SeasonFieldGoalsMade = SeasonFieldGoalsAttempts += games * points / 2;
        }
    }
}
