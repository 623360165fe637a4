/*
 * Checks how a club arranges itself and how a season seeds its playoffs. Most tests generate a
 * club, upset it by an injury, a wrong position or a played game, and call OrganizePositions,
 * which has to restore batting order, fielding positions, rotation and closer. The others cover
 * contract extensions and seeding, without a game being played.
 */
namespace Vexa.Game.Tests.Baseball;

public sealed class BaseballTeamTests
{
    [Fact]
    public void The_healthy_bat_first_and_everybody_has_a_position()
    {
        using TestWorld world = new();
        BaseballTeam team = SampleBaseballCareer.CreateTeam("Akron");
        BaseballBatter star = team.ListBatters[0];
        star.GetAnInjury(false);

        team.OrganizePositions();

        Assert.Same(star, team.ListBatters[^1]);
        // Both lists are sorted, so the batting order does not matter, but a position missing or
        // given twice does.
        Assert.Equal(BaseballBatter.PositionsList.Order(), team.BattingLineup.Select(batter => batter.CurrentPosition).Order());
    }

    [Fact]
    public void Whoever_fields_is_at_home_there()
    {
        using TestWorld world = new();
        BaseballTeam team = SampleBaseballCareer.CreateTeam("Akron");
        // Everybody starts at first base, so correct positions afterwards can only come from the
        // call below.
        team.ListBatters.ForEach(batter => batter.CurrentPosition = "1B");

        team.OrganizePositions();

        // The designated hitter is left out because he does not field.
        Assert.All(
            team.BattingLineup.Where(batter => batter.CurrentPosition != BaseballBatter.DesignatedHitterPosition),
            batter => Assert.Equal(batter.PreferredPosition, batter.CurrentPosition));
    }

    [Fact]
    public void Five_starters_take_turns()
    {
        using TestWorld world = new();
        BaseballTeam team = SampleBaseballCareer.CreateTeam("Akron"), opponent = SampleBaseballCareer.CreateTeam("Boise");
        List<string> starters = [];
        for (int i = 0; i < 10; i++)
        {
            team.OrganizePositions();
            BaseballGame game = new(team, opponent);
            starters.Add(game.Home.Starter.Id);
            while (!game.IsFinished)
            {
                game.PlayNextPitch();
            }
        }

        Assert.Equal(5, starters.Take(5).Distinct().Count());

        // Who was sent to the showers early is rested earlier.
        Assert.All(starters.CountBy(id => id), starts => Assert.InRange(starts.Value, 1, 3));
    }

    [Fact]
    public void The_best_healthy_reliever_waits_for_the_end()
    {
        using TestWorld world = new();
        BaseballTeam team = SampleBaseballCareer.CreateTeam("Akron");
        // The lowest earned run average comes first. With that reliever injured, the closer has to
        // be the second, and he also stands last among the healthy.
        List<BaseballPitcher> bullpen = [.. team.ListRelievers.OrderBy(reliever => reliever.CareerLine.Era)];
        bullpen[0].GetAnInjury(false);

        team.OrganizePositions();

        Assert.Same(bullpen[1], Assert.Single(team.ListPitchers, pitcher => pitcher.IsSetAsCloser));
        Assert.Same(bullpen[1], team.ListRelievers.Last(reliever => !reliever.IsInjured()));
    }

    [Fact]
    public void A_club_keeps_its_regulars_and_only_the_young_ones_when_it_starts_anew()
    {
        using TestWorld world = new();
        BaseballTeam team = SampleBaseballCareer.CreateTeam("Akron");
        // The batter rated nearest to 80 is good enough to keep, and at 30 he is too old for a
        // club that rebuilds, so only StartRebuilding changes the answer.
        BaseballBatter regular = team.ListBatters.OrderBy(batter => Math.Abs(batter.GetPlayerRating() - 80)).First();
        regular.Age = 30;

        Assert.True(team.IsPlayerWorthyOfExtension(regular));
        team.StartRebuilding();
        Assert.False(team.IsPlayerWorthyOfExtension(regular));
    }

    [Fact]
    public void The_best_two_of_each_conference_wait_for_the_wildcards()
    {
        using TestWorld world = new();
        BaseballSeason season = new();
        season.StartSeason();
        for (int i = 0; i < 30; i++)
        {
            // Ids have two digits so that they sort as text in the order of their numbers. The
            // remainder by 3 spreads the clubs over three conferences.
            season.AddNewTeam(new BaseballTeam("City" + i, "Team" + i, "#102030") { Id = i.ToString("00", null), Conference = i % 3 });
            // The first five clubs of conference 0 get 60 to 48 wins, and the rest have at most
            // 39, falling with the number.
            season.GetTeamStatsById(season.ListTeams[i].Id)!.Wins = i < 15 && i % 3 == 0 ? 60 - i : 40 - i;
        }

        season.SeedPlayoffs();

        Assert.Equal(["00", "01", "02", "03", "04", "05"], season.ListPlayoffsTeamIds.Order());
        // After two from each conference, the best four left are 06, 09 and 12 with 54, 51 and 48
        // wins, then 07 with 33, just ahead of 08 with 32.
        Assert.Equal(["06", "07", "09", "12"], season.ListPlayoffsWildcardTeamIds.Order());
        // Club 15 has 25 wins and is in neither list, which gives -1.
        Assert.Equal([3, 3, -1], new[] { "00", "12", "15" }.Select(season.GetTeamPlayoffsRanking));
    }
}
