namespace Vexa.Game.Baseball;

/// <summary>One day of baseball games.</summary>
[SavedRecord]
public class BaseballGameDay : GameDay<BaseballGameScore>;
