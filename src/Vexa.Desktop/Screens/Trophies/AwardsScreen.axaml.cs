/*
 * Shows a club's trophies and honors, and for the coach's own club also the rings and some
 * achievements. OnNavigateTo settles which club it is and hands it to UpdateUi, which fills the
 * panels and then calls ShowView to choose between hands and honors. The club and the chosen view
 * stay as they are on the way back, while the contents are filled anew.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Trophies;

/// <summary>
/// The trophy room. At home the coach looks at the rings on his hands, at his trophies and at what he has achieved; of another club he sees
/// the shelf and the honors.
/// </summary>
public sealed partial class AwardsScreen : AbstractPlayerScreen
{
    /// <summary>The latest ones, and below them those that are the easiest to win next.</summary>
    private const int ShownAchievements = 8;
    private const int LatestAchievements = 4;

    /// <summary>
    /// Taken from the arguments, or else the coach's club. It is set on the way in only, so a
    /// return shows the same club.
    /// </summary>
    private string? teamId;

    public AwardsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_AWARDS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On a return the choice is left alone, so the coach finds the view that he had left.
        if (!fromBack)
        {
            teamId = (args as AwardsArgs)?.TeamId ?? CoachTeam?.Id;
            ViewChoice.ItemsSource = GetStringArray("awards_views");
            ViewChoice.SelectedIndex = 0;
        }

        if (Season is { } current && current.GetTeamById(teamId) is { } team)
        {
            UpdateUi(current, team);
        }

        if (!fromBack)
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterChallenge.SeeAwards);
        }
    }

    private void UpdateUi(BasketballSeason current, BasketballTeam team)
    {
        bool isAtHome = team == CoachTeam;
        TrophyCabinet cabinet = new(team);
        Room.Team = team;
        Look.SetTeamColor(this, isAtHome ? null : TeamUiUtils.GetTeamColor(team));
        Shelf.Show(cabinet.ListPlaces(current.Mode));
        // The profile goes along only at home and in a mode that leads the team; otherwise the
        // honors get null.
        Honors.Show(current, team, cabinet, isAtHome && current.Mode.LeadsTeam ? PlayerProfile : null);
        Views.IsVisible = AchievementsPanel.IsVisible = isAtHome;
        if (isAtHome)
        {
            List<TrophyCabinet.WonRing> rings = cabinet.ListRings();
            Hands.Show(FindOwner(current, team), team, rings);
            RingsButton.Content = GetString("awards_all_rings", GameAssets.Get<CollectableRings>().ListRings.Count);
            ShowAchievements();
        }

        // Comes last because it reads the visibility of the views set above.
        ShowView();
    }

    /// <summary>
    /// The rings sit on the followed player's hands if the mode has one and he is found in the
    /// season, otherwise on those of the coach.
    /// </summary>
    private static Person FindOwner(BasketballSeason current, BasketballTeam team) =>
        current.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayerFromSeason(current) is { } player ? Avatar.Of(player) : Person.CoachOf(team);

    private void ShowAchievements()
    {
        List<AchievementRow> rows = AchievementRow.List();
        // Sorting keeps the order among equals, so within one rarity the categories stay in their
        // order.
        List<AchievementRow> locked = [.. rows.Where(row => !row.IsUnlocked).OrderBy(row => row.Rarity)];
        List<AchievementRow> latest = AchievementRow.ListLatest(rows);
        AchievementsCount.Text = GetString("achievements_count", latest.Count, rows.Count);
        // Two won achievements leave room for six locked ones; ten won ones are cut to four and
        // leave room for four. Once nothing is locked, no more than four are shown.
        Achievements.ItemsSource = latest.Take(LatestAchievements).Concat(locked).Take(ShownAchievements).ToList();
    }

    /// <summary>
    /// Hands need both the own club and the first choice. For another club the views are hidden, so
    /// the honors show whatever is selected.
    /// </summary>
    private void ShowView()
    {
        Hands.IsVisible = Views.IsVisible && ViewChoice.SelectedIndex == 0;
        Honors.IsVisible = !Hands.IsVisible;
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnViewChosen(object? sender, SelectionChangedEventArgs e) => ShowView();

    private void OnRingsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<CollectableRingsScreen>();

    private void OnAchievementsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<AchievementsScreen>();

    /// <summary>
    /// Only a won achievement can be opened, so a locked one isn't shared from here.
    /// </summary>
    private void OnAchievementOpened(object? sender, RowOpenedEventArgs e) => AchievementsScreen.Share(this, (AchievementRow)e.Item);
}
