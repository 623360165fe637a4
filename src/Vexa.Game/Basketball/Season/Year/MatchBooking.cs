/*
 * Turns a finished live game into a score, finds the scheduled entry it belongs to and writes the
 * result into the season, unless that entry has been played already. Book checks its input and
 * does the writing inside a career step; BookNow holds the ordered work, with news first, then
 * standings and schedule, rewards and saving. The caller gets the ids of the day and of the score
 * that counts, to look the result up again.
 */
using System.Globalization;

namespace Vexa.Game.Basketball;

/// <summary>
/// Books the coach's finished live match everywhere it counts, once: the result, the records, the feed, the coach's rewards.
/// Afterwards the day is ready to be finished.
/// </summary>
public static class MatchBooking
{
    public static async Task<BookedMatch> Book(BasketballSeason season, BasketballGame game)
    {
        // A game in progress is refused before anything is read or changed, because its score
        // could still move.
        if (!game.IsFinished)
        {
            throw new ArgumentException("The match is still being played.", nameof(game));
        }

        BasketballGameScore score = new();
        score.InitFromGame(game);
        BasketballGameDay day = season.GetCurrentGameDay() ?? throw new InvalidOperationException("There is no game day to book the match on.");
        BasketballGameScore today = season.GetGameScoreForTeamAndDay(score) ?? throw new InvalidOperationException("The match is not on today's schedule.");
        string? coachTeamId = DataContainer.Instance.GetPlayerTeamId();
        // A repeated call for a match that is already on the schedule as played gets the stored
        // score and the outcome Done, without entering a career step.
        BasketballGameScore booked = today.HasBeenPlayed() ? today : score;
        CareerStepResult outcome = booked == today ? CareerStepResult.Done : await CareerStep.Run(() =>
        {
            if (today.HasBeenPlayed())
            {
                // Another request has booked it while this one waited for its turn.
                booked = today;
            }
            else
            {
                // Only reached when the entry is still unplayed inside the step, so standings,
                // rewards and the session's count are not added twice for one match.
                BookNow(season, game, score, score.GetWinnerTeamId() == coachTeamId);
            }

            return Task.CompletedTask;
        });
        // Id and winner come from the score that was kept, so a repeated call reports the stored
        // result even if the game passed in differs.
        return new BookedMatch(outcome, day.Id, booked.Id, booked.GetWinnerTeamId() == coachTeamId);
    }

    private static void BookNow(BasketballSeason season, BasketballGame game, BasketballGameScore score, bool hasWon)
    {
        BasketballDataContainer.Instance.ExpectCurrent(season);
        PlayerProfile player = DataContainer.Instance.GetPlayer() ?? throw new InvalidOperationException("The career has no coach.");
        BasketballTeam coachTeam = season.GetTeamById(player.TeamId) ?? throw new InvalidOperationException("The coach's team is not in the league.");
        Guard.Run("the match's analytics", () => ReportMatch(season, game, coachTeam, hasWon));
        player.GamesInSession++;
        Logger.Log("Games played this session: " + player.GamesInSession);

        // Must stay ahead of the team update: the news adds this win to the recorded playoff wins
        // by itself and would count it twice afterwards.
        MatchNews.PostLiveMatch(season, game, score, player, coachTeam);
        season.UpdateTeamsFromGame(game, player, coachTeam.Id);
        season.UpdateGameScoreForTeamAndDay(score);
        season.PrepareToFinishDay();
        MatchRewards.Give(season, game, coachTeam, hasWon);
        MatchRewards.CreditPlayer(season, hasWon);

        // If this save throws, the next line is not reached, so the stored live game is replaced
        // by null only after the career save has returned.
        Career.Save(withGameDays: true);
        BasketballDataContainer.Instance.SaveCurrentGame(null);
        ChallengesEngine.GetInstance().SaveChallengesSync();
    }

    private static void ReportMatch(BasketballSeason season, BasketballGame game, BasketballTeam coachTeam, bool hasWon)
    {
        // Scores are formatted with the invariant culture, so the text does not vary with the
        // device's language settings.
        Dictionary<string, object> arguments = new()
        {
            ["ARG_GAME_HOME_SCORE"] = game.HomeTeamScore.ToString(CultureInfo.InvariantCulture),
            ["ARG_GAME_VISITOR_SCORE"] = game.VisitorTeamScore.ToString(CultureInfo.InvariantCulture),
            ["ARG_GAME_PLAYER_SCORE"] = game.GetTeamScore(coachTeam.Id).ToString(CultureInfo.InvariantCulture),
        };
        if (season.Mode.FollowsOnePlayer)
        {
            arguments["ARGS_GAME_MY_PLAYER"] = true;
        }

        Career.Analytics.OnLevelComplete(hasWon, season.CurrentDay, arguments);
    }
}
