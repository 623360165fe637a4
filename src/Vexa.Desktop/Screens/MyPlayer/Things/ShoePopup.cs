/*
 * Fills the popup with the shoe's words beside its picture, then adds a button to leave and one
 * for each way to pay. PaymentPopup turns a click on a way into the answer.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A pair taken from the shelf: what it does, and the question how to pay for it.</summary>
public sealed class ShoePopup : PaymentPopup
{
    private const double ShoeWidth = 230;

    public ShoePopup(MyPlayerItem shoe, bool hasDeal, MyFranchisePlayer player)
    {
        Title = shoe.Name;
        StackPanel words = new()
        {
            Spacing = 12,
            Children =
            {
                new TextBlock { Text = shoe.Description, Classes = { "body", "second" } },
                new TextBlock { Text = $"{MyPlayerShoeCell.GetRarityName(shoe)}\n{shoe.GetEffectsLabel(this)}", Classes = { "body", "strong" }, TextWrapping = Avalonia.Media.TextWrapping.Wrap },
            },
        };
        Content = PictureGround.Beside(words, new ShoeView { Shoe = shoe, Width = ShoeWidth });
        AddButton(GetString("my_player_items_leave"));
        // Reversed, so shoe coins come before franchise points; the refusal is only asked for when
        // the price can't be paid.
        AddWays(Price.ListFor(shoe, hasDeal, player).Reverse(), purse => GetString(purse == Purse.ShoeCoins ? "my_player_items_buy_error_money_shoe_currency" : "my_player_items_buy_error_money"));
    }
}
