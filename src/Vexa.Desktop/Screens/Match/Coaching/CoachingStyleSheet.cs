namespace Vexa.Desktop.Screens.Match;

/// <summary>The sheet in which the coach settles his team's strategies.</summary>
public sealed class CoachingStyleSheet : GameBottomSheet
{
    private readonly GamePlanView plan = new();

    public CoachingStyleSheet()
    {
        Title = GetString("live_team_strategy");
        Content = plan;
        plan.StrategyChanged += () => StrategyChanged?.Invoke();
    }

    public event Action? StrategyChanged;

    /// <summary>Set before the sheet is shown.</summary>
    public BasketballTeam? CoachTeam
    {
        get => plan.CoachTeam;
        set => plan.CoachTeam = value;
    }

    public bool ShouldSave
    {
        get => plan.ShouldSave;
        set => plan.ShouldSave = value;
    }

    /// <summary>Harder ones aren't offered; all of them are when none is given.</summary>
    public BasketballGameStrategy.DifficultyLevel HardestStrategy
    {
        init => (plan.StrategyPicker.IsFilteringWithDifficulty, plan.StrategyPicker.CurrentDifficultyFilterLevel) = (true, value);
    }

    public override void Show()
    {
        plan.UpdateUi();
        base.Show();
    }

    public override void Hide(bool animate)
    {
        plan.StrategyPicker.Hide();
        base.Hide(animate);
    }
}
