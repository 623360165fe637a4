/*
 * Ends players' careers and hands out what follows: a place in the hall of fame, farewell posts,
 * an entry among the former players, perhaps a scouting job. A release by the coach outside
 * college goes straight to Honour, while old players and legends whose comeback is over are
 * gathered per team and reach it through SayGoodbye. Retirements from the minor team bypass Honour
 * and bring only a message and the hall of fame. The list of former players lives in
 * DataContainer, where Remember reads, trims and saves it.
 */
namespace Vexa.Game.Sports;

/// <summary>How careers end: the hall of fame, the farewell, and what a club remembers of its former players.</summary>
public static class Retirement
{
    /// <summary>Who is younger has sat out a year, and leaves no career behind.</summary>
    public const int LeastAgeOfAFarewell = 30;

    private const int MostRetiredPlayers = 75;

    /// <summary>The coach ends a player's career; in college he only leaves the team.</summary>
    public static void Release(Season season, SportsTeam coachTeam, SportsPlayer player, bool shouldSendMessage)
    {
        if (season.Mode.IsCollege)
        {
            player.CurrentContract = null;
            FreeAgency.Add(season, [player]);
        }
        else
        {
            Honour(season, player, coachTeam, coachTeam, shouldSendMessage);
        }

        // Comes last, so outside college he is still in the squad while Honour runs.
        coachTeam.RemoveGivenPlayers([player]);
    }

    /// <summary>
    /// The flag shouldSendMessage governs more than messages: without it he is neither remembered
    /// nor considered for a scouting job. The hall of fame and the farewell posts can still come to
    /// a player of another club.
    /// </summary>
    public static void Honour(Season season, SportsPlayer player, SportsTeam lastTeam, SportsTeam? coachTeam, bool shouldSendMessage)
    {
        bool isWorthyOfTheHall = season.IsPlayerWorthyOfTheHall(player);
        if (isWorthyOfTheHall)
        {
            season.AddPlayerToHallOfFame(lastTeam, coachTeam, player, shouldSendMessage);
        }

        bool isWatched = player.Age >= LeastAgeOfAFarewell && DataContainer.Instance.GetWatchList().Contains(player.Id);
        if (shouldSendMessage || isWorthyOfTheHall || player.IsLegendary() || isWatched)
        {
            Guard.Run("the farewell posts", () => Career.Feed.AddRetiringPlayerMessages(lastTeam, player));
        }

        if (!shouldSendMessage)
        {
            return;
        }

        Remember(player, isWorthyOfTheHall);
        if (season.Mode.LeadsClub)
        {
            Guard.Run("the retired player's next job", () => OfferScoutingJob(player));
        }
    }

    /// <summary>Keeps him among the club's former players. Only retired numbers are remembered for ever.</summary>
    public static void Remember(SportsPlayer player, bool isInHallOfFame, bool isNumberRetired = false)
    {
        DataContainer container = DataContainer.Instance;
        List<RetiredPlayer> retired = container.GetListRetiredPlayers();
        retired.Add(new RetiredPlayer(player.Id, player.Name)
        {
            Nickname = player.Nickname,
            JerseyNumber = player.JerseyNumber,
            Age = player.Age,
            Position = player.GetPositionCode(),
            IsMvp = player.IsMvp(),
            IsHallOfFame = isInHallOfFame,
            IsNumberRetired = isNumberRetired,
            IsAllStar = player.PlayerLevel == SportsPlayer.PlayerLevelAllStar,
        });
        // New entries go to the end, so the first match is the one added longest ago. With 75
        // kept, a 76th pushes out the first whose number is not retired. If all numbers are
        // retired, the index is -1 and the list grows past the limit.
        int oldest = retired.FindIndex(former => !former.IsNumberRetired);
        if (retired.Count > MostRetiredPlayers && oldest >= 0)
        {
            retired.RemoveAt(oldest);
        }

        container.SaveListRetiredPlayers(retired);
    }

    public static void EndOldCareers(Season season, SportsTeam team, SportsTeam? coachTeam) =>
        SayGoodbye(season, team.RetireOldPlayers(team == coachTeam), team, coachTeam);

    /// <summary>
    /// Run this before contracts count down: EndsComeback looks for one remaining year without an
    /// extension. After the countdown that contract is gone and the legend is missed, while one
    /// with two years left would go a year early.
    /// </summary>
    public static void EndComebacks(Season season, SportsTeam team, SportsTeam? coachTeam)
    {
        // Copied into a list first, because the same players are needed again after they have left
        // the team.
        List<SportsPlayer> legends = [.. team.Players.Where(player => player.EndsComeback())];
        team.RemoveGivenPlayers(legends);
        SayGoodbye(season, legends, team, coachTeam);
    }

    public static void EndOldMinorCareers(Season season, SportsTeam? coachTeam)
    {
        // Without a coach's team the minor team is not even asked to retire anybody. A missing
        // minor team and an empty result both end here too.
        if (coachTeam is null || DataContainer.Instance.GetMinorTeam<MinorTeam>()?.RetireOldPlayers() is not { Count: > 0 } retired)
        {
            return;
        }

        Guard.Run("the minor team's retirements", () => Career.Inbox.SendRetiringPlayersMessage(coachTeam, retired));
        foreach (SportsPlayer player in retired.Where(season.IsPlayerWorthyOfTheHall))
        {
            season.AddPlayerToHallOfFame(coachTeam, coachTeam, player, true);
        }
    }

    private static void SayGoodbye(Season season, List<SportsPlayer> retired, SportsTeam team, SportsTeam? coachTeam)
    {
        // Doubles as shouldSendMessage for Honour, so retirements at other clubs do not enter the
        // coach's list of former players from here.
        bool isCoachTeam = team == coachTeam;
        if (retired.Count > 0 && isCoachTeam)
        {
            Guard.Run("the retirements' message", () => Career.Inbox.SendRetiringPlayersMessage(team, retired));
        }

        foreach (SportsPlayer player in retired)
        {
            Honour(season, player, team, coachTeam, isCoachTeam);
        }
    }

    /// <summary>The coach may meet his former players among the scouts for hire.</summary>
    private static void OfferScoutingJob(SportsPlayer player)
    {
        ScoutingEngine scouting = ScoutingEngine.GetInstance();
        // Scouts are saved only when the engine answers true to this retirement.
        if (scouting.OnPlayerRetires(player, [.. DataContainer.Instance.GetTeamData().ListCities.Select(city => city.Name)]))
        {
            scouting.SaveDraftScouts();
        }
    }
}
