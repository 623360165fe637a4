using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>Coaches under one roof. Whoever knows the tag may move in.</summary>
public sealed class MpGuild : MpApiResponse
{
    /// <summary>Also its id.</summary>
    public string GuildTag = "";

    /// <summary>The gamer tag of whoever has founded it.</summary>
    public string AdminTag = "";

    public string GuildName = "";
    public int Level;
    public int MajorQuestId;
    public int MinorQuestId;
    public int MajorQuestProgress;
    public int MinorQuestProgress;
    public int ShaderId;

    /// <summary>When they were asked for.</summary>
    [JsonPropertyName("members")]
    public List<StudioUser>? ListMembers;
}
