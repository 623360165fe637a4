/*
 * Shows the coached club at the top and below it the ways to other screens and to the community
 * pages. OnNavigateTo fills in the club at each visit, but adds the places and links only on the
 * way in, as they stay on the screen. Changes made in the two edit sheets lead through ShowAnew,
 * which switches to MoreScreen again instead of updating single controls.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Start;

/// <summary>What lies beside the career: the way out, the settings, help, the account and the studio.</summary>
public sealed partial class MoreScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Each name serves twice: as the end of a text key, such as "more_discord", and as the
    /// argument of GetCommunityUrl. A new one needs both.
    /// </summary>
    private static readonly string[] Networks = ["discord", "twitter", "reddit", "facebook", "instagram"];

    public MoreScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Runs on the way back too, since a screen opened from here, such as the jersey editor,
        // may have changed the club.
        ShowCareer();
        if (!fromBack)
        {
            AddPlace<SettingsScreen>("more_settings", "poster.speakers");
            AddPlace<HelpScreen>("more_help", "relic.rulebook");
            AddPlace<NotesScreen>("more_notes", "goods.pen");
            AddPlace<LeagueRecordsScreen>("more_records", "records.gold");
            AddPlace<LeaderboardsScreen>("more_leaderboards", "relic.goldcup");
            AddPlace<LegendsCollectionScreen>("more_legends", "goods.card");
            AddPlace<OracleMainScreen>("more_quiz", "poster.clapper");
            AddPlace<DraftCreatorScreen>("more_draft_creator", "item.playbook");
            AddPlace<ModsScreen>("more_mods", "hint.books");
            AddPlace<ColorsPickerScreen>("more_colors", "gate.pot");
            AddPlace<MpAccountScreen>("more_account", "hint.key");
            // Asked only while the places are built, so an account that appears later doesn't add
            // this one to a screen that is already filled.
            if (StudioCache.GetInstance().HasAccount())
            {
                AddPlace<ReferralScreen>("more_referral", "relic.hand");
            }

            if (Newsletter.IsWritten)
            {
                AddPlace<RegisterNewsletterScreen>("more_newsletter", "relic.letter");
            }

            AddPlace<AboutScreen>("more_about", "relic.photo");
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
        // Without a coached team the header keeps what the markup gave it.
        if (CoachTeam is { } team)
        {
            (Logo.Source, Roofs.Source) = (TeamUiUtils.GetTeamLogo(team), TeamUiUtils.GetBackground(team));
            Edits.IsVisible = Career.Mode.LeadsTeam;
            // With a season running, the jersey is that of the player whom MyPlayerEngine finds in
            // it. With no season, or no such player, it falls to the best player of the team.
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
            // Subscribed before the sheet is shown, so that no change made in it is missed.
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

    /// <summary>
    /// One key yields both texts: "more_help" is the title and "more_help_details" the explanation.
    /// The target screen is only navigated to on a click, not when the button is made.
    /// </summary>
    private void AddPlace<TScreen>(string key, string thing) where TScreen : AbstractScreen, new() =>
        Places.Children.Add(new ExplainedButton(GetString(key), GetString($"{key}_details"), thing, () => NavigateToScreen<TScreen>()));

    private void AddNetworks()
    {
        // Hides the whole group when there are no studio pages; the links are still added to it.
        Community.IsVisible = AppConsts.HasStudioPages;
        foreach (string network in Networks)
        {
            Button link = new() { Content = GetString($"more_{network}"), Classes = { "link" } };
            link.Click += (_, _) => OpenLink(AppConsts.GetCommunityUrl(network));
            Community.Children.Add(link);
        }
    }
}
