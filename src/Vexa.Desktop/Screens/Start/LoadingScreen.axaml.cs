namespace Vexa.Desktop.Screens.Start;

/// <summary>Stands before the game while the career is copied and loaded.</summary>
public sealed partial class LoadingScreen : AbstractScreen
{
    public LoadingScreen() => InitializeComponent();

    /// <summary>Long enough to read the message.</summary>
    public float SecondsToWaitBeforeLoading { get; set; } = 1;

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
        bool hasTime = !Motion.Instance.IsOff;
        Task wait = Task.Delay(TimeSpan.FromSeconds(hasTime ? SecondsToWaitBeforeLoading : 0));
        await Task.Run(() =>
        {
            if (isProgramStart)
            {
                LeaveUnfoundedSave();
            }

            LoadingScene.BackUpCareer();
            LoadingScene.ReadAhead();
        });
        if (hasTime)
        {
            await Rehearse();
        }

        await wait;
        await ScreenManager.DisplaySceneAsync("GameScene");
        LoadingScene.ReadLater();
    }

    private async Task Rehearse()
    {
        try
        {
            if (BasketballDataContainer.Instance.GetSeason() is { } season)
            {
                await Rehearsal.Run(Stage, season);
            }
        }
        catch (Exception exception)
        {
            // The scene reads the career again and will tell.
            Logger.LogException(exception);
        }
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
