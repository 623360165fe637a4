/*
 * Shows the arena's money beside a cash register, as a plate that a screen fills by calling Show.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>What the arena can spend.</summary>
public sealed class TillPlate : Border
{
    private readonly TextBlock amount = new() { FontWeight = Avalonia.Media.FontWeight.Bold };

    public TillPlate()
    {
        Classes.Add("plate");
        Child = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            VerticalAlignment = VerticalAlignment.Center,
            Children = { new Icon { Kind = MaterialIconKind.CashRegister, Size = 18 }, amount },
        };
        ToolTip.SetTip(this, TranslationService.Instance.GetString("market_till"));
    }

    /// <summary>
    /// Makes styles for Border apply to this derived type.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Border);

    /// <summary>
    /// Copies the amount once and doesn't follow the arena, so it must be called again after money
    /// is spent.
    /// </summary>
    public void Show(Stadium stadium) => amount.Text = Figures.Till(stadium.Money);
}
