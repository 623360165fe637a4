/*
 * Shows one car at a time from the metadata list and lets the player buy it or drive it. The index
 * in selected ties it together: arrows and the tile row change it through Select, and UpdateUi
 * draws everything from it. Park builds the row of tiles and must run again when ownership
 * changes. A purchase goes through CarPopup for the purse and then through the engine, which has
 * the last word.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The garage: one car after the other rolls in, and the franchise player buys it or takes it out.</summary>
public sealed partial class MyPlayerCarScreen : AbstractMyFranchisePlayerScreen
{
    private const float LightOfOthers = 0.45f;

    /// <summary>
    /// Index into ListCars, kept between 0 and Count - 1 by Select; SelectedCar relies on that.
    /// </summary>
    private int selected;

    public MyPlayerCarScreen() => InitializeComponent();

    private static List<MyPlayerCar> ListCars => GetMetadata().ListCars;

    private MyPlayerCar SelectedCar => ListCars[selected];

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        BackButton.IsVisible = ScreenManager.CanGoBack();
        if (!fromBack)
        {
            // FindIndex gives -1 when he drives no car, and Max turns that into the first one. On
            // a return the last car looked at stays selected.
            selected = Math.Max(0, ListCars.FindIndex(car => car.Id == FranchisePlayer?.CurrentCarId));
        }

        // The tiles must exist before UpdateUi can select one of them.
        Park();
        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_CARS";

    private void UpdateUi()
    {
        if (FranchisePlayer is not { } player || CoachTeam is not { } team)
        {
            return;
        }

        MyPlayerCar car = SelectedCar;
        bool isOwned = player.HasCar(car);
        bool isCurrent = isOwned && player.CurrentCarId == car.Id;
        Points.Show(Purse.FranchisePoints, player.FranchisePoints);
        SkillPoints.Show(Purse.SkillPoints, team.SkillPoints);
        Count.Text = GetString("my_player_my_car_count", player.ListOwnedCars.Count, ListCars.Count);
        Car.Source = Picture.Find(car.Sprite);
        (CarName.Text, Description.Text, Followers.Text) = (car.Name, car.Description, GetString("my_player_my_car_followers", car.FollowersBonus));
        Prices.Children.Clear();
        // A car he owns shows no prices, which also clears the tags right after a purchase.
        Prices.Children.AddRange(isOwned ? [] : CarPopup.ListPrices(car, player, team).Select(price => new PriceTag(price)));
        (ActionButton.IsVisible, CurrentHint.IsVisible) = (!isCurrent, isCurrent);
        ActionButton.Content = GetString(isOwned ? "my_player_my_car_equip" : "my_player_my_car_buy");
        // This raises OnCarSelected, which sees the same index and stops, so the two don't call
        // each other in a loop.
        Cars.SelectedIndex = selected;
    }

    /// <summary>All cars in a row; what isn't his stands in the dark.</summary>
    private void Park() => Cars.ItemsSource = ListCars
        .Select((car, index) => new ArtTile(FranchisePlayer?.HasCar(car) == true ? Picture.Find(car.Sprite) : new UnlitPicture(Picture.Find(car.Sprite), LightOfOthers), car.Name, index))
        .ToList();

    private void Select(int index)
    {
        // Wraps at both ends. With five cars, -1 gives 4 % 5 = 4 and 5 gives 10 % 5 = 0; adding
        // Count first keeps the remainder from being negative.
        selected = (index + ListCars.Count) % ListCars.Count;
        UpdateUi();
    }

    private void OnCarSelected(object? sender, SelectionChangedEventArgs e)
    {
        // The row reports -1 when nothing is selected, as can happen when Park replaces the items;
        // that must not reach Select.
        if (Cars.SelectedIndex >= 0 && Cars.SelectedIndex != selected)
        {
            Select(Cars.SelectedIndex);
        }
    }

    private void OnPreviousCarClick(object? sender, RoutedEventArgs e) => Select(selected - 1);

    private void OnNextCarClick(object? sender, RoutedEventArgs e) => Select(selected + 1);

    private async void OnActionButtonClick(object? sender, RoutedEventArgs e)
    {
        if (Season is not { } current || FranchisePlayer is not { } player || CoachTeam is not { } team)
        {
            return;
        }

        // Held in a local, so that the car paid for is the one asked about, even if the selection
        // changes while the popup is open.
        MyPlayerCar car = SelectedCar;
        if (player.HasCar(car))
        {
            MyPlayerEngine.GetInstance().DriveCar(car);
            UpdateUi();
            return;
        }

        if (await new CarPopup(car, player, team).Show() is not { } purse)
        {
            return;
        }

        bool withSkillPoints = purse == Purse.SkillPoints;
        // The engine can still refuse after the popup, and then the error names the purse that was
        // chosen.
        if (!MyPlayerEngine.GetInstance().BuyCar(current, team, car, withSkillPoints))
        {
            Toast(GetString(withSkillPoints ? "my_player_my_car_buy_sp_error" : "my_player_my_car_buy_fp_error", car.Name));
            return;
        }

        SendEvent("EVENT_MY_PLAYER_BUY_CAR");
        SendEvent(withSkillPoints ? "EVENT_MY_PLAYER_BUY_CAR_SP" : "EVENT_MY_PLAYER_BUY_CAR_FP");
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        // The tile has to be made anew to lose its dark picture; UpdateUi then selects it again.
        Park();
        UpdateUi();
        Toast(GetString("my_player_my_car_buy_success", car.Name));
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
