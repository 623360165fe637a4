/*
 * Shows one game day in Games and lets the coach step through the season or jump to a day. The
 * field currentDay is the only state: GoToDay sets it, and UpdateUi then redraws the games, the
 * subtitle and the two step buttons from it. A click on a game arrives through GameOpened and
 * leads to its score screen.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>The season's game days, one at a time.</summary>
public sealed partial class ScheduleScreen : AbstractScreen
{
    /// <summary>The day shown, counted from 0.</summary>
    private int currentDay;

    public ScheduleScreen()
    {
        InitializeComponent();
        Games.GameOpened += score => NavigateToScreen<GameScoreScreen>(score);
    }

    private static BasketballSeason? Season => BasketballDataContainer.Instance.GetSeason();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (!fromBack && Season is { } season)
        {
            // CurrentDay 5 opens index 4, labelled day 5; at CurrentDay 0 the Max keeps the index
            // from falling to -1. Coming back from a score skips this, so the day chosen before
            // stays.
            currentDay = Math.Max(0, season.CurrentDay - 1);
            UpdateUi();
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_SCHEDULE";

    /// <summary>The days of the playoffs are added as they come.</summary>
    private static int CountDays(BasketballSeason season) => Math.Max(season.DaysInSeason, season.ListGamedaysIds.Count);

    private void UpdateUi()
    {
        if (Season is { } season)
        {
            Games.Show(season, season.GetGameDay(currentDay), DataContainer.Instance.GetPlayerTeamId());
            Subtitle = GetString("season_standings_gameday_label", currentDay + 1, CountDays(season));
            PreviousButton.IsEnabled = currentDay > 0;
            // With 82 days the last index is 81, and 81 + 1 < 82 fails, so the button goes off
            // there.
            NextButton.IsEnabled = currentDay + 1 < CountDays(season);
        }
    }

    /// <summary>
    /// The day isn't checked here: the step buttons are disabled at both ends, and the picker
    /// offers only existing days.
    /// </summary>
    private void GoToDay(int day)
    {
        currentDay = day;
        UpdateUi();
    }

    private void OnPreviousDayClick(object? sender, RoutedEventArgs e) => GoToDay(currentDay - 1);

    private void OnNextDayClick(object? sender, RoutedEventArgs e) => GoToDay(currentDay + 1);

    private async void OnJumpToDayClick(object? sender, RoutedEventArgs e)
    {
        if (Season is { } season)
        {
            string[] days = [.. Enumerable.Range(1, CountDays(season)).Select(day => GetString("schedule_day", day))];
            int day = await new GenericStringPickerPopup().Show(GetString("schedule_jump"), days, currentDay);
            // The labels start at 1, but the picker answers with an index from 0, which fits
            // currentDay as it is. A negative answer leaves the day unchanged.
            if (day >= 0)
            {
                GoToDay(day);
            }
        }
    }
}
