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

    /// <summary>Completes a step of that chain.</summary>
    [NotBuiltYet]
    public void AccomplishStarterChallenge(int starterId)
    {
    }

    /// <summary>Now and then a new challenge for one player of the team, never two at a time.</summary>
    [NotBuiltYet]
    public Challenge? AddProceduralChallengeForPlayerIfNeeded(SportsTeam team) => null;

    public void SaveChallengesSync() => DataContainer.Instance.DataSaver.Save(PREFS_CHALLENGES, ListChallenges, true);

    /// <summary>A challenge about one player moves only with what he does.</summary>
    public void AddProgressToChallengesOfType(ChallengeModel.ChallengeType type, float progress, bool shouldSave, string? playerId)
    {
        foreach (Challenge challenge in ListChallenges)
        {
            if (IsRunning(challenge, type) && (challenge.PlayerId is null || challenge.PlayerId == playerId))
            {
                challenge.AddProgress(progress);
            }
        }

        if (shouldSave)
        {
            SaveChallengesSync();
        }
    }

    /// <summary>For what is reached at once, whoever did it.</summary>
    public void SetProgressToChallengesOfType(ChallengeModel.ChallengeType type, float progress, bool shouldSave)
    {
        foreach (Challenge challenge in ListChallenges)
        {
            if (IsRunning(challenge, type))
            {
                challenge.SetProgress(progress);
            }
        }

        if (shouldSave)
        {
            SaveChallengesSync();
        }
    }

    // What happens in a match only counts here; the challenges are stored after it.

    public void AddPointsScore(int score) => Count(ChallengeModel.ChallengeType.SCORE_POINTS, score, null);

    public void AddSteals(string playerId) => Count(ChallengeModel.ChallengeType.STEALS, 1, playerId);

    public void AddBlock(string playerId) => Count(ChallengeModel.ChallengeType.BLOCKS, 1, playerId);

    public void AddRebounds(string playerId) => Count(ChallengeModel.ChallengeType.REBOUNDS, 1, playerId);

    public void AddAssists(string playerId) => Count(ChallengeModel.ChallengeType.ASSISTS, 1, playerId);

    public void AddThreePointer(string playerId) => Count(ChallengeModel.ChallengeType.THREE_POINTS, 1, playerId);

    private static bool IsRunning(Challenge challenge, ChallengeModel.ChallengeType type) =>
        challenge.Type == type
        && challenge.State == Challenge.ChallengeState.IN_PROGRESS
        && !challenge.IsExpired(TimeUtils.GetCurrentTimestamp());

    private void Count(ChallengeModel.ChallengeType type, int progress, string? playerId) => AddProgressToChallengesOfType(type, progress, false, playerId);
}
