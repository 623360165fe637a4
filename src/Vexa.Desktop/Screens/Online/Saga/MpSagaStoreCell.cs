/*
 * Builds the panel of one shop item, all of it in the constructor. Price, balance and owned count
 * are read at that moment and not followed afterwards, so whoever shows the cell has to create a
 * new one after a purchase. A click only raises Bought; the cell spends nothing itself.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Something in the shop of the road trip: what it does, how many the player has, and its price on the button.</summary>
public sealed class MpSagaStoreCell : Border
{
    public MpSagaStoreCell(InventoryItemDefinition item, string priceCurrency)
    {
        Classes.AddRange(["panel", "over-arena"]);
        Padding = new Thickness(20);
        TranslationService words = TranslationService.Instance;
        int price = (int)item.GetPriceByCurrency(priceCurrency);
        // Name may be a translation key or finished text, and the flag tells which. Description is
        // always looked up as a key.
        string name = item.IsNameResKey ? words.GetString(item.Name) : item.Name;
        // A balance equal to the price is enough: at a price of 30, the button is enabled with 30
        // tokens and disabled with 29.
        Button buy = new()
        {
            Name = "Buy" + item.Id,
            Classes = { "primary" },
            Content = Figures.Grouped(price),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            IsEnabled = EconomicsEngine.GetInstance().GetCurrencyAmount(priceCurrency) >= price,
        };
        Look.SetIcon(buy, MaterialIconKind.TicketConfirmationOutline);
        Avalonia.Automation.AutomationProperties.SetName(buy, $"{name}, {Figures.Grouped(price)}");
        buy.Click += (_, _) => Bought?.Invoke();
        // The button comes before the texts in Children because a DockPanel gives its last child
        // the space that is left.
        DockPanel.SetDock(buy, Dock.Bottom);
        Child = new DockPanel
        {
            VerticalSpacing = 16,
            Children =
            {
                buy,
                new StackPanel
                {
                    Spacing = 8,
                    Children =
                    {
                        new SceneView { Scene = item.Icon, Height = 110, Margin = new Thickness(0, 0, 0, 8) },
                        new TextBlock { Classes = { "panel-title" }, Text = name, TextWrapping = TextWrapping.Wrap },
                        new TextBlock { Classes = { "body", "small", "second" }, Text = words.GetString(item.Description), TextWrapping = TextWrapping.Wrap, MinHeight = 56 },
                        new TextBlock { Classes = { "caption" }, Text = words.GetString("saga_item_owned", EconomicsEngine.GetInstance().GetItemsCount(item.Id)) },
                    },
                },
            },
        };
    }

    public event Action? Bought;

    protected override Type StyleKeyOverride => typeof(Border);
}
