/*
 * Draws one pack of the city shop: picture, name, an offer note, the contents and a button with
 * the price in gems. The constructor first merges the catalog item with the studio's current
 * version, and nearly all it shows comes from the result. The cell neither checks the balance nor
 * buys; a click raises Bought and the screen does the rest.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Currency = Vexa.Desktop.Screens.Online.MpCityCurrencyView.CurrencyType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A pack of the city shop: what is in it, and its price on the button.</summary>
public sealed class MpCityShopCell : Border
{
    /// <param name="item">As the catalog has it.</param>
    /// <param name="now">As the studio sells it this week, if that differs.</param>
    public MpCityShopCell(MpCityShopItem item, MpCityStoreItem? now)
    {
        // From here on pack holds what is really sold. The catalog item is still needed for the
        // offer note, which names its price and stays empty when now is null.
        MpCityShopItem pack = item.Sell(now);
        Classes.AddRange(["panel", "over-arena"]);
        Padding = new Thickness(18);
        TranslationService words = TranslationService.Instance;
        string name = words.GetString(pack.Name);
        Button buy = new() { Name = "Buy" + pack.Id, Classes = { "primary" }, Content = Figures.Grouped(pack.PriceHardCurrency), HorizontalAlignment = HorizontalAlignment.Stretch };
        Look.SetIcon(buy, MpCityCurrencyView.GetIcon(Currency.Hard));
        // The visible content is only a number, so assistive tools get the pack's name along with
        // the price.
        AutomationProperties.SetName(buy, $"{name}, {Figures.Grouped(pack.PriceHardCurrency)}");
        buy.Click += (_, _) => Bought?.Invoke();
        // The button is also the first child of the DockPanel below, which lets the rest fill the
        // space above it.
        DockPanel.SetDock(buy, Dock.Bottom);
        StackPanel contents = new() { Spacing = 4 };
        // Only what the pack contains gets a row: 500 coins with no training and no gems make a
        // single one.
        foreach ((Currency currency, int amount) in new[] { (Currency.Soft, pack.SoftCurrencyBonus), (Currency.TrainingPoints, pack.TpCurrencyBonus), (Currency.Hard, pack.HardCurrencyBonus) })
        {
            if (amount > 0)
            {
                contents.Children.Add(CreateAmount(currency, amount));
            }
        }

        Child = new DockPanel
        {
            VerticalSpacing = 14,
            Children =
            {
                buy,
                new StackPanel
                {
                    Spacing = 8,
                    Children =
                    {
                        new SceneView { Scene = pack.Icon, Height = 96 },
                        new TextBlock { Classes = { "panel-title" }, Text = name, TextTrimming = Avalonia.Media.TextTrimming.CharacterEllipsis },
                        new TextBlock { Classes = { "caption", "good" }, Text = now is null ? "" : words.GetString("city_shop_offer", Figures.Grouped(item.PriceHardCurrency)) },
                        contents,
                    },
                },
            },
        };
    }

    /// <summary>
    /// Carries no pack, so the subscriber must remember which one the cell was made for.
    /// </summary>
    public event Action? Bought;

    /// <summary>
    /// Avalonia matches styles by this key. Without it the cell would count as its own type, and
    /// styles written for Border with these classes would not reach it.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Border);

    private static StackPanel CreateAmount(Currency currency, int amount) => new()
    {
        Orientation = Orientation.Horizontal,
        Spacing = 8,
        Children =
        {
            new Icon { Kind = MpCityCurrencyView.GetIcon(currency), Size = 18, VerticalAlignment = VerticalAlignment.Center, [!Icon.ForegroundProperty] = new DynamicResourceExtension("text") },
            new TextBlock { Classes = { "body", "strong" }, Text = Figures.Grouped(amount) },
            new TextBlock { Classes = { "body", "second" }, Text = MpCityCurrencyView.GetWord(currency) },
        },
    };
}
