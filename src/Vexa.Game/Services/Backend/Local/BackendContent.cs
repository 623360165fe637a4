namespace Vexa.Game.Services;

/// <summary>What the backend of this computer holds for all players.</summary>
public sealed class BackendContent
{
    /// <summary>Settings of the title by key. Those that change by the day come from <see cref="LocalTitleData"/>.</summary>
    public Dictionary<string, string> TitleData { get; init; } = [];

    public List<Item> ListItems { get; init; } = [];

    /// <summary>The kinds of items that are given away, one a week, over and over.</summary>
    public List<string> ListGifts { get; init; } = [];

    /// <summary>One a week, over and over.</summary>
    public List<Story> ListNews { get; init; } = [];

    /// <param name="Id">The kind's id.</param>
    /// <param name="Class">One of the classes that <see cref="BackendAccount"/> names.</param>
    /// <param name="Contents">What it gives; a player's item without contents brings anyone.</param>
    public sealed record Item(string Id, string Class, ItemContents? Contents = null);

    public sealed record Story(string Title, string Body);
}
