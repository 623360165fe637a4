namespace Vexa.Game.League;

/// <summary>Keeps the coach's scouts and what they find out.</summary>
public sealed partial class ScoutingEngine
{
    public const string PREFS_SCOUTING_DRAFT = nameof(PREFS_SCOUTING_DRAFT);

    private readonly BaseProceduralTextEngine proceduralTextEngine = DataContainer.Instance.ProceduralTextEngine;

    private DraftScouts? draftScouts;

    public static ScoutingEngine GetInstance() => GameWorld.Current.CareerSingle<ScoutingEngine>();

    public ScoutingMetadata ScoutingMetadata => GameAssets.Get<ScoutingMetadata>();

    public DraftScouts GetDraftScouts() =>
        draftScouts ??= DataContainer.Instance.DataSaver.Load<DraftScouts>(PREFS_SCOUTING_DRAFT, true) ?? new DraftScouts();

    public void SaveDraftScouts() => DataContainer.Instance.DataSaver.Save(PREFS_SCOUTING_DRAFT, GetDraftScouts(), true);

    public void ImportDraftGameSave(DraftScouts? draftScouts)
    {
        if (draftScouts is not null)
        {
            this.draftScouts = draftScouts;
            SaveDraftScouts();
        }
    }

    /// <summary>The scouts learn from the prospect; the one in charge of his position writes a report, when there is one.</summary>
    [NotBuiltYet]
    public ScoutingReport? OnDraftProspectScouted(SportsPlayer player, SportsTeam? playerTeam, IPostmanEngine postmanEngine) => null;

    /// <summary>The leader scout compares his reports with what the drafted prospects can really do.</summary>
    [NotBuiltYet]
    public void GeneratePostDraftScoutingReport(
        SportsTeam coachTeam, DraftClass draftClass, IReadOnlyList<SportsPlayer> listDraftedPlayers, IPostmanEngine postmanEngine)
    {
    }

    /// <summary>The scouts age and retire, and the list of scouts for hire is filled up.</summary>
    [NotBuiltYet]
    public void OnSeasonEnds(List<string> listNames, List<string> listCities, int maxUniversityId, IPostmanEngine postmanEngine)
    {
    }
}
