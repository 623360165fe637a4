/*
 * Runs the votes of a season. The nominees come from BaseballStatsEngine, the winners get their
 * titles through AddTitle, and the news then goes to feed, inbox or articles where a vote has any.
 * The coach vote is left to CoachVote, and triple crowns bring titles alone. Several votes also
 * raise counters on the winners' teams or progress a challenge, so a repeated call would count
 * twice.
 */
namespace Vexa.Game.Baseball;

/// <summary>The league's awards: each vote names its winners, gives them their titles and tells inbox, feed and paper.</summary>
public static class BaseballAwarder
{
    private const int WinsThatSpeak = 70;
    private const int MostLuckInAllStarGame = 5;

    public static void VoteForPlayersOfWeek(BaseballSeason season, string? playerTeamId)
    {
        // Both winners are needed: if either is missing, no title is given and the last game
        // scores stay as they are.
        if (BaseballStatsEngine.GetBestBatterPlayerWeek(season) is not { } batter || BaseballStatsEngine.GetBestPitcherPlayerWeek(season) is not { } pitcher)
        {
            return;
        }

        Award(BaseballPlayer.TitlePlayerWeek, batter.Player, pitcher.Player);
        // The scores are cleared only after the winners are known. Whatever reads LastGameScore
        // from here on, the feed message included, finds 0 for players on a team.
        foreach (BaseballTeam team in season.ListTeams)
        {
            team.ListBatters.ForEach(player => player.LastGameScore = 0);
            team.ListPitchers.ForEach(player => player.LastGameScore = 0);
        }

        BaseballSport.Feed.AddPlayersOfTheWeekMessage(batter, pitcher);
        AchieveChallenge(ChallengeModel.ChallengeType.PLAYER_WEEK_TITLE, playerTeamId, batter.Team, pitcher.Team);
    }

    public static void VoteForPlayersOfMonth(BaseballSeason season)
    {
        // As in the weekly vote, one missing winner cancels the award for both, but here no scores
        // are cleared and no challenge moves.
        if (BaseballStatsEngine.GetBatterOfMonth(season) is { } batter && BaseballStatsEngine.GetPitcherOfMonth(season) is { } pitcher)
        {
            Award(BaseballPlayer.TitlePlayerMonth, batter.Player, pitcher.Player);
            BaseballSport.Feed.AddPlayersOfTheMonthMessage(batter, pitcher);
        }
    }

    /// <summary>The young stars meet the old ones. Who has meant more to his club helps more to win.</summary>
    public static void VoteForAllStarPlayers(BaseballSeason season)
    {
        // The coaches of the first two clubs in the sorted stats lead the sides, the first one the
        // young. The league needs at least two teams, or best[1] throws.
        List<BaseballTeam> best = [.. season.GetSortedListTeamStats().Take(2).Select(stats => season.GetTeamById(stats.TeamId)!)];
        AllStarSide young = new(BaseballStatsEngine.GetAllStarBatters(season, true), BaseballStatsEngine.GetAllStarPitchers(season, true), best[0].CoachName);
        AllStarSide veterans = new(BaseballStatsEngine.GetAllStarBatters(season, false), BaseballStatsEngine.GetAllStarPitchers(season, false), best[1].CoachName);
        int youngRuns = PlayAllStarGame(season, young);
        int veteranRuns = PlayAllStarGame(season, veterans);
        // The game may not end level: 4 to 4 becomes 5 to 4 for the veterans.
        veteranRuns += veteranRuns == youngRuns ? 1 : 0;
        string? articleId = BaseballSport.Articles.CreateArticleAboutAllStarGame(
            Career.Feed.GetRandomReporter(), young, veterans, youngRuns, veteranRuns, season.LegendsContestCity);
        Career.Inbox.SendLegendsContestMessage(articleId);
    }

    /// <summary>The best batter of each position; his glove counts a little.</summary>
    public static void VoteForPositionPlayersOfTheYear(BaseballSeason season)
    {
        // DistinctBy keeps the first batter of each position, so this relies on RankBatters
        // putting the best first. The glove is divided by ten as a whole number: a defence of 57
        // adds 5.
        List<(BaseballTeam Team, BaseballBatter Player)> winners =
        [
            .. BaseballStatsEngine.RankBatters(season, batter => batter.SeasonLine.RunsCreated + batter.DefenseRating / 10)
                .DistinctBy(nominee => nominee.Player.PreferredPosition),
        ];
        winners.ForEach(winner => winner.Player.AddTitle(BaseballBatter.BatterTitlePositionYear));
        Career.Inbox.SendPositionPlayersOfYearMessage(
            Career.Articles.CreateArticleAboutPositionPlayersOfYear(Career.Feed.GetRandomReporter(), ToPairs(winners)));
    }

    public static void VoteForDefenderOfTheYear(BaseballSeason season)
    {
        // Reserves and designated hitters are removed before DistinctBy; otherwise a reserve could
        // take his position's only place and shut out the regular.
        List<(BaseballTeam Team, BaseballBatter Player)> winners =
        [
            .. BaseballStatsEngine.RankBatters(season, GetDefenseScore)
                .Where(nominee => BaseballStatsEngine.IsRegular(season, nominee.Player) && nominee.Player.PreferredPosition != BaseballBatter.DesignatedHitterPosition)
                .DistinctBy(nominee => nominee.Player.PreferredPosition),
        ];
        winners.ForEach(winner => winner.Player.AddTitle(BaseballBatter.BatterTitleDefenderYear));
        Career.Inbox.SendDefendersOfYearMessage(
            Career.Articles.CreateArticleAboutDefendersOfYear(Career.Feed.GetRandomReporter(), ToPairs(winners)));
    }

    public static void VoteForMvpPlayers(BaseballSeason season, string? playerTeamId)
    {
        // The first candidate of each list is the winner and the rest, possibly nobody, are
        // runners-up. All three votes must have a result, or no title is given at all.
        if (BaseballStatsEngine.GetBatterMvpCandidates(season) is not [var batter, .. var batters]
            || BaseballStatsEngine.GetPitcherMvpCandidates(season) is not [var pitcher, .. var pitchers]
            || BaseballStatsEngine.GetCloserYear(season) is not { } closer)
        {
            return;
        }

        batters.ForEach(candidate => candidate.Player.AddTitle(BaseballPlayer.TitleMvpCandidate));
        pitchers.ForEach(candidate => candidate.Player.AddTitle(BaseballPlayer.TitleMvpCandidate));
        // The winners are left out of the candidate loops above, so they receive the MVP title
        // without the candidate title.
        Award(BaseballPlayer.TitleMvp, batter.Player, pitcher.Player);
        closer.Player.AddTitle(BaseballPitcher.PitcherTitleCloserYear);
        batter.Team.MvpBattersCount++;
        pitcher.Team.MvpPitchersCount++;
        closer.Team.CloserYearCount++;
        // The saves title is separate from the closer's award and may go to another pitcher. Those
        // in the rotation are excluded, and a league without relievers gives it to nobody.
        season.GetAllPitchers().Where(reliever => !reliever.IsInRotation).MaxBy(reliever => reliever.SeasonSaves)?.AddTitle(BaseballPitcher.PitcherTitleSavesTitle);
        BaseballSport.Feed.AddMvpMessage(batter, pitcher, closer);
        // The closer's team is not passed, so his award does not move the MVP challenge.
        AchieveChallenge(ChallengeModel.ChallengeType.MVP_TITLE, playerTeamId, batter.Team, pitcher.Team);
    }

    /// <summary>In a year without a newcomer at bat or on the mound the other one is honoured without a feast.</summary>
    public static void VoteForRookieOfYear(BaseballSeason season)
    {
        (BaseballTeam Team, BaseballBatter Player)? bestBatter = BaseballStatsEngine.GetBatterRookieOfTheYear(season);
        (BaseballTeam Team, BaseballPitcher Player)? bestPitcher = BaseballStatsEngine.GetPitcherRookieOfTheYear(season);
        // Each title is given on its own, while the team counters and the feed message below wait
        // until both rookies exist.
        bestBatter?.Player.AddTitle(BaseballPlayer.TitleRookieYear);
        bestPitcher?.Player.AddTitle(BaseballPlayer.TitleRookieYear);
        if (bestBatter is { } batter && bestPitcher is { } pitcher)
        {
            batter.Team.RookieYearCount++;
            pitcher.Team.RookieYearCount++;
            BaseballSport.Feed.AddRookieOfTheYearMessage(batter, pitcher);
        }
    }

    public static void VoteForTripleCrowns(BaseballSeason season)
    {
        // The engine pairs each player with the title he has earned, so one who appears twice gets
        // both.
        BaseballStatsEngine.GetTripleCrownBatters(season).ForEach(crown => crown.Player.AddTitle(crown.Title));
        BaseballStatsEngine.GetTripleCrownPitchers(season).ForEach(crown => crown.Player.AddTitle(crown.Title));
    }

    /// <summary>
    /// Passes the win threshold and a way to project a team's wins; the cast relies on the vote
    /// handing back baseball teams only.
    /// </summary>
    public static void VoteForCoachOfTheYear(BaseballSeason season, BaseballTeam coachTeam) =>
        CoachVote.Hold(season, coachTeam, WinsThatSpeak, team => BaseballStatsEngine.GetPythagoreanProjection((BaseballTeam)team));

    private static void Award(int title, BaseballBatter batter, BaseballPitcher pitcher)
    {
        batter.AddTitle(title);
        pitcher.AddTitle(title);
    }

    /// <summary>
    /// Turns the average season WAR of a side into runs and adds luck. A total of 90 over 25 stars
    /// is 3.6, cut to 3, and with luck of 4 the side scores 7. A negative average counts as 0.
    /// </summary>
    private static int PlayAllStarGame(BaseballSeason season, AllStarSide side)
    {
        double runsPerOut = BaseballStatsEngine.GetAverageRunsPerOut(season);
        double leagueEra = BaseballStatsEngine.GetAverageRuns9Average(season);
        // Batters are measured against the league's runs per out and pitchers against its run
        // average, so the two arguments must not be swapped.
        double wins = side.Batters.Sum(star => star.Player.GetSeasonWar(runsPerOut)) + side.Pitchers.Sum(star => star.Player.GetSeasonWar(leagueEra));
        List<BaseballPlayer> stars = [.. side.Batters.Select(star => star.Player), .. side.Pitchers.Select(star => star.Player)];
        // Playing also marks each star as an all-star, so a side must be played just once per
        // season.
        stars.ForEach(star => star.BecomesAllStar());
        return RandomExtension.NextInt(0, MostLuckInAllStarGame) + Math.Max(0, (wins / stars.Count).TruncateToInt());
    }

    /// <summary>
    /// Catchers get twice their level on top: defence 60, 8 errors and level 5 make 62, where a
    /// first baseman would have 52.
    /// </summary>
    private static double GetDefenseScore(BaseballBatter batter) =>
        batter.DefenseRating - batter.SeasonErrors + (batter.PreferredPosition == BaseballBatter.CatcherPosition ? 2 * batter.PlayerLevel : 0);

    /// <summary>
    /// A list of baseball pairs does not convert to a list of general pairs, so each pair is
    /// rebuilt with casts.
    /// </summary>
    private static List<(SportsTeam Team, SportsPlayer Player)> ToPairs(IEnumerable<(BaseballTeam Team, BaseballBatter Player)> nominees) =>
        [.. nominees.Select(nominee => ((SportsTeam)nominee.Team, (SportsPlayer)nominee.Player))];

    /// <summary>
    /// The challenge moves one step even when both winners play for the coach's team, because the
    /// array is only asked whether a match exists.
    /// </summary>
    private static void AchieveChallenge(ChallengeModel.ChallengeType type, string? coachTeamId, params BaseballTeam[] winners)
    {
        if (Array.Exists(winners, team => team.Id == coachTeamId))
        {
            ChallengesEngine.GetInstance().SetProgressToChallengesOfType(type, 1, true);
        }
    }
}
