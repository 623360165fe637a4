namespace Vexa.Game.Baseball;

/// <summary>What a reporter has heard after a game: PLAYER of TEAM speaks, about PLAYER2 or TEAM2 perhaps.</summary>
public sealed class BaseballInterviewSample
{
    public string Message { get; init; } = "";

    /// <summary>Otherwise the beaten team speaks.</summary>
    public bool FromWinner { get; init; }

    /// <summary>PLAYER2 plays with PLAYER, not against him.</summary>
    public bool FromTeammate { get; init; }

    /// <summary>PLAYER has started on the mound; otherwise he bats.</summary>
    public bool IsPitcher { get; init; }
}
