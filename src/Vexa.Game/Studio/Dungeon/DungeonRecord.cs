namespace Vexa.Game.Studio;

/// <summary>A player's runs. How they end stays on his computer.</summary>
[SavedRecord]
internal sealed class DungeonRecord
{
    /// <summary>This week.</summary>
    public WeeklyCount Begun = new();

    /// <summary>Comes from the season pass; each opens the week's last dungeon once more.</summary>
    public int Energy;
}
