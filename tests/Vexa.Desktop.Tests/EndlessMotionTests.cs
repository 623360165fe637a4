/*
 * Checks that an endless motion stops drawing while its control is covered, minimized or removed,
 * and resumes without a jump, and that refreshing the side bar upsets no layout. SeeMove and
 * SeeRest tell the two states apart by counting pictures.
 */
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests;

/// <summary>What nobody sees takes no power.</summary>
public sealed class EndlessMotionTests
{
    [AvaloniaTheory]
    [InlineData(0)]
    [InlineData(5)]
    public async Task It_rests_while_nobody_looks_and_goes_on_where_it_was(int pause)
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleScreen page = run.Open<SampleScreen>(null);
        // The test world switches motion off, so it has to be allowed again before the motion is
        // made.
        Motion.Instance.IsOff = false;
        int pictures = 0;
        Panel mover = new();
        EndlessMotion motion = new(mover, () => pictures++, TimeSpan.FromMilliseconds(pause));
        page.Content = mover;
        await SeeMove();

        ScreenManager.Instance.LoadScreen<SampleScreen>(true);
        await SeeRest();
        ScreenManager.Instance.GoBack(true);
        await SeeMove();

        run.Window.WindowState = WindowState.Minimized;
        await SeeRest();
        run.Window.WindowState = WindowState.Normal;
        await SeeMove();

        page.Content = null;
        await SeeRest();

        Task SeeMove()
        {
            int seen = pictures;
            return run.WaitUntil(() =>
            {
                AvaloniaHeadlessPlatform.ForceRenderTimerTick();
                // Two further pictures are needed, so a single leftover one does not pass for
                // movement.
                return pictures > seen + 1;
            });
        }

        async Task SeeRest()
        {
            run.Settle();
            (double Seconds, int Pictures) before = (motion.Seconds, pictures);
            // Real time passes here; a motion whose clock ran on unseen would show it in Seconds,
            // even without a picture.
            await Task.Delay(50);
            AvaloniaHeadlessPlatform.ForceRenderTimerTick();
            run.Settle();
            Assert.Equal(before, (motion.Seconds, pictures));
        }
    }

    [AvaloniaFact]
    public async Task The_side_bar_looks_for_news_without_another_layout()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<SampleScreen>(null);
        SideBarView bar = run.Window.GetVisualDescendants().OfType<SideBarView>().Single();

        bar.Refresh();

        // A control whose measure has become invalid would force another layout pass.
        Assert.All(bar.GetSelfAndVisualDescendants().OfType<Control>().Where(part => part.IsEffectivelyVisible), part => Assert.True(part.IsMeasureValid, part.ToString()));
    }
}
