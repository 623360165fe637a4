namespace Vexa.Game.Online;

/// <summary>Who is up in the arena. There a coach's rating is that of the arena, and his rank the number by which a win against him is multiplied.</summary>
public sealed class MpArenaOpponentsResponse : MpApiResponse
{
    public List<StudioUser> ListOpponents { get; init; } = [];
}
