/*
 * Lets the coach compare expeditions, pick a budget and send the crew off. OnNavigateTo fills the
 * budgets and posters and selects the first offer. From then on a click on a poster runs Select, a
 * change of budget updates the expected morale and the remark, and the start button hands both
 * choices to the engine. The chosen expedition lives in a field, while the budget is read from the
 * list when needed.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Where the crew could go. The coach chooses a poster, gives it money or not, and sends it off.</summary>
public sealed partial class ExpeditionAvailableExpeditionsScreen : StadiumBaseScreen
{
    private Expedition? selectedExpedition;

    public ExpeditionAvailableExpeditionsScreen() => InitializeComponent();

    private static ExpeditionEngine Engine => ExpeditionEngine.GetInstance();

    /// <summary>
    /// A list without a selection has index -1, which Max turns into 0, so the cast gets the first
    /// level.
    /// </summary>
    private Expedition.BudgetLevel SelectedBudget => (Expedition.BudgetLevel)Math.Max(0, Budgets.SelectedIndex);

    public override string GetScreenNameForAnalytics() => "SCREEN_EXPEDITION_AVAILABLE";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back keeps the posters, the selection and the budget as they were.
        if (fromBack || CoachTeam is not { } team)
        {
            return;
        }

        // Index and enum value are used interchangeably on this screen, so the levels must count
        // up from 0 without gaps.
        Budgets.ItemsSource = Enum.GetValues<Expedition.BudgetLevel>().Select(Describe).ToList();
        Budgets.SelectedIndex = (int)Expedition.BudgetLevel.Medium;
        Offers.Children.Clear();
        foreach (Expedition offer in Engine.GetAvailableListExpeditions())
        {
            // The tag ties the poster to its offer, and Select finds the chosen one by it.
            AvailableExpeditionCell cell = new() { Tag = offer };
            cell.SetExpedition(offer, team);
            cell.Clicked += () => Select(offer);
            Offers.Children.Add(cell);
        }

        Select(Engine.GetAvailableListExpeditions()[0]);
    }

    private ListBoxItem Describe(Expedition.BudgetLevel level)
    {
        (int price, int morale) = Engine.ExpeditionsData.GetBudget(level);
        string title = GetStringArray("stadium_expeditions_options_titles")[(int)level];
        // The translated text receives the price as {0} and the morale as {1}.
        string details = string.Format(System.Globalization.CultureInfo.CurrentCulture, GetStringArray("stadium_expeditions_options_subtitles")[(int)level], price, morale);
        ListBoxItem item = new()
        {
            Content = new StackPanel
            {
                Children = { new TextBlock { Text = title, Classes = { "strong" } }, new TextBlock { Text = details, Classes = { "caption" } } },
            },
        };
        // The content is a panel and not a plain text, so screen readers are given the words
        // separately.
        Avalonia.Automation.AutomationProperties.SetName(item, $"{title}, {details}");
        return item;
    }

    private void Select(Expedition offer)
    {
        // Set before anything else, because a change of budget further down may call
        // OnOptionClick, which reads this field.
        selectedExpedition = offer;
        foreach (Control cell in Offers.Children)
        {
            ((AvailableExpeditionCell)cell).IsChosen = cell.Tag == offer;
        }

        NameLabel.Text = offer.Name;
        DifficultyLabel.Text = GetString(
            "expeditions_difficulty_formatter",
            GetStringArray("stadium_expeditions_difficulties")[(int)offer.Difficulty],
            Engine.ExpeditionsData.GetStoriesCount(offer.Difficulty),
            GetStringArray("skill_rarities")[(int)offer.GetBestRarity()]);
        // Must come before ShowMorale: it may switch the budget, and the morale is worked out from
        // that.
        ShowBudgets(offer);
        ShowMorale(offer);
    }

    /// <summary>Nobody pays for a trip from which everybody comes home anyway.</summary>
    private void ShowBudgets(Expedition offer)
    {
        bool helps = Engine.CanFailWithoutBudget(offer);
        // Acts only when the answer differs from the last offer's, so the coach's own budget
        // survives a switch between two risky trips. Where money is no help the list is locked at
        // Low; when it helps again it starts at Medium.
        if (Budgets.IsEnabled != helps)
        {
            Budgets.IsEnabled = helps;
            Budgets.SelectedIndex = (int)(helps ? Expedition.BudgetLevel.Medium : Expedition.BudgetLevel.Low);
        }

        // Written after the index has changed, so that this explanation replaces any remark drawn
        // by the selection handler.
        if (!helps)
        {
            FlavorLabel.Text = GetString("expeditions_budget_needless");
        }
    }

    private void ShowMorale(Expedition offer)
    {
        int morale = Engine.GetMoraleForExpedition(offer, SelectedBudget);
        MoraleLabel.Text = GetString("expeditions_percent", morale);
        MoraleBar.UpdateBar(morale, 0, 100, animate: true);
    }

    private void OnOptionClick(object? sender, SelectionChangedEventArgs e)
    {
        // A budget can be selected while the list is being set up, before there is an offer to
        // work out a morale for.
        if (selectedExpedition is not { } offer)
        {
            return;
        }

        ShowMorale(offer);
        FlavorLabel.Text = Engine.DrawBudgetRemark(SelectedBudget)?.WithoutWidow();
    }

    private void OnValidateExpeditionClick(object? sender, RoutedEventArgs e)
    {
        if (selectedExpedition is not { } offer || CoachTeam is not { } team)
        {
            return;
        }

        // If the engine declines, the coach is told about the budget and can choose again on the
        // same screen.
        if (!Engine.StartExpedition(team, offer, SelectedBudget))
        {
            ToastWithTranslation("expeditions_budget_error");
            return;
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        ToastWithTranslation("expeditions_start_success");
        SendEvent("EVENT_EXPEDITION_START");
        Finish(true);
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
