/*
 * Writes several years of league life straight into the stored career: season histories, halls of
 * fame, collected legends, trophies and a rivalry. The public methods are separate starting points
 * for screens and return null, having no arguments to pass on. FillTrophyRoom is the one that
 * builds on another, since it rewrites the seasons that WriteHistory has saved. Teams and players
 * are chosen by fixed indexes, so the season needs enough of both.
 */
namespace Vexa.Desktop.Tests.Gallery;

/// <summary>What a league has to tell after some years.</summary>
internal static class SampleLeague
{
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    /// <summary>Three finished seasons.</summary>
    public static INavigationArgs? WriteHistory()
    {
        List<BasketHistory> years = [];
        for (int year = 1; year <= 3; year++)
        {
            // Takes teams 3, 6 and 9, so the champion changes from year to year.
            BasketballTeam champion = Season.ListTeams[year * 3];
            // The last two numbers add up to 82 in each year: 41 and 41, 42 and 40, 43 and 39.
            BasketHistory history = new(year, champion.Id, true, 40 + year, 42 - year)
            {
                MostPpg = 27.4 + year,
                MostAssists = 10.9,
                MostRebounds = 14.2 - year,
                MostBlocks = 2.8,
                MostSteals = 2.2,
                ListTeamStats = [.. Season.ListTeams.Select((team, i) => new SportsTeamStats(team.Id) { Wins = 60 - i, Loses = 22 + i })],
            };
            (history.MvpName, history.MvpAndTeamId) = Pick(year);
            (history.ScoringChampionName, history.ScoringChampionAndTeamId) = Pick(year);
            (history.AssistsChampionName, history.AssistsChampionAndTeamId) = Pick(year + 4);
            (history.ReboundsChampionName, history.ReboundsChampionAndTeamId) = Pick(year + 7);
            (history.BlocksChampionName, history.BlocksChampionAndTeamId) = Pick(year + 9);
            (history.StealsChampionName, history.StealsChampionAndTeamId) = Pick(year + 12);
            history.SetCoachOfYear(champion);
            history.SetRookieYear(Season.ListTeams[year], Season.ListTeams[year].ListPlayers[^1]);
            foreach (SportsSeasonHistory.HistoryType type in Enum.GetValues<SportsSeasonHistory.HistoryType>())
            {
                // The index grows with the type and the year, so the league needs more teams than
                // the highest type value plus three.
                BasketballTeam team = Season.ListTeams[(int)type + year];
                // Types from GameMostPoints on get small figures, 52 less their value. Those
                // before it get large ones by whole-number division: 1840 for value 0, 920 for 1,
                // 613 for 2.
                history.ListHistoryRecords.Add(new HistoryRecord(team.ListPlayers[0], team.Id, type >= SportsSeasonHistory.HistoryType.GameMostPoints ? 52 - (int)type : 1840 / ((int)type + 1), type));
            }

            years.Add(history);
        }

        // Hands over the complete list of three years, not one season at a time.
        DataContainer.Instance.SaveSeasonHistory(years);
        return null;
    }

    /// <summary>Two clubs with great former players.</summary>
    public static INavigationArgs? FillHall()
    {
        foreach ((BasketballTeam team, int count) in new[] { (Season.ListTeams[4], 3), (SampleSeason.Coached, 7) })
        {
            // Skipping as many players as are taken keeps the two halls apart: a count of 3 takes
            // positions 3 to 5 of the joined rosters, a count of 7 takes 7 to 13.
            List<BasketballPlayer> players = [.. Season.ListTeams[9].ListPlayers.Concat(Season.ListTeams[12].ListPlayers).Skip(count).Take(count)];
            for (int i = 0; i < players.Count; i++)
            {
                // Varies the titles by position: the first player gets one All-Star title and no
                // MVP, the third gets three and two, the fourth four and none.
                players[i].ListTitles.AddRange([.. Enumerable.Repeat(BasketballPlayer.TitleAllStar, i % 4 + 1), .. Enumerable.Repeat(BasketballPlayer.TitleMvp, i % 3)]);
            }

            Season.MapHallOfFame[team.Id] = [.. players];
        }

        return null;
    }

    /// <summary>An album that was begun.</summary>
    public static INavigationArgs? CollectLegends()
    {
        PlayerProfile profile = DataContainer.Instance.GetPlayer()!;
        // Takes the legends at positions 2, 9, 16 and so on, which leaves gaps in the album. The
        // list is replaced, not extended.
        profile.ListLegendaryPlayersCollected = [.. Legends.GetAll().Where((_, i) => i % 7 == 2).Select(legend => legend.UniqueId!)];
        return null;
    }

    /// <summary>Three titles with their rings, and what else a successful coach keeps.</summary>
    public static INavigationArgs? FillTrophyRoom()
    {
        // Must come first, because the years read back below are the ones it saves.
        WriteHistory();
        BasketballTeam team = SampleSeason.Coached;
        List<BasketHistory> years = DataContainer.Instance.GetSeasonHistory<BasketHistory>();
        years.ForEach(year =>
        {
            year.ChampionId = team.Id;
            year.SetCoachOfYear(team);
        });
        DataContainer.Instance.SaveSeasonHistory(years);
        // The history above is written anew on each call, but a team with rings gets no further
        // rings, titles or counts.
        if (team.ListCollectedRings.Count > 0)
        {
            return null;
        }

        foreach (string ring in new[] { "first_light", "night_train", "salt_and_copper" })
        {
            team.AddRing(ring);
            team.AddAwardTitle(SportsTeam.AwardLeagueChampion);
            team.AddAwardTitle(SportsTeam.AwardConferenceChampion);
            team.AddAwardTitle(SportsTeam.AwardCoachYear);
        }

        team.AddAwardTitle(SportsTeam.AwardSecondTitle);
        team.AddAwardTitle(SportsTeam.AwardThirdTitle);
        team.MvpCount = 2;
        team.RookieYearCount = 1;
        foreach (Milestone milestone in new[] { Milestone.SeasonWins10, Milestone.Titles1, Milestone.Mvp1, Milestone.Titles2, Milestone.DunkContest })
        {
            AchievementsEngine.GetInstance().UnlockAchievement(Season, milestone, false);
        }

        return null;
    }

    /// <summary>The story has come to its last chapter: on the first day the ten games are offered, later six of them are played.</summary>
    public static INavigationArgs? MakeRivals()
    {
        BasketballTeam rival = Season.ListTeams.First(team => team != SampleSeason.Coached);
        SampleSeason.Coached.CreateNewRival(rival.Id);
        rival.CoachName = "Regina Zuzova";
        // The second argument is true while wins do not exceed losses. With true counted as a win
        // and false as a loss, the score goes 1–0, 1–1, 2–1 and stops at 12–11. The loop ends only
        // because wins keep rising.
        while (SampleSeason.Coached.RivalryWins < 12)
        {
            SampleSeason.Coached.HasPlayedAgainstRival(true, SampleSeason.Coached.RivalryWins <= SampleSeason.Coached.RivalryLosses);
        }

        PlayerProfile profile = DataContainer.Instance.GetPlayer()!;
        profile.StartNewChapter(BaseStorylineEngine.RedezazavaChapter);
        profile.ListUnlockedSecrets = [1, 4, 5];
        // On day 0 the offer is still open; on later days it counts as accepted. The four wins and
        // two losses are stored in both cases.
        profile.HasAcceptedToPlayRedezazava = Season.CurrentDay > 0;
        (profile.RedezazavaWins, profile.RedezazavaLoses) = (4, 2);
        return null;
    }

    /// <summary>
    /// Takes the second player of the team at this index, and pairs his id with the team's id in
    /// that order.
    /// </summary>
    private static (string Name, Pair<string, string> Ids) Pick(int team)
    {
        BasketballPlayer player = Season.ListTeams[team].ListPlayers[1];
        return (player.Name, new Pair<string, string>(player.Id, Season.ListTeams[team].Id));
    }
}
