namespace Vexa.Game.CareerModes;

/// <summary>A running challenge: what has to be reached by when, how far the coach is, and what it pays.</summary>
[SavedRecord]
public class Challenge
{
    [SavedRecord]
    public enum ChallengeState
    {
        IN_PROGRESS = 0,

        /// <summary>Achieved, and waiting to be collected.</summary>
        WAITING = 1,

        COMPLETED = 2,
    }

    [SavedRecord]
    public enum ChallengeReward
    {
        TRAINING_POINTS = 0,
    }

    public string Id = "";

    /// <summary>-1 outside the chain of a new coach's first challenges.</summary>
    public int StarterId = -1;

    public string Title = "";
    public string Description = "";
    public string Hint = "";
    public ChallengeModel.ChallengeType Type;
    public ChallengeState State;
    public bool IsDaily;
    public bool IsWeekly;
    public bool IsStarter;
    public float ValueToAchieve;
    public float Progress;
    public ChallengeReward Reward;
    public int RewardValue;
    public double EndChallengeTs;

    /// <summary>The starter challenge that follows, or -1.</summary>
    public int UnlockedChallengeId = -1;

    /// <summary>The one player whose deeds count, when the challenge is about him.</summary>
    public string? PlayerId;

    public string ModelTemplateId { get; set; } = "";

    /// <summary>In milliseconds.</summary>
    public double Duration => IsDaily ? TimeUtils.DayMilliseconds : TimeUtils.WeekMilliseconds;

    public bool IsWaiting => State == ChallengeState.WAITING;

    public void AddProgress(float progress) => SetProgress(Progress + progress);

    public void SetProgress(float progress)
    {
        Progress = Math.Min(progress, ValueToAchieve);
        if (Progress == ValueToAchieve)
        {
            State = ChallengeState.WAITING;
        }
    }

    public int GetProgressPercentage() => (Progress * 100 / ValueToAchieve).TruncateToInt();

    /// <summary>
    /// Whether its time is over. So is that of a challenge which begins in the future: it was made while the clock was ahead. The first steps of a
    /// new coach wait for him.
    /// </summary>
    public bool IsExpired(double currentTs) => !IsStarter && (EndChallengeTs < currentTs || EndChallengeTs - Duration > currentTs);

    /// <summary>Whether there was still time for it when the other one began.</summary>
    public bool EndsAfterBeginOf(Challenge other) => EndChallengeTs > other.EndChallengeTs - other.Duration;
}
