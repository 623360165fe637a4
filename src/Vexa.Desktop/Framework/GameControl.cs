/*
 * Gives derived controls short ways to the translation, toast, analytics and settings services,
 * and holds no state of its own. Texts with arguments go through Format, which looks the pattern
 * up with the one-argument GetString and then fills it in. Because that method is virtual, an
 * override of it also changes every formatted text and ToastWithTranslation, but not
 * GetStringArray, which asks the service directly.
 */
using System.Globalization;
using Avalonia.Controls;

namespace Vexa.Desktop.Framework;

/// <summary>
/// The base of every piece of the window: screens, dialogs, widgets. It gives them texts, toasts, settings, and the gates that many share.
/// </summary>
public abstract partial class GameControl : UserControl, IStringProvider
{
    /// <summary>How much widgets darken a team's colour.</summary>
    protected override Type StyleKeyOverride => typeof(UserControl);

    protected static IAnalyticsSender Analytics => Career.Analytics;

    public virtual string GetString(string key) => TranslationService.Instance.GetString(key);

    public virtual string GetString(string key, object? first) => Format(key, first);

    public virtual string GetString(string key, object? first, object? second) => Format(key, first, second);

    public virtual string GetString(string key, object? first, object? second, object? third) => Format(key, first, second, third);

    public string GetString(string key, object? first, object? second, object? third, object? fourth) => Format(key, first, second, third, fourth);

    public virtual string[] GetStringArray(string key) => TranslationService.Instance.GetStringsArray(key);

    public void Toast(string text) => ToastService.Instance.Toast(text);

    public void ToastWithTranslation(string key) => Toast(GetString(key));

    public void SendEvent(string eventName) => Analytics.SendEvent(eventName);

    public static Task<GameSettings> GetGameSettings() => DataContainer.Instance.GetGameSettings();

    public static GameSettings GetGameSettingsSync() => DataContainer.Instance.GetGameSettingsSync();

    public static Task SaveGameSettings(GameSettings settings) => DataContainer.Instance.SaveGameSettings(settings);

    public static bool IsDarkMode() => GetGameSettingsSync().IsDarkModeEnabled;

    /// <summary>
    /// The callers pass values typed as object, so even a single null arrives as an array holding
    /// one null, not as a null array. Numbers and dates follow the current culture.
    /// </summary>
    private string Format(string key, params object?[] arguments) => Strings.Fill(CultureInfo.CurrentCulture, GetString(key), arguments);
}
