namespace Vexa.Game.Tests.League;

/// <summary>Two clubs, one of each conference, in which everybody's season is known.</summary>
internal sealed class AwardLeague : BasketballSeason
{
    public AwardLeague(int day)
    {
        SetConfig(new SeasonConfig());
        currentDay = day;
        AddNewTeam(new BasketballTeam("Tacoma", "Tugboats", "#102030") { conference = SportsTeam.CONFERENCE_WEST, coachName = "Whitlock" });
        AddNewTeam(new BasketballTeam("Norfolk", "Anchors", "#302010") { conference = SportsTeam.CONFERENCE_EAST, coachName = "Marsden" });
    }

    public BasketballTeam West => ListTeams[0];

    public BasketballTeam East => ListTeams[1];

    public string[] WinnersOf(int title) => [.. GetAllListPlayers().Where(player => player.listTitles.Contains(title)).Select(player => player.name)];

    /// <summary>A player with his figures per game; he never misses.</summary>
    public sealed class Contender : BasketballPlayer
    {
        public Contender(string name, int position, int games, int points, int rebounds = 0, int assists = 0, int steals = 0, int blocks = 0)
        {
            this.name = name;
            Position = position;
            playerLevel = PLAYER_LEVEL_NORMAL;
            DefenseRating = 30;
            Play(games, points);
            SeasonDefensiveRebounds = games * rebounds;
            SeasonAssists = games * assists;
            SeasonSteals = games * steals;
            SeasonBlocks = games * blocks;
        }

        public double LastSeasonWar
        {
            init => ListSeasonWars.Add(value);
        }

        public void Play(int games, int points)
        {
            seasonGames = SeasonStartedGames += games;
            SeasonFieldGoalsMade = SeasonFieldGoalsAttempts += games * points / 2;
        }
    }
}
