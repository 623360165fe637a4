/*
 * Plays the arena through StudioApi as a client would and checks the rules its answers follow:
 * which courts are open, how a club's rating is kept, energy, points, chests and the purchase of
 * players. The tests log in and send a lineup first, then ask for opponents before reporting a
 * game, because a result without that request is refused. Time comes from a StoppedClock handed to
 * the TestWorld, so a new day begins when a test moves it.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class ArenaDeskTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    public void Who_never_rises_plays_on_every_court_too_even_if_he_only_has_time_once_a_week(int daysBetweenVisits)
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 1, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(clock: clock);
        MpArenaCourts courts = GameAssets.Get<MpArenaCourts>();
        HashSet<string> lowest = [];
        // There are as many visits as courts, and the clock moves on after each. The lowest court
        // of the day must therefore be a different one at every visit, or the final count falls
        // short.
        for (int visit = 0; visit < courts.ListCourts.Count; visit++, clock.Now += TimeSpan.FromDays(daysBetweenVisits))
        {
            Assert.Equal(MpArenaCourts.CourtsADay, courts.ListToday().Distinct().Count());
            lowest.Add(courts.ListToday()[0].Id);
        }

        Assert.Equal(courts.ListCourts.Count, lowest.Count);
    }

    /// <summary>
    /// Each pair is a court's place and a rating: the first court is open at 900, the second opens
    /// at exactly 1500 and the third at exactly 1800.
    /// </summary>
    [Fact]
    public void Higher_courts_need_the_rating_at_whose_height_they_hang() =>
        Assert.Equal([true, false, true, false, true], new[] { (0, 900), (1, 1499), (1, 1500), (2, 1799), (2, 1800) }.Select(court => MpArenaCourts.IsOpen(court.Item1, court.Item2)));

    [Fact]
    public async Task Each_of_his_clubs_hangs_at_a_height_of_its_own()
    {
        using TestWorld world = new(seed: 33);
        string? session = await LogIn();
        BasketballTeam first = await SendLineup(session);
        // Asking for opponents is what begins a game; the result reported next is accepted because
        // of it.
        string? opponent = (await StudioApi.GetArenaOpponents(session))!.ListOpponents[0].GamerTag;
        int height = (await StudioApi.OnArenaGamePlayed(session, opponent, 100, 90, 1))!.ArenaElo;
        // Sends another lineup, so the account now stands with a second club, whose height starts
        // at its Elo plus 200.
        await SendLineup(session);
        StudioUser second = (await StudioApi.GetUserAccount(session))!;
        Assert.Equal(second.Elo + 200, second.ArenaElo);
        // Sending the first team again must bring back the height it had reached, not a fresh
        // start.
        await StudioApi.SaveTeam(session, JsonConverter.ToJson(first), 0, 0, "15", "Coach");
        Assert.Equal(height, (await StudioApi.GetUserAccount(session))!.ArenaElo);
    }

    [Fact]
    public async Task A_day_in_the_arena_fills_its_chests_and_the_next_one_begins_anew()
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 31, clock: clock);
        string? session = await LogIn();
        await SendLineup(session);
        int money = 0;
        for (int game = 0; game < 5; game++)
        {
            StudioUser before = (await StudioApi.GetUserAccount(session))!;
            List<StudioUser> up = (await StudioApi.GetArenaOpponents(session))!.ListOpponents;
            Assert.Equal([3, 3, 2, 2, 1, 1], up.Select(coach => coach.Rank));
            // Asking again before playing gives the same opponents in the same order, so nobody
            // can draw until the list suits him.
            Assert.Equal(up.Select(coach => coach.GamerTag), (await StudioApi.GetArenaOpponents(session))!.ListOpponents.Select(coach => coach.GamerTag));

            bool wins = game != 1;
            // The studio multiplies by what it knows, not by what it is told.
            MpArenaGameResponse answer = (await StudioApi.OnArenaGamePlayed(session, up[0].GamerTag, wins ? 126 : 90, wins ? 90 : 126, 9))!;
            // A win brings 24 points and a defeat 2, and each game costs one energy: 4 is left
            // after the first and 0 after the fifth. The game at index 1 is the one lost.
            Assert.Equal((wins ? 24 : 2, 4 - game), (answer.Points, answer.ArenaEnergy));
            Assert.Equal(wins, answer.ArenaElo > before.ArenaElo);
            // The first report used up the game that was begun, so a second one for the same
            // opponent is refused.
            Assert.Equal("studio_refused_not_begun", (await StudioApi.OnArenaGamePlayed(session, up[0].GamerTag, 100, 90, 3))!.ErrorType);
            money = answer.ArenaCurrency;
        }

        string? next = (await StudioApi.GetArenaOpponents(session))!.ListOpponents[0].GamerTag;
        // Opponents were asked for, so it is the spent energy alone that refuses this sixth game.
        Assert.Equal("studio_refused_energy", (await StudioApi.OnArenaGamePlayed(session, next, 100, 90, 3))!.ErrorType);
        StudioUser user = (await StudioApi.GetUserAccount(session))!;
        // Four wins and one defeat make 4 * 24 + 2 = 98 points, with no chest opened yet.
        Assert.Equal((98, 0, true), (user.ArenaDailyPoints, user.ArenaDailyTiers, ArenaChests.IsWaiting(user)));
        for (int chest = 1; chest <= 3; chest++)
        {
            // The sum grows by 5 with each chest: money + 5, + 10, + 15. A null answer is compared
            // as the default pair, so it fails the check instead of throwing.
            Assert.Equal((money + 5 * chest, chest), (await StudioApi.ClaimArenaReward(session)) is { } opened ? (opened.ArenaCurrency, opened.ArenaDailyTiers) : default);
        }

        // The fourth one was forgotten.
        clock.Now += TimeSpan.FromDays(1);
        user = (await StudioApi.GetUserAccount(session))!;
        // The three opened chests brought 15, and the new day pays the forgotten fourth by itself,
        // which makes 20. Points and chests are back at 0 and energy at 5.
        Assert.Equal((money + 20, 0, 0, 5), (user.ArenaCurrency, user.ArenaDailyPoints, user.ArenaDailyTiers, user.ArenaEnergy));
        Assert.Equal("studio_refused_chest", (await StudioApi.ClaimArenaReward(session))!.ErrorType);

        // The clock was wrong: he goes on where he was, and no chest pays twice.
        next = (await StudioApi.GetArenaOpponents(session))!.ListOpponents[0].GamerTag;
        money = (await StudioApi.OnArenaGamePlayed(session, next, 90, 100, 3))!.ArenaCurrency;
        clock.Now -= TimeSpan.FromDays(1);
        user = (await StudioApi.GetUserAccount(session))!;
        // The earlier day comes back with its 98 points and with four chests counted as opened,
        // the fourth having been paid at the change of day. The money keeps what the later game
        // earned.
        Assert.Equal((money, 98, 4), (user.ArenaCurrency, user.ArenaDailyPoints, user.ArenaDailyTiers));
    }

    [Fact]
    public async Task Who_is_paid_with_arena_money_joins_the_team_once()
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 32, clock: clock);
        BasketballSeason season = await SampleCareer.Found();
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        string? session = await LogIn();
        string player = GameAssets.Get<MpArenaPlayers>().Collection.ListPlayers[0].EventId;
        ArenaPlayerRequest tooEarly = new() { EventPlayerId = player };
        // No game has been played yet, so the request is answered with a refusal and Send returns
        // false.
        Assert.Equal((false, "studio_refused_arena_money"), (await ServerRequests.Send(tooEarly), tooEarly.Answer!.ErrorType));

        int money = 0;
        // Plays until the price of 400 is reached. With five hours between games, no calendar day
        // holds more than five, which is the energy a day starts with.
        while (money < 400)
        {
            // Not after the last game: a new day opens chests, which pay.
            clock.Now += TimeSpan.FromHours(5);
            List<StudioUser> up = (await StudioApi.GetArenaOpponents(session))!.ListOpponents;
            money = (await StudioApi.OnArenaGamePlayed(session, up[0].GamerTag, 100, 90, 3))!.ArenaCurrency;
        }

        ArenaPlayerRequest request = new() { EventPlayerId = player };
        Assert.True(await ServerRequests.Send(request));
        Assert.Equal(money - 400, request.Answer!.Points);
        // The answer to the request names the new player, who must be in the team of the career
        // under that id and carry the id of the event player.
        Assert.Equal(player, team.ListPlayers.Single(signed => signed.Id == request.NewPlayerId).EventId);
        Assert.True(DataContainer.Instance.GetGlobalPlayerProfile().HasUnlockedEventPlayer(player));

        // An answer that got lost is given again, and costs nothing more.
        Assert.Equal(money - 400, (await StudioApi.BuyEventPlayerForArena(session, player, request.Id))!.Points);
        // The request's id tells a repeat from a new purchase: the same id gets the earlier
        // answer, while another id for a player already signed is refused.
        Assert.Equal("studio_refused_signed", (await StudioApi.BuyEventPlayerForArena(session, player, "another"))!.ErrorType);
    }
}
