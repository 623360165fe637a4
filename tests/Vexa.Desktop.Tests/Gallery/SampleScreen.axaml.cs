namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Shows the frame around a screen.</summary>
public sealed partial class SampleScreen : AbstractPlayerScreen
{
    public SampleScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        Players.ItemsSource = coachTeam?.ListPlayers.Select(player => player.name).ToList();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_SAMPLE";
}
