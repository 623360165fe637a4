using System.Text.RegularExpressions;
using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests;

/// <summary>Every screen of the game, opened with a sample career.</summary>
public sealed partial class ScreensTests
{
    /// <summary>On a busy machine, the time for a goodbye is over before much has happened.</summary>
    private const int FewestLooks = 100;

    /// <summary>A screen may finish a last moment of its work after it has closed.</summary>
    private static readonly TimeSpan LongestGoodbye = TimeSpan.FromSeconds(5);

    public static TheoryData<Type> Screens =>
    [
        .. new ScreenRegistry(typeof(ScreenManager).Assembly, typeof(ScreensTests).Assembly).ListScreens
            .Where(screen => screen != typeof(LoadingScreen) && GalleryTests.IsWanted(screen.Name)),
    ];

    [AvaloniaTheory(SkipTestWithoutData = true)]
    [MemberData(nameof(Screens))]
    public async Task A_screen_opens_with_all_its_texts_and_for_the_keyboard_and_goes_when_it_closes(Type type)
    {
        using ScreenRun run = await ScreenRun.Begin();
        GridTraces traces = new();
        run.Open(type);
        // What it reads on a worker belongs to it.
        await run.Rest();

        List<WeakReference> parts = LookAndClose(run, type);
        traces.Cover();

        Assert.Empty(await FindKept(run, parts));
    }

    private static List<WeakReference> LookAndClose(ScreenRun run, Type type)
    {
        AbstractScreen screen = ScreenManager.Instance.CurrentScreen!;
        Assert.IsType(type, screen);
        Assert.Empty(FindUntranslated(screen));
        Assert.Empty(FindNameless(screen));
        Assert.Empty(FindUnspoken(screen));
        Assert.Contains(ControlAutomationPeer.CreatePeerForElement(screen).GetName(), char.IsLetter);
        Assert.Empty(FindRestless(run, screen));
        Assert.Empty(run.FindUnreachable(screen));
        Assert.Empty(run.FindOneWay(screen));
        Assert.Empty(UnreadableTexts.Find(run));

        List<WeakReference> parts = [.. screen.GetSelfAndVisualDescendants().Select(part => new WeakReference(part))];
        run.Open<SampleScreen>();
        return parts;
    }

    /// <summary>What an event, a timer or an engine still holds: every visit would leave another one behind.</summary>
    private static async Task<IEnumerable<string>> FindKept(ScreenRun run, List<WeakReference> parts)
    {
        DateTime end = DateTime.Now + LongestGoodbye;
        for (int look = 0; parts.Exists(part => part.IsAlive) && (look < FewestLooks || DateTime.Now < end); look++)
        {
            await run.Rest();
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }

        return parts.Select(part => part.Target).OfType<Control>().Select(part => $"{part.GetType().Name} {part.Name}".TrimEnd());
    }

    private static IEnumerable<string> FindUntranslated(AbstractScreen screen) => screen.GetVisualDescendants().OfType<TextBlock>()
        .Where(text => text.IsEffectivelyVisible && text.Text is { } shown && Key().IsMatch(shown))
        .Select(text => text.Text!);

    /// <summary>Buttons that show an icon alone and don't say what it means.</summary>
    private static IEnumerable<string> FindNameless(AbstractScreen screen) => screen.GetVisualDescendants().OfType<Button>()
        .Where(button => button.IsEffectivelyVisible && button.TemplatedParent is null or AbstractScreen && button.Content is null)
        .Where(button => string.IsNullOrEmpty(AutomationProperties.GetName(button)) && ToolTip.GetTip(button) is null)
        .Select(button => $"{button.Name} {Look.GetIcon(button)}");

    /// <summary>A row of which a screen reader would say nothing, or how the program writes it.</summary>
    private static IEnumerable<string> FindUnspoken(AbstractScreen screen) => screen.GetVisualDescendants().OfType<ListBoxItem>()
        .Where(row => row.IsEffectivelyVisible)
        .Select(row => ControlAutomationPeer.CreatePeerForElement(row).GetName())
        .Where(name => name.Length == 0 || name.Contains(" { ", StringComparison.Ordinal));

    /// <summary>What asks for another layout during each layout: the parts around it then show old figures for seconds.</summary>
    private static IEnumerable<string> FindRestless(ScreenRun run, AbstractScreen screen)
    {
        run.Settle();
        return screen.GetVisualDescendants().OfType<Control>()
            .Where(part => part.IsEffectivelyVisible && !(part.IsMeasureValid && part.IsArrangeValid))
            .Select(part => $"{part.GetType().Name} {part.Name}".TrimEnd());
    }

    [GeneratedRegex("^[a-z0-9]+(_[a-z0-9]+)+$")]
    private static partial Regex Key();
}
