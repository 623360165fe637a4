/*
 * Supplies the ratings that prospect quality and the draft strategies add up. Each method returns
 * 0 whatever the player, so a term taken from here does not separate one player from another.
 */
namespace Vexa.Game.Baseball;

/// <summary>What a baseball player can do, on the scouts' scale: 80 is the top.</summary>
[NotBuiltYet]
public static class BaseballRatingHelper
{
    public static int GetDraftRating(BaseballPlayer player) => 0;

    public static int GetHittingRating(BaseballBatter batter) => 0;

    public static int GetPowerRating(BaseballBatter batter) => 0;

    public static int GetSpeedRating(BaseballBatter batter) => 0;

    public static int GetEraRating(BaseballPitcher pitcher) => 0;

    public static int GetCommandRating(BaseballPitcher pitcher) => 0;

    public static int GetStrikeoutsRating(BaseballPitcher pitcher) => 0;

    public static int GetDefenseRating(BaseballPlayer player) => 0;
}
