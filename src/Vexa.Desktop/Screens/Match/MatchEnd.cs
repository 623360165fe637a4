using System.Globalization;

namespace Vexa.Desktop.Screens.Match;

/// <summary>Books the coach's finished match and leads to its result, whether he has watched it or not.</summary>
internal sealed class MatchEnd(BasketballGame game)
{
    private readonly int skillPointsBefore = Team.SkillPoints;

    private static BasketballTeam Team => (BasketballTeam)Career.Team;

    private static TranslationService Texts => TranslationService.Instance;

    /// <summary>Nothing when it failed and the player gave up for now: the finished match is stored, and is booked when he comes back.</summary>
    public async Task<BookedMatch?> Book()
    {
        BookedMatch? booked;
        do
        {
            booked = null;
            await BusyOverlay.Instance.Run(Texts.GetString("live_booking"), async _ => booked = await TryToBook());
        }
        while (booked is null && await new ConfirmPopup(
            Texts.GetString("live_booking_title"), Texts.GetString("live_booking_failed"), Texts.GetString("go_back"), Texts.GetString("live_try_again")).Show());
        return booked;
    }

    /// <summary>The paper writes before the score opens, which then opens at once.</summary>
    public static void WriteRecap(BookedMatch booked) => Guard.Run("the recap", () =>
    {
        if (BasketballDataContainer.Instance.GetSeason() is { } season
            && season.GetGameDayById(booked.GameDayId)?.GetGameScoreById(booked.GameScoreId) is { } score)
        {
            Career.BasketballArticles.CreateArticleFromGameScore(season, score);
        }
    });

    public static void CheerFor(bool hasWon)
    {
        if (hasWon)
        {
            FxManager.Instance.PlaySound(FxManager.VictorySounds, false);
        }
    }

    public void Show(BookedMatch booked)
    {
        CheerFor(booked.HasWon);
        ScreenManager.Instance.LoadScreen<GameScoreScreen>(true, new GameScoreArgs(booked.GameDayId, booked.GameScoreId));
        if (Career.Mode.FollowsOnePlayer)
        {
            TellPay();
        }
        else if (Team.SkillPoints - skillPointsBefore is > 0 and var earned)
        {
            Toast("skill_points_earned", game.WinnerScore - game.LoserScore, earned);
        }
    }

    private async Task<BookedMatch?> TryToBook()
    {
        try
        {
            // After a failure the career comes from the disk again, which may still be out of reach.
            BasketballSeason season = BasketballDataContainer.Instance.GetSeason() ?? throw new InvalidOperationException("The career has no season.");
            BookedMatch booked = await MatchBooking.Book(season, game);
            return booked.Outcome.IsDone ? booked : null;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            return null;
        }
    }

    /// <summary>In one player's career it counts what the match brings him.</summary>
    private void TellPay()
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        if (engine.GetPlayerFromTeam(Team) is { } player)
        {
            Toast("my_player_game_pay", Figures.Grouped(engine.GetGamePay(player, game.GetTeamStatsById(Team.Id).GetValueOrDefault(player.Id))));
        }
    }

    private static void Toast(string key, params object?[] figures) =>
        ToastService.Instance.Toast(string.Format(CultureInfo.CurrentCulture, Texts.GetString(key), figures));
}
