namespace Vexa.Desktop.Screens.Match;

/// <summary>The end of the match: the result is booked, and the game score takes the screen's place.</summary>
public sealed partial class GameScreen
{
    private const int CrowdMusic = 1;
    private const int GameMusic = 2;

    private static readonly TimeSpan LastLook = TimeSpan.FromMilliseconds(100);

    /// <summary>Who has watched to the end may see how it ended.</summary>
    private static readonly TimeSpan LookAtTheEnd = TimeSpan.FromSeconds(2.5);

    private static void InitSfx()
    {
        FxManager.Instance.ChangeToGameSnapshot();
        FxManager.Instance.PlayMusicOnChannel(GameMusic, true);
        FxManager.Instance.PlayMusicOnChannel(CrowdMusic, true);
    }

    private static void FinishSfx()
    {
        FxManager.Instance.ChangeToRegularSnapshot();
        FxManager.Instance.StopMusicOnChannel(GameMusic, true);
        FxManager.Instance.StopMusicOnChannel(CrowdMusic, true);
    }

    /// <summary>Happens once, however the end was reached.</summary>
    private async Task CheckToCloseGame(BasketballGame game)
    {
        if (isFinishingGame)
        {
            return;
        }

        isFinishingGame = true;
        steps.Stop();
        MatchSounds.PlayEnd();
        if (matchMode != MatchMode.Regular)
        {
            await Task.Delay(LastLook);
            CheerFor(game.winnerTeam.id == game.CoachTeamId);
            ShowFriendlyScore(game);
            return;
        }

        int skillPoints = coachTeam?.SkillPoints ?? 0;
        if (await BookResult(game) is not { } booked)
        {
            Finish(true);
            return;
        }

        Task look = Task.Delay(isEndWatched ? LookAtTheEnd : LastLook);
        WriteRecap(booked);
        await look;
        Finish(false);
        CheerFor(booked.HasWon);
        ScreenManager.LoadScreen<GameScoreScreen>(true, new GameScoreArgs(booked.GameDayId, booked.GameScoreId));
        if (Career.Mode.FollowsOnePlayer)
        {
            TellPay(game);
        }
        else if (coachTeam?.SkillPoints - skillPoints is > 0 and var earned)
        {
            Toast(GetString("skill_points_earned", game.winnerScore - game.loserScore, earned));
        }
    }

    /// <summary>In one player's career it counts what the match brings him.</summary>
    private void TellPay(BasketballGame game)
    {
        if (coachTeam is { } team && MyPlayerEngine.GetInstance().GetPlayerFromTeam(team) is { } player)
        {
            Toast(GetString("my_player_game_pay", Figures.Grouped(MyPlayerEngine.GetInstance().GetGamePay(player, game.GetTeamStatsById(team.id).GetValueOrDefault(player.id)))));
        }
    }

    private static void CheerFor(bool hasWon)
    {
        if (hasWon)
        {
            FxManager.Instance.PlaySound(FxManager.VictorySounds, false);
        }
    }

    /// <summary>The paper writes while the coach still looks at the end, so that the score opens at once.</summary>
    private static void WriteRecap(BookedMatch booked) => Guard.Run("the recap", () =>
    {
        if (season is { } current
            && current.GetGameDayById(booked.GameDayId)?.GetGameScoreById(booked.GameScoreId) is { } score
            && Career.Articles is BasketballDodurEngine paper)
        {
            paper.CreateArticleFromGameScore(current, score);
        }
    });

    /// <summary>Nothing when it failed and the player gave up for now: the finished match is stored, and is booked when he comes back.</summary>
    private async Task<BookedMatch?> BookResult(BasketballGame game)
    {
        while (season is { } current)
        {
            if (await TryToBook(current, game) is { } booked)
            {
                return booked;
            }

            if (!await new ConfirmPopup(GetString("live_booking_title"), GetString("live_booking_failed"), GetString("go_back"), GetString("live_try_again")).Show())
            {
                break;
            }
        }

        return null;
    }

    private static async Task<BookedMatch?> TryToBook(BasketballSeason season, BasketballGame game)
    {
        try
        {
            BookedMatch booked = await MatchBooking.Book(season, game);
            return booked.Outcome.IsDone ? booked : null;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            return null;
        }
    }
}
