using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;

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
            AddPlace<SettingsScreen>("more_settings", MaterialIconKind.CogOutline);
            AddPlace<HelpScreen>("more_help", MaterialIconKind.HelpCircleOutline);
            AddPlace<NotesScreen>("more_notes", MaterialIconKind.NotebookOutline);
            AddPlace<LeagueRecordsScreen>("more_records", MaterialIconKind.MedalOutline);
            AddPlace<LeaderboardsScreen>("more_leaderboards", MaterialIconKind.PodiumGold);
            AddPlace<LegendsCollectionScreen>("more_legends", MaterialIconKind.CardsOutline);
            AddPlace<OracleMainScreen>("more_quiz", MaterialIconKind.MovieOpenPlayOutline);
            AddPlace<DraftCreatorScreen>("more_draft_creator", MaterialIconKind.AccountMultiplePlusOutline);
            AddPlace<ModsScreen>("more_mods", MaterialIconKind.Bookshelf);
            AddPlace<ColorsPickerScreen>("more_colors", MaterialIconKind.PaletteOutline);
            AddPlace<MpAccountScreen>("more_account", MaterialIconKind.AccountCircleOutline);
            if (StudioCache.GetInstance().HasAccount())
            {
                AddPlace<ReferralScreen>("more_referral", MaterialIconKind.HumanGreetingProximity);
            }

            if (Newsletter.IsWritten)
            {
                AddPlace<RegisterNewsletterScreen>("more_newsletter", MaterialIconKind.EmailNewsletter);
            }

            AddPlace<AboutScreen>("more_about", MaterialIconKind.InformationOutline);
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
        if (CoachTeam is { } team)
        {
            (Logo.Source, Roofs.Source) = (TeamUiUtils.GetTeamLogo(team), TeamUiUtils.GetBackground(team));
            Edits.IsVisible = Career.Mode.LeadsTeam;
            Jersey.DisplayTeamJersey(team, (Season is { } current ? MyPlayerEngine.GetInstance().GetPlayerFromSeason(current) : null) ?? team.GetBestPlayer());
            (City.Text, Team.Text, Coach.Text) = (team.City, team.Name, GetString("create_team_coach_label", team.CoachName));
        }
    }

    private void OnEditTeamClick(object? sender, RoutedEventArgs e)
    {
        if (CoachTeam is { } team)
        {
            EditTeamSheet sheet = new();
            sheet.SetTeams(team, team);
            sheet.Changed += ShowAnew;
            sheet.Show();
        }
    }

    private void OnEditJerseyClick(object? sender, RoutedEventArgs e) => NavigateToScreen<JerseyEditorScreen>();

    private void OnEditCoachesClick(object? sender, RoutedEventArgs e)
    {
        EditCoachesSheet sheet = new();
        sheet.Changed += ShowAnew;
        sheet.Show();
    }

    /// <summary>The window wears the club's colour, and the side bar its names.</summary>
    private void ShowAnew() => ScreenManager.SwitchTo<MoreScreen>();

    private void OnMainMenuButtonClick(object? sender, RoutedEventArgs e) => OnMainMenuClick();

    private void AddPlace<TScreen>(string key, MaterialIconKind icon) where TScreen : AbstractScreen, new() =>
        Places.Children.Add(new ExplainedButton(GetString(key), GetString($"{key}_details"), icon, () => NavigateToScreen<TScreen>()));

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
