/*
 * Builds the question whether to extend the arena, with the warning, the picture, the gain in
 * seats and shops, and the price. All figures are read once, when the popup is made.
 */
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Shows the arena's next level, and says first what is lost for it.</summary>
public sealed class StadiumUpgradePopup : ConfirmPopup
{
    private const double PictureHeight = 220;

    public StadiumUpgradePopup(Stadium stadium)
    {
        int price = stadium.GetExtensionPrice();
        int seats = stadium.GetMaxAttendance();
        DialogWidth = 540;
        // Size + 1 is the level the arena has now, so Size + 2 is the one on offer, here and in
        // the scene and shop count below. At Size 0 that means level 2 and twice ShopsPerSize.
        Title = GetString("stadium_upgrade_title", stadium.Size + 2);
        Content = new StackPanel
        {
            Spacing = 10,
            Children =
            {
                new IconLine(MaterialIconKind.AlertOutline, GetString("stadium_upgrade_warning")),
                new SceneView { Scene = $"arena.{stadium.Size + 2}", Height = PictureHeight },
                new IconLine(MaterialIconKind.SeatOutline, GetString("stadium_upgrade_seats", Figures.Grouped(seats + Stadium.CapacityPerExtension), Figures.Grouped(seats))),
                new IconLine(MaterialIconKind.StorefrontOutline, GetString("stadium_upgrade_shops", Stadium.ShopsPerSize * (stadium.Size + 2))),
                new TextBlock { Text = GetString("stadium_upgrade_money", Figures.Till(stadium.Money)), Classes = { "caption" } },
            },
        };
        AddButton(GetString("stadium_upgrade_keep"));
        Button build = AddButton(GetString("stadium_upgrade_price", Figures.Till(price)), OnConfirmClick, isMain: true);
        build.Name = "UpgradeValidateButton";
        // Money that matches the price exactly is enough. With less the button stays visible but
        // can't be pressed.
        build.IsEnabled = stadium.Money >= price;
    }
}
