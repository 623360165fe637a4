/*
 * Turns the skill figures of BasketballRatingHelper into an overall rating, a price and an
 * archetype. The price builds on the rating, which already contains the trained stars, so a change
 * to the rating moves prices too. The archetype reads the skills directly and ignores both.
 * Nothing here changes the player; each call computes afresh.
 */
using System.Globalization;

namespace Vexa.Game.Basketball;

/// <summary>What a player is worth: overall rating, market price, archetype.</summary>
public partial class BasketballPlayer
{
    /// <summary>Trained stars, in whatever skills, that raise the rating by one.</summary>
    public const int StarsPerRatingPoint = 8;

    private const int LeastRating = 60;
    private const int BestRating = 99;
    private const int BestOrdinaryRating = 96;
    private const int LeastLegendRating = 94;
    private const int LeastAllStarRating = 80;
    private const int GoodSkill = 70;
    private const float MostForARookie = 20;

    public override bool IsMvp() => ListTitles.Contains(TitleMvp);

    /// <summary>
    /// 60 to 99. His best three of shooting, threes, passing and rebounding count, each less than the one before; defence always does.
    /// </summary>
    public override int GetPlayerRating() => GetRatingWithStars(GetTrainingStars());

    /// <summary>What his rating would be with that much training.</summary>
    public int GetRatingWithStars(int stars)
    {
        // Five compare-and-swap steps sort the four skills in descending order, and the lowest is
        // then dropped. Threes are cut to 80 percent before sorting, so 75 there loses to a
        // passing rating of 61.
        double first = BasketballRatingHelper.GetShootingRating(this);
        double second = 0.8 * BasketballRatingHelper.Get3PtsShootingRating(this);
        double third = BasketballRatingHelper.GetPassingRating(this);
        double fourth = BasketballRatingHelper.GetReboundsRating(this);
        PutHigherFirst(ref first, ref second);
        PutHigherFirst(ref third, ref fourth);
        PutHigherFirst(ref first, ref third);
        PutHigherFirst(ref second, ref fourth);
        PutHigherFirst(ref second, ref third);

        // Sorted skills of 80, 70 and 60 with a defence of 60 give 36 + 24.5 + 9 + 6 = 75.5, and
        // 0.4 * 75.5 + 55 floors to 85.
        double skills = 0.45 * first + 0.35 * second + 0.15 * third + 0.1 * BasketballRatingHelper.GetDefenseRating(this);
        int rating = Math.Floor(0.4 * skills + 55).TruncateToInt() + ScoringBonus();
        // A UniqueId lifts the rating to at least 94; without one it stops at 96. Stars come after
        // this, so 16 of them can still take an ordinary player from 96 to 98.
        rating = UniqueId is null ? Math.Min(BestOrdinaryRating, rating) : Math.Max(LeastLegendRating, rating);
        if (PlayerLevel == PlayerLevelAllStar)
        {
            rating = Math.Max(LeastAllStarRating, rating);
        }

        // Whole division: seven stars add nothing, eight add one.
        return Math.Clamp(rating + stars / StarsPerRatingPoint, LeastRating, BestRating);
    }

    /// <summary>Nobody knows yet what a rookie is worth.</summary>
    public string GetFormattedRating() =>
        PlayerLevel == PlayerLevelRookie ? "?" : GetPlayerRating().ToString(CultureInfo.InvariantCulture);

    public override int GetPlayerPrice()
    {
        float rating = GetPlayerRating();
        // The curve rises over the whole range of ratings: about -1.7 at 60, 9 at 80 and 37.7 at
        // 99. The negative low end is why regular levels get a floor of 1 below.
        float price = GetBasePrice() + (0.0251f * rating * rating - 2.9802f * rating + 86.774f);
        if (PlayerLevel >= PlayerLevelNormal)
        {
            price = Math.Max(1, price);
        }

        price += TitlesPrice();
        if (UniqueId is not null)
        {
            price += 2;
        }

        if (IsHot())
        {
            price *= 1.05f;
        }

        // Capped last, so neither titles nor a hot streak lift such a player above 20.
        if (PlayerLevel == PlayerLevelRookie || CurrentContract is { IsMinorTeam: true })
        {
            price = Math.Min(MostForARookie, price);
        }

        return MathF.Round(Math.Max(0, price), MidpointRounding.ToEven).TruncateToInt();
    }

    public PlayerArchetype GetPlayerArchetype()
    {
        bool shoots = BasketballRatingHelper.GetShootingRating(this) >= GoodSkill;
        bool shootsThrees = BasketballRatingHelper.Get3PtsShootingRating(this) >= GoodSkill;
        bool rebounds = BasketballRatingHelper.GetReboundsRating(this) >= GoodSkill;
        bool passes = BasketballRatingHelper.GetPassingRating(this) >= GoodSkill;
        bool defends = BasketballRatingHelper.GetDefenseRating(this) >= GoodSkill;
        int goodSkills = (shoots ? 1 : 0) + (shootsThrees ? 1 : 0) + (rebounds ? 1 : 0) + (passes ? 1 : 0) + (defends ? 1 : 0);
        // The arms are tried in order, so with one or two good skills the earlier one decides: a
        // good rebounder who also passes well is a Rebounder, however high his passing.
        return goodSkills switch
        {
            0 => PlayerArchetype.None,
            >= 3 => PlayerArchetype.Superstar,
            _ when shoots => PlayerArchetype.PaintShooter,
            _ when shootsThrees => PlayerArchetype.Sharpshooter,
            _ when rebounds => PlayerArchetype.Rebounder,
            _ when passes => PlayerArchetype.Playmaker,
            _ => PlayerArchetype.Defender,
        };
    }

    private static void PutHigherFirst(ref double first, ref double second)
    {
        if (second > first)
        {
            (first, second) = (second, first);
        }
    }

    /// <summary>
    /// The bounds are exclusive: exactly 30 points a game earns 3, not 5.
    /// </summary>
    private int ScoringBonus() => BasePointsPerGame switch
    {
        > 30 => 5,
        > 25 => 3,
        > 20 => 2,
        _ => 0,
    };

    private int TitlesPrice()
    {
        if (ListTitles.Count == 0)
        {
            return 0;
        }

        // Titles don't add up; only the most valuable group held counts.
        if (IsMvp())
        {
            return 5;
        }

        if (ListTitles.Contains(TitleMvpCandidate) || ListTitles.Contains(TitleAllStar) || ListTitles.Contains(TitleRookieYear))
        {
            return 3;
        }

        return ListTitles.Contains(TitleDefenderYear) || ListTitles.Contains(TitlePositionYear) ? 2 : 0;
    }
}
