/*
 * Creates soccer players and works out their rating, price and retirement. GeneratePlayer draws
 * every skill from one coefficient and then lowers some of them by position through Scale.
 * GetPlayerPrice builds on GetPlayerRating. Since no league is played, EvolvePlayerIfNeeded and
 * FinishGame throw, so code that handles every sport must not call them on a soccer player.
 */
namespace Vexa.Game.Football;

/// <summary>A soccer player. No league is played in this sport.</summary>
[SavedRecord]
public class SoccerPlayer : SportsPlayer
{
    private const int RetirementAge = 34;
    private const double DearestRookie = 20;

    public PositionType Position;
    public PreferredWingType PreferredWing;
    public int ShootingRating;
    public int PassingRating;
    public int TechnicityRating;
    public int DefenseRating;

    /// <summary>0 on the field.</summary>
    public int GoalkeeperRating;

    public int CareerStartedGames;
    public int CareerGoals;
    public int CareerShots;
    public int CareerShotsOnTarget;
    public int CareerAssists;
    public int CareerPenaltyKicksMade;
    public int CareerPenaltyKicksAttempts;
    public int CareerYellowCards;
    public int CareerRedCards;
    public int SeasonStartedGames;
    public int SeasonGoals;
    public int SeasonShots;
    public int SeasonShotsOnTarget;
    public int SeasonAssists;
    public int SeasonPenaltyKicksMade;
    public int SeasonPenaltyKicksAttempts;
    public int SeasonYellowCards;
    public int SeasonRedCards;

    [SavedRecord]
    public enum PositionType
    {
        Attack = 0,
        Middle = 1,
        Defense = 2,
        Goalkeeper = 3,
    }

    [SavedRecord]
    public enum PreferredWingType
    {
        Left = 0,
        Center = 1,
        Right = 2,
    }

    /// <param name="name">His surname.</param>
    /// <param name="position">Where he plays.</param>
    /// <param name="level">From rookie to all-star.</param>
    /// <param name="initialCoeff">How good he is; at 0 his level decides.</param>
    public static SoccerPlayer GeneratePlayer(string name, PositionType position, int level, double initialCoeff)
    {
        SoccerPlayer player = new() { Name = name, PlayerLevel = level, Position = position };
        // Anything below 0.1 counts as no coefficient. The level must already be set on the
        // player, since GetCoeffByLevel is asked here.
        double coeff = initialCoeff < 0.1 ? player.GetCoeffByLevel() : initialCoeff;
        player.ShootingRating = GenerateRatingFromCoeff(coeff);
        player.PassingRating = GenerateRatingFromCoeff(coeff);
        player.TechnicityRating = GenerateRatingFromCoeff(coeff);
        player.DefenseRating = GenerateRatingFromCoeff(coeff);
        switch (position)
        {
            case PositionType.Attack:
                // An attacker keeps his shooting and passing and loses three tenths of his
                // defence: 75 becomes 52.
                player.Scale(1, 1, 0.7);
                break;
            case PositionType.Middle:
                player.Scale(0.85, 1, 0.85);
                break;
            case PositionType.Defense:
                player.Scale(0.7, 1, 1);
                break;
            case PositionType.Goalkeeper:
                player.Scale(0.4, 0.4, 0.4);
                // Drawn after the scaling, so a keeper's own skill stays whole while his four
                // field skills fall to 0.4 of their draw.
                player.GoalkeeperRating = GenerateRatingFromCoeff(coeff);
                break;
        }

        return player;
    }

    /// <summary>
    /// A roll of 60 at 0.9 gives 54. A coefficient above 1 can push a roll past the scale, so 80 at
    /// 1.3 is cut from 104 to 99.
    /// </summary>
    public static int GenerateRatingFromCoeff(double coeff) => Math.Clamp((RandomExtension.RollGaussianD100() * coeff).TruncateToInt(), 0, 99);

    /// <summary>
    /// The code is the name of the enum member, so renaming a member changes it.
    /// </summary>
    public override string GetPositionCode() => Position.ToString();

    public override int GetPlayerRating() => (ShootingRating + PassingRating + TechnicityRating + PassingRating * 0.25).TruncateToInt();

    public override int GetPlayerPrice()
    {
        int rating = GetPlayerRating();
        // The curve alone gives about 9 for a rating of 80 and about 40 for 100. Around 60 it dips
        // below zero, which is why lower limits follow.
        double price = GetBasePrice() + (rating * rating * 0.0251 - 2.9802 * rating + 86.774);
        if (PlayerLevel > PlayerLevelRookie)
        {
            // This minimum comes before the legend's bonus, so a legend above rookie level costs
            // at least 3 unless the minor league limit applies.
            price = Math.Max(price, 1);
        }

        price += IsLegendary() ? 2 : 0;
        if (PlayerLevel == PlayerLevelRookie || CurrentContract is { IsMinorTeam: true })
        {
            // The limit comes after the bonus, so even a legend on a minor league contract costs
            // no more than 20. A player without a contract is limited only if he is a rookie.
            price = Math.Min(price, DearestRookie);
        }

        // Negative prices become 0, and halves round to the even number: 2.5 gives 2.
        return (int)Math.Round(Math.Max(0, price));
    }

    /// <summary>
    /// Veterans are ready from 35 on, rookies at any age.
    /// </summary>
    public override bool IsReadyForRetirement() => Age > RetirementAge || PlayerLevel == PlayerLevelRookie;

    /// <summary>Nobody has played a season yet.</summary>
    public override void EvolvePlayerIfNeeded() => throw new NotSupportedException("No league is played in soccer.");

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore) => throw new NotSupportedException("No league is played in soccer.");

    /// <summary>
    /// One factor serves both passing and technicity. Each product is cut to a whole number, and
    /// GoalkeeperRating is not touched.
    /// </summary>
    private void Scale(double shooting, double play, double defense)
    {
        ShootingRating = (ShootingRating * shooting).TruncateToInt();
        PassingRating = (PassingRating * play).TruncateToInt();
        TechnicityRating = (TechnicityRating * play).TruncateToInt();
        DefenseRating = (DefenseRating * defense).TruncateToInt();
    }
}
