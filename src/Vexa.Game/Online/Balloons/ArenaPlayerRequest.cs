namespace Vexa.Game.Online;

/// <summary>Signs one of the arena's players for arena money. Who was paid joins the team, if need be when the career is opened the next time.</summary>
[SavedRecord]
public sealed class ArenaPlayerRequest : ServerRequest
{
    public string EventPlayerId = "";

    /// <summary>What the studio has said: what is left of the money, or why he isn't for sale.</summary>
    [NotStored]
    public MpApiResponse? Answer { get; private set; }

    /// <summary>Who has joined the team.</summary>
    [NotStored]
    public string? NewPlayerId { get; private set; }

    public override string Subject => "arena " + EventPlayerId;

    public override async Task<bool?> Ask()
    {
        Answer = await ZarnApi.BuyEventPlayerForArena(PlayfabService.Instance.GetSessionId(), EventPlayerId, Id).OrNothing();
        return Answer is null ? null : Answer is { IsError: false, success: true };
    }

    public override void Give()
    {
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason() ?? throw new InvalidOperationException("The career has no season.");
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) ?? throw new InvalidOperationException("The coach has no team.");
        if (GameAssets.Get<MpArenaPlayers>().GetPlayerById(EventPlayerId) is { } player)
        {
            NewPlayerId = EventPlayers.Sign(season, team, player).id;
        }

        Career.Save(withGameDays: false);
    }
}
