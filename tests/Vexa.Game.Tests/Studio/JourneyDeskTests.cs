/*
 * Checks the journey league, which plays its seasons of 33 days by the clock, and what players do
 * to it by training, voting and collecting coins. The tests start from Morning, move a
 * StoppedClock and ask StudioApi for the league or a club's players again. Find and ListIds look
 * at the voyagers, the club these tests train. The last test passes over the account: it builds a
 * JourneyRecord by hand and has JourneyLeague.Describe work out the table.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class JourneyDeskTests
{
    /// <summary>Before the first game of a season's second day.</summary>
    private static readonly DateTimeOffset Morning = new(DateOnly.FromDayNumber(33 * 22400 + 1).ToDateTime(new TimeOnly(8, 0)), TimeSpan.Zero);

    [Fact]
    public async Task The_league_plays_on_by_the_clock_and_what_was_played_stays()
    {
        StoppedClock clock = new(Morning);
        using TestWorld world = new(seed: 41, clock: clock);
        string? session = await LogIn();
        JourneyLeagueInfo before = (await StudioApi.GetJourneyLeagueInfo(session))!;
        // Morning is 08:00 on the second day. The six games of the first day are played and the
        // six of this day are listed but still open.
        Assert.Equal((2, 6, 6), (before.Day, before.ListScores.Count(score => score.IsPlayed()), before.ListScores.Count(score => !score.IsPlayed())));

        clock.Now += TimeSpan.FromDays(2);
        JourneyLeagueInfo after = (await StudioApi.GetJourneyLeagueInfo(session))!;
        Assert.All(after.ListTeams, team => Assert.Equal(3, team.Wins + team.Loses));
        // A result must not be drawn anew when the league is asked for again two days later.
        Assert.Equal(before.ListScores.Last().HomeScore, after.ListScores.Last().HomeScore);

        // From 08:00 on day 4 this leads to 22:24 on day 33, after the last games and before the
        // next season.
        clock.Now += TimeSpan.FromDays(29.6);
        JourneyLeagueInfo end = (await StudioApi.GetJourneyLeagueInfo(session))!;
        Assert.All(end.ListTeams, team => Assert.Equal(33, team.Wins + team.Loses));
        // 33 games cannot be split evenly between home and away, so a club has about 16 or 17 at
        // home, and 15 to 18 are allowed.
        Assert.All(end.ListScores.CountBy(score => score.HomeTeamId), club => Assert.InRange(club.Value, 15, 18));
        // Everybody has met everybody three times.
        Assert.All(end.ListScores.CountBy(score => string.Join('-', new[] { score.HomeTeamId, score.VisitorTeamId }.Order())), pair => Assert.Equal(3, pair.Value));
        Assert.InRange(end.GetStandings()[0].Wins, 19, 31);

        // One more day is the first of the next season, which must remember the winner of the old
        // one.
        clock.Now += TimeSpan.FromDays(1);
        JourneyLeagueInfo next = (await StudioApi.GetJourneyLeagueInfo(session))!;
        Assert.Equal((end.Season + 1, 1, end.GetStandings()[0].TeamId), (next.Season, next.Day, next.LastWinnerId));
    }

    [Fact]
    public async Task Training_costs_what_the_studio_says_and_lasts()
    {
        StoppedClock clock = new(Morning);
        using TestWorld world = new(seed: 42, clock: clock);
        string? session = await LogIn();
        JourneyPlayer player = await Find(session, 0);
        int price = (await StudioApi.GetJourneyLeagueInfo(session))!.GetTrainingPrice(player.ShootingRating)!.Value;

        Assert.Equal("studio_refused_journey_price", (await StudioApi.TrainJourneyPlayer(session, player.PlayerId, price - 1, 0, false))!.ErrorType);
        // Paid with points, the answer's Points is the price taken. With true as the last
        // argument, as below, the price is in coins and leaves the account's purse.
        Assert.Equal(price, (await StudioApi.TrainJourneyPlayer(session, player.PlayerId, price, 0, false))!.Points);
        clock.Now += TimeSpan.FromDays(9);
        int coins = (await StudioApi.GetUserAccount(session))!.JourneyCurrency;
        price = (await StudioApi.TrainJourneyPlayer(session, player.PlayerId, 0, 0, true))!.Points;
        Assert.InRange(price, 1, coins);
        Assert.Equal(coins - price, (await StudioApi.GetUserAccount(session))!.JourneyCurrency);

        Assert.True((await StudioApi.VoteForJourneyPlayerWeek(session, player.PlayerId))!.Success);
        Assert.Equal("studio_refused_journey_voted", (await StudioApi.VoteForJourneyPlayerWeek(session, player.PlayerId))!.ErrorType);
        clock.Now += TimeSpan.FromDays(40);
        // Two lessons, one for points and one for coins, have raised the rating by four, and the
        // change of season in between has not undone it.
        Assert.Equal(player.ShootingRating + 4, (await Find(session, 0)).ShootingRating);
        Assert.False((await StudioApi.GetUserAccount(session))!.JourneyHasVotedThisWeek);
    }

    [Fact]
    public async Task Some_go_ashore_after_each_season_and_last_of_all_whoever_was_trained()
    {
        StoppedClock clock = new(Morning);
        using TestWorld world = new(seed: 43, clock: clock);
        string? session = await LogIn();
        JourneyPlayer pupil = await Find(session, 0);
        await StudioApi.TrainJourneyPlayer(session, pupil.PlayerId, 500, 0, false);
        List<string> first = await ListIds(session);
        int seasons = 0;
        // Goes on season by season until the trained player has left. The range after the loop
        // says when that must be.
        while ((await ListIds(session)).Contains(pupil.PlayerId))
        {
            clock.Now += TimeSpan.FromDays(33);
            seasons++;
            Assert.InRange((await StudioApi.GetJourneyLeagueInfo(session))!.Newcomers, 10, 80);
        }

        Assert.InRange(seasons, 6, 8);
        // Many players have left by now, but only the one who was trained is listed as gone.
        Assert.Equal(pupil.PlayerId, Assert.Single((await StudioApi.GetJourneyLeagueInfo(session))!.ListGone).PlayerId);
        List<string> now = await ListIds(session);
        // Still ten different players, and none of those the club began with.
        Assert.Equal((10, 0), (now.Distinct().Count(), now.Intersect(first).Count()));
    }

    [Theory]
    [InlineData(1, 510)]
    [InlineData(50, 310)]
    public async Task The_purse_fills_up_for_whoever_looks_in_and_waits_thirty_days_for_others(int daysBetweenLooks, int coins)
    {
        StoppedClock clock = new(Morning);
        using TestWorld world = new(seed: 45, clock: clock);
        string? session = await LogIn();
        // The first look starts the count, so it has to come before the clock moves.
        await StudioApi.GetJourneyLeagueInfo(session);
        for (int day = 0; day < 50; day += daysBetweenLooks)
        {
            clock.Now += TimeSpan.FromDays(daysBetweenLooks);
            await StudioApi.GetJourneyLeagueInfo(session);
        }

        // Ten coins a day: 10 + 50 * 10 = 510 for daily looks. After a single gap of 50 days only
        // 30 are paid, so 10 + 30 * 10 = 310.
        Assert.Equal(coins, (await StudioApi.GetUserAccount(session))!.JourneyCurrency);
    }

    [Fact]
    public async Task Other_coaches_follow_a_club_that_pulls_away_from_its_second_season_on()
    {
        StoppedClock clock = new(Morning);
        using TestWorld world = new(seed: 46, clock: clock);
        string? session = await LogIn();
        foreach (JourneyPlayer player in (await StudioApi.GetJourneyTeamPlayers(session, "voyagers"))!.ListPlayers)
        {
            // Twenty rounds through the skills for each player, to put the voyagers well ahead of
            // the league.
            for (int lesson = 0; lesson < 20 * JourneyPlayer.RatingsCount; lesson++)
            {
                await StudioApi.TrainJourneyPlayer(session, player.PlayerId, 500, lesson % JourneyPlayer.RatingsCount, false);
            }
        }

        // Taken before the season changes, because the other clubs catch up only with the next
        // one. They must gain 4 to 20 points and still stay behind.
        double before = await Rate("titans");
        clock.Now += TimeSpan.FromDays(33);
        Assert.InRange(await Rate("titans") - before, 4, 20);
        Assert.True(await Rate("voyagers") > await Rate("titans"));

        // The mean over the players of each one's mean over his skills.
        async Task<double> Rate(string club) =>
            (await StudioApi.GetJourneyTeamPlayers(session, club))!.ListPlayers.Average(player => Enumerable.Range(0, JourneyPlayer.RatingsCount).Average(player.GetRating));
    }

    [Fact]
    public void The_best_club_there_can_be_wins_the_season_and_loses_some_games()
    {
        using TestWorld world = new(seed: 44, clock: new StoppedClock(Morning + TimeSpan.FromDays(31.6)));
        JourneyRecord record = new();
        // The last digit of i picks the player and the digits before it the skill, so each skill
        // of each player gets 90 lessons. For example, i = 13 is a lesson for voyagers-3 in skill
        // 1.
        record.Trainings.AddRange(Enumerable.Range(0, 10 * JourneyPlayer.RatingsCount * 90).Select(i => new JourneyTraining { PlayerId = $"voyagers-{i % 10}", Rating = i / 10 % JourneyPlayer.RatingsCount }));
        JourneyTeam best = JourneyLeague.Describe(record).GetStandings()[0];
        Assert.Equal("voyagers", best.TeamId);
        // The upper bound shows that training pays, the lower one that even the best club can be
        // beaten.
        Assert.InRange(best.Loses, 1, 9);
    }

    private static async Task<List<string>> ListIds(string? session) => (await StudioApi.GetJourneyTeamPlayers(session, "voyagers"))!.ListPlayers.ConvertAll(player => player.PlayerId);

    /// <summary>
    /// The place is the position in the voyagers' list. After a season it may be held by somebody
    /// else.
    /// </summary>
    private static async Task<JourneyPlayer> Find(string? session, int place) => (await StudioApi.GetJourneyTeamPlayers(session, "voyagers"))!.ListPlayers[place];
}
