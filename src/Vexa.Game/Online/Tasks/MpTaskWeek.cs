using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>A week's tasks, one for each day.</summary>
[SavedRecord]
[SavedName("MpVezoredEvent")]
public sealed class MpTaskWeek
{
    public int Id;

    /// <summary>The key of its name.</summary>
    public string Title = "";

    public string Image = "";
    public int Week;

    [JsonPropertyName("Tasks")]
    public List<MpTask> ListTasks = [];
}
