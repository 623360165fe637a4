namespace Vexa.Game.Services;

/// <summary>Guilds that were looked at since the game was started, and whether people talk on the front steps.</summary>
public sealed partial class StudioCache
{
    private readonly Dictionary<string, MpGuild> guilds = [];

    public bool IsChatEnabled { get; private set; }

    public MpGuild? GetGuildById(string guildId) => guilds.GetValueOrDefault(guildId);

    public void AddGuildToCache(MpGuild guild) => guilds[guild.GuildTag] = guild;

    public void OnChatInfoLoaded(MpChatInfo? info) => IsChatEnabled = info?.IsOpen == true;
}
