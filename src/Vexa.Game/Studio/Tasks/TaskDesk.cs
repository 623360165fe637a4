/*
 * Serves a weekly set of tasks, one more opening each day, and keeps the player's best score for
 * each. The set is not stored: CreateEvent builds it from the week number whenever it is needed,
 * so what the client is shown and what Book scores by come from the same entries. A player's
 * record is reached through Open, which first exchanges one of another week. Rival coaches have no
 * record here, and their totals are computed from rolls.
 */
using ConditionType = Vexa.Game.Online.MpTaskCondition.ConditionType;
using TaskType = Vexa.Game.Online.MpTask.TaskType;

namespace Vexa.Game.Studio;

/// <summary>Sets the week's tasks, one a day, and scores the games that are played for them.</summary>
internal sealed class TaskDesk : StudioDesk
{
    private const int GamePrice = 40;
    private const int PerPoint = 6;
    private const int PerAssist = 12;
    private const int PerRebound = 10;

    /// <summary>A street game ends at 21.</summary>
    private const int StreetFactor = 5;

    /// <summary>More than that no team has ever had.</summary>
    private const int MostOfAnything = 150;

    public override IReadOnlyList<string> Paths => ["vezored/"];

    /// <summary>What is set is the same for all.</summary>
    public override bool IsOpenToAll => true;

    /// <summary>
    /// The order of the arms counts: the week's set is answered without an account, then the second
    /// arm refuses whoever has none, so the arms below it can rely on one.
    /// </summary>
    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        "vezored/current" => new MpTaskWeekResponse
        {
            Success = true,
            Event = CreateEvent(),
            CurrentDay = StudioClock.DayOfWeek + 1,
            GamePrice = GamePrice,
            NextResetTime = StudioClock.Tomorrow,
        },
        _ when request.Visitor.Account is null => throw new StudioRefusal("studio_refused_session"),
        "vezored/logged/user" => Describe(Open(account)),
        "vezored/logged/play" => Book(request, account),
        _ => throw Unknown(),
    };

    /// <summary>What another coach has in his drums until now.</summary>
    public static int GetTotal(Coach coach) =>
        Enumerable.Range(0, StudioClock.DayOfWeek + 1).Sum(day => coach.Roll("task played " + day, StudioClock.ThisWeek) < 0.3 + 0.7 * coach.Diligence ? 700 + (int)(800 * coach.Roll("task " + day, StudioClock.ThisWeek)) : 0);

    /// <summary>
    /// Goes through Open, so asking for the total can itself move the account to the new week.
    /// </summary>
    public static int GetTotal(StudioAccount account) => Open(account).Scores.Sum();

    private static TaskRecord Open(StudioAccount account)
    {
        TaskRecord record = account.Tasks;
        if (record.Week != StudioClock.ThisWeek)
        {
            account.Tasks = account.LeftTasks.Exchange(record, known => known.Week == StudioClock.ThisWeek) ?? new TaskRecord { Week = StudioClock.ThisWeek };
            // Only the scores begin anew. The energy goes on from the old record, so the change of
            // week doesn't refill it.
            account.Tasks.Energy = record.Energy;
        }

        return account.Tasks;
    }

    private static MpTaskWeek CreateEvent()
    {
        List<List<TaskWeeks.Entry>> weeks = GameAssets.Get<TaskWeeks>().ListWeeks;
        // The number of a stored week can come back, so it only picks the entries and their texts.
        // The Id is ThisWeek, which Book compares with the one in the report.
        int number = StudioClock.GetTurn(StudioClock.ThisWeek, weeks.Count, shift: 2);
        return new MpTaskWeek
        {
            Id = StudioClock.ThisWeek,
            Title = "tasks_" + number,
            Week = StudioClock.ThisWeek,
            ListTasks = [.. weeks[number].Select((entry, day) => CreateTask(entry, number, day))],
        };
    }

    private static MpTask CreateTask(TaskWeeks.Entry entry, int week, int day)
    {
        // In a street game 21 points are worth 21 * 30 = 630, as many as 105 points at 6 each in
        // another game.
        int factor = entry.Type == TaskType.Blacktop ? StreetFactor : 1;
        // Only week and day are in the key, and no player, so the opponent is drawn alike for
        // everybody.
        string key = $"task {StudioClock.ThisWeek} {day}";
        return new MpTask
        {
            Id = day,
            Name = $"tasks_{week}_{day}",
            ColorCode = entry.Color,
            Type = entry.Type,
            Team = CoachTeams.CreateCompact(key, CoachTeams.DrawIdentity(key) with { Color = entry.Color }, entry.Strength, 0),
            // Without a condition nobody would look whether the starters are trained.
            ListConditions = [new MpTaskCondition { Type = entry.Condition, ValueInt = entry.Condition == ConditionType.LEGEND_COUNT ? 1 : 0 }],
            Modifiers = entry.Modifiers,
            GoalScore = entry.Goal,
            ScoringPerPoint = PerPoint * factor,
            ScoringPerAssists = PerAssist * factor,
            ScoringPerReb = PerRebound * factor,
        };
    }

    private static MpTaskProgress Describe(TaskRecord record) => new()
    {
        Success = true,
        TotalScore = record.Scores.Sum(),
        Scores = [.. record.Scores],
        Energy = record.Energy.GetLeft(TaskRecord.GamesADay),
    };

    /// <summary>A game that is bought when none is left costs no energy; the player's club pays for it.</summary>
    private static MpTaskGameResponse Book(StudioRequest request, StudioAccount account)
    {
        int day = request.GetInt("taskId");
        // Earlier days of this week can still be played, later ones are refused. The check also
        // keeps day a valid index for ListTasks and Scores.
        if (request.GetInt("vezoredId") != StudioClock.ThisWeek || day < 0 || day > StudioClock.DayOfWeek)
        {
            throw new StudioRefusal("studio_refused_task");
        }

        (int home, int visitor, int rebounds, int assists) = (request.GetScore("d"), request.GetScore("v"), request.GetInt("mp2"), request.GetInt("mp3"));
        // Stands before anything is counted, so a refused report costs no energy and leaves the
        // best score alone.
        if (rebounds is < 0 or > MostOfAnything || assists is < 0 or > MostOfAnything)
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        TaskRecord record = Open(account);
        MpTask task = CreateEvent().ListTasks[day];
        // In an ordinary game 60 points, 40 rebounds and 20 assists make 360 + 400 + 240 = 1000.
        int score = home * task.ScoringPerPoint + rebounds * task.ScoringPerReb + assists * task.ScoringPerAssists;
        if (record.Energy.GetLeft(TaskRecord.GamesADay) > 0)
        {
            record.Energy.Begin(TaskRecord.GamesADay);
        }

        // Has to be compared before the next line raises the stored score, or no game could be a
        // best one. An equal score is none.
        bool isBest = score > record.Scores[day];
        record.Scores[day] = Math.Max(score, record.Scores[day]);
        account.OnGamePlayed(home > visitor);
        return new MpTaskGameResponse
        {
            Success = true,
            Score = score,
            Energy = record.Energy.GetLeft(TaskRecord.GamesADay),
            IsPersonalBest = isBest,
            IsGoalAchieved = score >= task.GoalScore,
        };
    }
}
