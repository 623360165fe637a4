namespace Vexa.Game.Football;

/// <summary>One day of football games.</summary>
[SavedRecord]
public class FootballGameDay : GameDay<FootballGameScore>;
