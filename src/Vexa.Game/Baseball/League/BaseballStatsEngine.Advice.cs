/*
 * Grades parts of a club on a scale of three levels and names the weakest. The public level
 * methods fetch a figure and pass it to JudgeBatting, where low is bad, or JudgeEra, where high is
 * bad. GetAdviceType compares four of them; defence and platoon levels are only reported by their
 * own methods. BaseballDraftEngine uses the answer to choose between batter and pitcher.
 */
namespace Vexa.Game.Baseball;

/// <summary>Where a club is weak, as its advisers see it.</summary>
public static partial class BaseballStatsEngine
{
    /// <summary>
    /// The levels must rise with urgency, since GetAdviceType takes the highest number.
    /// </summary>
    public const int AdviceImportanceOptimization = 0;
    public const int AdviceImportanceLow = 1;
    public const int AdviceImportanceHigh = 2;
    public const int AdviceTypeBattingAverage = 0;
    public const int AdviceTypeEra = 1;
    public const int AdviceTypeOps = 2;
    public const int AdviceTypeCoaching = 3;
    public const int AdviceTypeBullpen = 4;

    /// <summary>
    /// Six are still accepted and the seventh raises the advice; switch hitters are not counted.
    /// </summary>
    private const int MostBattersOfOneHand = 6;

    /// <summary>
    /// A club with too few batters for a lineup is not judged on its average and gets the mildest
    /// level.
    /// </summary>
    public static int GetBattingTeamLevel(BaseballTeam team) => team.ListBatters.Count < BaseballTeam.BattingLineupCount
        ? AdviceImportanceOptimization
        : JudgeBatting(GetTeamCareerBattingAverageAverage(team), 0.24, 0.26);

    public static int GetOpsTeamLevel(BaseballTeam team) => JudgeBatting(GetLineupSeasonOps(team), 0.6, 0.7);

    /// <summary>
    /// A team defence of 49 is high, 55 is low and 60 needs no advice.
    /// </summary>
    public static int GetDefenseTeamLevel(BaseballTeam team) => JudgeBatting(team.TeamDefenseRating, 50, 60);

    public static int GetPitchingTeamLevel(BaseballTeam team) => JudgeEra(GetTeamSeasonEraAverage(team, true));

    public static int GetBullpenTeamLevel(BaseballTeam team) => JudgeEra(GetTeamSeasonBullpenEraAverage(team));

    /// <summary>Whether too many batters face the pitcher from his good side.</summary>
    public static int GetPlatoonAdviceLevel(BaseballTeam team, BaseballPitcher? pitcher) =>
        team.BattingLineup.Count(batter => batter.Hand == pitcher?.Hand && !batter.IsSwitchHitter) > MostBattersOfOneHand
            ? AdviceImportanceHigh
            : AdviceImportanceOptimization;

    /// <summary>The weakest part of the club, the first of equals; a weak batting average is worse than anything.</summary>
    public static int GetAdviceType(BaseballTeam team, bool doesCoaching)
    {
        (int Type, int Level)[] areas =
        [
            (AdviceTypeBattingAverage, GetBattingTeamLevel(team)),
            (AdviceTypeEra, GetPitchingTeamLevel(team)),
            (AdviceTypeBullpen, GetBullpenTeamLevel(team)),
            (AdviceTypeOps, GetOpsTeamLevel(team)),
        ];
        (int type, int level) = areas.MaxBy(area => area.Level);
        // With no weakness the four levels tie at 0 and the first area wins, so callers that pass
        // false get the batting average type even for a sound club.
        return doesCoaching && level == AdviceImportanceOptimization ? AdviceTypeCoaching : type;
    }

    /// <summary>
    /// The limits themselves belong to the better level: an average of exactly 0.24 against a weak
    /// limit of 0.24 is low, not high.
    /// </summary>
    private static int JudgeBatting(double value, double weak, double middling) =>
        value < weak ? AdviceImportanceHigh : value < middling ? AdviceImportanceLow : AdviceImportanceOptimization;

    /// <summary>
    /// Here the limits belong to the worse level: 4.6 is already high and 3.2 already low. The
    /// stricter arm must come first, or 5.0 would be judged low.
    /// </summary>
    private static int JudgeEra(double era) => era switch
    {
        >= 4.6 => AdviceImportanceHigh,
        >= 3.2 => AdviceImportanceLow,
        _ => AdviceImportanceOptimization,
    };
}
