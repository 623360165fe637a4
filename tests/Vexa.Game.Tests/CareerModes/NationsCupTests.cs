/*
 * Plays the basketball world cup inside a running season, through WorldCupEngine and a cup of type
 * RealBasketWorldCup. The first test goes the whole way: teams are generated, the coach's nation
 * is added, players are picked, the cup starts, and days are played until it is finished, with a
 * save and restart in between. The second stops after the picking and looks at the line-up.
 * TestWorld comes first in both, before the season is founded.
 */
namespace Vexa.Game.Tests.CareerModes;

public sealed class NationsCupTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Eight_nations_play_for_a_title_and_the_league_keeps_its_players(bool isWomensLeague)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsWomenLeague = isWomensLeague });
        // The gender is set on the season's players before the teams are generated, because the
        // squads are checked for it below.
        season.ListTeams.SelectMany(team => team.ListPlayers).ToList().ForEach(player => player.Gender = isWomensLeague ? SportsPlayer.GenderFemale : SportsPlayer.GenderMale);
        RealBasketWorldCup cup = WorldCupEngine.GetInstance().CreateWorldCup<RealBasketWorldCup>();
        cup.GenerateTeams(season, new ScoutingMetadata());
        BasketballTeam nation = new("Iceland", "", "#2455A4");
        cup.AddCoachTeam(nation, JsonConverter.FromResFile<List<TeamColor>>("Data/world_cup_countries"), isSkipping: false);
        List<BasketballPlayer> picked = [.. season.ListTeams[3].ListPlayers.Take(3)];
        cup.OnPlayersPicked(season, picked);
        cup.StartCup<BasketballGameDay, BasketballGameScore>();

        Assert.Equal(8, cup.ListTeams.Select(team => team.City).Distinct().Count());
        Assert.All(cup.ListTeams, team => Assert.Equal(12, team.ListPlayers.Count));
        Assert.All(cup.ListTeams.SelectMany(team => team.ListPlayers), player => Assert.Equal(isWomensLeague, player.IsFemale()));
        // A picked player joins the nation as a copy with the same Id, so the cup doesn't hold the
        // season's own object.
        Assert.All(picked, player => Assert.NotSame(player, cup.GetCoachTeam<BasketballTeam>()!.ListPlayers.Single(copy => copy.Id == player.Id)));

        const int halfWay = 3;
        int days = 0;
        while (cup.CurrentStep != WorldCupStep.FINISHED)
        {
            cup.PlayDay(season);
            days++;
            if (days == halfWay)
            {
                // After the restart both season and cup are fetched again; the old references
                // would go on playing the state from before it.
                WorldCupEngine.GetInstance().SavePlayedDays();
                DataContainer.Instance.RestartGame();
                season = BasketballDataContainer.Instance.GetSeason()!;
                cup = WorldCupEngine.GetInstance().GetCurrentWorldCup<RealBasketWorldCup>()!;
                Assert.Equal((halfWay, nation.Id), (cup.CurrentChampionshipDay, cup.GetCoachTeam<BasketballTeam>()!.Id));
            }
        }

        Assert.Equal(7, days);
        Assert.Equal(2, cup.GetTeamStatsById(cup.ChampionTeamId)!.PlayoffsWins);
        // Checked in both directions: the club has the award if the coach's nation won, and lacks
        // it otherwise.
        Assert.Equal(cup.ChampionTeamId == nation.Id, season.ListTeams[0].HasAward(SportsTeam.AwardWorldCup));
    }

    [Theory]
    [InlineData(BasketballPlayer.PositionPointGuard)]
    [InlineData(BasketballPlayer.PositionShootingGuard)]
    public void No_guest_of_the_coach_travels_that_far_to_sit_on_the_bench(int position)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        RealBasketWorldCup cup = WorldCupEngine.GetInstance().OpenWorldCup<RealBasketWorldCup>(season);
        cup.AddCoachTeam(new BasketballTeam("Iceland", "", "#2455A4"), JsonConverter.FromResFile<List<TeamColor>>("Data/world_cup_countries"), isSkipping: false);
        List<BasketballPlayer> guards = [.. season.GetAllListPlayers().Where(player => player.Position == position).Take(3)];

        cup.OnPlayersPicked(season, guards);

        // Assert.Subset takes the larger set first: all three guards must start, although they
        // share one position.
        Assert.Subset(cup.GetCoachTeam<BasketballTeam>()!.GetStarters().ConvertAll(player => player.Id).ToHashSet(), guards.ConvertAll(player => player.Id).ToHashSet());
    }
}
