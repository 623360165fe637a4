using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop;

/// <summary>What stands under the game's name in the menu bar of a Mac. The system adds its own lines: to hide the game, and to end it.</summary>
public sealed class MacMenu : NativeMenu
{
    private readonly NativeMenuItem about = new();
    private readonly NativeMenuItem settings = new() { Gesture = new KeyGesture(Key.OemComma, KeyModifiers.Meta) };

    public MacMenu()
    {
        Items.Add(about);
        Items.Add(new NativeMenuItemSeparator());
        Items.Add(settings);
        about.Click += (_, _) => Open<AboutScreen>();
        settings.Click += (_, _) => Open<SettingsScreen>(IsAtMainMenu ? new SettingsArgs() : null);
        NeedsUpdate += (_, _) => Update();
        Update();
    }

    private static ScreenManager Screens => ScreenManager.Instance;

    private static bool IsAtMainMenu => Screens.Children.OfType<MainMenuScreen>().Any();

    /// <summary>Not while a match, a question or the game itself wants the player's whole attention.</summary>
    private static bool CanOpen => Screens.CurrentScreen is MainMenuScreen or { HasSideBar: true }
        && Screens.CurrentScreen.CanLeave()
        && DialogLayer.Instance.Top is null
        && !BusyOverlay.Instance.IsVisible;

    private static void Open<TScreen>(INavigationArgs? args = null) where TScreen : AbstractScreen, new()
    {
        if (CanOpen && Screens.CurrentScreen is not TScreen)
        {
            Screens.LoadScreen<TScreen>(true, args);
        }
    }

    /// <summary>The language may have changed since the menu was open, and so may the screen.</summary>
    private void Update()
    {
        about.Header = TranslationService.Instance.GetString("menu_about");
        settings.Header = TranslationService.Instance.GetString("settings_title");
        about.IsEnabled = settings.IsEnabled = CanOpen;
    }
}
