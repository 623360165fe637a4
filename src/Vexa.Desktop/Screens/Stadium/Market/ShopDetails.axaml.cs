using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A shop from inside, or a decoration: what it brings, what it can cook and who likes that; and the button that builds all that are marked.</summary>
public sealed partial class ShopDetails : GameControl
{
    public ShopDetails() => InitializeComponent();

    public event EventHandler? BuildClicked;

    /// <param name="stadium">Where it stands, or would stand.</param>
    /// <param name="shop">What one looks at.</param>
    public void Show(Stadium stadium, StadiumShop shop)
    {
        (Inside.IsVisible, Sight.IsVisible) = (!shop.IsDecoration, shop.IsDecoration);
        if (shop.IsDecoration)
        {
            Decoration.Scene = shop.Picture;
        }
        else
        {
            Inside.Source = ShopLook.DrawInside(shop);
        }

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

        Kitchen.IsVisible = shop.ListUnlockedFoods.Count > 0;
        Dishes.Children.Clear();
        Dishes.Children.AddRange(shop.ListUnlockedFoods.Select(GameAssets.Get<StadiumData>().GetFoodById).OfType<StadiumFood>().Select(dish => new DishLine(dish, stadium)));
    }

    /// <param name="stadium">Where they would stand.</param>
    /// <param name="marked">What the button builds; nothing where one only looks at what stands there.</param>
    public void ShowPlan(Stadium stadium, IReadOnlyList<StadiumShop> marked)
    {
        Purchase.IsVisible = marked.Count > 0;
        PlanLabel.IsVisible = marked.Count > 1;
        PlanLabel.Text = string.Join(", ", marked.Select(shop => shop.Name));
        string? refusal = ArenaWorks.Refuse(stadium, marked);
        RemarkLabel.IsVisible = refusal is not null || marked.Count > 1;
        RemarkLabel.Text = GetString(refusal ?? "market_dearer", stadium.Name);
        BuildButton.IsEnabled = refusal is null;
        string price = Figures.Till(ArenaWorks.GetPrice(stadium, marked));
        BuildButton.Content = marked.Count > 1 ? GetString("market_build_all", marked.Count, price) : GetString("market_build", price);
    }

    private void AddGain(MaterialIconKind icon, string text) => Gains.Children.Add(new IconLine(icon, text));

    private void OnBuildClick(object? sender, RoutedEventArgs e) => BuildClicked?.Invoke(this, EventArgs.Empty);
}
