namespace Vexa.Game.Online;

/// <summary>The events that one plays alone, a week each, one after the other and over again.</summary>
public sealed class SoloEvents
{
    public List<Entry> ListEvents { get; init; } = [];

    /// <summary>Its texts are "live_solo_{Id}", "…_text" and "…_team".</summary>
    /// <param name="Id">Never given twice.</param>
    /// <param name="Color">Of the event and of the team that waits there.</param>
    /// <param name="Logo">That team's emblem.</param>
    /// <param name="Strength">From 1 to 99; an average league club wins half of its matches against 57.</param>
    public sealed record Entry(int Id, string Color, string Logo, int Strength)
    {
        public string? Guest { get; init; }

        /// <summary>Codes of rules.</summary>
        public int[] Modifiers { get; init; } = [];

        public LiveEventScoringConfig Scoring { get; init; } = new();

        public List<LiveEventRewardStep> Steps { get; init; } = [];
    }
}
