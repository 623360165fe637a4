/*
 * Describes one goal and measures a player against it: Suits checks his kind, then Count reads the
 * figure for the goal's type. A pairing that does not fit, such as HR with a pitcher, counts 0,
 * while MVP takes either kind and counts matching titles.
 */
namespace Vexa.Game.Baseball;

/// <summary>A goal for the coach's favourite baseball player.</summary>
public class BaseballPlayerGoalMetadata : PlayerGoalMetadata
{
    public GoalType Type { get; init; }

    /// <summary>For pitchers otherwise.</summary>
    public bool IsForBatters { get; init; } = true;

    public enum GoalType
    {
        HR = 0,
        HITS = 1,
        MVP = 2,
        STEALS = 3,
        K = 4,
        INNINGS = 5,
        WINS = 6,
    }

    /// <summary>
    /// The type test binds tighter than the comparison: a pitcher gives false, which suits the goal
    /// when IsForBatters is false too.
    /// </summary>
    public override bool Suits(SportsPlayer player) => player is BaseballBatter == IsForBatters;

    /// <summary>How far he has come this season.</summary>
    public int Count(BaseballPlayer player) => (Type, player) switch
    {
        (GoalType.HR, BaseballBatter batter) => batter.SeasonHomeruns,
        (GoalType.HITS, BaseballBatter batter) => batter.SeasonHits,
        (GoalType.STEALS, BaseballBatter batter) => batter.SeasonSteals,
        (GoalType.K, BaseballPitcher pitcher) => pitcher.SeasonStrikeouts,
        (GoalType.INNINGS, BaseballPitcher pitcher) => pitcher.SeasonInningsPlayed.TruncateToInt(),
        (GoalType.WINS, BaseballPitcher pitcher) => pitcher.SeasonWins,
        (GoalType.MVP, _) => player.ListTitles.Count(title => title == BaseballPlayer.TitleMvp),
        _ => 0,
    };
}
