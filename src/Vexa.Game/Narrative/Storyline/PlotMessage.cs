namespace Vexa.Game.Narrative;

/// <summary>A letter of the story, sent once: on its day, in the first season of its chapter that has room for it.</summary>
public sealed class PlotMessage
{
    /// <summary>Rises in the order in which the letters are played: by chapter, then by season, then by day.</summary>
    public int Id { get; init; } = -1;

    /// <summary>-1 when an event sends it, not a day.</summary>
    public int Chapter { get; init; } = -1;

    public int Day { get; init; } = -1;

    /// <summary>A rival's letters have none: they come from the coach of that club.</summary>
    public string Sender { get; init; } = "";

    public string Subject { get; init; } = "";
    public string Message { get; init; } = "";
    public bool OffersReward { get; init; }
}
