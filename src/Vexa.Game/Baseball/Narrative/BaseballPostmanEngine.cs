namespace Vexa.Game.Baseball;

/// <summary>The inbox of a baseball coach: he gets the letters that every coach gets.</summary>
public sealed class BaseballPostmanEngine : BasePostmanEngine;
