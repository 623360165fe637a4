/*
 * Turns short texts of runs into a game score and checks how BaseballGameCourse classifies the
 * game and which half innings it calls decisive. Those are the halves that change who leads, a tie
 * included: in "10 01 00 40" the visitors lead, the home club ties in the second, and the visitors
 * lead again in the fourth.
 */
namespace Vexa.Game.Tests.Baseball;

public sealed class BaseballGameCourseTests
{
    /// <summary>The runs of each half inning, the visitors' first.</summary>
    [Theory]
    [InlineData("00 00 31 00 00 00 00 00 0", GameKind.Generic, "3v")]
    [InlineData("04 00 00 00 00 00 00 00 00", GameKind.Dominant, "1h")]
    [InlineData("10 01 00 40 00 00 00 00 00", GameKind.Generic, "1v 2h 4v")]
    [InlineData("30 02 20 20 02 00 00 00 00", GameKind.Generic, "1v")]
    [InlineData("10 00 00 00 00 00 00 00 00", GameKind.Close, "1v")]
    [InlineData("10 02 20 02 00 00 00 00 00", GameKind.BackForth, "1v 2h 3v 4h")]
    [InlineData("20 00 00 00 00 00 00 03 00", GameKind.Rally, "1v 8h")]
    [InlineData("10 01 00 00 00 00 00 00 00 01", GameKind.ExtraInning, "1v 2h 10h")]
    [InlineData("10 01 00 00 00 00 00 00 00 00 10", GameKind.ExtraInning, "1v 2h 11v")]
    public void The_paper_sees_what_kind_of_game_it_was(string runs, GameKind expected, string decisive)
    {
        using TestWorld world = new();
        BaseballGameScore score = new();
        int inning = 0;
        foreach (string turns in runs.Split(' '))
        {
            inning++;
            // Innings are keyed from 1.
            score.VisitorHitResults[inning] = Score(turns[0]);
            // A group of one digit is an inning without a home turn, which gets no entry at all.
            if (turns.Length > 1)
            {
                score.HomeHitResults[inning] = Score(turns[1]);
            }
        }

        BaseballGameCourse course = new(score);

        Assert.Equal(expected, course.Kind);
        Assert.Equal(decisive, string.Join(' ', course.DecisiveInnings.Select(half => half.Inning + (half.IsHome ? "h" : "v"))));
    }

    /// <summary>
    /// The digit becomes that many runs behind one pitching entry: '3' gives four entries, and '0'
    /// still gives one.
    /// </summary>
    private static List<GameHit> Score(char runs) => [new("p", GameHit.Pitching), .. Enumerable.Repeat(new GameHit("b", GameHit.Run), runs - '0')];
}
