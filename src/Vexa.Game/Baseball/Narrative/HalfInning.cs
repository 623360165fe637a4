/*
 * Turns one spell at bat into runs and scores, and names what they changed.
 */
namespace Vexa.Game.Baseball;

/// <summary>One team's turn at bat, with its score before and after.</summary>
internal sealed record HalfInning(int Inning, bool IsHome, List<GameHit> Hits, int Before, int Opponent)
{
    /// <summary>
    /// Counted once, on construction; hits added to the list later don't raise it.
    /// </summary>
    public int Runs { get; } = Hits.Count(hit => hit.Result == GameHit.Run);

    public int After => Before + Runs;

    public InningKind Kind => GetKind(Before, After, Opponent);

    /// <summary>
    /// The first match wins. Against 2, going from 1 to 2 is Tie, 2 to 3 is Lead and 3 to 4 is
    /// More.
    /// </summary>
    public static InningKind GetKind(int before, int after, int opponent) =>
        before + opponent == 0 ? InningKind.Opening
        : after == opponent ? InningKind.Tie
        : before <= opponent && after > opponent ? InningKind.Lead
        : InningKind.More;
}
