/*
 * Shows a street in one of three ways: shops that can be built, decorations that can be built, or,
 * in visiting mode, the shops that stand there with their earnings. UpdateUi creates a cell for
 * each shop and looks at the first suitable one. Clicks on a house go to LookAt and clicks on a
 * price tag to Mark; both change the marked list and end in Show, which brings cells and details
 * in line with it. OnBuildClick builds what is marked.
 */
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The street of shops around the arena: those that stand there, or what the coach could build, also on the lawn behind it.</summary>
public sealed partial class StadiumShopsScreen : StadiumBaseScreen
{
    /// <summary>In any window, houses stand wall to wall, as many as fit beside the panel.</summary>
    private const double NarrowestHouse = 200;

    /// <summary>
    /// What is going to be built, in the order of marking; Mark shows the last entry. It stays
    /// empty in visiting mode, where LookAt adds nothing and the cells have no price tags.
    /// </summary>
    private readonly List<StadiumShop> marked = [];
    private bool isDecorationMode;
    private bool isVisitingMode;

    public StadiumShopsScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Without such arguments the modes stay as they were, so a return to this screen keeps the
        // street it showed.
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
        if (Stadium is not { } arena)
        {
            Finish(true);
            return;
        }

        List<StadiumShop> shops = isVisitingMode ? ArenaWorks.ListShops(arena) : ArenaWorks.ListPlans(arena, isDecorationMode);
        // An empty street closes the screen, so the code below can rely on shops[0]. Only a coach
        // who wants to build is told why.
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
        int room = arena.GetMaxShopsCount() - BuiltShops.Of(arena).Shops;
        RoomLabel.IsVisible = !isDecorationMode && room > 0;
        RoomLabel.Text = GetString("market_room", room);
        Street.Children.Clear();
        Street.Children.AddRange(shops.Select(shop => CreateCell(arena, shop)));
        // When visiting, the first shop will do. Otherwise it is the first one the arena can pay
        // for, or simply the first if all are too dear.
        LookAt(shops.Find(shop => isVisitingMode || ArenaWorks.GetPrice(arena, shop) <= arena.Money) ?? shops[0]);
    }

    private StadiumShopCell CreateCell(Stadium arena, StadiumShop shop)
    {
        StadiumShopCell cell = new(shop);
        if (isVisitingMode)
        {
            cell.SetOpen(StadiumData.GetRevenue(shop));
        }
        else
        {
            cell.SetShop(ArenaWorks.GetPrice(arena, shop), arena.Money);
        }

        cell.Chosen += () => LookAt(shop);
        cell.Marked += () => Mark(shop);
        return cell;
    }

    /// <summary>Whoever looks at a shop means that one; once several are marked, it joins them.</summary>
    private void LookAt(StadiumShop shop)
    {
        // With only A marked, looking at B leaves only B. With A and B marked, looking at C marks
        // all three. Looking at a marked shop changes no marks.
        if (!isVisitingMode && !marked.Contains(shop))
        {
            if (marked.Count == 1)
            {
                marked.Clear();
            }

            marked.Add(shop);
        }

        Show(shop);
    }

    /// <summary>Takes a price tag or puts it back. The last one stays.</summary>
    private void Mark(StadiumShop shop)
    {
        // An unmarked shop is added; a marked one is removed, unless that would empty the list.
        // From A and B, taking B leaves A; taking A as well puts it straight back.
        if (!marked.Remove(shop) || marked.Count == 0)
        {
            marked.Add(shop);
        }

        // The tag has already flipped itself with the click, so this also checks it again when the
        // last one had to stay.
        Show(marked[^1]);
    }

    private void Show(StadiumShop shop)
    {
        foreach (StadiumShopCell cell in Street.Children.OfType<StadiumShopCell>())
        {
            cell.Show(isShown: cell.Shop == shop, isMarked: marked.Contains(cell.Shop));
            if (cell.Shop == shop)
            {
                KeyboardNavigation.SetTabOnceActiveElement(Street, cell.House);
            }
        }

        Details.Show(Stadium!, shop);
        Details.ShowPlan(Stadium!, marked);
    }

    /// <summary>
    /// Rounds down, so no house gets narrower than NarrowestHouse: 850 of free width gives 4
    /// columns. A street narrower than one house still keeps one.
    /// </summary>
    private void OnStreetSizeChanged(object? sender, SizeChangedEventArgs e) =>
        Street.Columns = Math.Max(1, (int)((e.NewSize.Width - Street.Margin.Right) / NarrowestHouse));

    private void OnBuildClick(object? sender, EventArgs e)
    {
        // If Build returns false the coach stays here with his marks unchanged.
        if (Stadium is not { } arena || !ArenaWorks.Build(arena, marked))
        {
            return;
        }

        SendEvent(isDecorationMode ? "EVENT_STADIUM_DECORATION_CREATION" : "EVENT_STADIUM_SHOP_CREATION");
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        ScreenManager.GoBack(true, new StadiumShopCreatedArgs(marked));
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
