using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Start;

/// <summary>Stands before the game while the career is copied and loaded: one walks out between the fans.</summary>
public sealed partial class LoadingScreen : AbstractScreen
{
    private const double Closer = 1.16;

    /// <summary>What one walks towards, as a share of the page.</summary>
    private static readonly RelativePoint Court = new(0.704, 0.444, RelativeUnit.Relative);

    private static readonly TimeSpan WalkingTime = TimeSpan.FromSeconds(4);

    public LoadingScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        LoadingText.Text = GetStringArray("loading_messages").Sample();
        ShowTeam();
        Walk();
        Load(isProgramStart: !ScreenManager.CanGoBack()).Watch();
    }

    public override string? GetScreenNameForAnalytics() => null;

    /// <summary>The last career's club, as the list of saves knows it.</summary>
    private void ShowTeam()
    {
        Heading.Text = "Vexa";
        GameSaveMetadata? last = null;
        try
        {
            DataContainer container = DataContainer.Instance;
            last = container.GetListGameSaves()?.Find(save => save.GameId == container.GetLastGameSaveId() && save.TeamName is { Length: > 0 });
            if (last is not null)
            {
                (CityText.Text, Heading.Text) = SaveLook.SplitName(last.TeamName!);
                Look.SetTeamColor(this, SaveLook.GetColor(last));
                Logo.Source = SaveLook.GetLogo(last);
            }
        }
        catch (Exception exception)
        {
            // What can't be read here will be told by the scene that needs it.
            Logger.LogException(exception);
        }

        Logo.IsVisible = CityText.IsVisible = last is not null;
        Tunnel.Source = SaveLook.GetTunnel(last);
    }

    private void Walk()
    {
        Tunnel.RenderTransformOrigin = Court;
        Tunnel.RenderTransform = new ScaleTransform(Closer, Closer);
        if (!Motion.Instance.IsFull)
        {
            return;
        }

        Animation walk = new() { Duration = WalkingTime, Easing = new SineEaseOut(), FillMode = FillMode.Both, Children = { Frame(0, 1), Frame(1, Closer) } };
        _ = walk.RunAsync(Tunnel);

        static KeyFrame Frame(double cue, double scale) => new()
        {
            Cue = new Cue(cue),
            Setters = { new Setter(ScaleTransform.ScaleXProperty, scale), new Setter(ScaleTransform.ScaleYProperty, scale) },
        };
    }

    private async Task Load(bool isProgramStart)
    {
        Progress.Value = 0.2;
        await Task.Run(() =>
        {
            if (isProgramStart)
            {
                LeaveUnfoundedSave();
            }

            LoadingScene.BackUpCareer();
        });
        Progress.Value = 0.55;
        await Task.Run(LoadingScene.ReadAhead);
        Progress.Value = 0.8;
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
