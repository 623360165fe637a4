namespace Vexa.Game.Baseball;

/// <summary>The feed of a baseball league.</summary>
[NotBuiltYet]
public class BaseballPersonaEngine : BasePersonaEngine;
