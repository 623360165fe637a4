namespace Vexa.Game.Baseball;

/// <summary>The story of a baseball coach.</summary>
[NotBuiltYet]
public class BaseballNeverendingEngine : BaseNeverendingEngine;
