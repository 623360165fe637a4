namespace Vexa.Game.Online;

/// <summary>One game of a league.</summary>
public sealed class MpCustomLeagueGamescore
{
    /// <summary>Its day, from 0.</summary>
    public int GamedayIndex;

    /// <summary>Teams are known by the tags of their coaches.</summary>
    public string HomeTeamId = "";

    public string VisitorTeamId = "";
    public int HomeScore;
    public int VisitorScore;

    /// <summary>The whole <see cref="BasketballGameScore"/>; lists of games leave it out.</summary>
    public string? GameScoreJson;

    public bool HasBeenPlayed;

    public bool Involves(string? tag) => HomeTeamId == tag || VisitorTeamId == tag;
}
