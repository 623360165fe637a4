using Vexa.Desktop.Screens.Start;
using Vexa.Desktop.Tests.Gallery;
using Vexa.Desktop.Tests.Scouting;

namespace Vexa.Desktop.Tests;

/// <summary>What a screen is opened with when the tests open it. Screens that need nothing have no line here.</summary>
public static class SampleArgs
{
    private static readonly Dictionary<string, Func<INavigationArgs?>> Args = new()
    {
        ["HistoryScreen"] = SampleLeague.WriteHistory,
        ["LeagueRecordsScreen"] = SampleLeague.WriteHistory,
        ["HofScreen"] = SampleLeague.FillHall,
        ["LegendsCollectionScreen"] = SampleLeague.CollectLegends,
        ["AwardsScreen"] = SampleLeague.FillTrophyRoom,
        ["CollectableRingsScreen"] = SampleLeague.FillTrophyRoom,
        ["AchievementsScreen"] = SampleLeague.FillTrophyRoom,
        ["RivalryScreen"] = SampleLeague.MakeRivals,
        ["RedezazavaScreen"] = SampleLeague.MakeRivals,
        ["StrategiesDashboardScreen"] = SampleFootball.Learn,
        ["TeamSummaryScreen"] = () => new LineupArgs { TeamId = Team.id },
        ["ChallengesScreen"] = SampleGoals.PlayForChallenges,
        ["FavoritePlayerScreen"] = SampleGoals.ChooseFavorite,
        ["CareerKindsScreen"] = PlanCareer,
        ["LeagueRulesScreen"] = PlanCareer,
        ["ScenariosScreen"] = PlanCareer,
        // He can afford some of it.
        ["ShopScreen"] = () =>
        {
            DataContainer.Instance.GetPlayer()!.StoreCredits = 11;
            DataContainer.Instance.GetGlobalPlayerProfile().LastDailyBonus = 0;
            BasketballDataContainer.Instance.SaveCurrentGame(null);
            return null;
        },
        ["ProdigyCreateScreen"] = SampleProdigy.Expect,
        ["ProdigyMainScreen"] = SampleProdigy.Raise,
        ["ProdigyShopScreen"] = SampleProdigy.Raise,
        ["ProdigyItemPickerScreen"] = SampleProdigy.Raise,
        ["MyFranchisePlayerCreateScreen"] = () => SampleFranchisePlayer.Begin(isCreated: false),
        ["MyFranchisePlayerScreen"] = () =>
        {
            SampleStreet.MoveIn();
            return SampleFranchisePlayer.Prosper();
        },
        ["MyPlayerCollegeCupScreen"] = () => SampleFranchisePlayer.Begin(),
        ["MyPlayerBadgesScreen"] = SampleFranchisePlayer.GoShopping,
        ["MyPlayerCarScreen"] = SampleFranchisePlayer.GoShopping,
        ["MyPlayerSponsorsScreen"] = SampleFranchisePlayer.GoShopping,
        ["MyPlayerSponsorDetailsScreen"] = SampleFranchisePlayer.GoShopping,
        ["MyPlayerItemsStoreScreen"] = SampleFranchisePlayer.GoShopping,
        ["MyPlayerMyShoesScreen"] = SampleFranchisePlayer.GoShopping,
        ["MyPlayerShoesCreatorScreen"] = SampleFranchisePlayer.GoShopping,
        ["MyPlayerManagerTalkScreen"] = SampleFranchisePlayer.Prosper,
        ["MyPlayerFriendsScreen"] = SampleFranchisePlayer.MakeFriends,
        ["MyPlayerEndScreen"] = SampleFranchisePlayer.GrowOld,
        ["UniversitiesListScreen"] = SampleUniversities.MakeFriends,
        ["UniversityScreen"] = () =>
        {
            SampleUniversities.MakeFriends();
            UniversityEngine.GetInstance().GetUniversityById(4)!.ChampionTitles = 4;
            Team.overallWins = 120;
            Team.AddAwardTitle(SportsTeam.AWARD_COACH_YEAR);
            return new UniversityArgs(4);
        },
        ["MyUniversityScreen"] = SampleUniversities.RunOne,
        ["MyUniversityBuildingsScreen"] = SampleUniversities.RunOne,
        ["RealWorldCupScreen"] = SampleCups.BringNations,
        ["AlumniCupScreen"] = SampleCups.BringAlumni,
        ["ExpeditionMainScreen"] = SampleExpeditions.FillMuseum,
        ["ExpeditionStoryScreen"] = SampleExpeditions.MeetObstacle,
        ["ExpeditionCrewScreen"] = SampleExpeditions.HireCrew,
        ["DraftInvitationScreen"] = SampleScouts.InviteProspect,
        ["DraftScoutsScreen"] = SampleScouts.HireTwo,
        ["DraftScoutDetailsScreen"] = SampleScouts.HireAll,
        ["DraftScoutSkillsScreen"] = SampleScouts.HireAll,
        ["StartFailedScreen"] = () => new StartFailedArgs(new GameScene(), new IOException("\"PREFS_SEASON.binary\" can't be read: the disk is full of jerseys.")),
        ["GameScoreScreen"] = () =>
        {
            BasketballGameDay day = SampleSeason.PlayDay();
            return new GameScoreArgs(day.id, day.listGameScores[0].id);
        },
        // Somebody has to have played.
        ["InterviewsScreen"] = () =>
        {
            SampleSeason.PlayDay();
            return null;
        },
        ["TeamMatchupScreen"] = () => new TeamMatchupArgs(BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != Team).id, Team.id),
        ["GameAdvancedStatsScreen"] = () => For("GameScoreScreen"),
        ["DraftCreatorScreen"] = () =>
        {
            UserContentItem item = UserContentService.Instance.ListItems(UserContentItem.DraftTag)[0];
            UserContentService.Instance.Install(item);
            return new ModSelectionArgs(item.Id, item.Name);
        },
        ["CloudSaveScreen"] = () =>
        {
            // On the first day the storage unit is empty.
            if (BasketballDataContainer.Instance.GetSeason()!.currentDay > 0)
            {
                Task.Run(BackendAccount.Instance.Login).Wait();
                Task.Run(CloudSaveHelper.StartCloudSave).Wait();
            }

            return null;
        },
        ["JamModeScreen"] = () =>
        {
            BasketballDataContainer.Instance.GetSeason()!.GetSeasonConfig().SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.Jam;
            Team.AddTrainingPoints(1240 - Team.TrainingPoints);
            if (!Team.ListPlayers[2].listTitles.Contains(BasketballPlayer.TITLE_DEFENDER_YEAR))
            {
                Team.ListPlayers[2].listTitles.Add(BasketballPlayer.TITLE_DEFENDER_YEAR);
            }

            return null;
        },
        ["PlayerDetailsScreen"] = () => new PlayerDetailsArgs(Team.id, Team.ListPlayers[0].id),
        ["PlayerTrainingScreen"] = () =>
        {
            BasketballPlayer trained = Team.ListPlayers[1];
            if (trained.GetTrainingStars() == 0)
            {
                (trained.TrainingReboundsLevel, trained.TrainingAssistsLevel, trained.TrainingDefenseLevel) = (3, 5, 2);
            }

            return new PlayerDetailsArgs(Team.id, trained.id);
        },
        ["MpDashboardScreen"] = SampleStreet.MoveIn,
        ["JourneyTutorialScreen"] = SampleStreet.MoveIn,
        ["JourneyMainScreen"] = SampleStreet.SailOn,
        ["JourneyTeamScreen"] = SampleStreet.SailOn,
        ["JourneyPlayerScreen"] = SampleStreet.SailOn,
        ["MpCreateCityTeamScreen"] = () =>
        {
            SampleStreet.Build();
            return new MpCityTeamArgs { IsEditMode = true };
        },
        ["MpCityTeamScreen"] = SampleStreet.Build,
        ["MpCityPlayerScreen"] = SampleStreet.Build,
        ["MpCityShopScreen"] = SampleStreet.Build,
        ["MpSagaScreen"] = SampleStreet.DriveOn,
        ["MpSagaMapsScreen"] = SampleStreet.DriveOn,
        ["MpSagaShopScreen"] = SampleStreet.DriveOn,
        ["BattlePassScreen"] = SampleStreet.Ride,
        ["DungeonStartScreen"] = SampleDungeon.Rest,
        ["DungeonPlayerScreen"] = SampleDungeon.Rest,
        ["DungeonShopScreen"] = SampleDungeon.Rest,
        ["DungeonPlayScreen"] = SampleDungeon.GoDown,
        ["MpLeaderboardScreen"] = SampleStreet.MoveIn,
        ["LeaderboardsScreen"] = () =>
        {
            Task.Run(BackendAccount.Instance.Login).Wait();
            BackendAccount.Instance.PostSeasonScoreOnLeaderboard(412, "");
            DataContainer.Instance.GetGameSettingsSync().HasEnabledLeaderboards = true;
            return null;
        },
        ["MpFriendsScreen"] = SampleStreet.MakeFriends,
        ["MpInboxScreen"] = SampleStreet.ReceiveLetters,
        ["MpHistoryScreen"] = SampleStreet.MoveIn,
        ["MpPlayerHistoryScreen"] = SampleStreet.VisitChampion,
        ["MpNewsScreen"] = SampleStreet.MoveIn,
        ["MpAccountScreen"] = SampleStreet.MoveIn,
        ["MpMyPlayerScreen"] = SampleStreet.SendPlayer,
        ["MpArenaMainScreen"] = SampleStreet.RiseUp,
        ["MpArenaShopScreen"] = SampleStreet.RiseUp,
        ["MpWeeklyLiveEventScreen"] = SampleStreet.BoardTrain,
        ["MpLiveShopScreen"] = SampleStreet.BoardTrain,
        ["MpEventPlayersCollectionScreen"] = SampleStreet.BoardTrain,
        ["MpCardsMainScreen"] = SampleStreet.ReceiveCards,
        ["MpCardCollectionScreen"] = SampleStreet.Collect,
        ["MpCardDetailsScreen"] = SampleStreet.TakeCard,
        ["MpDailyMatchupScreen"] = SampleStreet.MoveIn,
        ["MpLiveEventScreen"] = SampleStreet.GetOnTonight,
        ["MpLiveOpsSoloEventScreen"] = SampleStreet.Swing,
        ["MpTasksScreen"] = SampleStreet.MoveIn,
        ["MpStationScreen"] = SampleStreet.WaitForTrains,
        ["MpGuildJoinScreen"] = SampleStreet.LoseKey,
        ["MpGuildDetailsScreen"] = SampleStreet.GetKey,
        ["MpBlacktopStreetScreen"] = SampleStreet.MoveIn,
        ["MpCustomLeagueMyLeaguesScreen"] = SampleFridge.HangUp,
        ["MpCustomLeagueDetailsScreen"] = SampleFridge.Play,
        ["MpTournamentScreen"] = SampleStreet.JoinFranchise,
        ["MpFranchiseScreen"] = SampleStreet.JoinFranchise,
        ["MpJoinFranchiseScreen"] = SampleStreet.LeaveFranchise,
        ["MpTowerScreen"] = SampleStreet.Climb,
        ["MpOpponentScreen"] = SampleStreet.MeetAgain,
        ["MpResultScreen"] = SampleStreet.FinishGame,
        ["EpicModeScreen"] = SampleSkills.Climb,
        ["PlayerSkillsTreeScreen"] = SampleSkills.Teach,
        ["PlayerSkillAbilitiesScreen"] = SampleSkills.Teach,
        ["PlayerArrivalScreen"] = () => new PlayerArrivalArgs([Team.ListPlayers[0].id, Team.ListPlayers[5].id, Team.ListPlayers[7].id]),
        ["PlayerAdvancedStatsScreen"] = () =>
        {
            (BasketballTeam team, BasketballPlayer veteran) = BasketballDataContainer.Instance.GetSeason()!.ListTeams
                .SelectMany(team => team.ListPlayers, (team, player) => (team, player))
                .MaxBy(found => found.player.age);
            return new PlayerDetailsArgs(team.id, veteran.id);
        },
        ["PlayerCompareScreen"] = () =>
        {
            BasketballTeam other = BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != Team);
            return new PlayerCompareArgs(Team.id, Team.ListPlayers[0].id, other.id, other.ListPlayers[1].id);
        },
        ["PlayerTalkScreen"] = () => For("PlayerDetailsScreen"),
        ["PlayerHistoryScreen"] = () => For("PlayerDetailsScreen"),
        ["AvatarCreatorScreen"] = () => new AvatarEditorArgs(Team.ListPlayers[0].id, false),
        ["ContractOfferScreen"] = () =>
        {
            BasketballTeam freeAgents = BasketballDataContainer.Instance.GetSeason()!.GetFreeAgentsTeam();
            return new ContractOfferArgs(freeAgents.id, freeAgents.ListPlayers[0].id, true, false);
        },
        ["DodurScreen"] = () => new DodurArgs(Career.Articles.CreateArticleForMagazine(BasketballDataContainer.Instance.GetSeason()!, 2)!),
        ["InboxScreen"] = () =>
        {
            Career.Inbox.SendTradeDeadlineMessages(Team);
            Career.Inbox.AddTradeRumorPlayerReactionMessage(Team.ListPlayers[2], Team, BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != Team));
            return null;
        },
        ["TradesListScreen"] = () =>
        {
            // The list shows what waits with the career.
            List<BasketballTeam> clubs = BasketballDataContainer.Instance.GetSeason()!.ListTeams.FindAll(team => team != Team);
            DataContainer.Instance.SaveTradeOffers([.. clubs.Take(3).Select((club, i) =>
                new TradeOffer(club.id, Team.id, [club.ListPlayers[i].id], [Team.ListPlayers[i + 2].id], false, false))]);
            return null;
        },
        ["TransactionsScreen"] = () =>
        {
            BasketballTeam other = BasketballDataContainer.Instance.GetSeason()!.ListTeams.Last(team => team != Team);
            DataContainer.Instance.AddTradeToHistory(new TransactionHistory(Team, Team.ListPlayers[3], TransactionHistory.TransactionType.FreeAgency));
            BasketballTrader.AddTradeHistory(Team, other, [Team.ListPlayers[4]], [other.ListPlayers[5], other.ListPlayers[6]], [1], []);
            return null;
        },
        ["TradesScreen"] = () =>
        {
            // For about the same money, or the league forbids it.
            BasketballTeam partner = BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != Team);
            BasketballPlayer wanted = partner.ListPlayers[1];
            BasketballPlayer offered = Team.ListPlayers.MinBy(player => Math.Abs(player.currentContract!.money - wanted.currentContract!.money))!;
            return new TradeOfferArgs(new TradeOffer(Team.id, partner.id, [offered.id], [wanted.id], false, false));
        },
        ["StadiumMainScreen"] = SampleArena.Build,
        ["StadiumShopsScreen"] = SampleArena.Build,
        ["StadiumFoodScreen"] = SampleArena.Build,
        ["StadiumEventsScreen"] = SampleArena.Build,
        ["StadiumTouristsScreen"] = SampleArena.Build,
        ["StadiumReportScreen"] = SampleArena.Build,
        ["StadiumRankingsScreen"] = SampleArena.Build,
        ["StadiumJerseySalesScreen"] = SampleArena.Build,
        ["StadiumRetiredNumbersScreen"] = SampleArena.HonorPlayers,
        ["MinorTeamScreen"] = SampleMinorTeam.Fill,
        ["MinorTeamStandingsScreen"] = SampleMinorTeam.Fill,
        ["MinorTeamCoachDetailsScreen"] = SampleMinorTeam.Fill,
        ["MinorTeamCoachSkillsScreen"] = SampleMinorTeam.Fill,
        ["MinorTeamCoachesScreen"] = SampleMinorTeam.Fill,
        ["TrainingScreen"] = SampleMinorTeam.Fill,
        ["HighSchoolMainScreen"] = SampleSchool.Visit,
        ["HighSchoolStandingsScreen"] = SampleSchool.Play,
        ["HighSchoolLineupScreen"] = SampleSchool.Play,
        ["StadiumChefChallengeScreen"] = SampleKitchen.AwaitChef,
        ["StadiumChefScreen"] = SampleKitchen.Hire,
        ["StadiumSouvenirsScreen"] = SampleKitchen.Honor,
        ["StadiumCreateSouvenirScreen"] = SampleKitchen.ChooseTrophy,
        ["StadiumSouvenirDetailsScreen"] = SampleKitchen.LookAtStatue,
        ["FrontOfficeScreen"] = () => HireStaff(2),
        ["FrontOfficeCoachesScreen"] = () => HireStaff(3),
        ["FrontOfficeCoachDetailsScreen"] = () => HireStaff(2),
    };

    private static BasketballTeam Team => SampleSeason.Coached;

    public static INavigationArgs? For(string screenName) => Args.GetValueOrDefault(screenName)?.Invoke();

    /// <summary>What the front door knows when it leads on.</summary>
    private static NewCareerArgs PlanCareer()
    {
        City city = DataContainer.Instance.GetTeamData().listCities.First(city => city.name == "Detroit");
        return new NewCareerArgs(new CareerPlan { City = city, TeamName = "Foundry", CoachName = "Demetrius Abashidze", Rules = new CareerRules() });
    }

    /// <summary>The coach has a leading assistant and that many others.</summary>
    private static FrontOfficeCoachPickerArgs HireStaff(int others)
    {
        BaseballCoaches staff = FrontOfficeEngine.GetInstance().GetCoaches();
        List<MinorCoach> candidates = [.. FrontOfficeEngine.GetInstance().GetListAvailableCoaches(Career.Texts.ProceduralTextMetadata, true)];
        staff.SetNewLeader(FrontOfficeEngine.GenerateBasicAssistant());
        foreach (BaseballCoaches.CoachType job in new[] { BaseballCoaches.CoachType.PITCHING, BaseballCoaches.CoachType.DEFENSE, BaseballCoaches.CoachType.BATTING }.Take(others))
        {
            staff.SetScoutAtJob(candidates[(int)job], job);
        }

        staff.PitchingCoach!.Wins = 120;
        return new FrontOfficeCoachPickerArgs(BaseballCoaches.CoachType.PITCHING);
    }
}
