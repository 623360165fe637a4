using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests;

/// <summary>Nothing reads the career while a worker has it, however late an answer comes.</summary>
public sealed class RestTests
{
    /// <summary>How much of what a page asks for, one question after the other, it has heard by then.</summary>
    private static readonly int[] Moments = [0, 2, 6];

    /// <summary>More than an empty page has.</summary>
    private const int FewTexts = 5;

    /// <summary>Those that go on asking once they have opened.</summary>
    public static TheoryData<Type> Pages =>
    [
        .. new ScreenRegistry(typeof(ScreenManager).Assembly).ListScreens.Where(screen => screen.IsAssignableTo(typeof(AbstractMpScreen))),
        typeof(LeaderboardsScreen), typeof(MyPlayerItemsStoreScreen), typeof(PlayerDetailsScreen), typeof(PlayerHistoryScreen),
    ];

    [AvaloniaTheory]
    [MemberData(nameof(Pages))]
    public async Task What_a_page_hears_late_finds_no_career_in_a_workers_hands(Type page)
    {
        using ScreenRun run = await ScreenRun.Begin();
        foreach (int moment in Moments)
        {
            await Open(run, page, moment);
            using (GameWorld.Current.BeginWork())
            {
                // The player has pressed a button there.
                ScreenRun.HearStudio();
            }

            await Open(run, page, moment);
            ScreenManager.Instance.SwitchTo<SampleScreen>();
            using (GameWorld.Current.BeginWork())
            {
                // He is back at the hub, and days pass.
                ScreenRun.HearStudio();
            }
        }
    }

    [AvaloniaTheory]
    [InlineData(typeof(BattlePassScreen), StudioCache.PrefsMpBattlePassSolo)]
    [InlineData(typeof(MpEventPlayersCollectionScreen))]
    [InlineData(typeof(MpFranchiseScreen))]
    [InlineData(typeof(MpGuildDetailsScreen))]
    [InlineData(typeof(MpHistoryScreen))]
    [InlineData(typeof(MpPlayerHistoryScreen))]
    public async Task What_a_page_hears_while_another_one_lies_over_it_is_there_when_the_player_comes_back(Type page, string? known = null)
    {
        using ScreenRun run = await ScreenRun.Begin();
        INavigationArgs? args = SampleArgs.For(page);
        if (known is not null)
        {
            DataContainer.Instance.DataSaver.Delete(known, false);
        }

        ScreenManager.Instance.SwitchTo<SampleScreen>();
        ScreenManager.Instance.LoadScreen(page, true, args);
        ScreenManager.Instance.LoadScreen<HelpScreen>(true);
        ScreenRun.HearStudio();

        ScreenManager.Instance.GoBack(true);
        await run.WaitUntil(() => CountTexts() > FewTexts);
        Assert.IsType(page, ScreenManager.Instance.CurrentScreen);

        static int CountTexts() => ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<TextBlock>().Count(text => text.IsEffectivelyVisible && !string.IsNullOrEmpty(text.Text));
    }

    private static async Task Open(ScreenRun run, Type page, int moment)
    {
        ScreenManager.Instance.SwitchTo<SampleScreen>();
        ScreenManager.Instance.LoadScreen(page, true, SampleArgs.For(page));
        for (int heard = 0; heard < moment; heard++)
        {
            Thread.Sleep(1);
            Dispatcher.UIThread.RunJobs();
        }

        // Nobody does anything while the overlay lies over the page.
        await run.WaitUntil(() => !BusyOverlay.Instance.IsVisible);
    }
}
