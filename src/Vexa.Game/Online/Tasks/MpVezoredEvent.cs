using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>A week's tasks, one for each day.</summary>
[SavedRecord]
public sealed class MpVezoredEvent
{
    public int Id;

    /// <summary>The key of its name.</summary>
    public string Title = "";

    public string Image = "";
    public int Week;

    [JsonPropertyName("Tasks")]
    public List<MpVezoredTask> ListTasks = [];
}
