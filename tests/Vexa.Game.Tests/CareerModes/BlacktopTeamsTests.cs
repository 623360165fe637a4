/*
 * Builds street crews for a small test league with BlacktopTeams.CreateBlacktopTeam and checks who
 * is in them. The theory takes one built-in crew per team type and plays it against the coach's
 * team until the game ends itself; the fact passes in a hand-made crew of legends. Both go through
 * Call, which takes the league's first team as the coach's own.
 */
namespace Vexa.Game.Tests.CareerModes;

public class BlacktopTeamsTests
{
    [Theory]
    [InlineData(BlacktopTeam.TeamType.BENCH)]
    [InlineData(BlacktopTeam.TeamType.RANDOM)]
    [InlineData(BlacktopTeam.TeamType.RANDOM_STARS)]
    [InlineData(BlacktopTeam.TeamType.LEGENDS)]
    public void Every_crew_plays_to_21_with_copies_of_its_players(BlacktopTeam.TeamType type)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam own = season.ListTeams[0];

        // Two sit on the bench, and one rival is an all-star: both crews have to find others.
        own.SetListPlayers(own.ListPlayers.GetRange(0, 7));
        // The rival star is the one a crew of stars must open with. The coach's second starter is
        // made an all-star too, to show that level alone does not let one of his five starters
        // join the other side.
        BasketballPlayer star = season.ListTeams[3].ListPlayers[8];
        (star.PlayerLevel, own.ListPlayers[1].PlayerLevel) = (SportsPlayer.PlayerLevelAllStar, SportsPlayer.PlayerLevelAllStar);

        BasketballTeam crew = Call(season, GameAssets.Get<BlacktopTeams>().ListTeams.First(team => team.Type == type));

        Assert.Equal(BlacktopTeams.TeamSize, crew.ListPlayers.Select(player => player.Id).Distinct().Count());
        // A crew member may share his id with a league player but must be another object, so that
        // a street game cannot change the one in the season.
        Assert.DoesNotContain(crew.ListPlayers, player => ReferenceEquals(player, season.GetPlayerById(player.Id)));
        Assert.DoesNotContain(crew.ListPlayers, player => own.ListPlayers.Take(BlacktopTeams.TeamSize).Any(starter => starter.Id == player.Id));
        Assert.Equal(
            type switch { BlacktopTeam.TeamType.BENCH => own.ListPlayers[5].Id, BlacktopTeam.TeamType.RANDOM_STARS => star.Id, _ => crew.ListPlayers[0].Id },
            crew.ListPlayers[0].Id);
        BasketballGame game = FriendlyMatch.OnTheStreet(season, own, crew, false);
        while (!game.IsFinished)
        {
            game.PlayNextAction(null);
        }

        // The upper bound leaves room for a basket worth two: 20 points become 22, one above the
        // target of 21.
        Assert.InRange(Math.Max(game.HomeTeamScore, game.VisitorTeamScore), BasketballGame.BlacktopPoints, BasketballGame.BlacktopPoints + 1);
    }

    [Fact]
    public void Legends_stand_at_their_positions_under_the_names_of_the_street()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsWomenLeague = true });

        // An entry may carry a street name after the dash. The last one pairs a name with an id
        // unlike the others, and a player called Tambourine is still expected.
        BasketballTeam crew = Call(season, new BlacktopTeam
        {
            Type = BlacktopTeam.TeamType.LEGENDS,
            City = "Brooklyn",
            Name = "Loudspeakers",
            ListLegendIds = ["legend_60-Grand Piano", "legend_02", "legend_03", "legend_04", "nobody-Tambourine"],
        });

        Assert.Equal([.. crew.ListPlayers.Select(player => player.Position).Order()], crew.ListPlayers.Select(player => player.Position));
        Assert.All(crew.ListPlayers, player => Assert.True(player.IsFemale() && player.IsLegendary() && player.BaseFieldGoalPercentage > 0));
        Assert.Superset(new HashSet<string> { "Grand Piano", "Bridgeforth", "Tambourine" }, crew.ListPlayers.Select(player => player.Name).ToHashSet());
        // The street name belongs to the crew's copy; the shared list of existing players must not
        // take it over.
        Assert.DoesNotContain(BasketballDataContainer.Instance.GetExistingPlayers()[SportsTeam.FreeAgentsName], legend => legend.Name == "Grand Piano");
    }

    private static BasketballTeam Call(BasketballSeason season, BlacktopTeam crew) =>
        BlacktopTeams.CreateBlacktopTeam(season, season.ListTeams[0], crew)!;
}
