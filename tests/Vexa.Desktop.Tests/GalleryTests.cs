using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Media.Imaging;
using Avalonia.Styling;

namespace Vexa.Desktop.Tests;

/// <summary>Writes every screen, and every page of the folder "Gallery", as pictures in dark and light: ./test --pictures DIR.</summary>
public sealed class GalleryTests
{
    private static readonly (string Name, ThemeVariant Mode)[] Modes = [("dark", ThemeVariant.Dark), ("light", ThemeVariant.Light)];

    [AvaloniaFact]
    public async Task Pictures()
    {
        string? folder = Environment.GetEnvironmentVariable("VEXA_PICTURES");
        if (string.IsNullOrEmpty(folder))
        {
            return;
        }

        using ScreenRun run = await ScreenRun.Begin();
        foreach (string screen in ScreensTests.Screens.Select(row => row.Data))
        {
            run.Open(screen);
            await Write(run.Window, Path.Combine(folder, screen), run.Settle);
        }

        run.Open("Sample");
        foreach ((string name, Func<Action> show) in Gallery.Overlays.All)
        {
            Action hide = show();
            await Write(run.Window, Path.Combine(folder, name), run.Settle);
            hide();
            run.Settle();
        }

        foreach (Type page in typeof(GalleryTests).Assembly.GetTypes().Where(type => type is { IsAbstract: false } && type.IsSubclassOf(typeof(UserControl)) && !type.IsSubclassOf(typeof(AbstractScreen))))
        {
            Window window = new() { Width = 1440, SizeToContent = SizeToContent.Height, Content = Activator.CreateInstance(page) };
            if (window.Content is Gallery.ArtSheet sheet)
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

    private static async Task Write(Window window, string path, Action settle)
    {
        foreach ((string name, ThemeVariant mode) in Modes)
        {
            Application.Current!.RequestedThemeVariant = mode;
            settle();
            await (AbstractPlayerScreen.GetPc3DArena()?.Settle() ?? Task.CompletedTask);
            settle();
            window.CaptureRenderedFrame()!.Save($"{path}-{name}.png", PngBitmapEncoderOptions.Default);
        }
    }
}
