namespace Vexa.Game.Narrative;

/// <summary>What a player says when the coach asks him during a game how he feels.</summary>
public sealed class PersonaTimeoutMessage
{
    public const int Rested = 0;
    public const int Tired = 1;
    public const int Exhausted = 2;

    public const int GoodMorale = -1;
    public const int LowMorale = 1;

    public string Message { get; init; } = "";
    public int EnergyLevel { get; init; }
    public int MoraleLevel { get; init; }
}
