/*
 * Lists the game strategies for offence or defence, leaving out those above a difficulty limit if
 * that filter is on, and hands the chosen one to a listener. Show stores the listener and the main
 * or secondary slot, then rebuilds the cells; a click returns through SelectStrategy, which passes
 * the slot along with the strategy.
 */
using static Vexa.Game.Basketball.BasketballGameStrategy;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The strategies of one side, to pick one of them. Whoever opened the picker closes it.</summary>
public sealed class StableStrategyPicker : CoachingPicker
{
    private IStrategyPickerListener? listener;
    private bool isMainStrategy;

    /// <summary>Harder strategies than <see cref="CurrentDifficultyFilterLevel"/> aren't offered.</summary>
    public bool IsFilteringWithDifficulty { get; set; }

    public DifficultyLevel CurrentDifficultyFilterLevel { get; set; } = DifficultyLevel.HARD;

    public void Show(IStrategyPickerListener strategyListener, bool isOffense, bool isMain, int currentStrategy)
    {
        (listener, isMainStrategy) = (strategyListener, isMain);
        Title = GetString(isMain ? "main_strategy" : "secondary_strategy");
        Clear();
        foreach (BasketballGameStrategy strategy in BasketballDataContainer.Instance.GameStrategies.ListStrategies)
        {
            // The filter is read while the list is built, so set it before Show; a later change
            // waits for the next Show.
            if (strategy.IsOffense == isOffense && (!IsFilteringWithDifficulty || strategy.Difficulty <= CurrentDifficultyFilterLevel))
            {
                StrategyCell cell = new();
                cell.SetStrategy(strategy);
                Add(cell, strategy.Id == currentStrategy, () => SelectStrategy(strategy));
            }
        }

        Show();
    }

    public void SelectStrategy(BasketballGameStrategy strategy) => listener?.OnStrategySelected(isMainStrategy, strategy);
}
