/*
 * Sets what the coach's minor team has reached against the most it can reach, for the yearly
 * report. OfCareer reads the career's current data, so the numbers are those of the moment of the
 * call, and it gives null when there is no minor team.
 */
namespace Vexa.Sim;

/// <summary>How much of what the minor team can have it has by now.</summary>
public sealed record MinorTeamReport(int Generators, int AllGenerators, int CoachLevel, int Lessons, int AllLessons)
{
    public static MinorTeamReport? OfCareer()
    {
        if (DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is not { } minorTeam)
        {
            return null;
        }

        List<IdleGenerator> generators = DataContainer.Instance.GetIdleGeneratorsData().ListGenerators;
        List<MinorCoachSkillMetadata> skills = EpicEngine.GetInstance().MinorCoachSkillMetadatas.ListSkills;
        MinorCoach coach = minorTeam.GetCurrentCoach();
        // Generators owned are counted one by one, but the limit adds up the highest levels of the
        // kinds: two kinds with 5 and 3 make 8. Lessons are sums of skill levels on both sides.
        return new MinorTeamReport(
            minorTeam.ListFansGenerators.Count + minorTeam.ListMoneyGenerators.Count + minorTeam.ListTrainingPointsGenerators.Count,
            generators.Sum(kind => kind.MaxLevel),
            coach.Level,
            coach.ListSkills.Sum(skill => skill.Level),
            skills.Sum(skill => skill.MaxLevel));
    }

    public string Describe() => $"  minor  {Generators} of {AllGenerators} generators, a coach of level {CoachLevel} with {Lessons} of {AllLessons} lessons";
}
