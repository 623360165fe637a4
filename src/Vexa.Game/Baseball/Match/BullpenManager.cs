namespace Vexa.Game.Baseball;

/// <summary>Who pitches after the starter, and until when.</summary>
[SavedRecord]
public class BullpenManager
{
    /// <summary>Who has allowed more leaves.</summary>
    public const int RUNS_BEFORE_RELIEVER_CHANGE = 2;

    private const int LastInning = 9;
    private const int CloseGame = 2;
    private const int LeastEnergyOfCloser = 50;

    /// <summary>Thrown since the last change.</summary>
    public int CurrentPitchesCount { get; private set; }

    /// <summary>Nobody while the starter pitches.</summary>
    public string? currentRelieverId { get; private set; }

    public int bullpenAllowedRuns { get; private set; }
    public int currentRelieverAllowedRuns { get; private set; }
    public List<string> listUsedRelieversId { get; private set; } = [];

    /// <summary>The coach has asked for a change.</summary>
    public bool isChangedRequested { get; private set; }

    public string? requestPitcherId { get; private set; }
    public bool hasBullpenBeenCalled { get; private set; }

    public void AddPitchesToCount(int pitches) => CurrentPitchesCount += pitches;

    public void CallToBullpen(string? relieverId) => (isChangedRequested, requestPitcherId) = (true, relieverId);

    public bool HasRelieverPlayed(BaseballPitcher pitcher) => listUsedRelieversId.Contains(pitcher.id);

    public void IncreaseAllowedRuns()
    {
        if (currentRelieverId is not null)
        {
            bullpenAllowedRuns++;
            currentRelieverAllowedRuns++;
        }
    }

    /// <param name="bullpen">In the order in which they come in.</param>
    /// <param name="inning">The game's.</param>
    /// <param name="runsDifferential">Between the two teams, whoever leads.</param>
    public BaseballPitcher GetNextReliever(List<BaseballPitcher> bullpen, int inning, int runsDifferential)
    {
        int current = Math.Max(0, bullpen.FindIndex(pitcher => pitcher.id == currentRelieverId));
        BaseballPitcher next = bullpen[current];
        if (isChangedRequested || ShouldChangeReliever(bullpen) || ShouldChangeForCloser(bullpen, inning, runsDifferential))
        {
            next = bullpen.Find(pitcher => pitcher.id == requestPitcherId)
                ?? (ShouldChangeForCloser(bullpen, inning, runsDifferential) ? GetCloser(bullpen) : null)
                ?? bullpen[currentRelieverId is null ? current : Math.Min(current + 1, bullpen.Count - 1)];
            (isChangedRequested, requestPitcherId) = (false, null);
        }

        hasBullpenBeenCalled = true;
        Bring(next);
        return next;
    }

    /// <summary>He has allowed too much, or is exhausted, and there is another one.</summary>
    public bool ShouldChangeReliever(List<BaseballPitcher> bullpen) =>
        currentRelieverId is not null && !IsLast(bullpen)
        && (currentRelieverAllowedRuns > RUNS_BEFORE_RELIEVER_CHANGE || bullpen.Find(pitcher => pitcher.id == currentRelieverId) is { energy: 0 });

    /// <summary>A close game in its last inning belongs to the closer, if he is fresh.</summary>
    public bool ShouldChangeForCloser(List<BaseballPitcher> bullpen, int inning, int runsDifferential) =>
        inning == LastInning && runsDifferential <= CloseGame && !IsLast(bullpen) && GetCloser(bullpen) is { energy: >= LeastEnergyOfCloser };

    /// <summary>Whom the coach has named, until he has pitched.</summary>
    public BaseballPitcher? GetCloser(List<BaseballPitcher> bullpen) => bullpen.Find(pitcher => pitcher.IsSetAsCloser && !HasRelieverPlayed(pitcher));

    private bool IsLast(List<BaseballPitcher> bullpen) => bullpen.Count == 0 || bullpen[^1].id == currentRelieverId;

    private void Bring(BaseballPitcher pitcher)
    {
        if (currentRelieverId != pitcher.id)
        {
            currentRelieverAllowedRuns = 0;
            currentRelieverId = pitcher.id;
        }

        if (!HasRelieverPlayed(pitcher))
        {
            listUsedRelieversId.Add(pitcher.id);
            CurrentPitchesCount = 0;
        }
    }
}
