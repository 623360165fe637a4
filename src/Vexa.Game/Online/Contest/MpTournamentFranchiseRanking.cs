namespace Vexa.Game.Online;

/// <summary>How a franchise stands in the week's contest.</summary>
[SavedRecord]
public sealed class MpTournamentFranchiseRanking
{
    public int Id;
    public int Points;

    /// <summary>1 for the leader.</summary>
    public int Ranking;

    /// <summary>The contests that it has won.</summary>
    public int Wins;
}
