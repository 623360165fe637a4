namespace Vexa.Game.League;

/// <summary>The coach's draft scouts by their jobs. In basketball the pitching scout watches guards and the batting scout forwards.</summary>
[SavedRecord]
public class DraftScouts
{
    /// <summary>For hire.</summary>
    public List<DraftScout> ListAvailableScouts = [];

    public DraftScout? LeaderScout;
    public DraftScout? PitchingScout;
    public DraftScout? BattingScout;

    public enum ScoutType
    {
        LEADER = 0,
        PITCHING = 1,
        BATTING = 2,
    }

    private IEnumerable<DraftScout> Staff => new[] { LeaderScout, PitchingScout, BattingScout }.OfType<DraftScout>();

    public int CountScouts() => Staff.Count();

    public bool HasScouts() => Staff.Any();

    public bool HasMissingScout() => CountScouts() < 3;

    public void SetNewLeader(DraftScout scout) => SetScoutAtJob(scout, ScoutType.LEADER);

    public void SetNewPitchingScout(DraftScout scout) => SetScoutAtJob(scout, ScoutType.PITCHING);

    public void SetNewBattingScout(DraftScout scout) => SetScoutAtJob(scout, ScoutType.BATTING);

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
        : scout == PitchingScout ? ScoutType.PITCHING
        : scout == BattingScout ? ScoutType.BATTING
        : null;

    /// <summary>A leader helps the others to see.</summary>
    public int GetScoutTotalSkill(int baseSkill) => baseSkill + (LeaderScout?.LeaderSkill ?? 0) / 10;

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
            < 33 => PitchingScout,
            < 66 => BattingScout,
            _ => LeaderScout,
        };
        scout?.AddTitle(DraftScout.TITLE_SCOUT_YEAR);
        return scout;
    }

    private void SetHolder(ScoutType type, DraftScout? scout)
    {
        switch (type)
        {
            case ScoutType.PITCHING:
                PitchingScout = scout;
                break;
            case ScoutType.BATTING:
                BattingScout = scout;
                break;
            default:
                LeaderScout = scout;
                break;
        }
    }
}
