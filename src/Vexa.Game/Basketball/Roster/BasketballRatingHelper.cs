namespace Vexa.Game.Basketball;

/// <summary>The skill ratings of a player, whole numbers up to 99, and their letters. They depend on his base rates only.</summary>
public static class BasketballRatingHelper
{
    public const int ShownDefenseOffset = 20;

    /// <summary>Shooting, three-point shooting, rebounds, passing and defence.</summary>
    public const int SkillsCount = 5;

    private const double BestRating = 99;

    /// <summary>From the worst to the best; a grade index points into this list.</summary>
    public static IReadOnlyList<string> Grades { get; } = ["F", "D", "C", "C+", "B", "B+", "A", "A+"];

    /// <summary>Volume counts, but nobody who shoots efficiently for his position is a poor shooter.</summary>
    public static int GetShootingRating(BasketballPlayer player)
    {
        double points = player.BasePointsPerGame;
        double rating = -0.0709 * points * points + 5.3196 * points + 0.5612;
        bool isBigMan = player.Position >= BasketballPlayer.PositionPowerForward;
        if (!isBigMan && player.BaseFieldGoalPercentage >= 0.5)
        {
            rating = Math.Max(85, rating);
        }
        else if (isBigMan && player.BaseFieldGoalPercentage >= 0.6)
        {
            rating = Math.Max(88, rating);
        }

        return Math.Min(BestRating, rating).TruncateToInt();
    }

    public static int Get3PtsShootingRating(BasketballPlayer player)
    {
        int rating = ((player.Base3FieldGoalPercentage - BasketballPlayer.LeagueThreePoints) * 300 + 70).TruncateToInt();
        if (player.IsCenter())
        {
            rating = (rating * 0.6f).TruncateToInt();
        }

        return Math.Min((int)BestRating, rating);
    }

    public static int GetPassingRating(BasketballPlayer player) =>
        Math.Min(BestRating, player.BaseAssistsPerGame * 8.7 + 20).TruncateToInt();

    public static int GetReboundsRating(BasketballPlayer player)
    {
        double rebounds = player.BaseOffenseReboundsPerGame + player.BaseDefenseReboundsPerGame;
        double rating = ((0.0091 * rebounds - 0.5782) * rebounds + 13.014) * rebounds - 2.5455;
        return Math.Min(BestRating, rating).TruncateToInt();
    }

    public static int GetDefenseRating(BasketballPlayer player) => player.DefenseRating + ShownDefenseOffset;

    public static int GetDefenseRatingWithTraining(BasketballPlayer player) => GetDefenseRating(player) + player.TrainingDefenseLevel;

    /// <summary>What is told of him ends at 99, though his training goes on.</summary>
    public static int GetShownDefenseRating(BasketballPlayer player) => Math.Min((int)BestRating, GetDefenseRatingWithTraining(player));

    /// <summary>What a card or a lineup says of a player: shooting, three-point shooting, rebounds, passing, and defence with its training.</summary>
    public static int[] ListRatings(BasketballPlayer player) =>
    [
        .. new[]
        {
            GetShootingRating(player),
            Get3PtsShootingRating(player),
            GetReboundsRating(player),
            GetPassingRating(player),
            GetShownDefenseRating(player),
        }.Select(rating => Math.Max(0, rating)),
    ];

    public static double GetDraftRating(BasketballPlayer player) => (player.GetPlayerRating() - 70) * 3.5 * 0.8;

    public static string GetRatingLetter(int rating) => Grades[GetGradeIndex(rating)];

    public static int GetGradeIndex(int rating) => rating switch
    {
        > 95 => 7,
        > 90 => 6,
        > 85 => 5,
        > 80 => 4,
        > 70 => 3,
        > 60 => 2,
        > 50 => 1,
        _ => 0,
    };
}
