namespace Vexa.Game.Online;

/// <summary>All leagues in which somebody plays or has played.</summary>
public sealed class MpCustomLeaguesApiResponse : MpApiResponse
{
    public List<MpCustomLeague> ListLeagues { get; init; } = [];
}
