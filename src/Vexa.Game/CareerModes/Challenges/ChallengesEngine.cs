namespace Vexa.Game.CareerModes;

/// <summary>Keeps the coach's daily and weekly challenges and counts towards them.</summary>
public sealed class ChallengesEngine
{
    public const string PREFS_CHALLENGES = nameof(PREFS_CHALLENGES);

    private List<Challenge>? listChallenges;

    public static ChallengesEngine GetInstance() => GameWorld.Current.CareerSingle<ChallengesEngine>();

    public ChallengeModels ChallengeModels => GameAssets.Get<ChallengeModels>();

    public List<Challenge> ListChallenges => listChallenges ??= DataContainer.Instance.DataSaver.Load<List<Challenge>>(PREFS_CHALLENGES, true) ?? [];

    /// <summary>Clears the challenges and draws new ones.</summary>
    [NotBuiltYet]
    public void ResetChallenges()
    {
    }

    /// <summary>Starts the chain of challenges that shows a new coach around.</summary>
    [NotBuiltYet]
    public void InitFirstStarterChallenge()
    {
    }

    // What happens in a match only counts here; the challenges are stored after it.

    public void AddPointsScore(int score) => AddProgress(ChallengeModel.ChallengeType.SCORE_POINTS, score, null);

    public void AddSteals(string playerId) => AddProgress(ChallengeModel.ChallengeType.STEALS, 1, playerId);

    public void AddBlock(string playerId) => AddProgress(ChallengeModel.ChallengeType.BLOCKS, 1, playerId);

    public void AddRebounds(string playerId) => AddProgress(ChallengeModel.ChallengeType.REBOUNDS, 1, playerId);

    public void AddAssists(string playerId) => AddProgress(ChallengeModel.ChallengeType.ASSISTS, 1, playerId);

    public void AddThreePointer(string playerId) => AddProgress(ChallengeModel.ChallengeType.THREE_POINTS, 1, playerId);

    /// <summary>A challenge about one player moves only with what he does.</summary>
    private void AddProgress(ChallengeModel.ChallengeType type, float progress, string? playerId)
    {
        foreach (Challenge challenge in ListChallenges)
        {
            if (challenge.Type == type
                && challenge.State == Challenge.ChallengeState.IN_PROGRESS
                && !challenge.IsExpired(TimeUtils.GetCurrentTimestamp())
                && (challenge.PlayerId is null || challenge.PlayerId == playerId))
            {
                challenge.AddProgress(progress);
            }
        }
    }
}
