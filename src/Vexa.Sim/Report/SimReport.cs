namespace Vexa.Sim;

/// <summary>Everything that happened in a simulated career.</summary>
public sealed record SimReport(ulong Seed)
{
    public List<SeasonReport> Seasons { get; } = [];

    /// <summary>In the order in which they were written.</summary>
    public List<TextReport> Texts { get; set; } = [];
}

/// <summary>A day of the career: those of summer and the preseason are counted from 0, like the season's.</summary>
public readonly record struct Moment(int Year, string Phase, int Day);

/// <summary>Something that the coach could read, with the tags that the window shows as line breaks, bold words and links.</summary>
/// <param name="When">The day that was being played.</param>
/// <param name="Kind">Where it stands: inbox, news, feed, article or, for the coach's own games, game.</param>
/// <param name="Tag">What a message or the article behind it is about.</param>
/// <param name="Author">Who writes.</param>
/// <param name="Title">The subject; posts have none.</param>
/// <param name="Text">What is written.</param>
public sealed record TextReport(Moment When, string Kind, string? Tag, string Author, string Title, string Text);
