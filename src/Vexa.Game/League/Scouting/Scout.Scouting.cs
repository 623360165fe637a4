namespace Vexa.Game.League;

/// <summary>How a scout follows a prospect, day by day, and what he learns from it.</summary>
public partial class Scout
{
    private const int MaxLevel = 5;
    private const int DaysForMediumAccuracy = 1;
    private const int DaysForHighAccuracy = 3;

    public bool IsBusy => ScoutedPlayerId is not null;

    /// <summary>He has seen a prospect and asks how closely he should look.</summary>
    public void StartScouting(SportsPlayer prospect)
    {
        ScoutedPlayerId = prospect.Id;
        ScoutedPlayerDaysSpent = 1;
        IsWaitingADecision = true;
    }

    /// <summary>Answers whether he reports at once.</summary>
    public bool GetsDecisionOnProspect(ScoutingReportAccuracy accuracy)
    {
        DaysRemainingToScout = accuracy switch
        {
            ScoutingReportAccuracy.MEDIUM => DaysForMediumAccuracy,
            ScoutingReportAccuracy.HIGH => DaysForHighAccuracy,
            _ => DaysRemainingToScout,
        };
        IsWaitingADecision = false;
        return accuracy == ScoutingReportAccuracy.LOW;
    }

    /// <summary>One more day; answers whether the report is due.</summary>
    public bool ContinueScouting()
    {
        DaysRemainingToScout--;
        ScoutedPlayerDaysSpent++;
        return DaysRemainingToScout < 1;
    }

    public void HasFinishedScoutingReport()
    {
        LeaveProspect();
        ScoutedPlayers++;
    }

    public void OnProspectDrafted() => DraftedPlayers++;

    public void CloseScoutingSeason()
    {
        LeaveProspect();
        ScoutedPlayerBaseRating = 0;
    }

    public virtual bool CanLevelUp(ScoutingMetadata metadata) =>
        HasScoutedEnough(metadata.ListScoutLevelUpRequiredProspects) && DraftedPlayers > 0;

    public bool HasReachedMaxLevel() => Level >= MaxLevel;

    /// <summary>In training points.</summary>
    public int GetNextTrainingLevelPrice(ScoutingMetadata metadata) => metadata.ListScoutLevelUpTrainingPrices[Level - 1];

    public void LevelUp() => Level = Math.Min(MaxLevel, Level + 1);

    /// <summary>Cheerful people see more in a prospect than there is, the others less.</summary>
    public bool HasPositiveAttitude() => NpcRules.HasPositiveAttitude(Personality);

    protected bool HasScoutedEnough(List<int> requiredProspectsByLevel) =>
        !HasReachedMaxLevel() && ScoutedPlayers >= requiredProspectsByLevel[Level - 1];

    private void LeaveProspect()
    {
        ScoutedPlayerId = null;
        ScoutedPlayerDaysSpent = 0;
        DaysRemainingToScout = 0;
        IsWaitingADecision = false;
    }
}
