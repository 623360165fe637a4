/*
 * Lives through months of the online street for three kinds of visitor and tallies what they are
 * shown, whom they meet and whether they win. Ask runs the three lives at once, all writing into
 * the same book. Live prepares and uploads the club, then goes through the days: LookRound,
 * ReadLetters and, after the first week, PlayGames. Each kind of game goes through Play, except
 * the tower, which has its own rules and report. Greetings and farewells are gathered in the diary
 * meanwhile and counted at the end.
 */
namespace Vexa.Sim.Variety;

/// <summary>The street, for somebody who comes every evening and for somebody who only has time at the weekend: what waits there, who says what, who wins.</summary>
internal static class OnlineVariety
{
    private const int ContestGamesADay = 2;

    /// <summary>Whoever hasn't seen something yet is told about it.</summary>
    private const int DaysOfLookingRound = 7;

    private const int DaysBetweenHolidays = 90;
    /// <summary>
    /// Fourteen days in hours. They come on top of the loop's own days, so a holiday doesn't
    /// shorten a habit's number of visits by the loop.
    /// </summary>
    private const int HoursOfHoliday = 14 * 24;

    /// <summary>
    /// The first and third habit share a name, and the name is part of many labels, so their counts
    /// flow together there; the third differs by its stronger club and more games.
    /// </summary>
    private static readonly Habit[] Habits =
    [
        new("every evening", _ => true) { Days = 300, GamesADay = 2 },
        new("at weekends", day => day is DayOfWeek.Saturday or DayOfWeek.Sunday) { Days = 300, GamesADay = 2 },
        new("every evening", _ => true) { Days = 120, GamesADay = 5, Stars = 8 },
    ];

    private static string? Session => BackendAccount.Instance.GetSessionId();

    private static BasketballTeam Club => (BasketballTeam)Career.Team;

    public static Task Ask(VarietyBook book) => Task.WhenAll(Habits.Select(habit => Task.Run(() => OnlineLife.Live(clock => Live(book, clock, habit)))));

    private static async Task Live(VarietyBook book, PassingClock clock, Habit habit)
    {
        for (int star = 0; star < habit.Stars; star++)
        {
            // The remainder deals the stars out over the positions in turn: with positions 0 to 4,
            // eight stars go to 0, 1, 2, 3, 4, 0, 1, 2.
            AllStars.Sign(Career.Season!, Club, star % (BasketballPlayer.PositionCenter + 1));
        }

        // The line-up is arranged after the stars have joined and before the club is uploaded, so
        // that the saved team already includes them in their places.
        Club.OrganizePositions();
        await BackendAccount.Instance.Login();
        await StudioApi.SaveTeam(Session, JsonConverter.ToJson(Club), 0, 0, "15", Club.CoachName);
        Expect(book, habit.Name);
        for (int day = 0; day < habit.Days; day++, clock.PassDay())
        {
            // True on days 89, 179 and 269, so nobody starts with a holiday. A habit of 120 days
            // has one, a habit of 300 days has three.
            if (day % DaysBetweenHolidays == DaysBetweenHolidays - 1)
            {
                clock.PassHours(HoursOfHoliday);
            }

            // The weekday is read after a possible holiday, from the clock and not from the day
            // counter.
            if (habit.HasTime(clock.GetUtcNow().DayOfWeek))
            {
                // Last week's winner stands there all week; on Saturdays everybody comes.
                await LookRound(book, habit.Name, countsWinner: clock.GetUtcNow().DayOfWeek == DayOfWeek.Saturday);
                await ReadLetters(book);
                // Days 0 to 6 are for looking and letters only; games begin on day 7 if the habit
                // has time then.
                if (day >= DaysOfLookingRound)
                {
                    await PlayGames(book, habit.GamesADay);
                }
            }
        }

        // The diary keeps a number for each occasion, while the book counts one at a time, so each
        // occasion is entered as often as it was said.
        foreach ((string occasion, int times) in OnlineDiary.Open().Said)
        {
            for (int i = 0; i < times; i++)
            {
                book.Count("What other coaches speak about", occasion);
            }
        }
    }

    private static void Expect(VarietyBook book, string who)
    {
        CoachWords words = GameAssets.Get<CoachWords>();
        book.Expect("What other coaches speak about", words.ListGreetings.Select(group => $"greeting {group.When}").Concat(words.ListFarewells.Select(group => $"farewell {group.When}")));

        // One coach of hundreds gets these.
        book.Expect("Letters from across the street", Enum.GetValues<LetterOccasion>().Except([LetterOccasion.RideWon, LetterOccasion.LadderSeasonWon]), VarietyBook.Alike);
        // The ids are dressed up as the names that LookRound gets from the service, such as
        // live_day_ followed by the id. If one side changes its form, expected and counted names
        // no longer meet.
        book.Expect($"Event of the day, {who}", GameAssets.Get<DailyEvents>().ListEvents.Select(entry => $"live_day_{entry.Id}"), VarietyBook.Alike);
        book.Expect($"Event of the week, {who}", GameAssets.Get<WeeklyEvents>().ListEvents.Select(ride => $"weekly_{ride.Key}"), VarietyBook.Alike);
        // Only the left side is listed, because LookRound counts Side1; one side is enough to
        // recognise the pair.
        book.Expect($"Question at the rope, {who}", GameAssets.Get<MatchUps>().ListPairs.Select(pair => $"matchup_{pair.Id}_left"), VarietyBook.Alike);
        book.Expect($"Courts of the arena, {who}", GameAssets.Get<MpArenaCourts>().ListCourts.Select(court => court.Name), VarietyBook.Alike);
        book.Expect($"Theme of the contest, {who}", GameAssets.Get<ContestWeeks>().ListWeeks.Select(week => week.Title), VarietyBook.Alike);
        book.Expect($"Event for one alone, {who}", GameAssets.Get<SoloEvents>().ListEvents.Select(entry => $"live_solo_{entry.Id}"), VarietyBook.Alike);
        // Weeks of tasks are told apart by their place in the list, starting at 0, so reordering
        // the list changes which week a title stands for.
        book.Expect($"Tasks of the week, {who}", GameAssets.Get<TaskWeeks>().ListWeeks.Select((_, number) => $"tasks_{number}"), VarietyBook.Alike);
        book.Expect($"What is said on the front steps, {who}", GameAssets.Get<StreetTalk>().ListLines, VarietyBook.Alike);
        book.Expect("Franchise that wins the contest", GameAssets.Get<MpFranchises>().ListFranchises.Select(franchise => franchise.Name));
    }

    private static async Task LookRound(VarietyBook book, string who, bool countsWinner)
    {
        book.Count($"Event of the day, {who}", (await StudioApi.GetDailyLiveEvent(Session))!.Name);
        book.Count($"Event of the week, {who}", (await StudioApi.GetWeeklyLiveEvent(Session))!.WeeklyLiveEvent!.Name);
        book.Count($"Question at the rope, {who}", (await StudioApi.GetDailyMatchupEvent(Session))!.Event!.Side1);
        book.Count($"Event for one alone, {who}", (await StudioApi.GetLiveOpsContent(null))!.ListSoloEvents![0].Name);
        book.Count($"Tasks of the week, {who}", (await StudioApi.GetTasks())!.Event!.Title);
        GameAssets.Get<MpArenaCourts>().ListToday().ForEach(court => book.Count($"Courts of the arena, {who}", court.Name));
        (await StudioApi.GetChatMessages(Session))!.ForEach(line => book.Count($"What is said on the front steps, {who}", line.Text));
        MpTournament contest = (await StudioApi.GetTournamentInfo(Session))!;
        book.Count($"Theme of the contest, {who}", contest.Title);
        if (countsWinner)
        {
            // The contest names its last winner by id, which is turned into the franchise's name
            // to match the expectation.
            book.Count("Franchise that wins the contest", GameAssets.Get<MpFranchises>().GetFranchiseById(contest.LastFranchiseWinner)!.Name);
        }

        StudioCache.GetInstance().SaveTournamentInfo(contest);
    }

    /// <summary>He comes wherever he is invited.</summary>
    private static async Task ReadLetters(VarietyBook book)
    {
        foreach (MpInboxMessage letter in (await StudioApi.GetInboxMessages(Session))!)
        {
            // The first word of a letter's id tells its occasion: an id that begins with
            // "LeagueInvitation " is counted as LeagueInvitation. An id without a space is taken
            // whole.
            string occasion = letter.Id.Split(' ')[0];
            book.Count("Letters from across the street", occasion);
            if (occasion == nameof(LetterOccasion.LeagueInvitation))
            {
                await StudioApi.JoinCustomLeague(Session, letter.TagId!);
            }

            // Each letter is deleted once it has been read and any invitation accepted, so the
            // next visit doesn't count it again.
            await StudioApi.DeleteInboxMessage(Session, letter.Id);
        }
    }

    private static async Task PlayGames(VarietyBook book, int games)
    {
        // The contest is joined once per evening, before any of its games is sought, and the
        // answer replaces the contest that LookRound had stored.
        StudioCache.GetInstance().SaveTournamentInfo((await StudioApi.JoinTournament(Session, 1))!);
        for (int game = 0; game < games; game++)
        {
            await Play(book, await RankedGame.Find(Session));
            // Contest games stop at two a day however many rounds are played: with five rounds,
            // only rounds 0 and 1 include one.
            if (game < ContestGamesADay)
            {
                await Play(book, await ContestGame.Find(Session));
            }

            await Play(book, await LiveEventGame.Find(Session, (await StudioApi.GetDailyLiveEvent(Session))!, 1));
            await Play(book, await WeeklyGame.Find(Session, (await StudioApi.GetWeeklyLiveEvent(Session))!.WeeklyLiveEvent!, 1, 0));
            // Opponents are asked for again in each round, so the draw uses the list as it is
            // after the games before.
            List<StudioUser> above = (await StudioApi.GetArenaOpponents(Session))!.ListOpponents;
            await Play(book, await ArenaGame.Find(Session, above.Sample()!, GameAssets.Get<MpArenaCourts>().ListToday()[0]));
            await ClimbTower(book);
        }
    }

    private static async Task ClimbTower(VarietyBook book)
    {
        // A tower without a current level offers no game, so nothing is played or counted.
        if ((await StudioApi.GetTowerData(Session))!.CurrentLevel is not null)
        {
            MpTowerTeam floor = (await StudioApi.PlayTowerGame(Session))!;
            OnlineMatch match = await OnlineMatch.Play(Club, floor.Team!, floor.GetRules());
            await StudioApi.OnTowerGamePlayed(Session, match);
            book.Count("Whether he wins in the tower", match.HasWon);
        }
    }

    private static async Task Play(VarietyBook book, OnlineGame? game)
    {
        // A game must have been found and must carry its opponent's team as JSON, from which the
        // team is rebuilt for the match.
        OnlineMatch match = await OnlineMatch.Play(Club, JsonConverter.FromJson<BasketballTeam>(game!.Opponent.TeamAsJson!)!, game.Rules, game.IsStreetGame);
        await game.Report(Session, match);
        OnlineDiary.Open().Book(game.Opponent.GamerTag, match);
        // The class of the game is part of the label, so each kind has its own tally, for example
        // "Whether he wins, RankedGame".
        book.Count($"Whether he wins, {game.GetType().Name}", match.HasWon);
    }

    /// <summary>When somebody plays, and with whom.</summary>
    private sealed record Habit(string Name, Func<DayOfWeek, bool> HasTime)
    {
        /// <summary>
        /// Counts the days that pass, not the visits: of 300 days, somebody with time only at
        /// weekends uses about 86.
        /// </summary>
        public int Days { get; init; }

        /// <summary>Of each kind.</summary>
        public int GamesADay { get; init; }

        /// <summary>So many join his club before he begins.</summary>
        public int Stars { get; init; }
    }
}
