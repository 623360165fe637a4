namespace Vexa.Desktop.Screens.Online;

/// <summary>
/// The road of every online match. Where another coach is met, the mode is an <see cref="OnlineGame"/>: <see cref="Meet"/> opens the page on
/// which he waits, and all else follows. Other modes ask the studio for an opponent (<see cref="Ask{T}"/>), play and report with
/// <see cref="PlayMatch{T}(BasketballTeam, Func{OnlineMatch, Task{T}}, BasketGameConfig, bool, CompactPlayer)"/>, and show what came out.
/// </summary>
public abstract partial class AbstractMpScreen
{
    /// <summary>Asks the studio for somebody to play against, and opens the page on which he waits. It takes this one's place unless that is the hub.</summary>
    protected async Task Meet(Func<Task<OnlineGame?>> find)
    {
        if (await FindGame(find) is { } game && IsOnTop)
        {
            Finish(false);
            NavigateToScreen<MpOpponentScreen>(new OnlineGameArgs(game));
        }
    }

    protected Task<OnlineGame?> FindGame(Func<Task<OnlineGame?>> find) => Ask(GetString("mp_play_loading", CoachTeam?.Name), async () =>
    {
        await BringOwnClub();
        return await find();
    }, "mp_play_game_error");

    /// <summary>Plays a game against another coach, and books on this computer what came of it.</summary>
    /// <returns>With what he says to it; nothing when the game could not be played or wasn't accepted.</returns>
    protected async Task<(OnlineMatch Match, MpApiResponse Answer, string Words)?> PlayMatch(OnlineGame game)
    {
        int beforeElo = CurrentMpProfile?.Elo ?? 0;
        if (await PlayMatch(game.Opponent, match => game.Report(GetSessionId(), match), game.Rules, game.IsStreetGame, game.Guest) is not var (match, answer))
        {
            return null;
        }

        game.OnPlayed(match);
        Studio.SaveFriendInHistory(game.Opponent, game.Opponent.GamerTag ?? "");
        SendEvent(game.EventName);
        BackendAccount.Instance.SendEvent(game.EventName, new Dictionary<string, object> { ["beforeElo"] = beforeElo });

        return (match, answer, OnlineDiary.Open().Book(game.Opponent.GamerTag, match));
    }

    /// <summary>Plays against another coach, whose team came with him.</summary>
    /// <param name="opponent">As the studio has sent him.</param>
    /// <param name="report">Tells the studio the result.</param>
    /// <param name="rules">Nothing for the usual ones.</param>
    /// <param name="isStreetGame">Up to 21 points.</param>
    /// <param name="guest">Joins the coach's team for this match alone.</param>
    /// <returns>Nothing when it could not be played or wasn't accepted; then the player has been told.</returns>
    protected async Task<(OnlineMatch Match, T Answer)?> PlayMatch<T>(StudioUser opponent, Func<OnlineMatch, Task<T?>> report, BasketGameConfig? rules = null, bool isStreetGame = false, CompactPlayer? guest = null)
        where T : class
    {
        // A second click finds the door closed already.
        BasketballTeam? team = null;
        await BusyOverlay.Instance.Run(GetString("mp_play_loading", CoachTeam?.Name), async _ => team = await ReadTeam(opponent));
        return team is null ? null : await PlayMatch(team, report, rules, isStreetGame, guest);
    }

    /// <summary>Plays against a team that was made for this match alone.</summary>
    /// <inheritdoc cref="PlayMatch{T}(StudioUser, Func{OnlineMatch, Task{T}}, BasketGameConfig, bool, CompactPlayer)"/>
    protected async Task<(OnlineMatch Match, T Answer)?> PlayMatch<T>(BasketballTeam opponent, Func<OnlineMatch, Task<T?>> report, BasketGameConfig? rules = null, bool isStreetGame = false, CompactPlayer? guest = null)
        where T : class
    {
        if (CoachTeam is not { } own)
        {
            return null;
        }

        OnlineMatch match = null!;
        T? answer = await Ask(GetString("mp_play_loading", own.Name), async () =>
        {
            match = await OnlineMatch.Play(own, opponent, rules, isStreetGame, guest is null ? null : EventPlayers.Invite(Season, guest));
            return await report(match);
        }, "mp_play_game_error");
        return answer is null ? null : (match, answer);
    }

    /// <summary>
    /// Lets the coach live through a match that has just been played. It is booked already: whoever closes the game meanwhile loses nothing.
    /// What the match has brought is told afterwards.
    /// </summary>
    /// <param name="match">Just played.</param>
    /// <param name="other">Nothing for an opponent who is no coach of the street.</param>
    /// <param name="isVisitor">The player's own team has played away.</param>
    protected Task Follow(OnlineMatch match, StudioUser? other = null, bool isVisitor = false) =>
        Motion.Instance.IsFull && IsOnTop && match.Game is not null ? new MatchArrival(match, other, isVisitor).Show() : Task.CompletedTask;

    /// <summary>Everything that an online match has counted, player by player.</summary>
    protected void ShowBoxScore(OnlineMatch match, string? opponentTag, bool isVisitor = false, bool isWatched = false, bool isAskedFor = false) =>
        NavigateToScreen<GameScoreScreen>(
            new GameScoreArgs(match.Score, match.Home, match.Opponent, opponentTag ?? "") { IsVisitor = isVisitor, IsAllStarGame = isWatched, IsBoxScoreFirst = isAskedFor });

    /// <summary>Nothing when his team can't be read: the player is told, and the studio hands the same opponent out again.</summary>
    protected async Task<BasketballTeam?> ReadTeam(StudioUser opponent)
    {
        try
        {
            if (opponent.TeamAsJson is { Length: > 0 } json && await Task.Run(() => JsonConverter.FromJson<BasketballTeam>(json)) is { } team && PossibleFigures.Has(team))
            {
                return team;
            }
        }
        catch (Exception exception) when (exception is System.Text.Json.JsonException or NotSupportedException)
        {
            Logger.LogException(exception);
        }

        ToastWithTranslation("mp_play_game_error");
        return null;
    }
}
