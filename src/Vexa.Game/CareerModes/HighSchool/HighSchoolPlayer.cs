namespace Vexa.Game.CareerModes;

/// <summary>What a high-school player can do, in more detail than a professional's rates tell.</summary>
[SavedRecord]
public class HighSchoolPlayer
{
    public const int RatingsCount = 10;
    public const int MaxRating = 99;

    private const int LeastRating = 5;
    private const int ScrubMalus = 20;

    /// <summary>By rating: how many share one of the five skills that make the average.</summary>
    private static readonly int[] Shares = [3, 3, 3, 1, 2, 2, 2, 2, 2, 2];

    /// <summary>How far the best at school are from professionals.</summary>
    private const int SchoolMalus = 24;

    public string Id = RandomExtension.GenerateShortId();
    public string PlayerId = "";

    /// <summary>Ten ratings from 0 to 99: three for shooting, one for threes, two each for rebounds, passing and defence.</summary>
    public List<int> ListRatings = [];

    /// <summary>The coach's season in which the press last told of a game between the two.</summary>
    public int LastReunionYear;

    /// <summary>For reading a stored player.</summary>
    public HighSchoolPlayer()
    {
    }

    public HighSchoolPlayer(bool isScrub) => ListRatings = [.. Enumerable.Range(0, RatingsCount).Select(_ =>
    {
        int rating = Math.Max(LeastRating, RandomExtension.RollGaussianD100() - 1);
        return isScrub ? Math.Max(LeastRating, rating - ScrubMalus) : rating;
    })];

    public int GetShootingRating() => (GetRating(0) + GetRating(1) + GetRating(2)) / 3;

    public int GetShooting3Rating() => GetRating(3);

    public int GetReboundsRating() => (GetRating(4) + GetRating(5)) / 2;

    public int GetPassingRating() => (GetRating(6) + GetRating(7)) / 2;

    public int GetDefenseRating() => (GetRating(8) + GetRating(9)) / 2;

    public int GetAverageRating() => (GetShootingRating() + GetShooting3Rating() + GetReboundsRating() + GetPassingRating() + GetDefenseRating()) / 5;

    public int GetRating(int index) => ListRatings.ElementAtOrDefault(index);

    /// <summary>Levels above the highest cost nothing.</summary>
    public int GetUpgradePrice(int index, int quantity, HighSchoolMetadatas metadata)
    {
        int rating = GetRating(index);
        return Enumerable.Range(rating + 1, Math.Max(0, Math.Min(quantity, MaxRating - rating)))
            .Sum(level => (metadata.BaseUpgradePrice * Math.Pow(metadata.UpgradePriceCoefficient, level)).TruncateToInt());
    }

    /// <summary>The lesson that does most for his average, for what it costs. Nothing when he knows it all.</summary>
    public int? FindBestLesson(HighSchoolMetadatas metadata) => Enumerable.Range(0, RatingsCount)
        .Where(index => GetRating(index) < MaxRating)
        .Select(index => (int?)index)
        .MinBy(index => GetUpgradePrice(index!.Value, 1, metadata) * Shares[index.Value]);

    /// <summary>The average rating that so many points could bring him to.</summary>
    public int GetAverageRatingAfter(int points, HighSchoolMetadatas metadata)
    {
        HighSchoolPlayer trained = new() { ListRatings = [.. ListRatings] };
        while (trained.FindBestLesson(metadata) is { } next)
        {
            points -= trained.GetUpgradePrice(next, 1, metadata);
            if (points < 0)
            {
                break;
            }

            trained.Improve(next, 1);
        }

        return trained.GetAverageRating();
    }

    public void Improve(int index, int quantity) => ListRatings[index] = Math.Min(MaxRating, GetRating(index) + quantity);

    /// <summary>Makes the player on the floor as good as this record says.</summary>
    public void UpdateSportsPlayerFromRatings(BasketballPlayer player)
    {
        PlayerId = player.Id;
        player.UpdateFromFranchisePlayer(
            Adapt(GetShootingRating()), Adapt(GetShooting3Rating()), Adapt(GetReboundsRating()), Adapt(GetPassingRating()), Adapt(GetDefenseRating()));
    }

    private static int Adapt(int rating) => Math.Max(1, rating - SchoolMalus);
}
