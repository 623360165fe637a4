using ConditionType = Vexa.Game.Online.MpTaskCondition.ConditionType;
using TaskType = Vexa.Game.Online.MpTask.TaskType;

namespace Vexa.Game.Online;

/// <summary>The tasks of each week, Monday's first. Weeks come one after the other and over again.</summary>
public sealed class TaskWeeks
{
    public List<List<Entry>> ListWeeks { get; init; } = [];

    /// <summary>Its name is the text "tasks_{week}_{day}".</summary>
    /// <param name="Type">What kind of game it is.</param>
    /// <param name="Strength">How good the other team is, from 1 to 99.</param>
    /// <param name="Goal">The score that completes it.</param>
    /// <param name="Color">Of the other team.</param>
    public sealed record Entry(TaskType Type, int Strength, int Goal, string Color)
    {
        public ConditionType Condition { get; init; }

        public int[] Modifiers { get; init; } = [];
    }
}
