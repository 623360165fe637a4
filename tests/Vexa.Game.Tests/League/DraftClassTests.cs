/*
 * Checks how a draft class is filled and scouted: the quality and surnames of generated prospects,
 * the high-school graduates and children of hall of famers who join them, and what the hired
 * scouts reveal or mark. Each test makes its own TestWorld first, since the school, the minor team
 * and the scouts are reached through shared containers and engines. Where chance plays a part, the
 * tests accept a range or repeat the call.
 */
namespace Vexa.Game.Tests.League;

public class DraftClassTests
{
    /// <summary>With more good ones, the league would have more of them every year; the scouts' words follow the same scale.</summary>
    [Fact]
    public void Ten_of_a_class_are_good_and_thirty_belong_in_the_first_round()
    {
        // Twenty classes of 75 prospects even out the luck of a single class.
        const int classes = 20;
        using TestWorld world = new();
        List<BasketballPlayer> prospects = BasketballGenerator.GenerateListPlayers(75 * classes, SportsPlayer.PlayerLevelRookie);
        IEnumerable<ProspectFile> files = prospects.Select(player =>
            new ProspectFile(player, true, true, -1, new ScoutingReport("scout", player.Id) { Rating = BasketballDraftClass.GetDraftRating(player) }));

        // The integer division drops the remainder, so 140 to 279 of the 1500 prospects may be
        // rated 85 or more. In the same way 500 to 719 may be projected for the first round.
        Assert.InRange(prospects.Count(player => player.GetPlayerRating() >= 85) / classes, 7, 13);
        Assert.InRange(files.Count(file => file.Projection == ProspectFile.DraftProjection.FirstRound) / classes, 25, 35);
    }

    [Fact]
    public void No_prospect_has_the_surname_of_a_player_in_the_minor_team()
    {
        using TestWorld world = new();
        SmallLeague.Found();
        // All surnames but the first 100 go to players of the minor team. The 75 new prospects
        // have only those 100 left, so a generator that ignored the minor team would soon repeat a
        // taken one.
        IEnumerable<string> taken = DataContainer.Instance.GetListLastNames().Skip(100);
        DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.ListPlayers.AddRange(taken.Select(name => new BasketballPlayer { Name = name }));
        Assert.Empty(BasketballGenerator.GenerateListPlayers(75, SportsPlayer.PlayerLevelRookie).Select(player => player.Name).Intersect(taken));
    }

    [Fact]
    public void Graduates_of_the_coachs_high_school_join_the_class_and_leave_the_school()
    {
        using TestWorld world = new();
        List<BasketballPlayer> graduates = BasketballGenerator.GenerateListPlayers(6, SportsPlayer.PlayerLevelRookie);
        // At 20 a graduate may enter the draft or stay in college, which is why the test asks only
        // that nobody gets lost between the two groups.
        graduates.ForEach(graduate => graduate.Age = 20);
        DataContainer.Instance.DataSaver.Save(HighSchoolEngine.PrefsHighSchool, new HighSchoolSeason { ListPlayersGoingToUniversity = graduates }, true);
        BasketballDraftClass draftClass = new();

        List<SportsPlayer> prospects = draftClass.GeneratePlayers();
        // The school is fetched anew after RestartGame, so the list of those who wait has to
        // outlast a restart.
        DataContainer.Instance.RestartGame();

        List<BasketballPlayer> waiting = HighSchoolEngine.GetInstance().GetSeason()!.ListPlayersGoingToUniversity;
        Assert.Equal(draftClass.ListPlayers, prospects);
        // The class holds 75 generated prospects and two to four of the six graduates.
        Assert.InRange(prospects.Count, 77, 79);
        Assert.Distinct(prospects.Select(player => player.Name));
        // Graduates stand behind the 75 generated prospects, so Skip(75) gives those who joined.
        // Together with those still waiting they must be the same six ids, which fails if one is
        // lost or is in both places.
        Assert.Equal(graduates.Select(player => player.Id).Order(), prospects.Skip(75).Concat(waiting).Select(player => player.Id).Order());
        Assert.All(prospects.Take(75), player => Assert.Equal((0, 0), (player.PlayerLevel, player.PlayedGames)));
    }

    [Fact]
    public void Whoever_is_in_his_last_year_at_college_enters_the_draft()
    {
        using TestWorld world = new();
        List<BasketballPlayer> graduates = BasketballGenerator.GenerateListPlayers(8, SportsPlayer.PlayerLevelRookie);
        graduates.ForEach(graduate => graduate.Age = 20);
        // Six of the eight are 23 and two stay at 20. All six must enter, more than the four at
        // most that the test above lets in at 20, and neither of the younger two may come along.
        graduates[2..].ForEach(graduate => graduate.Age = 23);
        // The spread gives the school a list of its own, so taking graduates out of it cannot
        // shorten the one used for the comparison.
        DataContainer.Instance.DataSaver.Save(HighSchoolEngine.PrefsHighSchool, new HighSchoolSeason { ListPlayersGoingToUniversity = [.. graduates] }, true);

        Assert.Equal(graduates[2..].Select(graduate => graduate.Id).Order(), new BasketballDraftClass().AddPlayersFromHighSchool().Select(graduate => graduate.Id).Order());
    }

    [Fact]
    public async Task Graduates_also_join_a_class_that_was_imported_whole()
    {
        using TestWorld world = new();
        List<BasketballPlayer> graduates = BasketballGenerator.GenerateListPlayers(2, SportsPlayer.PlayerLevelRookie);
        DataContainer.Instance.DataSaver.Save(HighSchoolEngine.PrefsHighSchool, new HighSchoolSeason { ListPlayersGoingToUniversity = [.. graduates] }, true);

        BasketballDraftClass draftClass = await DraftClass.GenerateDraftClassFromList<BasketballDraftClass>(
            BasketballGenerator.GenerateListPlayers(75, SportsPlayer.PlayerLevelRookie), isWomenLeague: false);

        // Both graduates join although no place was left open for them: 75 imported prospects and
        // 2 graduates make 77.
        Assert.Equal(77, draftClass.ListPlayers.Count);
        Assert.All(graduates, graduate => Assert.Contains(draftClass.ListPlayers, player => player.Id == graduate.Id));
    }

    /// <summary>
    /// A row holds the leader's skill, the skill of both position scouts and the expected
    /// threshold. Without scouts it is 40, and a leader of 59 makes it 45. Position scouts of 12
    /// leave it at 45, just as empty chairs do, while scouts of 70 raise it to 75.
    /// </summary>
    [Theory]
    [InlineData(null, null, 40)]
    [InlineData(59, null, 45)]
    [InlineData(59, 12, 45)]
    [InlineData(59, 70, 75)]
    public void A_poor_scout_reveals_as_many_prospects_as_an_empty_chair(int? leaderSkill, int? positionSkill, int threshold)
    {
        using TestWorld world = new();
        DraftScouts scouts = ScoutingEngine.GetInstance().GetDraftScouts();
        scouts.LeaderScout = leaderSkill is { } skill ? new DraftScout { LeaderSkill = skill } : null;
        // One scout sits in both chairs and therefore gets both skills. A null skill does not
        // match the pattern and leaves the chairs empty.
        scouts.GuardsScout = scouts.ForwardsScout = positionSkill is { } own ? new DraftScout { GuardsSkill = own, ForwardsSkill = own } : null;

        Assert.Equal(threshold, new BasketballDraftClass().ChanceToRevealProspect());
    }

    /// <summary>
    /// The marks add up to 20 in each row, and the leader's accuracy decides the split: 15 guards
    /// and 5 others at LOW, the reverse at HIGH.
    /// </summary>
    [Theory]
    [InlineData(ScoutingReportAccuracy.LOW, 15, 5)]
    [InlineData(ScoutingReportAccuracy.MEDIUM, 10, 10)]
    [InlineData(ScoutingReportAccuracy.HIGH, 5, 15)]
    public void The_best_scouts_mark_exactly_the_best(ScoutingReportAccuracy accuracy, int guards, int others)
    {
        using TestWorld world = new();
        BasketballDraftClass draftClass = new();
        draftClass.GeneratePlayers();
        DraftScouts scouts = ScoutingEngine.GetInstance().GetDraftScouts();
        scouts.LeaderScout = new DraftScout { ScoutingAccuracy = accuracy };
        scouts.GuardsScout = new DraftScout { GuardsSkill = 125 };
        // A leader and a guards scout are not enough: while the forwards chair is empty, the call
        // returns false.
        Assert.False(draftClass.AutoScoutDraft());
        scouts.ForwardsScout = new DraftScout { ForwardsSkill = 125 };
        BasketballPlayer[] best = [.. draftClass.ListPlayers.OrderByDescending(BasketballDraftClass.GetDraftRating)];
        string[] expected =
        [
            .. best.Where(player => player.IsGuard()).Take(guards).Concat(best.Where(player => !player.IsGuard()).Take(others)).Select(player => player.Id),
        ];
        // One of the best is a favourite beforehand. The comparison at the end counts duplicates,
        // so scouting must not add him a second time.
        draftClass.ListFavoritePlayers.Add(expected[3]);

        Assert.True(draftClass.AutoScoutDraft());

        Assert.True(draftClass.HasUsedAutoScouting);
        Assert.Equal(expected.Order(), draftClass.ListFavoritePlayers.Order());
    }

    /// <summary>
    /// A name without a suffix gets Jr, and Jr, with or without a full stop, becomes III.
    /// </summary>
    [Theory]
    [InlineData("Varga", "Varga Jr")]
    [InlineData("Varga Jr", "Varga III")]
    [InlineData("Jo Ibarra Jr.", "Jo Ibarra III")]
    public void A_hall_of_famers_child_plays_at_the_same_position_in_the_same_league(string parentName, string childName)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        season.AddPlayerToHallOfFame("team", new BasketballPlayer { Name = parentName, Position = BasketballPlayer.PositionCenter });
        // The parent has no gender set, while the only prospect of the class is female. The child
        // has to come out female too.
        BasketballDraftClass draftClass = new() { ListPlayers = [new BasketballPlayer { Gender = SportsPlayer.GenderFemale }] };

        int years = 1;
        // A child does not come every year, so the call is repeated until one does. A year without
        // a child must leave the class at its single prospect, and the limit of 100 keeps the loop
        // from running forever.
        while (!draftClass.AddProspectsFromHallOfFame(season))
        {
            Assert.Single(draftClass.ListPlayers);
            Assert.True(++years < 100);
        }

        BasketballPlayer child = draftClass.ListPlayers[^1];
        Assert.Equal((childName, BasketballPlayer.PositionCenter, true), (child.Name, child.Position, child.IsFemale()));
        Assert.True(child is { Potential: >= 4, Age: >= 18 and <= 20, PlayedGames: 0 });
    }
}
