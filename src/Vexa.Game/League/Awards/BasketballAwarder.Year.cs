namespace Vexa.Game.League;

/// <summary>The awards of the year, at the end of the regular season.</summary>
public static partial class BasketballAwarder
{
    private const int MvpRunnersUp = 3;
    private const double RookiePoints = 7;
    private const int SixthManGames = 50;
    private const int SixthManCollegeGames = 20;
    private const int SixthManStarts = 20;
    private const int SixthManCollegeStarts = 8;
    private const int FreshmanGames = 10;

    /// <summary>From this many wins on, a coach is judged by them alone.</summary>
    private const int WinsThatSpeak = 13;

    public static void VoteForMvpPlayers(BasketballSeason season, string? playerTeamId)
    {
        if (RankForMvp(season).Take(1 + MvpRunnersUp).ToList() is not [Nominee mvp, .. List<Nominee> runnersUp])
        {
            return;
        }

        mvp.Player.AddTitle(BasketballPlayer.TitleMvp);
        mvp.Team.MvpCount++;
        season.MvpPlayerId = mvp.Player.Id;
        runnersUp.ForEach(nominee => nominee.Player.AddTitle(BasketballPlayer.TitleMvpCandidate));
        if (mvp.Team.Id == playerTeamId)
        {
            AddSouvenir(Souvenir.SouvenirType.MVP, mvp.Player);
            AchieveChallenges(ChallengeModel.ChallengeType.MVP_TITLE);
            FeelingsEngine.GetInstance().OnAwardWon(mvp.Team, mvp.Player);
            CreditUniversity(season, "mvp");
        }

        Career.BasketballFeed.AddMvpMessage(mvp.Player, mvp.Team, runnersUp.ConvertAll(nominee => nominee.Player));
    }

    /// <summary>Whoever has played through the playoffs after his draft is no beginner any more, but this is his first whole season all the same.</summary>
    public static bool CountsAsRookie(BasketballPlayer player) => IsRookie(player) || player is { DraftYear: > 0, ListSeasonWars.Count: 1 };

    public static void VoteForRookieOfYear(BasketballSeason season, string? playerTeamId)
    {
        int neededGames = GetHalfOfSeason(season);
        bool IsEligible(BasketballPlayer player) =>
            CountsAsRookie(player) && player.SeasonGames >= neededGames && player.GetSeasonPtsPerGame() >= RookiePoints;
        if (Elect(season, IsEligible, player => player.GetMvpEfficiency()) is not { } winner)
        {
            return;
        }

        winner.Player.AddTitle(BasketballPlayer.TitleRookieYear);
        winner.Team.RookieYearCount++;
        season.SetRookieYearIdForHistory(winner.Player);
        if (winner.Team.Id == playerTeamId)
        {
            AddSouvenir(Souvenir.SouvenirType.ROY, winner.Player);
            FeelingsEngine.GetInstance().OnAwardWon(winner.Team, winner.Player);
        }

        Career.BasketballFeed.AddRotyMessage(winner.Player, winner.Team);
    }

    /// <summary>
    /// Compares with his best season, so that nobody can win in a new league's first: who only comes back from an injury, or from the hall of fame, has not
    /// improved. Neither has who plays more on his old days, nor who was drafted last year: all that he has played before are that season's last weeks.
    /// </summary>
    public static void VoteForMostImprovedPlayer(BasketballSeason season)
    {
        Nominee? winner = Elect(
            season,
            player => !CountsAsRookie(player) && player.Age <= BasketballPlayer.LastAgeWithoutDecline && player.ListSeasonWars is [.., > 0],
            player => player.GetFullSeasonWar() - player.ListSeasonWars.Max());
        if (winner is not null)
        {
            winner.Player.AddTitle(BasketballPlayer.TitleMostImprovedPlayer);
            winner.Team.MipsCount++;
            Career.BasketballFeed.AddMipMessage(winner.Player, winner.Team);
        }
    }

    /// <summary>The best at each position, and of these the one whom nobody likes to play against: by figures alone a center would always win.</summary>
    public static void VoteForDpoy(BasketballSeason season, string? coachTeamId)
    {
        int neededGames = GetHalfOfSeason(season);
        List<Nominee> defenders = [.. Rank(season, player => player.SeasonGames >= neededGames, GetDefenseScore).DistinctBy(nominee => nominee.Player.Position)];
        if (defenders.MaxBy(nominee => nominee.Player.DefenseRating) is not { } best)
        {
            return;
        }

        List<Nominee> team = [.. defenders.OrderBy(nominee => nominee.Player.Position)];
        best.Player.AddTitle(BasketballPlayer.TitleDefenderYear);
        best.Team.DpoysCount++;
        team.ForEach(nominee => nominee.Player.AddTitle(BasketballPlayer.TitleAllDefenseTeam));
        if (best.Team.Id == coachTeamId)
        {
            AddSouvenir(Souvenir.SouvenirType.DPOY, best.Player);
            CreditUniversity(season, "dpoy");
        }

        Career.BasketballFeed.AddDpoyMessage(best.Player, best.Team);
        Career.Inbox.SendDefendersOfYearMessage(Career.Articles.CreateArticleAboutDefendersOfYear(Career.Feed.GetRandomReporter(), ToPairs(team)));
    }

    /// <summary>Of those who rarely start, the one who scores most: by all figures a center with eight points would win.</summary>
    public static void VoteForSixthMan(BasketballSeason season, string? coachTeamId)
    {
        bool isCollege = season.Mode.IsCollege;
        int games = GetNeededGames(season, isCollege ? SixthManCollegeGames : SixthManGames);
        int starts = isCollege ? SixthManCollegeStarts : SixthManStarts;
        if (Elect(season, player => player.SeasonGames > games && player.SeasonStartedGames < starts, player => player.GetSeasonPtsPerGame()) is not { } winner)
        {
            return;
        }

        winner.Player.AddTitle(BasketballPlayer.TitleSixthMan);
        if (winner.Team.Id == coachTeamId)
        {
            CreditUniversity(season, "6th");
        }

        Career.BasketballFeed.AddSixthManMessage(winner.Player, winner.Team);
    }

    /// <summary>Who leads in points, rebounds and assists a game when the last one is over; one player may lead in all.</summary>
    public static void VoteForTripleCrowns(BasketballSeason season)
    {
        List<BasketballPlayer> players = [.. BasketballStatsEngine.GetListEligiblePlayers(season, true)];
        BasketballStatsEngine.GetBestScorer(players)?.AddTitle(BasketballPlayer.TitleScoringTitle);
        BasketballStatsEngine.GetBestRebounder(players)?.AddTitle(BasketballPlayer.TitleReboundsTitle);
        BasketballStatsEngine.GetBestAssister(players)?.AddTitle(BasketballPlayer.TitleAssistsTitle);
    }

    public static void VoteForCollegeFreshmanYear(BasketballSeason season)
    {
        if (Elect(season, player => IsRookie(player) && player.SeasonGames > FreshmanGames, player => player.GetMvpEfficiency()) is { } winner)
        {
            winner.Player.AddTitle(BasketballPlayer.TitleCollegeFreshmanYear);
            Career.BasketballFeed.AddFreshmanYearMessage(winner.Player, winner.Team);
        }
    }

    /// <summary>The best player at each position.</summary>
    public static void VoteForPositionPlayersOfTheYear(BasketballSeason season, string? coachTeamId)
    {
        int neededGames = GetHalfOfSeason(season);
        List<Nominee> winners =
        [
            .. Rank(season, player => player.SeasonGames >= neededGames, player => player.GetSeasonEfficiency())
                .DistinctBy(nominee => nominee.Player.Position),
        ];
        if (winners.Count == 0)
        {
            return;
        }

        winners.ForEach(winner => winner.Player.AddTitle(BasketballPlayer.TitlePositionYear));
        foreach (Nominee winner in winners.Where(winner => winner.Team.Id == coachTeamId))
        {
            AddSouvenir(Souvenir.SouvenirType.POSITION_YEAR, winner.Player);
            CreditUniversity(season, "position year");
        }

        Career.Inbox.SendPositionPlayersOfYearMessage(
            Career.Articles.CreateArticleAboutPositionPlayersOfYear(Career.Feed.GetRandomReporter(), ToPairs(winners)));
    }

    /// <summary>The most wins decide. Where nobody has won much, it is the one who won more than his team's points promised.</summary>
    public static void VoteForCoachOfTheYear(BasketballSeason season, BasketballTeam coachTeam)
    {
        int neededWins = GetHalfOfSeason(season);
        double GetScore(BasketballTeam team) => season.GetTeamStatsById(team.Id) switch
        {
            { Wins: >= WinsThatSpeak } stats => stats.Wins,
            { } stats when stats.Wins > neededWins => stats.Percentage - BasketballGameHelper.GetPythagoreanProjection(team),
            _ => 0,
        };
        if (season.ListTeams.MaxBy(GetScore) is not { } winner || GetScore(winner) <= 0)
        {
            return;
        }

        season.SetCoachOfTheYearIdForHistory(winner);
        if (winner.Id == coachTeam.Id)
        {
            SouvenirEngine.GetInstance().AddSouvenir(Souvenir.SouvenirType.COTY, "", null);
            coachTeam.AddAwardTitle(SportsTeam.AwardCoachYear);
            AchieveChallenges(ChallengeModel.ChallengeType.COTY_TITLE);
        }

        Career.Inbox.SendCoachOfTheYearAwardMessage(winner);
    }

    /// <summary>Who could be the most valuable player if the season had so many games, the favorite first.</summary>
    internal static List<BasketballPlayer> ListMvpCandidates(BasketballSeason season, int games, int count) =>
        [.. RankForMvp(season, games).Take(count).Select(nominee => nominee.Player)];

    private static IEnumerable<Nominee> RankForMvp(BasketballSeason season) => RankForMvp(season, GetNeededGames(season, season.DaysInSeason));

    /// <summary>Half of the games are needed. Whoever makes a club win comes before the best of those that lose.</summary>
    private static IEnumerable<Nominee> RankForMvp(BasketballSeason season, int games) =>
        Rank(season, _ => true, player => player.SeasonGames < games / 2 ? 0 : player.GetMvpEfficiency())
            .OrderBy(nominee => season.GetTeamStatsById(nominee.Team.Id) is { } record && record.Wins < record.Loses);

    private static bool IsRookie(BasketballPlayer player) => player.PlayerLevel == SportsPlayer.PlayerLevelRookie;

    private static double GetDefenseScore(BasketballPlayer player) =>
        player.GetSeasonBlocksPerGame() + player.GetSeasonStealsPerGame() + player.DefenseRating / 30.0 + player.GetSeasonReboundsPerGame() / 3;
}
