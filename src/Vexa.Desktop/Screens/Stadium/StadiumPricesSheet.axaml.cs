using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Sets what tickets, food and fan shops cost, and says at once whether that draws people.</summary>
public sealed partial class StadiumPricesSheet : GameBottomSheet
{
    private Stadium? stadium;

    public StadiumPricesSheet()
    {
        InitializeComponent();
        foreach (StadiumPriceRangeCell cell in new[] { TicketPriceCell, FoodPriceCell, ShoppingPriceCell })
        {
            cell.SelectionChanged += ShowEffect;
        }
    }

    public event Action? Changed;

    public void Show(Stadium arena)
    {
        stadium = arena;
        (TicketPriceCell.Selection, FoodPriceCell.Selection, ShoppingPriceCell.Selection) = (arena.TicketsPrice, arena.FoodPrice, arena.ShoppingPrice);
        ShowEffect();
        Show();
    }

    private void ShowEffect()
    {
        bool areCheap = Stadium.AreCheap(TicketPriceCell.Selection, FoodPriceCell.Selection, ShoppingPriceCell.Selection);
        Outlook.Text = GetString(areCheap ? "stadium_prices_cheap" : "stadium_prices_regular");
        Outlook.Classes.Set("good", areCheap);
        Outlook.Classes.Set("quiet", !areCheap);
    }

    private void OnValidatePricesClick(object? sender, RoutedEventArgs e)
    {
        if (stadium is { } arena)
        {
            (arena.TicketsPrice, arena.FoodPrice, arena.ShoppingPrice) = (TicketPriceCell.Selection, FoodPriceCell.Selection, ShoppingPriceCell.Selection);
            StadiumBaseScreen.SaveListStadiums();
            Changed?.Invoke();
        }

        Hide(true);
    }
}
