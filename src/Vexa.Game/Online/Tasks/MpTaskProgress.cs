namespace Vexa.Game.Online;

/// <summary>What a player has done of the week's tasks.</summary>
[SavedRecord]
[SavedName("MpVezoredUserData")]
public sealed class MpTaskProgress : MpApiResponse
{
    public int TotalScore { get; init; }

    /// <summary>His best game of each task, by its id.</summary>
    public int[] Scores { get; init; } = [];

    public int Energy { get; init; }
}
