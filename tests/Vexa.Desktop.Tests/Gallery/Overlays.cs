/*
 * Maps names to functions that prepare what an overlay needs, open it and return the Action that
 * closes it. Nothing is built until an entry is called, so entries read the sample season, the
 * shared engines and the current screen as they stand at that moment. Entries that differ by an
 * argument or two share the private helpers below the table. Several entries change shared sample
 * data on the way, and the Action they return does not put it back. A name used twice would not
 * fail: the later entry would silently replace the earlier one.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>What may stand over a screen, one at a time.</summary>
public static class Overlays
{
    /// <summary>Each shows itself and answers how it goes away.</summary>
    public static readonly Dictionary<string, Func<Action>> All = new()
    {
        ["Dialog"] = () =>
        {
            ConfirmPopup popup = new("Release Bastian Mohr?", "His $4.1M stays on the payroll until the season ends.", "Keep", "Release", true, person: Avatar.Of(SampleSeason.Coached.ListPlayers[0]));
            // What Show returns is dropped here and in many entries below, because the caller
            // wants the way to close the popup and not the answer given in it.
            _ = popup.Show();
            return popup.Hide;
        },
        ["Picker"] = () =>
        {
            GenericStringPickerPopup popup = new();
            _ = popup.Show("Favorite position", ["Point guard", "Shooting guard", "Small forward", "Power forward", "Center"], 2);
            // This picker is closed by the route for choosing nothing, not by a Hide method.
            return popup.OnNothingSelected;
        },
        ["Sheet"] = () =>
        {
            GameBottomSheet sheet = new() { Title = "Timeout", Content = new Button { Content = "Back to the game", Classes = { "primary" }, HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch } };
            sheet.Show();
            // Hide takes an argument here, so it cannot be returned as an Action directly and
            // needs the lambda.
            return () => sheet.Hide(false);
        },
        ["SagaResult"] = () =>
        {
            // The second map and, below, its fifth level; the result is written by hand, so no
            // series has to be played.
            MpSagaMap map = SagaTrip.Maps.ListMaps[1];
            Screens.Online.SagaResultPopup popup = new(map, map.ListLevels[4], new SagaResult(true) { HasWonSeries = true, Stars = 2, Tokens = 100, ItemId = SagaItem.EasyMode });
            _ = popup.Show();
            return popup.Hide;
        },
        ["WeeklyEvent"] = () =>
        {
            // Boarding comes first, because the weekly event is then read from the cache as if it
            // must be there.
            SampleStreet.BoardTrain();
            MpWeeklyLiveEventPopup popup = new();
            _ = popup.Show(StudioCache.GetInstance().GetWeeklyLiveEvent()!);
            return popup.Hide;
        },
        ["Travel"] = () =>
        {
            MpGameTravelDialog travel = new();
            // The match is made of a blank score and two teams and is never played. Watch takes
            // charge of what Show returns, so the entry can go on at once.
            travel.Show("The event of the week", new OnlineMatch(new BasketballGameScore(), SampleSeason.Season.ListTeams[0], SampleSeason.Season.ListTeams[1])).Watch();
            return () => travel.Hide(false);
        },
        ["ArenaPlans"] = () =>
        {
            Screens.Online.PlansPopup popup = new(SampleSeason.Coached, SampleSeason.Season.ListTeams[3]);
            popup.Show().Watch();
            return popup.Hide;
        },
        ["MatchArrival"] = () => ShowArrival(0.5),
        ["MatchArrivalLastMinute"] = () => ShowArrival(0.93),
        ["MatchArrivalEnd"] = () => ShowArrival(1),
        ["DungeonContest"] = () =>
        {
            // The dungeon has to be entered before its steps and player data can be read.
            SampleDungeon.GoDown();
            // Find answers null when the dungeon has no mini game step, so the sample dungeon must
            // contain one.
            Screens.Online.DungeonContestPopup popup = new(DungeonRun.FindDungeon()!.ListSteps.Find(step => step.Type == DungeonStep.StepType.MiniGame)!, DungeonEngine.GetInstance().GetDungeonPlayerData()!.CoachTeam);
            _ = popup.Show();
            return popup.Hide;
        },
        ["DungeonWax"] = () =>
        {
            SampleDungeon.GoDown();
            MpDungeonBoostFamePopup popup = new(DungeonEngine.GetInstance().CurrentDungeonMetadatas!, 2400);
            _ = popup.Show();
            return popup.Hide;
        },
        ["DungeonEquipment"] = () =>
        {
            // Uses Rest where its neighbours use GoDown; the club and its shoes are read from the
            // engine afterwards.
            SampleDungeon.Rest();
            DungeonEngine engine = DungeonEngine.GetInstance();
            DungeonTeam club = engine.FindDungeonTeam()!;
            // Offers the first three items, or fewer if the engine has fewer.
            DungeonEquipmentPopup popup = new(club.ListPlayers[0], engine.GetOwnedShoes(club), [.. engine.GetListItems().Take(3)]);
            _ = popup.Show();
            return popup.Hide;
        },
        ["DungeonBag"] = () =>
        {
            SampleDungeon.GoDown();
            // Takes the items at indexes 16 to 21. A shorter list gives a smaller bag, and one of
            // 16 items or fewer an empty bag.
            DungeonBagPopup popup = new([.. DungeonEngine.GetInstance().GetListItems().Skip(16).Take(6)]);
            popup.Show();
            return popup.Hide;
        },
        ["DungeonReward"] = () =>
        {
            SampleDungeon.GoDown();
            // The reward is written by hand, so no level has to be won; the item id must be one
            // the popup can look up.
            DungeonRewardPopup popup = new(new DungeonReward { Type = DungeonReward.RewardType.Shoes, RewardItemId = "pair_17" });
            _ = popup.Show();
            return popup.Hide;
        },
        ["DungeonMatch"] = () =>
        {
            // This entry opens a whole GameScreen instead of a popup, with an opponent written out
            // by hand.
            SampleDungeon.GoDown();
            (BasketballTeam own, BasketballTeam opponent, List<int> modifiers) = DungeonRun.BeginMatch(new DungeonLevel { TeamCity = "Boise", TeamName = "Titans", TeamColor = "#B2353B", TeamLogo = "ic_team_titans", StepIndex = 34, ListPlayerNames = ["Keller", "Mohr", "Sowande", "Brandt", "Ludlow", "Pike", "Ferreira", "Stroud", "Vance", "Okafor"] });
            ScreenManager.Instance.LoadScreen<GameScreen>(true, new DungeonGameArgs(own, opponent, modifiers) { Dungeon = DungeonRun.FindDungeon(), Life = 64 });
            // The cast relies on LoadScreen having made the new screen current before it returns.
            GameScreen match = (GameScreen)ScreenManager.Instance.CurrentScreen!;
            // Skips a quarter, so the match is seen under way and not at its start.
            match.OnSkipQuarterClick();
            // The screen leaves by finishing the match, as there is no popup to hide.
            return () => match.Finish(true);
        },
        ["DungeonVictory"] = () => ShowEnd(64),
        ["DungeonDefeat"] = () => ShowEnd(0),
        ["JourneyTraining"] = () =>
        {
            Screens.Online.JourneyTrainingPopup popup = new(new JourneyPlayer { Name = "Morgan Knowles" }, 20, 500, 10);
            _ = popup.Show();
            return popup.Hide;
        },
        ["LeagueStats"] = () =>
        {
            // Play must come first: it yields the id of the league whose details are fetched next.
            string id = SampleFridge.Play().LeagueId;
            // Blocks until the details are there. Task.Run moves the call to the thread pool, so
            // its continuations do not wait for the thread that is blocked here.
            MpCustomLeagueDetailsApiResponse league = Task.Run(() => StudioApi.GetLeagueDetails(BackendAccount.Instance.GetSessionId(), id)).Result!;
            MpCustomLeagueStatsPopup popup = new();
            // The club whose tag equals the creator's is given the coached team, the others null.
            popup.Show(league.League!, league.ListTeamStats.ConvertAll(team => LeagueClub.Of(team, team.GamerTag == league.League!.CreatorTag ? SampleSeason.Coached : null)));
            return popup.Hide;
        },
        ["CityHouse"] = () =>
        {
            // Build prepares the city, so that the cache can answer with a city team on the next
            // line.
            SampleStreet.Build();
            CityHousePopup popup = new(StudioCache.GetInstance().GetCityTeam()!, GameAssets.Get<MpCityFacilities>().ListFacilities[1]);
            _ = popup.Show();
            return popup.Hide;
        },
        ["CityPrize"] = () =>
        {
            // The prize is written out by hand, so this popup needs no sample city and no game.
            CityPrizePopup popup = new(new CityPrize(true, "21-16", 0, MpCityTeam.TopFloor, true, 150, 100, 3));
            _ = popup.Show();
            return popup.Hide;
        },
        ["CityPlays"] = () =>
        {
            SampleStreet.Build();
            MpCityStrategiesPopup sheet = new();
            sheet.Show(StudioCache.GetInstance().GetCityTeam()!);
            return () => sheet.Hide(false);
        },
        ["StadiumUpgrade"] = () =>
        {
            Screens.Stadiums.StadiumUpgradePopup popup = new(SampleArena.Stadium);
            _ = popup.Show();
            return popup.Hide;
        },
        ["StadiumPrices"] = () =>
        {
            Screens.Stadiums.StadiumPricesSheet sheet = new();
            sheet.Show(SampleArena.Stadium);
            return () => sheet.Hide(false);
        },
        ["Training"] = () =>
        {
            PlayerTrainingDialog popup = new(new MinorCoach { Name = "Odalys Brandt", Level = 2 }, SampleSeason.Coached);
            _ = popup.Show();
            return popup.Hide;
        },
        ["OwnWindow"] = () =>
        {
            // The game is finished before the account is read from the cache, so the window shows
            // what came of it.
            SampleStreet.FinishGame();
            return ShowWindow(StudioCache.GetInstance().GetUserAccount()!);
        },
        ["OtherWindow"] = () => ShowWindow(SampleStreet.MeetAgain().Game.Opponent),
        ["DailyBonus"] = () =>
        {
            // The profile, the season's settings and the saved game are put into a known state
            // before Show, so that the view does not depend on what earlier overlays left behind.
            // The last bonus is set to 0 and the day to 3.
            GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
            (profile.LastDailyBonus, profile.CurrentDailyBonusDay) = (0, 3);
            BasketballDataContainer.Instance.GetSeason()!.GetSeasonConfig().CanPlayMpMode = false;
            // Passing null stores that no game is in progress.
            BasketballDataContainer.Instance.SaveCurrentGame(null);
            DailyBonusView popup = new();
            popup.Show(BasketballDataContainer.Instance.GetSeason()!, SampleSeason.Coached);
            return popup.Hide;
        },
        ["Product"] = () => ShowProduct("starter_pack", credits: 15),
        ["ProductTooDear"] = () => ShowProduct("epic_bundle", credits: 1),
        ["WelcomeOffer"] = () => ShowOffer(ShoppingPlayerProfile.FanhoodStep.TP_WELCOME),
        ["FanClubOffer"] = () => ShowOffer(ShoppingPlayerProfile.FanhoodStep.FAN_CLUB_OFFER),
        ["StudioMessage"] = () => ShowMessage("rooftop"),
        ["StudioGift"] = () => ShowMessage("five_hundred_games"),
        ["ProdigyEvent"] = () =>
        {
            // Raise must run first, since the character is fetched from the engine as if it
            // exists.
            SampleProdigy.Raise();
            ProdigyRandomEventView popup = new(() => { });
            // Takes the fourth event of the first group in the metadata, so both lists must reach
            // that far.
            popup.Show(SampleSeason.Coached, ProdigyEngine.GetInstance().GetCharacter()!, ProdigyEngine.GetInstance().ProdigyMetadata.ListEventsMetadata[0].ListEvents[3]);
            return popup.Hide;
        },
        ["ProdigyYearEnd"] = () =>
        {
            // Creates a fresh character under a fixed name instead of using SampleProdigy, so the
            // dialog shows the same name on every run.
            ProdigyEngine.GetInstance().CreateCharacter(1, "Nico", "Varela");
            ProdigyEndSeasonDialog popup = new(() => { }, () => { });
            popup.Show(SampleSeason.Coached, ProdigyEngine.GetInstance().ProdigyMetadata, ProdigyEngine.GetInstance().GetCharacter()!);
            return popup.Hide;
        },
        ["RandomEvent"] = () =>
        {
            RandomEventView popup = ShowEvent();
            return popup.Hide;
        },
        ["RandomEventAnswered"] = () =>
        {
            RandomEventView popup = ShowEvent();
            // Runs the waiting jobs of the UI thread, so that the popup is laid out and its
            // buttons stand in the visual tree. Without this the search below could find no
            // button, and First would throw.
            Avalonia.Threading.Dispatcher.UIThread.RunJobs();
            // Raises the click by hand on the first button found in the tree, which brings the
            // popup to its answered state without a pointer.
            popup.GetVisualDescendants().OfType<Button>().First().RaiseEvent(new Avalonia.Interactivity.RoutedEventArgs(Button.ClickEvent));
            return popup.Hide;
        },
        ["Dishes"] = () =>
        {
            // The arena is built before its stadium and known dishes are looked up.
            SampleArena.Build();
            Stadium stadium = StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(SampleSeason.Coached.Id);
            DishPicker popup = new();
            _ = popup.Show("Write a dish on the board", stadium, ArenaMenu.ListKnownDishes(stadium));
            return popup.Hide;
        },
        ["Chefs"] = () =>
        {
            ChefPicker popup = new();
            _ = popup.Show(StadiumEngine.GetInstance().GetListAvailableChefs());
            return popup.Hide;
        },
        ["ShowWishes"] = () =>
        {
            Stadium stadium = StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(SampleSeason.Coached.Id);
            // Uses the first show on the list with an invented performer's name.
            ShowWishesPopup popup = new(ArenaShows.ListShows()[0], "Paper Mustache", stadium, SampleSeason.Coached);
            _ = popup.Show();
            return popup.Hide;
        },
        ["AdvancedStats"] = () =>
        {
            PlayerAdvancedStatsDialog sheet = new(BasketballDataContainer.Instance.GetSeason()!, SampleSeason.Coached.ListPlayers[0], false);
            sheet.Show();
            return () => sheet.Hide(false);
        },
        ["Rename"] = () =>
        {
            PlayerRenameDialog popup = new(SampleSeason.Coached.ListPlayers[0], true, () => { });
            popup.Show();
            return popup.Hide;
        },
        ["Traits"] = () =>
        {
            // Name and traits are plain text, so no player needs to have them; the letter ñ also
            // puts the font to the test.
            TraitsDialog sheet = new("Vance", ["Superstitious about left socks", "Feuds with Larrañeta", "Married to Robin Sallow"]);
            sheet.Show();
            return () => sheet.Hide(false);
        },
        ["Timeout"] = () =>
        {
            BasketballGame game = OpenMatch();
            // The sheet belongs to the home team of a match that OpenMatch has already moved on.
            TimeoutSheet sheet = new(game, game.HomeTeam, DataContainer.Instance.GetGlobalPlayerProfile());
            sheet.Show();
            return () => sheet.Hide(false);
        },
        ["ChangePosition"] = () =>
        {
            BasketballTeam team = SampleSeason.Coached;
            ChangePositionDialog popup = new(team.ListPlayers[0], team);
            _ = popup.Show();
            return popup.Hide;
        },
        ["Swap"] = () =>
        {
            BasketballTeam team = SampleSeason.Coached;
            Screens.Roster.LineupSwapCard sheet = new();
            // Opens the card for the third player on the list, with values shown as grades.
            sheet.Show(team.ListPlayers[2], team, StatsDisplay.Grades, DataContainer.Instance.GetGlobalPlayerProfile());
            return () => sheet.Hide(false);
        },
        ["TeamStrategy"] = () =>
        {
            CoachingStyleSheet sheet = new() { CoachTeam = SampleSeason.Coached };
            sheet.Show();
            return () => sheet.Hide(false);
        },
        ["Strategies"] = () =>
        {
            GamePlanView plan = new() { CoachTeam = SampleSeason.Coached };
            // The plan itself is never shown; it serves to open its picker, and so the picker is
            // what gets hidden.
            plan.OpenStrategyPicker(true, true);
            return plan.StrategyPicker.Hide;
        },
        ["DefensiveStrategies"] = () =>
        {
            BasketballGame match = OpenMatch();
            // Here the plan also knows a running match and takes its team from it, unlike the
            // entry above, which has a team alone.
            GamePlanView plan = new() { CoachTeam = match.HomeTeam, Match = match };
            plan.OpenStrategyPicker(false, true);
            return plan.StrategyPicker.Hide;
        },
        ["Rotations"] = () =>
        {
            CoachingRotationsSheet sheet = new();
            sheet.Show(SampleSeason.Coached);
            return () => sheet.Hide(false);
        },
        ["RotationChoice"] = () =>
        {
            CoachingRotationsSheet sheet = new();
            sheet.Show(SampleSeason.Coached);
            // Goes one step further than the entry before it and opens the choice for a quarter.
            // Closing still goes through the sheet.
            sheet.OpenQuarterStrategyClick(3);
            return () => sheet.Hide(false);
        },
        ["DecisionOnCourt"] = () =>
        {
            BasketballGame game = OpenMatch();
            TimeshiftCourtPopup popup = new();
            // Asks the team that has the ball after the actions OpenMatch has played.
            _ = popup.Show(game.OffenseTeam, game);
            return popup.Hide;
        },
        ["Decision"] = () =>
        {
            BasketballGame game = OpenMatch();
            TimeshiftPopup popup = new();
            // The situation is worked out from the game as it stands and must not be null, so
            // OpenMatch has to leave the game at a point that yields one.
            _ = popup.Show(game.OffenseTeam, game, new OnCourtPersonaEngine().GetGameSituation(game, false)!);
            return popup.Hide;
        },
        ["Tour"] = () =>
        {
            // The tutorial is started in the profile before the view is asked to set itself up for
            // NextGameScreen.
            DataContainer.Instance.GetGlobalPlayerProfile().StartTutorial();
            TutorialView.Instance.InitIfNeeded(BasketballDataContainer.Instance.GetSeason()!.ListTeams[0], nameof(NextGameScreen));
            // The view is a shared instance, so hiding it does not discard it.
            return TutorialView.Instance.Hide;
        },
        ["Toast"] = () =>
        {
            ToastService.Instance.Toast("Trade accepted");
            // The toast is handed to a service that gives nothing back to close it with, so the
            // returned Action does nothing.
            return () => { };
        },
        ["EditTeam"] = () =>
        {
            Screens.Settings.EditTeamSheet sheet = new();
            // Both arguments are the coached team. The teams must be set before the sheet is
            // shown.
            sheet.SetTeams(SampleSeason.Coached, SampleSeason.Coached);
            sheet.Show();
            return () => sheet.Hide(false);
        },
        ["EditMinorTeam"] = () =>
        {
            Screens.Settings.EditMinorTeamSheet sheet = new() { MinorTeam = DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() };
            sheet.Show();
            return () => sheet.Hide(false);
        },
        ["EditCoaches"] = () =>
        {
            Screens.Settings.EditCoachesSheet sheet = new();
            sheet.Show();
            return () => sheet.Hide(false);
        },
        ["Skylines"] = () =>
        {
            Screens.Settings.TeamBackgroundPicker popup = new();
            _ = popup.Show(DataContainer.Instance.GetTeamData().ListCities);
            return popup.Hide;
        },
        ["Advice"] = () =>
        {
            // The adviser is not created here but looked up in the window that holds the screens.
            // Single throws unless there is exactly one.
            AlfredHelpView adviser = TopLevel.GetTopLevel(ScreenManager.Instance)!.GetVisualDescendants().OfType<AlfredHelpView>().Single();
            adviser.Show(AlfredService.Instance.HelpMessages.ListMessages[0]);
            // Since the view belongs to the window, it is made invisible and stays in the tree.
            return () => adviser.IsVisible = false;
        },
        ["Note"] = () =>
        {
            // Needs at least one note in the data, as the first is taken unchecked. The colour
            // mixer below asks the same of the custom colours.
            Screens.More.NotePopup popup = new(DataContainer.Instance.GetNotes()[0]);
            _ = popup.Show();
            return popup.Hide;
        },
        ["ColorMixer"] = () =>
        {
            Screens.More.ColorPickerDialog sheet = new();
            sheet.Show(DataContainer.Instance.GetListCustomColors()[0]);
            return () => sheet.Hide(false);
        },
        ["ProblemReport"] = () =>
        {
            _ = Screens.Settings.ProblemReportPopup.Open(ScreenManager.Instance.CurrentScreen!, true);
            // Open's result is dropped, so closing means going back from whatever dialog is on top
            // at that time. With no dialog open it does nothing.
            return () => DialogLayer.Instance.Top?.OnBackPressed();
        },
        ["CareerArrived"] = () =>
        {
            // The contents are counted when the entry is called, so the figures follow the sample
            // career.
            Screens.Settings.CareerArrivedPopup popup = new("The career has moved in", CareerContents.Count());
            _ = popup.Show();
            return popup.Hide;
        },
        ["Portraits"] = () =>
        {
            NpcAvatarPicker popup = new();
            _ = popup.Show();
            return popup.OnNothingSelected;
        },
        ["Logos"] = () =>
        {
            TeamLogoPicker popup = new();
            // The picker requires a listener, and NobodyListens ignores the clicks.
            popup.Show(new NobodyListens(), true, 500);
            return popup.Hide;
        },
        ["LogoUnlock"] = () =>
        {
            TeamLogoPicker popup = new();
            // Shows the unlock question without the picker's list. First throws if no team name is
            // locked.
            popup.ShowUnlockPopup(DataContainer.Instance.GetTeamData().ListTeamNames.First(team => team.IsLocked));
            return popup.Hide;
        },
        ["Arena"] = () =>
        {
            // Opening and closing are the same steps with the flag turned round.
            ShowArena(true);
            return () => ShowArena(false);
        },
        ["Menu"] = () =>
        {
            // Searches for a visible button by its template name, so the current screen must have
            // one. Hidden buttons of the same name are passed over.
            Button more = ScreenManager.Instance.GetVisualDescendants().OfType<Button>().First(button => button.Name == "PART_More" && button.IsEffectivelyVisible);
            more.Flyout!.ShowAt(more);
            return more.Flyout.Hide;
        },
        ["DropDown"] = () =>
        {
            // Takes the first visible combo box on the screen and throws if there is none. Closing
            // is a property change, hence the lambda.
            ComboBox box = ScreenManager.Instance.GetVisualDescendants().OfType<ComboBox>().First(candidate => candidate.IsEffectivelyVisible);
            box.IsDropDownOpen = true;
            return () => box.IsDropDownOpen = false;
        },
        ["DevMenu"] = () =>
        {
            DevMenuPopup popup = new();
            popup.Show();
            return popup.Hide;
        },
        ["ShoeOffer"] = () => ShowPayment(new ShoePopup(ShoeStore.ListToday()[0], true, Shopper)),
        ["CarOffer"] = () => ShowPayment(new CarPopup(GameAssets.Get<MyPlayerMetadata>().ListCars[^1], Shopper, SampleSeason.Coached)),
    };

    /// <summary>Enough for some ways to pay, not for all.</summary>
    private static MyFranchisePlayer Shopper => new() { FranchisePoints = 600_000, ShoeCurrency = 310 };

    /// <summary>
    /// Takes the base type, so that shoes and cars share one way to open and close.
    /// </summary>
    private static Action ShowPayment(PaymentPopup popup)
    {
        _ = popup.Show();
        return popup.Hide;
    }

    /// <summary>
    /// Open builds and shows the popup itself and returns it, which leaves just its Hide to pass
    /// on.
    /// </summary>
    private static Action ShowWindow(StudioUser coach) => MpProfilePopup.Open(ScreenManager.Instance.CurrentScreen!, coach).Hide;

    /// <summary>
    /// The id must be in the catalog, because a missing item is not checked for. The callers vary
    /// the credits, 15 against 1, to show a product within reach and one too dear.
    /// </summary>
    private static Action ShowProduct(string id, int credits)
    {
        List<BasketballPlayer> queue = Legends.ListQueue(BasketballDataContainer.Instance.GetSeason()!, DataContainer.Instance.GetPlayer()!);
        ProductPopup popup = new(Store.Catalog.GetItemById(id)!, SampleSeason.Coached, queue, credits);
        _ = popup.Show();
        return popup.Hide;
    }

    /// <summary>
    /// The step decides which offer is shown, so both offers come from the same popup.
    /// </summary>
    private static Action ShowOffer(ShoppingPlayerProfile.FanhoodStep step)
    {
        ShoppingOffersPopup popup = new(SampleSeason.Coached, step);
        _ = popup.Show();
        return popup.Hide;
    }

    /// <summary>
    /// Sets the flag and veil on the current screen, tells the arena layer, then visits
    /// SampleScreen and comes back. The round trip ends on the screen it began with, now entered
    /// with the new setting.
    /// </summary>
    private static void ShowArena(bool isShown)
    {
        AbstractScreen screen = ScreenManager.Instance.CurrentScreen!;
        (screen.ShowsArena, screen.ArenaVeil) = (isShown, 0.5);
        ArenaLayer.Instance.Follow(screen);
        ScreenManager.Instance.LoadScreen<SampleScreen>(true);
        ScreenManager.Instance.GoBack(true);
    }

    /// <summary>
    /// The current screen must be an AbstractPlayerScreen, or the cast throws, and the id must
    /// belong to a known message, since Find answers null for others.
    /// </summary>
    private static Action ShowMessage(string id)
    {
        LiveOpsIamPopup popup = new();
        popup.Show((AbstractPlayerScreen)ScreenManager.Instance.CurrentScreen!, GameAssets.Get<StudioMessages>().ListMessages.Find(message => message.Id == id)!, SampleSeason.Coached);
        return popup.Hide;
    }

    /// <summary>
    /// Builds the event by hand, so text and choices are the same on every run. It returns the
    /// popup and not an Action, because one caller still has to click a button in it.
    /// </summary>
    private static RandomEventView ShowEvent()
    {
        RandomEventView popup = new(_ => null);
        popup.Show(BasketballDataContainer.Instance.GetSeason()!, SampleSeason.Coached, new RandomEvent
        {
            Title = "The bus driver's nephew",
            Text = "The driver of the team bus has a nephew who shoots threes in a parking lot, in the rain, for fun. He would like you to have a look. The bus is already turning.",
            ListChoices =
            [
                new()
                {
                    // This choice has a reward of each sign, morale +8 and energy -5, while the
                    // other sets no rewards, so both kinds of answer are covered.
                    Text = "Let's see the boy",
                    Consequence = "Nine of ten, with wet hands. He is eleven years old. The team talks about nothing else for a week.",
                    ListRewards = [new() { RewardValueType = RandomEventReward.RewardType.MORALE, RewardValue = 8 }, new() { RewardValueType = RandomEventReward.RewardType.ENERGY, RewardValue = -5 }],
                },
                new() { Text = "We have a game tonight. Turn around", Consequence = "Nobody says a word until the arena." },
            ],
        });
        return popup;
    }

    /// <summary>
    /// Stands in where the logo picker needs a listener; a clicked logo has no effect.
    /// </summary>
    private sealed class NobodyListens : ITeamLogoPickerListener
    {
        public void OnLogoClick(string logo)
        {
        }
    }

    /// <summary>
    /// Opens today's match and plays 100 actions, so that timeouts and decisions meet a game with a
    /// history. It needs a match to be due today, because Open's answer is used unchecked.
    /// </summary>
    private static BasketballGame OpenMatch()
    {
        BasketballGame game = TodaysMatch.Open(BasketballDataContainer.Instance.GetSeason()!)!;
        for (int step = 0; step < 100; step++)
        {
            game.PlayNextAction(null);
        }

        return game;
    }

    /// <summary>How an open match comes in, at a moment of its tape.</summary>
    private static Action ShowArrival(double share)
    {
        OnlineMatch match;
        // Plays new matches until the tape of one is tense, so the arrival has something to tell.
        // The number of tries has no limit, and each blocks until its match is played.
        do
        {
            // The opponent is passed through RecordCopy, and Task.Run keeps the play off the
            // thread that waits for its result.
            match = Task.Run(() => OnlineMatch.Play(SampleSeason.Coached, RecordCopy.Of(SampleSeason.Season.ListTeams[3]))).Result;
        }
        while (!new MatchTape(match.Game!).IsTense);

        Screens.Online.MatchArrival arrival = new(match, null, isVisitor: false);
        // The arrival is opened in the dialog layer before it is told its moment, and is later
        // removed from that same layer.
        DialogLayer.Instance.Open(arrival);
        // The share is a part of the tape's whole length: 0.5 stops halfway, 0.93 leaves the last
        // 7 percent, and 1 is the end.
        arrival.Tell(MatchTape.Length * share);
        return () => DialogLayer.Instance.Remove(arrival);
    }

    /// <summary>
    /// One popup serves both endings. Life is written to the run before the popup is built from it:
    /// 64 for the victory and 0 for the defeat. GoDown comes first, because the run and the dungeon
    /// are read unchecked. The changed life stays in the engine's player data.
    /// </summary>
    private static Action ShowEnd(int life)
    {
        SampleDungeon.GoDown();
        DungeonPlayerData run = DungeonEngine.GetInstance().GetDungeonPlayerData()!;
        run.Life = life;
        DungeonEndPopup popup = new(DungeonRun.FindDungeon()!, run);
        _ = popup.Show();
        return popup.Hide;
    }
}
