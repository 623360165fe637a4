/*
 * Drives a BasketballGame to check its clock, rotation, coaching orders, strategies and special
 * rules. Tests take a new game from MatchTeams, put score, energy or quarter where the case needs
 * them, and go on with AddSecondsPlayed for the clock alone, PlayNextAction for single actions or
 * PlayToEnd for a whole match. Rosters are addressed by index: the starters come first in the
 * order of their slots on the floor, and substitutes follow from index 5. Strategies and feelings
 * live in shared instances, so each test opens its own TestWorld first.
 */
using System.Reflection;
using static Vexa.Game.Basketball.BasketballGameStrategy;
using static Vexa.Game.Basketball.BasketballTeam;

namespace Vexa.Game.Tests.Basketball;

public class BasketballGameTests
{
    /// <summary>
    /// One call with this many seconds takes a new period to its horn, so periods can pass without
    /// a single action and without points.
    /// </summary>
    private const double RestOfQuarter = 540;

    [Fact]
    public void A_level_match_goes_into_overtime_until_it_is_decided()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        for (int period = 1; period <= 6; period++)
        {
            // True means that the match goes on, even after a horn.
            Assert.True(game.AddSecondsPlayed(RestOfQuarter));
        }

        // CurrentQuarter stays at 5 through the overtimes, so the number of periods played has to
        // be read from the quarter scores, which have six entries by now.
        Assert.Equal((5, 6), (game.CurrentQuarter, game.ListQuarterHomeScores.Count));

        SetScore(game, 3, 0);
        Assert.False(game.AddSecondsPlayed(RestOfQuarter));
        Assert.True(game.IsFinished);
        Assert.Equal(6, game.CurrentQuarter);
        // A period is booked as its share of the total: 3 points minus the zeros booked before
        // leave 3 for the seventh.
        Assert.Equal([0, 0, 0, 0, 0, 0, 3], game.ListQuarterHomeScores);
    }

    /// <summary>
    /// Each limit is tried one point below and exactly on it: 21 ends a street game and 100 the
    /// limited one, while without a limit 120 points end nothing.
    /// </summary>
    [Theory]
    [InlineData(true, false, 20, false)]
    [InlineData(true, false, 21, true)]
    [InlineData(false, true, 99, false)]
    [InlineData(false, true, 100, true)]
    [InlineData(false, false, 120, false)]
    public void Some_matches_end_at_a_score(bool isStreetGame, bool isLimitedTo100, int visitorScore, bool isOver)
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        game.InitGameConfig(new BasketGameConfig { IsStreetGame = isStreetGame, IsScoringLimitedTo100 = isLimitedTo100 }, false);
        SetScore(game, 15, visitorScore);

        Assert.Equal(isOver, !game.AddSecondsPlayed(3));
        // Reaching 100 closes the running period and books its points, whereas a street game ends
        // without an entry in the quarter scores.
        Assert.Equal(isOver && !isStreetGame ? visitorScore : 0, game.ListQuarterVisitorScores.Sum());
    }

    /// <summary>
    /// The pairs of rows mark the energy below which a player goes out: 20 for Classic, 40 for
    /// MakeBenchPlay and 10 for ForceKeepStarters. KeepStarters leaves a starter in even at 1 but
    /// treats a substitute as Classic does.
    /// </summary>
    [Theory]
    [InlineData(RotationStrategy.Classic, true, 19, true)]
    [InlineData(RotationStrategy.Classic, true, 20, false)]
    [InlineData(RotationStrategy.MakeBenchPlay, true, 39, true)]
    [InlineData(RotationStrategy.MakeBenchPlay, true, 40, false)]
    [InlineData(RotationStrategy.KeepStarters, true, 1, false)]
    [InlineData(RotationStrategy.KeepStarters, false, 19, true)]
    [InlineData(RotationStrategy.ForceKeepStarters, true, 9, true)]
    [InlineData(RotationStrategy.ForceKeepStarters, true, 10, false)]
    public void The_rotation_decides_who_is_tired(RotationStrategy rotation, bool isStarter, int energy, bool isReplaced)
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        BasketballTeam team = game.HomeTeam;
        team.FirstQuarterRotationStrategy = rotation;
        if (!isStarter)
        {
            // Number 7 takes the slot of starter 2, so the player picked from the floor next is a
            // substitute.
            game.SwapPlayers(team, team.ListPlayers[2], team.ListPlayers[7]);
        }

        BasketballPlayer player = game.HomePlayersOnFloor[2];
        // The level has a say in who counts as rested, so it is fixed here to keep the thresholds
        // comparable.
        player.PlayerLevel = SportsPlayer.PlayerLevelNormal;
        // The others get 80, well above each threshold, so only the player under test can be due
        // for a change and the bench has somebody to replace him.
        team.ListPlayers.ForEach(other => other.GameEnergy = 80);
        player.GameEnergy = energy;
        List<BasketballPlayer> onFloor = game.ReplaceTiredPlayers(team);

        Assert.Equal(isReplaced, !onFloor.Contains(player));
        // Whoever holds the slot afterwards must be a small forward: the change goes by position
        // and not just by energy.
        Assert.Equal(BasketballPlayer.PositionSmallForward, onFloor[2].Position);
        Assert.Equal(5, onFloor.Distinct().Count());
    }

    /// <summary>
    /// The first row earns 4 more energy than the others. Three quarters of sharing aren't enough,
    /// and neither are four when the coach makes the substitutions himself.
    /// </summary>
    [Theory]
    [InlineData(4, false, 41)]
    [InlineData(3, false, 37)]
    [InlineData(4, true, 37)]
    public void Only_a_team_that_shares_its_minutes_all_game_long_gets_its_energy_back(int quarters, bool isCoachSubstituting, int energyAfterwards)
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        BasketballTeam team = game.HomeTeam;
        for (int quarter = 0; quarter < quarters; quarter++)
        {
            GamePlan.ChooseRotation(team, quarter, RotationStrategy.MakeBenchPlay);
        }

        BasketballPlayer starter = team.ListPlayers[0];
        starter.ChangeEnergy(40);
        starter.GameEnergy = 5;
        game.GetGameStats(starter).IncreaseAssists();
        (game.CoachTeamId, game.HasManualSubsEnabled) = (team.Id, isCoachSubstituting);
        // This call has to come while the coach still substitutes. The flag is cleared before the
        // game closes, yet the third row expects 37, so the game must remember that it was set.
        game.ReplaceTiredPlayers(team);

        // Whoever skips the rest leaves it to the staff.
        game.HasManualSubsEnabled = false;
        game.ClosingGame();

        Assert.Equal(energyAfterwards, starter.Energy);
    }

    [Fact]
    public void Half_time_brings_the_tired_back_to_half_of_their_energy()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        // The first quarter ends before the energy is touched, which leaves the horn of the
        // second, half-time, as the only one that can restore it.
        game.AddSecondsPlayed(RestOfQuarter);
        BasketballPlayer tired = game.HomePlayersOnFloor[0];
        tired.ResetGameEnergy();
        int full = tired.GameEnergy;
        tired.GameEnergy = 0;

        game.AddSecondsPlayed(RestOfQuarter);

        // Integer division: an odd full energy is rounded down.
        Assert.Equal(full / 2, tired.GameEnergy);
    }

    [Fact]
    public void The_starters_come_back_together()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        BasketballTeam team = game.HomeTeam;
        List<BasketballPlayer> five = team.GetStarters();
        // Both are starters on the floor, so they only trade slots. Starter 0 then stands in slot
        // 3, and the return of the others has to cope with a five that is out of order.
        game.SwapPlayers(team, five[0], five[3]);
        foreach (int starter in (int[])[1, 3, 4])
        {
            game.SwapPlayers(team, five[starter], team.ListPlayers[5 + starter]);
        }

        game.SendIn(team, game.GetRestedStarters(team));

        // Compared as sets, because the test asks who is on the floor and not in which slot.
        Assert.Equal(five.ToHashSet(), game.GetPlayersOnFloor(team).ToHashSet());
    }

    [Fact]
    public void The_injured_come_in_only_when_nobody_else_is_left()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        BasketballTeam team = game.HomeTeam;
        // The whole bench is injured at first and the last man is then healed, so he is the only
        // healthy substitute. His 21 energy is just above the Classic limit of 20.
        team.ListPlayers.Skip(5).ToList().ForEach(player => player.InjuryDays = 9);
        BasketballPlayer healthy = team.ListPlayers[^1];
        healthy.InjuryDays = 0;
        (game.HomePlayersOnFloor[0].GameEnergy, healthy.GameEnergy) = (0, 21);

        Assert.Same(healthy, game.ReplaceTiredPlayers(team)[0]);

        healthy.InjuryDays = 9;
        // With him hurt as well the bench has no healthy player left, and slot 0 is held by an
        // injured one rather than by the starter without energy.
        Assert.True(game.ReplaceTiredPlayers(team)[0].IsInjured());
    }

    [Fact]
    public void A_rested_rookie_comes_in_before_a_worse_player_who_could_run_longer()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        BasketballTeam team = game.HomeTeam;
        BasketballPlayer rookie = SamplePlayers.CreateRated(90);
        BasketballPlayer veteran = SamplePlayers.CreateRated(80);
        (rookie.PlayerLevel, rookie.GameEnergy) = (SportsPlayer.PlayerLevelRookie, 20);
        (veteran.PlayerLevel, veteran.GameEnergy) = (SportsPlayer.PlayerLevelNormal, 40);
        // The bench of seven shrinks to these two. The veteran is added first, so the rookie can't
        // be chosen merely for his place in the list.
        team.ListPlayers.RemoveRange(5, 7);
        team.ListPlayers.AddRange([veteran, rookie]);
        game.HomePlayersOnFloor[0].GameEnergy = 0;

        // For a rookie 20 energy is enough to count as rested, and among the rested the rating
        // decides: 90 beats 80, although the veteran has twice the energy.
        Assert.Same(rookie, game.ReplaceTiredPlayers(team)[0]);
    }

    /// <summary>
    /// It takes a defeat, at least 5 attempts and no basket. The other rows each break one of these
    /// conditions, and the one without attempts shows that not shooting is no disgrace.
    /// </summary>
    [Theory]
    [InlineData(5, 0, false, true)]
    [InlineData(5, 1, false, false)]
    [InlineData(4, 0, false, false)]
    [InlineData(0, 0, false, false)]
    [InlineData(5, 0, true, false)]
    public void Only_a_lost_bad_night_humiliates(int attempts, int made, bool hasWon, bool isHumiliated)
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        SetScore(game, hasWon ? 9 : 0, hasWon ? 0 : 9);
        BasketballPlayer player = game.HomeTeam.ListPlayers[0];

        // The stats line is passed in directly, so the feelings are tested without playing a
        // match.
        game.ApplyFeelings(game.HomeTeam, game.VisitorTeam, player, new BasketGameStats { TwoPointsFGAttempts = attempts, TwoPointsFGMade = made });

        Assert.Equal(isHumiliated ? 5 : 0, FeelingsEngine.GetInstance().GetNpcPersonality(player.Id).Arousal);
    }

    [Fact]
    public void After_the_coachs_timeout_the_horn_replaces_only_the_other_team()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        game.CoachTeamId = game.VisitorTeam.Id;
        // The timeout falls 100 seconds before the horn. Both first starters are exhausted only
        // after it, so it can't have replaced them itself.
        game.AddSecondsPlayed(RestOfQuarter - 100);
        game.AskForTimeout();
        game.OnTimeoutDone();
        game.HomePlayersOnFloor[0].GameEnergy = 0;
        game.VisitorPlayersOnFloor[0].GameEnergy = 0;

        game.AddSecondsPlayed(100);
        Assert.NotSame(game.HomeTeam.ListPlayers[0], game.HomePlayersOnFloor[0]);
        Assert.Same(game.VisitorTeam.ListPlayers[0], game.VisitorPlayersOnFloor[0]);

        // The protection is temporary: 180 seconds after the timeout the same exhausted visitor is
        // replaced like anybody else.
        game.AddSecondsPlayed(80);
        game.ReplaceTiredPlayers();
        Assert.NotSame(game.VisitorTeam.ListPlayers[0], game.VisitorPlayersOnFloor[0]);
    }

    [Fact]
    public void A_pass_moves_the_ball_and_an_order_gives_it_to_a_player()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        game.CoachTeamId = game.HomeTeam.Id;
        game.OnTimeshiftDecisionTaken(new() { Type = BasketballGame.TimeShiftChoice.Assist, AssistIndexModifier = -2 }, null);
        Assert.Same(game.HomePlayersOnFloor[4], game.BallOwner);

        // ForcedOwnerId names the new owner by his Id, whereas the pass names him by an offset
        // within the five on the floor.
        game.OnTimeshiftDecisionTaken(new() { Type = BasketballGame.TimeShiftChoice.ShotLong, ForcedOwnerId = game.HomePlayersOnFloor[1].Id }, null);
        Assert.Same(game.HomePlayersOnFloor[1], game.BallOwner);
    }

    [Fact]
    public void Who_is_told_to_shoot_shoots_from_where_he_stands()
    {
        using TestWorld world = new();
        List<int> zones = [];
        for (int match = 0; match < 20; match++)
        {
            BasketballGame game = MatchTeams.NewGame();
            (game.CoachTeamId, game.ListPlays) = (game.HomeTeam.Id, []);
            game.OnTimeshiftDecisionTaken(new() { Type = BasketballGame.TimeShiftChoice.ShotLong, Zone = 9 }, null);
            // An action may leave no entry, so it goes on until the first one is written. A new
            // match for each round makes sure that this entry belongs to the order.
            while (game.ListPlays.Count == 0)
            {
                game.PlayNextAction(null);
            }

            zones.Add(game.ListPlays[0].Zone);
        }

        // Some lose the ball or are fouled.
        Assert.Contains(9, zones);
        Assert.All(zones, zone => Assert.True(zone is 0 or 9));
    }

    [Fact]
    public void Two_strategies_of_one_kind_add_up_and_an_unknown_one_falls_back()
    {
        using TestWorld world = new();
        // Offense and defense share the Id 1, so a lookup has to go by IsOffense as well as by Id.
        GameAssets.Replace(new BasketballGameStrategies
        {
            ListStrategies =
            [
                new() { Id = 0, Type = StrategyType.BALANCED },
                new() { Id = 1, Type = StrategyType.THREE, MainBonus = 10, SecondaryBonus = 5 },
                new() { Id = 1, Type = StrategyType.PAINT, MainBonus = 7, SecondaryBonus = -3, IsOffense = false },
            ],
        });
        BasketballGame game = MatchTeams.NewGame(isOnline: true);
        (game.HomeTeam.MainOffenseStrategy, game.HomeTeam.SecondaryOffenseStrategy) = (1, 1);
        (game.VisitorTeam.MainDefenseStrategy, game.VisitorTeam.SecondaryDefenseStrategy) = (99, 1);
        // The main slot counts with MainBonus and the second with SecondaryBonus: 10 + 5 = 15. On
        // defense the unknown 99 falls back to the only defensive strategy, which gives 7 - 3 = 4.
        Assert.Equal(15, game.GetBonusForStrategyType(StrategyType.THREE, true));
        Assert.Equal(4, game.GetBonusForStrategyType(StrategyType.PAINT, false));

        game.InitGameConfig(new BasketGameConfig { HasModifiedMetaFactor = true, MetaFactor = 2 }, true);
        // The factor applies to the sum: 2 * 15 = 30.
        Assert.Equal(30, game.GetBonusForStrategyType(StrategyType.THREE, true));

        game.HomeTeam.MainOffenseStrategy = 99;
        Assert.Equal(StrategyType.BALANCED, game.GetStrategy(true, true)?.Type);
    }

    /// <summary>
    /// The defense stops THREE. Against it as the main plan the bonus of 12 grows by half to 18; as
    /// the second plan, or not played at all, it leaves the 12 as they are.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 18)]
    [InlineData(0, 1, 12)]
    [InlineData(0, 0, 12)]
    public void A_defense_is_strongest_against_the_main_plan_that_it_was_made_for(int mainPlan, int secondPlan, int bonus)
    {
        using TestWorld world = new();
        GameAssets.Replace(new BasketballGameStrategies
        {
            ListStrategies =
            [
                new() { Id = 0, Type = StrategyType.BALANCED },
                new() { Id = 1, Type = StrategyType.THREE },
                new() { Id = 0, Type = StrategyType.THREE, MainBonus = 12, IsOffense = false, Stops = [StrategyType.THREE] },
            ],
        });
        BasketballGame game = MatchTeams.NewGame();
        (game.HomeTeam.MainOffenseStrategy, game.HomeTeam.SecondaryOffenseStrategy) = (mainPlan, secondPlan);

        Assert.Equal(bonus, game.GetBonusForStrategyType(StrategyType.THREE, false));
    }

    [Fact]
    public void Modifier_codes_become_rules_and_lines_of_text()
    {
        using TestWorld world = new();
        BasketGameConfig config = BasketGameConfig.GetConfigFromModifier([0, 14, 6, 16, 77]);
        // Five codes go in but the label has only two lines, so not each code has to produce text.
        Assert.Equal((true, 2, 10), (config.IsHardMode, config.SuperPositionIndex, config.SuperPositionFgBonus));

        // A line is made of a title, a dash and a description. Only the titles are compared, which
        // leaves the wording of the rest free to change.
        string[] lines = config.GetConfigLabel(TranslationService.Instance).Split('\n');
        Assert.Equal(["Hard mode", "Small forward night"], lines.Select(line => line.Split(" - ")[0]));
        Assert.Equal("", new BasketGameConfig().GetConfigLabel(TranslationService.Instance));
    }

    /// <summary>
    /// Points are kept twice, in the team's score and in the lines of its players. A rule that
    /// changed the worth of a basket in only one place would pull the two sums apart.
    /// </summary>
    [Theory]
    [InlineData(new[] { 10 })]
    [InlineData(new[] { 7 })]
    [InlineData(new[] { 3, 4 })]
    [InlineData(new[] { 3, 10 })]
    public void Player_points_add_up_under_other_point_rules(int[] modifiers)
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame(isOnline: true);
        game.InitGameConfig(BasketGameConfig.GetConfigFromModifier(modifiers), true);
        game.PlayToEnd();
        Assert.Equal(game.HomeTeamScore, game.HomeTeamStats.Values.Sum(line => line.PointsMade));
        Assert.Equal(game.VisitorTeamScore, game.VisitorTeamStats.Values.Sum(line => line.PointsMade));
    }

    [Fact]
    public void A_race_to_a_hundred_goes_on_until_somebody_is_there()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame(isOnline: true);
        game.InitGameConfig(new BasketGameConfig { IsScoringLimitedTo100 = true }, true);
        // Home leads 99 to 90 after each of the four periods. Under normal rules that lead would
        // end the match, but here one point is still missing.
        SetScore(game, 99, 90);
        for (int period = 1; period <= 4; period++)
        {
            Assert.True(game.AddSecondsPlayed(RestOfQuarter));
        }

        game.PlayToEnd();
        Assert.True(game.WinnerScore >= 100);
    }

    [Fact]
    public void The_coachs_order_stands_until_there_is_a_shot()
    {
        using TestWorld world = new();
        int shots = 0;
        while (shots < 100)
        {
            BasketballGame game = MatchTeams.NewGame();
            game.ListPlays = [];
            game.OnTimeshiftDecisionTaken(new() { Type = BasketballGame.TimeShiftChoice.ShotLong }, null);
            while (game.ListPlays.Count == 0)
            {
                game.PlayNextAction(null);
            }

            int zone = game.ListPlays[0].Zone;
            // An ordered long shot comes from a zone above 6, and 0 stands for a play without a
            // shot. A zone from 1 to 6 would mean that the order was forgotten on the way.
            Assert.True(zone is 0 or > 6);
            // Only real shots count towards the hundred, so turnovers and fouls can't fill up the
            // sample.
            shots += zone > 0 ? 1 : 0;
        }
    }

    [Fact]
    public void An_ordered_pass_is_worth_as_much_as_the_passer()
    {
        using TestWorld world = new();
        // The better passer adds 0.1 to the chance of a two-point shot, which is worth 2 * 0.1 =
        // 0.2 expected points. The comparison is to three decimals, since expected points don't
        // depend on whether the shot falls.
        Assert.Equal(2 * 0.1, ExpectPoints(20) - ExpectPoints(0), 3);

        static double ExpectPoints(double assistsOfPasser)
        {
            while (true)
            {
                BasketballGame game = MatchTeams.NewGame();
                (game.ListPlays, game.CoachTeamId) = ([], game.HomeTeam.Id);
                (BasketballPlayer passer, BasketballPlayer shooter) = (game.HomePlayersOnFloor[0], game.HomePlayersOnFloor[1]);
                (passer.BaseAssistsPerGame, shooter.BaseFieldGoalPercentage) = (assistsOfPasser, 0.45);
                game.OnTimeshiftDecisionTaken(
                    new()
                    {
                        Type = BasketballGame.TimeShiftChoice.ShotPaint,
                        ForcedOwnerId = shooter.Id,
                        IsForcingAssist = true,
                        ForcedAssistPlayerId = passer.Id,
                    },
                    null);
                game.PlayNextAction(null);
                // Accepts only a match whose first action gave exactly one entry and that a shot.
                // Anything else, such as a lost ball, is thrown away and tried again with a new
                // match.
                if (game.ListPlays is [{ Zone: > 0 }])
                {
                    return game.GetGameStats(shooter).XPoints;
                }
            }
        }
    }

    [Fact]
    public void An_injured_starter_who_was_taken_off_doesnt_finish_the_game()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        BasketballTeam team = game.HomeTeam;
        (BasketballPlayer injured, BasketballPlayer tired) = (team.ListPlayers[2], team.ListPlayers[3]);
        injured.InjuryDays = 9;
        game.SwapPlayers(team, injured, team.ListPlayers[7]);
        game.SwapPlayers(team, tired, team.ListPlayers[8]);
        // The quarter is set directly and 300 seconds are added, which reaches the closing stretch
        // where the starters come back.
        game.CurrentQuarter = 4;
        game.AddSecondsPlayed(300);

        // The tired starter has returned for number 8, while number 7 keeps the place of the
        // injured one.
        Assert.Equal([.. team.GetStarters().Except([injured]), team.ListPlayers[7]], game.HomePlayersOnFloor.ToHashSet());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Where_legends_live_they_shoot_better(bool isOnline)
    {
        using TestWorld world = new();
        // The same player is measured with and without the rule, over 200 matches each, and has to
        // gain more than 4 percentage points, so that chance alone is unlikely to pass.
        Assert.True(GetLegendsShare(true) > GetLegendsShare(false) + 0.04);

        double GetLegendsShare(bool areSuper)
        {
            int made = 0, tried = 0;
            for (int match = 0; match < 200; match++)
            {
                BasketballGame game = MatchTeams.NewGame(isOnline: isOnline);
                BasketballPlayer legend = game.HomeTeam.ListPlayers[0];
                // The UniqueId is what turns this ordinary starter into a legend for the rule.
                legend.UniqueId = "legend";
                game.InitGameConfig(BasketGameConfig.GetConfigFromModifier(areSuper ? [8] : []), isOnline);
                game.PlayToEnd();
                made += game.GetGameStats(legend).GetFieldGoals();
                // Attempts are added up over the matches before dividing, so a match with few
                // shots doesn't weigh as much as one with many.
                tried += game.GetGameStats(legend).GetFieldGoalsAttempts();
            }

            return (double)made / tried;
        }
    }

    /// <summary>
    /// Sets the totals by reflection, which works without a public setter. Quarter scores and
    /// player lines stay as they were, so the points count towards the running period.
    /// </summary>
    private static void SetScore(BasketballGame game, int home, int visitor)
    {
        Set(nameof(BasketballGame.HomeTeamScore), home);
        Set(nameof(BasketballGame.VisitorTeamScore), visitor);

        void Set(string name, int score) =>
            typeof(BasketballGame).GetProperty(name, BindingFlags.Instance | BindingFlags.Public)!.SetValue(game, score);
    }
}
