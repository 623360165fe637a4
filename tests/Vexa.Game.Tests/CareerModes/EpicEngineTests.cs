/*
 * Tests the skills, abilities, season goals and tiers that EpicEngine adds to a career. Skill
 * points belong to the team, while what its players have learnt is kept in the engine's
 * progression under their ids. Tests of the effect on the court use PlayToday, which plays today's
 * match many times and returns the summed margin. The others buy skills or abilities, start a new
 * season or restart the game, and then compare points, goals and bonuses.
 */
namespace Vexa.Game.Tests.CareerModes;

public sealed class EpicEngineTests
{
    /// <summary>
    /// One match is mostly luck; the margin summed over this many shows a difference in strength.
    /// </summary>
    private const int Matches = 60;

    private static EpicEngine Engine => EpicEngine.GetInstance();

    [Fact]
    public async Task Skills_that_the_coach_buys_win_his_matches_also_after_a_restart()
    {
        using TestWorld world = new();
        BasketballSeason season = await SampleCareer.Found(new SeasonConfig { Is16TeamsLeague = true, AreSkillsForcedEnabled = true });
        int before = PlayToday(season);
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        // More than all the skills cost, so a purchase can only fail for another reason than the
        // price.
        team.AddSkillPoints(100_000);
        foreach (BasketballPlayer player in team.GetStarters())
        {
            // The first skill on offer is bought until none is left. Each purchase must succeed,
            // as a refused skill would be offered again and the loop would not end; the assertion
            // stops the test in that case.
            while (Engine.GetNextSkills(player, SkillTree.Position) is [var next, ..])
            {
                Assert.True(Engine.UnlockSkill(team, player, next));
            }
        }

        int left = team.SkillPoints;
        DataContainer.Instance.RestartGame();
        // The season is fetched again because the old variables still point to objects from before
        // the restart. Only the id of the old team is used from here on.
        season = BasketballDataContainer.Instance.GetSeason()!;

        Assert.Equal(left, season.GetTeamById(team.Id)!.SkillPoints);
        Assert.True(PlayToday(season) > before);

        // Those who watch hear which badge it was.
        BasketballGame watched = TodaysMatch.Open(season)!;
        watched.PlayToEnd();
        // The whole league is searched, since rivals learn skills too and their badges may appear
        // in the plays.
        string[] learnt = [.. season.GetAllListPlayers().SelectMany(Engine.GetPlayerSkillsWithMetadata).Select(skill => skill.Name)];
        Assert.Contains(watched.ListPlays!, play => play.Skill is not null);
        Assert.All(watched.ListPlays!.Select(play => play.Skill).OfType<string>(), skill => Assert.Contains(skill, learnt));
    }

    [Fact]
    public void A_tree_is_learnt_step_by_step_and_one_badge_of_each_pair()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, AreSkillsForcedEnabled = true }).ListTeams[0];
        BasketballPlayer guard = team.ListPlayers.First(player => player.Position == BasketballPlayer.PositionPointGuard);
        team.AddSkillPoints(500);

        // Refused because the step before it, pg_pocket_pass, has not been learnt; the same call
        // succeeds once it has.
        Assert.False(Learn("pg_teardrop"));
        Assert.True(Learn("pg_pocket_pass"));
        Assert.False(Learn("pg_pocket_pass"));
        Assert.True(Learn("pg_teardrop"));
        Assert.Equal(["pg_pull_up", "pg_pull_up_three"], Engine.GetNextSkills(guard).Select(skill => skill.Id));
        // Both badges of the pair are on offer, but the purchase fails: the first two cost 320 of
        // the 500 points, and the 180 left are not enough. A refusal costs nothing.
        Assert.False(Learn("pg_pull_up"));
        Assert.Equal(180, team.SkillPoints);

        team.AddSkillPoints(400);

        Assert.True(Learn("pg_pull_up_three"));
        // Choosing one badge of the pair removes the other, so pg_pull_up is no longer offered and
        // the tree moves on.
        Assert.Equal(["pg_pest"], Engine.GetNextSkills(guard).Select(skill => skill.Id));

        // Whoever learns another position remembers what he was taught at the old one.
        List<BasketballSkill> learnt = Engine.GetPlayerSkillsWithMetadata(guard);
        // Only skills of the same type add up, so the expected bonus is summed over the type of
        // the first learnt skill.
        int shooting = learnt.Where(skill => skill.Type == learnt[0].Type).Sum(skill => skill.GetBonus());
        guard.ChangePosition(BasketballPlayer.PositionShootingGuard);
        Assert.Equal((3, shooting), (learnt.Count, Engine.GetBonusFromSkillsAndType(guard, learnt[0].Type)));

        bool Learn(string id) => Engine.UnlockSkill(team, guard, Engine.GetListAllAvailableSkills(guard).Find(skill => skill.Id == id)!);
    }

    [Fact]
    public async Task What_the_first_season_asks_for_stays_after_a_restart()
    {
        using TestWorld world = new();
        await SampleCareer.Found(new SeasonConfig { Is16TeamsLeague = true, SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.EpicTiers });
        string[] goals = [.. Engine.GetSeasonGoals().Select(goal => goal.Id)];

        // The goals must have been drawn and saved when the career was founded; drawing them again
        // on loading would give other ones.
        DataContainer.Instance.RestartGame();

        Assert.Equal(goals, Engine.GetSeasonGoals().Select(goal => goal.Id));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_season_asks_for_no_more_wins_than_it_has_games(bool isShort, bool asksForSixty)
    {
        using TestWorld world = new();
        SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsShortSeason = isShort });

        // Goals are drawn at random, so 50 draws are examined. The sequence is lazy: each draw is
        // read before the next replaces it, and Contains stops at the first hit.
        IEnumerable<EpicSeasonGoal.GoalType> drawn = Enumerable.Range(0, 50).SelectMany(_ =>
        {
            Engine.GenerateSeasonGoals();
            return Engine.GetSeasonGoals().Select(goal => goal.Type);
        });

        Assert.Equal(asksForSixty, drawn.Contains(EpicSeasonGoal.GoalType.SixtyWins));
    }

    [Fact]
    public void Nobody_pays_for_an_ability_beyond_its_last_level()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        BasketballPlayer player = team.ListPlayers[0];
        EpicAbility ability = Engine.EpicTiersMetadata.ListAbilities[0];
        team.AddSkillPoints(10_000);
        // Ten attempts are more than there are levels, and only the successful ones are counted.
        int levels = Enumerable.Range(0, 10).Count(_ => Engine.UnlockAbility(team, player, ability));

        // The first purchase unlocks level 0, which is why there is one more purchase than the
        // highest level.
        Assert.Equal(ability.MaxLevel + 1, levels);
        // Each level is paid for once, and the attempts beyond the last one leave the points
        // untouched.
        Assert.Equal(10_000 - Engine.EpicTiersMetadata.AbilityUnlockPrices.Sum(), team.SkillPoints);
        Assert.Equal(levels * ability.GetBonus(), Engine.GetBonusFromSkillsAndType(player, ability.Type));
    }

    [Fact]
    public void The_league_learns_too_and_forgets_those_who_retire()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, AreSkillsForcedEnabled = true });
        BasketballTeam team = season.ListTeams[0];
        team.AddSkillPoints(100);
        Engine.UnlockSkill(team, team.GetStarters()[0], Engine.GetNextSkills(team.GetStarters()[0])[0]);
        Dictionary<string, List<string>> skills = Engine.GetProgression().MapPlayerIdAndUnlockedSkills;

        // Only one player was taught here, so the other entries belong to rivals. The upper bound
        // keeps them fewer than the teams.
        Assert.InRange(skills.Count, 3, season.ListTeams.Count - 1);

        string retired = team.GetStarters()[0].Id;
        // A player counts as retired when the season no longer lists him. His entry alone goes,
        // and the variable skills shows it because it refers to the engine's own dictionary.
        team.ListPlayers.RemoveAll(player => player.Id == retired);
        int before = skills.Count;
        Engine.ForgetRetired(season);

        Assert.Equal(before - 1, skills.Count);
    }

    /// <summary>
    /// Level 0 costs nothing. The rows for 10 and 11 stand on both sides of a change in the scale,
    /// where the price goes from 3340 to 2500 before it reaches 5000 at level 20.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 100)]
    [InlineData(8, 2200)]
    [InlineData(10, 3340)]
    [InlineData(11, 2500)]
    [InlineData(20, 5000)]
    public void The_price_rises_with_the_level(int level, int price) => Assert.Equal(price, EpicEngine.GetLevelUpPrice(level));

    [Fact]
    public async Task A_season_of_the_tiers_pays_what_was_reached_and_climbs_one_tier_at_most()
    {
        using TestWorld world = new();
        SeasonConfig config = new() { Is16TeamsLeague = true, SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.EpicTiers };
        BasketballSeason season = SmallLeague.Found(config);
        BasketballTeam team = season.ListTeams[0];
        EpicTiersProgression progression = Engine.GetProgression();
        progression.MaxLevelReached = 3;
        // The order matters, as ListReached returns its answers in the same one.
        progression.ListSeasonGoals.AddRange(["goal_portrait", "goal_mayor", "goal_sixty"]);
        season.DdaLevel = 7;
        season.MvpPlayerId = team.ListPlayers[4].Id;
        season.GetTeamStatsById(team.Id)!.Wins = 50;

        Assert.True(Engine.CanReceiveReward(isChampion: true, 7));
        Assert.Equal([false, true, false], ListReached());
        Playoffs.Start(season);
        // The first goal counts only once the playoffs have begun. The third stays open, since 50
        // wins are short of sixty.
        Assert.Equal([true, true, false], ListReached());

        Assert.True((await NextSeason.Open(season)).IsDone);

        // The season was played at level 7, yet the highest level reached rises by one only, from
        // 3 to 4.
        Assert.Equal(4, progression.MaxLevelReached);
        // The parts add up to 4300 points. The goal that was missed adds nothing.
        Assert.Equal(1500 + 1000 + 750 + 7 * 150, team.SkillPoints);
        Assert.Equal(3, Engine.GetSeasonGoals().Select(goal => goal.Type).Distinct().Count());

        bool[] ListReached() => [.. Engine.GetSeasonGoals().Select(goal => EpicEngine.GetProgress(season, team, goal).IsReached)];
    }

    [Fact]
    public async Task Only_titles_change_the_tier_and_it_comes_on_top_of_the_chosen_difficulty()
    {
        using TestWorld world = new();
        BasketballSeason season = await SampleCareer.Found(new SeasonConfig
        {
            Is16TeamsLeague = true,
            IsDynamicDifficultyOn = true,
            SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.EpicTiers,
        });
        season.DdaLevel = 1;
        int regular = PlayToday(season);
        season.GetSeasonConfig().ChangeToExtremeDifficulty();
        // More than 10 points per match must be lost, 600 over the 60 matches, while DdaLevel
        // stays at 1. The chosen difficulty therefore works in addition to the tier.
        Assert.True(PlayToday(season) < regular - 10 * Matches);

        await DevMenu.AdvanceXDays(season, 10);
        // Ten days of results leave the tier alone, even with dynamic difficulty switched on.
        Assert.Equal(1, season.DdaLevel);
    }

    [Fact]
    public void A_champion_may_choose_a_star()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsWomenLeague = true }).ListTeams[0];
        // The ids are copied before the reward, so the newcomer can be found by comparison; Single
        // also fails if more than one player joins.
        HashSet<string> before = [.. team.ListPlayers.Select(player => player.Id)];
        Engine.ApplyEpicReward(team, 0);
        BasketballPlayer star = team.ListPlayers.Single(player => !before.Contains(player.Id));

        Assert.Equal(SportsPlayer.PlayerLevelAllStar, star.PlayerLevel);
        Assert.True(star.IsFemale());
        Assert.Equal(star.Name, Career.Inbox.GetListAllMessages()[^1].Sender);
        // The star stays for two seasons and costs no salary.
        Assert.Equal((2, 0.0), (Career.Season!.CountSeasonsLeft(star.CurrentContract!), star.CurrentContract!.Money));
    }

    /// <summary>The coach's margin in today's game, played many times.</summary>
    private static int PlayToday(BasketballSeason season)
    {
        string teamId = DataContainer.Instance.GetPlayerTeamId()!;
        int margin = 0;
        for (int i = 0; i < Matches; i++)
        {
            // The match is opened anew each time and its result is never booked, so the season
            // stays on the same day and the game can be repeated.
            BasketballGame match = TodaysMatch.Open(season)!;
            match.PlayToEnd();
            // An 80 to 70 win adds 10, and a loss by the same score takes 10 away.
            margin += match.WinnerTeam.Id == teamId ? match.WinnerScore - match.LoserScore : match.LoserScore - match.WinnerScore;
        }

        return margin;
    }
}
