/*
 * Carries player ids, a single one wrapped as a list of one; a given list is kept, not copied.
 */
namespace Vexa.Desktop.Framework;

/// <summary>New players who join the team.</summary>
public sealed class PlayerArrivalArgs : INavigationArgs
{
    public PlayerArrivalArgs(string playerId) : this([playerId])
    {
    }

    public PlayerArrivalArgs(List<string> listPlayerIds) => ListPlayerIds = listPlayerIds;

    public List<string> ListPlayerIds { get; }
}
