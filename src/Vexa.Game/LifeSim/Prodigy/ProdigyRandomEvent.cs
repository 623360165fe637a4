using System.Text.Json.Serialization;

namespace Vexa.Game.LifeSim;

/// <summary>Something that happens to a prodigy, and what his coach can tell him to do.</summary>
public sealed class ProdigyRandomEvent
{
    public string Id { get; init; } = "";

    /// <summary>The drawn room in which it is told.</summary>
    public string Place { get; init; } = "";

    public string Title { get; init; } = "";

    /// <summary>Happens once in a prodigy's youth at most.</summary>
    public bool IsUnique { get; init; }

    public List<ProdigyRandomEventCondition> ListConditions { get; init; } = [];
    public string Text { get; init; } = "";
    public List<ProdigyRandomEventChoice> ListChoices { get; init; } = [];

    /// <summary>The names drawn for this occurrence.</summary>
    [JsonIgnore]
    public ProdigyRandomEventState State { get; private set; } = new();

    /// <summary>The record in the catalogue stays as it is.</summary>
    public ProdigyRandomEvent BeginOccurrence(ProdigyRandomEventState state)
    {
        ProdigyRandomEvent occurrence = (ProdigyRandomEvent)MemberwiseClone();
        occurrence.State = state;
        return occurrence;
    }
}
