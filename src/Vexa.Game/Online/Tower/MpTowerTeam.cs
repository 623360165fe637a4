namespace Vexa.Game.Online;

/// <summary>The opponent of a floor with his players, and how hard he makes it.</summary>
public sealed class MpTowerTeam
{
    public BasketballTeam? Team;
    public bool IsHardMode;
    public bool IsExtremeMode;

    public BasketGameConfig GetRules() => new() { IsHardMode = IsHardMode, IsExtremeMode = IsExtremeMode };
}
