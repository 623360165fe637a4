/*
 * Copies the season counters, the bests, the condition and the last game score from the copy that
 * played a match onto this player. Figures are assigned, not added, so the copy must have started
 * from this player's own totals, and whatever was booked here since the copying is overwritten.
 * Career totals and GameEnergy are left alone.
 */
namespace Vexa.Game.Basketball;

/// <summary>A live match is played by copies of the season's players.</summary>
public partial class BasketballPlayer
{
    /// <summary>Takes over from the copy exactly what a match changes; his training, contract and ratings stay his own.</summary>
    public void TakeOverMatchFigures(BasketballPlayer played)
    {
        // These three go straight to the fields, unlike in TakeOverGame, so no code in the setters
        // of SeasonGames, Morale and Energy runs here.
        seasonGames = played.seasonGames;
        morale = played.morale;
        energy = played.energy;
        InjuryDays = played.InjuryDays;
        LastGameScore = played.LastGameScore;

        SeasonStartedGames = played.SeasonStartedGames;
        SeasonFieldGoalsAttempts = played.SeasonFieldGoalsAttempts;
        SeasonFieldGoalsMade = played.SeasonFieldGoalsMade;
        SeasonFg2AgainstAttempts = played.SeasonFg2AgainstAttempts;
        SeasonFg2AgainstMade = played.SeasonFg2AgainstMade;
        SeasonFg3AgainstAttempts = played.SeasonFg3AgainstAttempts;
        SeasonFg3AgainstMade = played.SeasonFg3AgainstMade;
        Season3FieldGoalsAttempts = played.Season3FieldGoalsAttempts;
        Season3FieldGoalsMade = played.Season3FieldGoalsMade;
        SeasonOffensiveRebounds = played.SeasonOffensiveRebounds;
        SeasonDefensiveRebounds = played.SeasonDefensiveRebounds;
        SeasonSteals = played.SeasonSteals;
        SeasonTurnovers = played.SeasonTurnovers;
        SeasonFreeThrowsAttempts = played.SeasonFreeThrowsAttempts;
        SeasonFreeThrowsMade = played.SeasonFreeThrowsMade;
        SeasonAssists = played.SeasonAssists;
        SeasonBlocks = played.SeasonBlocks;
        SeasonTripleDoubles = played.SeasonTripleDoubles;
        SeasonXpoints = played.SeasonXpoints;
        SeasonDunks = played.SeasonDunks;
        SeasonFouls = played.SeasonFouls;

        // No Math.Max is needed as long as the copy began with these bests, since BookGameStats
        // only raises them.
        MaxPoints = played.MaxPoints;
        MaxShots = played.MaxShots;
        MaxThrees = played.MaxThrees;
        MaxRebounds = played.MaxRebounds;
        MaxAssists = played.MaxAssists;
        MaxSteals = played.MaxSteals;
        MaxBlocks = played.MaxBlocks;
    }
}
