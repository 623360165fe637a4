namespace Vexa.Game.Football;

/// <summary>The feed of a football league.</summary>
[NotBuiltYet]
public class FootballPersonaEngine : BasePersonaEngine;
