namespace Vexa.Game.Baseball;

/// <summary>One day of baseball games.</summary>
[NotBuiltYet]
public class BaseballGameDay : GameDay<BaseballGameScore>;
