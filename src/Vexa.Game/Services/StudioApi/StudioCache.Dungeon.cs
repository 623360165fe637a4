namespace Vexa.Game.Services;

/// <summary>What the studio knows of the player's dungeons, as long as the game runs.</summary>
public sealed partial class StudioCache
{
    private MpDungeonProfile? dungeonProfile;
    private int forgottenWeeks;

    public MpDungeonProfile? GetDungeonUserProfile() => dungeonProfile;

    /// <summary>What was known of the week has changed, and what is being asked for at this moment, too.</summary>
    public void ForgetDungeonWeek()
    {
        dungeonProfile = null;
        forgottenWeeks++;
    }

    /// <summary>Asks for the player's week, and for dungeons and things where those that are known here no longer hold.</summary>
    /// <exception cref="StudioApiException">The studio can't be asked.</exception>
    public async Task<MpDungeonProfile?> LoadDungeons(string? sessionId)
    {
        DungeonEngine engine = DungeonEngine.GetInstance();
        int weeksBefore = forgottenWeeks;
        MpDungeonProfile? profile = await StudioApi.GetDungeonUserProfile(sessionId);
        if (await StudioApi.GetDungeonItems(engine.DungeonItemsMetadatas?.Version ?? 0, sessionId) is { Success: false, IsError: false } things)
        {
            engine.SetRemoteDungeonItemsMetadatas(things);
        }

        if (await StudioApi.GetDungeonMetadatas(engine.CurrentDungeonMetadatas?.Id, sessionId) is { Success: false } week)
        {
            if (GameWorld.Current.IsBusy)
            {
                // He has gone on, and days are passing: the new week comes with his next visit.
                return null;
            }

            // Who won in its last minutes is paid by the week that he has played in.
            DungeonRun.Close();
            engine.SetRemoteDungeonMetadatas(week);
        }

        if (weeksBefore != forgottenWeeks)
        {
            return null;
        }

        return dungeonProfile = profile is { IsError: false } && engine is { DungeonItemsMetadatas: not null, CurrentDungeonMetadatas.ListMetadatas.Count: > 0 } ? profile : null;
    }
}
