namespace Vexa.Game.Basketball;

/// <summary>A match that the coach watches is played by copies of the season's players; what they did comes back here.</summary>
public partial class BasketballPlayer
{
    /// <summary>Takes over what a match changes, and nothing else.</summary>
    public void TakeOverGame(BasketballPlayer copy)
    {
        TakeOverCondition(copy);
        SeasonGames = copy.SeasonGames;
        SeasonStartedGames = copy.SeasonStartedGames;
        SeasonFieldGoalsAttempts = copy.SeasonFieldGoalsAttempts;
        SeasonFieldGoalsMade = copy.SeasonFieldGoalsMade;
        SeasonFg2AgainstAttempts = copy.SeasonFg2AgainstAttempts;
        SeasonFg2AgainstMade = copy.SeasonFg2AgainstMade;
        SeasonFg3AgainstAttempts = copy.SeasonFg3AgainstAttempts;
        SeasonFg3AgainstMade = copy.SeasonFg3AgainstMade;
        Season3FieldGoalsAttempts = copy.Season3FieldGoalsAttempts;
        Season3FieldGoalsMade = copy.Season3FieldGoalsMade;
        SeasonOffensiveRebounds = copy.SeasonOffensiveRebounds;
        SeasonDefensiveRebounds = copy.SeasonDefensiveRebounds;
        SeasonSteals = copy.SeasonSteals;
        SeasonTurnovers = copy.SeasonTurnovers;
        SeasonFreeThrowsAttempts = copy.SeasonFreeThrowsAttempts;
        SeasonFreeThrowsMade = copy.SeasonFreeThrowsMade;
        SeasonAssists = copy.SeasonAssists;
        SeasonBlocks = copy.SeasonBlocks;
        SeasonTripleDoubles = copy.SeasonTripleDoubles;
        SeasonXpoints = copy.SeasonXpoints;
        SeasonDunks = copy.SeasonDunks;
        SeasonFouls = copy.SeasonFouls;
        LastGameScore = copy.LastGameScore;
        MaxPoints = copy.MaxPoints;
        MaxShots = copy.MaxShots;
        MaxThrees = copy.MaxThrees;
        MaxRebounds = copy.MaxRebounds;
        MaxAssists = copy.MaxAssists;
        MaxSteals = copy.MaxSteals;
        MaxBlocks = copy.MaxBlocks;
    }

    /// <summary>Morale, energy and injury as the other object of the same player has them.</summary>
    public void TakeOverCondition(BasketballPlayer other)
    {
        Morale = other.Morale;
        Energy = other.Energy;
        InjuryDays = other.InjuryDays;
    }
}
