/*
 * Identifies a player by team and player id, with flags that are false unless set. Three of them
 * come through the constructor as neighbouring bools, where order matters; IsWorldCup and
 * IsHighSchool need an object initializer.
 */
namespace Vexa.Desktop.Framework;

/// <summary>A player's card and the pages behind it.</summary>
public sealed class PlayerDetailsArgs : INavigationArgs
{
    public PlayerDetailsArgs(string teamId, string playerId, bool isFreeAgents = false, bool isMinorTeam = false, bool isHof = false) =>
        (TeamId, PlayerId, IsFreeAgents, IsMinorTeam, IsHof) = (teamId, playerId, isFreeAgents, isMinorTeam, isHof);

    public string TeamId { get; }

    public string PlayerId { get; }

    public bool IsFreeAgents { get; }

    public bool IsMinorTeam { get; }

    public bool IsHof { get; }

    public bool IsWorldCup { get; init; }

    public bool IsHighSchool { get; init; }
}
