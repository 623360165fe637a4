/*
 * Checks the leaderboards that StudioApi returns: their order, the part around the player, the
 * agreement of the world ranking with his account, and the climb of others in the tower. The tests
 * log in first, and scores that depend on time are read with a StoppedClock that starts on a
 * Monday. A fixed seed in each TestWorld makes the generated coaches repeatable.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class BoardsDeskTests
{
    private static readonly DateTimeOffset Monday = new(2026, 3, 2, 0, 0, 0, TimeSpan.Zero);

    [Theory]
    [InlineData("elo")]
    [InlineData("contestPoints")]
    [InlineData("towerPoints")]
    [InlineData("myPlayerRankedelo")]
    [InlineData("mp_dungeon")]
    public async Task A_board_shows_the_first_three_and_those_around_the_player(string name)
    {
        using TestWorld world = new(seed: 41, clock: new StoppedClock(Monday + TimeSpan.FromDays(2.5)));
        // Logs in and sends a lineup before asking, so that the player has a place of his own on
        // the board.
        string? session = await LogIn();
        await SendLineup(session);

        List<StudioUser> board = (await StudioApi.GetLeaderboardData(session, name))!;

        StudioUser own = Assert.Single(board, user => user.GamerTag == BackendAccount.Instance.GetGamerTag());
        Assert.Equal([1, 2, 3], board.Take(3).Select(user => user.Rank));
        Assert.Equal(board.OrderByDescending(user => user.Score).Select(user => user.Score), board.Select(user => user.Score));
        // After the first three, a row may be at most 12 places from the player: at rank 50 that
        // means 38 to 62.
        Assert.All(board.Skip(3), user => Assert.InRange(user.Rank, own.Rank - 12, own.Rank + 12));
        Assert.True(board[0].Score > board[^1].Score);
    }

    [Fact]
    public async Task The_world_agrees_with_the_players_place()
    {
        using TestWorld world = new(seed: 42);
        string? session = await LogIn();
        BasketballTeam team = MatchTeams.Create("Seattle");
        await StudioApi.SaveTeam(session, JsonConverter.ToJson(team), 0, 0, "15", "Coach");
        // The opponent comes from the studio, and his tag must go back with the result of the
        // match.
        StudioUser opponent = (await StudioApi.PlayRankedGame(session))!;
        await StudioApi.OnRankedGamePlayed(session, opponent.GamerTag, await OnlineMatch.Play(team, MatchTeams.Create("Portland")));

        List<StudioUser> everybody = (await StudioApi.GetWorldRankingsLeaderboardData(session))!;
        StudioUser own = (await StudioApi.GetUserAccount(session))!;

        // Ranks run from 1 to the number of rows, without gaps and without shared places.
        Assert.Equal(Enumerable.Range(1, everybody.Count), everybody.Select(user => user.Rank));
        Assert.Equal(own.WorldwideRank, everybody.Single(user => user.GamerTag == own.GamerTag).Rank);
        // There is exactly one king, and he is the very entry at the top.
        Assert.Same(everybody[0], Assert.Single(everybody, user => user.IsKing));
    }

    /// <summary>Others climb while the player sleeps; some arrive, most don't.</summary>
    [Fact]
    public async Task Others_climb_the_tower_as_its_weeks_pass()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 43, clock: clock);
        string? session = await LogIn();
        // To the first day of the next tower.
        clock.Now += TimeSpan.FromDays(7 * (4 - LocalTitleData.ThisWeek % 4));
        List<int> best = [];
        for (int week = 0; week < 4; week++)
        {
            // The board is sorted by score, so its first entry holds the best one.
            best.Add((await StudioApi.GetLeaderboardData(session, "towerPoints"))![0].Score);
            // Steps of 6.9 days put the readings at days 0, 6.9, 13.8 and 20.7, close to the end
            // of the first, second and third week and still inside the same four-week tower.
            clock.Now += TimeSpan.FromDays(6.9);
        }

        Assert.Equal(0, best[0]);
        // The best score may stand still but not fall: it starts at 0, lies between 10 and 39
        // after nearly a week, and is 40 by the last reading.
        Assert.Equal(best.Order(), best);
        Assert.InRange(best[1], 10, 39);
        Assert.Equal(40, best[3]);
    }
}
