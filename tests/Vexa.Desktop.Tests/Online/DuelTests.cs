using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Art;
using Vexa.Desktop.Screens.Online;

namespace Vexa.Desktop.Tests.Online;

public sealed class DuelTests
{
    [AvaloniaFact]
    public async Task A_duel_is_chalked_on_the_wall_moves_the_rating_and_stands_on_the_board()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.SendPlayer();
        AbstractScreen screen = run.Open("MpMyPlayerScreen");
        Button play = screen.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "RankedButton");
        await run.WaitUntil(() => play.IsEnabled);
        ZarnUser before = await AskStudio();

        await run.Press("RankedButton");
        PictureView wall = screen.GetVisualDescendants().OfType<PictureView>().Single(view => view.Name == "Chalk");
        await run.WaitUntil(() => play.IsEnabled && wall.Source is not null);

        ZarnUser after = await AskStudio();
        Assert.Equal(before.MyPlayerRankedEnergy - 1, after.MyPlayerRankedEnergy);
        ChalkPicture score = Assert.IsType<ChalkPicture>(wall.Source);
        Assert.InRange(Math.Max(score.Own, score.Other), 21, 22);
        Assert.Equal(score.Own > score.Other, after.MyPlayerRankedElo > before.MyPlayerRankedElo);
        List<ZarnUser> board = (await ZarnApi.GetLeaderboardData(PlayfabService.Instance.GetSessionId(), PlayfabService.MyPlayerEloBoard))!;
        Assert.Equal(after.MyPlayerRankedElo, board.Single(user => user.gamerTag == after.gamerTag).Score);
    }

    private static async Task<ZarnUser> AskStudio() => (await ZarnApi.GetUserAccount(PlayfabService.Instance.GetSessionId()))!;
}
