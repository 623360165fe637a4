/*
 * Shows one balance of a city club as an icon, a figure and a word. Setting Currency builds the
 * controls, and UpdateUi later changes only the figure, so a screen can refresh balances without
 * building anew. Gems are wrapped in a button that opens the shop unless LeadsToShop is off. The
 * static GetIcon and GetWord give the same icons and words to popups and shop cells.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>One of the things that a city club counts. Gems lead to their shop.</summary>
public sealed class MpCityCurrencyView : Panel
{
    /// <summary>
    /// Kept as a field because UpdateUi writes to it after Build has placed it in the row.
    /// </summary>
    private readonly TextBlock figure = new() { Classes = { "panel-title" }, FontSize = 20 };
    private CurrencyType currency;

    /// <summary>
    /// The numbers matter outside this enum: the player screen sends TrainingPoints to the studio
    /// as 2 when it pays for a lesson.
    /// </summary>
    public enum CurrencyType
    {
        Soft = 0,
        Hard = 1,
        TrainingPoints = 2,
        Energy = 3,
        TowerEnergy = 4,
    }

    public CurrencyType Currency
    {
        get => currency;
        // Build reads LeadsToShop and HasIconBeside, and neither of them rebuilds when it changes.
        // Both must therefore be set before Currency, in markup too.
        set
        {
            currency = value;
            Build();
        }
    }

    /// <summary>Gems can't lead to the shop where one stands in it.</summary>
    public bool LeadsToShop { get; set; } = true;

    /// <summary>Where height is scarce, the icon stands beside the figure instead of above it.</summary>
    public bool HasIconBeside { get; set; }

    public static string GetWord(CurrencyType currency) => TranslationService.Instance.GetString(currency switch
    {
        CurrencyType.Soft => "city_currency_soft",
        CurrencyType.Hard => "city_currency_hard",
        CurrencyType.TrainingPoints => "city_currency_training",
        CurrencyType.Energy => "city_league_game",
        _ => "city_climb",
    });

    /// <summary>
    /// Both kinds of energy fall to the last case and share one icon; only their words tell them
    /// apart.
    /// </summary>
    public static MaterialIconKind GetIcon(CurrencyType currency) => currency switch
    {
        CurrencyType.Soft => MaterialIconKind.CircleMultipleOutline,
        CurrencyType.Hard => MaterialIconKind.DiamondStone,
        CurrencyType.TrainingPoints => MaterialIconKind.Dumbbell,
        _ => MaterialIconKind.Flash,
    };

    public void UpdateUi(MpCityTeam cityTeam) => figure.Text = Currency switch
    {
        CurrencyType.Soft => Figures.Grouped(cityTeam.SoftCurrency),
        CurrencyType.Hard => Figures.Grouped(cityTeam.HardCurrency),
        CurrencyType.TrainingPoints => Figures.Grouped(cityTeam.TrainingPoints),
        CurrencyType.Energy => Figures.Whole(cityTeam.LeagueEnergy),
        _ => Figures.Whole(cityTeam.TowerEnergy),
    };

    private void Build()
    {
        TranslationService words = TranslationService.Instance;
        StackPanel row = new()
        {
            Orientation = HasIconBeside ? Orientation.Horizontal : Orientation.Vertical,
            Spacing = HasIconBeside ? 12 : 0,
            Children =
            {
                new Icon { Kind = GetIcon(Currency), Size = 20, HorizontalAlignment = HorizontalAlignment.Left, VerticalAlignment = VerticalAlignment.Center },
                new StackPanel { Children = { figure, new TextBlock { Classes = { "caption" }, Text = GetWord(Currency) } } },
            },
        };
        Children.Clear();
        // Everything but gems, and gems inside the shop, is a plain row. Its margin of 6 above and
        // below equals the button's padding, so both variants stand at the same height.
        if (Currency != CurrencyType.Hard || !LeadsToShop)
        {
            row.Margin = new Thickness(0, 6);
            Children.Add(row);
            return;
        }

        // The side margin of -10 cancels the padding of 10, so the icon lines up with the plain
        // rows while the button's area reaches further out.
        Button shop = new() { Name = "GemsButton", Classes = { "bare" }, Padding = new Thickness(10, 6), Margin = new Thickness(-10, 0), HorizontalAlignment = HorizontalAlignment.Left, Content = row };
        ToolTip.SetTip(shop, words.GetString("city_shop"));
        AutomationProperties.SetName(shop, words.GetString("city_shop"));
        shop.Click += (_, _) => OnStoreClick();
        Children.Add(shop);
    }

    /// <summary>
    /// The screen is looked up at the click, when this view is in the visual tree. Outside an
    /// AbstractMpScreen the click does nothing.
    /// </summary>
    private void OnStoreClick() => this.FindAncestorOfType<AbstractMpScreen>()?.NavigateToScreen<MpCityShopScreen>();
}
