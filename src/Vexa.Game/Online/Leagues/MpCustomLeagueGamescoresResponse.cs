/*
 * Adds league games to the server's answer; the list is empty, not null, unless set.
 */
namespace Vexa.Game.Online;

public sealed class MpCustomLeagueGamescoresResponse : MpApiResponse
{
    public List<MpCustomLeagueGamescore> ListGamescores { get; init; } = [];
}
