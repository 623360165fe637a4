namespace Vexa.Game.Football;

/// <summary>One day of football games.</summary>
[NotBuiltYet]
public class FootballGameDay : GameDay<FootballGameScore>;
