/*
 * Prepares the sample world for a screen and supplies the arguments it is opened with. A table
 * maps screen types to functions, and For looks one up and runs it at the moment of the call. The
 * functions change shared singletons such as the data containers, and what they change stays after
 * they return. Those that read the coached team or the season need an open career first. Some
 * entries call For again, to reuse the preparation of another screen.
 */
using Vexa.Desktop.Tests.Scouting;

namespace Vexa.Desktop.Tests;

/// <summary>What a screen is opened with when the tests open it. Screens that need nothing have no line here.</summary>
public static class SampleArgs
{
    /// <summary>
    /// Nothing runs while the table is built; it only holds the functions. A function returns null
    /// when the screen needs a prepared world but no arguments. The indexer syntax lets a second
    /// line for the same type silently replace the first, so a type should be looked for here
    /// before it is added.
    /// </summary>
    private static readonly Dictionary<Type, Func<INavigationArgs?>> Args = new()
    {
        [typeof(HistoryScreen)] = SampleLeague.WriteHistory,
        [typeof(LeagueRecordsScreen)] = SampleLeague.WriteHistory,
        [typeof(HofScreen)] = SampleLeague.FillHall,
        [typeof(LegendsCollectionScreen)] = SampleLeague.CollectLegends,
        [typeof(AwardsScreen)] = SampleLeague.FillTrophyRoom,
        [typeof(CollectableRingsScreen)] = SampleLeague.FillTrophyRoom,
        [typeof(AchievementsScreen)] = SampleLeague.FillTrophyRoom,
        [typeof(RivalryScreen)] = SampleLeague.MakeRivals,
        [typeof(RedezazavaScreen)] = SampleLeague.MakeRivals,
        [typeof(StrategiesDashboardScreen)] = SampleFootball.Learn,
        [typeof(TeamSummaryScreen)] = () => new LineupArgs { TeamId = Team.Id },
        [typeof(ChallengesScreen)] = SampleGoals.PlayForChallenges,
        [typeof(FavoritePlayerScreen)] = SampleGoals.ChooseFavorite,
        [typeof(CareerKindsScreen)] = PlanCareer,
        [typeof(LeagueRulesScreen)] = PlanCareer,
        [typeof(ScenariosScreen)] = PlanCareer,
        // He can afford some of it.
        [typeof(ShopScreen)] = () =>
        {
            // The credits are set and not added, so a repeated call leaves 11 again. The game is
            // saved after both changes.
            DataContainer.Instance.GetPlayer()!.StoreCredits = 11;
            DataContainer.Instance.GetGlobalPlayerProfile().LastDailyBonus = 0;
            BasketballDataContainer.Instance.SaveCurrentGame(null);
            return null;
        },
        // The match goes on by itself, and a question to the coach would cover it.
        [typeof(GameScreen)] = () =>
        {
            DataContainer.Instance.GetGameSettingsSync().HasEnabledTimeshift = false;
            return null;
        },
        [typeof(ProdigyCreateScreen)] = SampleProdigy.Expect,
        [typeof(ProdigyMainScreen)] = SampleProdigy.Raise,
        [typeof(ProdigyShopScreen)] = SampleProdigy.Raise,
        [typeof(ProdigyItemPickerScreen)] = SampleProdigy.Raise,
        [typeof(MyFranchisePlayerCreateScreen)] = () => SampleFranchisePlayer.Begin(isCreated: false),
        [typeof(MyFranchisePlayerScreen)] = () =>
        {
            // Only the effect of MoveIn is wanted here; the arguments come from the franchise
            // player.
            SampleStreet.MoveIn();
            return SampleFranchisePlayer.Prosper();
        },
        [typeof(MyPlayerCollegeCupScreen)] = () => SampleFranchisePlayer.Begin(),
        [typeof(MyPlayerBadgesScreen)] = SampleFranchisePlayer.GoShopping,
        [typeof(MyPlayerCarScreen)] = SampleFranchisePlayer.GoShopping,
        [typeof(MyPlayerRunesScreen)] = SampleFranchisePlayer.FindRunes,
        [typeof(MyPlayerSponsorsScreen)] = SampleFranchisePlayer.GoShopping,
        [typeof(MyPlayerSponsorDetailsScreen)] = SampleFranchisePlayer.GoShopping,
        [typeof(MyPlayerItemsStoreScreen)] = SampleFranchisePlayer.GoShopping,
        [typeof(MyPlayerMyShoesScreen)] = SampleFranchisePlayer.GoShopping,
        [typeof(MyPlayerShoesCreatorScreen)] = SampleFranchisePlayer.GoShopping,
        [typeof(MyPlayerManagerTalkScreen)] = SampleFranchisePlayer.Prosper,
        [typeof(MyPlayerFriendsScreen)] = SampleFranchisePlayer.MakeFriends,
        [typeof(MyPlayerEndScreen)] = SampleFranchisePlayer.GrowOld,
        [typeof(UniversitiesListScreen)] = SampleUniversities.MakeFriends,
        [typeof(UniversityScreen)] = () =>
        {
            // The arguments of MakeFriends are dropped in favour of those for university 4. That
            // id has to exist, or the next line fails on null. The title and the wins give the
            // coach a record, and the award is added again at each call.
            SampleUniversities.MakeFriends();
            UniversityEngine.GetInstance().GetUniversityById(4)!.ChampionTitles = 4;
            Team.OverallWins = 120;
            Team.AddAwardTitle(SportsTeam.AwardCoachYear);
            return new UniversityArgs(4);
        },
        [typeof(MyUniversityScreen)] = SampleUniversities.RunOne,
        [typeof(MyUniversityBuildingsScreen)] = SampleUniversities.RunOne,
        [typeof(RealWorldCupScreen)] = SampleCups.BringNations,
        [typeof(AlumniCupScreen)] = SampleCups.BringAlumni,
        [typeof(ExpeditionMainScreen)] = SampleExpeditions.FillMuseum,
        [typeof(ExpeditionStoryScreen)] = SampleExpeditions.MeetObstacle,
        [typeof(ExpeditionCrewScreen)] = SampleExpeditions.HireCrew,
        [typeof(DraftInvitationScreen)] = SampleScouts.InviteProspect,
        [typeof(DraftScoutsScreen)] = SampleScouts.HireTwo,
        [typeof(DraftScoutDetailsScreen)] = SampleScouts.HireAll,
        [typeof(DraftScoutSkillsScreen)] = SampleScouts.HireAll,
        [typeof(StartFailedScreen)] = () => new StartFailedArgs(new GameScene(), new IOException("\"PREFS_SEASON.binary\" can't be read: the disk is full of jerseys.")),
        [typeof(GameScoreScreen)] = () =>
        {
            // Both ids must come from the day that was just played. The coached team needs a match
            // on that day, otherwise there is no score to take the id from.
            BasketballGameDay day = SampleSeason.PlayDay();
            return new GameScoreArgs(day.Id, day.GetGameScoreByTeamId(Team.Id)!.Id);
        },
        // Somebody has to have played.
        [typeof(InterviewsScreen)] = () =>
        {
            SampleSeason.PlayDay();
            return null;
        },
        [typeof(TeamMatchupScreen)] = () => new TeamMatchupArgs(BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != Team).Id, Team.Id),
        [typeof(GameAdvancedStatsScreen)] = () => For(typeof(GameScoreScreen)),
        [typeof(DraftCreatorScreen)] = () =>
        {
            // Needs at least one item with the draft tag, since the index throws on an empty list.
            // The item is installed before its id and name are handed to the screen.
            UserContentItem item = UserContentService.Instance.ListItems(UserContentItem.DraftTag)[0];
            UserContentService.Instance.Install(item);
            return new ModSelectionArgs(item.Id, item.Name);
        },
        [typeof(CloudSaveScreen)] = () =>
        {
            // On the first day the storage unit is empty.
            if (BasketballDataContainer.Instance.GetSeason()!.CurrentDay > 0)
            {
                // The functions of the table are synchronous, so the work is waited for. Task.Run
                // starts it on the thread pool, where its continuations do not need the thread
                // that is blocked here. The login is finished before the save starts, and a
                // failure of either surfaces as an AggregateException.
                Task.Run(BackendAccount.Instance.Login).Wait();
                Task.Run(CloudSaveHelper.StartCloudSave).Wait();
            }

            return null;
        },
        [typeof(JamModeScreen)] = () =>
        {
            BasketballDataContainer.Instance.GetSeason()!.GetSeasonConfig().SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.Jam;
            // Passes the difference to the wanted total: with 200 points it adds 1040, with 1500
            // it adds -260, and both end at 1240.
            Team.AddTrainingPoints(1240 - Team.TrainingPoints);
            // The title is added only if it is missing, so opening the screen twice does not list
            // it twice.
            if (!Team.ListPlayers[2].ListTitles.Contains(BasketballPlayer.TitleDefenderYear))
            {
                Team.ListPlayers[2].ListTitles.Add(BasketballPlayer.TitleDefenderYear);
            }

            return null;
        },
        [typeof(PlayerDetailsScreen)] = () => new PlayerDetailsArgs(Team.Id, Team.ListPlayers[0].Id),
        [typeof(PlayerTrainingScreen)] = () =>
        {
            BasketballPlayer trained = Team.ListPlayers[1];
            // A player who already has stars keeps his training; only one without any gets the
            // three levels, so the screen has uneven progress to show.
            if (trained.GetTrainingStars() == 0)
            {
                (trained.TrainingReboundsLevel, trained.TrainingAssistsLevel, trained.TrainingDefenseLevel) = (3, 5, 2);
            }

            return new PlayerDetailsArgs(Team.Id, trained.Id);
        },
        [typeof(MpDashboardScreen)] = SampleStreet.MoveIn,
        [typeof(JourneyTutorialScreen)] = SampleStreet.MoveIn,
        [typeof(JourneyMainScreen)] = SampleStreet.SailOn,
        [typeof(JourneyTeamScreen)] = SampleStreet.SailOn,
        [typeof(JourneyPlayerScreen)] = SampleStreet.SailOn,
        [typeof(MpCreateCityTeamScreen)] = () =>
        {
            // Build is called for its effect alone, because this screen needs its own arguments to
            // open in edit mode.
            SampleStreet.Build();
            return new MpCityTeamArgs { IsEditMode = true };
        },
        [typeof(MpCityTeamScreen)] = SampleStreet.Build,
        [typeof(MpCityPlayerScreen)] = SampleStreet.Build,
        [typeof(MpCityShopScreen)] = SampleStreet.Build,
        [typeof(MpSagaScreen)] = SampleStreet.DriveOn,
        [typeof(MpSagaMapsScreen)] = SampleStreet.DriveOn,
        [typeof(MpSagaShopScreen)] = SampleStreet.DriveOn,
        [typeof(BattlePassScreen)] = SampleStreet.Ride,
        [typeof(DungeonStartScreen)] = SampleDungeon.Rest,
        [typeof(DungeonPlayerScreen)] = SampleDungeon.Rest,
        [typeof(DungeonShopScreen)] = SampleDungeon.Rest,
        [typeof(DungeonPlayScreen)] = SampleDungeon.GoDown,
        [typeof(MpLeaderboardScreen)] = SampleStreet.MoveIn,
        [typeof(LeaderboardsScreen)] = () =>
        {
            // The login is waited for before the score is posted. It runs on the thread pool, so
            // that blocking here does not hold up its continuations.
            Task.Run(BackendAccount.Instance.Login).Wait();
            BackendAccount.Instance.PostSeasonScoreOnLeaderboard(412, "");
            DataContainer.Instance.GetGameSettingsSync().HasEnabledLeaderboards = true;
            return null;
        },
        [typeof(MpFriendsScreen)] = SampleStreet.MakeFriends,
        [typeof(ReferralScreen)] = SampleStreet.MoveIn,
        [typeof(MpInboxScreen)] = SampleStreet.ReceiveLetters,
        [typeof(MpHistoryScreen)] = SampleStreet.MoveIn,
        [typeof(MpPlayerHistoryScreen)] = SampleStreet.VisitChampion,
        [typeof(MpNewsScreen)] = SampleStreet.MoveIn,
        [typeof(MpAccountScreen)] = SampleStreet.MoveIn,
        [typeof(MpMyPlayerScreen)] = SampleStreet.SendPlayer,
        [typeof(MpArenaMainScreen)] = SampleStreet.RiseUp,
        [typeof(MpArenaShopScreen)] = SampleStreet.RiseUp,
        [typeof(MpWeeklyLiveEventScreen)] = SampleStreet.BoardTrain,
        [typeof(MpLiveShopScreen)] = SampleStreet.BoardTrain,
        [typeof(MpEventPlayersCollectionScreen)] = SampleStreet.BoardTrain,
        [typeof(MpCardsMainScreen)] = SampleStreet.ReceiveCards,
        [typeof(MpCardCollectionScreen)] = SampleStreet.Collect,
        [typeof(MpCardDetailsScreen)] = SampleStreet.TakeCard,
        [typeof(MpDailyMatchupScreen)] = SampleStreet.PullRope,
        [typeof(MpLiveEventScreen)] = SampleStreet.GetOnTonight,
        [typeof(MpLiveOpsSoloEventScreen)] = SampleStreet.Swing,
        [typeof(MpTasksScreen)] = SampleStreet.MoveIn,
        [typeof(MpStationScreen)] = SampleStreet.WaitForTrains,
        [typeof(MpGuildJoinScreen)] = SampleStreet.LoseKey,
        [typeof(MpGuildDetailsScreen)] = SampleStreet.GetKey,
        [typeof(MpBlacktopStreetScreen)] = SampleStreet.MoveIn,
        [typeof(MpCustomLeagueMyLeaguesScreen)] = SampleFridge.HangUp,
        [typeof(MpCustomLeagueDetailsScreen)] = SampleFridge.Play,
        [typeof(MpTournamentScreen)] = SampleStreet.JoinFranchise,
        [typeof(MpFranchiseScreen)] = SampleStreet.JoinFranchise,
        [typeof(MpJoinFranchiseScreen)] = SampleStreet.LeaveFranchise,
        [typeof(MpTowerScreen)] = SampleStreet.Climb,
        [typeof(MpOpponentScreen)] = SampleStreet.MeetAgain,
        [typeof(MpResultScreen)] = SampleStreet.FinishGame,
        [typeof(EpicModeScreen)] = SampleSkills.Climb,
        [typeof(PlayerSkillsTreeScreen)] = SampleSkills.Teach,
        [typeof(PlayerSkillAbilitiesScreen)] = SampleSkills.Teach,
        [typeof(PlayerArrivalScreen)] = () => new PlayerArrivalArgs([Team.ListPlayers[0].Id, Team.ListPlayers[5].Id, Team.ListPlayers[7].Id]),
        [typeof(PlayerAdvancedStatsScreen)] = () =>
        {
            (BasketballTeam team, BasketballPlayer veteran) = BasketballDataContainer.Instance.GetSeason()!.ListTeams
                .SelectMany(team => team.ListPlayers, (team, player) => (team, player))
                .MaxBy(found => found.player.Age);
            // The oldest player found in the teams of the season, kept together with his club
            // because the arguments need both ids. Among players of equal age MaxBy keeps the
            // first.
            return new PlayerDetailsArgs(team.Id, veteran.Id);
        },
        [typeof(PlayerCompareScreen)] = () =>
        {
            // The coached team is left out, so the comparison is always between two clubs. The
            // other one needs at least two players.
            BasketballTeam other = BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != Team);
            return new PlayerCompareArgs(Team.Id, Team.ListPlayers[0].Id, other.Id, other.ListPlayers[1].Id);
        },
        [typeof(PlayerTalkScreen)] = () => For(typeof(PlayerDetailsScreen)),
        [typeof(PlayerHistoryScreen)] = () =>
        {
            // On the first day of a career nobody has a past.
            BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
            PlayerProfile coach = DataContainer.Instance.GetPlayer()!;
            // The day is part of the loop condition, so on day 0 the body does not run at all.
            // Otherwise the statistics of the same season are stored four times, each time under
            // the current season count, which is raised only afterwards. Without the raise all
            // four would be stored under the same number. The count stays raised after the call.
            for (int past = 0; past < 4 && season.CurrentDay > 0; past++)
            {
                BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, coach.SeasonsCount, Team.Id);
                coach.IncreaseSeasonsCount();
            }

            // The history belongs to the same player as the card, so the arguments are taken from
            // that entry.
            return For(typeof(PlayerDetailsScreen));
        },
        [typeof(AvatarCreatorScreen)] = () => new AvatarEditorArgs(Team.ListPlayers[0].Id, false),
        [typeof(ContractOfferScreen)] = () =>
        {
            // The player is looked up in the team of free agents, whose id goes into the arguments
            // in place of a club's. The list must not be empty.
            BasketballTeam freeAgents = BasketballDataContainer.Instance.GetSeason()!.GetFreeAgentsTeam();
            return new ContractOfferArgs(freeAgents.Id, freeAgents.ListPlayers[0].Id, isFreeAgent: true);
        },
        [typeof(ArticleScreen)] = () => new ArticleArgs(Career.Articles.CreateArticleForMagazine(BasketballDataContainer.Instance.GetSeason()!, 2)!),
        [typeof(InboxScreen)] = () =>
        {
            // Both calls leave messages with the career, where the inbox finds them, so no
            // arguments are needed. The rumour needs a third player in the team and another club.
            Career.Inbox.SendTradeDeadlineMessages(Team);
            Career.Inbox.AddTradeRumorPlayerReactionMessage(Team.ListPlayers[2], Team, BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != Team));
            return null;
        },
        [typeof(TradesListScreen)] = () =>
        {
            // The list shows what waits with the career.
            List<BasketballTeam> clubs = BasketballDataContainer.Instance.GetSeason()!.ListTeams.FindAll(team => team != Team);
            // The index keeps the offers apart: clubs 0, 1 and 2 give their player 0, 1 and 2 for
            // the coached team's player 2, 3 and 4, so nobody is wanted twice. The club's id comes
            // first and its player list too, because here the others make the offer. The coached
            // team needs at least five players.
            DataContainer.Instance.SaveTradeOffers([.. clubs.Take(3).Select((club, i) =>
                new TradeOffer(club.Id, Team.Id, [club.ListPlayers[i].Id], [Team.ListPlayers[i + 2].Id], false, false))]);
            return null;
        },
        [typeof(TransactionsScreen)] = () =>
        {
            // On the first day the shelves are free.
            if (BasketballDataContainer.Instance.GetSeason()!.CurrentDay == 0)
            {
                return null;
            }

            BasketballTeam other = BasketballDataContainer.Instance.GetSeason()!.ListTeams.Last(team => team != Team);
            // Leaves one entry of each kind: player 3 as a free agent signing, and player 4 traded
            // for players 5 and 6 of the last other club.
            DataContainer.Instance.AddTradeToHistory(new TransactionHistory(Team, Team.ListPlayers[3], TransactionHistory.TransactionType.FreeAgency));
            BasketballTrader.AddTradeHistory(Team, other, [Team.ListPlayers[4]], [other.ListPlayers[5], other.ListPlayers[6]], [1], []);
            return null;
        },
        [typeof(TradesScreen)] = () =>
        {
            // For about the same money, or the league forbids it.
            BasketballTeam partner = BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != Team);
            BasketballPlayer wanted = partner.ListPlayers[1];
            // Picks the player whose pay is nearest to that of the wanted one. If the wanted
            // player earns 10 and ours earn 4, 9 and 15, the distances are 6, 1 and 5, so the one
            // with 9 is offered. Everybody in the team needs a contract, or the comparison fails
            // on null.
            BasketballPlayer offered = Team.ListPlayers.MinBy(player => Math.Abs(player.CurrentContract!.Money - wanted.CurrentContract!.Money))!;
            // The coached team comes first this time, as the side that makes the offer, and the
            // player lists follow the same order.
            return new TradeOfferArgs(new TradeOffer(Team.Id, partner.Id, [offered.Id], [wanted.Id], false, false));
        },
        [typeof(StadiumMainScreen)] = SampleArena.Build,
        [typeof(StadiumShopsScreen)] = SampleArena.Build,
        [typeof(StadiumFoodScreen)] = SampleArena.Build,
        [typeof(StadiumEventsScreen)] = SampleArena.Build,
        [typeof(StadiumTouristsScreen)] = SampleArena.Build,
        [typeof(StadiumReportScreen)] = SampleArena.Build,
        [typeof(StadiumRankingsScreen)] = SampleArena.Build,
        [typeof(StadiumJerseySalesScreen)] = SampleArena.Build,
        [typeof(StadiumRetiredNumbersScreen)] = SampleArena.HonorPlayers,
        [typeof(MinorTeamScreen)] = SampleMinorTeam.Fill,
        [typeof(MinorTeamStandingsScreen)] = SampleMinorTeam.Fill,
        [typeof(MinorTeamCoachDetailsScreen)] = SampleMinorTeam.Fill,
        [typeof(MinorTeamCoachSkillsScreen)] = SampleMinorTeam.Fill,
        [typeof(MinorTeamCoachesScreen)] = SampleMinorTeam.Fill,
        [typeof(TrainingScreen)] = SampleMinorTeam.Fill,
        [typeof(HighSchoolMainScreen)] = SampleSchool.Visit,
        [typeof(HighSchoolStandingsScreen)] = SampleSchool.Play,
        [typeof(HighSchoolLineupScreen)] = SampleSchool.Play,
        [typeof(StadiumChefChallengeScreen)] = SampleKitchen.AwaitChef,
        [typeof(StadiumChefScreen)] = SampleKitchen.Hire,
        [typeof(StadiumSouvenirsScreen)] = SampleKitchen.Honor,
        [typeof(StadiumCreateSouvenirScreen)] = SampleKitchen.ChooseTrophy,
        [typeof(StadiumSouvenirDetailsScreen)] = SampleKitchen.LookAtStatue,
        [typeof(FrontOfficeScreen)] = () => HireStaff(2),
        [typeof(FrontOfficeCoachesScreen)] = () => HireStaff(3),
        [typeof(FrontOfficeCoachDetailsScreen)] = () => HireStaff(2),
    };

    /// <summary>
    /// Read at each use, so a function that runs after another career was opened works on the team
    /// that is coached then.
    /// </summary>
    private static BasketballTeam Team => SampleSeason.Coached;

    /// <summary>
    /// Gives null for a screen without a line as well as for one whose function returns null, so
    /// the caller can't tell them apart. Each call runs the function again, and effects that add
    /// up, such as a played day, add up with it.
    /// </summary>
    public static INavigationArgs? For(Type screen) => Args.GetValueOrDefault(screen)?.Invoke();

    /// <summary>What the front door knows when it leads on.</summary>
    private static NewCareerArgs PlanCareer()
    {
        // First throws if the team data has no city of that name. The plan is only handed over;
        // nothing is stored here.
        City city = DataContainer.Instance.GetTeamData().ListCities.First(city => city.Name == "Detroit");
        return new NewCareerArgs(new CareerPlan { City = city, TeamName = "Foundry", CoachName = "Demetrius Abashidze", Rules = new CareerRules() });
    }

    /// <summary>The coach has a leading assistant and that many others.</summary>
    private static FrontOfficeCoachPickerArgs HireStaff(int others)
    {
        AssistantCoaches staff = FrontOfficeEngine.GetInstance().GetCoaches();
        // Copied into a list, so that the indexing below works on one fixed set of candidates.
        List<MinorCoach> candidates = [.. FrontOfficeEngine.GetInstance().GetListAvailableCoaches(Career.Texts.ProceduralTextMetadata, true)];
        staff.SetNewLeader(FrontOfficeEngine.GenerateBasicAssistant());
        // Take follows the order of the array: 2 fills guards and defense, 3 adds forwards. Guards
        // must stay first and the number must be at least 1, because the wins below are written to
        // the guards coach.
        foreach (AssistantCoaches.CoachType job in new[] { AssistantCoaches.CoachType.GUARDS, AssistantCoaches.CoachType.DEFENSE, AssistantCoaches.CoachType.FORWARDS }.Take(others))
        {
            // The numeric value of the job serves as the index, so different jobs get different
            // candidates. There must be more candidates than the highest value used.
            staff.SetScoutAtJob(candidates[(int)job], job);
        }

        staff.GuardsCoach!.Wins = 120;
        return new FrontOfficeCoachPickerArgs(AssistantCoaches.CoachType.GUARDS);
    }
}
