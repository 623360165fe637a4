namespace Vexa.Game.LifeSim;

/// <summary>Something that happens to a player and moves him.</summary>
/// <param name="Type">What it is.</param>
/// <param name="TeamId">The other team, after a game.</param>
/// <param name="Partner">The other person, when it is about the two of them.</param>
public sealed record NpcDeed(NpcDeed.DeedType Type, string? TeamId = null, Npc? Partner = null)
{
    public enum DeedType
    {
        Win = 0,
        Loss = 1,
        Scoring = 2,
        ScoringAgainst = 3,
        Humiliation = 4,
        ContractSuccess = 5,
        ContractFailure = 6,
        Awards = 7,
        AwardsToSomeoneElse = 8,
        CupWon = 9,
        BreakUp = 10,
        Divorce = 11,
        Wedding = 12,
        Dating = 13,
        Congratulate = 14,
        Criticize = 15,
    }
}
