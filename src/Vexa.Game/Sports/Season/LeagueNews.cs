/*
 * Picks teams and players out of a season and turns them into inbox messages, and for the rankings
 * into an article too. It keeps no state of its own: what must last, such as a place or a
 * nickname, is written to the teams and players. PublishPowerRankings doesn't look at the day, so
 * its caller has to ask IsRankingsDay, whereas SendMoods checks the dates itself.
 */
namespace Vexa.Game.Sports;

/// <summary>The news that every sport has. When they come, each sport's news room says.</summary>
public static class LeagueNews
{
    public const int TradeDeadlineDay = 43;
    public const int NicknamesDay = 62;

    private const int RankingsEvery = 7;
    private const int LastRankingsDay = 78;
    /// <summary>
    /// Cuts both the list of teams and the chosen team's list of players, so the draw is among at
    /// most 3 × 3 = 9 players.
    /// </summary>
    private const int CoverCandidates = 3;
    private const int NicknameChance = 2;
    private const int LastAngryPlayerDay = 39;
    private const int AngryPlayerEvery = 8;
    private const int FirstHappyPlayerDay = 41;
    private const int HappyPlayerEvery = 9;
    private const double MoodChance = 0.5;

    /// <summary>
    /// True on days 7, 14 and so on up to 77. Day 0 would pass the remainder test and needs the
    /// lower bound.
    /// </summary>
    public static bool IsRankingsDay(int day) => day is > 0 and <= LastRankingsDay && day % RankingsEvery == 0;

    /// <summary>The article compares with the places of the week before, so the new ones are kept last.</summary>
    public static void PublishPowerRankings(Season season, SportsTeam coachTeam)
    {
        List<SportsTeam> teams = [.. season.Teams.OrderByDescending(team => team.Elo)];
        string? articleId = Career.Articles.CreateArticleAboutPowerRankings(Career.Feed.GetRandomReporter(), teams, coachTeam.Id);
        Career.Inbox.SendPowerRankingsMessage(teams, articleId);
        foreach ((int index, SportsTeam team) in teams.Index())
        {
            team.PreviousPowerRanking = index + 1;
        }
    }

    /// <summary>One of the three best players of one of the three most popular teams.</summary>
    public static void SendCoverAthleteMessage(Season season, SportsTeam playerTeam, Func<SportsTeam, IEnumerable<SportsPlayer>> getCandidates)
    {
        SportsTeam? team = season.Teams.OrderByDescending(team => team.Popularity).Take(CoverCandidates).ToList().Sample();
        if (team is null || getCandidates(team).OrderByDescending(player => player.GetPlayerRating()).Take(CoverCandidates).ToList().Sample() is not { } player)
        {
            return;
        }

        // A player of any club gets the cover, but only one of the given team's is reported.
        player.BecomesCoverAthlete();
        if (team == playerTeam)
        {
            Career.Inbox.SendCoverMessage(player, team);
        }
    }

    public static void GiveNicknameToAllStars(Season season, SportsTeam playerTeam)
    {
        foreach (SportsTeam team in season.Teams)
        {
            foreach (SportsPlayer player in team.Players)
            {
                // The roll comes last, so it is made only for an all-star without a nickname, and
                // a nickname once given is not replaced here.
                if (player.PlayerLevel != SportsPlayer.PlayerLevelAllStar
                    || player.Nickname.IsNotEmpty()
                    || RandomExtension.RollD100() > NicknameChance)
                {
                    continue;
                }

                (PersonaNickname Nickname, PersonaNicknameCategory Category) result = Career.Feed.GetNicknameForPlayer(player);
                player.Nickname = result.Nickname.Name;
                Logger.Log(player.Name + " gets a nickname!");
                if (team == playerTeam)
                {
                    Career.Inbox.SendNicknameMessage(player, result);
                }
            }
        }
    }

    public static void AnnounceLastSeasons(SportsTeam coachTeam)
    {
        foreach (SportsPlayer player in coachTeam.Players.Where(player => player.WillSoonRetireBecauseOfAge()))
        {
            Guard.Run("a last season", () => Career.Inbox.SendSoonRetiringPlayerMessage(coachTeam, player));
        }
    }

    /// <summary>Now and then a happy player of the coach's writes to him, or an angry one.</summary>
    public static void SendMoods(Season season, SportsTeam coachTeam)
    {
        // One current day can stand for several dates. Exists makes a single roll for them,
        // however many match.
        List<int> dates = [.. Career.Sport.ListDates(season.CurrentDay)];
        // Matches 45, 54, 63 and so on. There is no last day, so the playoffs are ruled out
        // separately.
        if (dates.Exists(date => date >= FirstHappyPlayerDay && date % HappyPlayerEvery == 0) && !season.IsInPlayoffs && RandomExtension.NextDouble() < MoodChance)
        {
            Guard.Run("a happy player", () => Career.Inbox.SendHappyPlayerMessage(coachTeam));
        }

        // Matches 8, 16, 24 and 32, since 40 lies past the limit.
        if (dates.Exists(date => date is > 0 and <= LastAngryPlayerDay && date % AngryPlayerEvery == 0) && RandomExtension.NextDouble() < MoodChance)
        {
            Guard.Run("an angry player", () => Career.Inbox.SendAngryPlayerMessage(coachTeam));
        }
    }
}
