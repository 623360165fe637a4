/*
 * Checks the weekly dungeons: how many can be started, what an extra torch is good for, and when
 * dungeon and item lists are sent again. GetWeek condenses the profile to the next dungeon, the
 * current one and the torches, which the tests compare as one tuple. EarnTorch takes the long way
 * to a torch, winning five tower games and then claiming the step of the season pass. A
 * StoppedClock moves the tests from one week to the next.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Tests.Studio;

public sealed class DungeonDeskTests
{
    private static readonly DateTimeOffset Monday = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    [Fact]
    public async Task A_week_has_five_dungeons_and_a_torch_opens_the_last_one_again()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 51, clock: clock);
        string? session = await LogIn();
        // -1 stands for no dungeon begun, as 0 is already the first one.
        Assert.Equal((0, -1, 0), await GetWeek(session));
        for (int i = 0; i < 5; i++)
        {
            Assert.True((await StudioApi.StartDungeon(session, "start " + i))!.Success);
            // An answer that was lost is given again, and counts once.
            Assert.True((await StudioApi.StartDungeon(session, "start " + i))!.Success);
            Assert.Equal((i + 1, i, 0), await GetWeek(session));
        }

        Assert.Equal("studio_refused_dungeon", (await StudioApi.StartDungeon(session, "sixth"))!.ErrorType);
        await EarnTorch(session);
        Assert.Equal((5, 4, 1), await GetWeek(session));
        // The same key was refused before. A refusal is not kept as the answer to it, so it works
        // now that there is a torch.
        Assert.True((await StudioApi.StartDungeon(session, "sixth"))!.Success);
        // The torch is gone, but progress stays at 5 and the current dungeon at 4: the last one
        // was opened again, not a sixth.
        Assert.Equal((5, 4, 0), await GetWeek(session));
        clock.Now += TimeSpan.FromDays(7);
        Assert.Equal((0, -1, 0), await GetWeek(session));
    }

    [Fact]
    public async Task Dungeons_and_things_travel_once_a_week()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 52, clock: clock);
        string? session = await LogIn();
        DungeonMetadatas week = (await StudioApi.GetDungeonMetadatas(null, session))!;
        Assert.Equal([50, 50, 50, 50, 50], week.ListMetadatas.Select(dungeon => dungeon.ListSteps.Count));
        // Bosses stand at the zero-based places 10, 20, 30 and 40. The last of the 50 steps has
        // none.
        Assert.All(week.ListMetadatas, dungeon => Assert.Equal([10, 20, 30, 40], dungeon.ListSteps.Index().Where(step => step.Item.Level is { IsBoss: true }).Select(step => step.Index)));
        Assert.Equal(JsonConverter.ToJson(week), JsonConverter.ToJson(await StudioApi.GetDungeonMetadatas("", session)));
        // Whoever names the week he already has gets a success with an empty list, which means
        // that nothing is new. The items do the same with their version.
        Assert.True((await StudioApi.GetDungeonMetadatas(week.Id, session)) is { Success: true, ListMetadatas.Count: 0 });
        Assert.True((await StudioApi.GetDungeonItems((await StudioApi.GetDungeonItems(0, session))!.Version, session)) is { Success: true, ListItems.Count: 0 });

        clock.Now += TimeSpan.FromDays(7);
        Assert.False((await StudioApi.GetDungeonMetadatas(week.Id, session))!.Success);
    }

    /// <summary>A step of the season pass, for five wins. Asked for twice, it brings one.</summary>
    private static async Task EarnTorch(string? session)
    {
        BasketballTeam own = await SendLineup(session);
        own.ListPlayers.ForEach(player => player.UpdateFromFranchisePlayer(99, 99, 99, 99, 99));
        // Counts wins, not games. A lost match is not reported and simply played again.
        for (int wins = 0; wins < 5;)
        {
            MpTowerTeam guard = (await StudioApi.PlayTowerGame(session))!;
            OnlineMatch match = await OnlineMatch.Play(own, guard.Team!, guard.GetRules());
            if (match.HasWon)
            {
                await StudioApi.OnTowerGamePlayed(session, match);
                wins++;
            }
        }

        BattlePassMetadatas pass = (await StudioCache.GetInstance().LoadBattlePasses(session))!;
        BattlePassStep torch = pass.GetFreeBattlePass()!.ListSteps.Find(step => step.Type == BattlePassStep.RewardType.DungeonEnergy)!;
        // Puts the progress one step before the torch and in the running season, so that the torch
        // is the next free reward.
        DataContainer.Instance.GetGlobalPlayerProfile().BattlePassProgression = new BattlePassProgression { CurrentWeek = pass.SeasonIndex, LastClaimedFreeRewardLevel = torch.Id - 1 };
        Assert.True((await StudioApi.ClaimBattlePassReward(false, torch.Id, PassType.MP, session))!.Success);
        Assert.True((await StudioApi.ClaimBattlePassReward(false, torch.Id, PassType.MP, session))!.Success);
    }

    private static async Task<(int Next, int Current, int Energy)> GetWeek(string? session)
    {
        MpDungeonProfile profile = (await StudioApi.GetDungeonUserProfile(session))!;
        return (profile.WeekProgression, profile.CurrentDungeonIndex, profile.DungeonEnergy);
    }
}
