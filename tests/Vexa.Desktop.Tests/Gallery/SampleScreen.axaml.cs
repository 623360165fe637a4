namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Shows the frame around a screen.</summary>
public sealed partial class SampleScreen : AbstractPlayerScreen
{
    public SampleScreen() => InitializeComponent();

    /// <summary>How the screen was shown each time.</summary>
    public List<(INavigationArgs? Args, bool FromBack)> Visits { get; } = [];

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        Visits.Add((args, fromBack));
        if (args is Failure)
        {
            throw new InvalidOperationException("The screen was asked to fail.");
        }

        Players.ItemsSource = CoachTeam?.ListPlayers.Select(player => player.Name).ToList();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_SAMPLE";

    /// <summary>Keeps the screen from opening.</summary>
    public sealed record Failure : INavigationArgs;
}
