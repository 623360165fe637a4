namespace Vexa.Game.League;

/// <summary>
/// The coach's assistants. The jobs have baseball's names in every sport: in basketball the pitching coach works with the guards
/// and the batting coach with the forwards.
/// </summary>
[SavedRecord]
public class BaseballCoaches
{
    public MinorCoach? LeaderCoach;
    public MinorCoach? BattingCoach;
    public MinorCoach? PitchingCoach;
    public MinorCoach? DefenseCoach;

    /// <summary>For hire; the longest listed comes first.</summary>
    public List<MinorCoach> ListAvailableCoaches = [];

    public bool HasMissingCoach() => LeaderCoach is null || BattingCoach is null || PitchingCoach is null || DefenseCoach is null;

    /// <summary>An assistant's skill as it works out under the leader.</summary>
    public int GetTotalSkill(int skill) => skill + (LeaderCoach?.CoachingBonus ?? 0);

    public void OnGameEnd(bool hasWon)
    {
        LeaderCoach?.OnGameEnd(hasWon);
        PitchingCoach?.OnGameEnd(hasWon);
        BattingCoach?.OnGameEnd(hasWon);
        DefenseCoach?.OnGameEnd(hasWon);
    }
}
