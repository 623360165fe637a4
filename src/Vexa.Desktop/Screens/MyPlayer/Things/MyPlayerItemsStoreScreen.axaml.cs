/*
 * Sells shoes to the franchise player from a limited pair and from the shelves of today's list.
 * Entering draws both from what ShoeStore holds, and a fresh entry also loads title data and then
 * redraws the limited pair. Clicks lead to Offer, which asks in a popup which purse pays, lets
 * ShoeStore.Buy settle the purchase, and then closes the screen or says why it failed and redraws.
 * Methods that need FranchisePlayer or Season read them anew and return early when they are null.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Outcome = Vexa.Game.CareerModes.ShoeStore.Outcome;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The shoe store: a limited pair behind glass, the deal of the day, and what else has come in this morning.</summary>
public sealed partial class MyPlayerItemsStoreScreen : AbstractMyFranchisePlayerScreen
{
    private const int Columns = 3;

    public MyPlayerItemsStoreScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        BackButton.IsVisible = ScreenManager.CanGoBack();
        UpdateUi();
        if (!fromBack)
        {
            AskForStock().Watch();
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_ITEMS_STORE";

    /// <summary>A new day may have begun since the game was started.</summary>
    private async Task AskForStock()
    {
        // The screen may have been left during the await, so IsOnTop is checked after it. Only the
        // limited pair is redrawn; the shelves keep the cells that UpdateUi made.
        if (await BackendAccount.Instance.LoadTitleData() && IsOnTop)
        {
            ShowLimitedPair();
        }
    }

    private void UpdateUi()
    {
        if (FranchisePlayer is not { } player)
        {
            return;
        }

        Points.Show(Purse.FranchisePoints, player.FranchisePoints);
        Coins.Show(Purse.ShoeCoins, player.ShoeCurrency);
        ShowLimitedPair();
        Shelves.Children.Clear();
        foreach ((int index, MyPlayerItem shoe) in ShoeStore.ListToday().Index())
        {
            // The deal of the day takes two places.
            MyPlayerShoeCell cell = CreateCell(player, shoe, hasDeal: index == 0);
            // Places count from left to right, Columns to a row. The deal covers places 0 and 1,
            // so later shoes move up by one: index 1 gets place 2 (row 0, column 2) and index 2
            // gets place 3 (row 1, column 0).
            int place = index == 0 ? 0 : index + 1;
            Grid.SetColumnSpan(cell, index == 0 ? 2 : 1);
            Grid.SetColumn(cell, place % Columns);
            Grid.SetRow(cell, place / Columns);
            Shelves.Children.Add(cell);
        }
    }

    private MyPlayerShoeCell CreateCell(MyFranchisePlayer player, MyPlayerItem shoe, bool hasDeal)
    {
        MyPlayerShoeCell cell = new();
        cell.SetItem(shoe);
        cell.ShowOffer(shoe, hasDeal, player);
        cell.Click += (_, _) => Offer(shoe, hasDeal);
        return cell;
    }

    /// <summary>The glass is empty while nobody knows what belongs there.</summary>
    private void ShowLimitedPair()
    {
        if (FranchisePlayer is not { } player)
        {
            return;
        }

        MyPlayerItem? shoe = ShoeStore.LimitedPair;
        LimitedButton.IsEnabled = shoe is not null;
        LimitedShoe.Shoe = shoe;
        // A fresh entry can come through here twice, so the old price tags have to go first.
        LimitedPrices.Children.Clear();
        LimitedName.Text = shoe?.Name ?? GetString("my_player_items_limited_none");
        LimitedEffects.Text = shoe?.GetEffectsLabel(this);
        LimitedText.Text = shoe?.Description;
        // Owning beats stock: a pair that he has reads as owned even when the stock is 0, and the
        // quantity appears only for a pair that he lacks.
        LimitedLabel.Text = shoe is null ? GetString("my_player_items_limited")
            : MyPlayerEngine.GetInstance().IsOwningItem(shoe) ? GetString("my_player_items_owned")
            : ShoeStore.LimitedStock == 0 ? GetString("my_player_items_limited_shop")
            : GetString("my_player_items_limited_quantity", ShoeStore.LimitedStock);
        if (shoe is not null && !MyPlayerEngine.GetInstance().IsOwningItem(shoe))
        {
            LimitedPrices.Children.AddRange(Price.ListFor(shoe, hasDeal: false, player).Select(price => new PriceTag(price)));
        }
    }

    private void OnLimitedClick(object? sender, RoutedEventArgs e)
    {
        if (ShoeStore.LimitedPair is not { } shoe)
        {
            return;
        }

        // An owned pair goes on to Offer even when it is sold out, because Offer has the message
        // for owned shoes.
        if (ShoeStore.LimitedStock == 0 && !MyPlayerEngine.GetInstance().IsOwningItem(shoe))
        {
            ToastWithTranslation("my_player_items_buy_error_stock");
        }
        else
        {
            Offer(shoe, hasDeal: false);
        }
    }

    private async void Offer(MyPlayerItem shoe, bool hasDeal)
    {
        if (Season is not { } current || FranchisePlayer is not { } player)
        {
            return;
        }

        if (MyPlayerEngine.GetInstance().IsOwningItem(shoe))
        {
            ToastWithTranslation("my_player_items_buy_error_owned");
            return;
        }

        if (await new ShoePopup(shoe, hasDeal, player).Show() is not { } purse)
        {
            return;
        }

        // Stays as it is if the overlay's work ends without a result from Buy, and then leads to
        // the network message.
        Outcome outcome = Outcome.NoConnection;
        await BusyOverlay.Instance.Run(GetString("my_player_items_buying"), async _ => outcome = await ShoeStore.Buy(current, shoe, hasDeal, withShoeCurrency: purse == Purse.ShoeCoins));
        if (outcome != Outcome.Bought)
        {
            ToastWithTranslation(outcome switch
            {
                Outcome.Owned => "my_player_items_buy_error_owned",
                Outcome.TooFewPoints => "my_player_items_buy_error_money",
                Outcome.TooFewCoins => "my_player_items_buy_error_money_shoe_currency",
                Outcome.SoldOut => "my_player_items_buy_error_stock",
                _ => "my_player_items_buy_error_network",
            });
            // Purses or stock may differ from what was shown, so everything is drawn again and the
            // screen stays open.
            UpdateUi();
            return;
        }

        SendEvent("EVENT_MY_PLAYER_BUY_ITEM");
        // Sent in addition to the first event, and decided by rarity, not by which button the shoe
        // came from.
        if (shoe.Rarity == MyPlayerItem.ItemRarity.Dravenic)
        {
            SendEvent("EVENT_MY_PLAYER_BUY_ITEM_LIMITED");
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Toast(GetString("my_player_items_buy_success", shoe.Name));
        Finish(true);
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
