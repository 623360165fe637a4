/*
 * Lets the player pick one of the price levels for one kind of goods, and passes each change on to
 * whoever listens. The position in the list and the number of the StadiumPrice are the same thing,
 * so the texts must stand in the order of the enum.
 */
using Avalonia;
using Avalonia.Automation;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>One price of the arena: low, regular or high.</summary>
public sealed partial class StadiumPriceRangeCell : GameControl
{
    public StadiumPriceRangeCell()
    {
        InitializeComponent();
        PriceLevels.ItemsSource = GetStringArray("stadium_price_levels");
        PriceLevels.SelectionChanged += (_, _) => SelectionChanged?.Invoke();
    }

    public event Action? SelectionChanged;

    public string? Title
    {
        get => TitleLabel.Text;
        set
        {
            TitleLabel.Text = value;
            AutomationProperties.SetName(PriceLevels, value);
        }
    }

    public Stadium.StadiumPrice Selection
    {
        // SelectedIndex is -1 while nothing is picked, which would be no valid price; it is read
        // as 0, the first level.
        get => (Stadium.StadiumPrice)Math.Max(0, PriceLevels.SelectedIndex);
        set => PriceLevels.SelectedIndex = (int)value;
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == Look.IconProperty)
        {
            PriceImage.Kind = Look.GetIcon(this);
        }
    }
}
