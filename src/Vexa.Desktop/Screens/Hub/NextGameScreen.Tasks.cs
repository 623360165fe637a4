/*
 * Fetches the week's tasks in the background once the coach has arrived, and turns them into a
 * call for the hub. The call lasts until the profile's LastSeenTaskWeek equals the id of the
 * tasks.
 */
using Material.Icons;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>New tasks of the week are called out until the coach has been at the station.</summary>
public sealed partial class NextGameScreen
{
    private MpTaskWeekResponse? weeksTasks;

    private async Task LoadWeeksTasks()
    {
        // An answer that is still of today is used again, so coming back to the hub doesn't load
        // it anew.
        if (weeksTasks?.IsOfToday() == true || Season is not { } current || !CanPlayMp(current, true) || !StudioCache.GetInstance().HasAccount())
        {
            return;
        }

        weeksTasks = await StudioCache.GetInstance().LoadTasks();
        // Season and team are read again, since both may have changed during the load.
        if (IsOnTop && Season is { } now && CoachTeam is { } team)
        {
            ShowCalls(now, team);
        }
    }

    private HubCall? FindNewTasks() =>
        weeksTasks is { Event: { } tasks } && tasks.Id != DataContainer.Instance.GetGlobalPlayerProfile().LastSeenTaskWeek
            ? new HubCall(MaterialIconKind.WashingMachine, GetString("hub_tasks"), GetString(tasks.Title), typeof(MpStationScreen))
            : null;
}
