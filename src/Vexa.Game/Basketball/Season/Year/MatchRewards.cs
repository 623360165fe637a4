/*
 * Turns a finished live match into progress outside the standings. Give reads the coach's team's
 * stat lines once and hands them to separate steps for the favourite player's goal, challenges,
 * achievements and leaderboards, each in its own guard so that one failing leaves the others to
 * run. The steps share no state of their own and push their results into the engines and the
 * backend. CreditPlayer stands apart: it changes the profile that spans all careers and saves it
 * itself.
 */
namespace Vexa.Game.Basketball;

/// <summary>What the coach's live match earns him beside the league: goals, challenges, achievements, leaderboards, passes.</summary>
internal static class MatchRewards
{
    public static void Give(BasketballSeason season, BasketballGame game, BasketballTeam coachTeam, bool hasWon)
    {
        // Keyed by player id. It is read outside the guards, so a failure here stops all four
        // steps.
        Dictionary<string, BasketGameStats> lines = game.GetTeamStatsById(coachTeam.Id);
        Guard.Run("the favourite player's goal", () => AdvancePlayerGoal(coachTeam, lines));
        Guard.Run("the challenges", () => AdvanceChallenges(season, lines, hasWon));
        Guard.Run("the achievements", () => UnlockAchievements(season, coachTeam, hasWon));
        Guard.Run("the leaderboards", () => PostOnLeaderboards(season, game, coachTeam, lines));
    }

    /// <summary>What the match earned the player across all his careers.</summary>
    public static void CreditPlayer(BasketballSeason season, bool hasWon)
    {
        DataContainer container = DataContainer.Instance;
        GlobalPlayerProfile globalPlayer = container.GetGlobalPlayerProfile();
        // The flag is only ever raised here. At tutorial step 0, or on day 1, it stays as it was.
        if (globalPlayer.CurrentTutorialStep > 0 && season.CurrentDay > 1)
        {
            globalPlayer.HasFinishedTutorial = true;
        }

        // A win counts once: multiplayer eligibility is tested first, so a one-player career that
        // has it passes true, and one without it passes false. Wins in other careers add nothing.
        if (hasWon && season.CanPlayMp())
        {
            globalPlayer.OnGameWin(true);
        }
        else if (hasWon && season.Mode.FollowsOnePlayer)
        {
            globalPlayer.OnGameWin(false);
        }

        container.SaveGlobalPlayerProfile();
    }

    private static void AdvancePlayerGoal(BasketballTeam coachTeam, Dictionary<string, BasketGameStats> lines)
    {
        PlayerGoalsEngine engine = PlayerGoalsEngine.GetInstance();
        // The favourite must be on the coach's team, have a basketball goal and have a line in
        // this match; if one of these is missing, nothing advances.
        if (coachTeam.GetBasketballPlayerById(engine.GetFavoritePlayerId()) is not { } player
            || engine.GetPlayerGoalMetadata(engine.GetPlayerGoal(player)) is not BasketPlayerGoalMetadata goal
            || !lines.TryGetValue(player.Id, out BasketGameStats? line))
        {
            return;
        }

        // Counts this match alone. A goal of another type gives 0 and so never reaches the engine.
        int count = goal.Type switch
        {
            BasketPlayerGoalMetadata.GoalType.POINTS => line.PointsMade,
            BasketPlayerGoalMetadata.GoalType.REBOUNDS => line.ReboundsMade,
            BasketPlayerGoalMetadata.GoalType.ASSISTS => line.Assists,
            BasketPlayerGoalMetadata.GoalType.BLOCKS => line.Blocks,
            BasketPlayerGoalMetadata.GoalType.STEALS => line.Steals,
            _ => 0,
        };
        if (count > 0)
        {
            engine.Advance(coachTeam, player, count);
        }
    }

    private static void AdvanceChallenges(BasketballSeason season, Dictionary<string, BasketGameStats> lines, bool hasWon)
    {
        ChallengesEngine engine = ChallengesEngine.GetInstance();
        Advance(ChallengeModel.ChallengeType.PLAY_X_GAMES, 1);
        // Progress is the number of players who managed it: two such lines in one match add 2.
        Advance(ChallengeModel.ChallengeType.TRIPLE_DOUBLE, lines.Values.Count(line => line.IsTripleDouble(3)));
        Advance(ChallengeModel.ChallengeType.DOUBLE_DOUBLE, lines.Values.Count(line => line.IsTripleDouble(2)));
        if (hasWon)
        {
            engine.AccomplishStarterChallenge(StarterChallenge.WinMatch);
            Advance(ChallengeModel.ChallengeType.WIN_GAME, 1);
            Advance(ChallengeModel.ChallengeType.MY_PLAYER_WINS, season.Mode.FollowsOnePlayer ? 1 : 0);
        }

        // True from day 7 on, win or lose, so the engine is told again after each later match.
        if (season.CurrentDay > 6)
        {
            engine.AccomplishStarterChallenge(StarterChallenge.CoachAfterFirstWeek);
        }

        if (season.CurrentDay > 39)
        {
            engine.AccomplishStarterChallenge(StarterChallenge.CoachInSecondHalf);
        }

        void Advance(ChallengeModel.ChallengeType type, int progress)
        {
            // Lets callers pass a plain count: a match without a triple-double, or a win outside a
            // one-player career, gives 0 and is dropped.
            if (progress > 0)
            {
                engine.AddProgressToChallengesOfType(type, progress, false, null);
            }
        }
    }

    /// <summary>At most one achievement a match; the others wait for a later one.</summary>
    private static void UnlockAchievements(BasketballSeason season, BasketballTeam coachTeam, bool hasWon)
    {
        // After a loss this is 0, which keeps the season milestones for wins; the career
        // milestones below can still be reached.
        int seasonWins = hasWon ? season.GetTeamStatsById(coachTeam.Id)?.Wins ?? 0 : 0;
        int games = coachTeam.OverallWins + coachTeam.OverallLosses;
        (bool IsReached, Milestone Milestone)[] steps =
        [
            (seasonWins >= 10, Milestone.SeasonWins10),
            (seasonWins >= 42, Milestone.SeasonWins42),
            (seasonWins >= 73, Milestone.SeasonWins73),
            (seasonWins == BasketGameConsts.SeasonLength, Milestone.PerfectSeason),
            (games >= 5000, Milestone.Games5000),
            (coachTeam.OverallWins >= 5000, Milestone.Wins5000),
            (games >= 10000, Milestone.Games10000),
        ];
        AchievementsEngine engine = AchievementsEngine.GetInstance();
        // Order matters, because Any stops at the first step whose unlock returns true. With 42
        // wins the step for 10 is tried first, and the one for 42 only if that returns false.
        // Steps not reached never call the engine, and nothing is saved unless one unlocked.
        if (steps.Any(step => step.IsReached && engine.UnlockAchievement(season, step.Milestone, false)))
        {
            engine.SaveAchievements();
        }
    }

    private static void PostOnLeaderboards(BasketballSeason season, BasketballGame game, BasketballTeam coachTeam, Dictionary<string, BasketGameStats> lines)
    {
        if (!CareerGates.CanPostOnLeaderboards(season) || !DataContainer.Instance.GetGameSettingsSync().HasEnabledLeaderboards)
        {
            return;
        }

        if (season.Mode.FollowsOnePlayer)
        {
            BackendAccount.Instance.PostMyPlayerScoreOnLeaderboard(MyPlayerEngine.GetInstance().GetCareerScore(season));
        }
        else if (!season.Mode.IsSpecial)
        {
            // The three maxima are taken separately, so 31 points by one player and 12 assists by
            // another go out together. Max throws on an empty set, so at least one line is needed.
            BackendAccount.Instance.PostGameStatsOnLeaderboard(
                coachTeam,
                game.GetTeamScore(coachTeam.Id),
                lines.Values.Max(line => line.PointsMade),
                lines.Values.Max(line => line.Assists),
                lines.Values.Max(line => line.ReboundsMade));
        }
    }
}
