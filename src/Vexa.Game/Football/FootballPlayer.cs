/*
 * Holds a football player's position and answers a fixed blank or zero for code, price and rating;
 * only the draft rating and the studies pass the work on.
 */
namespace Vexa.Game.Football;

/// <summary>An American football player.</summary>
[NotBuiltYet]
public class FootballPlayer : SportsPlayer
{
    public int playerPosition;

    public override string GetPositionCode() => "";

    public override double? GetDraftRating() => FootballRatingHelper.GetDraftRating(this);

    public override void StudyAt(UniversityData university) => university.ApplySpecialtiesOnPlayer(this);

    public override int GetPlayerPrice() => 0;

    public override int GetPlayerRating() => 0;

    public override void EvolvePlayerIfNeeded()
    {
    }
}
