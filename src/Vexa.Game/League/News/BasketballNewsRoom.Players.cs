namespace Vexa.Game.League;

/// <summary>News about single players: the cover, nicknames, memories and the summer's big signings.</summary>
public static partial class BasketballNewsRoom
{
    private const int CoverCandidates = 3;
    private const int NicknameChance = 2;
    private const int MemoryChance = 3;
    private const int BiggestSignings = 10;
    private const double BigSigningMoney = 8;

    /// <summary>One of the three best players of one of the three most popular teams.</summary>
    public static void SendLqCoverAthleteMessage(BasketballSeason season, BasketballTeam playerTeam)
    {
        List<BasketballTeam> teams = [.. season.ListTeams.OrderByDescending(team => team.Popularity).Take(CoverCandidates)];
        BasketballTeam? team = teams.Sample();
        List<BasketballPlayer> players = [.. (team?.ListPlayers ?? []).OrderByDescending(player => player.GetPlayerRating()).Take(CoverCandidates)];
        if (team is null || players.Sample() is not { } player)
        {
            return;
        }

        player.BecomesLqCoverAthlete();
        if (team == playerTeam)
        {
            Career.Inbox.SendLqCoverMessage(player, team);
        }
    }

    public static void GiveNicknameToAllStars(BasketballSeason season, BasketballTeam playerTeam)
    {
        foreach (BasketballTeam team in season.ListTeams)
        {
            foreach (BasketballPlayer player in team.ListPlayers)
            {
                if (player.playerLevel != SportsPlayer.PLAYER_LEVEL_ALL_STAR
                    || player.nickname.IsNotEmpty()
                    || RandomExtension.RollD100() > NicknameChance)
                {
                    continue;
                }

                (PersonaNickname Nickname, PersonaNicknameCategory Category) result = Career.Feed.GetNicknameForPlayer(player);
                player.nickname = result.Nickname.name;
                Logger.Log(player.name + " gets a nickname!");
                if (team == playerTeam)
                {
                    Career.Inbox.SendNicknameMessage(player, result);
                }
            }
        }
    }

    /// <summary>Now and then one of the coach's players tells him what is still on his mind.</summary>
    public static void SendTeamMemberMemoryMessage(BasketballSeason season, BasketballTeam coachTeam)
    {
        ArdanEngine personalities = ArdanEngine.GetInstance();
        if (RandomExtension.RollD100() <= MemoryChance
            && coachTeam.GetListAllPlayers().Sample() is { } player
            && personalities.GetNpcPersonnality(player.id, false)?.GetBestMemory() is { } memory
            && memory.IsAboutTheGame()
            && personalities.GetMemoryReplyMessage(memory) is { } reply
            && PlayerVoice.TellMemory(season, coachTeam, player, memory, reply.Message) is { } text)
        {
            Career.Inbox.SendGenericMessage(player.name, "Chat conversation", text.AsName(), null, false);
        }
    }

    /// <summary>Free agents who signed for more than eight millions a season, the dearest first.</summary>
    public static void SendBiggestFaSignatures(BasketballSeason season) =>
        Career.Inbox.SendBiggestFaSignedMessage(
            season.ListTeams
                .SelectMany(team => team.GetListAllPlayers(), (team, player) => (Team: (SportsTeam)team, Player: player))
                .Where(signing => signing.Player.currentContract is { IsRestrictedByFa: true, money: > BigSigningMoney })
                .OrderByDescending(signing => signing.Player.currentContract!.money)
                .Take(BiggestSignings));
}
