using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>What a shop or decoration brings, what it can cook and who likes that; and the button that builds it.</summary>
public sealed partial class ShopDetails : GameControl
{
    public ShopDetails() => InitializeComponent();

    public event EventHandler? BuildClicked;

    /// <param name="stadium">Where it stands, or would stand.</param>
    /// <param name="shop">What is chosen.</param>
    /// <param name="isBuilt">Whether it stands there already.</param>
    public void Show(Stadium stadium, StadiumShop shop, bool isBuilt)
    {
        Goods.Scene = shop.Picture;
        NameLabel.Text = shop.Name;
        DescriptionLabel.Text = shop.Description;
        Level.IsVisible = !shop.IsDecoration;
        Level.Level = shop.Level + 1;
        Gains.Children.Clear();
        AddGain(MaterialIconKind.CashRegister, GetString("market_brings_money", Figures.Till(GameAssets.Get<StadiumData>().GetRevenue(shop))));
        if (shop.Spectators > 0)
        {
            AddGain(MaterialIconKind.SeatOutline, GetString("market_brings_people", Figures.Grouped(shop.Spectators)));
        }

        if (shop.Type != StadiumShop.ShopType.TYPE_FOOD)
        {
            AddGain(MaterialIconKind.CameraOutline, GetString(shop.IsDecoration ? "market_brings_sight" : "market_brings_souvenirs"));
        }

        ShowKitchen(stadium, shop);
        Purchase.IsVisible = !isBuilt;
        if (!isBuilt)
        {
            string? refusal = ArenaWorks.Refuse(stadium, shop);
            RefusalLabel.IsVisible = refusal is not null;
            RefusalLabel.Text = refusal is null ? null : GetString(refusal, stadium.Name);
            BuildButton.IsEnabled = refusal is null;
            BuildButton.Content = GetString("market_build", Figures.Till(ArenaWorks.GetPrice(stadium, shop)));
        }
    }

    private void AddGain(MaterialIconKind icon, string text) => Gains.Children.Add(new IconLine(icon, text));

    private void ShowKitchen(Stadium stadium, StadiumShop shop)
    {
        Kitchen.IsVisible = shop.ListUnlockedFoods.Count > 0;
        Dishes.Children.Clear();
        foreach (StadiumFood dish in shop.ListUnlockedFoods.Select(GameAssets.Get<StadiumData>().GetFoodById).OfType<StadiumFood>())
        {
            StadiumFoodCell cell = new() { Classes = { "narrow" } };
            cell.SetFoodItem(dish, stadium);
            Dishes.Children.Add(cell);
        }
    }

    private void OnBuildClick(object? sender, RoutedEventArgs e) => BuildClicked?.Invoke(this, EventArgs.Empty);
}
