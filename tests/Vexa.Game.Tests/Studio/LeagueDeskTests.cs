/*
 * Runs custom leagues through StudioApi, from founding to the winner, and checks which requests
 * are refused on the way. Each test builds its own seeded TestWorld on a StoppedClock, logs in and
 * hands the session to the calls that follow. Time moves in two ways: a founder advances his
 * league by hand, while a league joined by letter follows the clock. Found, PlayOwnGame and
 * GetTeam do the recurring steps, and a lineup has to be sent before a league can be joined.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class LeagueDeskTests
{
    private static readonly DateTimeOffset Monday = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    /// <summary>From founding to the title: with the player, other coaches and clubs of the computer, day by day.</summary>
    [Theory]
    [InlineData(6, 6, -1)]
    [InlineData(8, 10, 3)]
    [InlineData(10, 8, 4)]
    public async Task A_league_ends_with_a_winner_and_a_table_that_adds_up(int size, int days, int rule)
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 41, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        string id = await Found(session, size, days, rule);
        Assert.Equal(2, (await StudioApi.GetLeagueDetails(session, id))!.League!.PlayersTags.Count);
        Assert.Equal("studio_refused_league_places", (await StudioApi.StartLeague(session, id))!.ErrorType);
        clock.Now += TimeSpan.FromMinutes(1);
        // One minute later half the places plus one are taken: four of six, five of eight or six
        // of ten. There is still room, so the fill that follows has something to do.
        Assert.Equal(size / 2 + 1, (await StudioApi.GetLeagueDetails(session, id))!.League!.PlayersTags.Count);
        Assert.True((await StudioApi.FillWithAiParticipants(session, id))!.Success);
        Assert.Equal("studio_refused_league_full", (await StudioApi.FillWithAiParticipants(session, id))!.ErrorType);
        await StudioApi.StartLeague(session, id);
        // Starting alone schedules no game. The first advance opens day 0 and each advance in the
        // loop closes one day, so a league of six days takes seven advances.
        Assert.Empty((await StudioApi.GetLeagueDetails(session, id))!.ListGamescores);
        await StudioApi.AdminAdvanceLeague(session, id);

        for (int day = 0; day < days; day++)
        {
            MpCustomLeagueDetailsApiResponse today = (await StudioApi.GetLeagueDetails(session, id))!;
            Assert.Equal((day, size / 2), (today.League!.CurrentDay, today.ListGamescores.Count));
            // Half as many games as clubs name exactly size tags. If these are all distinct, no
            // club plays twice on a day and none rests.
            Assert.Equal(size, today.ListGamescores.SelectMany(game => new[] { game.HomeTeamId, game.VisitorTeamId }).Distinct().Count());
            // Every other day he leaves his game to the studio.
            if (day % 2 == 0)
            {
                await PlayOwnGame(session, own, today);
            }

            Assert.True((await StudioApi.AdminAdvanceLeague(session, id))!.Success);
        }

        MpCustomLeagueDetailsApiResponse end = (await StudioApi.GetLeagueDetails(session, id))!;
        // With size / 2 games a day, the first case ends with 6 * 6 / 2 = 18 past games and the
        // other two with 40, and none may be left open.
        Assert.Equal((CustomLeagueStatus.Finished, 0, days * size / 2), (end.League!.Status, end.ListGamescores.Count, end.ListPastGamescores.Count));
        Assert.Equal(MpCustomLeagueTeamStats.Rank(end.ListTeamStats)[0].GamerTag, end.League.WinnerTag);
        Assert.All(end.ListTeamStats, team => Assert.Equal(days, team.GamesPlayed));
        // Wins add up to the number of games only if each game has one winner, so a draw or a
        // result booked twice would show here.
        Assert.Equal(days * size / 2, end.ListTeamStats.Sum(team => team.Wins));
        Assert.Equal(end.ListPastGamescores.Sum(game => game.HomeScore + game.VisitorScore), end.ListTeamStats.Sum(team => team.PointsScored));
        Assert.Equal(0, end.ListTeamStats.Sum(team => team.GetPointsDiff()));
        // He played on days 0, 2, 4 and so on, which makes (6 + 1) / 2 = 3 games in six days.
        // Games that the studio played in his place do not count for his account.
        Assert.Equal((days + 1) / 2, (await StudioApi.GetUserAccount(session))!.MpTotalGamesPlayed);
        Assert.Equal("studio_refused_league_over", (await StudioApi.AdminAdvanceLeague(session, id))!.ErrorType);
        foreach (MpCustomLeagueGamescore game in end.ListPastGamescores)
        {
            await CheckBoxScore(session, id, game);
        }

        Assert.Contains((await StudioApi.GetInboxMessages(session))!, letter => letter.Type == MpInboxMessage.CustomLeagueType && letter.TagId == id);
    }

    [Fact]
    public async Task Somebody_elses_league_is_joined_by_its_letter_and_goes_on_with_the_calendar()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 42, clock: clock);
        string? session = await LogIn();
        clock.Now += TimeSpan.FromDays(2);
        MpInboxMessage letter = (await StudioApi.GetInboxMessages(session))!.First(message => message.Type == MpInboxMessage.CustomLeagueType);
        Assert.Contains(letter.TagId!, letter.Text, StringComparison.Ordinal);
        // The same call gets three answers: refused without a lineup, accepted once there is one,
        // and refused again because he is a member by then.
        Assert.Equal("studio_refused_no_lineup", (await StudioApi.JoinCustomLeague(session, letter.TagId!))!.ErrorType);
        BasketballTeam own = await SendLineup(session);
        Assert.True((await StudioApi.JoinCustomLeague(session, letter.TagId!))!.Success);
        Assert.Equal("studio_refused_league_member", (await StudioApi.JoinCustomLeague(session, letter.TagId!))!.ErrorType);
        Assert.Equal("studio_refused_league_founder", (await StudioApi.AdminAdvanceLeague(session, letter.TagId!))!.ErrorType);
        MpCustomLeagueDetailsApiResponse first = (await StudioApi.GetLeagueDetails(session, letter.TagId!))!;
        await PlayOwnGame(session, own, first);

        // Whoever stays away is played for, and a clock that was set back takes nothing away.
        clock.Now += TimeSpan.FromDays(3);
        MpCustomLeagueDetailsApiResponse later = (await StudioApi.GetLeagueDetails(session, letter.TagId!))!;
        // Three days on, the league stands at day 3 with three full days of results, including the
        // two games of his own that he missed.
        Assert.Equal((3, 3 * first.ListGamescores.Count), (later.League!.CurrentDay, later.ListPastGamescores.Count));
        // The day must hold although the clock now stands before the league began for him. Going
        // sixty days forward then ends 33 days after he joined, by when the league is finished.
        clock.Now -= TimeSpan.FromDays(30);
        Assert.Equal(3, (await StudioApi.GetLeagueDetails(session, letter.TagId!))!.League!.CurrentDay);
        clock.Now += TimeSpan.FromDays(60);
        Assert.Equal(CustomLeagueStatus.Finished, (await StudioApi.GetMyLeagues(session))!.ListLeagues[0].Status);
    }

    /// <summary>Looking changes nothing that the player sends: the results that he has seen are kept all the same.</summary>
    [Fact]
    public async Task Results_that_somebody_has_seen_stay_as_they_were()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 45, clock: clock);
        string? session = await LogIn();
        await SendLineup(session);
        clock.Now += TimeSpan.FromDays(2);
        string id = (await StudioApi.GetInboxMessages(session))!.First(message => message.Type == MpInboxMessage.CustomLeagueType).TagId!;
        Assert.True((await StudioApi.JoinCustomLeague(session, id))!.Success);
        clock.Now += TimeSpan.FromDays(3);
        string seen = await ListResults();

        using IDisposable nextStart = world.Restart();
        clock.Now += TimeSpan.FromDays(14);
        session = await LogIn();
        // EndsWith leaves room for days played since, as long as newer results stand in front and
        // those already seen keep their order and scores.
        Assert.EndsWith(seen, await ListResults(), StringComparison.Ordinal);

        // The local function captures the variable, not its value, so after the restart it asks
        // with the session of the second login.
        async Task<string> ListResults() =>
            string.Join(' ', (await StudioApi.GetLeagueDetails(session, id))!.ListPastGamescores.Select(game => $"{game.GamedayIndex}:{game.HomeTeamId} {game.HomeScore}-{game.VisitorScore}"));
    }

    [Fact]
    public async Task Between_clubs_of_the_computer_the_players_own_computer_plays()
    {
        using TestWorld world = new(seed: 43, clock: new StoppedClock(Monday));
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        string id = await Found(session, 6, 6, -1);
        await StudioApi.FillWithAiParticipants(session, id);
        await StudioApi.StartLeague(session, id);
        List<MpCustomLeagueGamescore> waiting;
        // The loop has to advance first, since a league that was just started has no games yet. It
        // stops on the first day with games between computer clubs that still wait for this
        // player.
        do
        {
            // On some days another coach has played already, and his computer has taken care of them.
            await StudioApi.AdminAdvanceLeague(session, id);
            waiting = (await StudioApi.GetCustomLeagueAiGamesToPlay(session, id))!.ListGamescores;
        }
        while (waiting.Count == 0);

        // Taken before any result is reported, so that his own game is still open in the copy that
        // PlayOwnGame searches.
        MpCustomLeagueDetailsApiResponse today = (await StudioApi.GetLeagueDetails(session, id))!;
        MpCustomLeagueGamescore first = waiting[0];
        OnlineMatch match = await OnlineMatch.Play(await GetTeam(session, first.HomeTeamId), await GetTeam(session, first.VisitorTeamId));
        Assert.True((await StudioApi.OnCustomLeagueGamePlayed(session, id, first.VisitorTeamId, match, true))!.Success);
        Assert.Equal(waiting.Count - 1, (await StudioApi.GetCustomLeagueAiGamesToPlay(session, id))!.ListGamescores.Count);
        Assert.Equal("studio_refused_not_begun", (await StudioApi.OnCustomLeagueGamePlayed(session, id, first.VisitorTeamId, match, true))!.ErrorType);

        await PlayOwnGame(session, own, today);
        Assert.Equal("studio_refused_not_begun", (await StudioApi.OnCustomLeagueGamePlayed(session, id, first.VisitorTeamId, match, false))!.ErrorType);
        await StudioApi.AdminAdvanceLeague(session, id);
        match.Score.FinalHomeTeamScore -= 30;
        // Thirty points off the home score are enough for the report to be refused as unreadable,
        // no longer as not begun.
        Assert.Equal("studio_refused_unreadable", (await StudioApi.OnCustomLeagueGamePlayed(session, id, first.VisitorTeamId, match, false))!.ErrorType);
    }

    [Fact]
    public async Task The_oldest_finished_league_makes_way_when_the_fridge_is_full()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 44, clock: clock);
        string? session = await LogIn();
        await SendLineup(session);
        string first = await Found(session, 6, 6, -1);
        // Starts at 1 because the first league already counts, which gives LeagueRecord.Most
        // leagues together.
        for (int i = 1; i < LeagueRecord.Most; i++)
        {
            await Found(session, 6, 6, -1);
        }

        Assert.Equal("studio_refused_league_room", (await StudioApi.CreateCustomLeague(session, "One more", 6, 6, false, -1))!.ErrorType);
        await StudioApi.FillWithAiParticipants(session, first);
        await StudioApi.StartLeague(session, first);
        for (int day = 0; day <= 6; day++)
        {
            await StudioApi.AdminAdvanceLeague(session, first);
        }

        // Found asserts success itself, so this call proves that the finished league has made
        // room.
        await Found(session, 6, 6, -1);
        Assert.DoesNotContain((await StudioApi.GetMyLeagues(session))!.ListLeagues, league => league.LeagueId == first);
    }

    /// <summary>
    /// Takes the id from the head of the list and so depends on the newest league standing first.
    /// </summary>
    private static async Task<string> Found(string? session, int size, int days, int rule)
    {
        Assert.True((await StudioApi.CreateCustomLeague(session, "Friday Leftovers", size, days, false, rule))!.Success);
        return (await StudioApi.GetMyLeagues(session))!.ListLeagues[0].LeagueId;
    }

    /// <summary>
    /// Plays and reports the one game of the day that is his; Assert.Single fails when none or
    /// several are open, so the details must date from before his report. His lineup is used
    /// directly only when he is at home. As a visitor his team is fetched by its tag, like any
    /// other.
    /// </summary>
    private static async Task PlayOwnGame(string? session, BasketballTeam own, MpCustomLeagueDetailsApiResponse today)
    {
        StudioUser user = (await StudioApi.GetUserAccount(session))!;
        MpCustomLeagueGamescore game = Assert.Single(today.ListGamescores, game => today.League!.IsToBePlayedBy(user, game));
        BasketballTeam home = game.HomeTeamId == user.GamerTag ? own : await GetTeam(session, game.HomeTeamId);
        OnlineMatch match = await OnlineMatch.Play(home, await GetTeam(session, game.VisitorTeamId), BasketGameConfig.GetConfigFromModifier(today.League!.Modifiers));
        Assert.True((await StudioApi.OnCustomLeagueGamePlayed(session, today.League.LeagueId, game.VisitorTeamId, match, false))!.Success);
    }

    private static async Task<BasketballTeam> GetTeam(string? session, string tag) => JsonConverter.FromJson<BasketballTeam>((await StudioApi.PlayFriendlyGame(session, tag))!.TeamAsJson!)!;

    /// <summary>Everybody who has scored belongs to one of the teams that are shown.</summary>
    private static async Task CheckBoxScore(string? session, string id, MpCustomLeagueGamescore game)
    {
        // Day and home club are enough to name a game, because a club plays only once a day.
        MpCustomLeaguesGamescoreDetailsResponse details = (await StudioApi.GetCustomLeagueGameScoreDetails(session, id, game.GamedayIndex, game.HomeTeamId))!;
        BasketballGameScore score = JsonConverter.FromJson<BasketballGameScore>(details.GameScore!.GameScoreJson!)!;
        Assert.Equal((game.HomeScore, game.VisitorScore), (score.FinalHomeTeamScore, score.FinalVisitorTeamScore));
        // Except leaves the ids that have statistics but no place in the team. Players without
        // statistics are allowed.
        Assert.Empty(score.HomeTeamStats.Keys.Except(JsonConverter.FromJson<BasketballTeam>(details.HomeTeamJson!)!.ListPlayers.Select(player => player.Id)));
        Assert.Empty(score.VisitorTeamStats.Keys.Except(JsonConverter.FromJson<BasketballTeam>(details.VisitorTeamJson!)!.ListPlayers.Select(player => player.Id)));
    }
}
