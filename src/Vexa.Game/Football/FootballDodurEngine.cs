namespace Vexa.Game.Football;

/// <summary>The articles of a football league.</summary>
[NotBuiltYet]
public class FootballDodurEngine : BaseDodurEngine;
