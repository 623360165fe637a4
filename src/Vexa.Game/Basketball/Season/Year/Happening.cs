namespace Vexa.Game.Basketball;

/// <summary>Something between two games that waits for the coach's answer.</summary>
public abstract record Happening
{
    /// <summary>A short story with a few ways out.</summary>
    public sealed record Event(RandomEvent Story) : Happening;

    /// <summary>A reporter has questions about the last game. The coach may refuse.</summary>
    public sealed record Interview : Happening;
}
