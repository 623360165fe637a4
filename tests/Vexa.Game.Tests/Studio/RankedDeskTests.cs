using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class RankedDeskTests
{
    /// <summary>A coach at any level finds his place, wins about half of his matches there, and meets people again.</summary>
    [Theory]
    [InlineData(35)]
    [InlineData(57)]
    [InlineData(75)]
    public async Task Sixty_matches_come_out_about_even(int strength)
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 11, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = CoachTeams.Create("own", new TeamAvatar("Seattle", "Testers", "#336699", ""), strength, 0);
        Assert.True((await StudioApi.SaveTeam(session, JsonConverter.ToJson(own), 0, 0, "15", "Coach"))!.success);

        int wins = 0;
        List<string> met = [];
        for (int match = 0; match < 60; match++)
        {
            if (match % 10 == 0)
            {
                clock.Now += TimeSpan.FromDays(1);
            }

            StudioUser opponent = (await StudioApi.PlayRankedGame(session))!;
            OnlineMatch played = await OnlineMatch.Play(own, JsonConverter.FromJson<BasketballTeam>(opponent.TeamAsJson!)!, opponent.RankedGameConfig);
            await StudioApi.OnRankedGamePlayed(session, opponent.gamerTag, played);
            met.Add(opponent.gamerTag!);
            wins += played.HasWon ? 1 : 0;
        }

        Assert.InRange(wins, 19, 41);
        Assert.InRange(met.Distinct().Count(), 10, 45);
    }

    [Fact]
    public async Task The_studio_refuses_what_a_server_would()
    {
        using TestWorld world = new(seed: 12);
        string? session = await LogIn();
        Assert.Equal("studio_refused_no_lineup", await Refusal(() => StudioApi.PlayRankedGame(session)));
        BasketballTeam own = await SendLineup(session);

        StudioUser first = (await StudioApi.PlayRankedGame(session))!;
        Assert.Equal(first.gamerTag, (await StudioApi.PlayRankedGame(session))!.gamerTag);
        Assert.Equal(10, (await StudioApi.GetUserAccount(session))!.Energy);

        OnlineMatch match = await OnlineMatch.Play(own, MatchTeams.Create("Portland"));
        int elo = (await StudioApi.GetUserAccount(session))!.Elo;
        MpRankedResponse booked = (await StudioApi.OnRankedGamePlayed(session, first.gamerTag, match))!;
        Assert.Equal(9, (await StudioApi.GetUserAccount(session))!.Energy);
        Assert.Equal(elo + booked.EloBonus, (await StudioApi.GetUserAccount(session))!.Elo);
        Assert.Equal("studio_refused_not_begun", (await StudioApi.OnRankedGamePlayed(session, first.gamerTag, match))!.errorType);

        for (int game = 0; game < 9; game++)
        {
            StudioUser next = (await StudioApi.PlayRankedGame(session))!;
            await StudioApi.OnRankedGamePlayed(session, next.gamerTag, match);
        }

        Assert.Equal("studio_refused_energy", await Refusal(() => StudioApi.PlayRankedGame(session)));
    }

    [Fact]
    public async Task A_report_whose_answer_got_lost_counts_once_and_is_answered_again()
    {
        using TestWorld world = new(seed: 12);
        string? session = await LogIn();
        await SendLineup(session);
        string? opponent = (await StudioApi.PlayRankedGame(session))!.gamerTag;

        MpRankedResponse first = (await Report())!;
        MpRankedResponse again = (await Report())!;

        Assert.Equal((first.NewElo, first.EloBonus), (again.NewElo, again.EloBonus));
        Assert.Equal(first.NewElo, (await StudioApi.GetUserAccount(session))!.Elo);

        Task<MpRankedResponse?> Report() => StudioConnection.Instance.Post<MpRankedResponse>("game/play/ranked/played", new()
        {
            ["sessionId"] = session,
            ["opponent"] = opponent,
            ["d"] = "0.01",
            ["v"] = "0.02",
            ["requestId"] = "one and the same",
        });
    }

    private static async Task<string?> Refusal(Func<Task> request) => (await Assert.ThrowsAsync<StudioApiException>(request)).TextKey;
}
