using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A shop as one sees it from the street, or a decoration on its lawn: its sign, what it sells, and a tag below.</summary>
public sealed class StadiumShopCell : Button
{
    /// <summary>The front stands on the sidewalk that runs along all of them.</summary>
    public static readonly Size Plot = new(300, 312);

    private static readonly Rect Front = new(10, 0, 280, 260);
    private static readonly Rect ShopSign = new(46, 84, 208, 28);
    private static readonly Rect Goods = new(56, 143, 72, 72);
    private static readonly Rect Sight = new(50, 48, 200, 200);
    private static readonly Rect LawnSign = new(40, 244, 220, 28);
    private static readonly Rect Guests = new(168, 190, 96, 70);
    private static readonly Rect TagPlace = new(40, 274, 220, 32);
    private static readonly string[] Fabrics = ["first", "second", "#C9423A", "#3B6EA8", "#7A4E9E", "#C77F12", "#2F8F5B"];

    private readonly PlanPanel plan = new() { Plan = Plot };

    public StadiumShopCell(StadiumShop shop)
    {
        Shop = shop;
        Classes.Add("front");
        AutomationProperties.SetName(this, shop.Name);
        Content = plan;
    }

    public StadiumShop Shop { get; }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>What can be built; the tag is pale while the till can't pay for it.</summary>
    public void SetShop(double price, double money) => Show(isOpen: false, Figures.Till(price), isPale: price > money);

    /// <summary>What stands there already and earns.</summary>
    public void SetOpen(double earnings) => Show(isOpen: true, "+" + Figures.Till(earnings), isPale: false);

    private void Show(bool isOpen, string amount, bool isPale)
    {
        if (Shop.IsDecoration)
        {
            plan.Add(new SceneView { Scene = Shop.Picture }, Sight);
        }
        else
        {
            plan.Add(new PictureView { Source = PaintFront() }, Front);
            plan.Add(new SceneView { Scene = Shop.Picture, VerticalAlignment = VerticalAlignment.Bottom }, Goods);
        }

        if (isOpen)
        {
            ScenePicture guests = ScenePicture.Of("street.queue", CoachTeam.Find());
            plan.Add(new PictureView { Source = guests with { First = PickColor(guests, 2), Second = PickColor(guests, 4) } }, Guests);
        }

        NameText name = new() { Text = Shop.Name, TextAlignment = TextAlignment.Center, VerticalAlignment = VerticalAlignment.Center };
        plan.Add(new Border { Child = name, Classes = { "sign" } }, Shop.IsDecoration ? LawnSign : ShopSign);
        Border tag = new() { Child = new TextBlock { Text = amount }, Classes = { "price" }, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center };
        tag.Classes.Set("dear", isPale);
        plan.Add(tag, TagPlace);
        plan.Add(new Border { Classes = { "frame" } }, new Rect(Plot));
    }

    /// <summary>Neighbors have awnings of different colors.</summary>
    private ScenePicture PaintFront()
    {
        ScenePicture front = ScenePicture.Of($"street.{Shop.Level}", CoachTeam.Find());
        return front with { Clothes = PickColor(front, 0) };
    }

    private Color PickColor(ScenePicture scene, int next) => SceneArt.Instance.GetColor(Fabrics[(Shop.Id + next) % Fabrics.Length], scene);
}
