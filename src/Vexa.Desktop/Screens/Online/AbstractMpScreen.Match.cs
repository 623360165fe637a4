namespace Vexa.Desktop.Screens.Online;

/// <summary>
/// The road of every online match. A mode asks the studio for an opponent (<see cref="Ask{T}"/>), plays and reports with
/// <see cref="PlayMatch{T}(ZarnUser, Func{OnlineMatch, Task{T}}, BasketGameConfig, bool)"/>, shows what came out, and opens the box score
/// when the player wants it.
/// </summary>
public abstract partial class AbstractMpScreen
{
    /// <summary>Plays against another coach, whose team came with him.</summary>
    /// <param name="opponent">As the studio has sent him.</param>
    /// <param name="report">Tells the studio the result.</param>
    /// <param name="rules">Nothing for the usual ones.</param>
    /// <param name="isStreetGame">Up to 21 points.</param>
    /// <returns>Nothing when it could not be played or wasn't accepted; then the player has been told.</returns>
    protected async Task<(OnlineMatch Match, T Answer)?> PlayMatch<T>(ZarnUser opponent, Func<OnlineMatch, Task<T?>> report, BasketGameConfig? rules = null, bool isStreetGame = false)
        where T : class =>
        await ReadTeam(opponent) is { } team ? await PlayMatch(team, report, rules, isStreetGame) : null;

    /// <summary>Plays against a team that was made for this match alone.</summary>
    /// <inheritdoc cref="PlayMatch{T}(ZarnUser, Func{OnlineMatch, Task{T}}, BasketGameConfig, bool)"/>
    protected async Task<(OnlineMatch Match, T Answer)?> PlayMatch<T>(BasketballTeam opponent, Func<OnlineMatch, Task<T?>> report, BasketGameConfig? rules = null, bool isStreetGame = false)
        where T : class
    {
        if (coachTeam is not { } own)
        {
            return null;
        }

        OnlineMatch match = null!;
        T? answer = await Ask(GetString("mp_play_loading", own.name), async () =>
        {
            match = await OnlineMatch.Play(own, opponent, rules, isStreetGame);
            return await report(match);
        }, "mp_play_game_error");
        return answer is null ? null : (match, answer);
    }

    /// <summary>Everything that an online match has counted, player by player.</summary>
    protected void ShowBoxScore(OnlineMatch match, string? opponentTag) =>
        NavigateToScreen("GameScore", new GameScoreArgs(match.Score, match.Home, match.Opponent, opponentTag ?? ""));

    /// <summary>Nothing when his team can't be read: the player is told, and the studio hands the same opponent out again.</summary>
    protected async Task<BasketballTeam?> ReadTeam(ZarnUser opponent)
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
