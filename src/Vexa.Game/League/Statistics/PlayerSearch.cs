/*
 * Finds the players who meet a coach's criteria and sorts them. Find takes the free agents or the
 * league's players as its pool, keeps those for whom Fits holds, lets Sort order them and turns
 * the list round if asked. The criteria can only be set when the record is created, so a changed
 * search is a new record, and the same one can be run again on a later state of the season.
 */
namespace Vexa.Game.League;

/// <summary>What a coach looks for among the players of the league or the free agents.</summary>
public sealed record PlayerSearch
{
    /// <summary>What the found players are sorted by.</summary>
    public enum Order
    {
        /// <summary>
        /// The default of SortedBy, as its value is 0; another member put before it would change
        /// that.
        /// </summary>
        Name,
        Position,
        Age,
        Shooting,
        Threes,
        Rebounds,
        Passing,
        Defense,
        SeasonPoints,
        SeasonRebounds,
        SeasonOffensiveRebounds,
        SeasonDefensiveRebounds,
        SeasonAssists,
        Salary,
        SeasonEffectiveShooting,
        CareerEffectiveShooting,
        PointsAllowed,
    }

    /// <summary>A quality that the player must have.</summary>
    public enum Tag
    {
        Defender,
        YoungTalent,
        Veteran,
        LowContract,
        ExpiringContract,
    }

    private const int DefenderRating = 70;
    /// <summary>
    /// Still counts as young at 23, no longer at 24; the rating must be met as well.
    /// </summary>
    private const int YoungUntil = 23;
    private const int TalentRating = 80;
    /// <summary>
    /// Must be exceeded: at 30 he is no veteran yet, at 31 he is.
    /// </summary>
    private const int VeteranAfter = 30;
    /// <summary>
    /// A salary of exactly 10 is still low. Who has no contract does not match, whatever he asks
    /// for.
    /// </summary>
    private const double LowSalary = 10;

    public bool IsAmongFreeAgents { get; init; }

    /// <summary>How the name begins.</summary>
    public string Name { get; init; } = "";

    /// <summary>
    /// A player needs all of them at once, and without tags nobody is ruled out. YoungTalent
    /// together with Veteran finds no one, as no age is both at most 23 and above 30.
    /// </summary>
    public IReadOnlyCollection<Tag> Tags { get; init; } = [];

    /// <summary>Nothing stands for all.</summary>
    public int? Position { get; init; }

    /// <summary>Nothing stands for all.</summary>
    public int? Level { get; init; }

    public Order SortedBy { get; init; }

    public bool IsReversed { get; init; }

    public List<BasketballPlayer> Find(BasketballSeason season)
    {
        List<BasketballPlayer> pool = IsAmongFreeAgents ? season.GetFreeAgentsTeam().ListPlayers : season.GetAllListPlayers();
        // Collected into a new list, so that reversing it leaves the season's own lists in their
        // order.
        List<BasketballPlayer> found = [.. Sort(pool.Where(Fits))];
        // Turns the finished list, equal players included: two who tie as A, B come out as B, A.
        if (IsReversed)
        {
            found.Reverse();
        }

        return found;
    }

    private bool Fits(BasketballPlayer player) =>
        player.Name.StartsWith(Name, StringComparison.CurrentCultureIgnoreCase)
        && (Position is null || player.Position == Position)
        && (Level is null || player.PlayerLevel == Level)
        && Tags.All(tag => Has(player, tag));

    private static bool Has(BasketballPlayer player, Tag tag) => tag switch
    {
        Tag.Defender => player.DefenseRating >= DefenderRating,
        Tag.YoungTalent => player.Age <= YoungUntil && player.GetPlayerRating() >= TalentRating,
        Tag.Veteran => player.Age > VeteranAfter,
        Tag.LowContract => player.CurrentContract is { Money: <= LowSalary },
        _ => player.LeavesInSummer(),
    };

    /// <summary>The best first; equal players keep the order of their teams.</summary>
    private IEnumerable<BasketballPlayer> Sort(IEnumerable<BasketballPlayer> players) => SortedBy switch
    {
        Order.Name => players.OrderBy(player => player.Name, StringComparer.CurrentCulture),
        Order.Position => players.OrderBy(player => player.Position),
        Order.Age => players.OrderBy(player => player.Age),
        Order.PointsAllowed => players.OrderBy(player => player.GetOpponentPpg()),
        _ => players.OrderByDescending(GetValue),
    };

    /// <summary>
    /// Serves the orders that Sort does not handle itself, where more is better. A new Order
    /// without its own arm here or in Sort would be sorted by career effective shooting without any
    /// error.
    /// </summary>
    private double GetValue(BasketballPlayer player) => SortedBy switch
    {
        Order.Shooting => BasketballRatingHelper.GetShootingRating(player),
        Order.Threes => BasketballRatingHelper.Get3PtsShootingRating(player),
        Order.Rebounds => BasketballRatingHelper.GetReboundsRating(player),
        Order.Passing => BasketballRatingHelper.GetPassingRating(player),
        Order.Defense => BasketballRatingHelper.GetDefenseRating(player),
        Order.SeasonPoints => player.GetRegularSeason().GetPtsPerGame(),
        Order.SeasonRebounds => player.GetRegularSeason().GetReboundsPerGame(),
        Order.SeasonOffensiveRebounds => player.GetRegularSeason().GetOffensiveReboundsPerGame(),
        Order.SeasonDefensiveRebounds => player.GetRegularSeason().GetDefensiveReboundsPerGame(),
        Order.SeasonAssists => player.GetRegularSeason().GetAssistsPerGame(),
        Order.Salary => PlayerMeasure.Salary.GetValue(player),
        Order.SeasonEffectiveShooting => player.GetRegularSeason().GetEffectiveFieldGoalPercentage(),
        _ => player.GetCareerEffectiveFieldGoalPercentage(),
    };
}
