namespace Vexa.Game.Core;

/// <summary>One thing that the coach's team has to have reached at a season's end for the scenario to be won.</summary>
public sealed class VictoryCondition
{
    public enum VictoryConditionType
    {
        CUPS_WON = 0,
        COACH_TEAM_PLAYOFFS = 1,
        OTHER_TEAM_PLAYOFFS = 2,

        /// <summary>Always holds.</summary>
        KEEP_PLAYER = 3,

        MVP = 4,
        ALL_STAR = 5,
        STADIUM_MONEY = 6,
    }

    public VictoryConditionType Type { get; init; }

    /// <summary>What has to be reached, where the type counts something.</summary>
    public int ConditionIntValue { get; init; }

    /// <summary>The city of <see cref="VictoryConditionType.OTHER_TEAM_PLAYOFFS"/>.</summary>
    public string ConditionStringValue { get; init; } = "";

    public string OtherCityThatMustReachedPlayoffs { get; init; } = "";

    public bool IsConditionSatisfied(Season season, string coachTeamId)
    {
        SportsTeam? team = season.GetTeamById<SportsTeam>(coachTeamId);
        return Type switch
        {
            VictoryConditionType.CUPS_WON => (team is null ? 0 : SeasonTitles.Count(team)) >= ConditionIntValue,
            VictoryConditionType.COACH_TEAM_PLAYOFFS => season.ListPlayoffsTeamIds.Contains(coachTeamId),
            VictoryConditionType.OTHER_TEAM_PLAYOFFS =>
                season.ListPlayoffsTeamIds.Exists(id => season.GetTeamById<SportsTeam>(id)?.City == ConditionStringValue),
            VictoryConditionType.MVP => team?.Players.Any(season.IsMvp) == true,
            VictoryConditionType.ALL_STAR => CountAllStars(team) >= ConditionIntValue,
            VictoryConditionType.STADIUM_MONEY =>
                StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(coachTeamId).Money.TruncateToInt() >= ConditionIntValue,
            _ => true,
        };
    }

    private static int CountAllStars(SportsTeam? team) =>
        team?.Players.Count(player => player.PlayerLevel == SportsPlayer.PlayerLevelAllStar) ?? 0;
}
