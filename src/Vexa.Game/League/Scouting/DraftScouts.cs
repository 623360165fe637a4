namespace Vexa.Game.League;

/// <summary>The coach's draft scouts by their jobs.</summary>
[SavedRecord]
public class DraftScouts
{
    /// <summary>For hire.</summary>
    public List<DraftScout> ListAvailableScouts = [];

    public DraftScout? LeaderScout;

    [SavedName("PitchingScout")]
    public DraftScout? GuardsScout;

    [SavedName("BattingScout")]
    public DraftScout? ForwardsScout;

    public enum ScoutType
    {
        LEADER = 0,
        GUARDS = 1,
        FORWARDS = 2,
    }

    private IEnumerable<DraftScout> Staff => new[] { LeaderScout, GuardsScout, ForwardsScout }.OfType<DraftScout>();

    public int CountScouts() => Staff.Count();

    public bool HasScouts() => Staff.Any();

    public bool HasMissingScout() => CountScouts() < 3;

    public void SetNewLeader(DraftScout scout) => SetScoutAtJob(scout, ScoutType.LEADER);

    public void SetNewGuardsScout(DraftScout scout) => SetScoutAtJob(scout, ScoutType.GUARDS);

    /// <summary>Whoever held the job leaves for good.</summary>
    public void SetScoutAtJob(DraftScout scout, ScoutType type)
    {
        SetHolder(type, scout);
        ListAvailableScouts.Remove(scout);
    }

    public DraftScout? GetScoutById(string? id) => Staff.FirstOrDefault(scout => scout.Id == id);

    /// <summary>By the last name.</summary>
    public DraftScout? GetScoutByName(string name) => Staff.FirstOrDefault(scout => scout.Name == name);

    public ScoutType? GetScoutJob(DraftScout scout) =>
        scout == LeaderScout ? ScoutType.LEADER
        : scout == GuardsScout ? ScoutType.GUARDS
        : scout == ForwardsScout ? ScoutType.FORWARDS
        : null;

    /// <summary>A leader helps the others to see.</summary>
    public int GetScoutTotalSkill(int baseSkill) => baseSkill + (LeaderScout?.LeaderSkill ?? 0) / 10;

    /// <summary>How often the staff has been taught something. Whoever learned it tells the others: no lesson is lost on a scout who does another job.</summary>
    public int CountLessons(DraftScoutSkillMetadatas skills, DraftScoutSkillMetadata.DraftScoutSkillType type) =>
        Staff.Sum(scout => scout.GetSkillLevelByType(skills, type));

    /// <summary>Everybody is a year older; who retires says goodbye and leaves his job vacant.</summary>
    public void OnSeasonEnds()
    {
        foreach (DraftScout scout in Staff.ToList())
        {
            scout.OnSeasonEnds();
            if (scout.WantsToRetire)
            {
                Career.Inbox.SendScoutRetiringMessage(scout.Name, scout.Age);
                RetireDraftScout(scout);
            }
        }
    }

    public void RetireDraftScout(DraftScout scout)
    {
        if (GetScoutJob(scout) is { } job)
        {
            SetHolder(job, null);
        }
    }

    /// <summary>One of the three jobs is honored; answers who holds it.</summary>
    public DraftScout? AddScoutOfYearTitle()
    {
        DraftScout? scout = RandomExtension.RollD100() switch
        {
            < 33 => GuardsScout,
            < 66 => ForwardsScout,
            _ => LeaderScout,
        };
        scout?.AddTitle(DraftScout.TitleScoutYear);
        return scout;
    }

    private void SetHolder(ScoutType type, DraftScout? scout)
    {
        switch (type)
        {
            case ScoutType.GUARDS:
                GuardsScout = scout;
                break;
            case ScoutType.FORWARDS:
                ForwardsScout = scout;
                break;
            default:
                LeaderScout = scout;
                break;
        }
    }
}
