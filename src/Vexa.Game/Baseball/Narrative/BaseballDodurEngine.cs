namespace Vexa.Game.Baseball;

/// <summary>The articles of a baseball league.</summary>
[NotBuiltYet]
public class BaseballDodurEngine : BaseDodurEngine;
