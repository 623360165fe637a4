/*
 * Lists the current week's items for the calendar: the ride and the solo event for the whole week,
 * then a live event for each day, taken from the desks that run them.
 */
using EventType = Vexa.Game.Services.MpCalendarItem.EventType;

namespace Vexa.Game.Studio;

/// <summary>The week as it is announced. It follows from what runs.</summary>
internal static class EventCalendar
{
    public static List<MpCalendarItem> List()
    {
        LiveEvent solo = SoloEventDesk.Create(StudioClock.ThisWeek);
        // GetEntry wants the absolute day, the calendar item the days since Monday: the third day
        // is looked up as monday + 2 but entered as 2.
        int monday = StudioClock.GetMonday(StudioClock.ThisWeek);
        WeeklyEvents.Ride ride = WeeklyDesk.GetRide(StudioClock.ThisWeek);
        return
        [
            new MpCalendarItem("weekly_" + ride.Key, EventType.WeeklyLiveEvent, 0, StudioClock.DaysAWeek) { Color = ride.First },
            new MpCalendarItem(solo.Name, EventType.Misc, 0, StudioClock.DaysAWeek) { Color = solo.Color },
            .. Enumerable.Range(0, StudioClock.DaysAWeek).Select(day => (Day: day, Entry: LiveEventDesk.GetEntry(monday + day)))
                .Select(today => new MpCalendarItem($"live_day_{today.Entry.Id}", EventType.LiveEvent, today.Day, 1) { Color = today.Entry.Color }),
        ];
    }
}
