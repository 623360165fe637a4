/*
 * Shows a team's main and second strategy for offense and defense and lets each be changed. A
 * click opens the shared StrategyPicker with this view as its listener, and OnStrategySelected
 * takes the answer, enters it in the game plan and refreshes the rows. Without a team, clicks and
 * updates do nothing.
 */
namespace Vexa.Desktop.Screens.Match;

/// <summary>A team's two strategies for each side of the ball; a click opens the picker.</summary>
public sealed partial class GamePlanView : GameControl, IStrategyPickerListener
{
    private BasketballTeam? coachTeam;

    public GamePlanView()
    {
        InitializeComponent();
        // The first argument is the side, true for offense; the second is true for the main
        // strategy.
        MainOffensiveStrategy.Click += (_, _) => OpenStrategyPicker(true, true);
        SecondaryOffensiveStrategy.Click += (_, _) => OpenStrategyPicker(true, false);
        MainDefenseStrategy.Click += (_, _) => OpenStrategyPicker(false, true);
        SecondaryDefenseStrategy.Click += (_, _) => OpenStrategyPicker(false, false);
    }

    /// <summary>
    /// Raised when the plan and the rows already hold the new choice, but before the season is
    /// saved.
    /// </summary>
    public event Action? StrategyChanged;

    public StableStrategyPicker StrategyPicker { get; } = new();

    /// <summary>Whether a choice is stored at once.</summary>
    public bool ShouldSave { get; set; } = true;

    public BasketballTeam? CoachTeam
    {
        get => coachTeam;
        set
        {
            // Assigning the same team again still refreshes the rows.
            coachTeam = value;
            UpdateUi();
        }
    }

    /// <summary>The match that is being played, whose players the picker shows.</summary>
    public BasketballGame? Match { get; set; }

    public void UpdateUi()
    {
        if (coachTeam is { } team)
        {
            MainOffensiveStrategy.ChoiceText = GamePlan.GetStrategy(team, true, true)?.GetName();
            SecondaryOffensiveStrategy.ChoiceText = GamePlan.GetStrategy(team, true, false)?.GetName();
            MainDefenseStrategy.ChoiceText = GamePlan.GetStrategy(team, false, true)?.GetName();
            SecondaryDefenseStrategy.ChoiceText = GamePlan.GetStrategy(team, false, false)?.GetName();
        }
    }

    public void OpenStrategyPicker(bool isOffense, bool isMainStrategy)
    {
        // Team and match are handed over at each opening, before Show, because the picker reads
        // them while it builds its cards.
        if (coachTeam is { } team)
        {
            (StrategyPicker.Team, StrategyPicker.Match) = (team, Match);
            StrategyPicker.Show(this, isOffense, isMainStrategy, GamePlan.GetStrategyId(team, isOffense, isMainStrategy));
        }
    }

    public void OnStrategySelected(bool isMainStrategy, BasketballGameStrategy strategy)
    {
        if (coachTeam is not { } team)
        {
            return;
        }

        // The side isn't passed on its own: the strategy carries it in IsOffense.
        GamePlan.Choose(team, strategy, isMainStrategy);
        StrategyPicker.Hide();
        UpdateUi();
        StrategyChanged?.Invoke();
        if (ShouldSave)
        {
            BasketballDataContainer.Instance.SaveSeason(false);
        }
    }

    /// <summary>
    /// Required by the interface; the strategy picker doesn't call it.
    /// </summary>
    public void OnRotationStrategySelected(int quarter, int strategyIndex)
    {
    }
}
