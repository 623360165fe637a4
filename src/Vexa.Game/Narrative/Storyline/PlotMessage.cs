namespace Vexa.Game.Narrative;

/// <summary>A letter of the story, sent once: on its day, in the first season of its chapter that has room for it.</summary>
public sealed class PlotMessage
{
    /// <summary>Rises in the order in which the letters are played: by chapter, then by season, then by day.</summary>
    public int id { get; init; } = -1;

    /// <summary>-1 when an event sends it, not a day.</summary>
    public int chapter { get; init; } = -1;

    public int day { get; init; } = -1;

    /// <summary>A rival's letters have none: they come from the coach of that club.</summary>
    public string sender { get; init; } = "";

    public string subject { get; init; } = "";
    public string message { get; init; } = "";
    public bool offersReward { get; init; }
}
