namespace Vexa.Game.Online;

/// <summary>A game that was played, with both teams as they played it. Each is a <see cref="BasketballTeam"/>.</summary>
public sealed class MpCustomLeaguesGamescoreDetailsResponse : MpApiResponse
{
    public MpCustomLeagueGamescore? GameScore { get; init; }

    public string? HomeTeamJson { get; init; }

    public string? VisitorTeamJson { get; init; }
}
