namespace Vexa.Game.Baseball;

/// <summary>What makes a coached game harder or stranger than a game of the league.</summary>
[SavedRecord]
public class BaseballGameConfig
{
    public string? userTeamId;
    public bool isHardMode;
    public bool isExtremeMode;
    public bool isMpMode;
    public bool isTowerMode;

    /// <summary>Catchers hit as never before.</summary>
    public bool isCatcherSlugfest;
}
