namespace Vexa.Game.Online;

/// <summary>A game of the regatta.</summary>
[SavedRecord]
public sealed class JourneyScore
{
    public string homeTeamId = "";
    public string visitorTeamId = "";

    /// <summary>In milliseconds since 1970.</summary>
    public long gameStartTime;

    /// <summary>0 until the game was played.</summary>
    public int homeScore;

    public int visitorScore;

    public bool IsPlayed() => homeScore > 0;
}
