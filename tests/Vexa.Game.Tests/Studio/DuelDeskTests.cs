/*
 * Checks the ranked duels of a player sent in from a career: whom he meets, what a duel costs and
 * how his rating moves. A test logs in, saves a player with Send, asks for an opponent and hands
 * the result to Report. This order matters, because without a saved player there is no opponent,
 * and a result counts only for a duel that was begun. One test plays real OneOnOne matches over
 * many days, while the others simply state who won.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class DuelDeskTests
{
    /// <summary>A player at any level finds his place, and wins about half of his duels there.</summary>
    [Theory]
    [InlineData(8)]
    [InlineData(45)]
    [InlineData(90)]
    public async Task Duels_come_out_about_even(int rating)
    {
        int wins = 0;
        for (ulong seed = 1; seed <= 6; seed++)
        {
            // Each seed plays in a world of its own, so six separate careers of 60 duels go into
            // the average.
            wins += await PlaySixty(rating, seed);
        }

        // Whole-number division. Of 60 duels, 24 to 38 wins are 40 to 63 per cent.
        Assert.InRange(wins / 6, 24, 38);
    }

    private static async Task<int> PlaySixty(int rating, ulong seed)
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: seed, clock: clock);
        string? session = await LogIn();
        MpMyPlayerProfile own = await Send(session, "Kaia Mercer", rating);
        int wins = 0;
        for (int duel = 0; duel < 60; duel++)
        {
            // Duels 0, 5, 10 and so on begin a new day, since a day allows only five.
            clock.Now += TimeSpan.FromDays(duel % 5 == 0 ? 1 : 0);
            MpMyPlayerProfile other = (await StudioApi.GetMyPlayerRankedOpponent(session))!;
            bool hasWon = OneOnOne.Play(own.CreatePlayer(), other.CreatePlayer()).HasFirstWon;
            Assert.True((await Report(session, other, hasWon))!.Success);
            wins += hasWon ? 1 : 0;
        }

        return wins;
    }

    [Fact]
    public async Task A_duel_counts_once_and_costs_one_of_five()
    {
        using TestWorld world = new(seed: 32);
        string? session = await LogIn();
        Assert.Equal("studio_refused_no_duellist", (await StudioApi.GetMyPlayerRankedOpponent(session))!.ErrorType);
        await Send(session, "Kaia Mercer", 30);
        StudioUser before = (await StudioApi.GetUserAccount(session))!;

        MpMyPlayerProfile first = (await StudioApi.GetMyPlayerRankedOpponent(session))!;
        // An opponent stays the same until the duel is reported, so nobody can look for an easier
        // one by asking again.
        Assert.Equal(first.GamerTag, (await StudioApi.GetMyPlayerRankedOpponent(session))!.GamerTag);
        Assert.Equal(first.PlayerName, (await StudioApi.GetMyPlayerFriendProfile(first.GamerTag!, session))!.PlayerName);
        // The answer's Message is the new rating as text, which is compared with the account
        // below.
        string? elo = (await Report(session, first, hasWon: true))!.Message;
        Assert.Equal("studio_refused_not_begun", (await Report(session, first, hasWon: true))!.ErrorType);

        StudioUser after = (await StudioApi.GetUserAccount(session))!;
        Assert.Equal((4, elo), (after.MyPlayerRankedEnergy, $"{after.MyPlayerRankedElo}"));
        Assert.InRange(after.MyPlayerRankedElo - before.MyPlayerRankedElo, 1, 31);

        // One of the five is spent, so four defeats empty the day's energy.
        for (int duel = 0; duel < 4; duel++)
        {
            await Report(session, (await StudioApi.GetMyPlayerRankedOpponent(session))!, hasWon: false);
        }

        Assert.Equal("studio_refused_energy", (await StudioApi.GetMyPlayerRankedOpponent(session))!.ErrorType);
        Assert.Equal("studio_refused_unreadable", (await StudioApi.SaveMyPlayerProfile(new MpMyPlayerProfile { PlayerName = "Nobody", Stat1 = 999 }, session))!.ErrorType);
    }

    [Fact]
    public async Task A_player_finds_his_rating_again_after_another_career_has_looked_in()
    {
        using TestWorld world = new(seed: 33);
        string? session = await LogIn();
        await Send(session, "Kaia Mercer", 30);
        await Report(session, (await StudioApi.GetMyPlayerRankedOpponent(session))!, hasWon: true);
        int earned = (await StudioApi.GetUserAccount(session))!.MyPlayerRankedElo;
        // A player under another name has a rating of his own. Sending the first one again must
        // bring back what he earned, not a fresh start.
        await Send(session, "Otis Vane", 80);
        Assert.NotEqual(earned, (await StudioApi.GetUserAccount(session))!.MyPlayerRankedElo);
        await Send(session, "Kaia Mercer", 30);
        Assert.Equal(earned, (await StudioApi.GetUserAccount(session))!.MyPlayerRankedElo);
    }

    /// <summary>
    /// Only the winner matters to these tests, so the score is 21 to 14 one way or the other.
    /// </summary>
    private static Task<MpApiResponse?> Report(string? session, MpMyPlayerProfile other, bool hasWon) =>
        StudioApi.OnMyPlayerRankedGamePlayed(session, hasWon ? 21 : 14, hasWon ? 14 : 21, other.GamerTag);

    /// <summary>
    /// Gives the five stats the same value, so that a single number tells how strong the player is.
    /// </summary>
    private static async Task<MpMyPlayerProfile> Send(string? session, string name, int rating)
    {
        MpMyPlayerProfile player = new() { PlayerName = name, Position = 1, Stat1 = rating, Stat2 = rating, Stat3 = rating, Stat4 = rating, Stat5 = rating };
        Assert.True((await StudioApi.SaveMyPlayerProfile(player, session))!.Success);
        return player;
    }
}
