/*
 * Follows a saga run through its maps: starting one, booking results stop by stop, using items and
 * playing a stop's match. SagaTrip keeps the run in the shared Progress, and tokens and items lie
 * in EconomicsEngine, so the tests compare both before and after a call. A map has to be started
 * before its levels can be booked, and they are taken in the order of ListLevels.
 */
namespace Vexa.Game.Tests.Online;

public sealed class SagaTripTests
{
    private static SagaProgression Progress => SagaTrip.Progress;

    private static MpSagaMap First => SagaTrip.Maps.ListMaps[0];

    [Fact]
    public void A_map_is_finished_stop_by_stop_pays_at_each_and_opens_the_next()
    {
        using TestWorld world = new(seed: 31);
        // The second map stays shut until the first is finished; the same call succeeds at the end
        // of the test.
        Assert.False(SagaTrip.Start(SagaTrip.Maps.ListMaps[1]));
        Assert.True(SagaTrip.Start(First));
        foreach (MpSagaMapLevel level in First.ListLevels)
        {
            // Read before the lost game, so the later comparison also shows that a loss pays
            // nothing.
            long before = EconomicsEngine.GetInstance().GetCurrencyAmount(EconomicsEngine.SagaTokens);
            Assert.False(SagaTrip.Book(level, false).IsSeriesOver);
            SagaResult result = new(false);
            for (int game = 0; game < level.WinsNeeded; game++)
            {
                // Checked before each win, so the series must end with exactly the last win
                // needed, and the earlier loss must not end it.
                Assert.False(result.IsSeriesOver);
                result = SagaTrip.Book(level, true);
            }

            bool isLast = level == First.ListLevels[^1];
            // An ordinary stop gives 2 stars and 100 tokens, the last one 3 stars and 600.
            Assert.Equal((true, isLast, isLast ? 3 : 2, isLast ? 600 : 100), (result.HasWonSeries, result.IsMapFinished, result.Stars, result.Tokens));
            Assert.Equal(before + result.Tokens, EconomicsEngine.GetInstance().GetCurrencyAmount(EconomicsEngine.SagaTokens));
        }

        Assert.Null(SagaTrip.FindCurrentMap());
        Assert.Equal([2, 2, 2, 2, 2, 2, 3], Progress.MapSagaIdAndStars[0]);
        Assert.True(SagaTrip.Start(SagaTrip.Maps.ListMaps[1]));
    }

    [Fact]
    public void What_was_made_ready_is_used_up_with_the_game()
    {
        using TestWorld world = new(seed: 33);
        SagaTrip.Start(First);
        EconomicsEngine.GetInstance().AddItemToWallet(SagaItem.EasyMode);
        int before = EconomicsEngine.GetInstance().GetItemsCount(SagaItem.EasyMode);
        SagaTrip.Book(First.ListLevels[0], true);
        Assert.Equal(before, EconomicsEngine.GetInstance().GetItemsCount(SagaItem.EasyMode));
        // Naming the item uses it up even though the game is lost; the booking before it named
        // none and left the count alone.
        SagaTrip.Book(First.ListLevels[0], false, [SagaItem.EasyMode]);
        Assert.Equal(before - 1, EconomicsEngine.GetInstance().GetItemsCount(SagaItem.EasyMode));
    }

    [Fact]
    public void Things_help_only_where_the_bus_stands_and_never_against_the_strongest()
    {
        using TestWorld world = new(seed: 32);
        SagaTrip.Start(First);
        for (int i = 0; i < 20; i++)
        {
            EconomicsEngine.GetInstance().AddItemToWallet(SagaItem.AutoWin);
        }

        foreach (MpSagaMapLevel level in First.ListLevels.SkipLast(1))
        {
            SagaTrip.WinWithoutPlaying(level);
            SagaTrip.WinWithoutPlaying(level);
            // The third win ends the series and the bus moves on, so the fourth call is for a stop
            // already passed and gives null.
            Assert.True(SagaTrip.WinWithoutPlaying(level)!.HasWonSeries);
            Assert.Null(SagaTrip.WinWithoutPlaying(level));
        }

        Assert.Null(SagaTrip.WinWithoutPlaying(First.ListLevels[^1]));
        // Six stops at three wins each take 18 of the 20 items. The 2 left show that the refused
        // calls cost nothing.
        Assert.Equal((0, 6, 2), (Progress.CurrentSagaMapId, Progress.CurrentSagaMapLevelId, EconomicsEngine.GetInstance().GetItemsCount(SagaItem.AutoWin)));
    }

    [Theory]
    [InlineData(0, 7, 1)]
    [InlineData(99, 0, 0)]
    public void A_run_that_has_left_its_map_ends_so_that_another_can_begin(int mapId, int levelId, int opened)
    {
        using TestWorld world = new(seed: 33);
        (Progress.CurrentSagaMapId, Progress.CurrentSagaMapLevelId) = (mapId, levelId);
        // Map 0 has levels 0 to 6, so level 7 lies past its end and the map counts as finished
        // once. Map 99 doesn't exist and leaves the progression at 0. In both cases Start must
        // work afterwards.
        SagaTrip.Open();
        Assert.Equal(opened, Progress.CurrentSagaMapProgression);
        Assert.True(SagaTrip.Start(First));
    }

    [Fact]
    public async Task A_game_is_played_by_a_copy_also_with_help_and_women_meet_women()
    {
        using TestWorld world = new(seed: 34);
        SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsWomenLeague = true });
        BasketballTeam own = MatchTeams.Create("Seattle");
        own.ListPlayers.ForEach(player => player.Gender = SportsPlayer.GenderFemale);
        int players = own.ListPlayers.Count;
        OnlineMatch match = await SagaTrip.Play(own, First.ListLevels[0], isEasy: true, hasLegend: true);
        // The legend joins the copy that plays, so that has one player more while the own roster
        // keeps its size.
        Assert.Equal((players, players + 1), (own.ListPlayers.Count, match.Home.ListPlayers.Count));
        Assert.All(match.Home.ListPlayers.Concat(match.Opponent.ListPlayers), player => Assert.Equal(SportsPlayer.GenderFemale, player.Gender));
    }
}
