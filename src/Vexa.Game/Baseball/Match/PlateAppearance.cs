namespace Vexa.Game.Baseball;

/// <summary>A batter meets a pitcher: all that their duel depends on.</summary>
/// <param name="Balance">Above 0 it is harder to hit in the whole league, below 0 easier.</param>
/// <param name="BatterBonus">As if he were so much fresher.</param>
/// <param name="Config">Nothing in a game of the league.</param>
public readonly record struct PlateAppearance(
    BaseballBatter Batter,
    BaseballPitcher Pitcher,
    BaseballTeam BattingTeam,
    BaseballTeam FieldingTeam,
    int Inning,
    int Outs,
    int Balance,
    int BatterBonus,
    BaseballGameConfig? Config);
