namespace Vexa.Game.Online;

/// <summary>A league with its games and its table.</summary>
public sealed class MpCustomLeagueDetailsApiResponse : MpApiResponse
{
    public MpCustomLeague? League { get; init; }

    /// <summary>Those of the day that runs.</summary>
    public List<MpCustomLeagueGamescore> ListGamescores { get; init; } = [];

    public List<MpCustomLeagueTeamStats> ListTeamStats { get; init; } = [];

    /// <summary>Those of earlier days, the latest day first.</summary>
    public List<MpCustomLeagueGamescore> ListPastGamescores { get; init; } = [];
}
