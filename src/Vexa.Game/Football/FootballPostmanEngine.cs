namespace Vexa.Game.Football;

/// <summary>The inbox of a football coach.</summary>
[NotBuiltYet]
public class FootballPostmanEngine : BasePostmanEngine;
