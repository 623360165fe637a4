using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Jam;

/// <summary>A thing on the shelves of the back room, with its price.</summary>
public sealed partial class JamActivityCell : UserControl
{
    private const double Faded = 0.45;

    public JamActivityCell()
    {
        InitializeComponent();
        CellButton.Click += (_, _) => Clicked?.Invoke();
    }

    public event Action? Clicked;

    /// <summary>The drawing of the thing.</summary>
    public string? Scene { set => Thing.Scene = value; }

    public void SetActivity(string title, string hint, int price)
    {
        ActivityTitle.Text = title;
        ActivityText.Text = hint.WithoutWidow();
        ActivityPrice.Text = Figures.Grouped(price);
        AutomationProperties.SetName(CellButton, $"{title}, {ActivityPrice.Text}");
    }

    /// <summary>What is too dear has a pale tag; what can't be done now stands in the dark.</summary>
    public void SetState(bool canPay, bool isPossible)
    {
        PriceTag.Classes.Set("dear", !canPay);
        Thing.Opacity = isPossible ? 1 : Faded;
    }
}
