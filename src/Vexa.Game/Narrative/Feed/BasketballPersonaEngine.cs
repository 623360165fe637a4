namespace Vexa.Game.Narrative;

/// <summary>The feed of a basketball league.</summary>
[NotBuiltYet]
public class BasketballPersonaEngine : BasePersonaEngine;
