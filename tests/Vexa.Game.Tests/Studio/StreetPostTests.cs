/*
 * Checks what the studio tells a player about his past: letters in the inbox, titles in the
 * histories, and wallpapers that depend on what he has earned. The first two tests play matches,
 * move the clock on by weeks and read the results back through StudioApi. The wallpaper test needs
 * no play, since a fresh account has earned nothing.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class StreetPostTests
{
    /// <summary>
    /// Noon on a Monday, so every step of seven days lands on the same hour of the week.
    /// </summary>
    private static readonly DateTimeOffset Monday = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    [Fact]
    public async Task Letters_tell_what_has_happened_and_stay_read_or_thrown_away()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 31, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        await StudioApi.JoinTournament(session, 3);
        StudioUser opponent = (await StudioApi.PlayContestGame(session))!;
        // These points are kept to be found again in the letter that tells the contest's result a
        // week later.
        int points = (await StudioApi.OnContestGamePlayed(session, opponent.GamerTag, await OnlineMatch.Play(own, MatchTeams.Create("Portland"))))!.Points;
        opponent = (await StudioApi.PlayRankedGame(session))!;
        await StudioApi.OnRankedGamePlayed(session, opponent.GamerTag, await OnlineMatch.Play(own, MatchTeams.Create("Portland")));

        // Exactly two letters: the contest game already played brings none until its week is over.
        Assert.Equal(["FirstGame 0", "NewHouse 0"], (await StudioApi.GetInboxMessages(session))!.Select(letter => letter.Id).Order());
        MpInboxMessage firstGame = (await StudioApi.GetInboxMessages(session))!.Single(letter => letter.Type == MpInboxMessage.LadderType);
        // The variable was overwritten by the ranked pairing, so this is the ranked opponent, not
        // the one from the contest.
        Assert.Equal(opponent.GamerTag, firstGame.TagId);
        Assert.EndsWith(opponent.Name!, firstGame.Text);

        clock.Now += TimeSpan.FromDays(7);
        List<MpInboxMessage> letters = (await StudioApi.GetInboxMessages(session))!;
        // The list runs from newest to oldest, so the result of the contest just ended comes
        // first.
        MpInboxMessage result = letters[0];
        Assert.Equal(MpInboxMessage.ContestType, result.Type);
        Assert.Contains($"{points} points", result.Text);
        // One letter is marked read and another deleted, so that both marks can be looked for
        // after the restart.
        await StudioApi.SetInboxReadStatus(session, result.Id);
        await StudioApi.DeleteInboxMessage(session, firstGame.Id);

        // Whoever stays away is missed, and finds everything as he left it.
        clock.Now += TimeSpan.FromDays(14);
        using IDisposable next = world.Restart();
        session = await LogIn();
        letters = (await StudioApi.GetInboxMessages(session))!;
        Assert.Contains(letters, letter => letter.Id.StartsWith("Away", StringComparison.Ordinal) && letter.TagId == opponent.GamerTag);
        Assert.True(letters.Single(letter => letter.Id == result.Id).IsRead);
        Assert.DoesNotContain(letters, letter => letter.Id == firstGame.Id);
        // OrderByDescending keeps the order of equal dates, so letters of the same moment can not
        // fail this check.
        Assert.Equal(letters.OrderByDescending(letter => letter.Date).Select(letter => letter.Id), letters.Select(letter => letter.Id));
    }

    [Fact]
    public async Task Titles_agree_in_every_place_that_tells_of_them()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 32, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = CoachTeams.Create("best", new TeamAvatar("Seattle", "Testers", "#336699", ""), 95, 0);
        await StudioApi.SaveTeam(session, JsonConverter.ToJson(own), 0, 0, "15", "Coach");
        // One match is played and then reported for every pairing: one contest game and ten ranked
        // games in each of eight weeks, 88 reports in all.
        OnlineMatch win = await OnlineMatch.Play(own, MatchTeams.Create("Portland"));
        for (int week = 0; week < 8; week++)
        {
            await StudioApi.JoinTournament(session, 3);
            StudioUser opponent = (await StudioApi.PlayContestGame(session))!;
            await StudioApi.OnContestGamePlayed(session, opponent.GamerTag, win);
            // Ten ranked games are as many as the energy allows before the clock moves on.
            for (int game = 0; game < 10; game++)
            {
                await StudioApi.OnRankedGamePlayed(session, (await StudioApi.PlayRankedGame(session))!.GamerTag, win);
            }

            clock.Now += TimeSpan.FromDays(7);
        }

        List<MpHistoryEntry> titles = (await StudioApi.GetMpHistory(session))!;
        Assert.All([MpHistoryEntry.TypeWorldBest, MpHistoryEntry.TypeContest, MpHistoryEntry.TypeTower], type => Assert.Equal(10, titles.Count(title => title.Type == type)));
        StudioUser champion = titles.First(title => title.Type == MpHistoryEntry.TypeContest).User!;
        // Both a contest champion from the list and the player himself are checked: the totals on
        // the account must equal the entries counted in the history.
        foreach (StudioUser coach in new[] { champion, (await StudioApi.GetUserAccount(session))! })
        {
            MpPlayerHistoryEntry past = (await StudioApi.GetMpPlayerHistory(session, coach.GamerTag))!;
            Assert.Equal((coach.ContestTitles, coach.TowerTitles), (Count(past, MpHistoryEntry.TypeContest), Count(past, MpHistoryEntry.TypeTower)));
        }

        // Without this the comparison above could pass with nothing but zeros.
        Assert.True(champion.ContestTitles > 0);
        List<MpHistoryEntry> crowns = titles.FindAll(title => title.Type == MpHistoryEntry.TypeWorldBest);
        Assert.Contains(crowns, crown => crown.User!.GamerTag == BackendAccount.Instance.GetGamerTag());
        foreach (MpHistoryEntry crown in crowns)
        {
            // A crown in the common list must stand in its owner's own history with the same type
            // and date.
            Assert.Contains((await StudioApi.GetMpPlayerHistory(session, crown.User!.GamerTag))!.ListTitles!, title => (title.Type, title.Date) == (crown.Type, crown.Date));
        }
    }

    [Fact]
    public async Task A_wallpaper_hangs_only_where_it_was_earned()
    {
        using TestWorld world = new(seed: 33);
        string? session = await LogIn();
        List<MpVanityItem> papers = GameAssets.Get<MpVanityItems>().ListBackgroundItems;
        MpVanityItem free = papers.Find(paper => paper.UnlockCondition == MpVanityItem.VanityItemUnlockCondition.None)!;

        Assert.True((await StudioApi.SetVanityItem(session, "background", free.Id))!.Success);
        // Assert.All takes a synchronous action here, hence the blocking Result.
        Assert.All(papers.Where(paper => paper.UnlockCondition != MpVanityItem.VanityItemUnlockCondition.None), paper =>
            Assert.StartsWith("mp_vanity_condition_", StudioApi.SetVanityItem(session, "background", paper.Id).Result!.ErrorType));
        Assert.Equal("studio_refused_unreadable", (await StudioApi.SetVanityItem(session, "background", 999))!.ErrorType);
        // The refused attempts, 999 among them, have left the free wallpaper in place. The -1 sent
        // next is accepted and stored as it is.
        Assert.Equal(free.Id, (await StudioApi.GetUserAccount(session))!.VanityBackgroundId);
        Assert.True((await StudioApi.SetVanityItem(session, "background", -1))!.Success);
        Assert.Equal(-1, (await StudioApi.GetUserAccount(session))!.VanityBackgroundId);
    }

    private static int Count(MpPlayerHistoryEntry past, int type) => past.ListTitles!.Count(title => title.Type == type);
}
