namespace Vexa.Game.Online;

/// <summary>What the coach does for somebody of the regatta. The studio writes it down, and the club pays for it, if need be when the career is opened the next time.</summary>
[SavedRecord]
public abstract class JourneyRequest : ServerRequest
{
    private const string Purpose = "journey";

    public string PlayerId = "";

    /// <summary>What the studio has said to it.</summary>
    [NotStored]
    public MpApiResponse? Answer { get; private set; }

    public override string Subject => $"{GetType().Name} {PlayerId}";

    /// <summary>In training points, once the studio has agreed.</summary>
    protected abstract int Price { get; }

    protected static SportsTeam Club => BasketballDataContainer.Instance.GetSeason()?.GetTeamById(DataContainer.Instance.GetPlayerTeamId())
        ?? throw new InvalidOperationException("The coach has no team.");

    public override async Task<bool?> Ask()
    {
        Answer = await Send(BackendAccount.Instance.GetSessionId()).OrNothing();
        return Answer is null ? null : Answer is { IsError: false, Success: true };
    }

    public override void Give()
    {
        SportsTeam club = Club;
        // Where days lie between, the coach may have spent them elsewhere.
        ClubPurse.Pay(club, Math.Min(Price, club.TrainingPoints), Purpose);
    }

    /// <summary>The form carries this request's id.</summary>
    protected abstract Task<MpApiResponse?> Send(string? sessionId);
}
