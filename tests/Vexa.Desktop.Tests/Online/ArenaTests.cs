using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.Online;

public sealed class ArenaTests
{
    [AvaloniaFact]
    public async Task A_game_moves_the_balloon_and_a_chest_pays()
    {
        using ScreenRun run = await ScreenRun.Begin();
        MpArenaMainScreen arena = run.Open<MpArenaMainScreen>();
        await run.WaitUntil(() => arena.Opponents.ItemCount > 0);
        double altitude = arena.Balloon.Altitude;
        await run.Press("PlayButton");
        await run.WaitUntil(() => DialogLayer.Instance.Top is PlansPopup);
        await run.PressEnter();
        await run.WaitFor<GameScoreScreen>();
        Assert.Equal(altitude, arena.Balloon.Altitude);

        ScreenManager.Instance.GoBack(true);
        await run.WaitFor<MpArenaMainScreen>();
        StudioUser user = StudioCache.GetInstance().GetUserAccount()!;
        Assert.True(arena.Reward.IsVisible);
        Assert.NotEqual(altitude, user.ArenaElo);
        await run.WaitUntil(() => arena.Balloon.Altitude == user.ArenaElo);

        (int money, int chests) = (user.ArenaCurrency, user.ArenaDailyTiers);
        await run.Press("ClaimButton");
        user = StudioCache.GetInstance().GetUserAccount()!;
        Assert.Equal((money + 5, chests + 1), (user.ArenaCurrency, user.ArenaDailyTiers));
    }

    [AvaloniaFact]
    public async Task Nobody_comes_whom_the_studio_did_not_sell()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<MpArenaShopScreen>();
        string[] buttons = [.. GameAssets.Get<MpArenaPlayers>().Collection.ListPlayers.Select(player => "Sign" + player.EventId)];
        int players = SampleSeason.Coached.ListPlayers.Count;
        await run.Press(buttons[0]);
        Assert.Null(DialogLayer.Instance.Top);

        // This computer believes that the coach has more than the studio knows of.
        StudioUser user = StudioCache.GetInstance().GetUserAccount()!;
        user.ArenaCurrency = user.ArenaPlayerPrice;
        StudioCache.GetInstance().SaveUserAccount(user);
        ScreenManager.Instance.LoadScreen<MpArenaShopScreen>(true);
        await run.Press(buttons[1]);
        Assert.IsType<ConfirmPopup>(DialogLayer.Instance.Top);
        await run.PressEnter();
        await run.WaitUntil(() => DialogLayer.Instance.Top is null);
        await run.Rest();
        Assert.Equal(players, SampleSeason.Coached.ListPlayers.Count);
        Assert.Empty(DataContainer.Instance.GetGlobalPlayerProfile().ListOpenRequests);
    }
}
