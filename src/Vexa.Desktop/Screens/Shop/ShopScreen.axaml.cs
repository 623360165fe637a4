/*
 * Runs the shop, from the tabs and shelves to the purchase itself. UpdateUi is the centre: it
 * rebuilds shelves, queue and credits from the current season and coach, and runs on arrival, on a
 * change of tab and after a purchase or the daily bonus. A click on a cell leads to Offer, which
 * asks, buys and then returns to the asking screen, shows new players or refreshes. Another screen
 * can pass ShopArgs to have one product offered at once, which Lead does.
 */
using Avalonia;
using Avalonia.Controls;
using ItemType = Vexa.Game.Services.IapCatalogItem.ItemType;

namespace Vexa.Desktop.Screens.Shop;

/// <summary>The club's shop: two shelves of what a coach can pay with his seasons, and the line of legends who wait to be asked.</summary>
public sealed partial class ShopScreen : AbstractPlayerScreen, IDailyBonusHost
{
    private const int ShelvesCount = 2;
    /// <summary>
    /// Two shelves of five make ten places, and UpdateUi cuts off what goes beyond. Five cells of
    /// 235 are 1175 wide, so around the middle at 616 they reach from 28.5 to 1203.5.
    /// </summary>
    private const int PlacesOnShelf = 5;
    private const int LegendsShown = 5;
    private const int LegendsInSmallWindow = 4;
    private const double MiddleOfShelf = 616;

    private static readonly (ItemType Type, string Name)[] Departments =
        [(ItemType.Legends, "shop_legends"), (ItemType.Training, "shop_training"), (ItemType.Misc, "iap_misc"), (ItemType.Online, "nav_online")];

    /// <summary>
    /// The number of children that the shelves have from the markup. UpdateUi keeps these and
    /// removes what comes after them, so nothing may be inserted before them later.
    /// </summary>
    private readonly int furniture;

    /// <summary>Behind the first tab, which is the window.</summary>
    private ItemType[] open = [];

    /// <summary>
    /// Kept after arrival, since Offer asks it much later whether the result goes back to another
    /// screen.
    /// </summary>
    private ShopArgs request = new();

    public ShopScreen()
    {
        InitializeComponent();
        furniture = Shelves.Children.Count;
        ToolTip.SetTip(CreditsChip, ShopTexts.DescribePay());
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_IAP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // A new day may have begun since the game was started.
        BackendAccount.Instance.LoadTitleData().Watch();
        // On the way back the tabs and the request stay as they were; only what is shown is
        // refreshed.
        if (fromBack)
        {
            UpdateUi();
            return;
        }

        OpenDepartments();
        UpdateUi();
        request = args as ShopArgs ?? request;
        Analytics.OnStoreOpened();
        SendEvent("EVENT_IAP_ORIGIN_" + request.Origin);
        if (request.ProductId is { } productId)
        {
            Lead(productId);
        }
    }

    public void OnDailyBonusClick()
    {
        if (Season is { } current && CoachTeam is { } team)
        {
            new DailyBonusView().Show(current, team);
            UpdateUi();
        }
    }

    /// <summary>There is something for online modes only when one of them is played.</summary>
    private void OpenDepartments()
    {
        bool isOnline = Season is { } current && CoachTeam is { } team && Store.ListProducts(current, team).Exists(product => product.Type == ItemType.Online);
        var departments = Departments.Where(department => isOnline || department.Type != ItemType.Online).ToList();
        // Beside all tabs there is no room for it.
        CreditsHint.Text = isOnline ? null : ToolTip.GetTip(CreditsChip) as string;
        // This must be set before the tabs: new items can change the selection, and that runs
        // UpdateUi, which looks into this array.
        open = [.. departments.Select(department => department.Type)];
        // The window is put in front, so a tab's index is one higher than its department's place
        // in the array.
        Tabs.ItemsSource = departments.Select(department => GetString(department.Name)).Prepend(GetString("shop_window")).ToList();
    }

    private void OnTabSelected(object? sender, SelectionChangedEventArgs e) => UpdateUi();

    private void UpdateUi()
    {
        // The old cells go even when there is no season, team or coach to fill the shelves with.
        Shelves.Children.RemoveRange(furniture, Shelves.Children.Count - furniture);
        if (Season is not { } current || CoachTeam is not { } team || PlayerProfile is not { } coach)
        {
            return;
        }

        // One player buys for himself alone, and that fits into the window.
        Tabs.IsVisible = QueueBar.IsVisible = current.Mode.LeadsTeam;
        // Pay comes first, because the credits shown and the price tags below are taken from the
        // coach's balance.
        StoreCredits.PaySeasons(coach);
        List<BasketballPlayer> queue = Legends.ListQueue(current, coach);
        // Both may have changed with the day.
        SavePlayer();
        Credits.Text = GetString("shop_credits", coach.StoreCredits);
        Queue.Children.Clear();
        Queue.Children.AddRange(queue.Take(Look.GetIsCompact(this) ? LegendsInSmallWindow : LegendsShown).Select((legend, index) => new QueueCell(legend, team, isNext: index == 0)));
        List<Control> things = [.. ListProducts(current, team, coach).Select(product => CreateCell(product, team, coach, queue))];
        // The gift belongs to the window alone; the index is -1 while no tab is selected, and that
        // counts as the window too.
        if (Tabs.SelectedIndex <= 0 && DataContainer.Instance.GetGlobalPlayerProfile().CanClaimDailyBonus(current, HasGameInProgress()))
        {
            // At the front it can't be lost when the list is cut to ten.
            things.Insert(0, CreateGift());
        }

        PutOnShelves([.. things.Take(ShelvesCount * PlacesOnShelf)]);
    }

    private List<IapCatalogItem> ListProducts(BasketballSeason current, BasketballTeam team, PlayerProfile coach)
    {
        List<IapCatalogItem> offered = Store.ListProducts(current, team);
        // Tab 0 is the window with its own arrangement; tab 2 shows the department at place 1.
        // Products of equal priority keep the order in which the store lists them.
        return Tabs.SelectedIndex <= 0
            ? StoreWindow.Arrange(offered, coach.PurchasesMade)
            : [.. offered.Where(product => product.Type == open[Tabs.SelectedIndex - 1]).OrderByDescending(product => product.Priority)];
    }

    /// <summary>Few things stand in the middle of both shelves.</summary>
    private void PutOnShelves(List<Control> things)
    {
        // Rounds up, so the upper shelf gets the odd one: seven things stand as four and three, a
        // single one stands above.
        int onUpperShelf = (things.Count + 1) / ShelvesCount;
        for (int i = 0; i < things.Count; i++)
        {
            bool isUpper = i < onUpperShelf;
            int count = isUpper ? onUpperShelf : things.Count - onUpperShelf;
            int place = isUpper ? i : i - onUpperShelf;
            Size size = isUpper ? ProductCell.UpperPlace : ProductCell.LowerPlace;
            (things[i] as ProductCell)?.StandOn(isUpper);
            // Centres each row by its own count. Three things start at 616 - 1.5 * 235 = 263.5,
            // then 498.5 and 733.5, and end at 968.5. Dividing by 2.0 matters, as whole numbers
            // would shift odd rows by half a cell.
            Shelves.Add(things[i], new Rect(new Point(MiddleOfShelf + (place - count / 2.0) * size.Width, isUpper ? 152 : 526), size));
        }
    }

    private ProductCell CreateCell(IapCatalogItem product, BasketballTeam team, PlayerProfile coach, List<BasketballPlayer> queue)
    {
        ProductCell cell = new(ShopThings.Create(product, team, queue))
        {
            Label = product.Name,
            Contents = string.Join(", ", ShopTexts.ListContents(product, queue)),
        };
        // The tag compares with the balance of this moment, which is why a purchase that stays on
        // this screen ends in UpdateUi.
        cell.SetPrice(product.Price, coach.StoreCredits);
        cell.Click += (_, _) => Offer(product);
        return cell;
    }

    private ProductCell CreateGift()
    {
        // No price is set, so the tag stays hidden, and a click opens the bonus instead of a
        // purchase.
        ProductCell gift = new([new SceneView { Scene = "item.gift" }]) { Name = "GiftButton", Label = GetString("shop_gift"), Contents = GetString("shop_gift_text") };
        gift.Click += (_, _) => OnDailyBonusClick();
        return gift;
    }

    /// <summary>To the product that another screen has spoken of.</summary>
    private async void Lead(string productId)
    {
        // The stack finishes opening this screen before a dialog may stand on it.
        await Task.Yield();
        // The id comes from outside, so it may be unknown to the catalogue or not on offer for
        // this team; either way the coach gets a toast and the shop stays open.
        if (Season is not { } current || CoachTeam is not { } team || Store.Catalog.GetItemById(productId) is not { } product || !Store.IsOffered(product, current, team))
        {
            ToastWithTranslation("shop_not_offered");
            return;
        }

        // Training, second in the array, gives 1 + 1 = 2. A type without a tab gives -1 + 1 = 0,
        // the window.
        Tabs.SelectedIndex = Array.IndexOf(open, product.Type) + 1;
        Offer(product);
    }

    /// <summary>Asks once, and then hands over what was bought.</summary>
    private async void Offer(IapCatalogItem product)
    {
        Analytics.OnStoreItemClick(product.Id);
        // The popup is reached only when season, team and coach are all there. It reads queue and
        // balance anew, so it doesn't depend on what the shelves were built with.
        if (Season is not { } current || CoachTeam is not { } team || PlayerProfile is not { } coach
            || !await new ProductPopup(product, team, Legends.ListQueue(current, coach), coach.StoreCredits).Show())
        {
            return;
        }

        Purchase? purchase = null;
        // The result leaves the lambda through the outer variable. It stays null if no purchase
        // comes back, and the test below treats that like one that isn't done.
        await BusyOverlay.Instance.Run(GetString("shop_packing"), async _ => purchase = await Store.Buy(current, product));
        if (purchase is not { Outcome.IsDone: true })
        {
            ToastWithTranslation("shop_failed");
            UpdateUi();
            return;
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        // The request goes first: a screen that waits for the product gets its id, even if new
        // players came with it. Otherwise new players have a screen of their own, and only the
        // rest ends in a toast and a refresh.
        if (request.ShouldReturnResult)
        {
            ScreenManager.GoBack(true, new ShopArgs(product.Id));
        }
        else if (purchase.NewPlayerIds.Count > 0)
        {
            NavigateToScreen<PlayerArrivalScreen>(new PlayerArrivalArgs(purchase.NewPlayerIds));
        }
        else
        {
            Toast(GetString("shop_delivered", product.Name));
            UpdateUi();
        }
    }
}
