/*
 * Follows one continent scout from his find to the end of the scouting season. The metadata is cut
 * to one continent and one phrase of each kind, so that the report text can be predicted. A
 * scouting day yields the prospect, the coach's decision sets how long the scout looks, and the
 * report is then read back from a restarted game.
 */
namespace Vexa.Game.Tests.League;

public sealed class ContinentScoutsTests
{
    [Theory]
    [InlineData(ScoutingReportAccuracy.LOW, 0)]
    [InlineData(ScoutingReportAccuracy.MEDIUM, 1)]
    [InlineData(ScoutingReportAccuracy.HIGH, 3)]
    public void The_closer_a_scout_looks_the_later_he_reports(ScoutingReportAccuracy accuracy, int days)
    {
        using TestWorld world = new();
        ScoutingMetadata data = GameAssets.Get<ScoutingMetadata>();
        GameAssets.Replace(new ScoutingMetadata
        {
            ProspectProbability = 101,
            ListContinents = [data.ListContinents[0]],
            ListReportIntroductions = ["I saw "],
            ListRatingDefenseReports = ["a {0} glove"],
            ListRatingBadAdjectives = ["sorry"],
            ListRatingBelowAverageAdjectives = ["sorry"],
            ListRatingGreatAdjectives = ["sorry"],
            ListRatingReportLabel = ["Put HER down for {0}."],
        });
        ScoutingEngine engine = ScoutingEngine.GetInstance();
        engine.GenerateScoutingDay();
        Scout scout = Assert.Single(engine.GetListScouts()!);
        BaseballPlayer prospect = Assert.Single(engine.GetListAllProspects());
        engine.GenerateScoutingDay();
        Assert.True(engine.IsAnyScoutWaiting());

        engine.SetScoutingDecision(scout, accuracy);
        // LOW skips this loop, so its report must exist right after the decision. HIGH passes it
        // three times and must have no report before each of the three days.
        for (int day = 0; day < days; day++)
        {
            Assert.Null(engine.GetReportForProspect(prospect));
            engine.GenerateScoutingDay();
        }

        // The engine is fetched again after the restart, so the checks below read what was kept
        // and not the old object.
        DataContainer.Instance.RestartGame();
        engine = ScoutingEngine.GetInstance();
        ScoutingReport? report = engine.GetReportForProspect(prospect);
        Assert.Equal((accuracy, scout.Id), (report?.AccuracyLevel, report?.ScoutId));
        // HER in the label must come out as "him" for this prospect.
        Assert.EndsWith($"a sorry glove. Put him down for {report?.Rating}.", report?.ReportText);
        Assert.Equal((false, 1), (engine.IsAnyScoutBusy(), engine.GetListScouts()![0].ScoutedPlayers));

        engine.CloseScoutingSeason(null);
        Assert.Empty(engine.GetListAllProspects());
        Assert.Null(engine.GetReportForProspect(prospect));
    }
}
