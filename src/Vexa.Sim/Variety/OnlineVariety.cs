namespace Vexa.Sim.Variety;

/// <summary>The street, for somebody who comes every evening and for somebody who only has time at the weekend: what waits there, who says what, who wins.</summary>
internal static class OnlineVariety
{
    private const int Days = 300;
    private const int GamesADay = 2;

    private static string? Session => BackendAccount.Instance.GetSessionId();

    private static BasketballTeam Club => (BasketballTeam)Career.Team;

    public static Task Ask(VarietyBook book) => Task.WhenAll(new[] { false, true }.Select(isAtWeekends => Task.Run(async () =>
    {
        string folder = Directory.CreateTempSubdirectory("vexa-variety-").FullName;
        SimulatedCareer career = await SimulatedCareer.Found(7, folder);
        await career.Live(clock => Live(book, clock, isAtWeekends));
        Directory.Delete(folder, recursive: true);
    })));

    private static async Task Live(VarietyBook book, PassingClock clock, bool isAtWeekends)
    {
        string who = isAtWeekends ? "at weekends" : "every evening";
        await BackendAccount.Instance.Login();
        await StudioApi.SaveTeam(Session, JsonConverter.ToJson(Club), 0, 0, "15", Club.CoachName);
        Expect(book, who);
        for (int day = 0; day < Days; day++, clock.PassDay())
        {
            if (!isAtWeekends || clock.GetUtcNow().DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday)
            {
                await LookRound(book, who, isNewWeek: clock.GetUtcNow().DayOfWeek == DayOfWeek.Saturday);
                await PlayGames(book);
            }
        }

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
        book.Expect<LetterOccasion>("Letters");
        book.Expect($"Event of the day, {who}", GameAssets.Get<DailyEvents>().ListEvents.Select(entry => $"live_day_{entry.Id}"), VarietyBook.Alike);
        book.Expect($"Event of the week, {who}", GameAssets.Get<WeeklyEvents>().ListEvents.Select(ride => $"weekly_{ride.Key}"), VarietyBook.Alike);
        book.Expect($"Rope, {who}", GameAssets.Get<MatchUps>().ListPairs.Select(pair => $"matchup_{pair.Id}_left"), VarietyBook.Alike);
        book.Expect($"Courts in the air, {who}", GameAssets.Get<MpArenaCourts>().ListCourts.Select(court => court.Name), VarietyBook.Alike);
        book.Expect($"Contest, {who}", GameAssets.Get<ContestWeeks>().ListWeeks.Select(week => week.Title), VarietyBook.Alike);
        book.Expect($"On the front steps, {who}", GameAssets.Get<StreetTalk>().ListLines, VarietyBook.Alike);
        book.Expect("Franchise that wins the contest", GameAssets.Get<MpFranchises>().ListFranchises.Select(franchise => franchise.Id));
    }

    private static async Task LookRound(VarietyBook book, string who, bool isNewWeek)
    {
        book.Count($"Event of the day, {who}", (await StudioApi.GetDailyLiveEvent(Session))!.Name);
        book.Count($"Event of the week, {who}", (await StudioApi.GetWeeklyLiveEvent(Session))!.WeeklyLiveEvent!.Name);
        book.Count($"Rope, {who}", (await StudioApi.GetDailyMatchupEvent(Session))!.Event!.Side1);
        GameAssets.Get<MpArenaCourts>().ListToday().ForEach(court => book.Count($"Courts in the air, {who}", court.Name));
        (await StudioApi.GetChatMessages(Session))!.ForEach(line => book.Count($"On the front steps, {who}", line.Text));
        MpTournament contest = (await StudioApi.JoinTournament(Session, 1))!;
        book.Count($"Contest, {who}", contest.Title);
        if (isNewWeek)
        {
            book.Count("Franchise that wins the contest", contest.LastFranchiseWinner);
        }

        StudioCache.GetInstance().SaveTournamentInfo(contest);
        foreach (MpInboxMessage letter in (await StudioApi.GetInboxMessages(Session))!)
        {
            book.Count("Letters", letter.Id.Split(' ')[0]);
            await StudioApi.DeleteInboxMessage(Session, letter.Id);
        }
    }

    private static async Task PlayGames(VarietyBook book)
    {
        for (int game = 0; game < GamesADay; game++)
        {
            await Play(book, await RankedGame.Find(Session));
            await Play(book, await ContestGame.Find(Session));
            await Play(book, await LiveEventGame.Find(Session, (await StudioApi.GetDailyLiveEvent(Session))!, 1));
            await Play(book, await WeeklyGame.Find(Session, (await StudioApi.GetWeeklyLiveEvent(Session))!.WeeklyLiveEvent!, 1, 0));
            List<StudioUser> above = (await StudioApi.GetArenaOpponents(Session))!.ListOpponents;
            await Play(book, await ArenaGame.Find(Session, above.Sample()!, GameAssets.Get<MpArenaCourts>().ListToday()[0]));
        }
    }

    private static async Task Play(VarietyBook book, OnlineGame? game)
    {
        OnlineMatch match = await OnlineMatch.Play(Club, JsonConverter.FromJson<BasketballTeam>(game!.Opponent.TeamAsJson!)!, game.Rules, game.IsStreetGame);
        await game.Report(Session, match);
        OnlineDiary.Open().Book(game.Opponent.GamerTag, match);
        book.Count($"Whether he wins, {game.GetType().Name}", match.HasWon);
    }
}
