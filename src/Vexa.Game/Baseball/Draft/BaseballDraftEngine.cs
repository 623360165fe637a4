/*
 * Chooses a club's next pick from a draft class. The best batter and the best pitcher are found by
 * the club's own strategy numbers, then the advice from BaseballStatsEngine decides which of the
 * two is wanted. The sorters yield plain scores that are compared only within one strategy and one
 * kind of player.
 */
namespace Vexa.Game.Baseball;

/// <summary>How baseball clubs draft: a batter, unless they lack pitchers, and each looks for something else in him.</summary>
public sealed class BaseballDraftEngine : CommonDraftEngine
{
    /// <summary>
    /// Both casts throw when a class or team of another sport is passed in.
    /// </summary>
    public override SportsPlayer? ChoosePlayerToDraft(DraftClass draftClass, SportsTeam team) =>
        ChoosePlayerToDraft((BaseballDraftClass)draftClass, (BaseballTeam)team);

    public static BaseballPlayer? ChoosePlayerToDraft(BaseballDraftClass draftClass, BaseballTeam team)
    {
        // Passing false rules out the coaching advice. A club without any weakness is reported as
        // weak in batting average, so it looks for a batter.
        bool needsPitchers = BaseballStatsEngine.GetAdviceType(team, false) is BaseballStatsEngine.AdviceTypeEra or BaseballStatsEngine.AdviceTypeBullpen;
        BaseballPlayer? batter = draftClass.ListBatters.MaxBy(prospect => GetBattersStrategySorter(prospect, team.DraftBattersStrategy));
        BaseballPlayer? pitcher = draftClass.ListPitchers.MaxBy(prospect => GetPitchersStrategySorter(prospect, team.DraftPitchersStrategy));
        // MaxBy gives null for an empty list, so the other kind steps in; the result is null only
        // when both lists are empty.
        return needsPitchers ? pitcher ?? batter : batter ?? pitcher;
    }

    /// <summary>
    /// OPS is scaled to sit beside the ratings: 0.745 becomes 74, and with potential 10 the default
    /// scores 94. Numbers outside 0 to 3 take that default.
    /// </summary>
    public static int GetBattersStrategySorter(BaseballBatter batter, int strategy) => strategy switch
    {
        0 => (2.5 * BaseballRatingHelper.GetHittingRating(batter)).TruncateToInt() + BaseballRatingHelper.GetPowerRating(batter),
        1 => BaseballRatingHelper.GetPowerRating(batter),
        2 => (100 * batter.CareerLine.Ops).TruncateToInt() + BaseballRatingHelper.GetDefenseRating(batter),
        3 => BaseballRatingHelper.GetDefenseRating(batter),
        _ => (100 * batter.CareerLine.Ops).TruncateToInt() + 2 * batter.Potential,
    };

    /// <summary>
    /// Strategy numbers follow their own meaning here, apart from the batters'; those outside 0 to
    /// 3 weigh potential twice.
    /// </summary>
    public static int GetPitchersStrategySorter(BaseballPitcher pitcher, int strategy) => strategy switch
    {
        0 => BaseballRatingHelper.GetEraRating(pitcher),
        1 => BaseballRatingHelper.GetEraRating(pitcher) + BaseballRatingHelper.GetCommandRating(pitcher) + BaseballRatingHelper.GetStrikeoutsRating(pitcher),
        2 => BaseballRatingHelper.GetEraRating(pitcher) + BaseballRatingHelper.GetDefenseRating(pitcher),
        3 => BaseballRatingHelper.GetDraftRating(pitcher),
        _ => BaseballRatingHelper.GetEraRating(pitcher) + 2 * pitcher.Potential,
    };
}
