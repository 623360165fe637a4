namespace Vexa.Game.Baseball;

/// <summary>What training, studies and experience make of a player, and what he will probably be worth.</summary>
public abstract partial class BaseballPlayer
{
    private const int YoungestRookie = 20;
    private const int OldestRookie = 24;
    private const int HighestBonusHits = 5;
    private const int TrainedDefense = 10;
    private const int FavoriteLevelThatTrainsHitting = 2;
    private const int FavoriteLevelThatTrainsDefense = 3;
    private const int SeasonsForProjection = 3;
    private const int BestInternationalPrice = 8;
    private const int LeastInternationalPrice = 2;
    private const int InternationalStarRating = 90;

    public int GetInternationalPrice() =>
        Math.Max(LeastInternationalPrice, BestInternationalPrice - Math.Max(0, (InternationalStarRating - GetPlayerRating()) / 3));

    public bool CanBeTrained() => !IsLegendary() && TrainingBonus < GameConsts.TrainingMaxLevel;

    public override int GetNextTrainingLevelPrice()
    {
        double trained = Math.Abs(BonusHits);
        int price = (75 * (trained + 1) + 75 * PlayerLevel).TruncateToInt();
        return PlayerLevel == PlayerLevelAllStar ? price + (50 * trained + 1).TruncateToInt() : price;
    }

    /// <summary>Every lesson helps his hitting, and makes the next one dearer.</summary>
    public override void TrainPlayer()
    {
        base.TrainPlayer();
        AddOrRemoveHitsBonus(1);
    }

    public void AddOrRemoveHitsBonus(double bonus) => BonusHits = Math.Clamp(BonusHits + bonus, -HighestBonusHits, HighestBonusHits);

    /// <summary>The coach may buy it once; what comes as a present doesn't count.</summary>
    public void TrainDefense(bool forceTraining)
    {
        if (HasTrainedDefense && !forceTraining)
        {
            return;
        }

        HasTrainedDefense |= !forceTraining;
        DefenseRating += TrainedDefense;
    }

    public override void LearnAsFavorite(int level)
    {
        switch (level)
        {
            case FavoriteLevelThatTrainsHitting:
                AddOrRemoveHitsBonus(1);
                break;
            case FavoriteLevelThatTrainsDefense:
                TrainDefense(true);
                break;
        }
    }

    public int GetDefenseTrainingPrice() => Math.Clamp(100 + Math.Pow(3, Math.Clamp(DefenseRating / 10, 0, 10)).TruncateToInt(), 300, 7000);

    public override void ApplySpecialty(int strategy)
    {
        if (strategy == UniversityData.StrategyDefense)
        {
            DefenseRating += TrainedDefense;
        }
    }

    public void SaveSeasonWar(double leagueAverage) => ListSeasonWars.Add(GetSeasonWar(leagueAverage));

    /// <summary>The latest season says most about the next, and youth still grows.</summary>
    public override double GetProjectedWar() => ListSeasonWars.Count < SeasonsForProjection
        ? 0
        : 0.8 * (0.1 * ListSeasonWars[^3] + 0.3 * ListSeasonWars[^2] + 0.6 * ListSeasonWars[^1]) + 0.1 * (30 - Age);

    /// <summary>He comes with what his childhood made of him.</summary>
    public virtual void SetStatsFromProdigy(ProdigyCharacter character)
    {
        IsProdigy = true;
        DefenseRating = character.Skill4;
    }

    /// <summary>A university changes a figure by a twentieth.</summary>
    protected static int GetSpecialtyBonus(int figure) => figure / 20;

    /// <summary>A uniform factor near 1: no two careers are alike.</summary>
    protected static double Vary() => RandomExtension.NextDouble(0.9f, 1.1f);

    /// <summary>A newcomer is young. Who seems more than ordinary already has more to grow.</summary>
    protected void BeginCareer(double coefficient)
    {
        Age = RandomExtension.NextInt(YoungestRookie, OldestRookie);
        GeneratePotential();
        if (coefficient >= 1)
        {
            bool isPromising = coefficient > 1;
            Potential = Math.Min(Potential + (isPromising ? 2 : 1), isPromising ? 5 : 4);
        }
    }

    /// <summary>What his titles add to his price: the greatest one counts.</summary>
    protected int GetTitlesPrice(ReadOnlySpan<int> greatest, ReadOnlySpan<int> great, ReadOnlySpan<int> good) =>
        HasOneOf(greatest) ? 5 : HasOneOf(great) ? 3 : HasOneOf(good) ? 2 : 0;

    private bool HasOneOf(ReadOnlySpan<int> titles)
    {
        foreach (int title in titles)
        {
            if (ListTitles.Contains(title))
            {
                return true;
            }
        }

        return false;
    }
}
