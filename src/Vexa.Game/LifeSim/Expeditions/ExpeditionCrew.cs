namespace Vexa.Game.LifeSim;

/// <summary>The museum's archeologists, and all that they have brought home.</summary>
[SavedRecord]
public class ExpeditionCrew
{
    private const int MostSecondaries = 2;

    /// <summary>With the main one.</summary>
    public const int MostMembers = MostSecondaries + 1;

    public string MainArcheologistId { get; private set; } = "";

    /// <summary>Those who travel with the main one.</summary>
    public List<ExpeditionArcheologist> ListArcheologists { get; private set; } = [];

    public List<string> ListArtefactIds = [];

    /// <summary>On display.</summary>
    public List<string> ListExposedArtefactIds = [];

    public int ExpeditionsFinished { get; private set; }
    public int ExpeditionsFailed { get; private set; }

    /// <summary>For reading a stored crew.</summary>
    public ExpeditionCrew()
    {
    }

    public ExpeditionCrew(string mainArcheologistId) => MainArcheologistId = mainArcheologistId;

    /// <summary>Whether one more can travel along, or takes the place of somebody who does.</summary>
    public bool HasRoom(string? replacedId) => !IsListArcheologistsFull() || ListArcheologists.Exists(archeologist => archeologist.Id == replacedId);

    public bool IsListArcheologistsFull() => ListArcheologists.Count >= MostSecondaries;

    /// <summary>A hero takes the lead, anybody else joins.</summary>
    public void HireNewArcheologist(ExpeditionArcheologist archeologist)
    {
        if (archeologist.IsHeroArcheologist)
        {
            MainArcheologistId = archeologist.Id;
        }
        else
        {
            ListArcheologists.Add(archeologist);
        }
    }

    public void FireArcheologist(string id) => ListArcheologists.RemoveAll(archeologist => archeologist.Id == id);

    public void DisplayOrHideArtefact(string id)
    {
        if (!ListExposedArtefactIds.Remove(id))
        {
            ListExposedArtefactIds.Add(id);
        }
    }

    public void OnExpeditionFinished(Expedition expedition, bool isSuccess)
    {
        if (!isSuccess)
        {
            ExpeditionsFailed++;
            return;
        }

        ListArtefactIds.Add(expedition.ArtefactRewardId);
        ExpeditionsFinished++;
        ListArcheologists.ForEach(archeologist => archeologist.OnExpeditionFinished(expedition));
    }
}
