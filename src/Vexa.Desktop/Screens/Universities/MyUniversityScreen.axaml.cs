/*
 * Lets the coach split the year's points among four tasks, pick policies and plan buildings, then
 * settles it all in one decision. UpdateUi rebuilds the desk from the engine's data. Until the
 * decision, the choices live only here, in the budget rows and two lists of ids. Any change to
 * them leads to UpdateCollegePointsUi, which works out the points left and refreshes labels and
 * rows. OnValidateBudgetClick checks the same sums, hands the choices to the engine, redraws and
 * tells the outcome.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>The university that the coach runs: once a year he splits its points, tries something and builds.</summary>
public sealed partial class MyUniversityScreen : AbstractPlayerScreen
{
    /// <summary>
    /// The ids of ticked cards. They outlive the cards, which are made anew at each rebuild and
    /// take their ticks from here.
    /// </summary>
    private readonly List<string> listSelectedPolicies = [];
    private readonly List<string> listSelectedBuildings = [];
    private List<BudgetRow> listBudgetCells = [];

    public MyUniversityScreen() => InitializeComponent();

    private static UniversityEngine Engine => UniversityEngine.GetInstance();

    /// <summary>
    /// Null without a university. OnNavigateTo closes the screen in that case, and the members that
    /// write Mine! rely on it.
    /// </summary>
    private static MyUniversityData? Mine => Engine.GetMyUniversityData();

    /// <summary>
    /// Tasks and policies draw on the same points. Of 10 points, tasks with 1, 3, 2 and 0 and a
    /// policy for 3 leave 1. An id without a policy costs nothing. The result may fall below zero,
    /// as a card can be ticked whatever it costs; the check comes on validating.
    /// </summary>
    private int CollegePointsLeft => Mine!.CollegePoints - listBudgetCells.Sum(cell => cell.Points)
        - listSelectedPolicies.Sum(id => Engine.UniversityMetadatas.GetPolicyById(id)?.Price ?? 0);

    /// <summary>
    /// Buildings are paid from points of their own, which the tasks and policies do not touch.
    /// </summary>
    private int FacilityPointsLeft => Mine!.FacilityPoints - listSelectedBuildings.Sum(id => Engine.UniversityMetadatas.GetBuildingById(id)?.Price ?? 0);

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back from another screen rebuilds nothing, because new budget rows would start
        // from their first amounts and lose a split not yet validated.
        if (Mine is null || Engine.GetMyUniversity() is null)
        {
            Finish(true);
        }
        else if (!fromBack)
        {
            UpdateUi();
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_UNIVERSITY";

    private void UpdateUi()
    {
        MyUniversityData mine = Mine!;
        UniversityData university = Engine.GetMyUniversity()!;
        (Title, Subtitle) = (university.GetName(), mine.HasLeft ? "" : GetString("university_my_subtitle"));
        Look.SetTeamColor(this, university.GetColor());
        CampusPicture campus = CampusArt.Draw(mine, university);
        Campus.Show(isDay => campus with { IsDay = isDay });
        // Reputation starts at 1 and the array at 0, so level 1 takes the first name.
        UniversityReputationLabel.Text = GetString("university_my_reputation", GetStringArray("university_my_reputation_levels")[mine.Reputation - 1], mine.Reputation);
        StatsRanking.Text = Figures.Place(Engine.GetPlace(university));
        StatsDraftedPlayer.Text = Figures.Whole(university.DraftedPlayers);
        StatsAwards.Text = Figures.Whole(university.StatsPlayersWithTitles);
        ValidateButton.IsVisible = Engine.IsWaitingForBudget();
        // In college mode the coach cannot leave from here, even while the budget is open.
        LeaveButton.IsVisible = Engine.IsWaitingForBudget() && !Career.Mode.IsCollege;
        (Desk.IsVisible, Farewell.IsVisible) = (!mine.HasLeft, mine.HasLeft);
        // After he has left, only the farewell is seen, so the hidden desk need not be filled.
        if (mine.HasLeft)
        {
            return;
        }

        ShowBudget(mine);
        ShowPolicies(mine, university);
        ShowFacilities(mine, university);
        // Comes last, since it sums the rows that ShowBudget has just made and gives them their
        // numbers.
        UpdateCollegePointsUi();
    }

    /// <summary>Hiring and training feed the coach's team only where that plays for the university.</summary>
    private void ShowBudget(MyUniversityData mine)
    {
        bool isDecided = mine.HasDecidedTheBudget;
        string[] hints = GetStringArray("university_my_budget_hints");
        // The order is fixed: the hints, the two rows hidden below and the budget handed to the
        // engine all go by index. Before the decision marketing starts at its minimum of 1 and the
        // others at 0; afterwards the rows show what was decided.
        listBudgetCells =
        [
            new(GetString("university_my_budget_marketing"), hints[0], isDecided ? mine.BudgetMarketing : 1, 1, isDecided, isHintShown: true),
            new(GetString("university_my_budget_hiring"), hints[1], isDecided ? mine.BudgetHiring : 0, 0, isDecided, isHintShown: true),
            new(GetString("university_my_budget_training"), hints[2], isDecided ? mine.BudgetTraining : 0, 0, isDecided, isHintShown: true),
            new(GetString("university_my_budget_facilities"), hints[3], isDecided ? mine.BudgetFacilities : 0, 0, isDecided, isHintShown: true),
        ];
        // The rows are new each time, so none is listened to twice.
        listBudgetCells.ForEach(cell => cell.Changed += UpdateCollegePointsUi);
        (listBudgetCells[1].IsVisible, listBudgetCells[2].IsVisible) = (MyUniversityData.FeedsTeam, MyUniversityData.FeedsTeam);
        NeedsGrid.Children.Clear();
        NeedsGrid.Children.AddRange(listBudgetCells);
    }

    private void ShowPolicies(MyUniversityData mine, UniversityData university)
    {
        Policies.Children.Clear();
        // The policies stay after the decision too, as cards that can no longer be ticked and tell
        // how each one went.
        foreach (MyUniversityPolicy policy in mine.GetAvailablePolicies(university, Engine.UniversityMetadatas))
        {
            Policies.Children.Add(CreateCard(policy.Name, policy.Description, Describe(mine, policy), GetTone(mine, policy), mine.HasDecidedTheBudget, listSelectedPolicies, policy.Id));
        }
    }

    private void ShowFacilities(MyUniversityData mine, UniversityData university)
    {
        Facilities.Children.Clear();
        // Plans can be made only until the budget is decided. After that a notice takes the place
        // of the cards.
        if (mine.HasDecidedTheBudget)
        {
            Facilities.Children.Add(new TextBlock { Text = GetString("university_my_facilities_next_year"), Classes = { "body", "second" }, TextWrapping = TextWrapping.Wrap });
            return;
        }

        foreach (MyUniversityBuilding building in mine.GetAvailableFacilities(university, Engine.UniversityMetadatas))
        {
            ToggleButton plan = CreateCard(building.Name, building.Description, CampusArt.DescribePlan(building), tone: null, isDecided: false, listSelectedBuildings, building.Id, CampusArt.DrawHouse(building, university));
            plan.Classes.Add("plan");
            Facilities.Children.Add(plan);
        }
    }

    /// <summary>
    /// Success is asked first, then the firing of a coach, then failure, and the order counts. A
    /// firing that was enacted but is not among the successes reads as fired and not as failed, and
    /// GetTone colours it as good. A policy that was not enacted reads as not selected.
    /// </summary>
    private string Describe(MyUniversityData mine, MyUniversityPolicy policy) => mine.HasDecidedTheBudget
        ? GetString(mine.ListSuccessPolicies.Contains(policy.Id) ? "university_my_stats_policies_success"
            : policy.Type == MyUniversityPolicy.PolicyType.FireCoach && mine.ListEnactedPolicies.Contains(policy.Id) ? "university_my_stats_policies_fired"
            : mine.ListEnactedPolicies.Contains(policy.Id) ? "university_my_stats_policies_fail"
            : "university_my_stats_policies_not_selected")
        : CampusArt.DescribePlan(policy);

    /// <summary>How an idea that was tried turned out.</summary>
    private static string? GetTone(MyUniversityData mine, MyUniversityPolicy policy) =>
        !mine.HasDecidedTheBudget || !mine.ListEnactedPolicies.Contains(policy.Id) ? null
        : mine.ListSuccessPolicies.Contains(policy.Id) || policy.Type == MyUniversityPolicy.PolicyType.FireCoach ? "good"
        : "bad";

    private ToggleButton CreateCard(string title, string text, string explanation, string? tone, bool isDecided, List<string> selected, string id, Picture? house = null)
    {
        TextBlock outcome = new() { Text = explanation, Classes = { "outcome" } };
        if (tone is not null)
        {
            // The tone is the key of a resource. Bound dynamically, the colour follows when the
            // theme changes.
            outcome[!TextBlock.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension(tone);
        }

        PictureView drawing = new() { Source = house, IsVisible = house is not null, Width = 96, Margin = new Thickness(10, 0, 0, 0) };
        DockPanel.SetDock(drawing, Dock.Right);
        StackPanel words = new()
        {
            Spacing = 3,
            Children =
            {
                new TextBlock { Text = title, FontWeight = FontWeight.Bold, TextWrapping = TextWrapping.Wrap },
                new TextBlock { Text = text, Classes = { "caption" }, TextWrapping = TextWrapping.Wrap },
                outcome,
            },
        };
        // A decided card takes neither pointer nor focus, and shows no tick even if its id is
        // still in the list.
        ToggleButton card = new()
        {
            Classes = { "card" },
            IsChecked = !isDecided && selected.Contains(id),
            IsHitTestVisible = !isDecided,
            Focusable = !isDecided,
            Content = new DockPanel { Children = { drawing, words } },
        };
        Avalonia.Automation.AutomationProperties.SetName(card, title);
        // Attached after the first tick is set, so restoring a choice does not count as a change.
        // Removing the id before adding it keeps it in the list once at most.
        card.IsCheckedChanged += (_, _) =>
        {
            selected.Remove(id);
            if (card.IsChecked == true)
            {
                selected.Add(id);
            }

            UpdateCollegePointsUi();
        };
        return card;
    }

    /// <summary>
    /// Exactly 0 left still counts as good; only less than that is bad. The rows get the college
    /// points alone, so overspending on buildings does not stop their plus buttons.
    /// </summary>
    private void UpdateCollegePointsUi()
    {
        (int college, int facility) = (CollegePointsLeft, FacilityPointsLeft);
        bool isDecided = Mine!.HasDecidedTheBudget;
        CollegePointsLabel.IsVisible = !isDecided;
        (CollegePointsLabel.Text, CollegePointsLabel.Tone) = (GetString("university_my_points_left", college), college < 0 ? Tone.Bad : Tone.Good);
        (FacilityPointsLabel.Text, FacilityPointsLabel.Tone) = (GetString("university_my_points_left", facility), facility < 0 ? Tone.Bad : Tone.Good);
        listBudgetCells.ForEach(cell => cell.Show(college));
    }

    private async void OnValidateBudgetClick(object? sender, RoutedEventArgs e)
    {
        // Does nothing if the budget is already decided, or if there is no university or no team.
        if (Mine is not { HasDecidedTheBudget: false } mine || CoachTeam is not { } team)
        {
            return;
        }

        // Either purse overdrawn stops the decision. If both are, only the college points are
        // mentioned.
        if (CollegePointsLeft < 0 || FacilityPointsLeft < 0)
        {
            ToastWithTranslation(CollegePointsLeft < 0 ? "university_my_budget_validate_negative" : "university_my_facility_validate_negative");
            return;
        }

        // Asks before college points go unspent. Facility points left over are not asked about.
        if (CollegePointsLeft > 0 && !await new ConfirmPopup(
            GetString("university_my_budget_unspent_title", CollegePointsLeft), GetString("university_my_budget_unspent"),
            GetString("cancel"), GetString("university_my_budget_validate")).Show())
        {
            return;
        }

        // Taken in the order of the rows: marketing, hiring, training, facilities.
        int[] budget = [.. listBudgetCells.Select(cell => cell.Points)];
        // The ids are turned back into policies and buildings here. OfType drops the nulls of ids
        // that are not found.
        UniversityEngine.BudgetDecision decision = Engine.DecideBudget(
            team,
            new UniversityBudget(budget[0], budget[1], budget[2], budget[3]),
            [.. listSelectedPolicies.Select(Engine.UniversityMetadatas.GetPolicyById).OfType<MyUniversityPolicy>()],
            [.. listSelectedBuildings.Select(Engine.UniversityMetadatas.GetBuildingById).OfType<MyUniversityBuilding>()]);
        SendEvent("EVENT_MY_UNIVERSITY_SET_BUDGET");
        // The desk must be redrawn after the decision, as the rows lock and the policies tell
        // their outcome only once the engine holds it.
        UpdateUi();
        TellDecision(decision, mine, team);
    }

    /// <summary>
    /// The first line says whether the budget was overruled or accepted. The others are added only
    /// where they apply: the hiring line in college mode with points for hiring, the next when the
    /// decision brought points, the last when the coach was fired.
    /// </summary>
    private void TellDecision(UniversityEngine.BudgetDecision decision, MyUniversityData mine, BasketballTeam team)
    {
        List<string> lines = [GetString(decision.IsOverruled ? "university_my_budget_overriden" : "university_my_budget_validate_success", CoachNames.GetFamilyName(team.CoachName))];
        if (Career.Mode.IsCollege && mine.BudgetHiring > 0)
        {
            lines.Add(GetString("university_my_budget_college_payroll", mine.BudgetHiring));
        }

        if (decision.Points > 0)
        {
            lines.Add(GetString("university_my_budget_college_tp", decision.Points));
        }

        if (decision.IsFired)
        {
            lines.Add(GetString("university_my_fired"));
        }

        GamePopup news = new() { Title = GetString("university_my_budget_decided"), Content = new TextBlock { Text = string.Join('\n', lines), Classes = { "body" }, TextWrapping = TextWrapping.Wrap } };
        news.AddButton(GetString("close"));
        news.Show();
        // A fired coach has no more business here, so the screen closes as well.
        if (decision.IsFired)
        {
            Finish(true);
        }
    }

    private async void OnLeaveUniversityClick(object? sender, RoutedEventArgs e)
    {
        // The name is read before leaving, because the message afterwards still needs it.
        string name = Engine.GetMyUniversity()!.GetName();
        if (await new ConfirmPopup(GetString("university_my_leave_title", name), GetString("university_my_leave_text"), GetString("cancel"), GetString("university_my_leave"), isDestructive: true).Show())
        {
            Engine.LeaveMyUniversity();
            Toast(GetString("university_my_leave_success", name));
            Finish(true);
        }
    }

    private void OnBuiltClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MyUniversityBuildingsScreen>();

    private void OnHelpClick(object? sender, RoutedEventArgs e) => GoToHelpPage(Career.Mode.IsCollege ? "my_university_college" : "my_university_regular");
}
