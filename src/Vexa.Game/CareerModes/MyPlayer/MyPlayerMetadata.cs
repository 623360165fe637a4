namespace Vexa.Game.CareerModes;

/// <summary>What the franchise player's mode is made of.</summary>
public sealed class MyPlayerMetadata
{
    /// <summary>Whom the player's story sets against him.</summary>
    public string RivalName { get; init; } = "";

    /// <summary>In percent.</summary>
    public int ProbabilityToGetFriendWinMessage { get; init; }

    public MyPlayerItems MyPlayerItems { get; init; } = new();
}
