namespace Vexa.Desktop.Framework;

/// <summary>A team of the journey, or one of its players.</summary>
public sealed class JourneyArgs : INavigationArgs
{
    public JourneyArgs(string teamId, string? playerId = null) => (TeamId, PlayerId) = (teamId, playerId);

    public string TeamId { get; }

    public string? PlayerId { get; }
}
