/*
 * Follows what ClubYear.Find gives for one club through three states: null before a game is
 * played, the running year once games are finished, and the saved year after the next season has
 * begun. A single test goes through them in that order on one small league, so each step builds on
 * what the earlier ones left in the world.
 */
namespace Vexa.Game.Tests.League;

public class ClubYearTests
{
    [Fact]
    public void A_club_shows_its_last_year_until_it_has_played_again()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam club = season.ListTeams[3];
        Assert.Null(ClubYear.Find(season, club));

        SmallLeague.FinishDay(season);
        SmallLeague.FinishDay(season);
        ClubYear running = ClubYear.Find(season, club)!;
        // Two finished days make two games, and the small league has 16 clubs.
        Assert.Equal((1, 2, 16), (running.Year, running.Wins + running.Losses, running.Clubs));
        Assert.Equal(club.GetOffensiveRating(), running.OffensiveRating);
        Assert.Equal(
            BasketballStatsEngine.GetAssistsRank(season).IndexOf(club) + 1,
            running.Places.Single(place => place.Statistic == ClubYear.Statistic.Assists).Rank);
        ClubYear.Leader scorer = running.Leaders[0];
        Assert.Equal(club.ListPlayers.Max(player => player.GetSeasonPtsPerGame()), scorer.Value);

        // The year is saved before UpgradeTeamAfterSeason resets the club's statistics, because
        // the last Find has to give the same places and leaders from the saved year.
        BasketHistory year = new(1, null, false, 0, 0);
        year.SetSeasonStats(season);
        DataContainer.Instance.SaveSeasonHistory<BasketHistory>([year]);
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, 1, season.ListTeams[0].Id);
        DataContainer.Instance.GetPlayer()!.IncreaseSeasonsCount();
        club.UpgradeTeamAfterSeason(reinitStatsForNewSeason: true, shouldChangeStrategy: false, isPreseason: false);

        ClubYear last = ClubYear.Find(season, club)!;
        Assert.Equal((running.Year, running.Wins, running.OffensiveRating, running.DefensiveRating), (last.Year, last.Wins, last.OffensiveRating, last.DefensiveRating));
        Assert.Equal(running.Places, last.Places);
        Assert.Equal(running.Leaders, last.Leaders);
    }
}
