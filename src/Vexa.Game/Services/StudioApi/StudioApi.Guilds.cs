namespace Vexa.Game.Services;

/// <summary>Guilds, and the front steps where everybody talks.</summary>
public static partial class StudioApi
{
    /// <summary>The new guild's id stands in the answer's message.</summary>
    public static Task<MpApiResponse?> CreateGuild(string? sessionId, string guildName) => Studio.Post<MpApiResponse>("guild/create", new()
    {
        ["sessionId"] = sessionId,
        ["guildName"] = guildName,
    });

    /// <inheritdoc cref="CreateGuild"/>
    public static Task<MpApiResponse?> JoinGuild(string? sessionId, string guildTag) => Studio.Post<MpApiResponse>("guild/join", new()
    {
        ["sessionId"] = sessionId,
        ["guildId"] = guildTag,
    });

    public static Task<MpGuild?> GetGuildById(string? sessionId, string guildTag, bool withMembers) =>
        Studio.Get<MpGuild>($"guild?guildId={StudioConnection.Escape(guildTag)}&withMembers={(withMembers ? "true" : "false")}", sessionId);

    public static Task<MpChatInfo?> GetChatInfo(string? sessionId) => Studio.Get<MpChatInfo>("users/chat", sessionId);

    /// <summary>What was said last, the newest at the end.</summary>
    public static Task<List<MpChatMessage>?> GetChatMessages(string? sessionId) => Studio.Get<List<MpChatMessage>>("users/chat/messages", sessionId);

    public static Task<MpApiResponse?> SendChatMessage(string? sessionId, string text) => Studio.Post<MpApiResponse>("users/chat/say", new()
    {
        ["sessionId"] = sessionId,
        ["text"] = text,
    });
}
