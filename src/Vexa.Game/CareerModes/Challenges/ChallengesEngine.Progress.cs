/*
 * Moves the running challenges of one type forward, either by adding to their progress or by
 * setting it outright. Match events go through Count, which leaves storing to a later
 * SaveChallengesSync. The challenge itself caps its progress at the target and turns to WAITING
 * there, after which IsRunning passes it over.
 */
namespace Vexa.Game.CareerModes;

/// <summary>Counts what the coach and his team do towards the challenges.</summary>
public sealed partial class ChallengesEngine
{
    /// <summary>A challenge about one player moves only with what he does.</summary>
    public void AddProgressToChallengesOfType(ChallengeModel.ChallengeType type, float progress, bool shouldSave, string? playerId)
    {
        foreach (Challenge challenge in ListChallenges)
        {
            // A challenge without a PlayerId takes progress from anybody; one with a PlayerId
            // ignores calls that pass null, as AddPointsScore does.
            if (IsRunning(challenge, type) && (challenge.PlayerId is null || challenge.PlayerId == playerId))
            {
                // At 18 of 20, adding 5 stops at 20 and makes the challenge WAITING.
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
                // Replaces the progress instead of adding to it: two calls with 1 leave 1, not 2.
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

    public void AddPassingYards(int yards) => Count(ChallengeModel.ChallengeType.PASSING_YARDS, yards, null);

    public void AddRushingYards(int yards) => Count(ChallengeModel.ChallengeType.RUSHING_YARDS, yards, null);

    public void AddFranchisePlayersGame(BasketGameStats line)
    {
        Count(ChallengeModel.ChallengeType.MY_PLAYER_POINTS, line.PointsMade, null);
        Count(ChallengeModel.ChallengeType.MY_PLAYER_REBOUNDS, line.ReboundsMade, null);
        Count(ChallengeModel.ChallengeType.MY_PLAYER_ASSISTS, line.Assists, null);
        Count(ChallengeModel.ChallengeType.MY_PLAYER_THREES, line.ThreePointsFGMade, null);
        // Count stores nothing, so this one save covers all four counts above.
        SaveChallengesSync();
    }

    /// <summary>
    /// Expiry is checked against the clock on each call, so a challenge still IN_PROGRESS gains
    /// nothing once its time is over; starter challenges don't expire.
    /// </summary>
    private static bool IsRunning(Challenge challenge, ChallengeModel.ChallengeType type) =>
        challenge.Type == type
        && challenge.State == Challenge.ChallengeState.IN_PROGRESS
        && !challenge.IsExpired(TimeUtils.GetCurrentTimestamp());

    private void Count(ChallengeModel.ChallengeType type, int progress, string? playerId) => AddProgressToChallengesOfType(type, progress, false, playerId);
}
