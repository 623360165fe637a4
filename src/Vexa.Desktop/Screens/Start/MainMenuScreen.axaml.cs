using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The way into a career: the last one, a new one, or one of the others. The fans of the last one wait at the tunnel.</summary>
public sealed partial class MainMenuScreen : AbstractScreen
{
    private static readonly TimeSpan TermsDelay = TimeSpan.FromMilliseconds(32);

    public MainMenuScreen() => InitializeComponent();

    private static DataContainer Container => DataContainer.Instance;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        string? nextId = Container.FindSaveToContinue();
        List<GameSaveMetadata>? saves = Container.GetListGameSaves();
        GameSaveMetadata? last = saves?.Find(save => save.GameId == nextId);
        bool isNewFirst = nextId is null;
        ContinueButton.IsVisible = NewGameButton.IsVisible = !isNewFirst;
        FirstCareerButton.IsVisible = FirstCareerButton.IsDefault = isNewFirst;
        LoadButton.IsVisible = saves is not null;
        ContinueTeam.Text = last?.TeamName is { } team ? GetString("main_menu_career", team, Math.Max(1, last.SeasonsCount), SaveLook.DescribeDay(last)) : "";
        ContinueLogo.Source = SaveLook.GetLogo(last);
        Tunnel.Source = SaveLook.GetTunnel(last);
        Look.SetTeamColor(this, SaveLook.GetColor(last));
        if (!fromBack && isNewFirst && !GetGameSettingsSync().HasAcceptedTerms)
        {
            ShowTerms().Watch();
        }
    }

    public override string? GetScreenNameForAnalytics() => null;

    /// <summary>The arrow keys walk through the menu from the start.</summary>
    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e is { Key: Key.Down or Key.Up, Handled: false } && e.Source == this)
        {
            e.Handled = (ContinueButton.IsVisible ? ContinueButton : FirstCareerButton).Focus(NavigationMethod.Directional);
        }
    }

    private static async Task ShowTerms()
    {
        await Task.Delay(TermsDelay);
        new TermsPopup().Show();
    }

    private void OnContinueClick(object? sender, RoutedEventArgs e)
    {
        if (IsOnTop() && Container.FindSaveToContinue() is { } id)
        {
            Container.SetGameSaveId(id);
            NavigateToScreen<LoadingScreen>();
        }
    }

    /// <summary>Whoever starts a career on a computer has accepted the terms with the program.</summary>
    private void OnNewGameClick(object? sender, RoutedEventArgs e)
    {
        if (IsOnTop())
        {
            GetGameSettingsSync().HasAcceptedTerms = true;
            Container.AddNewSave();
            NavigateToScreen<LoadingScreen>();
            DevToDev.LevelUp(1);
        }
    }

    private void OnLoadGameClick(object? sender, RoutedEventArgs e) => NavigateToScreen<LoadGamesScreen>();

    private void OnSettingsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<SettingsScreen>(new SettingsArgs());

    private void OnExitClick(object? sender, RoutedEventArgs e) => (TopLevel.GetTopLevel(this) as Window)?.Close();

    /// <summary>Enter presses the main button even while something lies over the screen.</summary>
    private bool IsOnTop() => ScreenManager.CurrentScreen == this && DialogLayer.Instance.Top is null;
}
