/*
 * Runs each listed click once while the career can't be stored and once while it can, and compares
 * what the career holds. Prepare builds a career in which each click is possible, Clicks holds the
 * actions by name, and Describe turns the state they may touch into text. After the failed try,
 * memory and a restarted world must both match the state before; after the good one, a restart
 * must show the new state. A last test settles what happens to a player found in two teams.
 */
namespace Vexa.Game.Tests.Core;

/// <summary>What a click changes in more than one file is stored whole or not at all.</summary>
public sealed class OneStepTests
{
    /// <summary>
    /// The actions reach Season, Team and Coach through the properties below at the moment they
    /// run. Each runs twice, and after the failed try the objects may be others, so an action must
    /// not keep any from outside.
    /// </summary>
    private static readonly Dictionary<string, Action> Clicks = new()
    {
        ["a player is sent down"] = () => Assert.Null(RosterMoves.SendToMinorTeam(Team, Team.ListPlayers[^1])),
        ["a player is called up"] = () => RosterMoves.Recall(Team, MinorTeam.ListPlayers[0]),
        ["a player is released"] = () => Assert.Null(RosterMoves.Release(Season, Team, Team.ListPlayers[^1])),
        ["a minor player trains"] = () => Assert.True(PlayerTraining.Train(Season, Team, MinorTeam.ListPlayers[0], BasketballPlayer.TrainingType.Rebounds)),
        ["a voice is unlocked"] = () => Assert.True(CoachPosts.Unlock(PostVoice.Fan)),
        ["the daily bonus is claimed"] = () => Assert.NotNull(DailyBonus.Claim(Season, Team)),
        ["a trade is made"] = Trade,
        ["a logo is bought"] = () => Coach.BuyLogo(Team, new TeamName { Name = "Owls", LogoPrice = 100 }),
        ["a title is honoured"] = HonourTitle,
        ["a coach of the staff trains"] = () => Assert.True(FrontOfficeEngine.GetInstance().TrainCoach(Team, FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach!)),
        ["the studio sends points"] = () => Assert.NotNull(LiveOpsManager.GetInstance().GetIamToDisplay(Season, Team)),
        ["an event is answered"] = AnswerEvent,
        ["a game of an event pays"] = PlayEvent,
        ["a player buys a legend"] = () => Assert.NotNull(MyPlayerEngine.GetInstance().BuyLegend(Season, Team)),
    };

    /// <summary>
    /// A win and a loss pay the same 50, which is above the 10 needed for the reward, so the
    /// outcome of the match doesn't matter.
    /// </summary>
    private static readonly LiveEvent Fair = new()
    {
        Id = "fair",
        MaxEnergy = 3,
        ScoringConfig = new() { WinPointsBonus = 50, LossPointsBonus = 50 },
        Reward = new() { ListSteps = [new() { RequiredScore = 10, TrainingPoints = 100 }] },
    };

    /// <summary>
    /// The cases carry names instead of delegates, so each click shows up as a test of its own and
    /// is looked up in Clicks when it runs.
    /// </summary>
    public static TheoryData<string> ClickNames => [.. Clicks.Keys];

    private static DataContainer Container => DataContainer.Instance;

    private static PlayerProfile Coach => Container.GetPlayer()!;

    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static BasketballTeam Team => Season.GetTeamById(Coach.TeamId)!;

    private static BasketballMinorTeam MinorTeam => Container.GetMinorTeam<BasketballMinorTeam>()!;

    private static void HonourTitle()
    {
        // The playoffs are closed in the team's name first, so that there is a title to claim.
        Season.ClosePlayoffs(Team.Id);
        SeasonHonours.Claim(Season, Team, JsonConverter.FromJson<SeasonSummary>("""{"PlayoffsRanking": 1}""")!);
    }

    [Theory]
    [MemberData(nameof(ClickNames))]
    public async Task It_is_stored_whole_or_not_at_all(string click)
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 1, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(clock: clock);
        await Prepare(isOnePlayers: click == "a player buys a legend");
        // The bonus isn't due right after the career is founded; two days are more than the 12
        // hours it takes.
        clock.Now += TimeSpan.FromDays(2);
        // Describe returns text and not live objects, so this snapshot can't change along with the
        // career. A click that touches something new needs a record there, or the comparisons
        // won't notice it.
        Dictionary<string, string> before = Describe();

        // A folder in the place of the file that decides a step keeps the step from being stored, like a crash just before it.
        string journal = Directory.GetDirectories(SaveManager.BaseSavePath, "Save_*").Single(folder => !folder.EndsWith("_bck", StringComparison.Ordinal)) + ".journal";
        Directory.CreateDirectory(journal);
        // The exception has to reach the caller of the click as it is, because Throws accepts no
        // derived or wrapping type.
        Assert.Throws<SaveFileException>(Clicks[click]);
        Assert.Equal(before, Describe());
        // Memory was compared above; the restarted world shows that nothing of the failed click
        // reached the disk either. It is disposed before the click is tried again.
        using (world.Restart())
        {
            Container.Open(GameType.Basketball);
            Assert.Equal(before, Describe());
        }

        // The folder has to go first, or the second try would fail like the first.
        Directory.Delete(journal);
        Clicks[click]();
        Dictionary<string, string> after = Describe();
        // At least two records must differ, or the click wouldn't test that several files are
        // stored together. The upper bound is just the number of records.
        Assert.InRange(after.Count(record => record.Value != before[record.Key]), 2, after.Count);
        using IDisposable nextStart = world.Restart();
        Container.Open(GameType.Basketball);
        Assert.Equal(after, Describe());
    }

    [Fact]
    public async Task Who_stands_in_both_teams_plays_for_the_first()
    {
        using TestWorld world = new();
        await Prepare(isOnePlayers: false);
        BasketballPlayer called = MinorTeam.ListPlayers[0];
        // The player is added without leaving the minor team, so the career is saved with him in
        // both.
        Team.AddNewPlayer(called);
        Container.SaveCareer();

        Container.RestartGame();

        Assert.DoesNotContain(MinorTeam.ListPlayers, player => player.Id == called.Id);
        Assert.Contains(Team.ListPlayers, player => player.Id == called.Id);
    }

    private static async Task Prepare(bool isOnePlayers)
    {
        Container.Open(GameType.Basketball);
        await SampleCareer.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = isOnePlayers });
        if (isOnePlayers)
        {
            // Buying a legend needs a franchise player with points to spend, which the other
            // clicks do without.
            MyPlayerEngine engine = MyPlayerEngine.GetInstance();
            engine.CreateFranchisePlayer(engine.PrepareTeamForNewPlayer(Season, Team, "Milo Vance", "", 0), isChallengeMode: false, doesNotWantToManageStadium: false);
            engine.AddTrainingPoints(500_000, "test");
        }

        await BackendAccount.Instance.Login();
        (Team.OverallWins, Team.OverallLosses) = (2, 1);
        Team.AddTrainingPoints(100_000);
        // Null means that the move was made, which gives the minor team a player to call up or
        // train. In the one-player mode the move is refused with a reason.
        Assert.Equal(isOnePlayers, RosterMoves.SendToMinorTeam(Team, Team.ListPlayers[^1]) is not null);
        // The click that trains a coach needs a leading coach to be there.
        FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach = FrontOfficeEngine.GenerateLegendaryCoach();
        FrontOfficeEngine.GetInstance().SaveCoaches();
        _ = Container.GetTradeHistory();
        Container.SaveCareer();
        Container.SaveGlobalPlayerProfile();
        // The starting state has to be on disk before storing is blocked, as the restarted world
        // is compared with it.
        SaveManager.Flush();
    }

    private static void Trade()
    {
        TradeTalks talks = new(Season, Team);
        // The partner has to be chosen before players are put on the table, since the other side's
        // list is taken from the partner's team.
        talks.ChangePartner(Season.ListTeams.Find(team => team != Team)!);
        talks.Own.Players.Add(Team.ListPlayers[0]);
        talks.Partner.Players.Add(talks.Partner.Team.ListPlayers[0]);
        Assert.True(talks.Make());
    }

    private static void AnswerEvent()
    {
        RandomEventReward money = new() { RewardValueType = RandomEventReward.RewardType.STADIUM_MONEY, RewardValue = 50 };
        RandomEvent happening = new() { Id = "rain", IsUnique = true, ListChoices = [new() { ListRewards = [money] }] };
        // Waiting with GetResult rethrows the step's own exception, where Wait would wrap it in an
        // AggregateException and the check for SaveFileException would miss it.
        EventAnswer.Apply(Season, Team, happening, 0).GetAwaiter().GetResult();
    }

    private static void PlayEvent()
    {
        // A new match is played on each try, so the second try doesn't rest on one that the failed
        // booking has already used.
        OnlineMatch match = OnlineMatch.Play(Team, Season.ListTeams.Find(team => team != Team)!).GetAwaiter().GetResult();
        Assert.Equal(100, SoloSwing.Book(Fair, match, Season, Team).Points);
    }

    /// <summary>Whatever a click may change, as the career has it now.</summary>
    private static Dictionary<string, string> Describe() => new()
    {
        ["teams"] = string.Join(';', Season.ListTeams.Select(team => string.Join(',', team.ListPlayers.Select(player => player.Id).Order()))),
        ["points"] = $"{Team.TrainingPoints}",
        ["coach"] = JsonConverter.ToJson(Coach),
        ["arena"] = $"{StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(Team.Id).Money}",
        ["minor team"] = JsonConverter.ToJson(MinorTeam),
        ["staff"] = JsonConverter.ToJson(FrontOfficeEngine.GetInstance().GetCoaches()),
        ["former players"] = JsonConverter.ToJson(Container.GetListRetiredPlayers()),
        ["trades"] = JsonConverter.ToJson(Container.GetTradeHistory()),
        ["franchise player"] = JsonConverter.ToJson(MyPlayerEngine.GetInstance().GetPlayer()),
        ["player"] = JsonConverter.ToJson(Container.GetGlobalPlayerProfile()),
        ["event"] = $"{StudioCache.GetInstance().GetSoloEventData(Fair).CurrentScore}",
        ["achievements"] = string.Join(',', AchievementsEngine.GetInstance().GetListUnlockedAchievements()),
    };
}
