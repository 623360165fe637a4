namespace Vexa.Game.Baseball;

/// <summary>Who pitches after the starter, and until when.</summary>
[SavedRecord]
public class BullpenManager
{
    /// <summary>Who has allowed more leaves.</summary>
    public const int RunsBeforeRelieverChange = 2;

    private const int LastInning = 9;
    private const int CloseGame = 2;
    private const int LeastEnergyOfCloser = 50;

    /// <summary>Thrown since the last change.</summary>
    public int CurrentPitchesCount { get; private set; }

    /// <summary>Nobody while the starter pitches.</summary>
    public string? CurrentRelieverId { get; private set; }

    public int BullpenAllowedRuns { get; private set; }
    public int CurrentRelieverAllowedRuns { get; private set; }
    public List<string> ListUsedRelieversId { get; private set; } = [];

    /// <summary>The coach has asked for a change.</summary>
    public bool IsChangedRequested { get; private set; }

    public string? RequestPitcherId { get; private set; }
    public bool HasBullpenBeenCalled { get; private set; }

    public void AddPitchesToCount(int pitches) => CurrentPitchesCount += pitches;

    public void CallToBullpen(string? relieverId) => (IsChangedRequested, RequestPitcherId) = (true, relieverId);

    public bool HasRelieverPlayed(BaseballPitcher pitcher) => ListUsedRelieversId.Contains(pitcher.Id);

    public void IncreaseAllowedRuns()
    {
        if (CurrentRelieverId is not null)
        {
            BullpenAllowedRuns++;
            CurrentRelieverAllowedRuns++;
        }
    }

    /// <param name="bullpen">In the order in which they come in.</param>
    /// <param name="inning">The game's.</param>
    /// <param name="runsDifferential">Between the two teams, whoever leads.</param>
    public BaseballPitcher GetNextReliever(List<BaseballPitcher> bullpen, int inning, int runsDifferential)
    {
        int current = Math.Max(0, bullpen.FindIndex(pitcher => pitcher.Id == CurrentRelieverId));
        BaseballPitcher next = bullpen[current];
        if (IsChangedRequested || ShouldChangeReliever(bullpen) || ShouldChangeForCloser(bullpen, inning, runsDifferential))
        {
            next = bullpen.Find(pitcher => pitcher.Id == RequestPitcherId)
                ?? (ShouldChangeForCloser(bullpen, inning, runsDifferential) ? GetCloser(bullpen) : null)
                ?? bullpen[CurrentRelieverId is null ? current : Math.Min(current + 1, bullpen.Count - 1)];
            (IsChangedRequested, RequestPitcherId) = (false, null);
        }

        HasBullpenBeenCalled = true;
        Bring(next);
        return next;
    }

    /// <summary>He has allowed too much, or is exhausted, and there is another one.</summary>
    public bool ShouldChangeReliever(List<BaseballPitcher> bullpen) =>
        CurrentRelieverId is not null && !IsLast(bullpen)
        && (CurrentRelieverAllowedRuns > RunsBeforeRelieverChange || bullpen.Find(pitcher => pitcher.Id == CurrentRelieverId) is { Energy: 0 });

    /// <summary>A close game in its last inning belongs to the closer, if he is fresh.</summary>
    public bool ShouldChangeForCloser(List<BaseballPitcher> bullpen, int inning, int runsDifferential) =>
        inning == LastInning && runsDifferential <= CloseGame && !IsLast(bullpen) && GetCloser(bullpen) is { Energy: >= LeastEnergyOfCloser };

    /// <summary>Whom the coach has named, until he has pitched.</summary>
    public BaseballPitcher? GetCloser(List<BaseballPitcher> bullpen) => bullpen.Find(pitcher => pitcher.IsSetAsCloser && !HasRelieverPlayed(pitcher));

    private bool IsLast(List<BaseballPitcher> bullpen) => bullpen.Count == 0 || bullpen[^1].Id == CurrentRelieverId;

    private void Bring(BaseballPitcher pitcher)
    {
        if (CurrentRelieverId != pitcher.Id)
        {
            CurrentRelieverAllowedRuns = 0;
            CurrentRelieverId = pitcher.Id;
        }

        if (!HasRelieverPlayed(pitcher))
        {
            ListUsedRelieversId.Add(pitcher.Id);
            CurrentPitchesCount = 0;
        }
    }
}
