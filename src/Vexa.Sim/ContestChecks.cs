/*
 * Plays the online contests with made-up or real clubs and prints how they turn out; the figures
 * are for a reader to judge, since Run returns 0 whatever they say. Each check gets an online life
 * and a login of its own, and moves its clock on by itself. Ranked, contest and tower games are
 * really played, while the games of two-sided events are given a fixed score. SidedEvent hides the
 * differences between three kinds of such events, so that Pull can treat them alike.
 */
using System.Globalization;

namespace Vexa.Sim;

/// <summary>Are the contests between coaches fair, and are they open? A rope, a second career, the way up, the rules of a week, the cards.</summary>
internal static class ContestChecks
{
    private const int Events = 40;
    private const int DaysOfRope = 2;
    private const int DaysAWeek = 7;
    private const int RankedGames = 10;
    private const int ContestGames = 2;
    private const int CardGames = 5;

    public static async Task<int> Run()
    {
        foreach (Func<PassingClock, Task> check in new[] { PullRopes, ChangeCareers, Climb, PlayWeeks, PlayCards })
        {
            await OnlineLife.Live(async clock =>
            {
                await BackendAccount.Instance.Login();
                await check(clock);
            });
        }

        return 0;
    }

    /// <summary>Looking at the score and losing once mustn't pay like pulling; winning all games for the side behind has to pay.</summary>
    private static async Task PullRopes(PassingClock clock)
    {
        foreach (SidedEvent contest in SidedEvent.All)
        {
            // Null stands for the player who waits, not for one who wins nothing; Pull chooses his
            // way by it.
            foreach ((string name, double? wins) in new (string, double?)[] { ("chooses at the end, loses once", null), ("plays all, wins half", 0.5), ("plays all, wins all", 1) })
            {
                // Lead is counted without the player's own points, so a negative one means that
                // his side needed him.
                List<(int Lead, int Paid)> pulls = [];
                while (pulls.Count < Events)
                {
                    pulls.Add(await Pull(clock, contest, wins));
                }

                List<(int Lead, int Paid)> behind = pulls.FindAll(pull => pull.Lead < 0);
                // Sorted by size, whichever side led: of 40 gaps, index 20 gives the middle one
                // and index 36 the one that only the last few exceed.
                int[] gaps = [.. pulls.Select(pull => Math.Abs(pull.Lead)).Order()];
                Tell($"{contest.Name}, {name,-30}: paid in {pulls.Count(IsPaid)} of {Events}, {pulls.Average(pull => pull.Paid):0} points each; behind without him {behind.Count}, turned {behind.Count(IsPaid)}; gap {gaps[Events / 2]} (one of ten above {gaps[Events * 9 / 10]})");
            }
        }

        static bool IsPaid((int Lead, int Paid) pull) => pull.Paid > 0;
    }

    /// <summary>One event, from its beginning to the gift.</summary>
    /// <param name="clock">The player's.</param>
    /// <param name="contest">What goes on.</param>
    /// <param name="wins">The share of all games that he wins; nothing for who waits for the last day, joins the side ahead and loses a game.</param>
    /// <returns>By how much his side would lead without him, and what he got.</returns>
    private static async Task<(int Lead, int Paid)> Pull(PassingClock clock, SidedEvent contest, double? wins)
    {
        // Starting in the middle would leave too few days for the loop below, so days pass until a
        // fresh event is found.
        while (!await contest.HasJustBegun())
        {
            clock.PassDay();
        }

        // The gifts of earlier events stay in the account, so only the difference at the end
        // belongs to this one.
        int before = await CountPoints(contest), games = 0, side = 0;
        for (int day = 1; day <= contest.Days; day++)
        {
            for (int game = 0; wins is not null && game < SidedEvent.GamesADay; game++)
            {
                // With 0.5 every other game is won, starting with the first; with 1 all are. The
                // count runs on over the days: two days of five games bring 5 wins of 10, a single
                // day 3 of 5.
                await contest.Play(side, hasWon: games++ % 2 < wins * 2);
            }

            // No day passes after the last one, because the late player still has to choose and
            // the sides have to be read before the event is over.
            if (day < contest.Days)
            {
                clock.PassDay();
            }
        }

        if (wins is null)
        {
            int[] shown = await contest.GetSides();
            // He joins the side that is ahead, or the first one if both are level.
            side = shown[0] >= shown[1] ? 0 : 1;
            await contest.Play(side, hasWon: false);
        }

        clock.PassHours(5);
        int[] sides = await contest.GetSides();
        // If his side has 120 points, 20 of them his, and the other 110, the lead is -10: without
        // him his side would be behind.
        int lead = sides[side] - await contest.GetPoints() - sides[1 - side];
        // Together with the 5 hours above this makes a full day, so the event is over before the
        // gifts are counted.
        clock.PassHours(19);
        return (lead, await CountPoints(contest) - before);
    }

    /// <summary>A champion's account, and then the fresh club of another career.</summary>
    private static async Task ChangeCareers(PassingClock clock)
    {
        // Taken once, before the champions are sent, so that the same club follows each of them.
        BasketballTeam fresh = Career.Team as BasketballTeam ?? throw new InvalidOperationException("The career has no club.");
        foreach (int strength in new[] { 75, 90 })
        {
            await Send(CreateTeam(strength));
            int champion = await GetElo();
            // The fresh club goes to the same account, so its first games show what a champion's
            // rating does to a weak team.
            await Send(fresh);
            (int wins, int games) = await PlayRanked(clock, fresh, 6);
            Tell($"A fresh club after a champion rated {champion}: {wins} of its first {games} games, now rated {await GetElo()}");
        }
    }

    /// <summary>Teams better than all others: what is left to climb?</summary>
    private static async Task Climb(PassingClock clock)
    {
        // All three teams play on one account, one after the other, so a stronger one takes over
        // the account its forerunner has played with.
        foreach (int strength in new[] { 75, 90, 99 })
        {
            BasketballTeam team = CreateTeam(strength);
            await Send(team);
            int first = await GetElo();
            (int wins, int games) = await PlayRanked(clock, team, 10);
            (int laterWins, int laterGames) = await PlayRanked(clock, team, 20);
            List<StudioUser> board = (await StudioApi.GetWorldRankingsLeaderboardData(Session))!;
            // The player himself is left out, for otherwise his own rating could pass as the best
            // of the others.
            string best = string.Join(' ', board.Where(user => user.GamerTag != BackendAccount.Instance.GetGamerTag()).Take(12).Select(user => user.Elo));
            Tell($"Rated {strength} on each skill: {first}, {wins} of {games} games, then {laterWins} of {laterGames}; now {await GetElo()}. The best of the others: {best}");
        }
    }

    private static async Task PlayWeeks(PassingClock clock)
    {
        BasketballTeam own = Career.Team as BasketballTeam ?? throw new InvalidOperationException("The career has no club.");
        foreach (BasketballTeam team in new[] { own, CreateTeam(75) })
        {
            await Send(team);
            // Keyed by the codes themselves, so weeks with the same codes are added up, however
            // far apart they are.
            Dictionary<string, (int Wins, int Games)> weeks = [];
            // 48 weeks of two games a day make 672 games for each team.
            for (int day = 0; day < 48 * DaysAWeek; day++, clock.PassDay())
            {
                // Joining is repeated every day, before the contest is read, so that a new week is
                // entered as soon as it begins.
                await StudioApi.JoinTournament(Session, 1);
                MpTournament contest = (await StudioApi.GetTournamentInfo(Session))!;
                StudioCache.GetInstance().SaveTournamentInfo(contest);
                for (int game = 0; game < ContestGames; game++)
                {
                    (int wins, int games) = weeks.GetValueOrDefault(contest.Modifiers);
                    weeks[contest.Modifiers] = (wins + (await Play(team, (await ContestGame.Find(Session))!) ? 1 : 0), games + 1);
                }
            }

            Tell($"Contest, rated {await GetElo()}, won by the codes of the week: {string.Join(", ", weeks.Select(week => $"[{week.Key}] {100.0 * week.Value.Wins / week.Value.Games:0} %"))}");
        }
    }

    /// <summary>Takes the card of the day, puts the best into the house and plays all games.</summary>
    private static async Task PlayCards(PassingClock clock)
    {
        int[] told = [9, 20, 40, 80, 160, 365];
        for (int day = 1; day <= told[^1]; day++, clock.PassDay())
        {
            await StudioApi.ClaimDailyFreeCard(Session);
            MpCardsProfile profile = (await StudioApi.GetCardsUserProfile(Session, true))!;
            // Doubles count once, and each position gives at most its two strongest cards. This is
            // done again each day, since the new card may be better than an old one.
            List<AgeOfPlayerMetadata> best = [.. profile.ListPlayers().DistinctBy(card => card.Id).GroupBy(card => card.Position).SelectMany(position => position.OrderByDescending(card => card.GetPower()).Take(2))];
            for (int game = 0; game < CardGames; game++)
            {
                OnlineMatch match = await OnlineMatch.Play(CardTower.CreateTeam(Career.Team!, best), CardTower.CreateOpponent(profile.TowerLevel));
                await StudioApi.OnCardsTowerGameFinished(Session, match.HasWon);
                // The profile is loaded only once a day, so the local level is raised here for the
                // next game to meet the next opponent; the server hears of the win in the line
                // above.
                profile.TowerLevel += match.HasWon ? 1 : 0;
            }

            if (told.Contains(day))
            {
                List<StudioUser> board = (await StudioApi.GetLeaderboardData(Session, "cardsTower"))!;
                StudioUser own = board.Find(user => user.GamerTag == BackendAccount.Instance.GetGamerTag())!;
                Tell($"Cards, day {day,3}: level {own.Score}, place {own.Rank}; the first three {string.Join(' ', board.Take(3).Select(user => user.Score))}");
            }
        }
    }

    /// <summary>
    /// Read anew at each use, because every check logs in again.
    /// </summary>
    private static string? Session => BackendAccount.Instance.GetSessionId();

    /// <summary>
    /// Taking a FormattableString leaves the formatting to this method, so numbers look the same
    /// under every system language.
    /// </summary>
    private static void Tell(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));

    /// <summary>What an event has brought until now: each gift's id says what it was for.</summary>
    private static async Task<int> CountPoints(SidedEvent contest) =>
        await StudioApi.GetUserAccount(Session) is null ? 0 : (await BackendAccount.Instance.LoadPlayerItems())!.Where(item => item.ItemInstanceId.Contains($" {contest.Reason} ", StringComparison.Ordinal)).Sum(item => BackendAccount.Instance.GetItemById(item.ItemId) is { ItemClass: BackendAccount.ItemClassTraining } kind ? ItemContents.Of(kind).WholePoints : 0);

    /// <summary>
    /// Ten players fill the five positions twice: places 0 and 5 share position 0, places 4 and 9
    /// position 4. All skills are equal, so strength is the only thing that tells two such teams
    /// apart.
    /// </summary>
    private static BasketballTeam CreateTeam(int strength)
    {
        CompactTeam team = new() { City = "Seattle", Name = "Champions", Color = "#336699" };
        for (int place = 0; place < 10; place++)
        {
            CompactPlayer player = new() { Id = place + 1, Name = "Player " + place, Position = place % 5, Level = SportsPlayer.PlayerLevelNormal };
            player.SetAllStatsToX(strength);
            team.ListPlayers.Add(player);
        }

        return team.CreateBasketballTeam();
    }

    private static Task<MpApiResponse?> Send(BasketballTeam team) => StudioApi.SaveTeam(Session, JsonConverter.ToJson(team), 0, 0, "15", "Dana Whitlock");

    private static async Task<int> GetElo() => (await StudioApi.GetUserAccount(Session))!.Elo;

    private static async Task<(int Wins, int Games)> PlayRanked(PassingClock clock, BasketballTeam team, int days)
    {
        int wins = 0;
        for (int game = 0; game < days * RankedGames; game++)
        {
            wins += await Play(team, (await RankedGame.Find(Session))!) ? 1 : 0;
            // The day also passes after the last game, so the next call starts on a new day: six
            // days are 60 games and six steps of the clock.
            if (game % RankedGames == RankedGames - 1)
            {
                clock.PassDay();
            }
        }

        return (wins, days * RankedGames);
    }

    /// <summary>
    /// The result is reported before it is returned, so a rating read afterwards can include this
    /// game.
    /// </summary>
    private static async Task<bool> Play(BasketballTeam team, OnlineGame game)
    {
        OnlineMatch match = await OnlineMatch.Play(team, JsonConverter.FromJson<BasketballTeam>(game.Opponent.TeamAsJson!)!, game.Rules);
        await game.Report(Session, match);
        return match.HasWon;
    }

    /// <summary>An event with two sides, whichever mode it belongs to.</summary>
    private sealed record SidedEvent(string Name, string Reason, string Board, int Days, Func<Task<(int[] Sides, double End)?>> Look, Func<int, OnlineMatch, Task> Report)
    {
        /// <summary>
        /// The five games are this simulation's measure for all kinds of events, whatever their
        /// length.
        /// </summary>
        public const int GamesADay = 5;

        /// <summary>
        /// Look gives null when no event with two sides is on. Report takes side 0 or 1, which the
        /// rope passes on as it is, while the day and the week send 1 or 2. Reason has to match the
        /// word in the gifts' ids, or CountPoints finds nothing.
        /// </summary>
        public static readonly SidedEvent[] All =
        [
            new("Rope", "matchup", "mp_daily_matchup_points", DaysOfRope,
                async () => (await StudioApi.GetDailyMatchupEvent(Session))?.Event is { } rope ? ([rope.Side1Points, rope.Side2Points], rope.EndDateTs) : null,
                async (side, match) =>
                {
                    // The side is chosen before each game and not just once; the game is then
                    // begun and its result reported, in this order.
                    await StudioApi.PickDailyMatchupSide(side, Session);
                    await StudioApi.PlayDailyMatchup(Session);
                    await StudioApi.OnDailyMatchupPlayed(Session, match);
                }),
            new("Day", "day", "liveEventPoints", 1,
                async () => await StudioApi.GetDailyLiveEvent(Session) is { HasSides: true } day ? (day.SidesPoints, day.EndInMilliseconds) : null,
                async (side, match) =>
                {
                    await StudioApi.PlayLiveEventGame(Session);
                    await StudioApi.OnLiveEventGameEnded(Session, match, side + 1);
                }),
            new("Week", "weekly", "weeklyLiveEventPoints", DaysAWeek,
                async () => (await StudioApi.GetWeeklyLiveEvent(Session))?.WeeklyLiveEvent is { HasSides: true } week ? (week.SidesPoints, week.EndInMilliseconds) : null,
                async (side, match) => await StudioApi.OnWeeklyLiveEventGamePlayed(Session, (await StudioApi.PlayWeeklyLiveEventGame(Session))!.GamerTag, match, side + 1)),
        ];

        /// <summary>
        /// An event of seven days has just begun while more than six are left; one of a single day
        /// counts until its end. Null from Look gives false.
        /// </summary>
        public async Task<bool> HasJustBegun() => await Look() is var (_, end) && end - TimeUtils.GetCurrentTimestamp() > (Days - 1) * TimeUtils.DayMilliseconds;

        /// <summary>
        /// Only to be called while an event is on, since there is no value to read otherwise.
        /// </summary>
        public async Task<int[]> GetSides() => (await Look())!.Value.Sides;

        /// <summary>
        /// Needs the player on the board, so Pull asks only after he has played.
        /// </summary>
        public async Task<int> GetPoints() => (await StudioApi.GetLeaderboardData(Session, Board))!.Find(user => user.GamerTag == BackendAccount.Instance.GetGamerTag())!.Score;

        /// <summary>
        /// No game is simulated: the player's side is the home team and wins or loses 102 to 90, so
        /// the share of wins is exact and the margin always the same.
        /// </summary>
        public Task Play(int side, bool hasWon) =>
            Report(side, new OnlineMatch(new BasketballGameScore { FinalHomeTeamScore = hasWon ? 102 : 90, FinalVisitorTeamScore = hasWon ? 90 : 102 }, new BasketballTeam(), new BasketballTeam()));
    }
}
