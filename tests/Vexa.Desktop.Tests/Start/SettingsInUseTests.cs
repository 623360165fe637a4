/*
 * Checks that dates and numbers follow the window's language: the system's format is used only
 * where translations are on and the language has them, and English otherwise. The rows for de-DE
 * and ar-EG expect English even with translations switched on.
 */
using System.Globalization;
using Avalonia.Headless.XUnit;
using Avalonia.Threading;

namespace Vexa.Desktop.Tests.Start;

public sealed class SettingsInUseTests
{
    [AvaloniaTheory]
    [InlineData("de-DE", true, "Wednesday, March 4, 2026 1,234.5")]
    [InlineData("fr-CA", false, "Wednesday, March 4, 2026 1,234.5")]
    [InlineData("fr-CA", true, "mercredi 4 mars 2026 1 234,5")]
    [InlineData("pt-PT", true, "quarta-feira, 4 de março de 2026 1.234,5")]
    [InlineData("ar-EG", true, "Wednesday, March 4, 2026 1,234.5")]
    public async Task Dates_and_numbers_speak_the_windows_language(string system, bool isTranslated, string expected)
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(system);
        using DesktopWorld world = new(language: CultureInfo.GetCultureInfo(system));
        SettingsInUse.Apply();
        await Task.Yield();

        // As after a question, whose answer reaches only the calls that follow from it.
        await Task.Run(
            () =>
            {
                // The setting is changed and applied from another task. A culture set there flows
                // only into calls that follow from it, yet the test reads the format outside,
                // where it must have arrived too.
                DataContainer.Instance.GetGameSettingsSync().HasTranslationsEnabled = isTranslated;
                Dispatcher.UIThread.Invoke(SettingsInUse.Apply);
            },
            TestContext.Current.CancellationToken);

        DateTime today = world.Clock.GetUtcNow().DateTime;
        // The narrow no-break space that some cultures put between digits is replaced, so the
        // expected text can be written with a plain one.
        Assert.Equal(expected, $"{today:D} {1234.5:N1}".Replace('\u202f', ' '));
    }
}
