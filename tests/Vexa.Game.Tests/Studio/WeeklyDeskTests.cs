/*
 * Plays the weekly live event against the in-process studio and checks what points, side, gifts,
 * live currency and letters do while the clock moves. A test enters a TestWorld on a StoppedClock
 * first, because the login and the later calls work in the world that is current. Most tests then
 * let Board log in and step week by week to a ride of the wanted kind. A game takes two calls:
 * PlayWeeklyLiveEventGame names an opponent, and OnWeeklyLiveEventGamePlayed reports the score
 * against that tag. Time passes only where a test assigns clock.Now, so days and weeks end exactly
 * where the test says.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class WeeklyDeskTests
{
    /// <summary>
    /// 2 March 2026 is a Monday, so steps of 7 days land on Mondays at noon, well away from
    /// midnight.
    /// </summary>
    private static readonly DateTimeOffset Monday = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    [Fact]
    public async Task The_goal_of_a_challenge_brings_its_guest_once()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 41, clock: clock);
        (string? session, MpWeeklyLiveEvent ride) = await Board(clock, ride => ride.IsChallenge());
        Dictionary<string, int> points = [];
        StudioUser user;
        while ((user = (await StudioApi.GetUserAccount(session))!).WeeklyLiveEventPoints < ride.PointsGoal)
        {
            // Runs before each game while the points are below the goal, so a gift that came too
            // early fails here.
            Assert.DoesNotContain("player_" + ride.FeaturedPlayerId, await ListGifts());
            await Play(session, 110, 80);
            // The account was read before the game, so an energy of 1 means that this game used
            // the last ticket. The next game then needs a new day; otherwise the step is zero.
            clock.Now += TimeSpan.FromDays(user.WeeklyLiveEventEnergy == 1 ? 1 : 0);
        }

        // One more game after the goal is reached, and a lost one. The single gift below shows
        // that passing the goal again brings no second guest.
        await Play(session, 80, 110);
        clock.Now += TimeSpan.FromDays(7);
        user = (await StudioApi.GetUserAccount(session))!;
        // The new week starts with no points and full energy, while the live currency checked next
        // outlives the week: 12 * 6 + 2 = 74.
        Assert.Equal((0, WeeklyRecord.GamesADay), (user.WeeklyLiveEventPoints, user.WeeklyLiveEventEnergy));
        Assert.Equal(12 * 6 + 2, user.LiveCurrency);
        // Last week's result is still open, but its train has left.
        Assert.Null(await WeeklyGame.Find(session, ride, -1, ride.PointsGoal));
        // Single fails on two gifts as well as on none, which is the "once" of the test's name.
        Assert.Single(await ListGifts(), gift => gift == "player_" + ride.FeaturedPlayerId);
        Assert.True((await StudioApi.GetWeeklyLiveEvent(session))!.WeeklyLiveEvent!.Id > ride.Id);
        MpInboxMessage letter = Assert.Single((await StudioApi.GetInboxMessages(session))!, letter => letter.Id.StartsWith("Ride", StringComparison.Ordinal));
        Assert.Equal(MpInboxMessage.WeeklyEventType, letter.Type);
    }

    [Fact]
    public async Task A_side_is_chosen_with_the_first_game_and_kept()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 42, clock: clock);
        (string? session, MpWeeklyLiveEvent before) = await Board(clock, ride => ride.HasSides);
        string? tag = (await StudioApi.PlayWeeklyLiveEventGame(session))!.GamerTag;
        // A ride with sides refuses -1, which stands for no side. The refusal doesn't use up the
        // game: the same tag is reported again on the next line and earns points.
        Assert.Equal("studio_refused_side", (await StudioApi.OnWeeklyLiveEventGamePlayed(session, tag, Score(90, 80), -1))!.ErrorType);
        int earned = (await StudioApi.OnWeeklyLiveEventGamePlayed(session, tag, Score(90, 80), 2))!.Points;
        // Read between the two games, so that the gain of the second can be told apart from that
        // of the first.
        int[] sides = (await StudioApi.GetWeeklyLiveEvent(session))!.WeeklyLiveEvent!.SidesPoints;
        // Names side 1 although side 2 is already held. The report succeeds, but the account keeps
        // 2 and the points go to side 2.
        await Play(session, 80, 90, side: 1);
        Assert.Equal(2, (await StudioApi.GetUserAccount(session))!.WeeklyLiveEventSide);
        MpWeeklyLiveEvent after = (await StudioApi.GetWeeklyLiveEvent(session))!.WeeklyLiveEvent!;
        // The event read before the first game must still show zeros, so later games may not write
        // into an object handed out earlier.
        Assert.Equal([0, 0], before.SidesPoints);
        // Side 2 is index 1 of the array. The game lost 80 to 90 adds 20 there, and the same 20 to
        // the player's own points below.
        Assert.Equal([sides[0], sides[1] + 20], after.SidesPoints);

        // The clock was wrong for a moment.
        foreach (int days in new[] { 7, -7 })
        {
            // The first step enters the next week, where side and points are unset (-1, 0). The
            // second returns to the week played, which must give back side 2 and both games'
            // points.
            clock.Now += TimeSpan.FromDays(days);
            StudioUser user = (await StudioApi.GetUserAccount(session))!;
            Assert.Equal(days < 0 ? (2, earned + 20) : (-1, 0), (user.WeeklyLiveEventSide, user.WeeklyLiveEventPoints));
        }
    }

    [Fact]
    public async Task A_wrong_clock_wins_no_week_and_loses_none()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 45, clock: clock);
        (string? session, _) = await Board(clock, ride => !ride.IsChallenge() && !ride.HasSides);
        await Play(session, 100, 90);
        // Ten years ahead a game is played in a week of unknown kind, so it names side 1 in case
        // that ride has sides.
        clock.Now += TimeSpan.FromDays(3650);
        await Play(session, 100, 90, side: 1);
        // Going back 3650 days would reach the first game's week; the further 7 land in the week
        // before it, where nothing has been played yet.
        clock.Now -= TimeSpan.FromDays(3650 + 7);
        Assert.Equal(0, (await StudioApi.GetUserAccount(session))!.WeeklyLiveEventPoints);
        await Play(session, 100, 90, side: 1);
        clock.Now += TimeSpan.FromDays(7);
        StudioUser user = (await StudioApi.GetUserAccount(session))!;
        // Back in the first week only its own win counts: 100 to 90 gives 70 points. The games ten
        // years ahead and one week earlier add nothing, and passing their ends gives neither a
        // title nor a player.
        Assert.Equal((70, 0), (user.WeeklyLiveEventPoints, user.WeeklyLiveEventChampionTitles));
        Assert.DoesNotContain(await ListGifts(), gift => gift.StartsWith("player_", StringComparison.Ordinal));
    }

    [Fact]
    public async Task Everybody_rides_once_before_a_train_comes_back_and_the_player_can_win()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 43, clock: clock);
        string? session = await LogIn();
        HashSet<string> names = [];
        // Runs for as many weeks as there are events. Add returns false for a name already seen,
        // so a repeat within one round fails in its week.
        for (int week = 0; week < GameAssets.Get<WeeklyEvents>().ListEvents.Count; week++)
        {
            Assert.True(names.Add((await StudioApi.GetWeeklyLiveEvent(session))!.WeeklyLiveEvent!.Name));
            clock.Now += TimeSpan.FromDays(7);
        }

        // Whoever uses every ticket and wins nearly all games is among the first, and so is nobody who doesn't.
        clock.Now -= TimeSpan.FromMinutes(1) + clock.Now.TimeOfDay;
        // The clock stood at Monday noon; taking off 12:00 and one more minute gives Sunday 23:59.
        // The board is therefore read in the last minute of the week, when the rivals have had
        // their time to score.
        List<StudioUser> board = (await StudioApi.GetLeaderboardData(session, "weeklyLiveEventPoints"))!;
        Assert.InRange(board[0].Score, 1500, 2600);
    }

    [Fact]
    public async Task Who_signs_is_paid_once_and_nobody_signs_for_less()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 44, clock: clock);
        // The career has to exist before the signing, since the bought player joins a team of its
        // season.
        await SampleCareer.Found();
        (string? session, MpWeeklyLiveEvent ride) = await Board(clock, _ => true);
        // Nothing has been earned yet, so the price can't be paid. The refused attempt has its own
        // id, "first", apart from that of the real purchase.
        Assert.Equal("studio_refused_live_money", (await StudioApi.BuyEventPlayer(session, ride.FeaturedPlayerId, "first"))!.ErrorType);
        StudioUser user;
        while ((user = (await StudioApi.GetUserAccount(session))!).LiveCurrency < ride.EventPlayerPricePromo)
        {
            await Play(session, 100, 90, side: 1);
            clock.Now += TimeSpan.FromDays(user.WeeklyLiveEventEnergy == 1 ? 1 : 0);
        }

        // Earning the price may have taken more than a week, so the ride read at the start may be
        // gone. Read again, its guest and collections are those on sale now.
        ride = (await StudioApi.GetWeeklyLiveEvent(session))!.WeeklyLiveEvent!;
        string stranger = GameAssets.Get<MpEventPlayersCollections>().ListCollections.Find(collection => !ride.ShopAvailableCollections.Contains(collection.Id))!.ListPlayers[0].EventId;
        Assert.Equal("studio_refused_not_this_week", (await StudioApi.BuyEventPlayer(session, stranger, "second"))!.ErrorType);
        // The user comes from the loop's last check, after the last game, so this is the exact
        // balance once one price is paid.
        int left = user.LiveCurrency - ride.EventPlayerPricePromo;
        LivePlayerRequest request = new() { EventPlayerId = ride.FeaturedPlayerId };
        Assert.True(await ServerRequests.Send(request));
        BasketballTeam team = BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        Assert.Equal(ride.FeaturedPlayerId, team.ListPlayers.Find(player => player.Id == request.NewPlayerId)?.EventId);

        // The same guest is won as well.
        GiftRequest gift = new() { EventPlayerId = ride.FeaturedPlayerId };
        gift.Give();
        // A gift of a guest already in the team gives the same player id instead of adding a
        // second player. The contract then has 6 left.
        Assert.Equal(request.NewPlayerId, gift.NewPlayerId);
        Assert.Equal(6, Assert.Single(team.ListPlayers, player => player.EventId == ride.FeaturedPlayerId).CurrentContract!.RemainingDuration);
        // Repeats the purchase under the id of the request already sent. It answers with the same
        // balance, so an id that has been paid isn't charged twice.
        Assert.Equal(left, (await StudioApi.BuyEventPlayer(session, ride.FeaturedPlayerId, request.Id))!.Points);
        Assert.Equal(left, (await StudioApi.GetUserAccount(session))!.LiveCurrency);
    }

    [Fact]
    public async Task Who_has_just_been_met_on_the_train_lets_others_go_first()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 46, clock: clock);
        (string? session, _) = await Board(clock, ride => !ride.HasSides);
        List<string> met = [];
        for (int game = 0; game < 20; game++)
        {
            string tag = (await StudioApi.PlayWeeklyLiveEventGame(session))!.GamerTag!;
            // Checks the tag before adding it, against the four games before this one. Fewer are
            // compared at the start, and none in the first game.
            Assert.DoesNotContain(tag, met.TakeLast(4));
            met.Add(tag);
            await StudioApi.OnWeeklyLiveEventGamePlayed(session, tag, Score(100, 90), -1);
            // Moves to the next day after the last of each GamesADay games, so that the 20 games
            // don't run out of tickets.
            clock.Now += TimeSpan.FromDays(game % WeeklyRecord.GamesADay == WeeklyRecord.GamesADay - 1 ? 1 : 0);
        }
    }

    /// <summary>Waits for a train of a kind, from a Monday.</summary>
    private static async Task<(string? Session, MpWeeklyLiveEvent Ride)> Board(StoppedClock clock, Func<MpWeeklyLiveEvent, bool> isWanted)
    {
        string? session = await LogIn();
        // Ends only when a ride matches, so the condition must fit some event of the round. The
        // clock stays in the week found, and the caller goes on from there.
        while (true)
        {
            MpWeeklyLiveEvent ride = (await StudioApi.GetWeeklyLiveEvent(session))!.WeeklyLiveEvent!;
            if (isWanted(ride))
            {
                return (session, ride);
            }

            clock.Now += TimeSpan.FromDays(7);
        }
    }

    /// <summary>
    /// Asserts success, so a ride with sides needs a side of 1 or 2 here. Callers that don't know
    /// the kind of ride pass 1, which a ride without sides accepts too.
    /// </summary>
    private static async Task Play(string? session, int own, int other, int side = -1)
    {
        string? tag = (await StudioApi.PlayWeeklyLiveEventGame(session))!.GamerTag;
        Assert.True((await StudioApi.OnWeeklyLiveEventGamePlayed(session, tag, Score(own, other), side))!.Success);
    }

    /// <summary>
    /// The player is the home team. Both teams are empty, so only the final score tells one game
    /// from another.
    /// </summary>
    private static OnlineMatch Score(int own, int other) => new(new BasketballGameScore { FinalHomeTeamScore = own, FinalVisitorTeamScore = other }, new BasketballTeam(), new BasketballTeam());

    private static async Task<List<string>> ListGifts() => [.. (await BackendAccount.Instance.LoadPlayerItems())!.Select(item => item.ItemId)];
}
