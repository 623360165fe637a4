using System.Globalization;
using Avalonia;
using Avalonia.Styling;

namespace Vexa.Desktop.Framework;

/// <summary>Makes the window follow the player's settings.</summary>
public static class SettingsInUse
{
    /// <summary>
    /// How the whole program writes dates and numbers. It is always this one, whose forms change with the language: another one would
    /// reach only what begins after the change, and neither the window's next click nor a worker that already runs.
    /// </summary>
    private static readonly CultureInfo Culture = new("en-US");

    /// <summary>
    /// Called at the start and after every change of the settings. Another language is seen by the screens that open from then on;
    /// <see cref="ScreenManager.ChangeLanguage"/> renews those that are open.
    /// </summary>
    public static void Apply()
    {
        GameSettings settings = DataContainer.Instance.GetGameSettingsSync();
        TranslationService.Instance.SetTranslationsAllowedStatus(settings.HasTranslationsEnabled);
        WriteLike(TranslationService.Instance.Culture);
        if (Application.Current is { } application)
        {
            application.RequestedThemeVariant = settings.IsDarkModeEnabled ? ThemeVariant.Dark : ThemeVariant.Light;
        }

        FxManager.Instance.LoadSoundSettings();
    }

    private static void WriteLike(CultureInfo language)
    {
        Culture.NumberFormat = language.NumberFormat;
        Culture.DateTimeFormat = language.DateTimeFormat;
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = Culture;
    }
}
