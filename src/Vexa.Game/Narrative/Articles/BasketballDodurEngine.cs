namespace Vexa.Game.Narrative;

/// <summary>The articles of a basketball league.</summary>
[NotBuiltYet]
public class BasketballDodurEngine : BaseDodurEngine;
