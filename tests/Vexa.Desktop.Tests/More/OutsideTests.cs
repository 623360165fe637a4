using System.Text.Json;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.More;

/// <summary>What the game shows of itself outside its window.</summary>
public sealed class OutsideTests
{
    [Fact]
    public void The_notices_name_everything_that_is_shipped()
    {
        using JsonDocument shipped = JsonDocument.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Vexa.Desktop.deps.json")));
        IEnumerable<string> packages = shipped.RootElement.GetProperty("targets").EnumerateObject().Single().Value.EnumerateObject()
            .Where(package => package.Value.TryGetProperty("runtime", out _) || package.Value.TryGetProperty("runtimeTargets", out _))
            .Select(package => package.Name.Split('/')[0])
            .Where(name => !name.StartsWith("Vexa.", StringComparison.Ordinal));
        HashSet<string> named = [.. File.ReadAllText(AboutScreen.Notices).Split(',', '\n').Select(name => name.Trim())];

        // Whoever is missing comes in with scripts/notices.py.
        Assert.NotEmpty(packages);
        Assert.Empty(packages.Except(named));
    }

    [AvaloniaFact]
    public async Task A_Macs_menu_opens_pages_unless_the_player_is_asked_something()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<NextGameScreen>();
        MacMenu menu = new();
        NativeMenuItem about = (NativeMenuItem)menu.Items[0];
        Assert.True(about.IsEnabled);

        NoticePopup question = new("", "");
        question.Show();
        Click(about);
        Assert.IsType<NextGameScreen>(ScreenManager.Instance.CurrentScreen);

        question.Hide();
        run.Settle();
        Click(about);
        Assert.IsType<AboutScreen>(ScreenManager.Instance.CurrentScreen);
    }

    private static void Click(NativeMenuItem item) => ((INativeMenuItemExporterEventsImplBridge)item).RaiseClicked();
}
