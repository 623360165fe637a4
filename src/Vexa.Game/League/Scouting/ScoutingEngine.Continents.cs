/*
 * Runs the scouts abroad day by day and keeps their prospects and reports. On each scouting day a
 * free scout may find a prospect through LookForProspect, a busy one goes on, and one who waits
 * for the coach stands still until SetScoutingDecision. FinishReport writes the report and frees
 * the scout. The lists are loaded on first use and then shared through the fields, so a change
 * lasts beyond the session once the matching Save method has run; LookForProspect and FinishReport
 * leave that to their callers. CloseScoutingSeason empties prospects and reports but keeps the
 * scouts.
 */
namespace Vexa.Game.League;

/// <summary>Baseball's scouts abroad. Each roams a continent, finds a prospect now and then, asks how closely he should look, and reports.</summary>
public sealed partial class ScoutingEngine
{
    /// <summary>
    /// A roll below this makes a batter, any other a pitcher; a second roll against StarterRoll is
    /// made for pitchers alone.
    /// </summary>
    private const int BatterRoll = 66;
    private const int StarterRoll = 66;

    /// <summary>
    /// Stays null while nothing is stored, so GetListScouts asks DataSaver again on each call. The
    /// three lists below fall back to an empty list and are loaded once.
    /// </summary>
    private List<Scout>? listScouts;
    private List<ScoutingReport>? listScoutingReports;
    private List<BaseballBatter>? listScoutedBatters;
    private List<BaseballPitcher>? listScoutedPitchers;

    public List<BaseballBatter> ListScoutedBatters => LoadProspects().Batters;

    public List<BaseballPitcher> ListScoutedPitchers => LoadProspects().Pitchers;

    /// <summary>Nothing before the first scouting day.</summary>
    public List<Scout>? GetListScouts() => listScouts ??= DataSaver.Load<List<Scout>>(PrefsScouts, true);

    public List<ScoutingReport> GetListScoutingReports() =>
        listScoutingReports ??= DataSaver.Load<List<ScoutingReport>>(PrefsScoutingReports, true) ?? [];

    public void SaveListScouts() => DataSaver.Save(PrefsScouts, GetListScouts(), true);

    public void SaveListScoutingReports() => DataSaver.Save(PrefsScoutingReports, GetListScoutingReports(), true);

    public void SaveListProspects()
    {
        DataSaver.Save(PrefsScoutingBatters, ListScoutedBatters, true);
        DataSaver.Save(PrefsScoutingPitchers, ListScoutedPitchers, true);
    }

    /// <summary>
    /// Takes over the lists themselves, not copies. The fields must be set before the Save methods
    /// run, since those write what the fields hold.
    /// </summary>
    public void ImportGameSave(
        List<Scout> listScouts, List<ScoutingReport> listScoutingReports, List<BaseballBatter> listScoutedBatters, List<BaseballPitcher> listScoutedPitchers)
    {
        (this.listScouts, this.listScoutingReports) = (listScouts, listScoutingReports);
        (this.listScoutedBatters, this.listScoutedPitchers) = (listScoutedBatters, listScoutedPitchers);
        SaveListScouts();
        SaveListScoutingReports();
        SaveListProspects();
    }

    public bool IsAnyScoutBusy() => GetListScouts()?.Exists(scout => scout.IsBusy) ?? false;

    public bool IsAnyScoutWaiting() => GetListScouts()?.Exists(scout => scout.IsWaitingADecision) ?? false;

    /// <summary>
    /// A new list at each call, batters first: adding to it or removing from it leaves the stored
    /// prospects as they are.
    /// </summary>
    public List<BaseballPlayer> GetListAllProspects() => [.. ListScoutedBatters, .. ListScoutedPitchers];

    /// <summary>Those whom no scout follows.</summary>
    public List<BaseballPlayer> GetListAvailableProspects() =>
        GetListAllProspects().FindAll(prospect => GetListScouts()?.Exists(scout => scout.ScoutedPlayerId == prospect.Id) != true);

    public BaseballPlayer? GetScoutProspect(Scout scout) => GetListAllProspects().Find(prospect => prospect.Id == scout.ScoutedPlayerId);

    /// <summary>
    /// New reports go to the end of the list, so the earliest one on a prospect is found.
    /// </summary>
    public ScoutingReport? GetReportForProspect(SportsPlayer prospect) => GetListScoutingReports().Find(report => report.PlayerId == prospect.Id);

    public void GenerateScoutingDay()
    {
        if (GetListScouts() is not { Count: > 0 })
        {
            GenerateListScouts();
        }

        // Counts from before the loop show afterwards whether a list has grown, so that prospects
        // and reports are written just on days that brought new ones.
        int prospects = GetListAllProspects().Count;
        int reports = GetListScoutingReports().Count;
        foreach (Scout scout in GetListScouts() ?? [])
        {
            // One step a day: whoever finds a prospect today goes on with him on a later day at
            // the earliest. ContinueScouting is not called while the scout waits for a decision.
            if (!scout.IsBusy)
            {
                LookForProspect(scout);
            }
            else if (!scout.IsWaitingADecision && scout.ContinueScouting())
            {
                FinishReport(scout);
            }
        }

        if (GetListAllProspects().Count > prospects)
        {
            SaveListProspects();
        }

        if (GetListScoutingReports().Count > reports)
        {
            SaveListScoutingReports();
        }

        // Saved without a check, because LookForProspect resets the first impression even when the
        // prospect is turned down.
        SaveListScouts();
    }

    /// <summary>One scout for each continent, in place of those there were.</summary>
    public void GenerateListScouts()
    {
        listScouts = ScoutingMetadata.ListContinents.ConvertAll(GenerateNewScout);
        SaveListScouts();
    }

    public Scout GenerateNewScout(Continent continent)
    {
        Scout scout = new(continent.ListNames.Sample() ?? "", continent.Id, continent.ListCities.Sample() ?? "");
        GenerateGenericScout(scout);
        return scout;
    }

    public BaseballPlayer GenerateNewProspect(Continent continent)
    {
        string name = continent.ListNames.Sample() ?? "";
        BaseballPlayer prospect = RandomExtension.RollD100() < BatterRoll
            ? BaseballBatter.GenerateBatter(name, BaseballBatter.Positions.Sample() ?? "", SportsPlayer.PlayerLevelRookie, 0)
            : BaseballPitcher.GeneratePitcher(name, SportsPlayer.PlayerLevelRookie, RandomExtension.RollD100() < StarterRoll, 0);
        prospect.Age = RandomExtension.NextInt(20, 26);
        prospect.ContinentId = continent.Id;
        prospect.OriginCity = continent.ListCities.Sample();
        return prospect;
    }

    /// <summary>The coach says how closely to look. With a glance the report is there at once.</summary>
    public void SetScoutingDecision(Scout scout, ScoutingReportAccuracy accuracy)
    {
        // The accuracy is not passed on to the report: GenerateScoutingReport works it out again
        // from the days spent, and fewer than two mean LOW.
        if (scout.GetsDecisionOnProspect(accuracy))
        {
            FinishReport(scout);
            SaveListScoutingReports();
        }

        SaveListScouts();
    }

    public void SetMinSkillLevel(Scout.MinPlayerLevel minPlayerLevel)
    {
        GetListScouts()?.ForEach(scout => scout.MinPlayerSkillLevel = minPlayerLevel);
        SaveListScouts();
    }

    /// <summary>Every scout comes home, and what was found is forgotten.</summary>
    /// <param name="scoutWithPick">Found the prospect whom the coach signed, if he signed one.</param>
    public void CloseScoutingSeason(Scout? scoutWithPick)
    {
        // Pass a scout taken from GetListScouts: the save below writes the scouts in that list,
        // and a change to a copy would be lost.
        scoutWithPick?.OnProspectDrafted();
        GetListScouts()?.ForEach(scout => scout.CloseScoutingSeason());
        SaveListScouts();
        // Empties the lists that the fields hold, so whoever still has a reference to one sees it
        // empty too.
        ListScoutedBatters.Clear();
        ListScoutedPitchers.Clear();
        SaveListProspects();
        GetListScoutingReports().Clear();
        SaveListScoutingReports();
    }

    private (List<BaseballBatter> Batters, List<BaseballPitcher> Pitchers) LoadProspects() => (
        listScoutedBatters ??= DataSaver.Load<List<BaseballBatter>>(PrefsScoutingBatters, true) ?? [],
        listScoutedPitchers ??= DataSaver.Load<List<BaseballPitcher>>(PrefsScoutingPitchers, true) ?? []);

    private void LookForProspect(Scout scout)
    {
        // With the default probability of 10, rolls below 10 lead to a prospect and the others end
        // the day.
        if (RandomExtension.RollD100() >= ScoutingMetadata.ProspectProbability)
        {
            return;
        }

        // The id serves as index, so the continents must stand in the order of their ids; an id
        // beyond the list throws.
        BaseballPlayer prospect = GenerateNewProspect(ScoutingMetadata.ListContinents[scout.CurrentContinentId]);

        // What he thought of the last one must not color this one.
        scout.ScoutedPlayerBaseRating = 0;
        // With the default spread of 50, a scout of level 1 may see a true 50 at 0.92, which makes
        // 46: enough for the medium threshold of 40, not for the high one of 80. The cap on
        // reports does not apply here, so a first impression can exceed 80.
        int firstImpression = GetProspectRating(scout, prospect, ScoutingReportAccuracy.LOW).Rating;
        int leastRating = scout.MinPlayerSkillLevel switch
        {
            Scout.MinPlayerLevel.LOW => int.MinValue,
            Scout.MinPlayerLevel.MEDIUM => ScoutingMetadata.ScoutSkillMediumThreshold,
            _ => ScoutingMetadata.ScoutSkillHighThreshold,
        };
        if (firstImpression < leastRating)
        {
            return;
        }

        // FinishReport looks the prospect up in these lists by id; without an entry he would get
        // no report.
        if (prospect is BaseballBatter batter)
        {
            ListScoutedBatters.Add(batter);
        }
        else if (prospect is BaseballPitcher pitcher)
        {
            ListScoutedPitchers.Add(pitcher);
        }

        scout.StartScouting(prospect);
        // A later LOW report repeats this number instead of drawing a new one, provided it is at
        // least 1.
        scout.ScoutedPlayerBaseRating = firstImpression;
        Logger.Log($"{scout.Name} has found a prospect {prospect.Name} with a rating of {firstImpression}");
    }

    /// <summary>A prospect who is gone by now gets no report; the scout is free all the same.</summary>
    private void FinishReport(Scout scout)
    {
        if (GetScoutProspect(scout) is { } prospect)
        {
            GenerateScoutingReport(scout, prospect);
        }

        // Comes last, because the report reads the prospect's id, the days spent and the first
        // impression from the scout.
        scout.HasFinishedScoutingReport();
    }
}
