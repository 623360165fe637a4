using Avalonia;
using Avalonia.Styling;

namespace Vexa.Desktop.Framework;

/// <summary>Makes the window follow the player's settings.</summary>
public static class SettingsInUse
{
    /// <summary>
    /// Called at the start and after every change of the settings. Another language is seen by the screens that open from then on;
    /// <see cref="ScreenManager.ChangeLanguage"/> renews those that are open.
    /// </summary>
    public static void Apply()
    {
        GameSettings settings = DataContainer.Instance.GetGameSettingsSync();
        TranslationService.Instance.SetTranslationsAllowedStatus(settings.HasTranslationsEnabled);
        if (Application.Current is { } application)
        {
            application.RequestedThemeVariant = settings.IsDarkModeEnabled ? ThemeVariant.Dark : ThemeVariant.Light;
        }

        FxManager.Instance.LoadSoundSettings();
    }
}
