/*
 * Shows the invitation to found a high school while there is none, and otherwise its budget, next
 * game and record. UpdateUi redraws it all from the engine's season, on each visit and after the
 * actions that change it. One button drives the year: ShowAct puts the fitting method into
 * ActButton.Tag, and OnActClick runs it, or founds the school when the tag is empty. The points
 * the coach gives out live only in the budget rows until ValidateBudget hands them to the engine.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>The coach's high school: its team photo, its next game, and what it does with its money.</summary>
public sealed partial class HighSchoolMainScreen : HighSchoolAbstractScreen
{
    /// <summary>
    /// In the order coaching, training, hiring, scouting. ValidateBudget reads the points by index,
    /// so the order set in ShowBudget must stay the same.
    /// </summary>
    private readonly List<BudgetRow> listBudgetCells = [];
    /// <summary>
    /// Keeps the paper from opening by itself on every redraw once the season is finished. It is
    /// remembered by this screen, not by the season.
    /// </summary>
    private bool isPaperRead;

    public HighSchoolMainScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_HIGHSCHOOL_MAIN";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Also runs on the way back, since a game, the line-up or the team may have changed
        // meanwhile.
        UpdateUi();
    }

    private void UpdateUi()
    {
        if (CoachTeam is not { } club)
        {
            return;
        }

        HighSchoolSeason? school = School;
        BasketballTeam? team = school?.CoachTeam;
        // Before the school has a team, the screen wears the colours of the coach's club.
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team ?? club));
        Photo.Show(team, team?.ListPlayers ?? [], TeamUiUtils.GetPortrait(Art.Person.CoachOf(club), club, hasGround: false));
        Invitation.IsVisible = BudgetPreview.IsVisible = school is null;
        NextGame.IsVisible = Ways.IsVisible = BudgetGrid.IsVisible = school is not null;
        // Everything below needs both the coach's record and the team. The pattern fails for a
        // missing school as well, so the invitation is handled here too.
        if (school is not { CoachHighSchoolTeam: { } record } || team is null)
        {
            ShowInvitation();
            return;
        }

        SportsTeamStats? stats = school.GetTeamStatsById(team.Id);
        (TeamCityLabel.Text, TeamNameLabel.Text, TeamRecordLabel.Text) = (team.City, team.Name, $"{stats?.Wins ?? 0}-{stats?.Loses ?? 0}");
        TrainingStars.Level = record.Level;
        ShowBudget(record);
        ShowNextGame(school, record);
        ShowAct(school, record);
        // Comes last, so the paper opens over a screen that is already up to date. ReadPaper sets
        // the flag, and later redraws pass this by.
        if (school.CurrentStep == WorldCupStep.FINISHED && !isPaperRead)
        {
            ReadPaper(school, team);
        }
    }

    private void ShowInvitation()
    {
        HighSchoolMetadatas data = Engine.HighSchoolMetadatas;
        InvitationText.Text = GetString("highschool_intro_text", data.RealSeasonStartingDate);
        (TeamCityLabel.Text, TeamNameLabel.Text, TeamRecordLabel.Text) = (data.CoachTeamCity, GetString("clubhouse_high_school"), "0-0");
        TrainingStars.Level = 1;
        CollegePointsLabel.Text = "";
        (ActButton.Content, ActButton.Tag) = (GetString("highschool_intro_create"), null);
        Look.SetIcon(ActButton, MaterialIconKind.WhistleOutline);
        // Out of season the button goes away and TooLate names the starting date instead. Its text
        // is derived from the button's visibility, so this line must come first.
        ActButton.IsVisible = Season is { } current && Engine.CanCreateSeason(current);
        TooLate.Text = ActButton.IsVisible ? "" : GetString("highschool_intro_error_timing", data.RealSeasonStartingDate);
    }

    private void ShowBudget(CoachHighSchoolTeam record)
    {
        (string Label, string Hint, int Points)[] tasks =
        [
            ("highschool_budget_coaching", "highschool_budget_coaching_hint", record.BudgetCoaching),
            ("highschool_budget_training", "highschool_budget_training_hint", record.BudgetTraining),
            ("highschool_budget_hiring", "highschool_budget_hiring_hint", record.BudgetHiring),
            ("highschool_budget_scouting", "highschool_budget_scouting_hint", record.BudgetScouting),
        ];
        // The rows are built anew on each redraw. The old ones leave the list and the grid
        // together, so their handlers need no removal.
        listBudgetCells.Clear();
        // Until the budget is decided, the record's points are ignored and each row starts at 1.
        // With 10 points to give, the coach would begin with 10 - 4 = 6 left.
        listBudgetCells.AddRange(tasks.Select(task => new BudgetRow(
            GetString(task.Label), GetString(task.Hint), record.HasDecidedTheBudget ? task.Points : 1, 1, record.HasDecidedTheBudget)));
        listBudgetCells.ForEach(row => row.Changed += ShowPointsLeft);
        BudgetGrid.Children.Clear();
        BudgetGrid.Children.AddRange(listBudgetCells);
        // The handlers only run on a change, so the first count has to be asked for here.
        ShowPointsLeft();
    }

    private void ShowPointsLeft()
    {
        if (School?.CoachHighSchoolTeam is not { } record)
        {
            return;
        }

        // With 12 points and rows of 3, 3, 2 and 2, 2 are left and the button stays locked. It
        // opens at exactly 0, so an overdrawn budget locks it as well. Once the budget is decided
        // the rest no longer matters.
        int left = record.BudgetPoints - listBudgetCells.Sum(row => row.Points);
        // Every row is told, not just the one that changed, because they all draw on the same
        // remainder.
        listBudgetCells.ForEach(row => row.Show(left));
        CollegePointsLabel.Text = record.HasDecidedTheBudget ? GetString("highschool_budget_decided") : GetString("highschool_budget_left", left);

        // No point is given away by a hasty click.
        ActButton.IsEnabled = record.HasDecidedTheBudget || left == 0;
        ToolTip.SetTip(ActButton, ActButton.IsEnabled ? null : CollegePointsLabel.Text);
    }

    private void ShowNextGame(HighSchoolSeason school, CoachHighSchoolTeam record)
    {
        // Before the budget is decided, null is looked up instead of the record's goal, and a goal
        // that isn't found gives the texts for none.
        HighSchoolGoal? goal = Engine.HighSchoolMetadatas.GetSeasonGoalById(record.HasDecidedTheBudget ? record.SeasonGoalId : null);
        GoalName.Text = goal?.Name ?? GetString("highschool_goals_none");
        GoalDescription.Text = goal?.Description ?? GetString("highschool_goals_none_hint");
        BasketballGameScore? game = school.FindCoachsGame();
        bool isOver = school.CurrentStep == WorldCupStep.FINISHED;
        // Takes the other side of the coach's game: if his team is at home the visitors are shown,
        // otherwise the home team. Without a game the id is null. In a finished season the
        // champion stands here instead.
        BasketballTeam? shown = isOver ? school.GetTeamById(school.ChampionTeamId) : school.GetTeamById(game?.HomeTeamId == school.CoachTeamId ? game?.VisitorTeamId : game?.HomeTeamId);
        NextGameTitle.Text = GetString(isOver ? "highschool_champion" : "nav_next_game");
        // Championship days count from 0, so day 0 reads as the first. The first round of the
        // finals is called the semifinal.
        NextGameDay.Text = school.CurrentStep switch
        {
            WorldCupStep.CHAMPIONSHIP => GetString("highschool_day", school.CurrentChampionshipDay + 1, Engine.HighSchoolMetadatas.SeasonLength),
            WorldCupStep.FIRST_ROUND => GetString("highschool_semifinal"),
            WorldCupStep.FINALE => GetString("highschool_final"),
            _ => "",
        };
        NextGameTeamLogo.Source = shown is null ? null : TeamUiUtils.GetTeamLogo(shown);
        NextGameTeamLogo.IsVisible = shown is not null;
        // No team to show is read as being out of the competition.
        NextGameTeamLabel.Text = shown is null ? GetString("highschool_out") : $"{shown}";
        NextGameRecordLabel.Text = shown is null ? GetString("highschool_out_hint") : DescribeRecord(school, shown);
    }

    private static string DescribeRecord(HighSchoolSeason school, BasketballTeam team)
    {
        SportsTeamStats? stats = school.GetTeamStatsById(team.Id);
        string record = $"{stats?.Wins ?? 0}-{stats?.Loses ?? 0}";
        // A team at 0-0 gets no place, as the standings say nothing before its first game.
        // Otherwise the index counts from 0, so index 2 reads as third place.
        return stats is { Wins: 0, Loses: 0 } ? record : $"{record}, {Figures.Place(school.GetStandings().IndexOf(team) + 1)}";
    }

    /// <summary>One button carries the school's year on.</summary>
    private void ShowAct(HighSchoolSeason school, CoachHighSchoolTeam record)
    {
        (string text, MaterialIconKind icon, Action act) = school switch
        {
            _ when !record.HasDecidedTheBudget => (GetString("highschool_budget_validate"), MaterialIconKind.PiggyBankOutline, (Action)ValidateBudget),
            { CurrentStep: WorldCupStep.FINISHED } => (GetString("highschool_read_paper"), MaterialIconKind.NewspaperVariantOutline, ReadPaperAgain),
            { CurrentStep: WorldCupStep.CHAMPIONSHIP } => (GetString("highschool_play", school.CurrentChampionshipDay + 1), MaterialIconKind.Play, PlayNextGame),
            _ when school.FindCoachsGame() is null => (GetString("highschool_watch_end"), MaterialIconKind.Play, PlayNextGame),
            { CurrentStep: WorldCupStep.FIRST_ROUND } => (GetString("highschool_play_semifinal"), MaterialIconKind.Play, PlayNextGame),
            _ => (GetString("highschool_play_final"), MaterialIconKind.Play, PlayNextGame),
        };
        (ActButton.Content, ActButton.Tag) = (text, act);
        // The icon comes from the same case as the text and the method. The first case that fits
        // wins: an undecided budget goes before any step, and a coach without a game can still
        // play on to see the end.
        Look.SetIcon(ActButton, icon);
    }

    /// <summary>
    /// Runs what the last redraw stored, so the button does what its label says even if the season
    /// has moved on since.
    /// </summary>
    private void OnActClick(object? sender, RoutedEventArgs e) => (ActButton.Tag as Action ?? CreateTeam)();

    private void CreateTeam()
    {
        if (Season is { } current && CoachTeam is { } club)
        {
            Engine.CreateSeason(current, club);
            UpdateUi();
        }
    }

    private void ValidateBudget()
    {
        // Copies the points in the order of the rows, which is the order HighSchoolBudget is given
        // them.
        int[] points = [.. listBudgetCells.Select(row => row.Points)];
        // The engine has the last word. If it refuses, nothing is redrawn, so the rows keep the
        // coach's points and he can go on from there.
        if (Engine.SetBudget(new HighSchoolBudget(points[0], points[1], points[2], points[3])))
        {
            ToastWithTranslation("highschool_budget_validate_success");
            UpdateUi();
        }
        else
        {
            ToastWithTranslation("highschool_budget_validate_negative");
        }
    }

    private async void PlayNextGame()
    {
        if (Season is not { } current || School is not { } school)
        {
            return;
        }

        // Noted before playing, because the season moves on during it and the current day and game
        // may be others afterwards. It stays null when the coach has no game; the others are
        // played all the same.
        GameScoreArgs? played = school.FindCoachsGame() is { } game
            ? new GameScoreArgs(school.GetCurrentGameDay<BasketballGameDay>()!.Id, game.Id) { IsWorldCup = true, IsHighSchool = true }
            : null;
        CareerStepResult result = CareerStepResult.Done;
        // The lambda hands the engine's answer out through result, which is read only after the
        // overlay has finished.
        await BusyOverlay.Instance.Run(GetString("highschool_playing"), async _ => result = await Engine.PlayNextGame(current));
        // A failure shows the message and redraws. A game of the coach's own leads to its score,
        // and the return from there redraws this screen. A round without him only redraws.
        if (!result.IsDone)
        {
            ToastWithTranslation("highschool_play_error");
        }
        else if (played is not null)
        {
            SendEvent("EVENT_HIGHSCHOOL_PLAY_MANUAL");
            NavigateToScreen<GameScoreScreen>(played);
            return;
        }

        UpdateUi();
    }

    /// <summary>
    /// Serves the button, so it opens the paper however often it was read before.
    /// </summary>
    private void ReadPaperAgain()
    {
        if (School is { CoachTeam: { } team } school)
        {
            ReadPaper(school, team);
        }
    }

    private void ReadPaper(HighSchoolSeason school, BasketballTeam team)
    {
        // Set before the paper is shown, so a redraw while it is open doesn't bring up a second
        // one.
        isPaperRead = true;
        // The first season falls in the origin year itself, hence the - 1: origin year 2000 and
        // the third season give 2000 + 3 - 1 = 2002. A missing profile counts as the first season.
        int year = (Season?.GetSeasonConfig().OriginYear ?? 0) + (PlayerProfile?.SeasonsCount ?? 1) - 1;
        new SchoolPaper(school, team, year).Show();
    }

    /// <summary>
    /// The line-up screen takes the player's id from these arguments and opens with him selected.
    /// </summary>
    private void OnPlayerOpened(string playerId) => NavigateToScreen<HighSchoolLineupScreen>(new PlayerDetailsArgs(School?.CoachTeamId ?? "", playerId));

    private void OnPlayersClick(object? sender, RoutedEventArgs e) => NavigateToScreen<HighSchoolLineupScreen>();

    private void OnSeasonClick(object? sender, RoutedEventArgs e) => NavigateToScreen<HighSchoolStandingsScreen>();

    private void OnStrategiesClick(object? sender, RoutedEventArgs e)
    {
        if (School is { CoachTeam: { } team, CoachHighSchoolTeam: { } record })
        {
            CoachingStyleSheet sheet = new()
            {
                CoachTeam = team,
                ShouldSave = false,
                HardestStrategy = record.HardestStrategy,
            };
            // The sheet is told not to save by itself; the strategy belongs to the school's
            // season, so that is what gets saved on each change.
            sheet.StrategyChanged += Engine.SaveSeason;
            sheet.Show();
        }
    }

    private void OnEditTeamClick(object? sender, RoutedEventArgs e)
    {
        if (School?.CoachTeam is { } team && CoachTeam is { } club)
        {
            EditTeamSheet sheet = new();
            sheet.SetTeams(team, club);
            // Saves first, then redraws, as the team's name and colours are shown on this screen.
            // The handler may run several times while the sheet is open.
            sheet.Changed += () =>
            {
                Engine.SaveSeason();
                UpdateUi();
            };
            sheet.Show();
        }
    }

    private void OnHelpClick(object? sender, RoutedEventArgs e) => GoToHelpPage("high_school");

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
