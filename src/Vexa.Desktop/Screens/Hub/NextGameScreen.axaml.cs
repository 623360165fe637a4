using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>
/// The hub of a career, at the bottom of the stack: what comes next, and what the league is talking about. Whenever the player comes here,
/// the days pass until something waits for him.
/// </summary>
public sealed partial class NextGameScreen : AbstractPlayerScreen, IDailyBonusHost
{
    private bool hasDayFailed;

    public NextGameScreen()
    {
        CanAutoInitTutorial = false;
        InitializeComponent();
        ArenaFocus = Middle;
        AddWays();
    }

    /// <summary>He speaks of the next game.</summary>
    public override bool HasAdvice => Season is { IsOffseason: false };

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        ChallengesEngine.GetInstance().UpdateChallenges();
        bool isDayOver = Season is { } current && CoachsCalendar.GetNextStep(current) is CoachsCalendar.Step.NextDay;
        if (!fromBack || !isDayOver)
        {
            UpdateUi();
        }

        Arrive(isFirstArrival: !fromBack, shouldPlay: args is NextGameArgs { ShouldTriggerPlayGameClick: true });
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_NEXT_GAME";

    /// <summary>Who clicked a button doesn't find the keyboard on it when he comes back: Enter then plays the next game.</summary>
    public override void OnNavigateFrom()
    {
        base.OnNavigateFrom();
        if (FocusedBefore is { IsMarked: false })
        {
            FocusedBefore = new KeyboardPlace(this, false);
        }
    }

    /// <summary>Nobody leaves the hub by going back.</summary>
    public override void Finish(bool shouldEnablePreviousScreen)
    {
    }

    /// <summary>Enter presses the one big button, unless another control has the keyboard.</summary>
    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e is { Key: Key.Enter, Handled: false } && e.Source == this
            && this.GetVisualDescendants().OfType<Button>().FirstOrDefault(button => button.IsEffectivelyVisible && button.Classes.Contains("primary")) is { } primary)
        {
            e.Handled = true;
            primary.Focus();
            primary.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
        }
    }

    private async void Arrive(bool isFirstArrival, bool shouldPlay)
    {
        // The stack finishes opening this screen before it may open another one.
        await Task.Yield();
        if (isFirstArrival)
        {
            if (IsFirstVisitEver() && DataContainer.Instance.GetGlobalPlayerProfile().SavesCreated == 1 && await OfferLanguage())
            {
                return;
            }

            WelcomeCoach();
            await CheckCustomLogos();
        }

        await ReceiveOpenGifts();
        if (!IsOnTop)
        {
            // He is busy with something else by now. The days wait until he comes back.
            return;
        }

        if (FindFranchisePlayersScreen() is { } screen)
        {
            NavigateToScreen(screen);
            return;
        }

        await LiveOn();
        if (CoachTeam is { } team && Career.Mode.LeadsTeam && ScreenManager.CurrentScreen == this)
        {
            TutorialView.Instance.InitIfNeeded(team, nameof(NextGameScreen));
        }

        ShowAchievements().Watch();
        LoadWeeksTasks().Watch();
        if (!shouldPlay)
        {
            CheckForLiveOpsIam();
        }

        // He answers first, if something has happened to him.
        if (shouldPlay && !hasDayFailed && Season is { IsOffseason: false } && ScreenManager.CurrentScreen == this && DialogLayer.Instance.Top is null)
        {
            OnPlayClick();
        }
    }

    /// <summary>The player has just founded his first team. Whoever has only lived as one player has never been shown a club.</summary>
    private static bool IsFirstVisitEver() =>
        PlayerProfile is { HasPassedWelcomeMessage: false, FormerPlayer: null }
        && Season is { CurrentDay: 0 }
        && GetGameSettingsSync().IsItFirstSeason
        && DataContainer.Instance.GetGlobalPlayerProfile().SavesCreated > 0;

    /// <summary>A new game speaks English. True when the player prefers his computer's language: the hub then opens anew.</summary>
    private async Task<bool> OfferLanguage()
    {
        TranslationService translations = TranslationService.Instance;
        if (translations.AreTranslationsAllowed() || !translations.IsSupportingTranslation() || !Analytics.GetRemoteConfigBool("firebase_qhr_auto_translations", true))
        {
            return false;
        }

        IStringProvider texts = translations.SystemLanguage;
        bool isWanted = await new ConfirmPopup(
            texts.GetString("hub_language_title"), texts.GetString("hub_language_text"), texts.GetString("hub_language_no"), texts.GetString("hub_language_yes")).Show();
        if (isWanted)
        {
            GameSettings settings = GetGameSettingsSync();
            settings.HasTranslationsEnabled = true;
            await SaveGameSettings(settings);
            SettingsInUse.Apply();
            ScreenManager.ChangeLanguage();
        }

        return isWanted;
    }

    /// <summary>A player's first career as a coach begins with a page of its own and a tour of the club, when the game is set to show them.</summary>
    private void WelcomeCoach()
    {
        if (PlayerProfile is not { HasPassedWelcomeMessage: false } profile)
        {
            return;
        }

        bool isFirstCareer = IsFirstVisitEver();
        GameSettings settings = GetGameSettingsSync();
        profile.HasPassedWelcomeMessage = true;
        SavePlayer();
        settings.IsItFirstSeason &= Career.Mode.FollowsOnePlayer;
        _ = SaveGameSettings(settings);
        if ((Career.Mode.IsCoachForHire && profile.CountNotedSeasons() > 0) || profile.FormerPlayer is not null)
        {
            // Whoever takes over a club later is greeted as he would have been on his first day.
            NavigateToScreen<WelcomeToTeamScreen>();
        }

        if (!isFirstCareer)
        {
            return;
        }

        if (!Career.Mode.LeadsTeam)
        {
            Analytics.OnTutorialSkipped();
            return;
        }

        if (Analytics.GetRemoteConfigBool("firebase_tutorial_enabled", true))
        {
            DataContainer.Instance.GetGlobalPlayerProfile().StartTutorial();
            DataContainer.Instance.SaveGlobalPlayerProfile();
            Analytics.OnTutorialStarted();
        }

        if (Analytics.GetRemoteConfigBool("firebase_qhr_welcome_screen", false))
        {
            NavigateToScreen<WelcomeToTeamScreen>();
        }
    }

    private void UpdateUi()
    {
        if (Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        bool isOffseason = current.IsOffseason && !hasDayFailed;
        ShowArena(current.GetTeamById(GetTodaysGame()?.HomeTeamId) ?? team, isMatch: false);
        DayFailedPanel.IsVisible = hasDayFailed;
        OffseasonCard.IsVisible = SummerHall.IsVisible = isOffseason;
        NextGameCard.IsVisible = NextStepsCard.IsVisible = PersonaCard.IsVisible = !isOffseason && !hasDayFailed;
        if (isOffseason)
        {
            OffseasonCard.UpdateUi();
            SummerHall.Show(current.OffseasonDay);
        }
        else
        {
            NextGameCard.UpdateUi(current, HasGameInProgress());
            NextStepsCard.UpdateUi(current);
            UpdateFranchisePlayer(team);
            ShowGameOfTheDay(current, team);
            ShowCalls(current, team);
            ShowNotices(current, team);
            PersonaView.UpdateUi(this, current.ListTeams);
        }

        UpdateWays();
        UpdateHeaderActionsUi();
        Dispatcher.UIThread.Post(TakeBackKeyboard, DispatcherPriority.Background);
    }

    /// <summary>The button that had the keyboard may have gone with the day, and come back with the next.</summary>
    private void TakeBackKeyboard()
    {
        if (ScreenManager.CurrentScreen == this && DialogLayer.Instance.Top is null
            && TopLevel.GetTopLevel(this)?.FocusManager is { } keyboard
            && keyboard.GetFocusedElement() is not Visual { IsEffectivelyVisible: true })
        {
            TakeKeyboard();
        }
    }

    private void ShowGameOfTheDay(BasketballSeason current, BasketballTeam team)
    {
        if (current.GetTodayTeamGameScore(team.Id) is { } game
            && current.GetTeamById(game.HomeTeamId) is { } home
            && current.GetTeamById(game.VisitorTeamId) is { } visitor
            && current.GetTeamStatsById(home.Id) is { } homeStats
            && current.GetTeamStatsById(visitor.Id) is { } visitorStats)
        {
            NextGameCard.UpdateGameDayUi(current, team, home, visitor, homeStats, visitorStats);
        }
    }

    private void UpdateHeaderActionsUi()
    {
        MyFranchisePlayer? franchisePlayer = Career.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayer() : null;
        int points = franchisePlayer?.FranchisePoints ?? CoachTeam?.TrainingPoints ?? 0;
        TrainingPointsLabel.Text = Figures.Grouped(points);
        // A franchise player and a university have other ways to get better than those that the button lists.
        TrainingPointsButton.IsHitTestVisible = TrainingPointsButton.Focusable = Career.Mode.LeadsClub;
        TrainingPointsUnit.Text = GetString(franchisePlayer is null ? "training_points" : "hub_franchise_points");
        DailyBonusButton.IsVisible = Season is { } current
            && DataContainer.Instance.GetGlobalPlayerProfile().CanClaimDailyBonus(current, HasGameInProgress());
    }
}
