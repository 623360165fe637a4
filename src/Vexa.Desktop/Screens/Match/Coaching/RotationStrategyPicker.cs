/*
 * Offers the rotation strategies as a list of cells, for one quarter or for all. Show remembers
 * the listener and the quarter, rebuilds the cells and opens the popup. A click passes that
 * quarter and the cell's index to the listener and leaves the popup open.
 */
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The ways to rest players in one quarter. Whoever opened the picker closes it.</summary>
public sealed class RotationStrategyPicker : GamePopup
{
    /// <summary>
    /// Lies outside the indexes of real quarters, so check for it before using a quarter as an
    /// index.
    /// </summary>
    public const int AllQuarters = -1;

    private const double Wide = 560;
    private const double MostHeight = 480;

    private readonly StackPanel content = new();
    private IStrategyPickerListener? listener;
    private int quarter;

    public RotationStrategyPicker()
    {
        DialogWidth = Wide;
        XYFocus.SetNavigationModes(content, XYFocusNavigationModes.Keyboard);
        Content = new ScrollViewer { Content = content, MaxHeight = MostHeight };
        AddButton(GetString("close"));
    }

    /// <param name="strategyListener">Is told what the coach has picked.</param>
    /// <param name="quarterIndex">0 to 3, or <see cref="AllQuarters"/>.</param>
    /// <param name="currentStrategy">What holds now.</param>
    public void Show(IStrategyPickerListener strategyListener, int quarterIndex, int currentStrategy)
    {
        (listener, quarter) = (strategyListener, quarterIndex);
        Title = quarterIndex == AllQuarters ? GetString("rotation_strategies_all") : GetStringArray("rotation_strategies_quarters")[quarterIndex];
        string[] titles = GetStringArray("rotation_strategies_titles");
        string[] descriptions = GetStringArray("rotation_strategies_descriptions");
        // The same picker is opened again and again, so the former cells have to go first.
        content.Children.Clear();
        for (int i = 0; i < titles.Length; i++)
        {
            // A for loop has one i for all its rounds. Without this copy every click would report
            // titles.Length.
            int index = i;
            StrategyCell cell = new();
            cell.Show(titles[i], descriptions[i], i == currentStrategy);
            cell.Click += (_, _) => SelectStrategy(index);
            content.Children.Add(cell);
        }

        Show();
    }

    public void SelectStrategy(int strategyIndex) => listener?.OnRotationStrategySelected(quarter, strategyIndex);
}
