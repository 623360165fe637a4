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
        TimeSpan lookTime = isEndWatched ? LookAtTheEnd : LastLook;
        if (matchMode != MatchMode.Regular)
        {
            // Whoever closes the window while he looks has still won.
            foreach (IGameHost host in ScreenManager.Children.OfType<IGameHost>().ToArray())
            {
                host.OnGameFinished(game);
            }

            await Task.Delay(lookTime);
            MatchEnd.CheerFor(game.WinnerTeam.Id == game.CoachTeamId);
            ShowFriendlyScore(game);
            return;
        }

        MatchEnd end = new(game);
        if (await end.Book() is not { } booked)
        {
            Finish(true);
            return;
        }

        Task look = Task.Delay(lookTime);
        MatchEnd.WriteRecap(booked);
        await look;
        Finish(false);
        end.Show(booked);
    }
}
