/*
 * Replays a finished game from its two logs, half inning by half inning, to classify it and
 * collect the turns that mattered. The constructor carries the running scores and hands each half
 * to Follow, which updates the lead, the changes and the tie flag. Kind is settled only after the
 * last half, so the halves must be followed in playing order.
 */
namespace Vexa.Game.Baseball;

/// <summary>Finds in the logs of a game what kind of game it was, and in which innings it was decided.</summary>
internal sealed class BaseballGameCourse
{
    private const int RunsOfBigInning = 5;
    private const int LateInning = 8;
    private const int RegularInnings = 9;
    private const int ChangesOfWildGame = 3;
    private const int ClearMargin = 3;

    private readonly List<HalfInning> decisiveInnings = [];
    private int leadChanges;
    private bool hasLateChange;
    private bool hasBeenTied;
    /// <summary>
    /// Null until somebody leads; during a tie it still names the last leader.
    /// </summary>
    private bool? isHomeAhead;

    public BaseballGameCourse(BaseballGameScore game)
    {
        int home = 0;
        int visitor = 0;
        foreach (int inning in game.VisitorHitResults.Keys.Order())
        {
            visitor = Follow(new HalfInning(inning, false, game.VisitorHitResults[inning], visitor, home));
            // The home team may have no entry for an inning; its score then stands.
            home = game.HomeHitResults.TryGetValue(inning, out List<GameHit>? hits) ? Follow(new HalfInning(inning, true, hits, home, visitor)) : home;
        }

        int margin = Math.Abs(home - visitor);
        // 8-4 is clear, since 4 reaches the loser's runs, but 10-6 is not.
        bool isClear = margin >= Math.Max(ClearMargin, Math.Min(home, visitor));
        // The first match wins, so a game with a late change that runs past nine innings counts as
        // extra innings.
        Kind = game.VisitorHitResults.Count > RegularInnings ? GameKind.ExtraInning
            : hasLateChange ? GameKind.Rally
            : leadChanges >= ChangesOfWildGame ? GameKind.BackForth
            : margin == 1 ? GameKind.Close
            : leadChanges == 0 && !hasBeenTied && isClear ? GameKind.Dominant
            : GameKind.Generic;
    }

    public GameKind Kind { get; }

    /// <summary>In which somebody scored first, caught up, took the lead or ran away.</summary>
    public IReadOnlyList<HalfInning> DecisiveInnings => decisiveInnings;

    private int Follow(HalfInning half)
    {
        bool? wasHomeAhead = isHomeAhead;
        // A team that is caught and leads again has not changed the lead. When the visitors bat
        // and are behind, false == false makes the home team the leader.
        isHomeAhead = half.After == half.Opponent ? isHomeAhead : half.After > half.Opponent == half.IsHome;
        bool isChange = wasHomeAhead is not null && isHomeAhead != wasHomeAhead;
        leadChanges += isChange ? 1 : 0;
        hasLateChange |= isChange && half.Inning >= LateInning;
        hasBeenTied |= half.Runs > 0 && half.Kind == InningKind.Tie;
        // Adding to a lead counts only from five runs on.
        if (half.Runs > 0 && (half.Kind != InningKind.More || half.Runs >= RunsOfBigInning))
        {
            decisiveInnings.Add(half);
        }

        return half.After;
    }
}
