namespace Vexa.Sim;

/// <summary>Everything that happened in a simulated career.</summary>
public sealed record SimReport(ulong Seed)
{
    public List<SeasonReport> Seasons { get; } = [];

    public List<TextReport> Texts { get; } = [];
}

/// <summary>A text that reached the inbox, the feed or the articles.</summary>
public sealed record TextReport(int Day, string Kind, string Title, string Text);
