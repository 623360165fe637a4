namespace Vexa.Game.Basketball;

/// <summary>
/// A basketball club, or the pool of free agents. The order of the roster counts: the first five start, each at the position
/// of his place, and the bench follows in the order in which it is used.
/// </summary>
[SavedRecord]
public partial class BasketballTeam : SportsTeam<BasketballPlayer>
{
    private const int OffenseStrategiesCount = 7;
    private const int DefenseStrategiesCount = 4;
    private const double BestEfficiency = 160;

    /// <summary>What a place in last year's standings says about this year, beside the starters.</summary>
    private const double PointsPerPlace = 0.04;

    public int PointsScored { get; private set; }
    public int PointsAllowed { get; private set; }
    public double TotalPossessions { get; private set; }

    /// <summary>What its players did for it, without the playoffs: whoever leaves takes only his own figures along. Nothing before the first game.</summary>
    public BasketPlayerHistory? RegularSeason { get; private set; }

    public int MainOffenseStrategy = 5;
    public int SecondaryOffenseStrategy = 6;
    public int MainDefenseStrategy = DrawDefense();
    public int SecondaryDefenseStrategy = DrawDefense();
    public int PayrollBoostersUsed;
    public RotationStrategy FirstQuarterRotationStrategy;
    public RotationStrategy SecondQuarterRotationStrategy;
    public RotationStrategy ThirdQuarterRotationStrategy;
    public RotationStrategy FourthQuarterRotationStrategy = RotationStrategy.KeepStarters;

    /// <summary>The team that a trade gave the next first-round pick to; nothing while it is the team's own.</summary>
    public string? FirstPickTeamGivenToId;

    public string? SecondPickTeamGivenToId;
    public int MvpCount;
    public int RookieYearCount;
    public int MipsCount;
    public int DpoysCount;
    public int SkillPoints { get; private set; }

    public BasketballTeam()
    {
    }

    public BasketballTeam(string city, string teamName, string color)
    {
        City = city;
        Name = teamName;
        Color = color;
    }

    /// <summary>Who replaces tired players in a quarter.</summary>
    [SavedRecord]
    public enum RotationStrategy
    {
        Classic = 0,
        MakeBenchPlay = 1,
        MakeRookiesPlay = 2,
        KeepStarters = 3,
        ForceKeepStarters = 4,
    }

    /// <summary>The usual rookie is rated 81, and his club has drafted him to keep him.</summary>
    protected override int WorthyOfExtensionAbove => 80;

    public override double GetPointDifferential() => PointsScored - PointsAllowed;

    public override BasketballPlayer? GetBestPlayer()
    {
        BasketballPlayer? best = null;
        int bestRating = int.MinValue;
        foreach (BasketballPlayer player in ListPlayers)
        {
            int rating = player.GetPlayerRating();
            if (rating > bestRating)
            {
                (best, bestRating) = (player, rating);
            }
        }

        return best;
    }

    public override BasketballPlayer? GetPlayerById(string? playerId) => GetBasketballPlayerById(playerId);

    public BasketballPlayer? GetBasketballPlayerById(string? playerId)
    {
        foreach (BasketballPlayer player in ListPlayers)
        {
            if (player.Id == playerId)
            {
                return player;
            }
        }

        return null;
    }

    public override BasketballPlayer? GetPlayerByName(string playerName) => ListPlayers.Find(player => player.Name == playerName);

    public List<BasketballPlayer> GetListGuards() => ListPlayers.FindAll(player => player.IsGuard());

    public List<BasketballPlayer> GetListForwards() => ListPlayers.FindAll(player => player.IsForward());

    /// <summary>
    /// Only compares teams before the season. Its starters decide where a team ends, and its coach: last year's place shows what he makes of them.
    /// </summary>
    public double GetProjectedWins() => GetStarters().Sum(player => player.GetPointsOfPossession()) + PointsPerPlace * DraftOrder;

    /// <summary>Comes before the game's points.</summary>
    public void AddToRegularSeason(IEnumerable<BasketGameStats> lines)
    {
        // A season that began before clubs counted goes on without.
        RegularSeason = PointsScored == 0 ? new BasketPlayerHistory() : RegularSeason;
        RegularSeason?.AddGame(lines);
    }

    public void AddPointsScored(int pointsScore) => PointsScored += pointsScore;

    public void AddPointsAllowed(int pointsAllowed) => PointsAllowed += pointsAllowed;

    public void AddPossessions(double possessions) => TotalPossessions += possessions;

    /// <summary>Points scored per hundred possessions.</summary>
    public double GetOffensiveRating() => PerHundredPossessions(PointsScored);

    /// <summary>Points allowed per hundred possessions.</summary>
    public double GetDefensiveRating() => PerHundredPossessions(PointsAllowed);

    public double GetAveragePointsDiff(int gamesPlayed) =>
        gamesPlayed == 0 ? 0 : (double)(PointsScored - PointsAllowed) / gamesPlayed;

    public override string? GetPickGivenToId(int round) => round == 1 ? FirstPickTeamGivenToId : SecondPickTeamGivenToId;

    public override void ForgetGivenPicks() => FirstPickTeamGivenToId = SecondPickTeamGivenToId = null;

    /// <summary>Negative points spend; the balance never falls below 0.</summary>
    public void AddSkillPoints(int points) => SkillPoints = Math.Max(0, SkillPoints + points);

    private double PerHundredPossessions(int points) =>
        TotalPossessions == 0 ? 0 : Math.Clamp(points / TotalPossessions * 100, 0, BestEfficiency);
}
