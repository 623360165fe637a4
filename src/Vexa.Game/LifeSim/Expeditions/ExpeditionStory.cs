namespace Vexa.Game.LifeSim;

/// <summary>Something that happens on a journey, and what the coach can tell his people to do.</summary>
public sealed class ExpeditionStory
{
    public string Id { get; init; } = "";
    public string Title { get; init; } = "";
    public StoryType Type { get; init; }
    public Expedition.ExpeditionTheme Theme { get; init; }
    public string Text { get; init; } = "";
    public List<ExpeditionChoice> ListChoices { get; init; } = [];

    /// <summary>What somebody of the crew posts about it.</summary>
    public List<string> ListPersonaMessages { get; init; } = [];

    [SavedRecord]
    public enum StoryType
    {
        Generic = 0,
        Artifact = 1,
        CharacterStory = 2,
        GameStory = 3,
    }
}
