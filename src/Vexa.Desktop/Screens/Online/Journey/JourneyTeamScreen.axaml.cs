/*
 * Lists the crew of one club, with a row for each player that opens his page. OnNavigateTo shows
 * the stored roster at once, and LoadPlayers then fetches the current one, stores it and redraws
 * only if it differs. The captions above the list are built once in the constructor.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Who sails on one of the boats.</summary>
public sealed partial class JourneyTeamScreen : AbstractMpScreen
{
    private static readonly string[] Columns = ["lineup_ppg_short", "lineup_rpg_short", "lineup_apg_short"];

    private JourneyTeam selectedTeam = null!;

    public JourneyTeamScreen()
    {
        InitializeComponent();
        // The empty title leaves a gap between averages and ratings. With index + 1 the averages
        // take columns 1 to 3, the gap 4 and the ratings 5 onwards; column 0 gets no caption.
        string[] titles = [.. Columns.Select(key => GetString(key)), "", .. GetStringArray("journey_ratings_short")];
        foreach ((int index, string title) in titles.Index())
        {
            TextBlock caption = new() { Classes = { "caption" }, Text = title, HorizontalAlignment = HorizontalAlignment.Right };
            AutomationProperties.SetIsColumnHeader(caption, true);
            Grid.SetColumn(caption, index + 1);
            Titles.Children.Add(caption);
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_JOURNEY_TEAM";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            // Without a stored league, or with a club it doesn't know, there is nothing to show,
            // and the screen closes before selectedTeam is used.
            if (Studio.GetJourneyLeagueInfo()?.GetTeamById((args as JourneyArgs)?.TeamId) is not { } team)
            {
                Finish(true);
                return;
            }

            selectedTeam = team;
            TeamLogo.Source = TeamUiUtils.GetTeamLogo(team.GetTeamLogo());
            (TeamCity.Text, TeamName.Text, TeamRecord.Text) = (team.TeamCity, team.TeamName, $"{team.Wins}-{team.Loses}");
        }

        // Also done on the way back, because the player screen may have stored a newer roster
        // after a training or a vote.
        ShowPlayers(Studio.GetTeamJourneyPlayers(selectedTeam.TeamId));
        LoadPlayers().Watch();
    }

    private async Task LoadPlayers()
    {
        JourneyTeamResponse? loaded = await StudioApi.GetJourneyTeamPlayers(GetSessionId(), selectedTeam.TeamId).OrNothing();
        if (loaded is not { Success: true })
        {
            ToastWithTranslation("journey_loading_error");
            return;
        }

        // Rows that haven't changed stay: the player may be about to open one.
        bool isNew = JsonConverter.ToJson(loaded.ListPlayers) != JsonConverter.ToJson(Studio.GetTeamJourneyPlayers(selectedTeam.TeamId));
        // Must come after the comparison, which reads the old roster from the same store.
        Studio.SaveJourneyPlayers(selectedTeam.TeamId, loaded.ListPlayers);
        if (isNew && IsOnTop)
        {
            ShowPlayers(loaded.ListPlayers);
        }
    }

    /// <summary>
    /// Sorted by position; players of the same position keep the order of the roster. Null, when
    /// nothing is stored yet, leaves the list empty until LoadPlayers is done.
    /// </summary>
    private void ShowPlayers(List<JourneyPlayer>? players) =>
        Players.ItemsSource = players?.OrderBy(player => player.Position).Select(player => JourneyPlayerRow.Of(player, selectedTeam, Studio.GetJourneyLeagueInfo()?.Season ?? 0)).ToList();

    private void OnPlayerOpened(object? sender, RowOpenedEventArgs e) =>
        NavigateToScreen<JourneyPlayerScreen>(new JourneyArgs(selectedTeam.TeamId, ((JourneyPlayerRow)e.Item).Player.PlayerId));

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
