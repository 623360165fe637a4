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

    public enum CoachType
    {
        LEADER = 0,
        BATTING = 1,
        PITCHING = 2,
        DEFENSE = 3,
    }

    public void SetNewLeader(MinorCoach coach) => SetScoutAtJob(coach, CoachType.LEADER);

    public void SetNewBattingCoach(MinorCoach coach) => SetScoutAtJob(coach, CoachType.BATTING);

    public void SetNewPitchingCoach(MinorCoach coach) => SetScoutAtJob(coach, CoachType.PITCHING);

    public void SetNewDefenseCoach(MinorCoach coach) => SetScoutAtJob(coach, CoachType.DEFENSE);

    /// <summary>Gives the coach the job. Who held it leaves the staff.</summary>
    public void SetScoutAtJob(MinorCoach coach, CoachType type)
    {
        Fill(type, coach);
        ListAvailableCoaches.Remove(coach);
    }

    public MinorCoach? GetCoachByType(CoachType type) => type switch
    {
        CoachType.LEADER => LeaderCoach,
        CoachType.BATTING => BattingCoach,
        CoachType.PITCHING => PitchingCoach,
        CoachType.DEFENSE => DefenseCoach,
        _ => null,
    };

    public CoachType? GetCoachJob(MinorCoach coach)
    {
        foreach (CoachType type in Enum.GetValues<CoachType>())
        {
            if (ReferenceEquals(GetCoachByType(type), coach))
            {
                return type;
            }
        }

        return null;
    }

    public MinorCoach? GetCoachByName(string name) => ListStaff().Find(coach => coach.Name == name);

    public void RetireCoach(MinorCoach coach)
    {
        if (GetCoachJob(coach) is { } type)
        {
            Fill(type, null);
        }
    }

    public bool HasMissingCoach() => CountFreeChairs() > 0;

    public int CountFreeChairs() => Enum.GetValues<CoachType>().Length - ListStaff().Count;

    /// <summary>An assistant's skill as it works out under the leader.</summary>
    public int GetTotalSkill(int skill) => skill + (LeaderCoach?.CoachingBonus ?? 0);

    public void OnGameEnd(bool hasWon) => ListStaff().ForEach(coach => coach.OnGameEnd(hasWon));

    /// <summary>Everybody grows a year older, and the old ones say goodbye.</summary>
    public void OnSeasonEnds()
    {
        foreach (CoachType type in Enum.GetValues<CoachType>())
        {
            if (GetCoachByType(type) is not { } coach)
            {
                continue;
            }

            coach.OnSeasonFinished();
            if (coach.IsRetiring())
            {
                Career.Inbox.SendCoachRetireMessage(coach);
                Fill(type, null);
            }
        }
    }

    public List<MinorCoach> ListStaff() => [.. new[] { LeaderCoach, PitchingCoach, BattingCoach, DefenseCoach }.OfType<MinorCoach>()];

    private void Fill(CoachType type, MinorCoach? coach)
    {
        switch (type)
        {
            case CoachType.LEADER:
                LeaderCoach = coach;
                break;
            case CoachType.PITCHING:
                PitchingCoach = coach;
                break;
            case CoachType.DEFENSE:
                DefenseCoach = coach;
                break;
            default:
                BattingCoach = coach;
                break;
        }
    }
}
