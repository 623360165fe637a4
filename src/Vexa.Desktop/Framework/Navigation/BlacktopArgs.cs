/*
 * Carries a street team by number or as an object; given only the object, TeamId stays 1, not 0.
 */
namespace Vexa.Desktop.Framework;

/// <summary>A match of the street teams.</summary>
public sealed class BlacktopArgs : INavigationArgs
{
    public BlacktopArgs(int teamId) => TeamId = teamId;

    public BlacktopArgs(BasketballTeam mpTeam) => MpTeam = mpTeam;

    public int TeamId { get; } = 1;

    public BasketballTeam? MpTeam { get; }

    public bool ForceMpMode { get; init; }
}
