/*
 * Shows a team's training points, coins and torches in one row, with the coins acting as a button
 * to the shop. The constructor builds the row with empty figures; Show fills them in and has to be
 * called again after each change, since nothing here watches the team. A page inside the shop sets
 * IsInShop, which turns the button back into a plain row.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What the club below the arena has: training points, coins, which lead to its shop, and torches.</summary>
public sealed class DungeonPurse : Border
{
    /// <summary>
    /// Field initializers run before the constructor body, so the three figures exist when the rows
    /// are built around them. Show later changes only their texts.
    /// </summary>
    private readonly TextBlock points = CreateFigure();
    private readonly TextBlock coins = CreateFigure();
    private readonly TextBlock torches = CreateFigure();
    private readonly StackPanel torchRow;
    private readonly Button shop;

    public DungeonPurse()
    {
        Classes.AddRange(["panel", "over-arena"]);
        Padding = new Thickness(16, 4, 16, 4);
        shop = new Button { Name = "ShopButton", Classes = { "bare" }, Content = CreateRow(MaterialIconKind.CircleMultipleOutline, coins, "mp_dungeon_coins_word") };
        ToolTip.SetTip(shop, TranslationService.Instance.GetString("mp_dungeon_shop"));
        shop.Click += (_, _) => ShopOpened?.Invoke();
        torchRow = CreateRow(MaterialIconKind.Torch, torches, "mp_dungeon_torches_word");
        ToolTip.SetTip(torchRow, TranslationService.Instance.GetString("mp_dungeon_torches_hint"));
        Child = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 14,
            MinHeight = 40,
            Children = { CreateRow(MaterialIconKind.Dumbbell, points, "mp_dungeon_points_word"), shop, torchRow },
        };
    }

    /// <summary>The player wants to buy something.</summary>
    public event Action? ShopOpened;

    /// <summary>Nothing leads to the shop from inside it.</summary>
    public bool IsInShop
    {
        // Works in one direction: false does nothing, and setting true again finds no content in
        // the button and changes nothing either.
        set
        {
            if (value && shop.Content is Control row)
            {
                // A control can have only one parent, so the row must leave the button before it
                // goes into the panel. Index 1 is the button's own place, between points and
                // torches, as laid out in the constructor.
                shop.Content = null;
                ((StackPanel)Child!).Children[1] = row;
            }
        }
    }

    /// <summary>
    /// Styles are matched by this type, so those written for Border apply to the subclass too.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Border);

    public void Show(DungeonTeam club)
    {
        (points.Text, coins.Text) = (Figures.Grouped(club.TrainingPoints), Figures.Grouped(club.SoftCurrency));
        // Torches come from the user's profile, not from the team. Without a profile they count as
        // 0, and at 0 the whole row is hidden.
        int energy = StudioCache.GetInstance().GetDungeonUserProfile()?.DungeonEnergy ?? 0;
        (torches.Text, torchRow.IsVisible) = (Figures.Whole(energy), energy > 0);
        // Set again each time because it includes the coins, whose text must already be updated at
        // this point.
        AutomationProperties.SetName(shop, $"{TranslationService.Instance.GetString("mp_dungeon_shop")}, {coins.Text}");
    }

    /// <summary>
    /// Takes the figure from the caller instead of creating it, so that the field still points to
    /// the text on display.
    /// </summary>
    private static StackPanel CreateRow(MaterialIconKind icon, TextBlock figure, string word) => new()
    {
        Orientation = Orientation.Horizontal,
        Spacing = 6,
        VerticalAlignment = VerticalAlignment.Center,
        Children =
        {
            new Icon { Kind = icon, Size = 20, VerticalAlignment = VerticalAlignment.Center },
            figure,
            new TextBlock { Classes = { "body", "small", "second" }, Text = TranslationService.Instance.GetString(word), VerticalAlignment = VerticalAlignment.Center },
        },
    };

    private static TextBlock CreateFigure() => new() { Classes = { "body", "strong" }, VerticalAlignment = VerticalAlignment.Center };
}
