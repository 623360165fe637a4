namespace Vexa.Desktop.Screens.Match;

/// <summary>The ways to rest players in one quarter. Whoever opened the picker closes it.</summary>
public sealed class RotationStrategyPicker : CoachingPicker
{
    public const int AllQuarters = -1;

    private IStrategyPickerListener? listener;
    private int quarter;

    /// <param name="strategyListener">Is told what the coach has picked.</param>
    /// <param name="quarterIndex">0 to 3, or <see cref="AllQuarters"/>.</param>
    /// <param name="currentStrategy">What holds now.</param>
    public void Show(IStrategyPickerListener strategyListener, int quarterIndex, int currentStrategy)
    {
        (listener, quarter) = (strategyListener, quarterIndex);
        Title = quarterIndex == AllQuarters ? GetString("rotation_strategies_all") : GetStringArray("rotation_strategies_quarters")[quarterIndex];
        string[] titles = GetStringArray("rotation_strategies_titles");
        string[] descriptions = GetStringArray("rotation_strategies_descriptions");
        Clear();
        for (int i = 0; i < titles.Length; i++)
        {
            int index = i;
            StrategyCell cell = new();
            cell.SetTexts(titles[i], descriptions[i]);
            Add(cell, i == currentStrategy, () => SelectStrategy(index));
        }

        Show();
    }

    public void SelectStrategy(int strategyIndex) => listener?.OnRotationStrategySelected(quarter, strategyIndex);
}
