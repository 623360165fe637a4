/*
 * Gathers the events that are running as Departure records for the station. ListDepartures asks
 * one Find method for each kind of event; each returns null if its event is missing or over, and
 * otherwise turns the event and the player's progress into a train, an end time, a target screen
 * and a few figures. Trains are placed by day numbers on the same scale as Today, where a whole
 * week goes from 0 to DaysAWeek - 1.
 */
using Avalonia.Media;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What runs this week, and how the player stands in it. Most of it is for coaches.</summary>
public sealed partial class MpStationScreen
{
    /// <summary>In the order of the tracks.</summary>
    private IEnumerable<Departure> ListDepartures()
    {
        // The order here is the order of the tracks. The array calls its Find methods at once;
        // only the filter below is lazy.
        Departure?[] running = IsOnePlayer ? [FindRope(), FindPass(PassType.FP)] : [FindTasks(), FindWeekly(), FindRope(), FindDaily(), FindFair(), FindPass(PassType.SOLO)];
        // OfType drops the nulls, so the later trains move up when an event is missing.
        return running.OfType<Departure>();
    }

    private Departure? FindTasks()
    {
        if (Studio.GetCurrentTasks() is not { Event: { } tasks } week)
        {
            return null;
        }

        // A player without progress gets an empty one, so the figures below start from nothing
        // instead of failing on null.
        MpTaskProgress done = Studio.GetCurrentTaskProgress() ?? new MpTaskProgress();
        // The end is the next reset plus a day for each day after the current one: on day 5 of 7
        // two days are added, on day 7 none. A goal counts as reached when the score at the
        // position of the task's Id is at least GoalScore; a position beyond the list reads as 0.
        return new Departure(
            GetString(tasks.Title),
            new TrainPicture("shunter", 0, DaysAWeek - 1, Today, Color.Parse("#2F68C0"), Color.Parse("#F2B632")),
            week.NextResetTime + (DaysAWeek - week.CurrentDay) * (double)TimeUtils.DayMilliseconds,
            GetString("station_tasks_text", week.CurrentDay),
            typeof(MpTasksScreen),
            (Figures.Grouped(done.Scores.Sum()), GetString("station_points")),
            (Figures.OutOf(tasks.ListTasks.Count(task => done.Scores.ElementAtOrDefault(task.Id) >= task.GoalScore), tasks.ListTasks.Count), GetString("station_goals")),
            (Figures.Whole(done.Energy), GetString("station_games")));
    }

    private Departure? FindWeekly()
    {
        // Either sign of the end, the ride's own or the clock's, takes the train out of the
        // station.
        if (Studio.GetWeeklyLiveEvent() is not { } ride || ride.IsFinished() || ride.IsFinishedWithTime())
        {
            return null;
        }

        // Points and tickets come from the profile, and without one both read as 0.
        return new Departure(
            GetString(ride.Name),
            new TrainPicture("express", 0, DaysAWeek - 1, Today, Color.Parse(ride.Color), Color.Parse(ride.TrimColor)),
            ride.EndInMilliseconds,
            GetString(ride.ShortDescription),
            typeof(MpWeeklyLiveEventScreen),
            (Figures.Grouped(CurrentMpProfile?.WeeklyLiveEventPoints ?? 0), GetString(ride.PointsLabel)),
            (Figures.OutOf(CurrentMpProfile?.WeeklyLiveEventEnergy ?? 0, ride.MaxEnergy), GetString("weekly_tickets_left")))
        {
            EventName = "EVENT_MP_VEZORED_WEEKLY_CLICK",
        };
    }

    private Departure? FindRope()
    {
        // The season has to be found first, since the gate is asked about it. Any failed condition
        // means no train.
        if (Season is not { } current || !CareerGates.CanPullRope(current) || Studio.GetCurrentDailyMatchup() is not { } matchup || matchup.IsFinished())
        {
            return null;
        }

        // The day number on which the matchup ends. The time left is rounded up to whole days, and
        // the current day counts as the first: with 6 hours left 0.25 becomes 1, so it ends Today;
        // with 30 hours 1.25 becomes 2, so it ends at Today + 1. The train stands from the day
        // before until then.
        int end = Today + (int)Math.Ceiling((matchup.EndDateTs - TimeUtils.GetCurrentTimestamp()) / TimeUtils.DayMilliseconds) - 1;
        (string left, string right) = new SideScore(matchup.Side1Points, matchup.Side2Points).Texts;
        return new Departure(
            GetString(matchup.Title, GetString(matchup.Side1), GetString(matchup.Side2).LcFirst()),
            new TrainPicture("diesel", end - 1, end, Today, Color.Parse(matchup.Side1Color), Tones.Paper) { OtherHead = Color.Parse(matchup.Side2Color) },
            matchup.EndDateTs,
            GetString(IsOnePlayer ? "station_matchup_text_player" : "station_matchup_text"),
            typeof(MpDailyMatchupScreen),
            (left, GetString(matchup.Side1)),
            (right, GetString(matchup.Side2)));
    }

    private Departure? FindDaily()
    {
        if (Studio.GetCurrentLiveEvent() is not { } ride || !ride.IsOpen())
        {
            return null;
        }

        // The train starts and ends Today, as the ride lasts for one day. If the calendar has a
        // live event for tomorrow, its title takes the place of the description.
        return new Departure(
            GetString(ride.Name),
            new TrainPicture("handcar", Today, Today, Today, TeamUiUtils.ParseColor(ride.Color), TeamUiUtils.ParseColor(ride.TrimColor)),
            ride.EndInMilliseconds,
            FindTomorrow() is { } next ? GetString("live_tomorrow", GetString(next.Title)) : GetString(ride.Description),
            typeof(MpLiveEventScreen),
            (Figures.OutOf(CurrentMpProfile?.LiveEventEnergy ?? 0, ride.MaxEnergy), GetString("station_games")))
        {
            EventName = "EVENT_MP_VEZORED_DAILY_CLICK",
        };
    }

    private Departure? FindFair()
    {
        if (LiveOpsManager.GetInstance().GetActiveSoloEventById() is not { } fair)
        {
            return null;
        }

        MpLiveOpsSoloEventData done = Studio.GetSoloEventData(fair);
        return new Departure(
            GetString(fair.Name),
            new TrainPicture("steam", 0, DaysAWeek - 1, Today, TeamUiUtils.ParseColor(fair.Color), TeamUiUtils.ParseColor(fair.TrimColor)),
            fair.EndInMilliseconds,
            GetString(fair.Description),
            typeof(MpLiveOpsSoloEventScreen),
            (Figures.OutOf(done.CurrentScore, fair.Goal), GetString(fair.PointsLabel)),
            (Figures.OutOf(done.RemainingEnergy, fair.MaxEnergy), GetString("live_solo_swings")))
        {
            Args = new MpLiveSoloEventArgs(fair.Id),
        };
    }

    private Departure? FindPass(PassType type)
    {
        // The free track is needed as well as the pass, because its steps are the total in the
        // last figure.
        if (Studio.GetPass(type) is not { } pass || pass.GetFreeBattlePass() is not { } free)
        {
            return null;
        }

        Color first = CoachTeam is { } team ? TeamUiUtils.GetTeamColor(team) : Look.HouseColor;
        // The pass outlasts the week, so its train runs from -7 to 14, past both ends of the days
        // 0 to 6. The last claimed level counts from 0, so 1 is added to get a number of rewards:
        // level 4 shows as 5 taken.
        return new Departure(
            GetString(pass.BattlePassTitle),
            new TrainPicture(null, -DaysAWeek, 2 * DaysAWeek, Today, first, Color.Parse("#FF7A59")),
            pass.EndTime,
            GetString(HasBattlePassRewardAvailable(type) ? "battle_pass_reward_to_claim" : "station_pass_text"),
            typeof(BattlePassScreen),
            (Figures.Grouped(PassOffice.GetXp(type)), GetString("station_xp")),
            (Figures.OutOf(PassOffice.GetProgression(type).LastClaimedFreeRewardLevel + 1, free.ListSteps.Count), GetString("station_taken")))
        {
            Args = new MpBattlePassArgs(type),
        };
    }

    /// <summary>Sunday doesn't know yet what Monday brings.</summary>
    private static MpCalendarItem? FindTomorrow() =>
        LiveOpsManager.GetInstance().GetRemoteMpCalendar()?.Find(item => item.Type == MpCalendarItem.EventType.LiveEvent && item.StartDay == Today + 1);
}
