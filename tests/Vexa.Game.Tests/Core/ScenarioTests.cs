namespace Vexa.Game.Tests.Core;

public sealed class ScenarioTests
{
    private static readonly VictoryCondition.VictoryConditionType[] AllTypes = Enum.GetValues<VictoryCondition.VictoryConditionType>();

    [Theory]
    [InlineData("CUPS_WON", 3, true)]
    [InlineData("CUPS_WON", 4, false)]
    [InlineData("COACH_TEAM_PLAYOFFS", 0, true)]
    [InlineData("OTHER_TEAM_PLAYOFFS", 0, true)]
    [InlineData("MVP", 0, true)]
    [InlineData("ALL_STAR", 1, true)]
    [InlineData("ALL_STAR", 2, false)]
    [InlineData("STADIUM_MONEY", 999, true)]
    [InlineData("STADIUM_MONEY", 1000, false)]
    [InlineData("KEEP_PLAYER", 99, true)]
    public void A_condition_is_measured_at_the_seasons_end(string type, int value, bool isSatisfied)
    {
        using TestWorld world = new();
        League league = new();
        VictoryCondition condition = new() { Type = Enum.Parse<VictoryCondition.VictoryConditionType>(type), ConditionIntValue = value, ConditionStringValue = "Portland" };

        Assert.Equal(isSatisfied, condition.IsConditionSatisfied(league.Season, league.Coached.id));
    }
}
