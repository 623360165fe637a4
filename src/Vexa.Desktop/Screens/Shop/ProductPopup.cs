/*
 * Lays out one product with its picture, description, contents and a line about the coach's
 * credits, and lets him confirm the purchase. Everything is settled in the constructor from the
 * credits passed in; the popup itself buys nothing, and its caller acts on the answer of Show.
 */
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Screens.Shop;

/// <summary>A product taken from the shelf: what it brings, what it costs, and the one question whether to buy it.</summary>
public sealed class ProductPopup : ConfirmPopup
{
    private static readonly Avalonia.Size Picture = new(200, 200);

    public ProductPopup(IapCatalogItem product, BasketballTeam team, IReadOnlyList<BasketballPlayer> queue, int credits)
    {
        Title = product.Name;
        DialogWidth = 560;
        IReadOnlyList<Control> things = ShopThings.Create(product, team, queue);
        // The things are arranged for the same 200 by 200 that the panel below gets as its plan;
        // the two must agree.
        ShopThings.Arrange(things, Picture);
        PlanPanel shelf = new() { Plan = Picture, Width = Picture.Width, Height = Picture.Height };
        shelf.Children.AddRange(things);

        // The same test picks the text, the name of the first button and whether there is a second
        // one.
        bool isAffordable = credits >= product.Price;
        StackPanel words = new() { Spacing = 14 };
        words.Children.Add(new TextBlock { Text = Store.Describe(product, team), Classes = { "body", "second" } });
        words.Children.AddRange(ShopTexts.ListContents(product, queue).Select(text => new IconLine(MaterialIconKind.Check, text)));
        words.Children.Add(new TextBlock
        {
            Classes = { "body", "quiet" },
            Text = isAffordable
                ? GetString("shop_affordable", ShopTexts.CountCredits(credits))
                : GetString("shop_too_dear", ShopTexts.CountCredits(product.Price), ShopTexts.CountCredits(credits), ShopTexts.DescribePay()),
        });
        Content = PictureGround.Beside(words, shelf);
        AddButton(GetString(isAffordable ? "shop_keep" : "close"));
        // When the credits fall short there is only the button to close, so this popup offers no
        // way to confirm.
        if (isAffordable)
        {
            AddButton(GetString("shop_buy", ShopTexts.CountCredits(product.Price)), OnConfirmClick, isMain: true);
        }
    }
}
