namespace Vexa.Game.Football;

/// <summary>The inbox of a football coach: he gets the letters that every coach gets.</summary>
public sealed class FootballPostmanEngine : BasePostmanEngine;
