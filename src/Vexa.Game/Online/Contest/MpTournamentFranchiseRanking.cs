namespace Vexa.Game.Online;

/// <summary>How a franchise stands in the week's contest.</summary>
[SavedRecord]
public sealed class MpTournamentFranchiseRanking
{
    public int id;
    public int points;

    /// <summary>1 for the leader.</summary>
    public int ranking;

    /// <summary>The contests that it has won.</summary>
    public int wins;
}
