namespace Vexa.Game.League;

/// <summary>The coach's assistants by their jobs.</summary>
[SavedRecord]
[SavedName("BaseballCoaches")]
public class AssistantCoaches
{
    public MinorCoach? LeaderCoach;

    [SavedName("BattingCoach")]
    public MinorCoach? ForwardsCoach;

    [SavedName("PitchingCoach")]
    public MinorCoach? GuardsCoach;

    public MinorCoach? DefenseCoach;

    /// <summary>For hire; the longest listed comes first.</summary>
    public List<MinorCoach> ListAvailableCoaches = [];

    public enum CoachType
    {
        LEADER = 0,
        FORWARDS = 1,
        GUARDS = 2,
        DEFENSE = 3,
    }

    public void SetNewLeader(MinorCoach coach) => SetScoutAtJob(coach, CoachType.LEADER);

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
        CoachType.FORWARDS => ForwardsCoach,
        CoachType.GUARDS => GuardsCoach,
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

    /// <summary>He has won enough for a lesson, and it would bring something.</summary>
    public bool CanLearn(MinorCoach coach) => coach.CanLevelUp() && HasMoreToLearn(coach);

    /// <summary>Whether he could be better at his job: who knows a hundred with the leader's help sees all there is. The leader also learns what players are worth.</summary>
    public bool HasMoreToLearn(MinorCoach coach) => GetCoachJob(coach) switch
    {
        CoachType.LEADER => coach.CoachingBonus < MinorCoach.MostCoachingBonus || Math.Min(coach.GuardsBonus, coach.ForwardsBonus) < ContractTalks.SkillToJudgeWorth,
        CoachType.FORWARDS => GetTotalSkill(coach.ForwardsBonus) < MinorCoach.MostBonus,
        CoachType.GUARDS => GetTotalSkill(coach.GuardsBonus) < MinorCoach.MostBonus,
        CoachType.DEFENSE => GetTotalSkill(coach.DefenseBonus) < MinorCoach.MostBonus,
        _ => false,
    };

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

    public List<MinorCoach> ListStaff() => [.. new[] { LeaderCoach, GuardsCoach, ForwardsCoach, DefenseCoach }.OfType<MinorCoach>()];

    private void Fill(CoachType type, MinorCoach? coach)
    {
        switch (type)
        {
            case CoachType.LEADER:
                LeaderCoach = coach;
                break;
            case CoachType.GUARDS:
                GuardsCoach = coach;
                break;
            case CoachType.DEFENSE:
                DefenseCoach = coach;
                break;
            default:
                ForwardsCoach = coach;
                break;
        }
    }
}
