/*
 * Greets the coach with the team's picture and texts that name him and the city, then plays the
 * team's closing before it goes back. Without a team the texts are left as they are.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>A club greets its new coach: the team puts its heads together, and one place is free.</summary>
public sealed partial class WelcomeToTeamScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Set before the wait in OnStartClick, so that a second click during the closing can't go back
    /// twice. It is not reset.
    /// </summary>
    private bool isLeaving;

    public WelcomeToTeamScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CoachTeam is { } team)
        {
            Team.Show(team);
            WelcomeTitle.Text = GetString("welcome_title", CoachNames.GetFamilyName(team.CoachName)).FromHtml();
            WelcomeText.Text = GetString("welcome_text", team.City);
        }
    }

    public override string? GetScreenNameForAnalytics() => null;

    private async void OnStartClick(object? sender, RoutedEventArgs e)
    {
        if (isLeaving)
        {
            return;
        }

        isLeaving = true;
        // Going back waits for this, or the screen would be gone before the closing has ended.
        await Team.Close();
        OnBackPressed();
    }
}
