/*
 * Draws one product of the shop as a button, with its things standing above a board and a caption
 * below. The constructor puts things and caption into one PlanPanel but gives them no place;
 * StandOn does that, and has to be called once the shelf is known. The price tag stays hidden
 * until SetPrice is called, which suits a cell that costs nothing.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.Shop;

/// <summary>A place on a shelf: what stands there, and below the board its name, its price and what it brings.</summary>
public sealed class ProductCell : Button
{
    public static readonly Size UpperPlace = new(235, 370);
    public static readonly Size LowerPlace = new(235, 274);

    /// <summary>
    /// The height below the things, board included. An upper place leaves 370 - 98 = 272 for
    /// things, a lower one 274 - 98 = 176.
    /// </summary>
    private const double BoardAndCaption = 98;
    private const double Board = 32;

    /// <summary>
    /// Kept because StandOn arranges them anew for the size of the shelf.
    /// </summary>
    private readonly IReadOnlyList<Control> things;
    private readonly PlanPanel plan = new();
    private readonly NameText label = new() { FontWeight = Avalonia.Media.FontWeight.Bold };
    private readonly NameText contents = new()
    {
        Classes = { "small" },
        LineHeight = 16,
        ClipToBounds = false,
        MaxLines = 2,
        TextWrapping = Avalonia.Media.TextWrapping.Wrap,
        TextTrimming = Avalonia.Media.TextTrimming.WordEllipsis,
        TextAlignment = Avalonia.Media.TextAlignment.Center,
        Opacity = 0.8,
    };
    private readonly Border price = new() { Classes = { "price" }, IsVisible = false, VerticalAlignment = VerticalAlignment.Center };
    private readonly Panel caption;

    public ProductCell(IReadOnlyList<Control> things)
    {
        this.things = things;
        Classes.Add("product");
        DockPanel line = new() { HorizontalAlignment = HorizontalAlignment.Center, HorizontalSpacing = 8 };
        DockPanel.SetDock(price, Dock.Right);
        // The price comes first and docks to the right; the label is last and fills the rest.
        line.Children.AddRange([price, label]);
        caption = new StackPanel { Children = { line, contents } };
        plan.Children.AddRange([.. things, caption]);
        Content = plan;
    }

    public string? Label
    {
        get => label.Text;
        set => label.Text = value;
    }

    public string? Contents
    {
        get => contents.Text;
        set => contents.Text = value;
    }

    /// <summary>
    /// Without this the styles for Button wouldn't be found for the derived type.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>The tag is pale while the coach can't pay.</summary>
    public void SetPrice(int credits, int owned)
    {
        price.IsVisible = true;
        // Credits that match the price exactly are enough, as in ProductPopup.
        price.Classes.Set("dear", credits > owned);
        price.Child = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 4,
            Children =
            {
                new Icon { Kind = MaterialIconKind.TicketConfirmationOutline, Size = 14, VerticalAlignment = VerticalAlignment.Center },
                new TextBlock { Text = Figures.Whole(credits), FontWeight = Avalonia.Media.FontWeight.ExtraBold, Classes = { "small" } },
            },
        };
    }

    /// <summary>On the upper shelf things are larger.</summary>
    public void StandOn(bool upperShelf)
    {
        plan.Plan = upperShelf ? UpperPlace : LowerPlace;
        double shelf = plan.Plan.Height - BoardAndCaption;
        ShopThings.Arrange(things, new Size(plan.Plan.Width, shelf));
        // The caption starts below the board and keeps 6 free at either side. On the upper shelf
        // that is 272 + 32 = 304 from the top, with 98 - 32 = 66 in height.
        PlanPanel.SetPlace(caption, new Rect(6, shelf + Board, plan.Plan.Width - 12, BoardAndCaption - Board));
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        // The name for screen readers is put together when the cell gets a parent, because Label
        // and Contents are set only after the constructor. Set both before adding the cell to a
        // panel.
        if (change.Property == ParentProperty)
        {
            AutomationProperties.SetName(this, $"{Label}, {Contents}");
        }
    }
}
