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

    public override bool IsReadyForRetirement() => false;

    public override bool IsMvp() => false;

    public override int GetPlayerRating() => 0;

    public override void EvolvePlayerIfNeeded()
    {
    }

    public override void CheckForTitles()
    {
    }

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
    }

    public override bool IsHot() => false;

    public override bool IsCold() => false;
}
