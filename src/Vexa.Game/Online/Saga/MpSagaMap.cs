namespace Vexa.Game.Online;

/// <summary>One map of the road trip: a club waits at each stop.</summary>
public sealed class MpSagaMap
{
    /// <summary>Its place in the list of maps.</summary>
    public int Id { get; init; }

    /// <summary>The key of its name.</summary>
    public string Name { get; init; } = "";

    /// <summary>The key of what is said about it.</summary>
    public string Description { get; init; } = "";

    /// <summary>The colour of the land.</summary>
    public string MainColor { get; init; } = "";

    /// <summary>The colour of the water.</summary>
    public string BackgroundColor { get; init; } = "";

    /// <summary>Tokens for a won series.</summary>
    public int LevelReward { get; init; } = 100;

    /// <summary>Tokens for the series that finishes the map.</summary>
    public int BossReward { get; init; } = 600;

    public List<MpSagaMapLevel> ListLevels { get; init; } = [];

    public int MostStars => ListLevels.Count * SagaProgression.MostStars;

    /// <summary>Once the map before it was finished.</summary>
    public bool IsUnlocked(GlobalPlayerProfile profile) => profile.SagaProgression.CurrentSagaMapProgression >= Id;

    public bool IsLast(MpSagaMapLevel level) => level.Id == ListLevels.Count - 1;
}
