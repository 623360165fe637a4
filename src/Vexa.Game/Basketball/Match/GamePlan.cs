namespace Vexa.Game.Basketball;

/// <summary>
/// What the coach tells his team and his players to play. Said during a live match it also holds for the season's team, of which the match
/// has only a copy.
/// </summary>
public static class GamePlan
{
    /// <summary>From this training level on a player can follow a strategy of his own.</summary>
    private const int IndividualStrategyLevel = 5;

    /// <summary>Rotations are settled for each of them.</summary>
    public const int Quarters = 4;

    /// <summary>That level in stars of all four skills.</summary>
    public const int StarsForStrategy = IndividualStrategyLevel * 4;

    public static int GetStrategyId(BasketballTeam team, bool isOffense, bool isMainStrategy) => (isOffense, isMainStrategy) switch
    {
        (true, true) => team.MainOffenseStrategy,
        (true, false) => team.SecondaryOffenseStrategy,
        (false, true) => team.MainDefenseStrategy,
        (false, false) => team.SecondaryDefenseStrategy,
    };

    /// <summary>The strategy of a slot; an unknown id counts as the side's first one.</summary>
    public static BasketballGameStrategy? GetStrategy(BasketballTeam team, bool isOffense, bool isMainStrategy) =>
        BasketballDataContainer.Instance.GameStrategies.GetStrategyById(GetStrategyId(team, isOffense, isMainStrategy), isOffense);

    /// <summary>Puts a strategy into the main or second place of its own side.</summary>
    public static void Choose(BasketballTeam team, BasketballGameStrategy strategy, bool isMainStrategy)
    {
        foreach (BasketballTeam each in WithSeasonTeam(team))
        {
            switch (strategy.IsOffense, isMainStrategy)
            {
                case (true, true):
                    each.MainOffenseStrategy = strategy.Id;
                    break;
                case (true, false):
                    each.SecondaryOffenseStrategy = strategy.Id;
                    break;
                case (false, true):
                    each.MainDefenseStrategy = strategy.Id;
                    break;
                default:
                    each.SecondaryDefenseStrategy = strategy.Id;
                    break;
            }
        }
    }

    /// <summary>Lets a team play what another one has planned.</summary>
    public static void CopyPlays(BasketballTeam from, BasketballTeam to) =>
        (to.MainOffenseStrategy, to.SecondaryOffenseStrategy, to.MainDefenseStrategy, to.SecondaryDefenseStrategy) =
        (from.MainOffenseStrategy, from.SecondaryOffenseStrategy, from.MainDefenseStrategy, from.SecondaryDefenseStrategy);

    /// <param name="quarter">0 to 3.</param>
    public static BasketballTeam.RotationStrategy GetRotation(BasketballTeam team, int quarter) => team.GetRotationStrategyForQuarter(quarter + 1);

    /// <param name="quarter">0 to 3.</param>
    public static void ChooseRotation(BasketballTeam team, int quarter, BasketballTeam.RotationStrategy rotation)
    {
        foreach (BasketballTeam each in WithSeasonTeam(team))
        {
            switch (quarter)
            {
                case 0:
                    each.FirstQuarterRotationStrategy = rotation;
                    break;
                case 1:
                    each.SecondQuarterRotationStrategy = rotation;
                    break;
                case 2:
                    each.ThirdQuarterRotationStrategy = rotation;
                    break;
                case 3:
                    each.FourthQuarterRotationStrategy = rotation;
                    break;
            }
        }
    }

    /// <summary>Whether the bench plays so much that nobody tires over the season. In some quarters only, it doesn't.</summary>
    public static bool RestsStarters(BasketballTeam team) =>
        Enumerable.Range(0, Quarters).All(quarter => GetRotation(team, quarter) == BasketballTeam.RotationStrategy.MakeBenchPlay);

    public static bool CanHaveStrategy(BasketballPlayer player) => player.GetGeneralTrainingLevel() >= IndividualStrategyLevel;

    public static void Choose(BasketballPlayer player, BasketballPlayer.IndividualStrategy strategy)
    {
        player.Strategy = strategy;
        if (BasketballDataContainer.Instance.GetSeason()?.GetPlayerById(player.Id) is { } seasonPlayer)
        {
            seasonPlayer.Strategy = strategy;
        }
    }

    private static IEnumerable<BasketballTeam> WithSeasonTeam(BasketballTeam team)
    {
        BasketballTeam? seasonTeam = BasketballDataContainer.Instance.GetSeason()?.GetTeamById(team.Id);
        return seasonTeam is null || ReferenceEquals(seasonTeam, team) ? [team] : [team, seasonTeam];
    }
}
