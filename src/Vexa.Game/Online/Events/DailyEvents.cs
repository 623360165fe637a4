namespace Vexa.Game.Online;

/// <summary>The events of a day, one after the other and over again.</summary>
public sealed class DailyEvents
{
    public List<Entry> ListEvents { get; init; } = [];

    /// <summary>What a game brings besides the points for a win.</summary>
    public enum Counting
    {
        /// <summary>How far the winner is ahead.</summary>
        Margin,

        /// <summary>What the team scores above its usual.</summary>
        Points,

        /// <summary>What the other team stays below its usual.</summary>
        Defense,

        /// <summary>Points of the best scorer.</summary>
        Scorer,

        /// <summary>Rebounds of the best rebounder.</summary>
        Rebounder,

        /// <summary>Assists of the best passer.</summary>
        Passer,
    }

    /// <summary>Its texts are "live_day_{Id}", "…_text", and with two sides "…_left" and "…_right".</summary>
    /// <param name="Id">Never given twice.</param>
    /// <param name="Color">Of the train's walls.</param>
    /// <param name="TrimColor">Of its seats and curtains.</param>
    /// <param name="Country">What it passes.</param>
    public sealed record Entry(int Id, string Color, string TrimColor, string Country)
    {
        public Counting Counts { get; init; }

        public bool HasSides { get; init; }

        /// <summary>An event player who plays for everybody that day.</summary>
        public string? Guest { get; init; }

        /// <summary>Codes of rules.</summary>
        public int[] Modifiers { get; init; } = [];
    }
}
