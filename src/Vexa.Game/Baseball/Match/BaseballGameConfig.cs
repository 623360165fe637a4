namespace Vexa.Game.Baseball;

/// <summary>What makes a coached game harder or stranger than a game of the league.</summary>
[SavedRecord]
public class BaseballGameConfig
{
    public string? UserTeamId;
    public bool IsHardMode;
    public bool IsExtremeMode;
    public bool IsMpMode;
    public bool IsTowerMode;

    /// <summary>Catchers hit as never before.</summary>
    public bool IsCatcherSlugfest;
}
