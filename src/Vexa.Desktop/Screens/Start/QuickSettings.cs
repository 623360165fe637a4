/*
 * Builds a column of switches that all work on one GameSettings object. Each switch goes through
 * Create, whose handler writes the property, applies the settings and then starts saving the whole
 * object without waiting for it.
 */
using Avalonia.Controls;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Start;

/// <summary>What players want to set before anything else: sound, light, the arena and the language. Every switch counts at once.</summary>
public sealed class QuickSettings : StackPanel
{
    private readonly GameSettings settings = DataContainer.Instance.GetGameSettingsSync();

    public QuickSettings()
    {
        Spacing = 16;
        Children.AddRange(
        [
            Create("sound", settings.HasSoundEnabled, isOn => settings.HasSoundEnabled = isOn),
            Create("dark", settings.IsDarkModeEnabled, isOn => settings.IsDarkModeEnabled = isOn),
            Create("arena", settings.PcHasEnabled3DStadium, ShowArena),
        ]);
        if (TranslationService.Instance.IsSupportingTranslation())
        {
            Children.Add(Create("language", settings.HasTranslationsEnabled, isOn =>
            {
                settings.HasTranslationsEnabled = isOn;
                // Posting puts the language change behind the running handler, so Create has
                // applied the new value and begun to save it before the screens change.
                Dispatcher.UIThread.Post(ScreenManager.Instance.ChangeLanguage);
            }));
        }
    }

    private ExplainedSwitch Create(string key, bool isOn, Action<bool> change) => new(
        TranslationService.Instance.GetString($"quick_settings_{key}"),
        TranslationService.Instance.GetString($"quick_settings_{key}_details"),
        isOn,
        isOnNow =>
        {
            // The value has to be written first, because both applying and saving read it from the
            // settings.
            change(isOnNow);
            SettingsInUse.Apply();
            _ = DataContainer.Instance.SaveGameSettings(settings);
        });

    private void ShowArena(bool isOn)
    {
        settings.PcHasEnabled3DStadium = isOn;
        // Without an arena at hand only the setting changes.
        AbstractPlayerScreen.GetPc3DArena()?.ChangeEnabledStatus(isOn);
    }
}
