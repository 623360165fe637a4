namespace Vexa.Game.Basketball;

/// <summary>Base rates taken from other sources: career totals, a prodigy's skills, letter grades, a franchise player's ratings.</summary>
public partial class BasketballPlayer
{
    private const int LeastThreesForAPercentage = 6;
    private const double BestThreePercentageFromCareer = 0.6;
    private const double BestShootingPercentageFromGrade = 0.6;
    private const double BestThreePercentageFromGrade = 0.5;
    private const double BestFreeThrowsFromRating = 0.92;
    private const double FreeThrowsLostPerPosition = 0.05;

    /// <summary>Ends the search for a grade that no rate reaches.</summary>
    private const int MostAdjustments = 10_000;

    /// <summary>For players known only by what they did: their career averages become their abilities.</summary>
    public void CalculateBaseStats()
    {
        BasePointsPerGame = GetCareerPtsPerGame();
        BaseFieldGoalPercentage = Ratio(CareerFieldGoalsMade, CareerFieldGoalsAttempts);
        Base3FieldGoalPercentage = Career3FieldGoalsAttempts < LeastThreesForAPercentage
            ? 0
            : Math.Min(BestThreePercentageFromCareer, Ratio(Career3FieldGoalsMade, Career3FieldGoalsAttempts));
        BaseFreeThrowsPercentage = Ratio(CareerFreeThrowsMade, CareerFreeThrowsAttempts);
        BaseAssistsPerGame = Ratio(CareerAssists, InitialGames);
        BaseStealsPerGame = Ratio(CareerSteals, InitialGames);
        BaseBlocksPerGame = Ratio(CareerBlocks, InitialGames);
        BaseOffenseReboundsPerGame = Ratio(CareerOffensiveRebounds, InitialGames);
        BaseDefenseReboundsPerGame = Ratio(CareerDefensiveRebounds, InitialGames);
        BaseTurnoversPerGame = Ratio(CareerTurnovers, InitialGames);
        GeneratePlayerHeight();
        InitDefenseRating();
    }

    /// <summary>What he can do stays, what he has done is forgotten: records, titles, the draft.</summary>
    public void StartOver()
    {
        if (BaseFieldGoalPercentage == 0)
        {
            CalculateBaseStats();
        }

        ResetAllCareerStatsForMyPlayer();
        CareerTripleDoubles = 0;
        MaxPoints = MaxShots = MaxThrees = MaxRebounds = MaxAssists = MaxSteals = MaxBlocks = 0;
        ListSeasonWars.Clear();
        ListTitles.Clear();
        CupTitles = 0;
        SeasonsCount = 1;
        DraftRound = DraftPick = DraftYear = -1;
    }

    public void SetStatsFromProdigy(ProdigyCharacter character)
    {
        IsProdigy = true;
        double shooting = character.Skill1 / 5.0 / 100;
        BaseFieldGoalPercentage = shooting + (LeagueTwoPoints - 0.1) + (IsCenter() ? 0.05 : 0);
        Base3FieldGoalPercentage = shooting + (LeagueThreePoints - 0.1) - Position switch
        {
            PositionPowerForward => 0.05,
            PositionCenter => 0.1,
            _ => 0,
        };

        int reboundsSkill = Position + character.Skill2 / 5 - 4 - (Position == PositionPointGuard ? 2 : 0);
        int rebounds = Math.Max(0, (RandomExtension.NextDouble(0.8, 1.2) * reboundsSkill).TruncateToInt());
        BaseOffenseReboundsPerGame = 0.3 * rebounds;
        BaseDefenseReboundsPerGame = 0.7 * rebounds;
        BaseAssistsPerGame = Math.Max(0, ((character.Skill3 / 8 - Position) * RandomExtension.NextDouble(0.8, 1.2)).TruncateToInt());
        DefenseRating = character.Skill4;
        GeneratePlayerHeight();
    }

    /// <summary>The grades are 0 (F) to 7 (A+); defence is the rating that players see.</summary>
    public void ApplyGradesFromCustomRosterData(int shooting, int shooting3, int rebounds, int passing, int defense)
    {
        BasePointsPerGame = (shooting + 1) * 3.3 * GetGenVariation();
        BaseFieldGoalPercentage = shooting * 1.7 / 100 * GetGenVariation() + (LeagueTwoPoints - 0.03) + (IsCenter() ? 0.04 : 0);
        AdjustRatingToMatchGrade(ref BasePointsPerGame, shooting, 1, BasketballRatingHelper.GetShootingRating, 7);
        AdjustRatingToMatchGrade(ref BaseFieldGoalPercentage, shooting, 0.01, BasketballRatingHelper.GetShootingRating, 7);
        BaseFieldGoalPercentage = Math.Min(BestShootingPercentageFromGrade, BaseFieldGoalPercentage);

        double freeThrows = (shooting - 3.5) / 100 * 4 * GetGenVariation() + 0.755 - FreeThrowsLostPerPosition * Position;
        BaseFreeThrowsPercentage = Math.Min(BestFreeThrowsFromRating, freeThrows);
        Base3FieldGoalPercentage = shooting3 * 1.7 / 100 * GetGenVariation() + (LeagueThreePoints - 0.03);
        BaseOffenseReboundsPerGame = 2 * rebounds * 0.25 * GetGenVariation();
        BaseDefenseReboundsPerGame = 2 * rebounds * 0.75 * GetGenVariation();
        BaseAssistsPerGame = GetGenVariation() * (passing + 2);

        AdjustRatingToMatchGrade(ref Base3FieldGoalPercentage, shooting3, 0.01, BasketballRatingHelper.Get3PtsShootingRating, 25);
        Base3FieldGoalPercentage = Math.Min(BestThreePercentageFromGrade, Base3FieldGoalPercentage);
        AdjustRatingToMatchGrade(ref BaseDefenseReboundsPerGame, rebounds, 0.5, BasketballRatingHelper.GetReboundsRating, 25);
        AdjustRatingToMatchGrade(ref BaseAssistsPerGame, passing, 0.5, BasketballRatingHelper.GetPassingRating, 25);

        DrawDefensiveRates(defense);
        DefenseRating = defense - BasketballRatingHelper.ShownDefenseOffset;
        GeneratePlayerHeight();
    }

    /// <summary>
    /// Moves one base rate in equal steps until the rating that depends on it earns the wanted letter.
    /// With 0 iterations it goes on until it does.
    /// </summary>
    public double AdjustRatingToMatchGrade(
        ref double stat, int targetGradeIndex, double step, Func<BasketballPlayer, int> getGradeFunction, int maxIterations)
    {
        int grade = BasketballRatingHelper.GetGradeIndex(getGradeFunction(this));
        if (grade == targetGradeIndex)
        {
            return stat;
        }

        if (targetGradeIndex < grade)
        {
            step = -step;
        }

        int steps = maxIterations == 0 ? MostAdjustments : maxIterations;
        for (int i = 0; i < steps && grade != targetGradeIndex; i++)
        {
            stat += step;
            grade = BasketballRatingHelper.GetGradeIndex(getGradeFunction(this));
        }

        return stat;
    }

    /// <summary>He plays as he has trained, whatever the years have done to him.</summary>
    public void UpdateFromFranchisePlayer(MyFranchisePlayer franchisePlayer) => UpdateFromFranchisePlayer(
        franchisePlayer.GetTotalShootingRating(),
        franchisePlayer.GetTotalShooting3Rating(),
        franchisePlayer.GetTotalReboundsRating(),
        franchisePlayer.GetTotalPassingRating(),
        franchisePlayer.GetTotalDefenseRating());

    /// <summary>Every rating is 1 to 99. Steals, blocks and turnovers are drawn for a defense, and stay as long as it does.</summary>
    public void UpdateFromFranchisePlayer(int shootingRating, int shootingRating3, int reboundsRating, int passingRating, int defenseRating)
    {
        int formerDefense = DefenseRating;
        BasePointsPerGame = MapRating(shootingRating, 5, 36);
        BaseFieldGoalPercentage = MapRating(shootingRating, 35, 56) / 100;
        Base3FieldGoalPercentage = MapRating(shootingRating3, 25, 46) / 100;
        BaseDefenseReboundsPerGame = MapRating(reboundsRating, 1, Position + 8);
        BaseOffenseReboundsPerGame = MapRating(reboundsRating, 1, Position + 1);
        BaseAssistsPerGame = MapRating(passingRating, 1, 11 - Position);
        DefenseRating = MapRating(defenseRating, 1, 80).TruncateToInt();
        BaseFreeThrowsPercentage = Math.Min(
            BestFreeThrowsFromRating, MapRating(shootingRating, 61, 92) / 100 - FreeThrowsLostPerPosition * Position);
        if (DefenseRating != formerDefense)
        {
            DrawDefensiveRates(BasketballRatingHelper.GetDefenseRating(this));
        }
    }

    /// <summary>How good he is, all in all, on the scale of the ratings that <see cref="UpdateFromFranchisePlayer(int, int, int, int, int)"/> takes.</summary>
    public int GetTrainedRating() => (int)Math.Round(new[]
    {
        GetTrainedShooting(),
        GetTrainedRating3(),
        FindRating(BaseDefenseReboundsPerGame, 1, Position + 8),
        FindRating(BaseAssistsPerGame, 1, 11 - Position),
        FindRating(DefenseRating, 1, 80),
    }.Average());

    /// <summary>How well he shoots, on the same scale.</summary>
    public double GetTrainedShooting() => FindRating(BaseFieldGoalPercentage * 100, 35, 56);

    /// <summary>How good he is from behind the arc, on the same scale.</summary>
    public double GetTrainedRating3() => FindRating(Base3FieldGoalPercentage * 100, 25, 46);

    private static double FindRating(double value, double lowest, double highest) => 1 + (value - lowest) / (highest - lowest) * 98;

    private static float MapRating(int rating, float lowest, float highest) => lowest + (rating - 1) / 98f * (highest - lowest);

    private void DrawDefensiveRates(int shownDefense)
    {
        double skill = shownDefense * 0.6;
        BaseStealsPerGame = skill / 30 * GetGenVariation() - 0.2 * Position;
        BaseTurnoversPerGame = (60 - skill) / 30 * GetGenVariation() + 0.2 * Position;
        BaseBlocksPerGame = skill / 30 * GetGenVariation() - 0.25 * (PositionCenter - Position);
    }
}
