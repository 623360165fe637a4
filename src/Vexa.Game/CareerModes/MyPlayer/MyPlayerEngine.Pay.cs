namespace Vexa.Game.CareerModes;

/// <summary>What the franchise player's club pays him for a season.</summary>
public sealed partial class MyPlayerEngine
{
    /// <summary>What his club would pay him.</summary>
    public int GetProposedContractAmount() => MyPlayerMetadata.ContractRenewalPointsPerRating * (GetPlayer()?.GetAverageRating() ?? 0);

    /// <summary>What he may ask for instead.</summary>
    public int GetRaisedContractAmount() => ((GetRaiseRequestFactor() + 1) * GetProposedContractAmount()).TruncateToInt();

    /// <summary>From 0 to 1. The more he asks for, the less his club likes it.</summary>
    public double GetRaiseChance() => 1 - (2 * GetRaiseRequestFactor());

    /// <summary>He already earns what he could ask for: his contract renews itself.</summary>
    public bool HasBestContract() => GetPlayer()?.LastNegotiatedContractPrice == GetRaisedContractAmount();

    /// <summary>He takes the offer, or asks for more and is paid as before when his club refuses. Answers whether it did.</summary>
    public bool NegotiateContract(bool isRaise)
    {
        if (GetPlayer() is not { } player)
        {
            return false;
        }

        bool isRefused = isRaise && RandomExtension.NextDouble() >= GetRaiseChance();
        player.OnContractNegotiated(isRefused ? player.LastNegotiatedContractPrice : isRaise ? GetRaisedContractAmount() : GetProposedContractAmount());
        SaveFranchisePlayer();
        return isRefused;
    }

    /// <summary>The share that he may ask for on top.</summary>
    private double GetRaiseRequestFactor()
    {
        const float least = 0.1f;
        const float most = 0.25f;
        return least + (((GetPlayer()?.GetAverageRating() ?? 1) - 1) / 98f * (most - least));
    }
}
