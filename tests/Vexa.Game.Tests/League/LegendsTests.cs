/*
 * Checks how legends come to a club: from the shop's queue, by position or id, or as a gift.
 * Legends.Sign and Legends.Give change the season passed to them, while the queue belongs to the
 * player in the shared DataContainer, so each test opens its own TestWorld first. Two ids matter:
 * UniqueId tells which legend it is, Id tells apart the players within the league.
 */
namespace Vexa.Game.Tests.League;

public sealed class LegendsTests
{
    private static DataContainer Container => DataContainer.Instance;

    [Fact]
    public void Who_stands_in_the_shops_line_arrives_as_he_was_shown()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.GetTeamById(Container.GetPlayerTeamId())!;
        // The line is read once before anybody signs, because each signing moves it on.
        List<BasketballPlayer> line = Legends.ListQueue(season, Container.GetPlayer()!);
        // Guards the test itself: if the whole line had one rating, the comparison below would say
        // little.
        Assert.NotEqual(line.Min(legend => legend.GetPlayerRating()), line.Max(legend => legend.GetPlayerRating()));

        foreach (BasketballPlayer shown in line)
        {
            BasketballPlayer signed = (BasketballPlayer)Legends.Sign(season, team, isFromShop: true)!;
            Assert.Equal((shown.Name, shown.GetPlayerRating()), (signed.Name, signed.GetPlayerRating()));
        }
    }

    [Fact]
    public void The_shop_delivers_its_queue_and_other_legends_never_twice()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0], other = season.ListTeams[1];
        List<BasketballPlayer> pool = BasketballDataContainer.Instance.GetExistingPlayers()[SportsTeam.FreeAgentsName];
        // Copied into a list of its own, so the expectations stay put while the signings use up
        // the queue.
        List<string> queue = [.. Container.GetPlayer()!.GetListIapLegendsQueue(pool)];

        Assert.Equal(queue[0], Add(team, isFromShop: true, null, null).UniqueId);
        // Position "-1" counts as no wish, so the next in the queue comes, just as with null.
        Assert.Equal(queue[1], Add(team, isFromShop: true, "-1", null).UniqueId);
        Assert.Equal(BasketballPlayer.PositionCenter, ((BasketballPlayer)Add(team, isFromShop: true, "4", null)).Position);
        // An id goes past the queue: the third in line joins another club, for two years and
        // without pay.
        SportsPlayer wanted = Add(other, isFromShop: false, null, queue[2]);
        Assert.Equal((queue[2], 2, 0), (wanted.UniqueId, wanted.CurrentContract!.Duration, wanted.CurrentContract.Money));

        // Who plays for another club isn't for sale.
        Assert.DoesNotContain(queue[2], Legends.ListQueue(season, Container.GetPlayer()!).Select(legend => legend.UniqueId));

        // Fills the roster up to eight legends, far enough beyond the first signings for a
        // repeated one to show.
        while (team.ListPlayers.Count(player => player.IsLegendary()) < 8)
        {
            Add(team, isFromShop: false, null, null);
        }

        Assert.Distinct(team.ListPlayers.Where(player => player.IsLegendary()).Select(player => player.UniqueId));
        Assert.Distinct(season.GetAllListPlayers().Select(player => player.Id));

        SportsPlayer Add(BasketballTeam club, bool isFromShop, string? position, string? id) =>
            Legends.Sign(season, club, isFromShop, position, id)!;
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void A_given_legend_stays_for_the_season_or_for_the_next_when_it_is_over(bool isSeasonOver, int years)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        if (isSeasonOver)
        {
            season.OpenOffseason();
        }

        Legends.Give(season, season.ListTeams[0]);

        // Two entries are expected, so one gift brings two legends into the league. Once the
        // season is over they get 2 years instead of 1, as the ending one no longer counts.
        Assert.Equal([years, years], season.GetAllListPlayers().Where(player => player.IsLegendary()).Select(player => player.CurrentContract!.RemainingDuration));
    }

    [Fact]
    public void At_a_university_a_legend_has_his_career_before_him()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });
        BasketballTeam team = season.GetTeamById(Container.GetPlayerTeamId())!;
        // The stats are calculated on a copy, to leave the shared list of legends as it is.
        BasketballPlayer known = RecordCopy.Of(Legends.GetAll()[0]);
        known.CalculateBaseStats();

        BasketballPlayer shown = Legends.Introduce(season, known.UniqueId!)!;
        BasketballPlayer signed = (BasketballPlayer)Legends.Sign(season, team, specificPlayerId: known.UniqueId)!;

        // Without points in his known career, the zeros expected below would prove nothing.
        Assert.True(known.GetTotalPointsMade() > 0);
        Assert.All([shown, signed], legend =>
        {
            Assert.Equal(known.GetPlayerRating(), legend.GetPlayerRating());
            Assert.Equal((0, 0, 0), (legend.GetTotalPointsMade(), legend.MaxPoints, legend.ListTitles.Count));
        });
    }

    [Fact]
    public void No_legend_plays_for_two_clubs_while_another_is_free()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        // Half of the legends are spread over the clubs in turn, which leaves the other half free
        // for the five gifts.
        for (int i = 0; i < Legends.GetAll().Count / 2; i++)
        {
            Legends.Sign(season, season.ListTeams[i % season.ListTeams.Count]);
        }

        for (int i = 0; i < 5; i++)
        {
            // FindLegend chooses first and Give delivers later, so the choice itself has to pass
            // over legends who already play.
            new GiftRequest { LegendId = GiftRequest.FindLegend(null)?.UniqueId }.Give();
        }

        Assert.Distinct(season.GetAllListPlayers().Where(player => player.IsLegendary()).Select(player => player.UniqueId));
    }
}
