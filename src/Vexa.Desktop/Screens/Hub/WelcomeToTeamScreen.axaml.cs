using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>The first page of a player's first career, in the colours of his team.</summary>
public sealed partial class WelcomeToTeamScreen : AbstractPlayerScreen
{
    public WelcomeToTeamScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (coachTeam is { } team)
        {
            TeamLogo.Source = TeamUiUtils.GetTeamLogo(team);
            WelcomeTitle.Text = GetString("welcome_title", CoachNames.GetFamilyName(team.coachName));
            WelcomeText.Text = GetString("welcome_text", team.city);
        }
    }

    public override string? GetScreenNameForAnalytics() => null;

    private void OnStartClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
