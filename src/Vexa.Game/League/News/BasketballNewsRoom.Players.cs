namespace Vexa.Game.League;

/// <summary>News about single players: memories and the summer's big signings.</summary>
public static partial class BasketballNewsRoom
{
    private const int MemoryChance = 3;
    private const int BiggestSignings = 10;
    private const double BigSigningMoney = 8;

    /// <summary>Now and then one of the coach's players tells him what is still on his mind.</summary>
    public static void SendTeamMemberMemoryMessage(BasketballSeason season, BasketballTeam coachTeam)
    {
        FeelingsEngine personalities = FeelingsEngine.GetInstance();
        if (RandomExtension.RollD100() <= MemoryChance
            && coachTeam.GetListAllPlayers().Sample() is { } player
            && personalities.GetNpcPersonality(player.Id, false)?.GetBestMemory() is { } memory
            && memory.IsAboutTheGame()
            && personalities.GetMemoryReplyMessage(memory) is { } reply
            && PlayerVoice.TellMemory(season, coachTeam, player, memory, reply.Message) is { } text)
        {
            Career.Inbox.SendGenericMessage(player.Name, "Still on my mind", text.AsName(), null, false);
        }
    }

    /// <summary>Free agents who signed for more than eight millions a season, the dearest first.</summary>
    public static void SendBiggestFaSignatures(BasketballSeason season) =>
        Career.Inbox.SendBiggestFaSignedMessage(
            season.ListTeams
                .SelectMany(team => team.GetListAllPlayers(), (team, player) => (Team: (SportsTeam)team, Player: player))
                .Where(signing => signing.Player.CurrentContract is { IsRestrictedByFa: true, Money: > BigSigningMoney })
                .OrderByDescending(signing => signing.Player.CurrentContract!.Money)
                .Take(BiggestSignings));
}
