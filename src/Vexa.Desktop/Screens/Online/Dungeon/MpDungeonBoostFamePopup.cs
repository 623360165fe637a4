/*
 * Offers the week's fame bonuses for coins, each as a button with a candle as tall as its bonus.
 * The constructor builds everything from the week's offers and the coins at hand. A click answers
 * with the offer, which the caller gets from Show; the popup itself takes no coins. The shop
 * button answers null and then raises ShopAsked, so the caller can lead on to buying coins.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Makes the candle longer, for coins.</summary>
public sealed class MpDungeonBoostFamePopup : QuestionPopup<DungeonFameOffer?>
{
    /// <summary>
    /// The height of the candle with the greatest bonus; the others are measured against it.
    /// </summary>
    private const double Tallest = 90;

    public MpDungeonBoostFamePopup(DungeonMetadatas week, int coins)
        : base(null)
    {
        Title = GetString("mp_dungeon_wax_title");
        UniformGrid offers = new() { Rows = 1, ColumnSpacing = 10 };
        // Needs at least one offer, since Max throws on an empty list of numbers. It should also
        // be above zero, as the heights are divided by it.
        int most = week.ListFameOffers.Max(offer => offer.FameBonus);
        foreach (DungeonFameOffer offer in week.ListFameOffers)
        {
            // An offer that costs exactly the coins at hand can still be taken; a dearer one is
            // shown but disabled.
            Button button = new()
            {
                Name = "Wax" + offer.FameBonus,
                IsEnabled = coins >= offer.Price,
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Center,
                Padding = new Thickness(8, 12),
                Content = new StackPanel
                {
                    Spacing = 4,
                    Children =
                    {
                        new Panel
                        {
                            // All places have the same height and the candles stand at the bottom,
                            // so that they can be compared and the texts below stay in line.
                            Height = Tallest,
                            Children =
                            {
                                new Border
                                {
                                    // With bonuses of 10 and 30 the candles are 90 * 10 / 30 = 30
                                    // and 90 high. Tallest is a double and comes first, so no
                                    // fraction is lost to whole-number division.
                                    Width = 26,
                                    Height = Tallest * offer.FameBonus / most,
                                    Background = new Avalonia.Media.SolidColorBrush(Tones.Paper),
                                    // Wax is as light as the panel by day.
                                    BorderThickness = new Thickness(2),
                                    [!Border.BorderBrushProperty] = new DynamicResourceExtension("t3"),
                                    CornerRadius = new CornerRadius(4),
                                    VerticalAlignment = VerticalAlignment.Bottom,
                                },
                            },
                        },
                        new TextBlock { Classes = { "figure" }, Text = Figures.Signed(offer.FameBonus), HorizontalAlignment = HorizontalAlignment.Center },
                        new TextBlock { Classes = { "body", "small" }, Text = GetString(offer.Description), HorizontalAlignment = HorizontalAlignment.Center },
                        new TextBlock { Classes = { "caption" }, Text = GetString("mp_dungeon_found_coins", Figures.Grouped(offer.Price)), HorizontalAlignment = HorizontalAlignment.Center },
                    },
                },
            };
            // The button's content is a panel and not a text, so a screen reader needs the
            // description, bonus and price put into one name.
            Avalonia.Automation.AutomationProperties.SetName(button, $"{GetString(offer.Description)}, {Figures.Signed(offer.FameBonus)}, {GetString("mp_dungeon_found_coins", Figures.Grouped(offer.Price))}");
            button.Click += (_, _) => Answer(offer);
            offers.Children.Add(button);
        }

        Content = new StackPanel
        {
            Spacing = 14,
            Children =
            {
                new TextBlock { Classes = { "body", "second" }, Text = GetString("mp_dungeon_wax_hint", Figures.Grouped(coins)) },
                offers,
                new TextBlock { Classes = { "body", "small", "second" }, Text = GetString(week.IapFameOfferText) },
            },
        };
        // The question is answered first, so that whoever awaits it has his null before a handler
        // of ShopAsked moves on to the shop.
        AddButton(GetString("nav_shop"), () =>
        {
            Answer(null);
            ShopAsked?.Invoke();
        });
        AddButton(GetString("cancel"));
    }

    /// <summary>The player wants to buy coins.</summary>
    public event Action? ShopAsked;

    /// <summary>
    /// Null means that no offer was taken. It doesn't tell why, so a caller who cares about the way
    /// to the shop must listen to ShopAsked before calling this.
    /// </summary>
    public new Task<DungeonFameOffer?> Show() => Ask();
}
