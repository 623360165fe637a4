namespace Vexa.Game.Services;

/// <summary>Remembers across careers what the adviser has said: each page is offered once.</summary>
public sealed class AlfredService
{
    public const string PrefsAlfredId = "PREFS_ALFRED_ID";

    private List<string>? listVisitedMessages;

    public static AlfredService Instance => GameWorld.Current.Single<AlfredService>();

    public AlfredHelpMessages HelpMessages => GameAssets.Get<AlfredHelpMessages>();

    /// <summary>While he is silent, nothing counts as said.</summary>
    public bool IsEnabled { get; set; } = true;

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    private List<string> Visited => listVisitedMessages ??= DataSaver.Load<List<string>>(PrefsAlfredId, false) ?? [];

    /// <summary>Whether the page may open now, which counts as having shown it.</summary>
    public bool ShouldDisplayMessage(string id)
    {
        if (!IsEnabled || Visited.Contains(id))
        {
            return false;
        }

        Visited.Add(id);
        DataSaver.Save(PrefsAlfredId, Visited, false);
        return true;
    }

    public void ResetVisitedMessages()
    {
        listVisitedMessages = [];
        DataSaver.Delete(PrefsAlfredId, false);
        Logger.Log("Alfred reset");
    }
}
