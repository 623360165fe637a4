namespace Vexa.Game.Online;

/// <summary>
/// Asks the studio to open a dungeon, and sends the team down when it has. The studio counts what it opens, so a run that it has counted
/// begins, also when its answer was lost.
/// </summary>
[SavedRecord]
public sealed class DungeonStartRequest : ServerRequest
{
    public string DungeonId = "";

    /// <summary>By the player's id.</summary>
    public Dictionary<string, string> Shoes = [];

    /// <inheritdoc cref="Shoes"/>
    public Dictionary<string, string> Items = [];

    /// <summary>What the studio has said to it.</summary>
    [NotStored]
    public MpApiResponse? Answer { get; private set; }

    public override string Subject => "dungeon " + DungeonId;

    public override async Task<bool?> Ask()
    {
        Answer = await StudioApi.StartDungeon(BackendAccount.Instance.GetSessionId(), Id).OrNothing();
        return Answer?.Success;
    }

    public override void Give()
    {
        DungeonEngine engine = DungeonEngine.GetInstance();
        if (engine.GetDungeonPlayerData() is { IsDungeonRemotelyFinished: false })
        {
            // Another career was faster. One run at a time.
            return;
        }

        if (engine.CurrentDungeonMetadatas?.GetDungeonMetadataById(DungeonId) is { } dungeon && engine.FindDungeonTeam() is { } club)
        {
            engine.StartDungeon(club.CreateRunTeam(), dungeon, Shoes, Items);
        }
    }
}
