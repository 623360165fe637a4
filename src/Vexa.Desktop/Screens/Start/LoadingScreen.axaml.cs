namespace Vexa.Desktop.Screens.Start;

/// <summary>Stands before the game while the career is copied and loaded.</summary>
public sealed partial class LoadingScreen : AbstractScreen
{
    public LoadingScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        LoadingText.Text = GetStringArray("loading_messages").Sample();
        ShowTeam();
        Load(isProgramStart: !ScreenManager.CanGoBack()).Watch();
    }

    public override string? GetScreenNameForAnalytics() => null;

    /// <summary>The last career's club, as the list of saves knows it.</summary>
    private void ShowTeam()
    {
        Heading.Text = "Vexa";
        Logo.IsVisible = false;
        try
        {
            DataContainer container = DataContainer.Instance;
            if (container.GetListGameSaves()?.Find(save => save.GameId == container.GetLastGameSaveId()) is { TeamName.Length: > 0 } save)
            {
                Heading.Text = save.TeamName;
                Look.SetTeamColor(this, SaveLook.GetColor(save));
                Logo.Source = SaveLook.GetLogo(save);
                Logo.IsVisible = true;
            }
        }
        catch (Exception exception)
        {
            // What can't be read here will be told by the scene that needs it.
            Logger.LogException(exception);
        }
    }

    private async Task Load(bool isProgramStart)
    {
        await Task.Run(() =>
        {
            if (isProgramStart)
            {
                LeaveUnfoundedSave();
            }

            LoadingScene.BackUpCareer();
            LoadingScene.ReadAhead();
        });
        await ScreenManager.DisplaySceneAsync("GameScene");
        LoadingScene.ReadLater();
    }

    /// <summary>The program was closed while a team was being founded: the career played before goes on.</summary>
    private static void LeaveUnfoundedSave()
    {
        try
        {
            DataContainer.Instance.Open(GameType.Basketball);
            DataContainer.Instance.LeaveUnfoundedSave();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }
}
