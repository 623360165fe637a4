namespace Vexa.Game.League;

/// <summary>Lists the player's own draft classes by id and name; who is in them stands in a file for each.</summary>
[SavedRecord]
public sealed class CustomDraftClassMetadatas
{
    public List<ImportedDraftClass> ListDraftClasses = [];

    public void UpdateDraftClass(ImportedDraftClass draftClass)
    {
        if (ListDraftClasses.Find(listed => listed.Id == draftClass.Id) is { } known)
        {
            known.Name = draftClass.Name;
        }
        else
        {
            ListDraftClasses.Add(new ImportedDraftClass { Id = draftClass.Id, Name = draftClass.Name, Version = draftClass.Version });
        }
    }

    public void RemoveDraftClass(string id) => ListDraftClasses.RemoveAll(listed => listed.Id == id);
}
