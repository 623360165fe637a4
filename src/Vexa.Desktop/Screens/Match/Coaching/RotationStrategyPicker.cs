namespace Vexa.Desktop.Screens.Match;

/// <summary>The ways to rest players in one quarter. Whoever opened the picker closes it.</summary>
public sealed class RotationStrategyPicker : CoachingPicker
{
    private IStrategyPickerListener? listener;
    private int quarter;

    /// <param name="quarterIndex">0 to 3.</param>
    public void Show(IStrategyPickerListener strategyListener, int quarterIndex, int currentStrategy)
    {
        (listener, quarter) = (strategyListener, quarterIndex);
        Title = GetStringArray("rotation_strategies_quarters")[quarterIndex];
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
