/*
 * Covers the minor team beneath the coach's team: its win rate, the training of its players, their
 * contracts and their moves up, down or into retirement. Most tests build a BasketballMinorTeam
 * alone and call one of its steps repeatedly. The contract test needs a whole season, from the
 * letters of winter through the talks to the opening of free agency in summer.
 */
namespace Vexa.Game.Tests.CareerModes;

public class BasketballMinorTeamTests
{
    private const int Games = 4000;

    /// <summary>The expected share of wins; a career of intermediate difficulty costs fifteen in a hundred.</summary>
    [Theory]
    [InlineData(0, true, SeasonConfig.SeasonDifficulty.Regular, 0.5)]
    [InlineData(0, false, SeasonConfig.SeasonDifficulty.Regular, 0.38)]
    [InlineData(4, false, SeasonConfig.SeasonDifficulty.Intermediate, 0.48)]
    [InlineData(16, false, SeasonConfig.SeasonDifficulty.Regular, 1)]
    public void Players_under_contract_win_games(int players, bool hasBigTeamWon, SeasonConfig.SeasonDifficulty difficulty, double share)
    {
        using TestWorld world = new();
        BasketballMinorTeam minorTeam = new();
        minorTeam.ListPlayers.AddRange(Enumerable.Range(0, players).Select(_ => new BasketballPlayer { CurrentContract = new SportsContract(2, 1, false, false) }));
        // A player on a scrub contract is added in each row. With no others the share stays at 0.5
        // or 0.38, so he must not count towards the wins.
        minorTeam.ListPlayers.Add(new BasketballPlayer { CurrentContract = new SportsContract(1, 0, false, false) { IsScrubContract = true } });
        SeasonConfig config = new() { Difficulty = difficulty };

        for (int i = 0; i < Games; i++)
        {
            minorTeam.HandleMinorTeam(new BasketballTeam(), hasBigTeamWon, config);
        }

        Assert.Equal(Games, minorTeam.Wins + minorTeam.Losses);
        // Over 4000 games the share has a standard deviation of at most about 0.008, so 0.03
        // leaves room for nearly four of them.
        Assert.InRange((double)minorTeam.Wins / Games, share - 0.03, share + 0.03);
    }

    [Fact]
    public void A_rookie_learns_one_skill_after_the_other_until_he_knows_them_all()
    {
        using TestWorld world = new();
        BasketballMinorTeam minorTeam = new();
        BasketballPlayer rookie = BasketballPlayer.GeneratePlayer("Varga", 0, SportsPlayer.PlayerLevelRookie, 0);
        (double near, double far) = (rookie.BaseFieldGoalPercentage, rookie.Base3FieldGoalPercentage);
        int GetLevel(BasketballPlayer.TrainingType type) => rookie.GetTrainingLevel(type);

        for (int level = 0; level < 12; level++)
        {
            minorTeam.LevelUpPlayer(rookie);
        }

        // Twelve steps fill one skill to 5 before the next begins: 5 + 5 + 2, with defense still
        // untouched.
        Assert.Equal(
            (5, 5, 2, 0),
            (GetLevel(BasketballPlayer.TrainingType.Shooting), GetLevel(BasketballPlayer.TrainingType.Assists),
                GetLevel(BasketballPlayer.TrainingType.Rebounds), GetLevel(BasketballPlayer.TrainingType.Defense)));

        // Five levels of shooting raise both the near and the far percentage by 0.1; six decimals
        // absorb the rounding of the sums.
        Assert.Equal(near + 0.1, rookie.BaseFieldGoalPercentage, 6);
        Assert.Equal(far + 0.1, rookie.Base3FieldGoalPercentage, 6);

        // Four skills of five levels make 20, so eight steps remain after the first twelve, and he
        // must be trainable before each of them.
        for (int level = 12; level < 20; level++)
        {
            Assert.True(minorTeam.CanPlayerBeTrained(rookie));
            minorTeam.LevelUpPlayer(rookie);
        }

        Assert.False(minorTeam.CanPlayerBeTrained(rookie));
    }

    [Fact]
    public void A_coach_who_knows_the_position_teaches_it_more_often()
    {
        using TestWorld world = new();
        BasketballPlayer guard = BasketballPlayer.GeneratePlayer("Varga", 0, SportsPlayer.PlayerLevelRookie, 0);
        int GetChance(int guards, int forwards) =>
            new BasketballMinorTeam { MinorCoach = new MinorCoach { GuardsBonus = guards, ForwardsBonus = forwards } }.GetTrainingThreshold(guard);

        // A guards bonus of 80 raises the threshold by 10, while the same bonus for forwards
        // leaves a guard's chance unchanged.
        Assert.Equal(GetChance(0, 0) + 10, GetChance(80, 0));
        Assert.Equal(GetChance(0, 0), GetChance(0, 80));
    }

    [Fact]
    public void Who_has_learned_all_asks_once_for_his_next_contract_and_leaves_without_one_while_pupils_stay()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        team.TeamMoney = 1000;
        // The first two prospects are generated at normal level and have nothing left to learn;
        // the other two are rookies who can still be trained.
        BasketballPlayer[] prospects = [.. Enumerable.Range(0, 4).Select(position =>
            BasketballPlayer.GeneratePlayer("Varga", position, position < 2 ? SportsPlayer.PlayerLevelNormal : SportsPlayer.PlayerLevelRookie, 0))];
        DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.ListPlayers.AddRange(prospects);
        Array.ForEach(prospects, prospect => (prospect.Age, prospect.CurrentContract) = (21, new SportsContract(1, 0, false, false)));
        (BasketballPlayer drafted, BasketballPlayer pupil) = (prospects[2], prospects[3]);
        // This contract is also made for one year, but counts as two seasons left because it is
        // marked as a minor-team contract.
        drafted.CurrentContract = new SportsContract(1, 0, false, isMinorTeam: true);
        Assert.Equal([1, 1, 2, 1], prospects.Select(prospect => season.CountSeasonsLeft(prospect.CurrentContract!)));

        // Four weekly rounds give the team the chance to ask again, which it must not do.
        for (int week = 0; week < 4; week++)
        {
            team.SendMessagesForExpiringContract();
        }

        ReceivedLetter[] letters = [.. Career.Inbox.GetListAllMessages().Select(message => new ReceivedLetter(season, message)).Where(letter => letter.AsksForContract)];
        // Comparing sets hides repeated letters, so the count of 2 below is what proves that each
        // prospect wrote once.
        Assert.Equal(prospects[..2].ToHashSet(), letters.Select(letter => letter.Writer!).ToHashSet());
        Assert.Equal(2, letters.Length);
        while (season.CurrentDay < 50)
        {
            SmallLeague.FinishDay(season);
        }

        Assert.Equal(prospects[..2].ToHashSet(), CoachsDesk.ListEndingContracts(season, team).ToHashSet());

        Summer.Start(season, team.Id);
        ContractTalks talks = new(season, team, team, prospects[0]);
        // One more than he demands, for the years he wants, so that the first prospect signs while
        // the second gets no offer.
        talks.Propose(talks.Demand.Money + 1, talks.Demand.Years);
        Assert.True(talks.Send());
        for (int day = 0; day < GameConsts.OffseasonFreeAgencyDay; day++)
        {
            Summer.PassDay(season, team.Id);
        }

        // Only the second prospect is gone, to the free agents. The signed one stays with the
        // agreed years, and the two rookies stay without any talks.
        Assert.Equal([prospects[0], drafted, pupil], DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.ListPlayers);
        Assert.True(drafted.LeavesInSummer() && pupil.LeavesInSummer(), "Both have a season left with the big team.");
        Assert.Equal(talks.Years, prospects[0].CurrentContract!.RemainingDuration);
        Assert.Contains(prospects[1], season.GetFreeAgentsTeam().ListPlayers);
    }

    [Fact]
    public void Players_come_from_the_big_team_return_to_it_or_grow_old()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        List<BasketballPlayer> sent = [.. team.ListPlayers.Take(4)];
        BasketballMinorTeam minorTeam = new();

        sent.ForEach(player => minorTeam.AddPlayerToMinorTeam(team, player));
        // This player belongs to another team, so neither sending nor recalling him may change the
        // lists; only the first three of the coach's own remain below.
        minorTeam.AddPlayerToMinorTeam(team, season.ListTeams[1].ListPlayers[0]);
        minorTeam.RecallPlayerFromMinorTeam(team, sent[3]);
        minorTeam.RecallPlayerFromMinorTeam(team, season.ListTeams[1].ListPlayers[0]);

        Assert.Equal(sent[..3], minorTeam.ListPlayers);
        // Four were sent and one came back, so 8 here means a founding roster of 11.
        Assert.Equal(8, team.ListPlayers.Count);

        sent[0].Age = 42;
        sent[1].Age = 44;
        // Age 44 is above the 42 at which the other one retires, but a player with a UniqueId
        // stays. RetireOldPlayers returns those who left and takes them off the list.
        sent[1].UniqueId = "legend";
        Assert.Equal([sent[0]], minorTeam.RetireOldPlayers());
        Assert.Equal(sent[1..3], minorTeam.ListPlayers);
    }
}
