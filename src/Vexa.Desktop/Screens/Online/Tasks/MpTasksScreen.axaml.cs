/*
 * Shows a week of tasks, one machine a day, and plays the selected one for the best score. The
 * week, the player's progress and the selected index are the shared state; LoadTaskProgress
 * replaces week and progress together, and UpdateUi draws the machines and the task's panel from
 * them. OnPlayClick makes sure that the day is still current, checks the team and the energy,
 * plays, pays if needed, and lets BookScore merge the result into the progress. A coach's team is
 * required, so the screen closes at once without one.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using ConditionType = Vexa.Game.Online.MpTaskCondition.ConditionType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A launderette: each day opens a machine, and the best game of its task fills the drum.</summary>
public sealed partial class MpTasksScreen : AbstractMpScreen
{
    private const string Leaderboard = "vezoredTotalPoints";
    private const string Purpose = "mp_vezored";
    private const int PointsOfBigWash = 9000;

    // Units of the drawing.
    private const double FirstMachine = 42;
    private const double MachineStep = 164;
    private const double MachineTop = 222;

    private static readonly Size Machine = new(152, 424);

    /// <summary>
    /// Children of Room that come from the markup; ShowMachines deletes what follows them before it
    /// draws anew.
    /// </summary>
    private readonly int scenery;
    private MpTaskWeekResponse? week;
    /// <summary>
    /// Replaced as a whole, never changed in place: by a load, or by BookScore after a game.
    /// </summary>
    private MpTaskProgress? done;
    /// <summary>
    /// Used as a position in ListTasks, but set from task.Id when a door is clicked. This works
    /// only while each task's Id equals its position in the list.
    /// </summary>
    private int selected;

    public MpTasksScreen()
    {
        InitializeComponent();
        scenery = Room.Children.Count;
        // The week ends at a midnight, too.
        NextReset.Ended += () => LoadTaskProgress().Watch();
    }

    /// <summary>
    /// Null without a week or when selected lies beyond the list, so callers test it first.
    /// </summary>
    private MpTask? Task => week?.Event?.ListTasks.ElementAtOrDefault(selected);

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_VEZORED_TASKS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CoachTeam is null)
        {
            Finish(true);
            return;
        }

        // Coming back from another screen keeps the loaded data and the selected machine, and only
        // redraws.
        if (!fromBack)
        {
            (week, done) = (Studio.GetCurrentTasks(), Studio.GetCurrentTaskProgress());
            selected = ChooseTask(week);
            LoadTaskProgress().Watch();
        }

        UpdateUi();
    }

    /// <summary>The newest task that the team may play: today's, unless it lacks something for it.</summary>
    private static int ChooseTask(MpTaskWeekResponse? loaded)
    {
        // CurrentDay counts from 1 and task ids from 0, so day 3 gives 2. Without a week the
        // result is 0.
        int today = Math.Max(0, (loaded?.CurrentDay ?? 1) - 1);
        // Searches backwards from today: if the team is refused for task 2 but not for task 1, it
        // picks 1. If no open task suits the team, or there is no team, today's is chosen all the
        // same.
        int newest = CoachTeam is { } club ? loaded?.Event?.ListTasks.FindLastIndex(task => task.Id <= today && FindRefusal(task, club) is null) ?? -1 : -1;
        return newest < 0 ? today : newest;
    }

    private async Task LoadTaskProgress()
    {
        bool isNewDay = false;
        try
        {
            // Both answers are needed, so that scores never stand beside the tasks of another
            // load. If the first fails the pattern, the second isn't requested.
            if (await StudioApi.GetTasks() is { Event: not null } loaded && await StudioApi.GetTaskProgress(GetSessionId()) is { Success: true } own)
            {
                // Must be compared before week is overwritten on the next line. With no earlier
                // week the first comparison is already true, so week.CurrentDay isn't touched.
                isNewDay = loaded.Event.Id != week?.Event?.Id || loaded.CurrentDay != week.CurrentDay;
                (week, done) = (loaded, own);
                Studio.SaveTasks(loaded);
                Studio.SaveTaskProgress(own);
            }
            else if (done is null)
            {
                // Said only when there is no progress to show; otherwise the known state simply
                // stays.
                DisplayNetworkError();
            }
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
            DisplayNetworkError();
        }

        // The answers are stored by now. Drawing, and closing for lack of data, happen only if
        // this returns true.
        if (!await WaitUntilSeen())
        {
            return;
        }

        if (week?.Event is not { } current || done is null)
        {
            Finish(true);
            return;
        }

        // A plain refresh respects the player's choice; a new day or week selects afresh.
        selected = isNewDay ? ChooseTask(week) : selected;
        GlobalPlayerProfile.NoteIfNew(ref GlobalPlayerProfile.LastSeenTaskWeek, current.Id);
        UpdateUi();
    }

    private void UpdateUi()
    {
        if (week is not { Event: { } current })
        {
            return;
        }

        WeekTitle.Text = GetString(current.Title);
        Total.Text = GetString("tasks_points", Figures.Grouped(done?.Scores.Sum() ?? 0));
        // The week closes a number of whole days after the next reset: on day 5 two days later, on
        // day 7 at that very reset.
        End.Show(GetString("tasks_close"), week.NextResetTime + (7 - week.CurrentDay) * (double)TimeUtils.DayMilliseconds);
        Energy.Text = Figures.Whole(done?.Energy ?? 0);
        NextReset.Show(GetString("tournament_next_reset_label_formatter"), week.NextResetTime);
        // Negated so that the price reads as a loss: 50 is shown with a minus.
        Price.Text = GetString("mp_live_solo_reward_tp", Figures.Signed(-week.GamePrice));
        KeyboardPlace.Keep(Room, () => ShowMachines(current.ListTasks, week.CurrentDay));
        ShowTask();
    }

    private void ShowMachines(List<MpTask> tasks, int currentDay)
    {
        Room.Children.RemoveRange(scenery, Room.Children.Count - scenery);
        string[] days = CultureInfo.CurrentCulture.DateTimeFormat.AbbreviatedDayNames;
        foreach (MpTask task in tasks)
        {
            // The Id gives both the place and the day. Id 2 stands at 42 + 2 * 164 = 370, and
            // since the names start with Sunday, Id 0 takes index 1 and Id 6 wraps to 0.
            Room.Add(CreateMachine(task, currentDay, days[(task.Id + 1) % days.Length]), new Rect(new Point(FirstMachine + MachineStep * task.Id, MachineTop), Machine));
        }
    }

    private Viewbox CreateMachine(MpTask task, int currentDay, string day)
    {
        // On day 3 the tasks 0, 1 and 2 are open, so past days can still be played.
        bool isOpen = task.Id < currentDay;
        int score = done?.Scores.ElementAtOrDefault(task.Id) ?? 0;
        Color color = Color.Parse(task.ColorCode);
        // A closed machine, or a task without a team, has no jersey in its drum.
        JerseyPicture? jersey = isOpen && task.Team is { } team
            ? TeamUiUtils.GetJersey(new BasketballTeam(team.City, team.Name, task.ColorCode) { Logo = team.Logo }) with { Word = team.City, Number = task.Id + 4 }
            : null;
        // The selected machine wears the team's colour. CoachTeam can't be null in practice here,
        // because OnNavigateTo closes the screen before drawing without a team.
        Color panel = task.Id == selected ? TeamUiUtils.GetTeamColor(CoachTeam!) : Color.Parse(isOpen ? "#8E98A6" : "#B9BFC7");
        StackPanel words = new() { Margin = new Thickness(10, 232, 10, 0), Spacing = 4 };
        words.Children.Add(new TextBlock { Text = GetString(task.Name), FontSize = 15, FontWeight = FontWeight.ExtraBold, MaxLines = 2 });
        // The task's type serves as an index into the text array, so the two must keep the same
        // order. For closed tasks the wait counts from today: Id 4 on day 3 gives 2 days, Id 3
        // gives 1, which DescribeWait words as tomorrow.
        words.Children.Add(new TextBlock { Text = isOpen ? GetStringArray("mp_task_type")[(int)task.Type] : DescribeWait(task.Id - currentDay + 1), FontSize = 13, Classes = { "quiet" } });
        if (isOpen)
        {
            words.Children.Add(new TextBlock { Text = Figures.Grouped(score), FontSize = 26, FontWeight = Weights.Heavy });
            words.Children.Add(new TextBlock { Text = score >= task.GoalScore ? "✓ " + GetString("tasks_goal") : GetString("tasks_of", Figures.Grouped(task.GoalScore)), FontSize = 13, FontWeight = FontWeight.SemiBold, Classes = { "quiet" } });
        }

        // The drum's level is the score divided by the goal as a double, since whole numbers would
        // give 0 up to the goal: 4500 of 6000 is 0.75. It may exceed 1.
        Panel machine = new()
        {
            Width = Machine.Width,
            Height = Machine.Height,
            Children =
            {
                new PictureView { Source = new DrumPicture(panel, jersey, score / (double)task.GoalScore) },
                new TextBlock
                {
                    Text = day, FontSize = 15, FontWeight = FontWeight.ExtraBold, Foreground = Brush.Parse(isOpen ? "#FFD98A" : "#8E98A6"), Width = 66, TextWrapping = TextWrapping.NoWrap,
                    HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Left, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top, Margin = new Thickness(12, 18, 0, 0),
                },
                words,
            },
        };
        // A closed machine is a mere picture without a button, so its task can't be selected by
        // clicking.
        if (!isOpen)
        {
            return new Viewbox { Child = machine };
        }

        Button door = new() { Classes = { "drawn" }, Content = machine };
        door.Click += (_, _) =>
        {
            selected = task.Id;
            UpdateUi();
        };
        return new Viewbox { Child = door };
    }

    private string DescribeWait(int days) => days == 1 ? GetString("tasks_tomorrow") : GetString("mp_task_locked", days);

    private void ShowTask()
    {
        if (Task is not { Team: { } team } task)
        {
            return;
        }

        BasketballTeam opponent = new(team.City, team.Name, task.ColorCode) { Logo = team.Logo };
        OpponentLogo.Team = opponent;
        OpponentName.Text = opponent.ToString();
        // Condition types and modifier codes are used as indexes into these arrays, so a change in
        // the order of the texts changes the rules shown.
        string[] conditions = GetStringArray("mp_task_conditions"), modifiers = GetStringArray("mp_modifiers_descriptions");
        // Conditions come first, each closed with a full stop, then the modifiers, then the
        // scoring. A modifier code beyond the array adds an empty text instead of failing.
        Rules.Text = string.Join(" ", task.ListConditions.Where(condition => condition.Type != ConditionType.NONE).Select(condition => Describe(condition, conditions) + ".")
            .Concat(task.Modifiers.Select(code => modifiers.ElementAtOrDefault(code) ?? ""))
            .Append(GetString("tasks_scoring")));
        // The same check guards OnPlayClick, so the note tells beforehand what a click on play
        // would answer.
        string? refusal = FindRefusal(task, CoachTeam!);
        Note.Text = GetString(refusal ?? "tasks_drum");
        Note.Classes.Set("quiet", refusal is null);
        Note.Classes.Set("strong", refusal is not null);
    }

    /// <summary>The key of what the coach's team lacks for a task; nothing when it may play.</summary>
    private static string? FindRefusal(MpTask task, BasketballTeam club) =>
        !task.IsOpenTo(club) ? "mp_task_condition_locked"
        : !task.IsTrainedEnough(club) ? "mp_task_condition_trained_mode"
        : null;

    /// <summary>
    /// Fills the placeholder with a name for an event player and with the number for the other
    /// types. An unknown player leaves the place empty.
    /// </summary>
    private static string Describe(MpTaskCondition condition, string[] texts) => string.Format(
        CultureInfo.CurrentCulture,
        texts[(int)condition.Type],
        condition.Type == ConditionType.EVENT_PLAYER ? GameAssets.Get<MpEventPlayersCollections>().GetPlayerById(condition.ValueString ?? "")?.Name : condition.ValueInt);

    private async void OnPlayClick(object? sender, RoutedEventArgs e)
    {
        // False only for a known week of another day; without a week the check further down ends
        // the attempt.
        if (week?.IsOfToday() == false)
        {
            // Nobody pays for a game that the new day brings.
            (int chosen, int? before) = (selected, week.Event?.Id);
            await LookAgain(LoadTaskProgress);
            // In another week the same index would mean a different task, so the player has to
            // choose again.
            if (week.Event?.Id != before)
            {
                return;
            }

            // The reload may have moved the selection to the new day's task; within the same week
            // the player's own choice is put back.
            selected = chosen;
        }

        if (Task is not { Team: { } team } task || done is not { } own || week is not { Event: { } current } || CoachTeam is not { } club)
        {
            return;
        }

        if (FindRefusal(task, club) is { } refusal)
        {
            ToastWithTranslation(refusal);
            return;
        }

        // Decided before the match and kept, because the energy in the answer already belongs to
        // the time after it.
        bool isBought = own.Energy < 1;
        // Only checks the balance and asks; the points are taken after the match.
        if (isBought && !await Afford(club, week.GamePrice))
        {
            return;
        }

        BasketballTeam opponent = team.CreateBasketballTeam();
        // Leaving the plans or getting no result from PlayMatch ends here, before anything is paid
        // or booked. The report carries the Id of the week in which the game began.
        if (!await new PlansPopup(club, opponent).Show()
            || await PlayMatch(opponent, match => StudioApi.OnTaskGamePlayed(GetSessionId(), task.Id, match, current.Id), task.GetRules(), task.Type == MpTask.TaskType.Blacktop) is not var (match, worth))
        {
            return;
        }

        if (isBought)
        {
            // Paid when the game counts: one that can't be booked costs nothing.
            ClubPurse.Pay(club, week.GamePrice, Purpose);
            SendEvent("EVENT_MP_VEZORED_GAME_TP");
        }

        BookScore(task, own, match, worth);
        await Follow(match);
        // The strongest news wins: a reached goal hides a personal best, and that hides the plain
        // score.
        Toast(GetString(worth.IsGoalAchieved ? "tasks_reached" : worth.IsPersonalBest ? "tasks_best" : "tasks_score", Figures.Grouped(worth.Score)));
        ShowBoxScore(match, null);
    }

    private void BookScore(MpTask task, MpTaskProgress own, OnlineMatch match, MpTaskGameResponse worth)
    {
        SendEvent("EVENT_MP_VEZORED_GAME_END");
        // Works on a copy, so the progress held by the caller keeps its old scores.
        int[] scores = [.. own.Scores];
        // Only the best game counts: after 3200 a game of 2800 changes nothing. The Id must lie
        // within the array.
        scores[task.Id] = Math.Max(scores[task.Id], worth.Score);
        // The total is summed anew from the merged scores, while the energy comes from the
        // server's answer.
        done = new MpTaskProgress { Success = true, Scores = scores, TotalScore = scores.Sum(), Energy = worth.Energy };
        Studio.SaveTaskProgress(done);
        if (done.TotalScore >= PointsOfBigWash)
        {
            UnlockAchievement(Milestone.WeeklyTasks9000, true);
        }

        if (match.HasWon)
        {
            SendEvent("EVENT_MP_VEZORED_GAME_END_WIN");
            // Reported only for a win, although the toast announces a reached goal after a defeat
            // as well.
            if (worth.IsGoalAchieved)
            {
                SendEvent("EVENT_MP_VEZORED_GOAL_ACHIEVED");
            }
        }
    }

    private async Task<bool> Afford(BasketballTeam club, int price)
    {
        // Points equal to the price are enough.
        if (club.TrainingPoints < price)
        {
            ToastWithTranslation("mp_task_error_tp");
            return false;
        }

        return await new ConfirmPopup(GetString("mp_task_confirm_title"), GetString("mp_task_confirm_hint", price, club.TrainingPoints), GetString("cancel"), GetString("mp_tip_off")).Show();
    }

    private void OnLeaderboardClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(Leaderboard);

    private void OnOpenHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_tasks");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
