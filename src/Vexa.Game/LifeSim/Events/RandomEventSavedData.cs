namespace Vexa.Game.LifeSim;

/// <summary>An answer that later events refer to.</summary>
[SavedRecord]
public class RandomEventSavedData
{
    public string EventId = "";
    public string ChoiceId = "";

    /// <summary>The words drawn for the event, by token. A player is known by his id.</summary>
    public Dictionary<string, string> Tokens = [];
}
