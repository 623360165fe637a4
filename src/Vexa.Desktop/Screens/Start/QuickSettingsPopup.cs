using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Start;

/// <summary>What players want to set before anything else: sound, light, the arena and the language. Every switch counts at once.</summary>
public sealed class QuickSettingsPopup : GamePopup
{
    private readonly GameSettings settings = GetGameSettingsSync();

    public QuickSettingsPopup()
    {
        Title = GetString("more_settings");
        StackPanel switches = new() { Spacing = 16, Margin = new Avalonia.Thickness(0, 8, 0, 0) };
        switches.Children.AddRange(
        [
            Create("sound", settings.HasSoundEnabled, isOn => settings.HasSoundEnabled = isOn),
            Create("dark", settings.IsDarkModeEnabled, isOn => settings.IsDarkModeEnabled = isOn),
            Create("arena", settings.PcHasEnabled3DStadium, ShowArena),
        ]);
        if (TranslationService.Instance.IsSupportingTranslation())
        {
            switches.Children.Add(Create("language", settings.HasTranslationsEnabled, isOn => settings.HasTranslationsEnabled = isOn));
        }

        Content = switches;
        Button done = new() { Content = GetString("close"), Classes = { "primary" }, IsDefault = true };
        done.Click += (_, _) => Hide();
        Buttons.Add(done);
    }

    private ExplainedSwitch Create(string key, bool isOn, Action<bool> change) => new(
        GetString($"quick_settings_{key}"),
        GetString($"quick_settings_{key}_details"),
        isOn,
        isOnNow =>
        {
            change(isOnNow);
            SettingsInUse.Apply();
            _ = SaveGameSettings(settings);
        });

    private void ShowArena(bool isOn)
    {
        settings.PcHasEnabled3DStadium = isOn;
        AbstractPlayerScreen.GetPc3DArena()?.ChangeEnabledStatus(isOn);
    }
}
