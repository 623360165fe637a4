namespace Vexa.Game.Sports;

/// <summary>
/// A player of a field sport. He turns his potential into ability, a point a year, and loses it again with age. Whoever has been an all-star stays one.
/// </summary>
[SavedRecord]
public abstract class FieldPlayer : SportsPlayer
{
    private const int FadingAge = 31;
    private const int OldAge = 34;
    private const int VeryOldAge = 35;
    private const int MvpPopularity = 2;

    /// <summary>What his potential has made of him; age takes it back.</summary>
    public int PotentialBonus;

    /// <summary>The sport's numbers of these titles.</summary>
    protected abstract (int AllStar, int MvpCandidate, int Mvp) GreatTitles { get; }

    public override bool IsMvp() => ListTitles.Contains(GreatTitles.Mvp);

    public override void AddTitle(int title)
    {
        base.AddTitle(title);
        if (title == GreatTitles.MvpCandidate || title == GreatTitles.Mvp)
        {
            PlayerLevel = PlayerLevelAllStar;
            AddPopularity(MvpPopularity);
        }
    }

    public override void BecomesAllStar()
    {
        base.BecomesAllStar();
        AddTitle(GreatTitles.AllStar);
    }

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        base.UpdatePlayerAfterSeason(fromPreSeason);
        if (!fromPreSeason)
        {
            GrowOlder();
        }

        if (ListTitles.Contains(GreatTitles.AllStar))
        {
            PlayerLevel = PlayerLevelAllStar;
        }
    }

    public sealed override void StudyAt(UniversityData university) => university.ApplySpecialtiesOnPlayer(this);

    /// <summary>What his university is known for has rubbed off on him.</summary>
    public abstract void ApplySpecialty(int strategy);

    /// <summary>His legs are a year older.</summary>
    protected abstract void Fade();

    private void GrowOlder()
    {
        if (Potential >= 1)
        {
            Potential--;
            PotentialBonus++;
            return;
        }

        if (Age < FadingAge)
        {
            return;
        }

        PotentialBonus -= Age >= VeryOldAge ? 3 : 1;
        if (Age >= OldAge || (!IsLegendary() && RandomExtension.RollD100() < 50))
        {
            Fade();
        }
    }
}
