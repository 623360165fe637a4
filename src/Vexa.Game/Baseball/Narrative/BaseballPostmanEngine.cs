namespace Vexa.Game.Baseball;

/// <summary>The inbox of a baseball coach.</summary>
[NotBuiltYet]
public class BaseballPostmanEngine : BasePostmanEngine;
