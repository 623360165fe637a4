namespace Vexa.Game.Narrative;

/// <summary>The story of a basketball career.</summary>
[NotBuiltYet]
public class BasketNeverendingEngine : BaseNeverendingEngine;
