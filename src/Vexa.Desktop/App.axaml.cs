using Avalonia;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Markup.Xaml;
using Avalonia.Media;

namespace Vexa.Desktop;

public sealed partial class App : Application
{
    /// <summary>The accent until a team has been founded or loaded.</summary>
    private static readonly Color HouseColor = Color.Parse("#0A8F8F");

    /// <summary>What the program and its tests have in common.</summary>
    public static AppBuilder Build() => AppBuilder.Configure<App>()
        .With(new FontManagerOptions { DefaultFamilyName = "avares://Vexa.Desktop/Theme/Fonts#Inter" });

    public override void Initialize()
    {
        AvaloniaXamlLoader.Load(this);
        Look.SetTeamColor(this, HouseColor);
    }

    public override void OnFrameworkInitializationCompleted()
    {
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
        {
            desktop.MainWindow = new MainWindow();
            if (desktop.Args?.Contains("--exit-after-start") == true)
            {
                desktop.MainWindow.Opened += (_, _) => desktop.Shutdown();
            }
        }

        base.OnFrameworkInitializationCompleted();
    }
}
