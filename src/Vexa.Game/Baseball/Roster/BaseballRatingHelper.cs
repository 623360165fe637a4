/*
 * Turns career figures into ratings and blends them into the draft rating that
 * BaseballPlayer.GetDraftRating returns. GetDraftRating picks the formula by the kind of player
 * and gives the weighted sum to Mean. Nothing is stored: a rating follows the career line and
 * DefenseRating as they stand at the call.
 */
namespace Vexa.Game.Baseball;

/// <summary>What a baseball player can do, on the scouts' scale: 80 is the top.</summary>
public static class BaseballRatingHelper
{
    private const int Top = 80;

    public static int GetDraftRating(BaseballPlayer player) => player switch
    {
        BaseballBatter batter => Mean(GetSpeedRating(batter) + 2 * (GetPowerRating(batter) + GetHittingRating(batter)) + GetDefenseRating(batter)),
        BaseballPitcher pitcher => Mean(
            GetCommandRating(pitcher) + 3 * GetEraRating(pitcher) + GetStrikeoutsRating(pitcher) + GetDefenseRating(pitcher)),
        _ => throw new ArgumentException($"{player.Name} neither bats nor pitches.", nameof(player)),
    };

    public static int GetHittingRating(BaseballBatter batter) => Floor((batter.CareerLine.Obp - 0.27) * Top / 0.1);

    public static int GetPowerRating(BaseballBatter batter) => Floor((batter.CareerLine.Slugging - 0.31) * Top / 0.2);

    public static int GetSpeedRating(BaseballBatter batter) => (batter.CareerLine.StealPercentage * Top).TruncateToInt();

    /// <summary>
    /// An ERA of 4 gives 27 and one of 5 or more gives 0; the top is reached a little above 2.
    /// </summary>
    public static int GetEraRating(BaseballPitcher pitcher) => Math.Clamp(Floor((5 - pitcher.CareerLine.Era) * 27), 0, Top);

    public static int GetCommandRating(BaseballPitcher pitcher)
    {
        // The curve peaks near 1.5 walks in nine innings and falls on both sides: 3 walks give 34,
        // none gives 37.
        double walks = pitcher.CareerLine.Bb9;
        return Math.Clamp((37.684 + 57.781 * walks - 19.651 * walks * walks).TruncateToInt(), 0, Top);
    }

    public static int GetStrikeoutsRating(BaseballPitcher pitcher) => Math.Clamp(Floor(pitcher.CareerLine.K9 * 5.5), 0, Top);

    public static int GetDefenseRating(BaseballPlayer player) => (player.DefenseRating * 0.8).TruncateToInt();

    /// <summary>
    /// The weights of either formula add up to six, 1 + 2 + 2 + 1 and 1 + 3 + 1 + 1, hence the
    /// divisor. Change a weight and it must change too.
    /// </summary>
    private static int Mean(int weighted) => Math.Min(Top, Floor(weighted / 6.0));

    private static int Floor(double value) => Math.Floor(value).TruncateToInt();
}
