/*
 * Gathers the coach's office on one screen: advice from the staff, budget, fans, game plan and the
 * ways to the sheets and screens behind them. OnNavigateTo calls UpdateUi, which sets the buttons
 * by career mode and scenario and then hands over to a method for each part. Sheets report back by
 * events: a change of strategy redraws just the game plan, while changes to team or coaches load
 * the whole screen again. The watch list is a popup that can send the player to another screen and
 * opens again on return.
 */
using Avalonia.Interactivity;
using Job = Vexa.Game.League.AssistantCoaches.CoachType;

namespace Vexa.Desktop.Screens.Clubhouse;

/// <summary>The coach's assistants stand in his office and say what they see; below lie the money, the fans and the game plan.</summary>
public sealed partial class FrontOfficeScreen : AbstractPlayerScreen
{
    /// <summary>The scenario of a career whose rules the player chose himself.</summary>
    private const string CustomScenarioId = "E26F8AE";

    /// <summary>A player was opened from the watch list, which returns with the coach.</summary>
    private bool comesBackFromWatchlist;

    public FrontOfficeScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_COACHING";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        BackButton.IsVisible = ScreenManager.CanGoBack();
        if (!fromBack)
        {
            // Only a visit from the front counts; coming back from a screen behind this one does
            // not.
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterChallenge.VisitFrontOffice);
        }

        UpdateUi();
        if (fromBack && comesBackFromWatchlist)
        {
            // Reset before the list opens, so a later return from some other screen won't open it.
            // Choosing another player in the list sets it again.
            comesBackFromWatchlist = false;
            ShowWatchList().Watch();
        }
    }

    public void UpdateUi()
    {
        // Without a season or a team the view stays as it is, and the methods below can rely on
        // both.
        if (Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        string? scenarioId = current.GetSeasonConfig().ScenarioId;
        CareerModeButton.IsVisible = current.Mode.IsCoachForHire;
        ScoutsButton.IsVisible = current.Mode is { HasDraft: true, LeadsTeam: true };
        // Hidden for a career without a scenario and for the custom one.
        ScenarioButton.IsVisible = !string.IsNullOrEmpty(scenarioId) && scenarioId != CustomScenarioId;
        TeamName.Text = team.ToString();
        FansCard.Show(team);
        ShowBudget(current, team);
        UpdateCoachingStrategyUi();
        UpdateAdvices(team);
    }

    private void ShowBudget(BasketballSeason current, BasketballTeam team)
    {
        BudgetBar.UpdateBar(team.CurrentPayroll, 0, team.TeamMoney, animate: true);
        // Set also takes the class away again when the figure is no longer negative, so the bar
        // recovers at the next redraw.
        BudgetBar.Classes.Set("bad", team.MoneyForFreeAgents < 0);
        Budget.Children.Clear();
        AddMoney("money_total_formatter", team.TeamMoney);
        AddMoney("money_total_used_formatter", team.CurrentPayroll);
        // College careers leave out the line for extensions; the one for free agents is shown in
        // all modes.
        if (!current.Mode.IsCollege)
        {
            AddMoney("money_total_remaining_extensions_formatter", ContractTalks.GetRemainingMoney(current, team, isForExtensions: true));
        }

        AddMoney("money_total_remaining_free_agents_formatter", ContractTalks.GetRemainingMoney(current, team, isForExtensions: false));
        // Shown only to a team with a draft order of 0 or more, in a mode with a draft and before
        // the draft day. Find stops at the first slot the team owns, so a team with several sees
        // just that one.
        if (team.DraftOrder >= 0 && current.CurrentDay < current.DraftDay && current.Mode.HasDraft && DraftSlot.ListAll(current).Find(slot => slot.Owner == team) is { } next)
        {
            Budget.Children.Add(new FactLine(GetString("draft_pick_number_formatter"), Figures.Place(next.Number)));
        }

        void AddMoney(string key, double money) => Budget.Children.Add(new FactLine(GetString(key), GetString("contract_money", money)));
    }

    private void UpdateCoachingStrategyUi()
    {
        // Asks for the team again because the strategy sheet also calls this directly, without the
        // check in UpdateUi.
        if (CoachTeam is not { } team)
        {
            return;
        }

        CoachName.Text = GetString("coaching_coach_formatter", team.CoachName);
        GamePlanLines.Children.Clear();
        // The first flag is true for offense and false for defense. A missing strategy leaves the
        // label with an empty value.
        GamePlanLines.Children.Add(new FactLine(GetString("live_main_offense"), GamePlan.GetStrategy(team, true, true)?.GetName() ?? ""));
        GamePlanLines.Children.Add(new FactLine(GetString("live_main_defense"), GamePlan.GetStrategy(team, false, true)?.GetName() ?? ""));
    }

    private void UpdateAdvices(BasketballTeam team)
    {
        AssistantCoaches staff = FrontOfficeEngine.GetInstance().GetCoaches();
        // Remembers what has been said in this round, so that two coaches don't give the same
        // advice in full.
        HashSet<StaffAdvice> said = [];
        Staff.Children.Clear();
        foreach (Job job in FrontOfficeCoachCell.Jobs)
        {
            FrontOfficeCoachCell cell = new(job);
            MinorCoach? coach = staff.GetCoachByType(job);
            cell.SetScout(coach);
            if (coach is null)
            {
                cell.PinNote(GetString("coaches_none"));
            }
            else
            {
                // Add returns false for advice already in the set. If guards and defense have
                // equal advice, guards come first in Jobs and say it in full, and defense just
                // agrees, naming the player if there is one. A coach without advice falls back to
                // the leader's words, whatever his job.
                cell.Say(StaffAdvice.Ask(staff, job, team) is not { } advice ? SpeakAsLeader(staff)
                    : said.Add(advice) ? GetAdvice(advice)
                    : GetString("coaches_advice_same", advice.Player?.Name));
            }

            // Free and held jobs share this handler; it opens the staff as a whole, not the single
            // job.
            cell.Click += OnCoachesClick;
            Staff.Children.Add(cell);
        }
    }

    private string SpeakAsLeader(AssistantCoaches staff)
    {
        string[] words = GetStringArray("coaches_leader_words");
        // The number of free chairs picks the text, held at the last one. With three texts, 0
        // chairs give the first, 1 the second, and 2 or 4 the third.
        return words[Math.Min(staff.CountFreeChairs(), words.Length - 1)];
    }

    /// <summary>
    /// Advice with a level uses its key for a list of texts and the level as the index, so the list
    /// must be long enough. Other advice has a single text that takes the player's name.
    /// </summary>
    private string GetAdvice(StaffAdvice advice) =>
        advice.Level is { } level ? GetStringArray(advice.Text)[level] : GetString(advice.Text, advice.Player?.Name);

    private async Task ShowWatchList()
    {
        HashSet<string> watched = [.. DataContainer.Instance.GetWatchList()];
        // The players come in the season's order, not in that of the watch list, and watched ids
        // that the season doesn't know drop out. Without a season the list is empty.
        List<BasketballPlayer> players = Season?.GetEveryone().FindAll(player => watched.Contains(player.Id)) ?? [];
        if (players.Count == 0)
        {
            ToastWithTranslation("watch_list_empty");
        }
        else if (await new GenericStringPickerPopup().Show(GetString("watch_list"), [.. players.Select(Describe)]) is >= 0 and var index)
        {
            // Set just before leaving, since OnNavigateTo reads it on the way back. The index fits
            // because the labels were made from the same list in the same order.
            comesBackFromWatchlist = true;
            SeePlayerDetails(players[index]);
        }

        // Sent once the popup has closed, also when the list was empty or nobody was chosen.
        SendEvent("EVENT_WATCH_LIST");
    }

    private string Describe(BasketballPlayer player)
    {
        // Tries the player's team first, then the free agents, and names the minor team for
        // whoever is left. The comparison with true makes a missing season count as no.
        string club = Season?.GetPlayerTeamById(player.Id)?.ToString()
            ?? GetString(Season?.GetFreeAgentsTeam().HasPlayer(player) == true ? "free_agents" : "nav_minor_team");
        string text = $"{player.Name} - {PlayerUiHelper.GetPlayerPositionAcronym(this, player)} ({club})";
        // Money and length are added only for a contract worth more than 0; without one the line
        // ends after the club.
        return player.CurrentContract is { Money: > 0 } contract
            ? $"{text} - {GetString("contract_money", contract.Money)}, {LineupRow.DescribeLength(contract).LcFirst()}"
            : text;
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnDisplayWatchListClick(object? sender, RoutedEventArgs e) => ShowWatchList().Watch();

    private void OnEditTeamClick(object? sender, RoutedEventArgs e)
    {
        if (CoachTeam is { } team)
        {
            EditTeamSheet sheet = new();
            sheet.SetTeams(team, team);
            sheet.Changed += ShowAnew;
            sheet.Show();
        }
    }

    /// <summary>The window wears the club's colour, and the side bar its names.</summary>
    private void ShowAnew() => ScreenManager.SwitchTo<FrontOfficeScreen>();

    private void OnEditCoachesClick(object? sender, RoutedEventArgs e)
    {
        EditCoachesSheet sheet = new();
        sheet.Changed += ShowAnew;
        sheet.Show();
    }

    private void OnEditCoachingStyleClick(object? sender, RoutedEventArgs e)
    {
        if (IsTeamBusy())
        {
            return;
        }

        CoachingStyleSheet sheet = new() { CoachTeam = CoachTeam, ShouldSave = true };
        // The sheet changes only the game plan, so redrawing those lines is enough and advice and
        // budget stay untouched.
        sheet.StrategyChanged += UpdateCoachingStrategyUi;
        sheet.Show();
    }

    private void OnEditRotationsClick(object? sender, RoutedEventArgs e)
    {
        if (!IsTeamBusy() && CoachTeam is { } team)
        {
            new CoachingRotationsSheet().Show(team);
        }
    }

    private bool IsTeamBusy() => IsRefusedByGame("office_game_in_progress");

    private void OnScoutsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<DraftScoutsScreen>();

    private void OnCoachesClick(object? sender, RoutedEventArgs e)
    {
        // The coach cells can be clicked in any mode, so the check stands here; whoever doesn't
        // lead the team gets a message instead.
        if (Career.Mode.LeadsTeam)
        {
            NavigateToScreen<FrontOfficeCoachesScreen>();
        }
        else
        {
            ToastWithTranslation("my_player_feature_locked");
        }
    }

    private void OnCareerModeClick(object? sender, RoutedEventArgs e)
    {
        if (PlayerProfile is { } profile)
        {
            new CareerModeInfoDialog().Show(profile);
        }
    }

    private void OnDisplayScenarioDetailsClick(object? sender, RoutedEventArgs e)
    {
        string? id = Season?.GetSeasonConfig().ScenarioId;
        // The id is null without a season. If no scenario is found, the case is logged with the id
        // and no popup opens.
        if (DataContainer.Instance.ScenarioMetadatas.GetScenarioById(id) is not { } scenario)
        {
            Logger.LogException(new InvalidOperationException("No scenario found with id " + id));
            return;
        }

        ScenarioDetailsPopup details = new(scenario);
        details.AddButton(GetString("close"));
        details.Show();
    }
}
