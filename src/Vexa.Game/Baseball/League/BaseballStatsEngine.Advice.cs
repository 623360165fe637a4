namespace Vexa.Game.Baseball;

/// <summary>Where a club is weak, as its advisers see it.</summary>
public static partial class BaseballStatsEngine
{
    public const int ADVICE_IMPORTANCE_OPTIMIZATION = 0;
    public const int ADVICE_IMPORTANCE_LOW = 1;
    public const int ADVICE_IMPORTANCE_HIGH = 2;
    public const int ADVICE_TYPE_AVG = 0;
    public const int ADVICE_TYPE_ERA = 1;
    public const int ADVICE_TYPE_OPS = 2;
    public const int ADVICE_TYPE_COACHING = 3;
    public const int ADVICE_TYPE_BULLPEN = 4;

    private const int MostBattersOfOneHand = 6;

    public static int GetBattingTeamLevel(BaseballTeam team) => team.ListBatters.Count < BaseballTeam.BATTING_LINEUP_COUNT
        ? ADVICE_IMPORTANCE_OPTIMIZATION
        : JudgeBatting(GetTeamCareerBattingAverageAverage(team), 0.24, 0.26);

    public static int GetOpsTeamLevel(BaseballTeam team) => JudgeBatting(GetLineupSeasonOps(team), 0.6, 0.7);

    public static int GetDefenseTeamLevel(BaseballTeam team) => JudgeBatting(team.TeamDefenseRating, 50, 60);

    public static int GetPitchingTeamLevel(BaseballTeam team) => JudgeEra(GetTeamSeasonEraAverage(team, true));

    public static int GetBullpenTeamLevel(BaseballTeam team) => JudgeEra(GetTeamSeasonBullpenEraAverage(team));

    /// <summary>Whether too many batters face the pitcher from his good side.</summary>
    public static int GetPlatoonAdviceLevel(BaseballTeam team, BaseballPitcher? pitcher) =>
        team.BattingLineup.Count(batter => batter.Hand == pitcher?.Hand && !batter.IsSwitchHitter) > MostBattersOfOneHand
            ? ADVICE_IMPORTANCE_HIGH
            : ADVICE_IMPORTANCE_OPTIMIZATION;

    /// <summary>The weakest part of the club, the first of equals; a weak batting average is worse than anything.</summary>
    public static int GetAdviceType(BaseballTeam team, bool doesCoaching)
    {
        (int Type, int Level)[] areas =
        [
            (ADVICE_TYPE_AVG, GetBattingTeamLevel(team)),
            (ADVICE_TYPE_ERA, GetPitchingTeamLevel(team)),
            (ADVICE_TYPE_BULLPEN, GetBullpenTeamLevel(team)),
            (ADVICE_TYPE_OPS, GetOpsTeamLevel(team)),
        ];
        (int type, int level) = areas.MaxBy(area => area.Level);
        return doesCoaching && level == ADVICE_IMPORTANCE_OPTIMIZATION ? ADVICE_TYPE_COACHING : type;
    }

    private static int JudgeBatting(double value, double weak, double middling) =>
        value < weak ? ADVICE_IMPORTANCE_HIGH : value < middling ? ADVICE_IMPORTANCE_LOW : ADVICE_IMPORTANCE_OPTIMIZATION;

    private static int JudgeEra(double era) => era switch
    {
        >= 4.6 => ADVICE_IMPORTANCE_HIGH,
        >= 3.2 => ADVICE_IMPORTANCE_LOW,
        _ => ADVICE_IMPORTANCE_OPTIMIZATION,
    };
}
