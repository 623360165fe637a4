namespace Vexa.Game.Online;

/// <summary>
/// Signs an event player for the money of an online mode. Who was paid joins the team, if need be when the career is opened the next time.
/// Each shop is a class that knows its request.
/// </summary>
[SavedRecord]
public abstract class EventPlayerRequest : ServerRequest
{
    public string EventPlayerId = "";

    /// <summary>What the studio has said: what is left of the money, or why he isn't for sale.</summary>
    [NotStored]
    public MpApiResponse? Answer { get; private set; }

    /// <summary>Who has joined the team.</summary>
    [NotStored]
    public string? NewPlayerId { get; private set; }

    public override string Subject => $"{GetType().Name} {EventPlayerId}";

    protected abstract MpEventPlayer? Player { get; }

    public override async Task<bool?> Ask()
    {
        Answer = await Buy(BackendAccount.Instance.GetSessionId()).OrNothing();
        return Answer is null ? null : Answer is { IsError: false, Success: true };
    }

    public override void Give()
    {
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason() ?? throw new InvalidOperationException("The career has no season.");
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) ?? throw new InvalidOperationException("The coach has no team.");
        if (Player is { } player)
        {
            NewPlayerId = EventPlayers.Sign(season, team, player).Id;
        }

        Career.Save(withGameDays: false);
    }

    /// <summary>Pays the studio. The form carries this request's id.</summary>
    protected abstract Task<MpApiResponse?> Buy(string? sessionId);
}
