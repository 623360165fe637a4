using System.Globalization;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Match;

/// <summary>One strategy to choose, with what it does.</summary>
public sealed partial class StrategyCell : Button
{
    private const string MainBonusToken = "PRIMARY";
    private const string SecondaryBonusToken = "SECONDARY";

    public StrategyCell() => InitializeComponent();

    protected override Type StyleKeyOverride => typeof(Button);

    public void SetStrategy(BasketballGameStrategy strategy) => SetTexts(strategy.GetName(), Describe(strategy));

    public void SetTexts(string title, string text) => (StrategyTitle.Text, StrategyDescription.Text) = (title, text);

    public void SetSelected(bool isSelected) => SelectedMark.IsVisible = isSelected;

    private static string Describe(BasketballGameStrategy strategy) => strategy.GetDescription()
        .Replace(MainBonusToken, strategy.MainBonus.ToString(CultureInfo.CurrentCulture), StringComparison.Ordinal)
        .Replace(SecondaryBonusToken, strategy.SecondaryBonus.ToString(CultureInfo.CurrentCulture), StringComparison.Ordinal);
}
