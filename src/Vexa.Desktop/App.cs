/*
 * Opens one bare window under the Simple theme, and shuts the program down as soon as that window
 * has opened when --exit-after-start is given.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Themes.Simple;

namespace Vexa.Desktop;

public sealed class App : Application
{
    public override void Initialize() => Styles.Add(new SimpleTheme());

    public override void OnFrameworkInitializationCompleted()
    {
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
        {
            desktop.MainWindow = new Window { Title = "Vexa", Width = 1440, Height = 900 };
            // Args may be null, which here counts as not asked for.
            if (desktop.Args?.Contains("--exit-after-start") == true)
            {
                desktop.MainWindow.Opened += (_, _) => desktop.Shutdown();
            }
        }

        base.OnFrameworkInitializationCompleted();
    }
}
