/*
 * Checks how a finished season is judged against a scenario's condition, and how difficulty that
 * adapts gives way once the playoffs open. The condition tests build a small season by hand, with
 * teams, awards, a star and stadium money, and ask a VictoryCondition for its verdict. The
 * difficulty test changes one season step by step and reads the rules from a freshly prepared
 * match after each step. Each test creates its TestWorld first, because the containers and engines
 * are reached through shared instances.
 */
namespace Vexa.Game.Tests.Core;

public sealed class ScenarioTests
{
    /// <summary>
    /// The values sit on both sides of a limit where there is one. Two titles on the team's record
    /// and the playoffs closed in its favour make three cups, so 3 passes and 4 fails; the single
    /// star does the same for 1 and 2.
    /// </summary>
    [Theory]
    [InlineData("CUPS_WON", 3, true)]
    [InlineData("CUPS_WON", 4, false)]
    [InlineData("COACH_TEAM_PLAYOFFS", 0, false)]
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
        BasketballTeam coached = new("Seattle", "Breakers", "#0A8F8F");
        BasketballTeam brother = new("Portland", "Ironwoods", "#8E2B3E");
        BasketballPlayer star = BasketballPlayer.GeneratePlayer("Star", 1, SportsPlayer.PlayerLevelAllStar, 0);
        star.AddTitle(BasketballPlayer.TitleMvp);
        coached.AddNewPlayer(star);
        coached.AddAwardTitle(SportsTeam.AwardLeagueChampion);
        coached.AddAwardTitle(SportsTeam.AwardLeagueChampion);
        BasketballSeason season = new() { MvpPlayerId = star.Id };
        season.ClosePlayoffs(coached.Id);
        season.AddNewTeam(coached);
        season.AddNewTeam(brother);
        // Only the brother team is listed for the playoffs, so the coached team's condition fails
        // while the one naming "Portland", his city, holds.
        season.ListPlayoffsTeamIds.Add(brother.Id);
        BasketballDataContainer.Instance.SaveSeason(season, false);
        Stadium stadium = new(coached.Id, "Seattle Stadium");
        // Adding the difference brings the balance to 999.9 whatever a new stadium starts with.
        // That is enough for 999 but must not be rounded up to 1000.
        stadium.AddMoney(999.9 - stadium.Money, false);
        StadiumEngine.GetInstance().StadiumContainer.ImportListStadiums([stadium]);
        VictoryCondition condition = new()
        {
            Type = Enum.Parse<VictoryCondition.VictoryConditionType>(type),
            ConditionIntValue = value,
            ConditionStringValue = "Portland",
        };

        Assert.Equal(isSatisfied, condition.IsConditionSatisfied(season, coached.Id));
    }

    /// <summary>
    /// The veteran still carries the MVP title, but the season names another player, and the
    /// season's own id has to decide.
    /// </summary>
    [Fact]
    public void The_MVP_of_an_earlier_year_wins_no_scenario()
    {
        using TestWorld world = new();
        BasketballTeam coached = new("Seattle", "Breakers", "#0A8F8F");
        BasketballPlayer veteran = BasketballPlayer.GeneratePlayer("Veteran", 1, SportsPlayer.PlayerLevelAllStar, 0);
        veteran.AddTitle(BasketballPlayer.TitleMvp);
        coached.AddNewPlayer(veteran);
        BasketballSeason season = new() { MvpPlayerId = "somebody else" };
        season.AddNewTeam(coached);

        Assert.False(new VictoryCondition { Type = VictoryCondition.VictoryConditionType.MVP }.IsConditionSatisfied(season, coached.Id));
    }

    [Fact]
    public void A_league_that_adapts_leaves_the_playoffs_to_the_better_team()
    {
        using TestWorld world = new();
        BasketballTeam coached = new("Seattle", "Breakers", "#0A8F8F");
        BasketballSeason season = new() { DdaLevel = 10 };
        season.AddNewTeam(coached);
        season.GetSeasonConfig().IsDynamicDifficultyOn = true;
        season.ChangeToExtremeDifficulty();
        Assert.Equal((10, true, false), Open());

        // Whoever lets it follow his streak again is rid of what his record had brought.
        AiDirector.OnSeasonDayEnded(season, coached.Id);
        Assert.Equal((10, false, false), Open());

        // Extreme mode is switched on again so that the playoffs have something to clear: the
        // level falls from 10 to 0 and easy mode takes over.
        season.ChangeToExtremeDifficulty();
        season.OpenPlayoffs();
        Assert.Equal((0, false, true), Open());

        (int Level, bool IsExtreme, bool IsEasy) Open()
        {
            // A new match for each reading keeps rules set by an earlier call from showing up in
            // the next result.
            BasketballGame match = new(coached, new BasketballTeam("Portland", "Ironwoods", "#8E2B3E"), false, false);
            TodaysMatch.SetRules(season, match, isStreetGame: false);
            return (match.GameConfig.DDaLevel, match.IsExtremeMode, match.IsEasyMode);
        }
    }
}
