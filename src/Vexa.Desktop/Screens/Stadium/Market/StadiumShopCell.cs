using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A shop as one sees it from the street, or a decoration on its lawn. What can be built has a price tag that marks it.</summary>
public sealed class StadiumShopCell : PlanPanel
{
    private const double GroundTop = 231;

    /// <summary>The street goes on behind all that stands further right.</summary>
    private static readonly Rect Pavement = new(0, GroundTop, 1900, 44);

    private static readonly Rect Lawn = new(0, 219, 1700, 56);
    private static readonly Rect Front = new(0, 41, 216, 190);
    private static readonly Rect Struts = new(67, 61, 79, 26);
    private static readonly Rect Goods = new(59.5, -14, 94, 94);
    private static readonly Rect Sight = new(14, 38, 185, 185);
    private static readonly Rect ShopSign = new(12, 93, 189, 26);
    private static readonly Rect LawnSign = new(12, 210, 189, 24);
    private static readonly Rect TagPlace = new(12, 234, 189, 26);
    private static readonly Rect Outline = new(2, -19, 209, 283);

    private ToggleButton? priceTag;

    public StadiumShopCell(StadiumShop shop)
    {
        Shop = shop;
        Plan = new Size(213, 275);
        AutomationProperties.SetName(House, shop.Name);
        House.Click += (_, _) => Chosen?.Invoke();
        Draw();
    }

    /// <summary>The coach wants to see it.</summary>
    public event Action? Chosen;

    /// <summary>The coach has taken its price tag, or put it back.</summary>
    public event Action? Marked;

    public StadiumShop Shop { get; }

    public Button House { get; } = new() { Classes = { "drawn", "front" }, Content = new Border { Classes = { "frame" } } };

    /// <summary>What can be built; the tag is pale while the till can't pay for it.</summary>
    public void SetShop(double price, double money)
    {
        string amount = Figures.Till(price);
        priceTag = new ToggleButton { Content = amount, Classes = { "price" } };
        priceTag.Classes.Set("dear", price > money);
        AutomationProperties.SetName(priceTag, $"{TranslationService.Instance.GetString("market_mark", Shop.Name)}, {amount}");
        priceTag.Click += (_, _) => Marked?.Invoke();
        Add(priceTag, TagPlace);
        // It hangs in front of the house, where the arrows wouldn't find it.
        XYFocus.SetDown(House, priceTag);
        XYFocus.SetUp(priceTag, House);
    }

    /// <summary>What stands there already and earns.</summary>
    public void SetOpen(double earnings) =>
        Add(new Border { Child = new TextBlock { Text = "+" + Figures.Till(earnings) }, Classes = { "price" }, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center }, TagPlace);

    /// <param name="isShown">One looks into it.</param>
    /// <param name="isMarked">It is going to be built.</param>
    public void Show(bool isShown, bool isMarked)
    {
        House.Classes.Set("chosen", isShown);
        if (priceTag is { } tag)
        {
            tag.IsChecked = isMarked;
            Look.SetIcon(tag, isMarked ? MaterialIconKind.Check : null);
        }
    }

    private void Draw()
    {
        if (Shop.IsDecoration)
        {
            Add(new SceneView { Scene = "street.park", IsOutdoors = true }, Lawn);
            Add(new SceneView { Scene = Shop.Picture }, Sight);
        }
        else
        {
            Add(new SceneView { Scene = "row.pavement", IsOutdoors = true }, Pavement);
            Add(new PictureView { Source = ShopLook.DrawFront(Shop) }, Front);
            Add(new SceneView { Scene = "row.frame", IsOutdoors = true }, Struts);
            Add(new SceneView { Scene = Shop.Picture }, Goods);
        }

        NameText name = new() { Text = Shop.Name, TextAlignment = TextAlignment.Center, VerticalAlignment = VerticalAlignment.Center };
        Add(new Border { Child = name, Classes = { "sign" }, IsHitTestVisible = false }, Shop.IsDecoration ? LawnSign : ShopSign);
        Add(House, Outline);
    }
}
