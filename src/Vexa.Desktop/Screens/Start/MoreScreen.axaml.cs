using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;
using Vexa.Desktop.Screens.Settings;

namespace Vexa.Desktop.Screens.Start;

/// <summary>What lies beside the career: the way out, the settings, help, the account and the studio.</summary>
public sealed partial class MoreScreen : AbstractPlayerScreen
{
    private static readonly string[] Networks = ["discord", "twitter", "reddit", "facebook", "instagram"];

    public MoreScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        ShowCareer();
        if (!fromBack)
        {
            AddPlace("more_settings", MaterialIconKind.CogOutline, "Settings");
            AddPlace("more_help", MaterialIconKind.HelpCircleOutline, "More/Help");
            AddPlace("more_notes", MaterialIconKind.NotebookOutline, "More/Notes");
            AddPlace("more_records", MaterialIconKind.MedalOutline, "Clubhouse/LeagueRecords");
            AddPlace("more_leaderboards", MaterialIconKind.PodiumGold, "MP/Leaderboards");
            AddPlace("more_legends", MaterialIconKind.CardsOutline, "Clubhouse/LegendsCollection");
            AddPlace("more_quiz", MaterialIconKind.MovieOpenPlayOutline, "More/OracleMain");
            AddPlace("more_draft_creator", MaterialIconKind.AccountMultiplePlusOutline, "Clubhouse/DraftCreator");
            AddPlace("more_mods", MaterialIconKind.Bookshelf, "More/Mods");
            AddPlace("more_colors", MaterialIconKind.PaletteOutline, "More/ColorsPicker");
            AddPlace("more_account", MaterialIconKind.AccountCircleOutline, "MP/MpAccount");
            AddPlace("more_about", MaterialIconKind.InformationOutline, "More/About");
            AddNetworks();
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MORE";

    public void OnMainMenuClick()
    {
        DataContainer.Instance.RestartGame();
        ScreenManager.DisplayScene("MainMenuScene");
    }

    private void ShowCareer()
    {
        if (coachTeam is { } team)
        {
            (Logo.Source, Roofs.Source) = (TeamUiUtils.GetTeamLogo(team), TeamUiUtils.GetBackground(team));
            Edits.IsVisible = Career.Mode.LeadsTeam;
            Jersey.DisplayTeamJersey(team, team.GetBestPlayer());
            (City.Text, Team.Text, Coach.Text) = (team.city, team.name, GetString("create_team_coach_label", team.coachName));
        }
    }

    private void OnEditTeamClick(object? sender, RoutedEventArgs e)
    {
        if (coachTeam is { } team)
        {
            EditTeamSheet sheet = new();
            sheet.SetTeams(team, team);
            sheet.Changed += ShowAnew;
            sheet.Show();
        }
    }

    private void OnEditJerseyClick(object? sender, RoutedEventArgs e) => NavigateToScreen("Lineup/JerseyEditor");

    private void OnEditCoachesClick(object? sender, RoutedEventArgs e)
    {
        EditCoachesSheet sheet = new();
        sheet.Changed += ShowAnew;
        sheet.Show();
    }

    /// <summary>The window wears the club's colour, and the side bar its names.</summary>
    private void ShowAnew() => ScreenManager.SwitchTo(nameof(MoreScreen));

    private void OnMainMenuButtonClick(object? sender, RoutedEventArgs e) => OnMainMenuClick();

    /// <summary>A place whose screen doesn't exist is not offered.</summary>
    private void AddPlace(string key, MaterialIconKind icon, string screenName) =>
        Places.Children.Add(new ExplainedButton(GetString(key), GetString($"{key}_details"), icon, () => NavigateToScreen(screenName)));

    private void AddNetworks()
    {
        Community.IsVisible = AppConsts.HasStudioPages;
        foreach (string network in Networks)
        {
            Button link = new() { Content = GetString($"more_{network}"), Classes = { "link" } };
            link.Click += (_, _) => OpenLink(AppConsts.GetCommunityUrl(network));
            Community.Children.Add(link);
        }
    }
}
