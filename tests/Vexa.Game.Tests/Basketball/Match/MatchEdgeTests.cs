/*
 * Checks which statistic MatchEdge names as the winner's clearest advantage. The visitor's 95
 * points and stat line are fixed, so each case changes only the home line and, with 100 or 90 home
 * points, whose lead counts.
 */
namespace Vexa.Game.Tests.Basketball.Match;

public sealed class MatchEdgeTests
{
    /// <summary>Shots made and threes of eighty, offensive rebounds, steals; the visitor has 35, 8, 10 and 6.</summary>
    [Theory]
    [InlineData(true, 42, 8, 10, 6, "box_score_fg")]
    [InlineData(true, 36, 16, 10, 6, "box_score_fg3")]
    [InlineData(true, 33, 8, 19, 6, "box_score_offrebounds")]
    [InlineData(false, 36, 8, 12, 1, "box_score_steals")]
    [InlineData(true, 36, 8, 10, 6, null)]
    public void The_winners_largest_lead_is_named(bool isHomeWin, int made, int threes, int rebounds, int steals, string? expected)
    {
        BasketballGameScore score = new() { FinalHomeTeamScore = isHomeWin ? 100 : 90, FinalVisitorTeamScore = 95 };
        score.HomeTeamStats["home"] = CreateLine(made, threes, rebounds, steals);
        score.VisitorTeamStats["visitor"] = CreateLine(35, 8, 10, 6);

        // In the last case the home team leads by 36 made shots to 35 and in nothing else, which
        // is too little to name, so null is expected.
        Assert.Equal(expected, MatchEdge.Find(score)?.LabelKey);
    }

    /// <summary>
    /// Made shots include the threes: 42 with 8 threes become 34 of 60 twos and 8 of 20 threes.
    /// </summary>
    private static BasketGameStats CreateLine(int made, int threes, int rebounds, int steals) => new()
    {
        TwoPointsFGAttempts = 80 - 20,
        TwoPointsFGMade = made - threes,
        ThreePointsFGAttempts = 20,
        ThreePointsFGMade = threes,
        OffensiveRebounds = rebounds,
        Steals = steals,
    };
}
