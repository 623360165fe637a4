/*
 * Runs the player's account against the backend that comes with the game: login, leaderboards,
 * title data, gifts, friends and files. Most tests log in first, since the account has no session
 * before that. A second start of the game is played by world.Restart, after which the same calls
 * must find what was stored, or make a new account where the profile was deleted. BackendAccount
 * and StudioCache both hold the gamer tag, so several tests compare the two.
 */
using System.Globalization;

namespace Vexa.Game.Tests.Services;

public sealed class BackendAccountTests
{
    private const string Email = "coach@vexa.example";
    private const string Password = "Zone & Press 2-3";

    /// <summary>
    /// Looked up at each use, so the tests don't hold on to an instance across a restart.
    /// </summary>
    private static BackendAccount Service => BackendAccount.Instance;

    [Fact]
    public async Task The_account_is_made_once_and_found_again_at_the_next_start()
    {
        using TestWorld world = new();
        Assert.Null(Service.GetSessionId());
        await Service.Login();
        string? tag = Service.GetGamerTag();
        Assert.Matches("^[0-9A-F]{7}$", tag);
        Assert.Equal(tag, Service.UserData["Gamertag"]);
        Assert.Equal(tag, StudioCache.GetInstance().GetUserAccount()?.GamerTag);
        // Kept to show that the restart finds the same backend account and doesn't make a second
        // one with an equal tag.
        string? customId = await Service.Backend.GetAccountInfo();

        using IDisposable next = world.Restart();
        await Service.Login();
        Assert.Equal(tag, Service.GetGamerTag());
        Assert.Equal(customId, await Service.Backend.GetAccountInfo());
        Assert.Equal(tag, Service.UserData["Gamertag"]);
    }

    [Fact]
    public async Task A_refused_studio_account_is_asked_for_again_at_the_next_start()
    {
        using TestWorld world = new();
        using SmallServer server = new(() => (200, """{"error": "closed"}"""));
        // The server answers with status 200 and an error in the body, so the refusal has to be
        // read from the body. The login itself must succeed all the same.
        StudioConnection.Instance.Connect(server.Address, SmallServer.Patience);
        await Service.Login();
        Assert.True(Service.IsLoggedIn);
        Assert.False(StudioCache.GetInstance().HasAccount());

        using IDisposable next = world.Restart();
        await Service.Login();
        Assert.True(StudioCache.GetInstance().HasAccount());
    }

    [Fact]
    public async Task Records_are_capped_and_each_player_keeps_his_best()
    {
        using TestWorld world = new();
        SportsTeam team = MatchTeams.Create("Seattle");
        // Posted before the login and therefore lost: the own entry still stands at 0 afterwards.
        Service.PostGameStatsOnLeaderboard(team, 100, 30, 5, 10);
        await Service.Login();
        LeaderboardEntry own = await FindOwn("most_points_game");
        Assert.Equal(0, own.StatValue);

        Service.PostGameStatsOnLeaderboard(team, 100, 30, 5, 10);
        // The weaker game must not replace the 100 points of the one before.
        Service.PostGameStatsOnLeaderboard(team, 90, 25, 5, 10);
        own = await FindOwn("most_points_game");
        Assert.Equal((100, "Seattle"), (own.StatValue, TeamAvatar.Parse(own.Avatar)?.City));
        Assert.InRange(own.Position, 200, 299);

        Service.PostGameStatsOnLeaderboard(team, 240, 90, 50, 50);
        // Position 0 is the top of the board. Team points stop at 199, and a player's points,
        // rebounds and assists at 81, 40 and 24, however high the posted values are.
        Assert.Equal((0, 199), ((await FindOwn("most_points_game")).Position, (await FindOwn("most_points_game")).StatValue));
        Assert.Equal(81, (await FindOwn("player_most_points_game")).StatValue);
        Assert.Equal(40, (await FindOwn("player_most_rebounds_game")).StatValue);
        Assert.Equal(24, (await FindOwn("player_most_assists_game")).StatValue);
        // An unknown board gives null, not an empty list.
        Assert.Null(await Service.LoadLeaderboard("no such board"));

        static async Task<LeaderboardEntry> FindOwn(string board)
        {
            IReadOnlyList<LeaderboardEntry> entries = (await Service.LoadLeaderboard(board))!;
            Assert.Equal(25, entries.Count);
            Assert.Equal(entries.OrderByDescending(entry => entry.StatValue), entries);
            // Single also fails if the player is missing from the 25 entries or listed twice; he
            // is there even with a score of 0.
            return entries.Single(entry => entry.IsUser);
        }
    }

    [Fact]
    public void Others_who_were_drawn_with_scores_that_nobody_reaches_get_new_ones_and_stay_who_they_are()
    {
        using TestWorld world = new();
        const string board = "season_score_extreme";
        List<LocalRival> former = LocalRivals.Draw(seed: 5);
        former.ForEach(rival => rival.Statistics[board] += 600);
        // The raised scores must be on disk before a LocalBackend is made, since that reads its
        // rivals from this folder.
        SaveManager.Save(former, "RIVALS", LocalBackend.Folder);

        IReadOnlyList<LocalRival> met = new LocalBackend().GetRivals();
        Assert.Equal(former.Select(rival => rival.GamerTag), met.Select(rival => rival.GamerTag));
        Assert.InRange(met.Max(rival => rival.Statistics[board]), 100, 150);
        // A second backend must see the same scores, so the new ones have to be stored and not
        // drawn again at each start.
        Assert.Equal(met.Select(rival => rival.Statistics[board]), new LocalBackend().GetRivals().Select(rival => rival.Statistics[board]));
    }

    [Theory]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    [InlineData(false, false, false)]
    public async Task Only_who_wants_it_and_plays_by_everybodys_rules_is_compared(bool hasAgreed, bool isGodMode, bool isCounted)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { IsGodMode = isGodMode });
        DataContainer.Instance.GetGameSettingsSync().HasEnabledLeaderboards = hasAgreed;
        await Service.Login();
        BasketballGame game = new(season.ListTeams[0], season.ListTeams[1], false, false);
        game.PlayToEnd();

        MatchRewards.Give(season, game, season.ListTeams[0], hasWon: true);

        IReadOnlyList<LeaderboardEntry> entries = (await Service.LoadLeaderboard("most_points_game"))!;
        // The reward is given in all three cases, but the score reaches the board just where the
        // player has agreed and god mode is off. Otherwise his entry stays at 0.
        Assert.Equal(isCounted ? game.HomeTeamScore : 0, entries.Single(entry => entry.IsUser).StatValue);
    }

    [Theory]
    [InlineData("1970-01-01")]
    [InlineData("2026-12-24")]
    [InlineData("2090-06-01")]
    public async Task Something_runs_on_whatever_day_the_clock_shows(string day)
    {
        StoppedClock clock = new(DateTimeOffset.Parse(day, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal));
        using TestWorld world = new(clock: clock);
        await Service.Login();
        Assert.Equal("true", Service.GetTitleDataValue("cloud_saves_enabled"));
        Assert.Equal(5, Service.GetTitleDataValueAsInt(BackendAccount.TitleDataDailyChallengesCount));
        Assert.Equal(0, Service.GetTitleDataValueAsInt("unknown"));
        // Kept for the last line, where a week later another value must have taken its place.
        int position = Service.GetTitleDataValueAsInt(BackendAccount.TitleDataDailyPlayer);

        IReadOnlyList<TitleNewsItem> news = (await StudioCache.GetInstance().LoadNews())!;
        Assert.Equal(10, news.Select(item => item.Title).Distinct().Count());
        // The first item is at most a week old and not from the future, whether the clock shows
        // 1970 or 2090.
        Assert.InRange(clock.Now - news[0].Timestamp, TimeSpan.Zero, TimeSpan.FromDays(7));
        StudioCache.GetInstance().ReadNews();
        Assert.True(StudioCache.GetInstance().HasReadNews(news[0]));

        ItemInstance gift = Assert.Single(Service.LastInventory!);
        Assert.NotNull(Service.GetItemById(gift.ItemId));
        Assert.True(await Service.ConsumeItem(gift.ItemInstanceId, "request"));
        // A new request id doesn't help: the gift is used up, so consuming it again fails.
        Assert.False(await Service.ConsumeItem(gift.ItemInstanceId, "another request"));
        Assert.Empty((await Service.LoadPlayerItems())!);

        clock.Now += TimeSpan.FromDays(7);
        // A week later there is a gift again, and again just one.
        Assert.Single((await Service.LoadPlayerItems())!);
        Assert.True(await Service.LoadTitleData());
        Assert.NotEqual(position, Service.GetTitleDataValueAsInt(BackendAccount.TitleDataDailyPlayer));
    }

    [Fact]
    public async Task An_account_with_a_password_can_be_taken_over_and_a_refusal_keeps_the_own_one()
    {
        using TestWorld world = new();
        await Service.Login();
        string first = Service.GetGamerTag()!;
        Assert.True(await Service.SignUpWithEmail(Email, Password));
        // This friend belongs to the first account. Finding him after the later login shows that
        // its data came back with it.
        Assert.True(await Service.AddFriend((await Service.LoadLeaderboard("season_score"))![0].DisplayName));

        // Another player begins on the same computer.
        DataContainer.Instance.DataSaver.Delete(BackendAccount.PrefsProfile, false);
        using IDisposable next = world.Restart();
        // With the profile deleted, the login finds no account to go on with and makes a second
        // one.
        await Service.Login();
        string second = Service.GetGamerTag()!;
        Assert.NotEqual(first, second);
        Assert.False(await Service.LoginWithEmail(Email, "wrong"));
        // The address already belongs to the first account, so the second can't sign up with it.
        Assert.False(await Service.SignUpWithEmail(Email, Password));

        GlobalPlayerProfile player = DataContainer.Instance.GetGlobalPlayerProfile();
        // With two other tags noted, even the right password is refused. Tag, user data and studio
        // account must then all still be those of the second player.
        player.ListLoggedTags = ["AAAAAAA", "BBBBBBB"];
        Assert.False(await Service.LoginWithEmail(Email, Password));
        Assert.Equal((second, second), (Service.GetGamerTag(), Service.UserData["Gamertag"]));
        Assert.Equal(second, (await StudioApi.GetUserAccount(Service.GetSessionId()))?.GamerTag);

        player.ListLoggedTags.Clear();
        // A card of the second player must not pass into the first one's collection when the
        // account changes.
        StudioCache.GetInstance().ReceiveCard("of the second");
        Assert.True(await Service.LoginWithEmail(Email, Password));
        Assert.Empty(StudioCache.GetInstance().GetCardsUserProfile().ListCards);
        Assert.Equal((first, first), (Service.GetGamerTag(), Service.UserData["Gamertag"]));
        Assert.Equal(first, StudioCache.GetInstance().GetUserAccount()?.GamerTag);
        Assert.True(Service.HasEmailInAccount());
        BackendFriend friend = Assert.Single((await Service.GetFriends())!);
        Assert.True(await Service.RemoveFriend(friend));
        Assert.False(await Service.AddFriend("nobody"));
        // Waiting writes have to reach the disk first, or the search for the password would miss
        // them.
        SaveManager.WriteWaiting();
        Assert.DoesNotContain(Directory.EnumerateFiles(world.Folder, "*.binary", SearchOption.AllDirectories), file => File.ReadAllText(file).Contains(Password, StringComparison.Ordinal));
    }

    [Fact]
    public async Task Files_of_the_account_come_back_as_they_were_put()
    {
        using TestWorld world = new();
        await Service.Login();
        IGameBackend backend = Service.Backend;
        EntityKey entity = Service.PlayerEntity!;
        using HttpClient web = backend.CreateFileClient();

        using (HttpResponseMessage answer = await web.PutAsync(await backend.InitiateFileUploads(entity, "cloud_save.dvx"), new ByteArrayContent([1, 2, 3]), TestContext.Current.CancellationToken))
        {
            Assert.True(answer.IsSuccessStatusCode);
        }

        // An uploaded file stays out of the list until FinalizeFileUploads has been called for it.
        Assert.Empty(await backend.GetFiles(entity));
        await backend.FinalizeFileUploads(entity, "cloud_save.dvx");
        Assert.Equal([1, 2, 3], await web.GetByteArrayAsync((await backend.GetFiles(entity))["cloud_save.dvx"], TestContext.Current.CancellationToken));
        // A name that leads out of the folder and an entity other than the player's own are both
        // refused.
        await Assert.ThrowsAsync<BackendException>(() => backend.InitiateFileUploads(entity, "../PLAYER"));
        await Assert.ThrowsAsync<BackendException>(() => backend.GetFiles(entity with { Id = "other" }));

        Assert.True(await Service.ExecuteCloudScript("commitCloudSave", """{"TeamName": "Owls"}"""));
        Assert.False(await Service.ExecuteCloudScript("unknown"));
        Assert.True(await Service.GetUserData());
        // The script's argument is stored as a JSON string, so it has to be unpacked once to give
        // the text that was sent.
        Assert.Equal("""{"TeamName": "Owls"}""", JsonConverter.FromJson<string>(Service.UserReadOnlyData["cloud_save_meta"]));
        Assert.Equal("true", Service.UserReadOnlyData["can_load_cloud_save"]);
    }
}
