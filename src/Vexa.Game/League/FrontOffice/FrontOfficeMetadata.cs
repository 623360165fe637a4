namespace Vexa.Game.League;

/// <summary>The assistants who are the same in every career.</summary>
public sealed class FrontOfficeMetadata
{
    /// <summary>The best there is; a reward.</summary>
    public Assistant LegendaryAssistant { get; init; } = new();

    /// <summary>Stands beside a new coach on his first day.</summary>
    public Assistant BasicAssistant { get; init; } = new();

    public sealed class Assistant
    {
        public string FirstName { get; init; } = "";
        public string Name { get; init; } = "";
        public string Bio { get; init; } = "";
        public string Avatar { get; init; } = "";
    }
}
