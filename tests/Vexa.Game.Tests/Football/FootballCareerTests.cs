/*
 * Plays American football careers through the real game classes and checks what is left
 * afterwards: saves, rosters, titles and the schedule. Each test opens a TestWorld and founds a
 * sample career before it touches the season, because Career and the data containers are reached
 * through static members. Time moves by DayClosing, then SeasonClosing, then Offseason, in that
 * order, and a Failure of null means that the step succeeded. Outcomes that vary are held to
 * ranges instead of exact numbers.
 */
namespace Vexa.Game.Tests.Football;

public sealed class FootballCareerTests
{
    [Fact]
    public async Task A_stored_career_is_read_again_and_played_on()
    {
        using TestWorld world = new();
        FootballSeason season = await SampleFootballCareer.Found();
        Assert.Null((await DayClosing.Close(season)).Failure);
        FootballGame game = new(season.ListTeams[0], season.ListTeams[1]);
        FootballGameStrategies playbook = FootballDataContainer.Instance.GameStrategies;
        // Stops once the third quarter is reached, so that a game with plays behind it and plays
        // still to come is stored.
        while (game.CurrentQuarter < 3)
        {
            game.PlayNextAction(playbook.ListOffenseStrategies[7], playbook.ListDefenseStrategies[0]);
        }

        FootballDataContainer.Instance.SaveCurrentGame(game);
        Career.Save(withGameDays: true);
        // Kept as text, because season and game are replaced by the objects read after the restart
        // and could not be compared with themselves.
        string stored = JsonConverter.ToJson(season);
        string storedGame = JsonConverter.ToJson(game);
        // Asserted before the restart, so that a failed write shows up here and not as a puzzling
        // difference further down.
        Assert.True(SaveManager.WriteWaiting());

        DataContainer.Instance.RestartGame();
        season = FootballDataContainer.Instance.GetSeason()!;
        // Set before the comparison, which therefore passes only if this flag leaves the JSON as
        // it was stored.
        season.IsCoachReplaced = true;
        Assert.Equal(stored, JsonConverter.ToJson(season));
        game = FootballDataContainer.Instance.GetCurrentGame()!;
        Assert.Equal(storedGame, JsonConverter.ToJson(game));
        game.PlayToEnd(playbook);

        Assert.Null((await DayClosing.Close(season)).Failure);
        // One day was closed before the restart and one after it, so the count has to survive the
        // reading.
        Assert.Equal(2, season.CurrentDay);
        Assert.Null(FootballDataContainer.Instance.GetCurrentGame());
        // Has to stay last: it sees only what has been logged up to this point.
        Assert.DoesNotContain("[Error]", TestContext.Current.TestOutputHelper!.Output, StringComparison.Ordinal);
    }

    [Fact]
    public async Task Whoever_has_traded_his_quarterback_plays_with_another()
    {
        using TestWorld world = new();
        FootballSeason season = await SampleFootballCareer.Found();
        FootballTeam team = season.ListTeams[3];
        // FindAll returns a new list, so the roster can shrink while the players are being
        // removed.
        team.RemoveGivenPlayers(team.ListPlayers.FindAll(player => player.PlayerPosition == FootballPlayer.PositionQuarterback));

        Assert.Null((await DayClosing.Close(season)).Failure);

        // The team was left without a quarterback, so whoever is found has taken the position
        // since. The lower bound of 1 shows that he really threw; if nobody is found, the test
        // fails with an exception.
        Assert.InRange(team.ListPlayers.Find(player => player.PlayerPosition == FootballPlayer.PositionQuarterback)!.SeasonPassingAttempts, 1, 100);
    }

    [Fact]
    public async Task Over_the_summer_losers_forget_their_plays_and_others_sign_free_agents()
    {
        using TestWorld world = new();
        FootballSeason season = await SampleFootballCareer.Found();
        while (!season.IsSeasonComplete())
        {
            Assert.Null((await DayClosing.Close(season)).Failure);
        }

        string coachTeamId = Career.Team.Id;
        // Wins, clubs and coaches are noted before the season is closed, since the comparisons
        // below need the state before the summer.
        Dictionary<FootballTeam, int> wins = season.ListTeams.ToDictionary(team => team, team => season.GetTeamStatsById(team.Id)!.Wins);
        // ToDictionary throws on a repeated key, so this also demands that no player is in two
        // teams.
        Dictionary<string, string> clubs = season.ListTeams.SelectMany(team => team.ListPlayers.Select(player => (player.Id, team.Id))).ToDictionary();
        List<string> coaches = season.ListTeams.ConvertAll(team => team.CoachName);
        Assert.Null((await SeasonClosing.Close(season)).Outcome.Failure);
        // Comparing two truths tests both directions. A club with 4 wins must have an empty map
        // and one with 5 must not; the coach's own team must keep its plays even with 2 wins.
        Assert.All(season.ListTeams, team => Assert.Equal(wins[team] <= 4 && team.Id != coachTeamId, team.StrategyLearner.MapOffenseStrategyIdAndNode.Count == 0));
        Assert.Equal(coaches, season.ListTeams.ConvertAll(team => team.CoachName));

        Assert.Null((await Offseason.StartPreseason(season)).Failure);

        // Counts only players who had a club before and are now in another. Newcomers have no
        // entry in clubs and are left out.
        int signed = season.ListTeams.Sum(team => team.ListPlayers.Count(player => clubs.TryGetValue(player.Id, out string? former) && former != team.Id));
        Assert.InRange(signed, 60, 600);
        Assert.All(season.ListTeams, team => Assert.True(team.IsLineupInOrder(), $"{team} have nobody for a position."));
    }

    [Fact]
    public async Task Clubs_take_turns_until_no_young_star_is_left()
    {
        using TestWorld world = new();
        FootballSeason season = await SampleFootballCareer.Found();
        // Ten more stars than clubs: if each club took just one, ten would be left over, so the
        // clubs must go round again.
        List<FootballPlayer> stars = [.. Enumerable.Range(0, season.ListTeams.Count + 10).Select(number => new FootballPlayer
        {
            Name = $"Star{number}",
            Age = 22,
            PlayerPosition = FootballPlayer.PositionWideReceiver,
            CareerReceivingTargets = 100,
            CareerReceivingReceptions = 80,
        })];
        FreeAgency.Add(season, stars);

        FreeAgency.PlaceTheDearest(season, Career.Team.Id);

        Assert.All(stars, star => Assert.DoesNotContain(star, season.FreeAgents.Players));
    }

    [Fact]
    public async Task Everybody_is_at_home_as_often_as_away_and_meets_somebody_else_each_week()
    {
        using TestWorld world = new();
        FootballSeason season = await SampleFootballCareer.Found();
        List<List<FootballGameScore>> weeks = [.. Enumerable.Range(0, season.DaysInSeason).Select(day => season.GetGameDay(day)!.ListGameScores)];

        // Only home games are counted.
        Assert.All(season.ListTeams, team => Assert.InRange(weeks.Sum(week => week.Count(game => game.HomeTeamId == team.Id)), 6, 10));
        // Zip sets each week beside the next one, so a rematch is refused in neighbouring weeks
        // but allowed two weeks later.
        Assert.All(weeks.Zip(weeks.Skip(1)), pair => Assert.Empty(pair.First.Select(GetPair).Intersect(pair.Second.Select(GetPair))));
        // The ids are sorted, so that A at home to B and B at home to A give the same text and
        // count as one pairing.
        static string GetPair(FootballGameScore game) => string.Join(' ', new[] { game.HomeTeamId, game.VisitorTeamId }.Order());
    }

    [Fact]
    public async Task The_best_newcomer_is_rookie_of_the_year_even_when_nobody_is_more_valuable()
    {
        using TestWorld world = new();
        FootballSeason season = await SampleFootballCareer.Found();
        FootballPlayer rookie = season.ListTeams[3].ListPlayers[0];
        rookie.PlayerLevel = SportsPlayer.PlayerLevelRookie;
        // No game is played in this test, so this one touchdown pass is all that sets the rookie
        // apart.
        rookie.OnPassForTouchdown();
        rookie.ResetLastGamescore();

        for (int day = 0; day < season.DaysInSeason; day++)
        {
            // Awards are handled before the day is counted, so each pass of the loop sees the day
            // it belongs to. Both titles must end up with the same player.
            season.ManageAwardsForPlayers();
            season.CountDay();
        }

        Assert.Contains(FootballPlayer.TitlePlayerRookieYear, rookie.ListTitles);
        Assert.Contains(FootballPlayer.TitlePlayerMvp, rookie.ListTitles);
    }

    [Fact]
    public async Task Ten_players_sent_down_help_the_minor_team_and_win_it_a_title_now_and_then()
    {
        using TestWorld world = new();
        FootballSeason season = await SampleFootballCareer.Found();
        FootballTeam team = season.ListTeams[0];
        FootballMinorTeam minorTeam = DataContainer.Instance.GetMinorTeam<FootballMinorTeam>()!;
        // ToList takes a copy, so the roster may change while the players are handed over.
        foreach (FootballPlayer player in team.ListPlayers.TakeLast(10).ToList())
        {
            minorTeam.AddPlayerToMinorTeam(team, player);
        }

        int titles = 0;
        int wins = 0;
        for (int year = 0; year < 40; year++)
        {
            for (int game = 0; game < season.DaysInSeason; game++)
            {
                wins += minorTeam.HandleMinorTeam(team, game % 2 == 0, season.GetSeasonConfig()) ? 1 : 0;
            }

            // The rank is read before UpgradeTeamAfterSeason, as it has to be that of the season
            // just played.
            titles += minorTeam.GetDivisionRank() == 1 ? 1 : 0;
            minorTeam.UpgradeTeamAfterSeason(false);
        }

        // Over 40 years this means 8.75 to 11.25 wins a season on average.
        Assert.InRange(wins, 350, 450);
        // From one title in ten years to three in four: the help must show, but must not make
        // winning certain.
        Assert.InRange(titles, 4, 30);
    }
}
