namespace Vexa.Game.Online;

/// <summary>A game of the regatta.</summary>
[SavedRecord]
public sealed class JourneyScore
{
    public string HomeTeamId = "";
    public string VisitorTeamId = "";

    /// <summary>In milliseconds since 1970.</summary>
    public long GameStartTime;

    /// <summary>0 until the game was played.</summary>
    public int HomeScore;

    public int VisitorScore;

    public bool IsPlayed() => HomeScore > 0;
}
