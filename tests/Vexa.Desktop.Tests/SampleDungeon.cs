/*
 * Fills the shared DungeonEngine with a trained club and, if wanted, a run in progress. Rest
 * clears any run and sets up the club; GoDown builds on it, starts a run from that club and moves
 * it on by hand. Both need the online account that SampleStreet.MoveIn provides.
 */
namespace Vexa.Desktop.Tests;

/// <summary>A club below the arena that has learned something, and a run that is half over.</summary>
internal static class SampleDungeon
{
    private const int MiddleRoom = 24;

    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    /// <summary>Between two runs.</summary>
    public static INavigationArgs Rest()
    {
        SampleStreet.MoveIn();
        Task.Run(() => StudioCache.GetInstance().LoadDungeons(BackendAccount.Instance.GetSessionId())).Wait();
        DataContainer.Instance.GetGlobalPlayerProfile().HasSeenDungeonDialog = true;
        Engine.ClearDungeonPlayerData();
        DungeonTeam club = Engine.GetDungeonTeam(SampleSeason.Coached);
        // The ratings follow from the place in the list, so they differ but are the same each
        // time. Place 5 gets 31 + 1 = 32, 24 + 2 * 4 = 32, 22 + 0 = 22, 28 - 5 = 23 and 30.
        foreach ((int index, CompactPlayer player) in club.ListPlayers.Index())
        {
            (player.Shooting, player.Shooting3, player.Rebounds, player.Passing, player.Defense) = (31 + index % 4, 24 + index % 3 * 4, 22 + index % 5 * 3, 28 - index, 30);
        }

        (club.TrainingPoints, club.SoftCurrency, club.ListOwnedShoes) = (6420, 3240, ["pair_3", "pair_10", "pair_23"]);
        return new PlayerDetailsArgs(SampleSeason.Coached.Id, club.ListPlayers[2].EventId!);
    }

    /// <summary>In the third row, with some things in the bag.</summary>
    public static INavigationArgs? GoDown()
    {
        Rest();
        Engine.StartDungeon(Engine.FindDungeonTeam()!.CreateRunTeam(), Engine.CurrentDungeonMetadatas!.ListMetadatas[3], new Dictionary<string, string>(), new Dictionary<string, string>());
        DungeonPlayerData run = Engine.GetDungeonPlayerData()!;
        (run.CurrentStep, run.Life, run.ListCurrentItems) = (MiddleRoom, 64, ["thing_17", "thing_30", "thing_34"]);
        run.ListCollectedRewards =
        [
            new DungeonReward { Type = DungeonReward.RewardType.Shoes, RewardItemId = "pair_3" },
            new DungeonReward { Type = DungeonReward.RewardType.SoftCurrency, RewardIntValue = 240 },
        ];
        // Saved only after the step, life, items and rewards are set, so that the stored run has
        // them too.
        Engine.SaveDungeonPlayerData();
        return null;
    }
}
