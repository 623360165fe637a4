/*
 * Measures how far draft reports stray from the true draft rating, and checks the texts made of
 * them. The statistical tests generate many rookies and compare averages or spreads through
 * GetAverageError and GetFactors, as a single report depends on chance. The later tests pin the
 * quoted line on a prospect and the leader's review after the draft, which a nested Inbox catches.
 * Each test opens its own TestWorld before it touches the engine.
 */
namespace Vexa.Game.Tests.League;

public sealed class DraftReportsTests
{
    private static readonly BasketballTeam CoachTeam = new("Omaha", "Express", "#1F3C88") { CoachName = "Whitlock" };

    [Fact]
    public void Better_scouts_who_look_closer_are_less_wrong()
    {
        using TestWorld world = new();
        // Prospects rated 15 or less are left out here and in the other tests that measure errors.
        List<BasketballPlayer> prospects = [.. BasketballGenerator.GenerateListPlayers(600, SportsPlayer.PlayerLevelRookie).Where(player => BasketballDraftClass.GetDraftRating(player) > 15)];

        double[] errors =
        [
            GetAverageError(prospects, null),
            GetAverageError(prospects, new() { GuardsSkill = 10, ForwardsSkill = 10 }),
            GetAverageError(prospects, new() { GuardsSkill = 60, ForwardsSkill = 60 }),
            GetAverageError(prospects, new() { GuardsSkill = 60, ForwardsSkill = 60, ScoutingAccuracy = ScoutingReportAccuracy.HIGH }),
            GetAverageError(prospects, new() { GuardsSkill = 99, ForwardsSkill = 99, ScoutingAccuracy = ScoutingReportAccuracy.HIGH, Level = 5 }),
        ];

        // The list must already be in falling order, from a report without a scout to the best
        // scout with the closest look. Equal neighbours would pass.
        Assert.Equal(errors.OrderDescending(), errors);
        Assert.InRange(errors[0], 7, 11);
        Assert.InRange(errors[^1], 0, 0.5);
    }

    [Fact]
    public void A_quick_look_of_a_legend_is_worth_more_than_a_guess()
    {
        using TestWorld world = new();
        List<BasketballPlayer> prospects = BasketballGenerator.GenerateListPlayers(600, SportsPlayer.PlayerLevelRookie).FindAll(player => BasketballDraftClass.GetDraftRating(player) is > 15 and < 80);

        // The error is an average of absolute differences, so 0 means that each single report hit
        // the true rating. Ratings of 80 and more are kept out of this promise.
        Assert.Equal(0, GetAverageError(prospects, new() { GuardsSkill = 99, ForwardsSkill = 99, ScoutingAccuracy = ScoutingReportAccuracy.LOW }));
    }

    [Fact]
    public void A_glance_of_the_worst_scout_is_no_worse_than_a_guess()
    {
        using TestWorld world = new();
        // Both averages come from separate random draws, so 3000 players are generated instead of
        // 600 to keep chance from deciding the comparison.
        List<BasketballPlayer> prospects = BasketballGenerator.GenerateListPlayers(3000, SportsPlayer.PlayerLevelRookie).FindAll(player => BasketballDraftClass.GetDraftRating(player) > 15);

        Assert.InRange(GetAverageError(prospects, new() { ScoutingAccuracy = ScoutingReportAccuracy.LOW, Personality = Npc.PersonalityArchetype.Hero }), 0, GetAverageError(prospects, null));
    }

    /// <summary>
    /// The bounds are 5 percent around a centre: 0.8 * 0.95 = 0.76 and 0.8 * 1.05 = 0.84 at skill
    /// 0, and likewise 0.855 to 0.945 around 0.9 at skill 50. At 99 the factor must be exactly 1.
    /// </summary>
    [Theory]
    [InlineData(Npc.PersonalityArchetype.Sage, 0, 0.76f, 0.84f)]
    [InlineData(Npc.PersonalityArchetype.Sage, 50, 0.855f, 0.945f)]
    [InlineData(Npc.PersonalityArchetype.Sage, 99, 1, 1)]
    public void A_pessimist_underrates_the_less_the_better_he_is(Npc.PersonalityArchetype personality, int skill, float least, float most)
    {
        using TestWorld world = new();
        DraftScout scout = new() { Personality = personality, GuardsSkill = skill };

        Assert.All(GetFactors(scout), factor => Assert.InRange(factor, least, most));
    }

    [Fact]
    public void An_optimist_overrates_but_has_bad_days()
    {
        using TestWorld world = new();

        float[] factors = GetFactors(new() { Personality = Npc.PersonalityArchetype.Hero });

        // Of 1000 factors, 20 to 100 must not exceed 1. Those are the bad days.
        Assert.InRange(factors.Count(factor => factor > 1), 900, 980);
    }

    /// <summary>
    /// Rating 14 reads from the awful list and 15 from the bad one. Potential 2 leads to the third
    /// entry of either list and 6 to the fourth. A report without a scout's id is signed by the
    /// coach of the team.
    /// </summary>
    [Theory]
    [InlineData("scout", 14, 2, "\"He can't.\" (OWNEN)")]
    [InlineData("scout", 15, 2, "\"HERMAN can.\" (OWNEN)")]
    [InlineData(null, 15, 6, "\"HERMAN will.\" (Coach Whitlock)")]
    public void A_line_on_a_prospect_says_who_thinks_so(string? scoutId, int rating, int potential, string expected)
    {
        using TestWorld world = new();
        GameAssets.Replace(new ScoutingMetadata { ListDraftReportAwfulPlayers = ["", "", "UHEA can't."], ListDraftReportBadPlayers = ["", "", "{0} can.", "{0} will."] });
        ScoutingEngine engine = ScoutingEngine.GetInstance();
        // OWNEN and HERMAN contain the placeholders OWN and HER, and must still come out whole.
        engine.GetDraftScouts().GuardsScout = new() { Id = "scout", Name = "OWNEN" };
        BasketballPlayer prospect = new() { Name = "HERMAN", Potential = potential };

        string line = engine.GetScoutingReportDescription(DataContainer.Instance.StringProvider, CoachTeam, prospect, rating, new(scoutId, prospect.Id));

        Assert.Equal(expected, line);
    }

    /// <summary>
    /// An exact forecast is told as one point below the truth, still counts as praise and is the
    /// one case here that earns the title. Differences of 7 and -8 are passed on as they are.
    /// </summary>
    [Theory]
    [InlineData(0, true, -1)]
    [InlineData(7, true, 7)]
    [InlineData(-8, false, -8)]
    public void The_leader_reviews_the_reports_after_the_draft(int difference, bool isPositive, int toldDifference)
    {
        using TestWorld world = new();
        ScoutingEngine engine = ScoutingEngine.GetInstance();
        DraftScout leader = new() { FirstName = "Ada", Name = "Varga" };
        (engine.GetDraftScouts().LeaderScout, engine.GetDraftScouts().GuardsScout, engine.GetDraftScouts().ForwardsScout) = (leader, leader, leader);
        List<BasketballPlayer> drafted = [.. BasketballGenerator.GenerateListPlayers(75, SportsPlayer.PlayerLevelRookie).Where(player => BasketballDraftClass.GetDraftRating(player) > 15).Take(3)];
        BasketballDraftClass draftClass = new();
        // Two of the three drafted players get a report, so the third must not enter the averages.
        // Both reports are off by the same amount, which makes the difference of the averages
        // equal to it: ratings 40 and 50 with 7 added average 52 against 45.
        draftClass.ListScoutingReports.AddRange(drafted.Take(2).Select(player =>
            new ScoutingReport(leader.Id, player.Id) { Rating = BasketballDraftClass.GetDraftRating(player) + difference }));
        Inbox inbox = new();
        // Must be set before the engine is called, as the review is read from this inbox.
        world.Inbox = inbox;

        engine.GeneratePostDraftScoutingReport(CoachTeam, draftClass, drafted);

        Assert.Equal(("Ada Varga", isPositive, toldDifference), inbox.Review);
        Assert.Equal(difference == 0 ? [DraftScout.TitleScoutYear] : [], leader.ListTitles);
    }

    /// <summary>
    /// A null scout gives the baseline of a report that nobody worked on. The staff is empty, so no
    /// colleague's skills improve the result.
    /// </summary>
    private static double GetAverageError(List<BasketballPlayer> prospects, DraftScout? scout) => prospects.Average(player =>
        Math.Abs(ScoutingEngine.GetInstance().GenerateDraftScoutingReport(player, new DraftScouts(), scout)!.Rating - BasketballDraftClass.GetDraftRating(player)));

    /// <summary>
    /// A blank player and an empty staff leave the given scout and chance to shape the factor.
    /// </summary>
    private static float[] GetFactors(DraftScout scout) =>
        [.. Enumerable.Range(0, 1000).Select(_ => ScoutingEngine.GetInstance().GenerateDraftScoutingReport(new BasketballPlayer(), new DraftScouts(), scout)!.VariationFactor)];

    /// <summary>Keeps the review in place of writing it.</summary>
    private sealed class Inbox : BasketballPostmanEngine, IPostmanEngine
    {
        public (string Author, bool IsPositive, int Difference) Review { get; private set; }

        /// <summary>
        /// The class names IPostmanEngine again although its base class is a postman already. That
        /// makes calls through the interface land here and not in the base class.
        /// </summary>
        void IPostmanEngine.SendPostDraftScoutingReport(SportsTeam coachTeam, string author, bool isPositive, int averageRating, int averageReportRating) =>
            Review = (author, isPositive, averageReportRating - averageRating);
    }
}
