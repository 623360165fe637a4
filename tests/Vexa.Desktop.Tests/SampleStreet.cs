/*
 * Gives the coach an online life by calling StudioApi and copying the answers to the shared
 * StudioCache. MoveIn logs in and registers his team, and the other entry methods start with it,
 * some by way of MeetAgain, FinishGame or ReceiveCards. They then play, join or buy something and
 * return the arguments for a screen, or null where it needs none. What changes on the server has
 * to be fetched again before the cache shows it, which is often left to LookAround. A few methods
 * change only the cache or the local profile.
 */
using FacilityType = Vexa.Game.Online.MpCityFacility.FacilityType;

namespace Vexa.Desktop.Tests;

/// <summary>A coach who is known across the street, and has met some of the others.</summary>
internal static class SampleStreet
{
    private const int PastGames = 5;

    private static BasketballTeam Team => SampleSeason.Coached;

    /// <summary>
    /// Read anew at each use, so calls made after the login in MoveIn get the session that it
    /// opened.
    /// </summary>
    private static string? Session => BackendAccount.Instance.GetSessionId();

    /// <summary>He has an account, and others know his team.</summary>
    public static INavigationArgs? MoveIn()
    {
        // The work runs on the thread pool, so its continuations don't need the calling thread,
        // which is blocked in Wait. Awaiting on a blocked UI thread could deadlock.
        Task.Run(async () =>
        {
            await BackendAccount.Instance.Login();
            StudioCache studio = StudioCache.GetInstance();
            // The pattern also matches a null account, so a coach who was never loaded and one
            // without a team are both registered. Later calls skip this and only log in and note
            // the event.
            if (studio.GetUserAccount() is not { HasTeam: true })
            {
                await StudioApi.SaveTeam(Session, JsonConverter.ToJson(Team), 0, 0, "15", Team.CoachName);
                OnlineDiary.Open().BookLineup(DataContainer.Instance.DataSaver.GetCurrentGameId()!, DataContainer.Instance.GetPlayer()!.SeasonsCount, BasketballDataContainer.Instance.GetSeason()!.CurrentDay);
                // Comes after SaveTeam, so that the account in the cache is the one that has a
                // team; otherwise the check above would match again.
                await LookAround(studio);
            }

            // The week has been announced to him.
            DataContainer.Instance.GetGlobalPlayerProfile().LastSeenLiveEventId = (await StudioApi.GetWeeklyLiveEvent(Session))!.WeeklyLiveEvent!.Id;
        }).Wait();
        return null;
    }

    /// <summary>Somebody whom he has played before.</summary>
    public static OnlineGameArgs MeetAgain()
    {
        MoveIn();
        return Task.Run(async () =>
        {
            RankedGame game = await FindOpponent();
            for (int i = 0; i < PastGames; i++)
            {
                // The same found game is played five times and booked under the same opponent,
                // which gives the two a shared past. None of these results is reported to the
                // server, and the game is handed on for the screen to play.
                OnlineDiary.Open().Book(game.Opponent.GamerTag, await Play(game));
            }

            return new OnlineGameArgs(game);
        }).Result;
    }

    /// <summary>
    /// Takes one ranked game from search to result: find, play, report, book, refresh. The result
    /// screen gets both the server's answer and the account as it was before.
    /// </summary>
    public static INavigationArgs FinishGame()
    {
        MoveIn();
        return Task.Run(async () =>
        {
            // Must be read before the report and LookAround, because the latter puts a new account
            // in the cache and the old standing would be gone.
            StudioUser before = StudioCache.GetInstance().GetUserAccount()!;
            RankedGame game = await FindOpponent();
            OnlineMatch match = await Play(game);
            MpApiResponse answer = (await game.Report(Session, match))!;
            string words = OnlineDiary.Open().Book(game.Opponent.GamerTag, match);
            await LookAround(StudioCache.GetInstance());
            return new OnlineResultArgs(game, match, answer, before, words);
        }).Result;
    }

    /// <summary>Two games into the event of the day.</summary>
    public static INavigationArgs? GetOnTonight()
    {
        MoveIn();
        Task.Run(async () =>
        {
            LiveEvent tonight = (await StudioApi.GetDailyLiveEvent(Session))!;
            // Counts down from the energy at the start, one per game, without asking again. From 5
            // it plays at 5 and 4, which makes two games; at 3 or less it plays none, so a second
            // call needn't add any.
            for (int left = (await StudioApi.GetUserAccount(Session))!.LiveEventEnergy; left > 3; left--)
            {
                OnlineGame game = (await LiveEventGame.Find(Session, tonight, 1))!;
                await game.Report(Session, await Play(game));
            }

            // Fetched again after the games, as the copy in tonight dates from before them.
            StudioCache.GetInstance().SaveDailyLiveEvent((await StudioApi.GetDailyLiveEvent(Session))!);
            await LookAround(StudioCache.GetInstance());
        }).Wait();
        return null;
    }

    /// <summary>Three games for one of two sides.</summary>
    public static INavigationArgs? PullRope()
    {
        MoveIn();
        Task.Run(async () =>
        {
            await StudioApi.PickDailyMatchupSide(0, Session);
            MpDailyMatchupEvent rope = (await StudioApi.GetDailyMatchupEvent(Session))!.Event!;
            // The energy is read from the server before each game, so the loop ends only because
            // playing uses it up. From 5 it plays at 5, 4 and 3 and stops at 2.
            while ((await StudioApi.GetDailyMatchupProfile(Session))!.Energy > 2)
            {
                await StudioApi.PlayDailyMatchup(Session);
                await StudioApi.OnDailyMatchupPlayed(Session, await OnlineMatch.Play((BasketballTeam)Career.Team!, rope.CreateOpponent(0, "")));
            }
        }).Wait();
        return null;
    }

    /// <summary>Three swings into the fair.</summary>
    public static INavigationArgs? Swing()
    {
        MoveIn();
        LiveEvent fair = LiveOpsManager.GetInstance().GetActiveSoloEventById()!;
        // Starts from new event data each time, so the three swings don't add to those of an
        // earlier call. No game is played and nothing is sent.
        MpLiveOpsSoloEventData data = new(fair);
        for (int swing = 0; swing < 3; swing++)
        {
            data.OnGamePlayed(106);
        }

        StudioCache.GetInstance().SaveMapSoloEventData(data);
        return new MpLiveSoloEventArgs(fair.Id);
    }

    /// <summary>
    /// Refreshes the battle passes, the account and the neighbours in the cache. Call it after a
    /// change on the server, since screens that read the cache would otherwise show the old state.
    /// </summary>
    private static async Task LookAround(StudioCache studio)
    {
        await studio.LoadBattlePasses(Session);
        studio.SaveUserAccount(await StudioApi.GetUserAccount(Session));
        studio.SaveNeighbours(await StudioApi.GetLeaderboardData(Session, "elo"));
    }

    private static async Task<RankedGame> FindOpponent() => (RankedGame)(await RankedGame.Find(Session))!;

    /// <summary>His player of another career can be met in duels.</summary>
    public static INavigationArgs? SendPlayer()
    {
        MoveIn();
        // Written straight to the save under the engine's own key, so the running career needs no
        // franchise player for this.
        DataContainer.Instance.DataSaver.Save(MyPlayerEngine.PrefsMyFranchiseMpCopy, new MpMyPlayerProfile
        {
            PlayerName = "Kaia Mercer",
            PlayerId = "kaia",
            IsFemale = true,
            Position = 1,
            Stat1 = 61,
            Stat2 = 48,
            Stat3 = 30,
            Stat4 = 55,
            Stat5 = 44,
        }, false);
        return null;
    }

    /// <summary>Some numbers on the list, and some who are not on it yet.</summary>
    public static INavigationArgs? MakeFriends()
    {
        // MeetAgain moves him in and books five games, so this friend is one with whom he has a
        // history.
        StudioUser known = MeetAgain().Game.Opponent;
        Task.Run(async () =>
        {
            StudioCache.GetInstance().SaveFriendInHistory(known, known.GamerTag!);
            List<StudioUser> board = (await StudioApi.GetLeaderboardData(Session, "elo"))!;
            // The coach himself is filtered out before Take, so he doesn't use up one of the seven
            // places.
            foreach ((int index, StudioUser coach) in board.Where(coach => coach.GamerTag != BackendAccount.Instance.GetGamerTag()).Take(7).Index())
            {
                StudioCache.GetInstance().SaveFriendInHistory(coach, coach.GamerTag!);
                // Places 0 to 3 become friends on the account as well; 4 to 6 are only in the
                // history, as people still to be added.
                if (index < 4)
                {
                    await BackendAccount.Instance.AddFriend(coach.GamerTag!);
                }
            }
        }).Wait();
        return null;
    }

    /// <summary>He plays for a house, and has beaten somebody.</summary>
    public static INavigationArgs? ReceiveLetters()
    {
        FinishGame();
        Task.Run(async () =>
        {
            await StudioApi.JoinTournament(Session, 1);
            // Fetched last, so that letters brought by the game or by joining can already be among
            // them.
            StudioCache.GetInstance().ListInboxMessages = await StudioApi.GetInboxMessages(Session);
        }).Wait();
        return null;
    }

    /// <summary>Somebody who has won something.</summary>
    public static INavigationArgs VisitChampion()
    {
        MoveIn();
        // Looks for a title of the tower type and throws if the history has none. The type alone
        // is checked, so the entry must also have a user with a tag.
        return new MpFriendsArgs(Task.Run(() => StudioApi.GetMpHistory(Session)).Result!.First(title => title.Type == MpHistoryEntry.TypeTower).User!.GamerTag!);
    }

    /// <summary>On the way up in the tower.</summary>
    public static INavigationArgs? Climb()
    {
        MoveIn();
        Task.Run(async () =>
        {
            // Kept outside the loop over the floors: the first win ends the fighting and is
            // reported for the later floors too. From level 1 that makes three reports, for floors
            // 1, 2 and 3, with one won match.
            OnlineMatch? won = null;
            for (int floor = (await StudioApi.GetUserAccount(Session))!.TowerLevel; floor < 4; floor++)
            {
                MpTowerTeam guard = (await StudioApi.PlayTowerGame(Session))!;
                // The var pattern matches anything and only gives the result a name, so the loop
                // goes on until a match is won. A lost one leaves won at null and is played again.
                while (won is null && await OnlineMatch.Play(Team, RecordCopy.Of(guard.Team!)) is var match)
                {
                    won = match.HasWon ? match : null;
                }

                await StudioApi.OnTowerGamePlayed(Session, won!);
            }

            StudioCache.GetInstance().SaveUserAccount(await StudioApi.GetUserAccount(Session));
            StudioCache.GetInstance().SaveTower((await StudioApi.GetTowerData(Session))!);
        }).Wait();
        return null;
    }

    /// <summary>Three games in the arena are behind him, and two chests wait.</summary>
    public static INavigationArgs? RiseUp()
    {
        MoveIn();
        Task.Run(async () =>
        {
            // A null account doesn't match the pattern either, so the loop ends instead of
            // failing. From an energy of 5 there are three games, each reported as 100 to 90
            // against the first opponent on offer.
            while (await StudioApi.GetUserAccount(Session) is { ArenaEnergy: > 2 })
            {
                List<StudioUser> up = (await StudioApi.GetArenaOpponents(Session))!.ListOpponents;
                await StudioApi.OnArenaGamePlayed(Session, up[0].GamerTag, 100, 90, up[0].Rank);
            }

            // Asks for the account again, as the games have changed it, and claims only while the
            // tier count is 0.
            if (await StudioApi.GetUserAccount(Session) is { ArenaDailyTiers: 0 })
            {
                await StudioApi.ClaimArenaReward(Session);
            }

            StudioCache.GetInstance().SaveUserAccount(await StudioApi.GetUserAccount(Session));
        }).Wait();
        return null;
    }

    /// <summary>Two of today's tickets of the weekly event are used.</summary>
    public static INavigationArgs? BoardTrain()
    {
        MoveIn();
        Task.Run(async () =>
        {
            MpWeeklyLiveEvent ride = (await StudioApi.GetWeeklyLiveEvent(Session))!.WeeklyLiveEvent!;
            StudioCache.GetInstance().SaveWeeklyLiveEvent(ride);
            // Stops at 3, so an energy of 5 gives two games. It is read from the server each time,
            // and a null account ends the loop as well.
            while (await StudioApi.GetUserAccount(Session) is { WeeklyLiveEventEnergy: > 3 })
            {
                OnlineGame game = (await WeeklyGame.Find(Session, ride, 1, 0))!;
                await game.Report(Session, await Play(game));
            }

            StudioCache.GetInstance().SaveUserAccount(await StudioApi.GetUserAccount(Session));
        }).Wait();
        return null;
    }

    /// <summary>On the second road map, with four series won and some things in the bag.</summary>
    public static INavigationArgs? DriveOn()
    {
        MoveIn();
        SagaProgression progress = SagaTrip.Progress;
        (progress.CurrentSagaMapProgression, progress.CurrentSagaMapId, progress.CurrentSagaMapLevelId) = (1, 1, 4);
        (progress.CurrentSeriesWins, progress.CurrentSeriesLoses) = (2, 1);
        progress.MapSagaIdAndStars[0] = [3, 2, 3, 3, 1, 2, 2];
        // Four entries go with the level id 4 set above: places 0 to 3 are done and the next is
        // open. Change the two together.
        progress.MapSagaIdAndStars[1] = [3, 2, 3, 1];
        Wallet wallet = EconomicsEngine.GetInstance().GetWallet();
        wallet.MapCurrencyIdAndMoney[EconomicsEngine.SagaTokens] = 1340;
        // Replaces the whole dictionary, so items from before are gone and repeated calls don't
        // pile them up.
        wallet.MapItemIdAndCount = new() { [SagaItem.Reset] = 2, [SagaItem.AutoWin] = 1, [SagaItem.EasyMode] = 3 };
        return null;
    }

    /// <summary>Some months after he has founded his street club: one house is being raised.</summary>
    public static INavigationArgs Build()
    {
        MoveIn();
        return Task.Run(async () =>
        {
            StudioCache studio = StudioCache.GetInstance();
            // InitCityTeam at the end of this method puts the club in the cache, so a later call
            // finds it here and skips the long building and training.
            if (studio.GetCityTeam() is { } known)
            {
                return new PlayerDetailsArgs(known.Id, known.ListPlayers[1].Id);
            }

            MpCityTeam club = new() { TeamLogo = "ic_team_hammers", MainColor = "#FF7A59" };
            club.Init("Tin Roof Union", GameAssets.Get<ProceduralTextMetadata>());
            await StudioApi.SaveCityTeam(Session, club);
            await Renew();
            // Thirteen floors: 0 to 5 go to the stadium, 6 to 9 to food and 10 to 12 to training,
            // so these reach six, four and three more levels.
            for (int floor = 0; floor < 13; floor++)
            {
                FacilityType type = floor < 6 ? FacilityType.Stadium : floor < 10 ? FacilityType.Food : FacilityType.Training;
                // The level asked for is one above the club's own, which is why Renew has to
                // follow each floor. Without it the same level would be ordered again.
                int level = club.GetFacilityLevel(type) + 1, price = club.CityMetadatas!.GetHardPrice(club.GetFacilityNextLevelPrice(type, -1));
                // As many gems as this floor needs.
                DataContainer.Instance.GetGlobalPlayerProfile().AddCityGems(BackendAccount.Instance.GetGamerTag(), price + club.GetAccelerationPrice(type));
                await StudioApi.CityStartBuilding(Session, (int)type, level, 0, "hard");
                // Finished at once, which is why the gems above cover the acceleration price as
                // well as the building itself.
                await StudioApi.CityFinishBuilding(Session, (int)type, level, 0, true);
                await Renew();
            }

            // Games 0 to 2 are played with true and 3 to 5 with false, and the same flag must go
            // into the report.
            for (int game = 0; game < 6; game++)
            {
                await StudioApi.OnCityGamePlayed(Session, (await StudioApi.PlayCityModeGame(Session, game < 3))!.GamerTag, 21, 12, game < 3);
            }

            DataContainer.Instance.GetGlobalPlayerProfile().AddCityGems(BackendAccount.Instance.GetGamerTag(), 400);
            for (int pack = 0; pack < 5; pack++)
            {
                await StudioApi.CityBuyStorePack(Session, 7);
            }

            foreach ((int place, MpCityPlayer player) in club.ListPlayers.Index())
            {
                for (int lesson = 0; lesson < 35; lesson++)
                {
                    int rating = lesson % MpCityPlayer.RatingsCount;
                    // The lessons go round the ratings, and lesson / RatingsCount is the number of
                    // the round. Each rating has its own limit from 2 to 7 rounds: place 0, rating
                    // 0 gives 2 + 0 = 2, and place 1, rating 2 gives 2 + 17 % 6 = 7. So the
                    // players turn out differently, but the same each time.
                    if (lesson / MpCityPlayer.RatingsCount < 2 + (place * 7 + rating * 5) % 6)
                    {
                        // The price comes from the rating before it is raised. Raising it on the
                        // local club makes the next lesson's price follow, and SaveCityTeam sends
                        // the new ratings after the loop.
                        await StudioApi.CitySpendCurrency(Session, player.Id, 2, club.GetTrainingPrice(player.GetRating(rating)));
                        player.AddRating(rating, 1);
                    }
                }
            }

            await StudioApi.SaveCityTeam(Session, club);
            await Renew();
            // Begun after the last Renew, which would copy the server's profile over it. This
            // building exists only on the local club, so the server doesn't know of it.
            club.BeginBuilding(FacilityType.Training, TimeUtils.GetCurrentTimestamp(), 18 * 60);
            studio.InitCityTeam(club);
            return new PlayerDetailsArgs(club.Id, club.ListPlayers[1].Id);

            // Brings the server's profile into the local club, whose levels and prices the steps
            // above work with.
            async Task Renew() => club.CopyProfileFromOnlineProfile((await StudioApi.GetMyCityProfile(Session))!);
        }).Result;
    }

    /// <summary>The regatta has moved on since he looked.</summary>
    public static INavigationArgs SailOn()
    {
        MoveIn();
        Task.Run(async () =>
        {
            StudioCache studio = StudioCache.GetInstance();
            JourneyLeagueInfo league = (await StudioApi.GetJourneyLeagueInfo(Session))!;
            foreach (JourneyTeam team in league.ListTeams)
            {
                // Takes 0 to 2 wins from each team, by the length of its id, so the cached table
                // is older than the server's. The id voyagers has 8 letters and loses 8 % 3 = 2,
                // but nobody falls below 0.
                team.Wins = Math.Max(0, team.Wins - team.TeamId.Length % 3);
            }

            // Min keeps the range within the list when there are fewer than twelve scores;
            // RemoveRange would throw otherwise.
            league.ListScores.RemoveRange(0, Math.Min(12, league.ListScores.Count));
            studio.SaveJourneyLeagueInfo(league);
            studio.SaveJourneyPlayers("voyagers", (await StudioApi.GetJourneyTeamPlayers(Session, "voyagers"))!.ListPlayers);
        }).Wait();
        return new JourneyArgs("voyagers", "voyagers-1");
    }

    /// <summary>The first fifteen cards lie on the table.</summary>
    public static INavigationArgs? ReceiveCards()
    {
        MoveIn();
        StudioCache.GetInstance().SetCardsUserProfile(Task.Run(() => StudioApi.GetCardsUserProfile(Session, true)).Result!);
        return null;
    }

    /// <summary>After some months.</summary>
    public static INavigationArgs? Collect()
    {
        ReceiveCards();
        List<AgeOfPlayerMetadata> players = GameAssets.Get<AgeOfPlayerMetadatas>().ListPlayers;
        // ReceiveCards has just put the server's profile in the cache, and every third player,
        // from place 0, is added to that copy. The server isn't told.
        StudioCache.GetInstance().GetCardsUserProfile().ListCards.AddRange(players.Where((_, place) => place % 3 == 0).Select(player => new AgeOfPlayerCard { MetadataId = player.Id }));
        return null;
    }

    /// <summary>An epic one comes out of its pack.</summary>
    public static INavigationArgs TakeCard()
    {
        ReceiveCards();
        AgeOfPlayerMetadata player = GameAssets.Get<AgeOfPlayerMetadatas>().ListPlayers.Find(card => card is { Rarity: AgeOfPlayerMetadata.RarityType.Epic, Position: 1 })!;
        // The id is that of the card he received, not the player's id in the metadata, so the card
        // has to be received before the arguments are made.
        return new PlayerDetailsArgs("", StudioCache.GetInstance().ReceiveCard(player.Id).Id, isMinorTeam: true);
    }

    /// <summary>Some windows down the season's bus.</summary>
    public static INavigationArgs Ride()
    {
        MoveIn();
        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        profile.SoloPassXp = 42;
        profile.SoloBattlePassProgression = new BattlePassProgression { CurrentWeek = 0, LastClaimedFreeRewardLevel = 2, LastClaimedPremiumRewardLevel = 1 };
        // Loaded after the points and claimed levels are set on the profile, so that they are in
        // place when the passes arrive.
        Task.Run(() => StudioCache.GetInstance().LoadSoloBattlePasses(Session)).Wait();
        return new MpBattlePassArgs(BattlePass.BattlePassType.SOLO);
    }

    /// <summary>Everything that runs this week is known.</summary>
    public static INavigationArgs? WaitForTrains()
    {
        MoveIn();
        Task.Run(async () =>
        {
            StudioCache studio = StudioCache.GetInstance();
            studio.SaveTasks((await StudioApi.GetTasks())!);
            studio.SaveCurrentDailyMatchup((await StudioApi.GetDailyMatchupEvent(Session))!.Event!);
            studio.SaveDailyLiveEvent((await StudioApi.GetDailyLiveEvent(Session))!);
            await LiveOpsManager.GetInstance().LoadRemoteMpCalendar();
            await studio.LoadSoloBattlePasses(Session);
        }).Wait();
        return null;
    }

    /// <summary>He lives among others.</summary>
    public static INavigationArgs? GetKey()
    {
        MoveIn();
        Task.Run(async () =>
        {
            await StudioApi.JoinGuild(Session, "NITE5");
            // Needed after joining, because the account in the cache still has the guild from
            // before.
            await LookAround(StudioCache.GetInstance());
        }).Wait();
        return null;
    }

    /// <summary>As far as this computer knows, he lives in no guild.</summary>
    public static INavigationArgs? LoseKey()
    {
        MoveIn();
        StudioUser user = StudioCache.GetInstance().GetUserAccount()!;
        // Changed only in the cached account; on the server he stays a member, and the next
        // LookAround brings the guild back.
        user.GuildId = null;
        StudioCache.GetInstance().SaveUserAccount(user);
        return null;
    }

    /// <summary>He has won his first points for a franchise.</summary>
    public static INavigationArgs? JoinFranchise()
    {
        MoveIn();
        Task.Run(async () =>
        {
            StudioCache studio = StudioCache.GetInstance();
            // A negative id means that he has no franchise. If he has one, or there is no account,
            // nothing is joined or played, though the arguments for franchise 1 are returned all
            // the same.
            if (studio.GetUserAccount() is { FranchiseId: < 0 })
            {
                await StudioApi.JoinFranchise(Session, 1);
                studio.SaveTournamentInfo((await StudioApi.GetTournamentInfo(Session))!);
                if (studio.GetUserAccount()!.ContestPoints == 0)
                {
                    OnlineGame game = (await ContestGame.Find(Session))!;
                    await game.Report(Session, await Play(game));
                }

                // Fetched a second time, since the contest game may have changed what was stored
                // after joining.
                studio.SaveTournamentInfo((await StudioApi.GetTournamentInfo(Session))!);
                await LookAround(studio);
            }
        }).Wait();
        return new MpFranchiseArgs(1);
    }

    /// <summary>He hasn't chosen a franchise yet, or has left it.</summary>
    public static INavigationArgs? LeaveFranchise()
    {
        MoveIn();
        Task.Run(async () =>
        {
            await StudioApi.LeaveFranchise(Session);
            StudioCache.GetInstance().SaveTournamentInfo((await StudioApi.GetTournamentInfo(Session))!);
            // Leaving happens on the server, so the account is loaded again; JoinFranchise looks
            // at its franchise id in the cache.
            await LookAround(StudioCache.GetInstance());
        }).Wait();
        return null;
    }

    /// <summary>
    /// Plays the coach's own team against one read from the opponent's JSON, a new object at each
    /// call. Nothing is reported here; that is up to the caller.
    /// </summary>
    private static Task<OnlineMatch> Play(OnlineGame game) => OnlineMatch.Play(Team, JsonConverter.FromJson<BasketballTeam>(game.Opponent.TeamAsJson!)!);
}
