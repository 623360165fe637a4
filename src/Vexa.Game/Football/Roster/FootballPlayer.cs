using System.Globalization;

namespace Vexa.Game.Football;

/// <summary>
/// An American football player. What he can do is told by the figures of the career that he comes with (career…) and by his ratings on the line;
/// those of a season (season…) are only counted, and begin at 0 again the next year.
/// </summary>
[SavedRecord]
public partial class FootballPlayer : FieldPlayer
{
    public const int POSITION_QUARTERBACK = 0;
    public const int POSITION_HALFBACK = 1;
    public const int POSITION_FULLBACK = 2;
    public const int POSITION_CENTER = 3;
    public const int POSITION_GUARD = 4;
    public const int POSITION_TACKLE = 5;
    public const int POSITION_WIDE_RECEIVER = 6;
    public const int POSITION_TIGHT_END = 7;
    public const int POSITION_DEFENSIVE_END = 10;
    public const int POSITION_DEFENSIVE_TACKLE = 11;
    public const int POSITION_LINEBACKER = 12;
    public const int POSITION_CORNER_BACK = 13;
    public const int POSITION_SAFETY = 14;
    public const int POSITION_KICKER = 15;
    public const int POSITION_KICKOFF_RETURNER = 16;

    public const int TITLE_PLAYER_WEEK = 1;
    public const int TITLE_PLAYER_MONTH = 2;
    public const int TITLE_PLAYER_ROTY = 4;
    public const int TITLE_PLAYER_ALL_STAR = 6;
    public const int TITLE_PLAYER_POSITION_YEAR = 7;
    public const int TITLE_PLAYER_MVP_CANDIDATE = 9;
    public const int TITLE_PLAYER_MVP = 11;

    private const int RetirementAge = 32;
    private const int GamesBeforeRetirement = 32;
    private const int GamesToEvolve = 9;
    private const int EliteRating = 86;
    private const int LineRatingLostWithAge = 5;
    private const int BestLineRating = 99;

    // What a university may teach him.

    private const int LessonShortPasses = 0;
    private const int LessonRunning = 1;
    private const int LessonCatching = 2;

    public int playerPosition;

    /// <summary>Those in which he has done all this. He plays more, but the figures stay.</summary>
    public double careerGames;

    public int careerPassingAttempts;
    public int careerPassingMade;
    public int careerPassingTotalYards;
    public int careerPassingTouchdown;
    public int careerPassingInterceptions;
    public int careerPassingSacks;
    public int careerRushingAttempts;
    public int careerRushingYards;
    public int careerReceivingTargets;
    public int careerReceivingReceptions;
    public int careerReceivingYards;
    public int careerDefenseInterceptions;
    public int careerDefenseInterceptionsYards;
    public int careerDefenseFumbles;
    public int careerDefenseSacks;
    public int careerDefenseTkl;
    public int careerDefenseTklAst;
    public int careerFgAttempts;
    public int careerFgMade;
    public int careerFgYards;
    public int careerPuntsMade;
    public int careerPuntsYards;

    /// <summary>How well he holds the line when his side passes or runs, and how well he breaks through when the other does. From 0 to 99.</summary>
    public int offensiveLinePassingRating;

    public int offensiveLineRunningRating;
    public int defensiveLinePassingRating;
    public int defensiveLineRunningRating;

    public static IEnumerable<int> Positions => Enumerable.Range(POSITION_QUARTERBACK, POSITION_TIGHT_END + 1)
        .Concat(Enumerable.Range(POSITION_DEFENSIVE_END, POSITION_KICKOFF_RETURNER - POSITION_DEFENSIVE_END + 1));

    protected override (int AllStar, int MvpCandidate, int Mvp) GreatTitles => (TITLE_PLAYER_ALL_STAR, TITLE_PLAYER_MVP_CANDIDATE, TITLE_PLAYER_MVP);

    public bool IsOffensive() => playerPosition <= POSITION_TIGHT_END;

    public bool IsDefensive() => playerPosition is >= POSITION_DEFENSIVE_END and <= POSITION_SAFETY;

    public bool IsInSpecialTeam() => playerPosition is POSITION_KICKER or POSITION_KICKOFF_RETURNER;

    public bool IsPotentialReceiver() => playerPosition is POSITION_WIDE_RECEIVER or POSITION_TIGHT_END;

    /// <summary>Whether his score comes from what he does in games, and not only from a coach's praise.</summary>
    public bool IsScoreTelling() => playerPosition is not (POSITION_CENTER or POSITION_GUARD or POSITION_TACKLE) && !IsInSpecialTeam();

    public override string GetPositionCode() => playerPosition.ToString(CultureInfo.InvariantCulture);

    public override double? GetDraftRating() => FootballRatingHelper.GetDraftRating(this);

    public override int GetPlayerRating() => FootballRatingHelper.GetPlayerRating(this);

    public override bool IsReadyForRetirement() => age >= RetirementAge && playedGames >= GamesBeforeRetirement;

    public bool CanBeTrained() => !IsLegendary() && TrainingBonus < GameConsts.TRAINING_MAX_LEVEL;

    public override int GetNextTrainingLevelPrice()
    {
        int trained = Math.Abs(TrainingBonus);
        int price = (trained + 1) * (playerLevel == PLAYER_LEVEL_ROOKIE ? 50 : 75) + 75 * playerLevel;
        return playerLevel == PLAYER_LEVEL_ALL_STAR ? price + 50 * trained + 1 : price;
    }

    public override float GetBasePrice() => playerLevel == PLAYER_LEVEL_ROOKIE ? Math.Min(5, potential / 2) : 1.5f;

    /// <summary>Who throws the ball is dear, who kicks it or clears the way for others is not.</summary>
    public override int GetPlayerPrice()
    {
        int rating = GetPlayerRating();
        double price = (GetBasePrice() + (0.0148 * rating * rating - 1.6738 * rating + 46)) * 0.5;
        if (playerLevel != PLAYER_LEVEL_ROOKIE)
        {
            price = Math.Max(price, 1);
        }

        price += (IsLegendary() ? 3 : 0) + (playerLevel == PLAYER_LEVEL_ALL_STAR ? 1 : 0) + (IsMvp() ? 1 : 0);
        price *= playerPosition == POSITION_QUARTERBACK ? 1.5 : 1;
        if (playerLevel == PLAYER_LEVEL_ROOKIE || currentContract is { isMinorTeam: true })
        {
            price = Math.Min(price, 12);
        }

        price *= playerPosition switch
        {
            POSITION_GUARD or POSITION_TACKLE => 1.0 / 3,
            POSITION_KICKOFF_RETURNER => 0.2,
            POSITION_KICKER => 0.25,
            _ => 1,
        };
        return (int)Math.Round(Math.Max(price, 1));
    }

    public override void ApplySpecialty(int strategy)
    {
        if (strategy == UniversityData.STRATEGY_DEFENSE && IsDefensive())
        {
            ChangeDefensiveLine(5);
        }
        else if (IsOffensive())
        {
            careerPassingAttempts -= strategy == LessonShortPasses && careerPassingAttempts > 0 ? 25 : 0;
            careerRushingYards += strategy == LessonRunning ? 50 : 0;
            careerReceivingTargets -= strategy == LessonCatching && careerReceivingTargets > 0 ? 10 : 0;
        }
    }

    /// <summary>He will do while nobody better is there, and no better for it.</summary>
    public void MakeOrdinary(int bestLineRating)
    {
        playerLevel = PLAYER_LEVEL_NORMAL;
        potential = 0;
        offensiveLinePassingRating = Math.Min(offensiveLinePassingRating, bestLineRating);
        offensiveLineRunningRating = Math.Min(offensiveLineRunningRating, bestLineRating);
        defensiveLinePassingRating = Math.Min(defensiveLinePassingRating, bestLineRating);
        defensiveLineRunningRating = Math.Min(defensiveLineRunningRating, bestLineRating);
    }

    public override void EvolvePlayerIfNeeded()
    {
        if (seasonGames < GamesToEvolve)
        {
            return;
        }

        if (playerLevel == PLAYER_LEVEL_ROOKIE)
        {
            playerLevel = PLAYER_LEVEL_NORMAL;
        }
        else if (playerLevel == PLAYER_LEVEL_NORMAL && GetPlayerRating() >= EliteRating)
        {
            playerLevel = PLAYER_LEVEL_ELITE;
        }
    }

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        base.UpdatePlayerAfterSeason(fromPreSeason);
        ForgetSeason();
    }

    protected override void Fade()
    {
        ChangeOffensiveLine(-LineRatingLostWithAge);
        ChangeDefensiveLine(-LineRatingLostWithAge);
    }

    private void ChangeOffensiveLine(int change)
    {
        offensiveLinePassingRating = Math.Clamp(offensiveLinePassingRating + change, 0, BestLineRating);
        offensiveLineRunningRating = Math.Clamp(offensiveLineRunningRating + change, 0, BestLineRating);
    }

    private void ChangeDefensiveLine(int change)
    {
        defensiveLinePassingRating = Math.Clamp(defensiveLinePassingRating + change, 0, BestLineRating);
        defensiveLineRunningRating = Math.Clamp(defensiveLineRunningRating + change, 0, BestLineRating);
    }
}
