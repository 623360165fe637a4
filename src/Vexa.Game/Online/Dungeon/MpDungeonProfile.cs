namespace Vexa.Game.Online;

/// <summary>What the studio knows of a player's runs this week.</summary>
[SavedRecord]
[SavedName("ZarnDungeonUserProfile")]
public sealed class MpDungeonProfile : MpApiResponse
{
    public string GamerTag = "";

    /// <summary>The dungeon that comes next, by its place in the week. After the last one it points behind it.</summary>
    public int WeekProgression;

    /// <summary>The one that was begun last; below 0 before the week's first.</summary>
    public int CurrentDungeonIndex;

    public List<string> ListOwnedShoes = [];
    public int SoftCurrency;

    /// <summary>Each opens the week's last dungeon once more.</summary>
    public int DungeonEnergy;

    /// <summary>In milliseconds since 1970; 0 when there is none.</summary>
    public long NextResetEnergyTime;

    /// <summary>When other dungeons open, in milliseconds since 1970.</summary>
    public long NextResetDungeonTime;
}
