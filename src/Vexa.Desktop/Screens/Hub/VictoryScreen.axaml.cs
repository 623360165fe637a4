using Avalonia.Interactivity;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>The coach has won the title. It is not yet among those of his team.</summary>
public sealed partial class VictoryScreen : AbstractPlayerScreen
{
    private int cupTitles;

    public VictoryScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack || season is not { } current || coachTeam is not { } team)
        {
            return;
        }

        cupTitles = team.GetAwardsCount(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION) + 1;
        Celebration.Show(team, cupTitles);
        // Above a low hall it is dark.
        Night.Background = new ImmutableSolidColorBrush(ScheduleField.Shade(TeamUiUtils.GetTeamColor(team), 0.8));
        SeasonScore.Text = Figures.Whole(current.GetSeasonScore(team.id));
        VictoryText.Text = GetString(GetVictoryKey(cupTitles), CoachNames.GetFamilyName(team.coachName), cupTitles);
        FxManager.Instance.PlaySound(FxManager.VictorySounds, false);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_VICTORY";

    private static string GetVictoryKey(int titles) => titles switch
    {
        1 => "end_season_victory_first",
        2 => "end_season_victory_second",
        3 => "end_season_victory_third",
        < 10 => "end_season_victory_fourth",
        _ => "end_season_victory_dozen",
    };

    private async void OnShareClick(object? sender, RoutedEventArgs e)
    {
        if (coachTeam is { } team)
        {
            await CopyToClipboard(GetString("end_season_share", Figures.Place(cupTitles), team.city, team.name, SeasonScore.Text), "victory_share_done");
        }
    }

    private void OnContinueClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
