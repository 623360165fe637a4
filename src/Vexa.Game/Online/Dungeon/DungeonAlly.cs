namespace Vexa.Game.Online;

/// <summary>Somebody in a dungeon who would like to get out of it.</summary>
[SavedRecord]
public sealed class DungeonAlly
{
    private const int PositionsCount = 5;

    [SavedName("VezoredPlayer")]
    public CompactPlayer Player = new();

    public static DungeonAlly GenerateAlly()
    {
        CompactPlayer player = CompactPlayer.Generate(DataContainer.Instance.GetListLastNames().Sample() ?? "", RandomExtension.NextInt(PositionsCount - 1), 0);
        (player.EventId, player.Gender) = (RandomExtension.GenerateShortId(), SportsPlayer.GenderMale);
        return new DungeonAlly { Player = player };
    }
}
