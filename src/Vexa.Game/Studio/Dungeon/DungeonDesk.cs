/*
 * Tells how far a player has come in this week's dungeons, hands out their data and books each
 * start. Start and Describe share the DungeonRecord: its weekly count decides whether a start is
 * free or costs energy, and which dungeon is shown as the current one.
 */
namespace Vexa.Game.Studio;

/// <summary>Opens the dungeons: each week's one after the other, and then its last one for energy.</summary>
internal sealed class DungeonDesk : StudioDesk
{
    private static int DungeonsAWeek => GameAssets.Get<DungeonWeeks>().ListDepths.Count;

    public override IReadOnlyList<string> Paths => ["dungeon"];

    /// <summary>
    /// The request names the id or version that it already has. If that is the current one, a bare
    /// success goes back instead of the whole data.
    /// </summary>
    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        "dungeon" => Describe(request.Visitor.Account?.GamerTag ?? "", account.Dungeon),
        "dungeon/metadatas" => DungeonMetadatas.Generate(StudioClock.ThisWeek) is var week && week.Id == request["currentDungeonId"] ? new DungeonMetadatas { Success = true } : week,
        "dungeon/items" => GameAssets.Get<DungeonItemsMetadatas>() is var things && things.Version == request.GetInt("version") ? new DungeonItemsMetadatas { Success = true } : things,
        "dungeon/start" => Start(account.Dungeon),
        _ => throw Unknown(),
    };

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user) => user.IsDungeonEnabled = user.AreTrialsEnabled = true;

    /// <summary>
    /// Begun goes on counting when the last dungeon is repeated, hence the caps. With 3 dungeons
    /// and 5 starts the progression is 3 and the index 2; before the first start the index is -1.
    /// </summary>
    private static MpDungeonProfile Describe(string gamerTag, DungeonRecord record) => new()
    {
        Success = true,
        GamerTag = gamerTag,
        WeekProgression = Math.Min(record.Begun.Now, DungeonsAWeek),
        CurrentDungeonIndex = Math.Min(record.Begun.Now, DungeonsAWeek) - 1,
        DungeonEnergy = record.Energy,
        NextResetEnergyTime = StudioClock.NextWeek,
        NextResetDungeonTime = StudioClock.NextWeek,
    };

    private static MpApiResponse Start(DungeonRecord record)
    {
        if (record.Begun.Now >= DungeonsAWeek)
        {
            if (record.Energy < 1)
            {
                throw new StudioRefusal("studio_refused_dungeon");
            }

            record.Energy--;
        }

        record.Begun.Add(1);
        return new MpApiResponse { Success = true };
    }
}
