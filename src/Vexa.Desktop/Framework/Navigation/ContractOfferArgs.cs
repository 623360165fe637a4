namespace Vexa.Desktop.Framework;

/// <summary>A contract for a player, with the terms of an earlier offer when there was one.</summary>
public sealed class ContractOfferArgs : INavigationArgs
{
    public ContractOfferArgs(string teamId, string playerId, bool isFreeAgent) => (TeamId, PlayerId, IsFreeAgent) = (teamId, playerId, isFreeAgent);

    public string TeamId { get; }

    public string PlayerId { get; }

    public bool IsFreeAgent { get; }

    /// <summary>Whether money and years below replace the usual first offer.</summary>
    public bool HasProvidedOverrideValues { get; init; }

    public double Money { get; init; }

    public int Years { get; init; }
}
