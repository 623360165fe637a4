using System.Diagnostics;
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Markup.Xaml;
using Avalonia.Media;
using Avalonia.Threading;

namespace Vexa.Desktop;

public sealed partial class App : Application
{
    /// <summary>What the program and its tests have in common.</summary>
    public static AppBuilder Build() => AppBuilder.Configure<App>()
        .With(new FontManagerOptions { DefaultFamilyName = "avares://Vexa.Desktop/Theme/Fonts#Inter" });

    public override void Initialize()
    {
        AvaloniaXamlLoader.Load(this);
        Look.SetTeamColor(this, Look.HouseColor);
        PlaySound.OnEveryButton();
        Tips.KeepOutOfTheWay();
        Tips.NameIconsForTheKeyboard();
        KeyboardPlace.MarkRows();
        KeyboardPlace.MarkBoxes();
    }

    public override void OnFrameworkInitializationCompleted()
    {
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
        {
            ApplySettings();
            desktop.MainWindow = CreateWindow();
            string[] arguments = desktop.Args ?? [];
            if (arguments.Contains("--measure"))
            {
                ExitAfterStart(desktop, [.. arguments.Where(argument => !argument.StartsWith("--", StringComparison.Ordinal))]);
            }
            else if (arguments.Contains("--exit-after-start"))
            {
                ExitAfterStart(desktop, null);
            }
        }

        base.OnFrameworkInitializationCompleted();
    }

    private static Window CreateWindow()
    {
        try
        {
            DataContainer.Instance.AvatarChanged += playerId => CustomPictures.Instance.ClearAvatarCache(playerId);
            MainWindow window = new();
            if (OperatingSystem.IsMacOS())
            {
                NativeMenu.SetMenu(Current!, new MacMenu());
            }

            ScreenManager.Instance.ScreenChanged += MemoryCare.Instance.CleanUpSoon;
            Dispatcher.UIThread.UnhandledException += (_, e) => e.Handled = TellError(e.Exception);
            TaskScheduler.UnobservedTaskException += (_, e) => Logger.LogException(e.Exception);
            window.Opened += (_, _) => ScreenManager.Instance.LoadScreen<LoadingScreen>(true);
            return window;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            return new DamagedGameWindow(exception);
        }
    }

    /// <summary>What keeps the settings from being read will stop the first scene too, which then tells the player in the window.</summary>
    private static void ApplySettings()
    {
        try
        {
            SettingsInUse.Apply();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }

    /// <summary>A fault in one screen doesn't end the game.</summary>
    private static bool TellError(Exception exception)
    {
        Logger.LogException(exception);
        if (exception is not (SavesGoneException or { InnerException: SavesGoneException }))
        {
            // That one is told by the saves themselves, with the way out.
            ToastService.Toaster("error_unexpected", true);
        }

        return true;
    }

    /// <summary>Ends the program when the first screen stands, and says how long that took.</summary>
    /// <param name="measuredScreens">What <see cref="SpeedRun"/> measures before; nothing when it isn't asked for.</param>
    private static void ExitAfterStart(IClassicDesktopStyleApplicationLifetime desktop, string[]? measuredScreens)
    {
        ScreenManager screens = ScreenManager.Instance;
        bool hasArrived = false;
        screens.ScreenChanged += TellTime;

        void TellTime() => Dispatcher.UIThread.Post(() => GoOn().Watch(), DispatcherPriority.Background);

        async Task GoOn()
        {
            double seconds = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{screens.CurrentScreenName} after {seconds:0.00} s"));
            // A page may lie over the first screen from the beginning: that is still one start.
            if (screens.CurrentScreen is not LoadingScreen && !hasArrived)
            {
                hasArrived = true;
                screens.ScreenChanged -= TellTime;
                bool hasStarted = screens.CurrentScreen is not StartFailedScreen;
                if (measuredScreens is not null && hasStarted)
                {
                    await SpeedRun.Measure(measuredScreens);
                }

                desktop.Shutdown(hasStarted ? 0 : 1);
            }
        }
    }
}
