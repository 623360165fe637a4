/*
 * Checks what a career summary says after the playoffs: how the career ended, its score, the
 * team's place, the payroll bonus and the achievements earned. End builds the common starting
 * point, a league whose final has been decided by hand. The tests then set the coach's seasons or
 * titles and compare SeasonSummary.Of with what they expect, or with what the season really pays
 * out or stores.
 */
using Ending = Vexa.Game.Basketball.SeasonSummary.Ending;

namespace Vexa.Game.Tests.Basketball;

public class SeasonSummaryTests
{
    private const string Cups = "CUPS";
    private const string Tour = "TOUR";

    /// <summary>
    /// With a limit of 3 seasons, a scenario without victory conditions is simply over in the
    /// third. One with conditions is won as soon as they are met, even in season 1, and lost if
    /// time runs out first. Without MaxSeasons it still goes on after 9.
    /// </summary>
    public static TheoryData<string, SeasonConfig, int, bool, Ending> Endings => new()
    {
        { "an ordinary career goes on", new SeasonConfig(), 40, false, Ending.None },
        { "time is up", new SeasonConfig { IsTimeLimited = true, ScenarioId = Tour, MaxSeasons = 3 }, 3, false, Ending.ScenarioOver },
        { "time is left", new SeasonConfig { IsTimeLimited = true, ScenarioId = Tour, MaxSeasons = 3 }, 2, false, Ending.None },
        { "won early", new SeasonConfig { IsTimeLimited = true, ScenarioId = Cups, MaxSeasons = 3 }, 1, true, Ending.ScenarioWon },
        { "not won in time", new SeasonConfig { IsTimeLimited = true, ScenarioId = Cups, MaxSeasons = 3 }, 3, false, Ending.ScenarioLost },
        { "not won, without a limit", new SeasonConfig { IsTimeLimited = true, ScenarioId = Cups }, 9, false, Ending.None },
        { "speedrun", new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.Speedrun }, 20, true, Ending.SpeedrunOver },
    };

    [Theory]
    [MemberData(nameof(Endings))]
    public void A_career_ends_when_its_rules_say_so(string name, SeasonConfig config, int seasons, bool isChampion, Ending expected)
    {
        using TestWorld world = new();
        // Tour has no victory conditions; the condition of Cups is met by the single title in the
        // "won early" row.
        GameAssets.Replace(new ScenarioMetadatas
        {
            ListScenarios =
            [
                new Scenario { Id = Tour },
                new Scenario { Id = Cups, HasVictoryConditions = true, ListVictoryConditions = [new VictoryCondition { ConditionIntValue = 1 }] },
            ],
        });
        BasketballSeason season = End(config, isChampion);
        PlayerProfile coach = DataContainer.Instance.GetPlayer()!;
        // The count can only be raised here, so a row must not ask for fewer seasons than a new
        // profile starts with.
        while (coach.SeasonsCount < seasons)
        {
            coach.IncreaseSeasonsCount();
        }

        // The name stands on both sides only so that a failure shows which row it was.
        Assert.Equal((name, expected), (name, SeasonSummary.Of(season, coach).End));
    }

    [Theory]
    [InlineData(SeasonConfig.SpecialGameMode.Speedrun, Ending.SpeedrunOver)]
    [InlineData(SeasonConfig.SpecialGameMode.None, Ending.ScenarioLost)]
    public void What_was_told_at_the_end_of_a_career_stays_so(SeasonConfig.SpecialGameMode mode, Ending expected)
    {
        using TestWorld world = new();
        // The final score is read from this save's entry at the end, where Single expects exactly
        // one.
        DataContainer.Instance.AddNewSave();
        GameAssets.Replace(new ScenarioMetadatas
        {
            ListScenarios = [new Scenario { Id = Cups, HasVictoryConditions = true, ListVictoryConditions = [new VictoryCondition { ConditionIntValue = 1 }] }],
        });
        BasketballSeason season = End(new SeasonConfig { SpecialSelectedGameMode = mode, IsTimeLimited = true, ScenarioId = Cups, MaxSeasons = 3 }, isChampion: false);
        DataContainer.Instance.GetPlayer()!.SeasonsCount = 20;
        SeasonSummary told = SeasonSummary.Of(season, DataContainer.Instance.GetPlayer()!);

        // The summary has been told by now. All-stars, a title and a new champion would improve it
        // if it were worked out again, so an equal ending and score after the restart show that
        // the first telling was kept.
        season.ListTeams[0].ListPlayers.ForEach(player => player.BecomesAllStar());
        season.ListTeams[0].AddAwardTitle(SportsTeam.AwardLeagueChampion);
        season.ClosePlayoffs(season.ListTeams[0].Id);
        BasketballDataContainer.Instance.SaveSeason(season, true);
        SaveManager.WriteWaiting();
        DataContainer.Instance.RestartGame();

        SeasonSummary later = SeasonSummary.Of(BasketballDataContainer.Instance.GetSeason()!, DataContainer.Instance.GetPlayer()!);
        Assert.Equal((expected, told.CareerScore), (later.End, later.CareerScore));
        // Only the speedrun leaves its score with the save; the lost scenario leaves 0.
        Assert.Equal(mode == SeasonConfig.SpecialGameMode.Speedrun ? told.CareerScore : 0, DataContainer.Instance.GetListGameSaves()!.Single().FinalScore);
    }

    [Fact]
    public void The_payroll_bonus_is_what_the_team_will_get()
    {
        // A title brings 1.5, also to a team that has won before, but in hard mode an earlier
        // title reduces the bonus to 0.
        foreach ((bool hasEarlierTitle, bool isHard, double expected) in new[] { (false, false, 1.5), (true, false, 1.5), (true, true, 0) })
        {
            using TestWorld world = new();
            BasketballSeason season = End(new SeasonConfig { IsHardMode = isHard }, isChampion: true);
            BasketballTeam team = season.ListTeams[0];
            if (hasEarlierTitle)
            {
                team.AddAwardTitle(SportsTeam.AwardLeagueChampion);
            }

            // The summary is taken before the titles are given, so it is a forecast; the change in
            // team money shows what Give really paid.
            SeasonSummary summary = SeasonSummary.Of(season, DataContainer.Instance.GetPlayer()!);
            double before = team.TeamMoney;
            SeasonTitles.Give(season, team);

            Assert.Equal((1, expected, expected), (summary.Place, summary.PayrollBonus, team.TeamMoney - before));
        }
    }

    [Fact]
    public void Who_lost_before_the_final_is_placed_as_in_his_conference()
    {
        using TestWorld world = new();
        BasketballSeason season = End(new SeasonConfig { Is16TeamsLeague = true }, isChampion: true);

        // A fresh profile per team lets the summary be read as if its coach were asking.
        int[] places = [.. season.ListTeams.Select(team => SeasonSummary.Of(season, new PlayerProfile { TeamId = team.Id }).Place)];

        Assert.Equal([1, 2], places[..2]);
        // Teams of the two conferences alternate in the list, so the index within a pair serves as
        // the conference. The 14 teams that missed the final form two groups of 7, and no place
        // may occur twice in a group.
        Assert.All(places[2..].Chunk(2).SelectMany(pair => pair.Select((place, conference) => (conference, place))).GroupBy(team => team.conference),
            conference => Assert.Equal(7, conference.Select(team => team.place).Distinct().Count()));
    }

    /// <summary>The coach's team plays the final.</summary>
    [Fact]
    public void Each_title_unlocks_the_next_achievement_that_it_is_enough_for()
    {
        using TestWorld world = new();
        BasketballSeason season = End(new SeasonConfig(), isChampion: true);
        DataContainer container = DataContainer.Instance;
        PlayerProfile player = container.GetPlayer()!;

        // What the club won before he came is not his.
        season.ListTeams[0].AddAwardTitle(SportsTeam.AwardLeagueChampion);
        for (int title = 1; title <= 4; title++)
        {
            player.IncreaseSeasonsCount();
            // Claim comes before the season is added to the history. In round 2 the history holds
            // one earlier title and the summary brings the present one, which together unlock
            // "titles_2".
            SeasonHonours.Claim(season, season.ListTeams[0], SeasonSummary.Of(season, player));
            // There are three title achievements, so the fourth title adds nothing.
            Assert.Equal(Math.Min(title, 3), AchievementsEngine.GetInstance().GetListUnlockedAchievements().Count);
            container.SaveSeasonHistory<BasketHistory>([.. container.GetSeasonHistory<BasketHistory>(), new(title, season.ListTeams[0].Id, true, 50, 32)]);
        }

        Assert.Equal(["titles_1", "titles_2", "titles_3"], AchievementsEngine.GetInstance().GetListUnlockedAchievements());
    }

    /// <summary>
    /// Founds a league and decides its final without playing it: the first two teams are entered as
    /// finalists, and four playoff wins go to the coach's team or to its opponent before Finish
    /// closes the playoffs. It relies on ListTeamsStats having the order of ListTeams.
    /// </summary>
    private static BasketballSeason End(SeasonConfig config, bool isChampion)
    {
        BasketballSeason season = SmallLeague.Found(config);
        Playoffs.Start(season);
        season.ListPlayoffsFinaleTeamIds.AddRange([season.ListTeams[0].Id, season.ListTeams[1].Id]);
        season.ListTeamsStats[isChampion ? 0 : 1].PlayoffsWins = 4;
        Playoffs.Finish(season);
        return season;
    }
}
