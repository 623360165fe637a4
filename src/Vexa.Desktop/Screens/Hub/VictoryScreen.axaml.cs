/*
 * Fills the screen after a title, either for the coach or for the one player whose career it is.
 * OnNavigateTo decides between the two through hero, and counts titles, picks texts and starts the
 * celebration and its sound accordingly. The count stays in cupTitles, because sharing needs it
 * again later, together with the score already written on the screen.
 */
using Avalonia.Interactivity;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>The coach, or the one player whose career it is, has won the title.</summary>
public sealed partial class VictoryScreen : AbstractPlayerScreen
{
    /// <summary>The coach's own at all his clubs, or the player's.</summary>
    private int cupTitles;

    public VictoryScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back leaves the screen as it was, without a second celebration or sound.
        if (fromBack || Season is not { } current || CoachTeam is not { } team || PlayerProfile is not { } coach)
        {
            return;
        }

        // Null in a coach's career, and also when the team has no such player; all that follows
        // then speaks of the coach.
        BasketballPlayer? hero = Career.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayerFromTeam(team) : null;
        cupTitles = hero is null ? CoachsRecord.CountTitles(coach) : SeasonTitles.CountRings(hero);
        // The club's own titles, which can differ from cupTitles: a coach may have won his
        // elsewhere.
        Celebration.Show(team, SeasonTitles.Count(team), Words, hero);
        // Above a low hall it is dark.
        Night.Background = new ImmutableSolidColorBrush(ScheduleField.Shade(TeamUiUtils.GetTeamColor(team), 0.8));
        SeasonScore.Text = Figures.Whole(current.GetSeasonScore(team.Id));
        // Only hidden: the score's text is set in a race too, and OnShareClick reads it from
        // there.
        SeasonScorePanel.IsVisible = !Career.Mode.IsRace;
        VictoryText.Text = hero is null
            ? GetString(GetVictoryKey(cupTitles), CoachNames.GetFamilyName(team.CoachName), cupTitles)
            : GetString(GetPlayersKey(cupTitles), hero.Name, cupTitles);
        FxManager.Instance.PlaySound(FxManager.VictorySounds, false);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_VICTORY";

    /// <summary>
    /// The order of the arms matters: 1 to 3 have texts of their own, 4 to 9 fall to "fourth", and
    /// 10 already takes "dozen".
    /// </summary>
    private static string GetVictoryKey(int titles) => titles switch
    {
        1 => "end_season_victory_first",
        2 => "end_season_victory_second",
        3 => "end_season_victory_third",
        < 10 => "end_season_victory_fourth",
        _ => "end_season_victory_dozen",
    };

    /// <summary>
    /// From the third ring on the text stays the same, and the number is filled in by the caller.
    /// </summary>
    private static string GetPlayersKey(int rings) => rings switch
    {
        1 => "end_season_victory_first_my_player",
        2 => "end_season_victory_second_my_player",
        _ => "end_season_victory_third_my_player",
    };

    private async void OnShareClick(object? sender, RoutedEventArgs e)
    {
        // Without a team there is no name to share, and the click does nothing.
        if (CoachTeam is { } team)
        {
            await CopyToClipboard(GetString("end_season_share", Figures.Place(cupTitles), team.NameInTable(), SeasonScore.Text), "victory_share_done");
        }
    }

    private void OnContinueClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
