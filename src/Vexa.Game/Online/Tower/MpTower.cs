namespace Vexa.Game.Online;

/// <summary>The tower: one opponent above the other, for four weeks.</summary>
[SavedRecord]
public sealed class MpTower
{
    public const int LevelsCount = 40;

    /// <summary>On each of these floors something waits.</summary>
    public const int FloorsToReward = 10;

    public bool IsEnabled;

    /// <summary>In milliseconds since 1970.</summary>
    public long EndTowerModeTs;

    /// <summary>Who is met next; nothing for whoever has reached the top.</summary>
    public MpTowerLevel? CurrentLevel;

    public MpTowerLevel? NextLevel;
}
