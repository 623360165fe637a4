/*
 * Connects the hub's buttons with the screens and actions behind them. The constructor calls
 * AddWays once, and AddWay notes each button with its screen in a list. UpdateUi lets the card
 * choose its buttons first and then calls UpdateWays, which hides those whose place this career
 * lacks. The play button asks the calendar for the next step and opens the draft, opens the match,
 * or lets the days pass through LiveOnAgain.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;
using Step = Vexa.Game.Sports.CoachsCalendar.Step;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>Where the hub's buttons lead. A button whose place does not exist is not there.</summary>
public sealed partial class NextGameScreen
{
    /// <summary>
    /// Buttons wired directly in AddWays, such as the play button, are not in this list, so
    /// UpdateWays leaves them alone.
    /// </summary>
    private readonly List<(Button Button, Type Screen)> ways = [];

    public void OnPlayClick()
    {
        if (Season is not { } current)
        {
            return;
        }

        switch (CoachsCalendar.GetNextStep(current))
        {
            case Step.Draft:
                NavigateToScreen<DraftScreen>();
                break;
            case Step.Match:
                // A cup day may have a screen of its own, and null means the usual game screen.
                NavigateToScreen(NextGameCard.GetCupScreen(current) ?? typeof(GameScreen));
                break;
            default:
                LiveOnAgain();
                break;
        }
    }

    /// <summary>Plays today's match to its end without showing it.</summary>
    public async Task PlayToResult()
    {
        // When today brings no match, or it can't be played to a result, the click does what the
        // play button does.
        if (Season is not { } current || CoachsCalendar.GetNextStep(current) != Step.Match || TodaysMatch.PlayToResult(current) is not { } game)
        {
            OnPlayClick();
            return;
        }

        Analytics.OnLevelStart(current.CurrentDay);
        new MatchKeeper(game).Follow();
        MatchEnd end = new(game);
        // Recap and result need a booked game. Without one the hub is just drawn again.
        if (await end.Book() is { } booked)
        {
            MatchEnd.WriteRecap(booked);
            end.Show(booked);
        }
        else
        {
            UpdateUi();
        }
    }

    public void OnDailyBonusClick()
    {
        if (Season is { } current && CoachTeam is { } team)
        {
            new DailyBonusView().Show(current, team);
            UpdateHeaderActionsUi();
        }
    }

    /// <summary>
    /// To be called once: a second call would add the buttons again and make each click act twice.
    /// </summary>
    private void AddWays()
    {
        NextGameCard.PlayButton.Click += (_, _) => OnPlayClick();
        NextGameCard.ResultButton.Click += (_, _) => PlayToResult().Watch();
        NextGameCard.GoalButton.Click += (_, _) => OnGoalClick();
        NextGameCard.AwayTeamButton.Click += (_, _) => SeeNextGameTeam(isHomeTeam: false);
        NextGameCard.HomeTeamButton.Click += (_, _) => SeeNextGameTeam(isHomeTeam: true);
        AddWay("LineupButton", "nav_lineup", MaterialIconKind.AccountGroupOutline, typeof(LineupScreen));
        AddWay("InjuryButton", "nav_lineup", MaterialIconKind.MedicalBag, typeof(LineupScreen));
        AddWay("StrategyButton", "hub_strategy", MaterialIconKind.Strategy, typeof(StrategiesDashboardScreen), OnStrategyClick);
        AddWay("MatchupButton", "hub_matchup", MaterialIconKind.ScaleBalance, typeof(TeamMatchupScreen), OnMatchupClick);
        AddWay("TrainButton", "hub_training", MaterialIconKind.Dumbbell, typeof(TrainingScreen));
        AddWay(NextGameCard.StadiumButton, typeof(StadiumMainScreen), OnStadiumClick);
        AddWay(NextGameCard.CollegeButton, typeof(MyUniversityScreen));
        AddWay(NextGameCard.MyFranchisePlayerButton, typeof(MyFranchisePlayerScreen));
        AddWay(NextGameCard.TipsButton, typeof(AssistantScreen));
        AddWay(NextStepsCard.ScheduleButton, typeof(CoachScheduleScreen));
        AddWay(ShopButton, typeof(ShopScreen), () => OpenShop("next_game"));
        DailyBonusButton.Click += (_, _) => OnDailyBonusClick();
        OffseasonCard.StartSeasonRequested += OnStartSeasonRequested;
        OffseasonCard.Advanced += () =>
        {
            UpdateHeaderActionsUi();
            SummerHall.Show(Season?.OffseasonDay ?? 0);
        };
    }

    /// <summary>
    /// The name is more than a label, as ShowInjuries finds its button by it.
    /// </summary>
    private void AddWay(string name, string text, MaterialIconKind icon, Type screen, Action? open = null)
    {
        Button button = new() { Name = name, Content = GetString(text), Classes = { "over-arena" } };
        Look.SetIcon(button, icon);
        NextGameCard.Actions.Add(button);
        AddWay(button, screen, open);
    }

    private void AddWay(Button button, Type screen, Action? open = null)
    {
        // Without an action of its own the button opens its screen with no arguments. Strategy and
        // matchup need a team or a game, so they bring their own.
        open ??= () => NavigateToScreen(screen);
        button.Click += (_, _) => open();
        ways.Add((button, screen));
    }

    /// <summary>The card has decided which of its buttons belong to the day.</summary>
    private void UpdateWays()
    {
        foreach ((Button button, Type screen) in ways)
        {
            // The &= can hide a button but never bring one back, so the card must have set the
            // visibility afresh before. Training needs the right to manage a minor team,
            // strategies need a sport with a playbook, and every other screen leaves the value as
            // it is.
            button.IsVisible &= screen == typeof(TrainingScreen) ? Season is { } current && CareerGates.CanManageMinorTeam(current)
                : screen != typeof(StrategiesDashboardScreen) || Career.Sport.HasPlaybook;
        }
    }

    /// <summary>
    /// On a day without a game the click does nothing.
    /// </summary>
    private void SeeNextGameTeam(bool isHomeTeam)
    {
        if (GetTodaysGame() is { } game)
        {
            NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = isHomeTeam ? game.HomeTeamId : game.VisitorTeamId });
        }
    }

    private void OnMatchupClick()
    {
        if (GetTodaysGame() is { } game)
        {
            NavigateToScreen<TeamMatchupScreen>(new TeamMatchupArgs(game.VisitorTeamId, game.HomeTeamId));
        }
    }

    private void OnStrategyClick()
    {
        if (CoachTeam is { } team)
        {
            NavigateToScreen<StrategiesDashboardScreen>(new StrategiesDashboardArgs(team.Id));
        }
    }

    private void OnTrainingPointsClick(object? sender, RoutedEventArgs e) => new TrainingChecklistDialog().Show(this);

    private void OnRetryClick(object? sender, RoutedEventArgs e) => LiveOnAgain();

    /// <summary>
    /// The failure is forgotten before the days go on, because UpdateUi hides the cards for as long
    /// as it is set. The redraw waits for LiveOn, so that it shows the day on which the days have
    /// stopped.
    /// </summary>
    private async void LiveOnAgain()
    {
        hasDayFailed = false;
        await LiveOn();
        UpdateUi();
    }

    private async void OnStartSeasonRequested()
    {
        // The question comes up only when the team is short of players. A no leaves the offseason
        // as it is, and a yes starts the preseason with the thin team.
        if (CoachTeam is { } team && team.IsShortOfPlayers()
            && !await new ConfirmPopup(
                GetString("offseason_thin_title"), GetString("offseason_thin_text", team.ListPlayers.Count), GetString("offseason_thin_no"), GetString("offseason_thin_yes")).Show())
        {
            return;
        }

        await StartPreseason();
        await LiveOn();
    }

    /// <summary>
    /// Null without a season, in the offseason, or when the team doesn't play today. Callers must
    /// expect that: UpdateUi then shows the coach's own arena.
    /// </summary>
    private static BasketballGameScore? GetTodaysGame() =>
        Season is { IsOffseason: false } current ? current.GetTodayTeamGameScore(CoachTeam?.Id) : null;
}
