using static Vexa.Game.League.DraftScouts;

namespace Vexa.Game.League;

/// <summary>The coach hires draft scouts, sends them to training and gives them their instructions. All of it costs training points.</summary>
public sealed class ScoutOffice(BasketballTeam team)
{
    public DraftScouts Staff => Engine.GetDraftScouts();

    public int RefreshPrice => Engine.ScoutingMetadata.RefreshDraftScoutsPrice;

    private static int LastUniversity => UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.LastOrDefault()?.Id ?? 0;

    private static ScoutingEngine Engine => ScoutingEngine.GetInstance();

    public DraftScout? GetHolder(ScoutType job) => job switch
    {
        ScoutType.GUARDS => Staff.GuardsScout,
        ScoutType.FORWARDS => Staff.ForwardsScout,
        _ => Staff.LeaderScout,
    };

    /// <summary>Those for hire; the first look finds some.</summary>
    public IReadOnlyList<DraftScout> ListCandidates()
    {
        if (Staff.ListAvailableScouts.Count == 0)
        {
            FindCandidates();
            Engine.SaveDraftScouts();
        }

        return Staff.ListAvailableScouts;
    }

    /// <summary>All candidates make room for others; answers whether the team could pay for the search.</summary>
    public bool RefreshCandidates() => Pay(RefreshPrice, "scouts_refresh", FindCandidates);

    /// <summary>He takes the job, and whoever held it leaves for good; answers whether the team could pay him.</summary>
    public bool Hire(DraftScout scout, ScoutType job) =>
        Staff.ListAvailableScouts.Contains(scout) && Pay(scout.GetRecruitingPrice(), "scout_recruiting", () => Staff.SetScoutAtJob(scout, job));

    /// <summary>Whether the legendary scout works here.</summary>
    public bool HasLegend() => Array.Exists(Enum.GetValues<ScoutType>(), job => GetHolder(job)?.IsLegendary == true);

    /// <summary>The legendary scout takes a free job, or else that of the scout who knows least.</summary>
    public void SeatLegend()
    {
        Staff.SetScoutAtJob(Engine.GenerateLegendaryScout(LastUniversity), Enum.GetValues<ScoutType>().MinBy(job => GetHolder(job)?.GetOverallRating() ?? 0));
        Engine.SaveDraftScouts();
    }

    /// <summary>One level more for a scout who has seen enough prospects; answers whether he got it.</summary>
    public bool Train(DraftScout scout) =>
        scout.CanLevelUp(Engine.ScoutingMetadata) && Pay(scout.GetNextTrainingLevelPrice(Engine.ScoutingMetadata), "scouting_training", scout.LevelUp);

    public StaffSkillMetadata.Refusal CheckUpgrade(DraftScout scout, DraftScoutSkillMetadata skill) =>
        skill.CheckLesson(scout.GetSkill(skill.Id), scout.Level, team.TrainingPoints);

    public bool Upgrade(DraftScout scout, DraftScoutSkillMetadata skill) =>
        CheckUpgrade(scout, skill) == StaffSkillMetadata.Refusal.None && Pay(skill.GetPrice(scout.GetSkill(skill.Id)), "scout_skills", () => scout.UpgradeSkill(skill));

    /// <summary>Two of the staff take each other's jobs.</summary>
    public void Switch(DraftScout scout, DraftScout other)
    {
        if (Staff.GetScoutJob(scout) is { } job && Staff.GetScoutJob(other) is { } otherJob)
        {
            Staff.SetScoutAtJob(scout, otherJob);
            Staff.SetScoutAtJob(other, job);
            Engine.SaveDraftScouts();
        }
    }

    /// <param name="accuracy">How closely the two position scouts look.</param>
    /// <param name="choice">Whom the leader picks when he chooses the favourites: more guards, both alike, or more forwards.</param>
    public void Instruct(ScoutingReportAccuracy accuracy, ScoutingReportAccuracy choice)
    {
        if (Staff is { LeaderScout: { } leader, GuardsScout: { } guards, ForwardsScout: { } forwards })
        {
            (guards.ScoutingAccuracy, forwards.ScoutingAccuracy, leader.ScoutingAccuracy) = (accuracy, accuracy, choice);
            Engine.SaveDraftScouts();
        }
    }

    private bool Pay(int price, string purpose, Action act) => ClubPurse.Pay(team, price, purpose, () =>
    {
        act();
        Engine.SaveDraftScouts();
    });

    private void FindCandidates()
    {
        DataContainer container = DataContainer.Instance;
        Staff.ListAvailableScouts.Clear();
        Staff.ListAvailableScouts.AddRange(
            Engine.GenerateListDraftScouts(container.GetListLastNames(), [.. container.GetTeamData().ListCities.Select(city => city.Name)], LastUniversity));
    }
}
