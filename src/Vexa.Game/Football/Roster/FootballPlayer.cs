/*
 * Holds what a football player is and how he changes: his position, career figures, line ratings,
 * price, training and ageing. There is no stored skill for passing, running or catching; rates are
 * worked out from the career figures, so a lesson improves him by altering those. Line ratings
 * change directly and stay between 0 and 99. A season's figures live beside them and are cleared
 * in UpdatePlayerAfterSeason, after the base class has done its part.
 */
using System.Globalization;

namespace Vexa.Game.Football;

/// <summary>
/// An American football player. What he can do is told by the figures of the career that he comes with (career…) and by his ratings on the line;
/// those of a season (season…) are only counted, and begin at 0 again the next year.
/// </summary>
[SavedRecord]
public partial class FootballPlayer : FieldPlayer
{
    /// <summary>
    /// The order of these numbers matters: 0 to 7 are the offence and 10 to 14 the defence, and
    /// IsOffensive and IsDefensive only compare against the ends. GetPositionCode also hands the
    /// number out as text.
    /// </summary>
    public const int PositionQuarterback = 0;
    public const int PositionHalfback = 1;
    public const int PositionFullback = 2;
    public const int PositionCenter = 3;
    public const int PositionGuard = 4;
    public const int PositionTackle = 5;
    public const int PositionWideReceiver = 6;
    public const int PositionTightEnd = 7;
    public const int PositionDefensiveEnd = 10;
    public const int PositionDefensiveTackle = 11;
    public const int PositionLinebacker = 12;
    public const int PositionCornerBack = 13;
    public const int PositionSafety = 14;
    public const int PositionKicker = 15;
    public const int PositionKickoffReturner = 16;

    public const int TitlePlayerWeek = 1;
    public const int TitlePlayerMonth = 2;
    public const int TitlePlayerRookieYear = 4;
    public const int TitlePlayerAllStar = 6;
    public const int TitlePlayerPositionYear = 7;
    public const int TitlePlayerMvpCandidate = 9;
    public const int TitlePlayerMvp = 11;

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

    public int PlayerPosition;

    /// <summary>Those in which he has done all this. He plays more, but the figures stay.</summary>
    public double CareerGames;

    public int CareerPassingAttempts;
    public int CareerPassingMade;
    public int CareerPassingTotalYards;
    public int CareerPassingTouchdown;
    public int CareerPassingInterceptions;
    public int CareerPassingSacks;
    public int CareerRushingAttempts;
    public int CareerRushingYards;
    public int CareerReceivingTargets;
    public int CareerReceivingReceptions;
    public int CareerReceivingYards;
    public int CareerDefenseInterceptions;
    public int CareerDefenseInterceptionsYards;
    public int CareerDefenseFumbles;
    public int CareerDefenseSacks;
    public int CareerDefenseTkl;
    public int CareerDefenseTklAst;
    public int CareerFgAttempts;
    public int CareerFgMade;
    public int CareerFgYards;
    public int CareerPuntsMade;
    public int CareerPuntsYards;

    /// <summary>How well he holds the line when his side passes or runs, and how well he breaks through when the other does. From 0 to 99.</summary>
    public int OffensiveLinePassingRating;

    public int OffensiveLineRunningRating;
    public int DefensiveLinePassingRating;
    public int DefensiveLineRunningRating;

    /// <summary>
    /// The second argument of Range is a count, not an end: 8 positions from 0, then 7 from 10,
    /// which leaves out 8 and 9.
    /// </summary>
    public static IEnumerable<int> Positions => Enumerable.Range(PositionQuarterback, PositionTightEnd + 1)
        .Concat(Enumerable.Range(PositionDefensiveEnd, PositionKickoffReturner - PositionDefensiveEnd + 1));

    protected override (int AllStar, int MvpCandidate, int Mvp) GreatTitles => (TitlePlayerAllStar, TitlePlayerMvpCandidate, TitlePlayerMvp);

    public bool IsOffensive() => PlayerPosition <= PositionTightEnd;

    public bool IsDefensive() => PlayerPosition is >= PositionDefensiveEnd and <= PositionSafety;

    public bool IsInSpecialTeam() => PlayerPosition is PositionKicker or PositionKickoffReturner;

    public bool IsPotentialReceiver() => PlayerPosition is PositionWideReceiver or PositionTightEnd;

    /// <summary>Whether his score comes from what he does in games, and not only from a coach's praise.</summary>
    public bool IsScoreTelling() => PlayerPosition is not (PositionCenter or PositionGuard or PositionTackle) && !IsInSpecialTeam();

    public override string GetPositionCode() => PlayerPosition.ToString(CultureInfo.InvariantCulture);

    public override double? GetDraftRating() => FootballRatingHelper.GetDraftRating(this);

    public override int GetPlayerRating() => FootballRatingHelper.GetPlayerRating(this);

    /// <summary>
    /// Age alone is not enough: at 35 with 20 games played he goes on.
    /// </summary>
    public override bool IsReadyForRetirement() => Age >= RetirementAge && PlayedGames >= GamesBeforeRetirement;

    public bool CanBeTrained() => !IsLegendary() && TrainingBonus < GameConsts.TrainingMaxLevel;

    public override int GetNextTrainingLevelPrice()
    {
        // A negative bonus costs as much to train as a positive one of the same size. At 2, anyone
        // but a rookie pays 3 * 75 = 225 and 75 more for each level; an all-star adds 101 to that.
        int trained = Math.Abs(TrainingBonus);
        int price = (trained + 1) * (PlayerLevel == PlayerLevelRookie ? 50 : 75) + 75 * PlayerLevel;
        return PlayerLevel == PlayerLevelAllStar ? price + 50 * trained + 1 : price;
    }

    /// <summary>
    /// A rookie is paid for his promise, up to 5, which a potential of 10 reaches.
    /// </summary>
    public override float GetBasePrice() => PlayerLevel == PlayerLevelRookie ? Math.Min(5, Potential / 2) : 1.5f;

    /// <summary>Who throws the ball is dear, who kicks it or clears the way for others is not.</summary>
    public override int GetPlayerPrice()
    {
        int rating = GetPlayerRating();
        // At a rating of 90 the curve gives 15.2, so with a base of 1.5 the price is 8.4. Around
        // 57 it falls below 0, which is why a floor follows; a rookie meets his only at the end.
        double price = (GetBasePrice() + (0.0148 * rating * rating - 1.6738 * rating + 46)) * 0.5;
        if (PlayerLevel != PlayerLevelRookie)
        {
            price = Math.Max(price, 1);
        }

        price += (IsLegendary() ? 3 : 0) + (PlayerLevel == PlayerLevelAllStar ? 1 : 0) + (IsMvp() ? 1 : 0);
        price *= PlayerPosition == PositionQuarterback ? 1.5 : 1;
        // The cap comes after the quarterback's factor and before the cuts by position. A
        // quarterback at 12.6 is held to 12, while a kicker at 12 still drops to 3.
        if (PlayerLevel == PlayerLevelRookie || CurrentContract is { IsMinorTeam: true })
        {
            price = Math.Min(price, 12);
        }

        price *= PlayerPosition switch
        {
            PositionGuard or PositionTackle => 1.0 / 3,
            PositionKickoffReturner => 0.2,
            PositionKicker => 0.25,
            _ => 1,
        };
        // Round takes a half to the even number, so 2.5 becomes 2. Nobody costs less than 1.
        return (int)Math.Round(Math.Max(price, 1));
    }

    public override void ApplySpecialty(int strategy)
    {
        if (strategy == UniversityData.StrategyDefense && IsDefensive())
        {
            ChangeDefensiveLine(5);
        }
        else if (IsOffensive())
        {
            // Fewer attempts for the same completions make a better rate: 350 of 580 is 60
            // percent, 350 of 555 is 63. Catching works the same way with targets, while running
            // adds yards to the same attempts. Who has no attempts or targets is left at 0.
            CareerPassingAttempts -= strategy == LessonShortPasses && CareerPassingAttempts > 0 ? 25 : 0;
            CareerRushingYards += strategy == LessonRunning ? 50 : 0;
            CareerReceivingTargets -= strategy == LessonCatching && CareerReceivingTargets > 0 ? 10 : 0;
        }
    }

    /// <summary>He will do while nobody better is there, and no better for it.</summary>
    public void MakeOrdinary(int bestLineRating)
    {
        PlayerLevel = PlayerLevelNormal;
        Potential = 0;
        // The limit only lowers: with 70, a rating of 85 becomes 70 and one of 60 stays. Career
        // figures are left alone.
        OffensiveLinePassingRating = Math.Min(OffensiveLinePassingRating, bestLineRating);
        OffensiveLineRunningRating = Math.Min(OffensiveLineRunningRating, bestLineRating);
        DefensiveLinePassingRating = Math.Min(DefensiveLinePassingRating, bestLineRating);
        DefensiveLineRunningRating = Math.Min(DefensiveLineRunningRating, bestLineRating);
    }

    public override void EvolvePlayerIfNeeded()
    {
        // One step at most for each call. A rookie with 9 games moves up whatever his rating, and
        // needs another call and a rating of 86 to become elite. SeasonGames is not changed here,
        // so a second call in the same season could lift him again.
        if (SeasonGames < GamesToEvolve)
        {
            return;
        }

        if (PlayerLevel == PlayerLevelRookie)
        {
            PlayerLevel = PlayerLevelNormal;
        }
        else if (PlayerLevel == PlayerLevelNormal && GetPlayerRating() >= EliteRating)
        {
            PlayerLevel = PlayerLevelElite;
        }
    }

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        // The base class goes first, while the season's figures are still there to be read.
        base.UpdatePlayerAfterSeason(fromPreSeason);
        ForgetSeason();
    }

    /// <summary>
    /// Age takes 5 from each line rating and leaves the career figures as they are.
    /// </summary>
    protected override void Fade()
    {
        ChangeOffensiveLine(-LineRatingLostWithAge);
        ChangeDefensiveLine(-LineRatingLostWithAge);
    }

    private void ChangeOffensiveLine(int change)
    {
        OffensiveLinePassingRating = Math.Clamp(OffensiveLinePassingRating + change, 0, BestLineRating);
        OffensiveLineRunningRating = Math.Clamp(OffensiveLineRunningRating + change, 0, BestLineRating);
    }

    /// <summary>
    /// Both ratings move together and stop at the ends: 97 and 5 more make 99, 3 and 5 less make 0.
    /// </summary>
    private void ChangeDefensiveLine(int change)
    {
        DefensiveLinePassingRating = Math.Clamp(DefensiveLinePassingRating + change, 0, BestLineRating);
        DefensiveLineRunningRating = Math.Clamp(DefensiveLineRunningRating + change, 0, BestLineRating);
    }
}
