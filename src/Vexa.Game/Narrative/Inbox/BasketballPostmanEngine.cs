/*
 * Fills basketball letter templates with players, teams and numbers and mails them to the coach.
 * Each method either hands its data to an inherited one or draws a template with Write, replaces
 * its tokens through the chained PostmanLetter, and ends with SendMail, before which nothing
 * reaches the inbox. The vote and the summer statistics are drawn at random when the letter is
 * written, not read from the season.
 */
namespace Vexa.Game.Narrative;

/// <summary>The inbox of a basketball coach.</summary>
public class BasketballPostmanEngine : BasePostmanEngine
{
    private const int LeastWinnerShare = 50;
    private const int MostWinnerShare = 90;
    private const int LeastPlayersInWorldRanking = 6;
    private const int BestRookiesCount = 10;
    private const int RookiesInSummerLeague = 3;

    /// <summary>
    /// Sorts the clubs by projected wins, best first, because the inherited overload expects them
    /// sorted.
    /// </summary>
    public void SendYearProjectionsMessage(BasketballSeason season, string? coachTeamId) =>
        SendYearProjectionsMessage(season.ListTeams.OrderByDescending(team => team.GetProjectedWins()), coachTeamId);

    public void AddMvpRaceMessage(IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listCandidates) =>
        AddMvpRaceMessage(listCandidates, Draw(PostmanData.ListMvpRaceMessages));

    /// <summary>The result of the vote, in per cent.</summary>
    public void AddMvpMessage(SportsPlayer awardedPlayer, SportsTeam team, IReadOnlyList<SportsPlayer> listCandidates)
    {
        // At least half goes to the winner, so no candidate can pass him.
        int winnerShare = RandomExtension.NextInt(LeastWinnerShare, MostWinnerShare);
        int[] shares = DrawShares(100 - winnerShare, listCandidates.Count);
        PostmanLetter letter = Write(PostmanData.ListMvpAwardMessages)
            .PutLink(PlayerToken, awardedPlayer)
            .PutTeam(TeamToken, team)
            .Put("SHARE_WINNER", winnerShare);
        // Shares come sorted from high to low, so the candidates must come best first. Tokens
        // count from 0: CANDIDATE0 goes with SHARE0.
        foreach ((int index, SportsPlayer candidate) in listCandidates.Index())
        {
            letter.PutLink($"CANDIDATE{index}", candidate).Put($"SHARE{index}", shares[index]);
        }

        letter.SendMail();
    }

    public void SendBestPlayersWorldRankingMessage(BasketballSeason season, IReadOnlyList<BasketballPlayer> listEligiblePlayers)
    {
        if (listEligiblePlayers.Count >= LeastPlayersInWorldRanking)
        {
            // The rank is just the place in the given list, so the caller must sort it. A player
            // without a team gets empty brackets.
            Write(PostmanData.ListBestPlayersWorldRankingMessages)
                .PutRichText("PLAYERS", ToLines(listEligiblePlayers.Select((player, index) =>
                    $"<b>{index + 1}. </b>{MakePlayerLink(player)} ({season.GetPlayerTeamById(player.Id)?.City.EscapeTags()})")))
                .SendMail();
        }
    }

    /// <summary>How three of the best rookies did before the season.</summary>
    public void SendSummerLeagueMessage(BasketballSeason season)
    {
        List<(BasketballTeam Team, BasketballPlayer Player)> rookies =
        [
            .. season.ListTeams
                .SelectMany(team => team.ListPlayers.Select(player => (Team: team, Player: player)))
                .Where(rookie => rookie.Player.PlayerLevel == SportsPlayer.PlayerLevelRookie)
                .OrderByDescending(rookie => rookie.Player.GetPlayerRating())
                .Take(BestRookiesCount),
        ];
        if (rookies.Count < RookiesInSummerLeague)
        {
            return;
        }

        // Shuffled only after the cut to ten, so the three named are random picks among the best,
        // not always the top three.
        rookies.Shuffle();
        PostmanLetter letter = Write(PostmanData.ListSummerLeagueMessages);
        foreach ((int index, (BasketballTeam team, BasketballPlayer player)) in rookies.Take(RookiesInSummerLeague).Index())
        {
            letter.PutLink($"PLAYER{index}", player).PutTeam($"TEAM{index}", team);
        }

        letter
            .Put("POINTS", RandomExtension.NextInt(20, 35))
            .Put("REBOUNDS", RandomExtension.NextInt(8, 18))
            .Put("ASSISTS", RandomExtension.NextInt(6, 10))
            .SendMail();
    }

    /// <summary>Divides what the winner has left: everybody gets at least 1, and the first the most.</summary>
    private static int[] DrawShares(int left, int count)
    {
        int[] shares = new int[count];
        for (int i = 0; i < count; i++)
        {
            // Keeps back 1 for each candidate still to come. With 30 left for three, the first
            // draw is bounded by 28; the last takes whatever remains, so the sum stays exact.
            int waiting = count - 1 - i;
            shares[i] = waiting == 0 ? left : RandomExtension.NextInt(1, Math.Max(1, left - waiting));
            left -= shares[i];
        }

        // Early draws have the wider range but needn't be the largest, hence the sorting.
        return [.. shares.OrderDescending()];
    }
}
