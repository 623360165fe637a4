/*
 * Sorts a finished game into one GameCourse by the winners' lead after each quarter, and fills the
 * matching figures into a text. The constructor sets the winners' scores against the losers', so a
 * positive lead is the winners'. Course works out the case anew on each read, and PutFigures reads
 * it again to choose which stretch of the game to quote.
 */
namespace Vexa.Game.Narrative;

/// <summary>Reads from the quarters how a game was won.</summary>
internal sealed class GameCourseTeller
{
    private const int Quarters = 4;
    private const int SmallLead = 3;
    private const int ClearLead = 6;
    private const int GreatLead = 10;
    private const int HalfTimeDeficit = 8;
    private const int GreatQuarter = 8;

    private static readonly string[] QuarterNames = ["first", "second", "third", "fourth"];

    private readonly List<int> won;
    private readonly List<int> lost;

    public GameCourseTeller(BasketballGameScore game) => (won, lost) = game.GetWinnerTeamId() == game.HomeTeamId
        ? (game.ListQuarterHomeScores, game.ListQuarterVisitorScores)
        : (game.ListQuarterVisitorScores, game.ListQuarterHomeScores);

    /// <summary>Nothing when the quarters aren't known.</summary>
    public GameCourse? Course
    {
        get
        {
            if (won.Count != Quarters)
            {
                return won.Count < Quarters ? null : Overtimes == 1 ? GameCourse.Overtime : GameCourse.SeveralOvertimes;
            }

            (int first, int half, int third, int final) = (GetLeadAfter(1), GetLeadAfter(2), GetLeadAfter(3), GetLeadAfter(Quarters));
            // The first arm that holds wins, so the order ranks the stories. Down 5 after three
            // quarters is a LateComeback, even after a deficit of 8 at half-time. A lead of 10
            // that shrinks to 5 is a NarrowEscape, as 5 is below 6 and no more than half of 10.
            return third switch
            {
                < -SmallLead => GameCourse.LateComeback,
                _ when half <= -HalfTimeDeficit => GameCourse.SecondHalfComeback,
                <= SmallLead when third <= 0 || final - third > SmallLead => GameCourse.LastQuarter,
                >= ClearLead when final < ClearLead && final <= third / 2 => GameCourse.NarrowEscape,
                _ when first > 0 && half >= GreatLead && final >= GreatLead => GameCourse.EarlyLead,
                _ when GetLeadIn(BestQuarter) >= GreatQuarter => GameCourse.OneQuarter,
                _ => GameCourse.SteadyLead,
            };
        }
    }

    private int Overtimes => won.Count - Quarters;

    /// <summary>
    /// The earliest quarter wins a tie. It needs four quarters in both lists, so PutFigures is for
    /// games whose Course isn't null.
    /// </summary>
    private int BestQuarter => Enumerable.Range(0, Quarters).MaxBy(GetLeadIn);

    /// <summary>Fills in the figures that such a course has: how far ahead the winners were at its turn, or how far behind, and what turned it.</summary>
    public string PutFigures(string text)
    {
        (int lead, Range turn) = Course switch
        {
            GameCourse.Overtime or GameCourse.SeveralOvertimes => (0, ..Quarters),
            GameCourse.SecondHalfComeback => (GetLeadAfter(2), 2..),
            GameCourse.EarlyLead => (GetLeadAfter(2), ..2),
            GameCourse.OneQuarter => (GetLeadIn(BestQuarter), BestQuarter..(BestQuarter + 1)),
            _ => (GetLeadAfter(3), 3..),
        };
        // A deficit loses its sign here: after a LateComeback from 5 down, LEAD becomes "5 points"
        // and RESULT the score of the last quarter alone.
        return text
            .PutName("LEAD", GameRecap.Count(Math.Abs(lead), "point"))
            .PutName("RESULT", $"{won[turn].Sum()}-{lost[turn].Sum()}")
            .PutName("OVERTIMES", Strings.NumberToWords(Overtimes).TrimStart())
            .PutName("QUARTER", QuarterNames[BestQuarter]);
    }

    private int GetLeadIn(int quarter) => won[quarter] - lost[quarter];

    private int GetLeadAfter(int quarters) => won.Take(quarters).Sum() - lost.Take(quarters).Sum();
}
