namespace Vexa.Game.Football;

/// <summary>The story of a football coach.</summary>
[NotBuiltYet]
public class FootballNeverendingEngine : BaseNeverendingEngine;
