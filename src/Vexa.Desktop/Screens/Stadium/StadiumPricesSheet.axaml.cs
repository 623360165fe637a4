/*
 * Edits the three prices of an arena on a copy that lives in the cells. Show loads the prices into
 * them, each new selection makes ShowEffect judge the combination again, and the arena is changed
 * and saved when the player confirms. Closing the sheet in another way leaves the old prices as
 * they were.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Sets what tickets, food and fan shops cost, and says at once whether that draws people or fills the till.</summary>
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
        // The cells raise their event only for a selection that differs from the one before, so
        // the outlook of an arena with the same prices has to be asked for here.
        ShowEffect();
        Show();
    }

    private void ShowEffect()
    {
        bool areCheap = Stadium.AreCheap(TicketPriceCell.Selection, FoodPriceCell.Selection, ShoppingPriceCell.Selection);
        int surcharge = Stadium.GetSurcharge(TicketPriceCell.Selection, FoodPriceCell.Selection, ShoppingPriceCell.Selection);
        Outlook.Text = areCheap ? GetString("stadium_prices_cheap")
            : surcharge > 0 ? GetString("stadium_prices_high", surcharge)
            : GetString("stadium_prices_regular");
        Outlook.Classes.Set("good", areCheap || surcharge > 0);
        Outlook.Classes.Set("quiet", !areCheap && surcharge == 0);
    }

    private void OnValidatePricesClick(object? sender, RoutedEventArgs e)
    {
        if (stadium is { } arena)
        {
            (arena.TicketsPrice, arena.FoodPrice, arena.ShoppingPrice) = (TicketPriceCell.Selection, FoodPriceCell.Selection, ShoppingPriceCell.Selection);
            StadiumBaseScreen.SaveListStadiums();
            // The listeners read the arena, so they are told after the new prices are in it.
            Changed?.Invoke();
        }

        Hide(true);
    }
}
