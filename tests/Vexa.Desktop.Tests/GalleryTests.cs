using System.Globalization;
using System.Text.RegularExpressions;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Media.Imaging;
using Avalonia.Styling;
using Avalonia.VisualTree;
using Vexa.Desktop.Arena;

namespace Vexa.Desktop.Tests;

/// <summary>
/// Writes every screen, and every page of the folder "Gallery", as pictures in dark and light: ./test --pictures DIR.
/// With VEXA_PICTURES_SIZE=1200x720 the window has another size than usual, with VEXA_PICTURES_ONLY="Season|Emblem" only pictures whose
/// names match are written, and the tests of all screens open only those. The texts speak the system's language: LANG=fr_FR.UTF-8.
/// </summary>
public sealed class GalleryTests
{
    private static readonly (string Name, ThemeVariant Mode)[] Modes = [("dark", ThemeVariant.Dark), ("light", ThemeVariant.Light)];

    private static readonly Type[] SeasonScreens = [typeof(NextGameScreen), typeof(SeasonScreen), typeof(DraftScreen), typeof(EndSeasonScreen)];

    private const int PlayoffDays = 8;

    /// <summary>Some screens read what they show on a worker.</summary>
    private static readonly TimeSpan LoadingTime = TimeSpan.FromMilliseconds(200);

    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    [AvaloniaFact]
    public async Task Pictures()
    {
        string? folder = Environment.GetEnvironmentVariable("VEXA_PICTURES");
        if (string.IsNullOrEmpty(folder))
        {
            return;
        }

        using ScreenRun run = await ScreenRun.Begin(language: CultureInfo.InstalledUICulture);
        DataContainer.Instance.GetGameSettingsSync().HasTranslationsEnabled = true;
        SettingsInUse.Apply();
        ScreenManager.Instance.BeginScene();
        if (Environment.GetEnvironmentVariable("VEXA_PICTURES_SIZE")?.Split('x') is [string width, string height])
        {
            run.Window.Width = int.Parse(width, CultureInfo.InvariantCulture);
            run.Window.Height = int.Parse(height, CultureInfo.InvariantCulture);
        }

        Type[] screens = [.. ScreensTests.Screens.Select(row => row.Data)];
        await WriteScreens(run, Path.Combine(folder, "first-day"), screens);
        SampleSeason.Reach();
        await WriteScreens(run, folder, screens);
        await WriteWidgets(run, folder);
        await WriteYear(run, folder);
    }

    /// <summary>The days on which the screens of the season change their face.</summary>
    private static async Task WriteYear(ScreenRun run, string folder)
    {
        await DevMenu.OnAdvanceToDraftClick(Season);
        await WriteDay("draft-day");
        await WriteRunningDraft(run, Path.Combine(folder, "draft-day"));
        await DevMenu.OnAdvanceToPlayoffsClick(Season);

        // Playoffs without the coach's team would be over after one day.
        await DevMenu.TakeOwnershipOfBestTeam(Season);
        for (int day = 0; day < PlayoffDays; day++)
        {
            await DayClosing.Close(Season);
        }

        await WriteDay("playoffs");
        await DevMenu.SkipPlayoffs(Season);
        await WriteDay("season-over");
        await SeasonClosing.Close(Season);
        await WriteDay("summer");

        Task WriteDay(string day) => WriteScreens(run, Path.Combine(folder, day), SeasonScreens);
    }

    /// <summary>Until the coach is asked.</summary>
    private static async Task WriteRunningDraft(ScreenRun run, string folder)
    {
        const string Name = "DraftScreen-running";
        if (IsWanted(Name))
        {
            using KeptCareer career = new();
            DraftScreen room = run.Open<DraftScreen>();
            await run.Press("StartButton");
            await run.WaitUntil(() => room.IsCoachAsked);
            await Write(run.Window, Path.Combine(folder, Name), run.Settle);
            run.Open<SampleScreen>();
            career.Restore();
        }
    }

    private static async Task WriteWidgets(ScreenRun run, string folder)
    {
        run.Open<SampleScreen>();
        foreach ((string name, Func<Action> show) in Overlays.All.Where(overlay => IsWanted(overlay.Key)))
        {
            Action hide = show();
            await Write(run.Window, Path.Combine(folder, name), run.Settle);
            hide();
            ClearToasts();
            run.Settle();
        }

        foreach (Type page in typeof(GalleryTests).Assembly.GetTypes().Where(type => type is { IsAbstract: false } && type.IsSubclassOf(typeof(UserControl)) && !type.IsSubclassOf(typeof(AbstractScreen)) && IsWanted(type.Name)))
        {
            Window window = new() { Width = 1440, SizeToContent = SizeToContent.Height, Content = Activator.CreateInstance(page) };
            if (window.Content is Control { Height: > 0 } sheet)
            {
                // Higher than any screen.
                window.SizeToContent = SizeToContent.Manual;
                window.Height = sheet.Height;
            }

            Motion.Instance.Calm(window);
            window.Show();
            await Write(window, Path.Combine(folder, page.Name), run.Settle);
            window.Close();
        }
    }

    /// <summary>Each from the same day of the same career: what a sample changes for one picture is forgotten before the next.</summary>
    private static async Task WriteScreens(ScreenRun run, string folder, IEnumerable<Type> screens)
    {
        Directory.CreateDirectory(folder);
        using KeptCareer career = new();
        foreach (Type screen in screens.Where(screen => IsWanted(screen.Name)))
        {
            await WriteScreen(run, folder, screen);
            run.Open<SampleScreen>();
            career.Restore();
        }
    }

    internal static bool IsWanted(string name) => Regex.IsMatch(name, Environment.GetEnvironmentVariable("VEXA_PICTURES_ONLY") ?? "");

    private static async Task WriteScreen(ScreenRun run, string folder, Type screen)
    {
        ClearToasts();
        run.Open(screen);
        await Task.Delay(LoadingTime);
        run.Settle();
        (DialogLayer.Instance.Top as LiveOpsIamPopup)?.Hide();

        await Write(run.Window, Path.Combine(folder, screen.Name), run.Settle);
        foreach (TabItem tab in ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<TabItem>().Where(tab => tab is { IsVisible: true, IsSelected: false }).ToList())
        {
            tab.IsSelected = true;
            await Write(run.Window, Path.Combine(folder, $"{screen.Name}-{tab.Header}"), run.Settle);
        }
    }

    private static void ClearToasts() =>
        ToastService.Instance.Place!.Children.Clear();

    private static async Task Write(Window window, string path, Action settle)
    {
        foreach ((string name, ThemeVariant mode) in Modes)
        {
            Application.Current!.RequestedThemeVariant = mode;
            settle();
            await Task.WhenAll(window.GetVisualDescendants().OfType<ArenaStill>().Select(arena => arena.Refresh()));
            settle();

            // The encoder reads the bitmap's memory without holding the bitmap: without "using" it may be collected meanwhile.
            using WriteableBitmap picture = window.CaptureRenderedFrame()!;
            picture.Save($"{path}-{name}.png", PngBitmapEncoderOptions.Default);
        }
    }
}
