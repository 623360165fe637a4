using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Platform.Storage;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Opens in place of the game's window when that can't be made, as a rule because files of the game are missing. The translated texts are
/// among them, so it brings its own.
/// </summary>
public sealed class DamagedGameWindow : Window
{
    private const string Heading = "Vexa can't start";
    private const string Advice = "Files of the game are missing or damaged. Install it again: your careers stay as they are.";
    private const string ShowLog = "Show the log";
    private const string CloseWindow = "Close";

    public DamagedGameWindow(Exception reason)
    {
        Title = "Vexa";
        Width = 620;
        SizeToContent = SizeToContent.Height;
        CanResize = false;
        WindowStartupLocation = WindowStartupLocation.CenterScreen;
        Button log = new() { Content = ShowLog };
        log.Click += (_, _) => _ = Launcher.LaunchFileInfoAsync(new FileInfo(LogFile.Path));
        Button close = new() { Content = CloseWindow, Classes = { "primary" }, IsDefault = true, IsCancel = true };
        close.Click += (_, _) => Close();
        Content = new StackPanel
        {
            Margin = new(28),
            Spacing = 16,
            Children =
            {
                new TextBlock { Text = Heading, Classes = { "title" } },
                new TextBlock { Text = Advice, Classes = { "body" } },
                new SelectableTextBlock { Text = reason.GetBaseException().Message, TextWrapping = TextWrapping.Wrap },
                new StackPanel { Orientation = Orientation.Horizontal, Spacing = 10, Children = { close, log } },
            },
        };
    }
}
