/*
 * Plays an alumni cup from the choice of its teams to the award. The cup is built from the ranked
 * universities and a small season, then saved, reopened and moved on by one step a day until it is
 * finished. The engines and the data container hold the shared state, so each pass has to save
 * before the next one restarts. The last assertions tie the games, records and champion back to
 * the season.
 */
namespace Vexa.Game.Tests;

public sealed class AlumniCupTests
{
    [Fact]
    public void The_six_best_universities_play_with_copies_of_their_alumni()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        DataContainer container = DataContainer.Instance;
        List<UniversityData> universities = UniversityEngine.GetInstance().GetRankedListUniversities();
        List<BasketballPlayer> players = season.GetAllListPlayers();
        // Index 10 lies outside the six universities that play, so only the two reassignments that
        // follow give cup teams alumni from the season.
        players.ForEach(player => player.universityId = universities[10].Id);
        players[0].universityId = universities[0].Id;
        players.Skip(1).Take(20).ToList().ForEach(player => player.universityId = universities[1].Id);
        BasketAlumniCup cup = WorldCupEngine.GetInstance().CreateWorldCup<BasketAlumniCup>();
        cup.GenerateTeams(season, GameAssets.Get<ScoutingMetadata>());

        Assert.Equal(universities.Take(6).Select(university => university.Id.ToString()), cup.ListTeams.Select(team => team.id));
        // Just one member equals a season player, so the rest of this roster was filled up with
        // others.
        Assert.Equal(players[0], Assert.Single(cup.ListTeams[0].ListPlayers, players.Contains));
        Assert.NotSame(players[0], cup.ListTeams[0].ListPlayers.Find(player => player.id == players[0].id));
        Assert.Equal(
            players.Skip(1).Take(20).OrderByDescending(player => player.GetPlayerRating()).Take(12).Select(player => player.id).Order(),
            cup.ListTeams[1].ListPlayers.Select(player => player.id).Order());
        Assert.All(cup.ListTeams, team => Assert.True(team.ListPlayers.Count >= 10));

        (universities[0].Friendship, universities[2].Friendship, universities[5].Friendship) = (4, 5, 5);
        // Higher friendship comes first and a tie keeps the ranking's order: 5 at index 2, 5 at
        // index 5, then 4 at index 0.
        Assert.Equal([2, 5, 0], cup.GetListInterestedTeamsForCoach(season, season.ListTeams[0]));

        cup.AcceptToCoachTeam(1);
        cup.StartCup<BasketballGameDay, BasketballGameScore>();
        WorldCupEngine.GetInstance().SaveWorldCup();
        int days = 0;
        while (cup.CurrentStep != WorldCupStep.FINISHED)
        {
            // A cup that is closed and opened goes on where it stood.
            container.RestartGame();
            cup = WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketAlumniCup>()!;
            season = BasketballDataContainer.Instance.GetSeason()!;
            cup.GenerateCurrentDayGames();
            cup.StartNextStep<BasketballTeam, BasketballGameDay>(season, container.GetPersonaEngine(), container.GetPostmanEngine());
            WorldCupEngine.GetInstance().SaveWorldCup();
            days++;
        }

        // Six teams meeting once make 6 * 5 / 2 = 15 games, three a day for five days; two
        // semi-finals and a final take two days more.
        Assert.Equal((7, 15 + 2 + 1), (days, cup.listGameDays.Sum(day => day.listGameScores.Count(game => game.hasBeenPlayed()))));
        Assert.Equal((15, 15), (cup.ListTeamStats.Sum(stats => stats.wins), cup.ListTeamStats.Sum(stats => stats.loses)));
        Assert.Equal(2, cup.GetTeamStatsById(cup.ChampionTeamId)!.playoffsWins);
        Assert.Equal(cup.ChampionTeamId == cup.ListTeams[1].id, season.ListTeams[0].hasAward(SportsTeam.AWARD_ALUMNI_CUP));
        Assert.All(season.GetAllListPlayers(), player => Assert.Equal(0, player.seasonGames));
    }
}
