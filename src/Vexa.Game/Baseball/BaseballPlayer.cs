/*
 * Gives batters and pitchers their shared answers: the draft rating comes from
 * BaseballRatingHelper, while price, rating and position code are fixed values.
 */
namespace Vexa.Game.Baseball;

/// <summary>A baseball player: a batter or a pitcher.</summary>
[NotBuiltYet]
public abstract class BaseballPlayer : SportsPlayer
{
    public const int LEFT_HANDED = 1;

    public int hand;

    /// <summary>The position as lists show it.</summary>
    public virtual string GetPositionLetter() => "";

    public override string GetPositionCode() => "";

    /// <summary>
    /// The helper's int widens to a nullable double, so the result is never null for a baseball
    /// player.
    /// </summary>
    public override double? GetDraftRating() => BaseballRatingHelper.GetDraftRating(this);

    public override bool? IsForPitchingScout() => false;

    public override void StudyAt(UniversityData university) => university.ApplySpecialtiesOnPlayer(this);

    public override int GetPlayerPrice() => 0;

    public override int GetPlayerRating() => 0;

    public override void EvolvePlayerIfNeeded()
    {
    }
}
