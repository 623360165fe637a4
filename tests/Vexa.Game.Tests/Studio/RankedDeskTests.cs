/*
 * Plays the ranked ladder through StudioApi in seeded worlds and checks ratings, opponents, energy
 * and refusals. The usual path is LogIn for a session, SaveTeam for a line-up, PlayRankedGame for
 * an opponent, then OnRankedGamePlayed, which books the match and answers with the new rating.
 * That order is a rule of the studio: without a line-up no opponent is given, and a match that was
 * not begun can not be reported. Two tests leave the API aside and ask StudioAccount and Coaches
 * directly. Outcomes of simulated play are checked as ranges, bookkeeping as exact values.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class RankedDeskTests
{
    /// <summary>A coach at any level finds his place, wins about half of his matches there and more on the way, and meets people again, each with plays of his own.</summary>
    [Theory]
    [InlineData(35)]
    [InlineData(57)]
    [InlineData(75)]
    public async Task Sixty_matches_come_out_about_even(int strength)
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 11, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = Create(strength);
        Assert.True((await StudioApi.SaveTeam(session, JsonConverter.ToJson(own), 0, 0, "15", "Coach"))!.Success);

        int wins = 0;
        List<string> met = [];
        HashSet<int> plays = [];
        for (int match = 0; match < 60; match++)
        {
            // True for matches 0, 10, 20 and so on to 50, so six days pass. Ten matches use up the
            // energy, and without a new day the eleventh request would be refused.
            if (match % 10 == 0)
            {
                clock.Now += TimeSpan.FromDays(1);
            }

            StudioUser opponent = (await StudioApi.PlayRankedGame(session))!;
            BasketballTeam other = JsonConverter.FromJson<BasketballTeam>(opponent.TeamAsJson!)!;
            OnlineMatch played = await OnlineMatch.Play(own, other, opponent.RankedGameConfig);
            await StudioApi.OnRankedGamePlayed(session, opponent.GamerTag, played);
            met.Add(opponent.GamerTag!);
            plays.Add(other.MainOffenseStrategy);
            wins += played.HasWon ? 1 : 0;
        }

        // From 19 wins (32 %) to 48 (80 %) of 60: the upper side is wider because a strong team
        // wins more until its rating has caught up.
        Assert.InRange(wins, 19, 48);
        // At most 55 different opponents in 60 matches means that at least five matches were
        // against somebody met before.
        Assert.InRange(met.Distinct().Count(), 8, 55);
        Assert.InRange(plays.Count, 3, 12);
    }

    [Fact]
    public async Task Another_career_finds_its_own_place_and_the_first_one_keeps_its()
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 13, clock: clock);
        string? session = await LogIn();
        (BasketballTeam champion, BasketballTeam newcomer) = (Create(85), Create(50));
        // The champion's rating before any match. The opponent drawn next is never reported, so
        // this rating must still stand when the champion returns.
        int first = await Send(champion);
        string? waiting = (await StudioApi.PlayRankedGame(session))!.GamerTag;

        int second = await Send(newcomer);
        Assert.InRange(second, 900, 1150);
        StudioUser opponent = (await StudioApi.PlayRankedGame(session))!;
        // The opponent who waits for the champion must not be handed to the newcomer, who gets one
        // within 100 points of his own rating.
        Assert.NotEqual(waiting, opponent.GamerTag);
        Assert.InRange(opponent.Elo, second - 100, second + 100);
        // The match is played against a team of strength 20 instead of the opponent's own, as the
        // report takes just his tag and the match.
        int won = (await StudioApi.OnRankedGamePlayed(session, opponent.GamerTag, await OnlineMatch.Play(newcomer, Create(20))))!.NewElo;
        // The tuple is evaluated from left to right: the champion is sent first and then the
        // newcomer, and each must get back the rating he left with.
        Assert.Equal((first, won), (await Send(champion), await Send(newcomer)));

        // The season is that of the better club, whichever played last.
        await Send(champion);
        string? rival = (await StudioApi.PlayRankedGame(session))!.GamerTag;
        // Taken after the champion's last match, because the season has to keep this value
        // although the newcomer plays after him.
        int best = (await StudioApi.OnRankedGamePlayed(session, rival, await OnlineMatch.Play(champion, Create(20))))!.NewElo;
        await Send(newcomer);
        rival = (await StudioApi.PlayRankedGame(session))!.GamerTag;
        await StudioApi.OnRankedGamePlayed(session, rival, await OnlineMatch.Play(newcomer, Create(20)));
        // After 28 days the season is over and stands in the history as its single entry.
        clock.Now += TimeSpan.FromDays(28);
        Assert.Equal(best, Assert.Single((await StudioApi.GetMpPlayerHistory(session, BackendAccount.Instance.GetGamerTag()))!.ListSeasons!).Elo);

        // Saving a team makes it the current club, so the rating read afterwards is that of the
        // team just sent.
        async Task<int> Send(BasketballTeam team)
        {
            await StudioApi.SaveTeam(session, JsonConverter.ToJson(team), 0, 0, "15", "Coach");
            return (await StudioApi.GetUserAccount(session))!.Elo;
        }
    }

    [Fact]
    public async Task Whoever_stands_above_all_others_finds_the_best_of_them_beside_him()
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 14, clock: clock);
        string? session = await LogIn();
        // The highest rating before the strong team is sent, kept as the mark against which the
        // change is measured.
        int usual = (await StudioApi.GetWorldRankingsLeaderboardData(session))!.Max(user => user.Elo);
        await StudioApi.SaveTeam(session, JsonConverter.ToJson(Create(95)), 0, 0, "15", "Coach");
        StudioUser own = (await StudioApi.GetUserAccount(session))!;
        Assert.InRange(own.Elo, usual + 100, 2700);

        List<StudioUser> best = [.. (await StudioApi.GetWorldRankingsLeaderboardData(session))!.Where(user => user.GamerTag != own.GamerTag).Take(14)];
        Assert.InRange(best[0].Elo, own.Elo - 150, own.Elo + 200);
        Assert.All(best.Take(5), user => Assert.InRange(user.Elo, usual, own.Elo + 200));
        // The fourteenth coach is still no better than the former best: the leaders rise towards
        // the player, not the whole ladder.
        Assert.InRange(best[13].Elo, 1000, usual);
        Assert.InRange((await StudioApi.PlayRankedGame(session))!.Elo, own.Elo - 200, own.Elo + 200);
    }

    [Fact]
    public void A_club_rated_when_the_ladder_had_other_strengths_stands_where_it_belongs_today()
    {
        using TestWorld world = new(seed: 14);
        int week = StudioClock.ThisWeek;
        StudioAccount account = new()
        {
            Ranked = new RankedGames { Elo = 1480, Clubs = { ["other"] = 1000 }, Opponent = "somebody", Weeks = { [week - 9] = 2220 }, Seasons = { [RankedSeasons.Current] = 1480 } },
            Arena = new ArenaRecord { Elo = 1700 },
        };
        // Renewed twice on purpose: 1480 becomes about 1200 the first time, and a second
        // conversion would push it out of the range below.
        account.Renew();
        account.Renew();
        Assert.InRange(account.Ranked.Elo, 1190, 1210);
        // The conversion is no fixed deduction: 1000 loses 70 to 100 points here, while 1480 loses
        // 270 to 290.
        Assert.InRange(account.Ranked.Clubs["other"], 900, 930);
        Assert.Equal(account.Ranked.Elo, account.Ranked.Seasons[RankedSeasons.Current]);

        // The best have learned from what he had reached: today no more than that is worth today.
        Assert.Equal(2220, account.Ranked.GetSummit(week - 1));
        // The 2220 reached nine weeks ago still counts in full for last week, but is converted
        // from this week on.
        Assert.InRange(account.Ranked.GetSummit(week), 2030, 2060);
        Assert.Equal((null, 0), (account.Ranked.Opponent, account.Arena.Elo));
    }

    [Fact]
    public void Nobody_learns_more_than_a_team_can()
    {
        using TestWorld world = new(seed: 14);
        Coaches coaches = Coaches.Of(world.World.Single<LocalBackend>().GetRivals());
        StudioAccount account = new();
        // A summit far beyond the ladder, so that the range below can hold only if the coaches'
        // learning has a limit.
        account.Ranked.Weeks[StudioClock.ThisWeek] = 5000;
        Assert.InRange(coaches.All.Max(coach => coaches.GetElo(coach, account)), 2500, 2900);
    }

    [Fact]
    public async Task The_studio_refuses_what_a_server_would()
    {
        using TestWorld world = new(seed: 12);
        string? session = await LogIn();
        // Asked before SendLineup, since the refusal for a missing line-up can be seen only until
        // a team is saved.
        Assert.Equal("studio_refused_no_lineup", await Refusal(() => StudioApi.PlayRankedGame(session)));
        BasketballTeam own = await SendLineup(session);

        StudioUser first = (await StudioApi.PlayRankedGame(session))!;
        // Asking again without a report gives the same opponent and costs nothing: energy is still
        // 10 here and falls to 9 once the match is booked.
        Assert.Equal(first.GamerTag, (await StudioApi.PlayRankedGame(session))!.GamerTag);
        Assert.Equal(10, (await StudioApi.GetUserAccount(session))!.Energy);

        OnlineMatch match = await OnlineMatch.Play(own, MatchTeams.Create("Portland"));
        int elo = (await StudioApi.GetUserAccount(session))!.Elo;
        MpRankedResponse booked = (await StudioApi.OnRankedGamePlayed(session, first.GamerTag, match))!;
        Assert.Equal(9, (await StudioApi.GetUserAccount(session))!.Energy);
        Assert.Equal(elo + booked.EloBonus, (await StudioApi.GetUserAccount(session))!.Elo);
        // The first report closed the match. This refusal comes as an answer with an ErrorType,
        // whereas PlayRankedGame throws.
        Assert.Equal("studio_refused_not_begun", (await StudioApi.OnRankedGamePlayed(session, first.GamerTag, match))!.ErrorType);

        // Nine more matches after the one above use up all ten units of energy.
        for (int game = 0; game < 9; game++)
        {
            StudioUser next = (await StudioApi.PlayRankedGame(session))!;
            await StudioApi.OnRankedGamePlayed(session, next.GamerTag, match);
        }

        Assert.Equal("studio_refused_energy", await Refusal(() => StudioApi.PlayRankedGame(session)));
    }

    [Fact]
    public async Task A_report_whose_answer_got_lost_counts_once_and_is_answered_again()
    {
        using TestWorld world = new(seed: 12);
        string? session = await LogIn();
        await SendLineup(session);
        string? opponent = (await StudioApi.PlayRankedGame(session))!.GamerTag;

        MpRankedResponse first = (await Report())!;
        MpRankedResponse again = (await Report())!;

        Assert.Equal((first.NewElo, first.EloBonus), (again.NewElo, again.EloBonus));
        // Equal answers alone would not show it: the account's rating must also have moved just
        // once.
        Assert.Equal(first.NewElo, (await StudioApi.GetUserAccount(session))!.Elo);

        // Posts directly instead of through StudioApi.OnRankedGamePlayed, because both reports
        // must carry the same requestId to count as one.
        Task<MpRankedResponse?> Report() => StudioConnection.Instance.Post<MpRankedResponse>("game/play/ranked/played", new()
        {
            ["sessionId"] = session,
            ["opponent"] = opponent,
            ["d"] = "0.01",
            ["v"] = "0.02",
            ["requestId"] = "one and the same",
        });
    }

    private static BasketballTeam Create(int strength) => CoachTeams.Create($"rated {strength}", new TeamAvatar("Seattle", "Testers", "#336699", ""), strength, 0);

    /// <summary>
    /// Fails if the request goes through or throws another type, so a returned key proves a refusal
    /// by the studio.
    /// </summary>
    private static async Task<string?> Refusal(Func<Task> request) => (await Assert.ThrowsAsync<StudioApiException>(request)).TextKey;
}
