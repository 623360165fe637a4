/*
 * Plays dungeon runs from the start request to the payout, and checks the school and the shop that
 * serve the same club. OpenWeek logs in, loads the dungeons of the week and creates the club;
 * GoDown also sets the ratings and starts a run. After that a test loops over DungeonRun.FindStep
 * and hands each step to Play until none is left, and DungeonRun.Close pays. Run and club live in
 * the DungeonEngine singleton and are saved, so several tests restart the world and go on from
 * there.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;
using StepType = Vexa.Game.Online.DungeonStep.StepType;

namespace Vexa.Game.Tests.Online;

public sealed class DungeonRunTests
{
    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    /// <summary>
    /// Club and Run ask the engine at each access, so after a restart they give the reloaded
    /// objects. A club or run kept in a local from before would be out of date. Both need OpenWeek
    /// or GoDown first, else there is nothing to find.
    /// </summary>
    private static DungeonTeam Club => Engine.FindDungeonTeam()!;

    private static DungeonPlayerData Run => Engine.GetDungeonPlayerData()!;

    [Fact]
    public async Task A_run_that_is_won_pays_once_also_when_the_game_ends_on_its_last_page()
    {
        using TestWorld world = new(seed: 41);
        await GoDown(rating: 99);
        DungeonMetadata dungeon = DungeonRun.FindDungeon()!;
        // FindStep returns null when the rooms are used up or the run is dead, which ends the loop
        // in both cases.
        while (DungeonRun.FindStep() is { } step)
        {
            // Noted before playing: a lost match may leave the run in its room, but any other step
            // must move it on by exactly one.
            int room = Run.CurrentStep;
            Play(step);
            // Even the best lose a game; then the same team waits again.
            Assert.InRange(Run.CurrentStep, step.Type == StepType.Level ? room : room + 1, room + 1);
        }

        // The rooms count from 0 to 49, so 50 means that the last one is behind the team.
        Assert.Equal((50, false), (Run.CurrentStep, Run.IsDead));
        (int points, int coins) = (Club.TrainingPoints, Club.SoftCurrency);
        Assert.True(DungeonRun.Close());

        using IDisposable nextStart = world.Restart();
        DataContainer.Instance.Open(GameType.Basketball);
        // The run was closed before the restart, so a second Close finds nothing to pay. The
        // totals below hold one payment of 5500 points and 1000 coins.
        Assert.False(DungeonRun.Close());
        Assert.Equal((points + 5500, coins + 1000), (Club.TrainingPoints, Club.SoftCurrency));
        Assert.Equal((1, 1, 1, 50), (Club.StatsDungeonStarted, Club.StatsDungeonEnd, Club.StatsDungeonWins, Club.StatsHighestLevel));
        Assert.InRange(Run.CalculateDungeonScore(dungeon), 80, 260);
    }

    [Fact]
    public async Task A_run_that_is_lost_ends_with_the_candle_and_keeps_what_it_found_for_the_club()
    {
        using TestWorld world = new(seed: 42);
        await GoDown(rating: 1, place: 4);
        int points = Club.TrainingPoints;
        while (DungeonRun.FindStep() is { } step)
        {
            Play(step);
        }

        // Life ends at exactly 0, even when the last defeat was higher than what was left.
        Assert.Equal((true, 0), (Run.IsDead, Run.Life));
        // Training points found on the way are kept after a defeat. They are summed from the
        // collected rewards because chance decides how many there are, and the club must have
        // gained just that sum.
        int found = Run.ListCollectedRewards.Where(reward => reward.Type == DungeonReward.RewardType.TrainingPoints).Sum(reward => reward.RewardIntValue);
        Assert.True(DungeonRun.Close());
        Assert.Equal((points + found, 0), (Club.TrainingPoints, Club.StatsDungeonWins));
    }

    [Fact]
    public async Task Who_leaves_a_run_finds_his_room_again_with_the_same_three_things_in_it()
    {
        using TestWorld world = new(seed: 43);
        await GoDown(rating: 99);
        // Stops in front of the first reward, with its chests still closed.
        while (DungeonRun.FindStep() is { Type: not StepType.Reward } step)
        {
            Play(step);
        }

        // Opening the chests draws three different things and has to store them at once. Otherwise
        // leaving and coming back would be a way to draw again.
        string?[] seen = [.. DungeonRun.OpenChests(DungeonRun.FindStep()!).Select(find => find.RewardItemId)];
        Assert.Equal(3, seen.Distinct().Count());

        using IDisposable nextStart = world.Restart();
        DataContainer.Instance.Open(GameType.Basketball);
        Assert.Equal(1, Run.CurrentStep);
        Assert.Equal(seen, DungeonRun.OpenChests(DungeonRun.FindStep()!).Select(find => find.RewardItemId));
        DungeonRun.Take(2);
        // Taking the third thing moves the run from room 1 to 2, puts the thing among the items
        // and empties the finds, so they cannot be taken twice.
        Assert.Equal((2, seen[2], 0), (Run.CurrentStep, Assert.Single(Run.ListCurrentItems), Run.ListFinds.Count));
    }

    [Fact]
    public async Task Who_leaves_in_the_middle_of_a_match_has_lost_it_by_twenty_or_by_what_he_trailed()
    {
        using TestWorld world = new(seed: 48);
        await GoDown(rating: 1, place: 4);
        // Begun but neither played nor booked, which is how a match looks when the game is closed
        // in the middle of it.
        DungeonRun.BeginMatch(DungeonRun.FindStep()!.Level!);

        using IDisposable nextStart = world.Restart();
        DataContainer.Instance.Open(GameType.Basketball);
        // No score was followed, so the flat 20 applies and life falls from 100 to 80. Booking
        // also clears the match, hence the null on the second call, and the room stays the same.
        Assert.Equal(20, DungeonRun.BookLeftMatch()!.LostLife);
        Assert.Null(DungeonRun.BookLeftMatch());
        Assert.Equal((0, 80), (Run.CurrentStep, Run.Life));

        (BasketballTeam own, BasketballTeam opponent, List<int> modifiers) = DungeonRun.BeginMatch(DungeonRun.FindDungeon()!.ListSteps[20].Level!);
        BasketballGame game = FriendlyMatch.InTheDungeon(own, opponent, modifiers);
        game.PlayToEnd();
        // Follow only notes the score as it stands; it does not book the match. BookLeftMatch
        // later takes the deficit from it.
        DungeonRun.Follow(game);
        int margin = game.VisitorTeamScore - game.HomeTeamScore;
        // More than 20, so the deficit can be told from the flat loss, and less than the 80 life
        // left, so it is not cut short at zero.
        Assert.InRange(margin, 21, 79);
        Assert.Equal(margin, DungeonRun.BookLeftMatch()!.LostLife);
    }

    [Fact]
    public async Task A_run_that_was_won_just_before_its_week_ended_is_paid()
    {
        // A Sunday evening at 20:00 UTC. The six hours added later lead to Monday 02:00, and so
        // into the next week.
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 8, 20, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 48, clock: clock);
        await GoDown(rating: 99);
        // Puts the run behind its last room without playing it. It is won but not closed, so
        // nothing has been paid yet.
        Run.CurrentStep = DungeonRun.FindDungeon()!.ListSteps.Count;
        int coins = Club.SoftCurrency;
        clock.Now += TimeSpan.FromHours(6);
        // Loading the new week has to settle the old run before its dungeon is gone. Afterwards
        // FindDungeon gives null, yet the 1000 coins are there.
        await StudioCache.GetInstance().LoadDungeons(BackendAccount.Instance.GetSessionId());
        Assert.Equal((null, coins + 1000), (DungeonRun.FindDungeon(), Club.SoftCurrency));
    }

    [Fact]
    public async Task Shoes_find_the_feet_they_were_given_to_and_a_thing_is_used_up()
    {
        using TestWorld world = new(seed: 44);
        await OpenWeek();
        DungeonItem shoe = Engine.GetListShoes().Find(item => item is { Type: DungeonItem.BonusType.Rebounds, Rarity: MyPlayerItem.ItemRarity.Dravenic })!;
        DungeonItem thing = Engine.GetListItems().Find(item => item is { Type: DungeonItem.BonusType.Defense, Rarity: MyPlayerItem.ItemRarity.Dravenic })!;
        // The club owns this thing once, but the request below gives it to two players.
        Engine.AddOwnedBonusItem(thing);
        CompactPlayer[] players = [.. Club.ListPlayers];
        DungeonStartRequest start = new()
        {
            DungeonId = Engine.CurrentDungeonMetadatas!.ListMetadatas[0].Id,
            Shoes = { [players[7].EventId!] = shoe.Id },
            Items = { [players[2].EventId!] = thing.Id, [players[3].EventId!] = thing.Id },
        };
        Assert.True(await ServerRequests.Send(start));

        BasketballTeam team = Run.CoachTeam;
        // The run has players of its own type, so they are matched to those of the club by EventId
        // and not by their place in the list.
        BasketballPlayer Find(int index) => team.GetPlayerById(players[index].EventId)!;
        Assert.Equal(players[7].Name, Find(7).Name);
        Assert.True(Find(7).BaseDefenseReboundsPerGame > Find(2).BaseDefenseReboundsPerGame * 1.2);
        // Player 7 carries no thing and serves as the measure. Player 2 gets the 10 points of
        // defense; player 3 gets none, because the only copy was already used.
        Assert.Equal((10, 0), (Find(2).DefenseRating - Find(7).DefenseRating, Find(3).DefenseRating - Find(7).DefenseRating));
        Assert.Empty(Engine.GetListOwnedBonusItems());
        // Unlike the thing, the shoe is not used up: the club remembers who wears it.
        Assert.Equal(shoe.Id, Club.MapPlayerIdAndShoeId[players[7].EventId!]);
    }

    /// <summary>
    /// The pairs 20 and 21, and 29 and 30, lie on either side of a jump: the rating rises by 12 and
    /// by 17 in a single room. The last room, index 49, reaches 100.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(20, 21)]
    [InlineData(21, 33)]
    [InlineData(29, 45)]
    [InlineData(30, 62)]
    [InlineData(49, 100)]
    public void Teams_get_better_with_each_room(int stepIndex, int rating) => Assert.Equal(rating, new DungeonLevel { StepIndex = stepIndex }.Rating);

    /// <summary>
    /// Five points from 50 cost 1204 and not 5 * 236 = 1180, since each point is priced at the
    /// rating reached by then. Index 3 is passing and costs a quarter: 1204 / 4 = 301.
    /// </summary>
    [Theory]
    [InlineData(0, 50, 1, 236)]
    [InlineData(1, 50, 5, 1204)]
    [InlineData(2, 5, 1, 158)]
    [InlineData(3, 50, 5, 1204 / 4)]
    [InlineData(4, 119, 1, 439)]
    public void Training_costs_more_the_better_a_player_is_and_little_for_what_wins_nothing(int index, int rating, int quantity, int price)
    {
        using TestWorld world = new();
        Assert.Equal(price, DungeonSchool.GetTrainingPrice(index, rating, quantity));
    }

    [Fact]
    public async Task Nobody_is_trained_beyond_the_ceiling_or_on_credit_and_forgetting_brings_points_back()
    {
        using TestWorld world = new(seed: 45);
        await OpenWeek();
        CompactPlayer player = Club.ListPlayers[0];
        player.Rebounds = 118;
        // Only 2 of the 5 points fit below the ceiling of 120, and that still counts as training.
        // The next call has nothing left to add and returns false.
        Assert.True(DungeonSchool.Train([(player, 2)], 5));
        Assert.Equal(120, player.Rebounds);
        Assert.False(DungeonSchool.Train([(player, 2)], 5));

        // The whole team at once, but for him who has nothing to learn any more.
        int before = Club.TrainingPoints;
        Assert.True(DungeonSchool.Train(DungeonSchool.ListTeamRatings(), 1));
        // Ten players with four ratings each make 40, less the rebounds already at 120, so 39 are
        // paid at 158 for the step from 5 to 6. Passing is left out of the team list and stays at
        // 5.
        Assert.Equal((before - 39 * 158, 120, 5, 6), (Club.TrainingPoints, player.Rebounds, player.Passing, Club.ListPlayers[9].Defense));

        // One point less than the 158 that the step from 5 to 6 costs, so the training is refused
        // as a whole.
        Club.TrainingPoints = 157;
        Assert.False(DungeonSchool.Train([(player, 0)], 1));
        Assert.False(DungeonSchool.Reset(player));

        CompactPlayer beginner = Club.ListPlayers[1];
        beginner.SetAllStatsToX(5);
        Club.AddSoftCurrency(350);
        Assert.True(DungeonSchool.Reset(beginner));
        // The reset takes the 350 coins, puts the ratings back to 1 and returns 2543 points. With
        // everything at 1 there is nothing more to bring back, so the bonus is 0.
        Assert.Equal((157 + 2543, 0, 1), (Club.TrainingPoints, Club.SoftCurrency, beginner.Defense));
        Assert.Equal(0, DungeonSchool.GetResetBonus(beginner));
    }

    [Fact]
    public async Task A_club_from_earlier_gets_plays_grown_players_and_what_it_paid_too_much_once()
    {
        using TestWorld world = new(seed: 49);
        await OpenWeek();
        Assert.All(Club.ListPlayers, player => Assert.Equal(SportsPlayer.PlayerLevelNormal, player.Level));
        // From here to the save the club is put into an earlier state: rookies, no plays, and
        // passing at 50 as if bought at full price. Without the save the restart would not see any
        // of it.
        Club.ListPlayers.ForEach(player => player.Level = SportsPlayer.PlayerLevelRookie);
        Club.TakePlays(new BasketballTeam { MainOffenseStrategy = 0, SecondaryOffenseStrategy = 0, MainDefenseStrategy = 0, SecondaryDefenseStrategy = 0 });
        Club.ListPlayers[0].Passing = 50;
        int points = Club.TrainingPoints;
        Engine.SaveDungeonTeam();

        using IDisposable nextStart = world.Restart();
        DataContainer.Instance.Open(GameType.Basketball);
        Assert.All(Club.ListPlayers, player => Assert.Equal(SportsPlayer.PlayerLevelNormal, player.Level));
        Assert.True(Club is { MainOffenseStrategy: > 0, SecondaryOffenseStrategy: > 0, MainDefenseStrategy: > 0, SecondaryDefenseStrategy: > 0 });
        // Passing now costs a quarter of the full price, so what was paid too much is three times
        // today's price for the 45 points from 5 to 50.
        Assert.Equal(points + 3 * DungeonSchool.GetTrainingPrice(3, 5, 45), Club.TrainingPoints);

        // Whoever wants to play without plays may.
        Club.MainOffenseStrategy = Club.SecondaryOffenseStrategy = Club.MainDefenseStrategy = Club.SecondaryDefenseStrategy = 0;
        // Catching up happens once. A second call must leave the zeros alone, as they are now the
        // player's choice.
        Club.CatchUp();
        Assert.Equal(0, Club.MainOffenseStrategy);
    }

    [Fact]
    public async Task The_shop_sells_a_pair_once_and_other_things_as_often_as_one_can_pay()
    {
        using TestWorld world = new(seed: 46);
        await OpenWeek();
        DungeonItem shoe = DungeonShop.ListShoes()[0], thing = DungeonShop.ListItems()[0];
        Assert.False(DungeonShop.Buy(Club, shoe));
        // Enough for two pairs and two things, so that the refusal of a second pair cannot come
        // from a lack of coins. The price of one pair is what remains at the end.
        Club.AddSoftCurrency(DungeonShop.GetPrice(shoe) * 2 + DungeonShop.GetPrice(thing) * 2);
        Assert.True(DungeonShop.Buy(Club, shoe));
        Assert.Equal("mp_dungeon_shop_shoe_owned", DungeonShop.FindObstacle(Club, shoe));
        Assert.True(DungeonShop.Buy(Club, thing) && DungeonShop.Buy(Club, thing));
        Assert.Equal((DungeonShop.GetPrice(shoe), 2), (Club.SoftCurrency, Engine.GetListOwnedBonusItems().Count));
    }

    private static async Task OpenWeek()
    {
        // The dungeons are loaded with the session that LogIn returns, and null would mean that
        // there is no week to play in.
        Assert.NotNull(await StudioCache.GetInstance().LoadDungeons(await LogIn()));
        // Called for its effect: it creates the club if there is none, on which Club relies.
        Engine.GetDungeonTeam(MatchTeams.Create("Seattle"));
    }

    /// <param name="rating">Of everybody in the club, in everything.</param>
    /// <param name="place">Of the dungeon in its week.</param>
    private static async Task GoDown(int rating, int place = 0)
    {
        await OpenWeek();
        // The ratings have to be set before the request is sent, because the run starts with the
        // club as it is then.
        Club.ListPlayers.ForEach(player => player.SetAllStatsToX(rating));
        Assert.True(await ServerRequests.Send(new DungeonStartRequest { DungeonId = Engine.CurrentDungeonMetadatas!.ListMetadatas[place].Id }));
    }

    /// <summary>
    /// Takes one step to its end in the way its type demands, always with the first choice where
    /// there is one. The outcome is not returned; the caller reads it from Run.
    /// </summary>
    private static void Play(DungeonStep step)
    {
        switch (step.Type)
        {
            case StepType.Level:
                (BasketballTeam own, BasketballTeam opponent, List<int> modifiers) = DungeonRun.BeginMatch(step.Level!);
                BasketballGame game = FriendlyMatch.InTheDungeon(own, opponent, modifiers);
                game.PlayToEnd();
                // Booking is what moves the run on or takes life. Without it the match would count
                // as left.
                DungeonRun.BookMatch(game);
                break;
            case StepType.MiniGame:
                DungeonRun.PlayMiniGame(TranslationService.Instance, step, Run.CoachTeam.ListPlayers[step.MiniGameSecondPlayerIndex]);
                break;
            case StepType.Reward:
                // Take chooses among the finds that are stored when the chests are opened, so the
                // order matters.
                DungeonRun.OpenChests(step);
                DungeonRun.Take(0);
                break;
            // Whatever is not a match, a mini game or a reward is handled as an ally and must have
            // FoundAlly set.
            default:
                DungeonRun.AnswerAlly(step.FoundAlly!.Player, null);
                break;
        }
    }
}
