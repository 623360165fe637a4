using Avalonia;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The street of shops around the arena: those that stand there, or what the coach could build, also on the lawn behind it.</summary>
public sealed partial class StadiumShopsScreen : StadiumBaseScreen
{
    private static readonly Size Plot = new(330, StadiumShopCell.Plot.Height);
    private static readonly Rect Ground = new(0, 246, 331, 67);
    private static readonly Rect LastGround = Ground.WithWidth(1200);
    private static readonly Rect Lamp = new(255, -6, 120, 260);

    private bool isDecorationMode;
    private bool isVisitingMode;
    private StadiumShop? chosen;

    public StadiumShopsScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (args is StadiumShopsArgs mode)
        {
            (isDecorationMode, isVisitingMode) = (mode.IsDecorationsMode, mode.IsVisitingMode);
        }

        UpdateUi();
        SendEvent(isDecorationMode ? "SCREEN_STADIUM_DECORATIONS" : "SCREEN_STADIUM_SHOPS");
    }

    /// <summary>Counted by what it shows.</summary>
    public override string? GetScreenNameForAnalytics() => null;

    private void UpdateUi()
    {
        if (stadium is not { } arena)
        {
            Finish(true);
            return;
        }

        List<StadiumShop> shops = isVisitingMode ? ArenaWorks.ListShops(arena) : ArenaWorks.ListPlans(arena, isDecorationMode);
        if (shops.Count == 0)
        {
            if (!isVisitingMode)
            {
                ToastWithTranslation("stadium_shops_no_more");
            }

            Finish(true);
            return;
        }

        TitleLabel.Text = GetString(isDecorationMode ? "stadium_new_decoration" : isVisitingMode ? "stadium_shops" : "stadium_new_shop");
        Till.Show(arena);
        Street.Children.Clear();
        foreach (StadiumShop shop in shops)
        {
            AddPlot(CreateCell(arena, shop));
        }

        while (Street.Children.Count % Street.Columns > 0)
        {
            AddPlot(null);
        }

        Choose(shops.Find(shop => isVisitingMode || ArenaWorks.GetPrice(arena, shop) <= arena.Money) ?? shops[0]);
    }

    private StadiumShopCell CreateCell(Stadium arena, StadiumShop shop)
    {
        StadiumShopCell cell = new(shop);
        if (isVisitingMode)
        {
            cell.SetOpen(stadiumData.GetRevenue(shop));
        }
        else
        {
            cell.SetShop(ArenaWorks.GetPrice(arena, shop), arena.Money);
        }

        cell.Click += (_, _) => Choose(shop);
        return cell;
    }

    /// <summary>The street goes on where no shop stands.</summary>
    private void AddPlot(StadiumShopCell? cell)
    {
        PlanPanel plot = new() { Plan = Plot };
        bool isLast = Street.Children.Count % Street.Columns == Street.Columns - 1;
        Street.Children.Add(plot);
        plot.Add(new SceneView { Scene = isDecorationMode ? "street.park" : "street.ground", Covers = true, IsOutdoors = true }, isLast ? LastGround : Ground);
        plot.Add(new SceneView { Scene = "street.lamp", IsOutdoors = true }, Lamp);
        if (cell is not null)
        {
            plot.Add(cell, new Rect(StadiumShopCell.Plot));
        }
    }

    private void Choose(StadiumShop shop)
    {
        foreach (StadiumShopCell cell in Street.Children.OfType<PlanPanel>().SelectMany(plot => plot.Children.OfType<StadiumShopCell>()))
        {
            cell.Classes.Set("chosen", cell.Shop == shop);
        }

        chosen = shop;
        Details.Show(stadium!, shop, isVisitingMode);
    }

    private void OnBuildClick(object? sender, EventArgs e)
    {
        if (stadium is not { } arena || chosen is not { } shop || !ArenaWorks.Build(arena, shop))
        {
            return;
        }

        SendEvent(shop.IsDecoration ? "EVENT_STADIUM_DECORATION_CREATION" : "EVENT_STADIUM_SHOP_CREATION");
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        ScreenManager.GoBack(true, new StadiumShopCreatedArgs(shop));
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
