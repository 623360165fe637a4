/*
 * Shows the arena with its level, money, attendance, next extension and the wishes of its
 * visitors. OnNavigateTo leaves at once when there is no stadium to manage; otherwise it announces
 * new shops and calls UpdateUi. UpdateUi reads everything afresh from the season, the stadium and
 * the team, and hands it to the labels, the bar of ways and the place. The rename dialog and the
 * price editor get UpdateUi as their callback, so what they change shows without leaving the
 * screen.
 */
using Avalonia.Interactivity;
using Avalonia.Threading;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The place around the club's arena: what stands there, who comes, and what can be built next.</summary>
public sealed partial class StadiumMainScreen : StadiumBaseScreen
{
    private static readonly TimeSpan PartyTime = TimeSpan.FromSeconds(6);

    public StadiumMainScreen()
    {
        InitializeComponent();
        UpgradeButton.Click += (_, _) => OnUpgradeClick();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_STADIUM_MAIN";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Finish doesn't end this method, so the return is needed to keep the rest from running on
        // a screen that is closing.
        if (Season is not { } current || !CareerGates.CanManageStadium(current) || Stadium is null)
        {
            Finish(true);
            return;
        }

        if (args is StadiumShopCreatedArgs { BuiltShops: var shops })
        {
            OnShopsBuilt(shops);
        }

        UpdateUi();
    }

    /// <summary>
    /// It can be called as often as needed. When a single one of the four sources is missing it
    /// returns before the first label is touched, so the screen never mixes old and new values.
    /// </summary>
    private void UpdateUi()
    {
        if (Stadium is not { } arena
            || CoachTeam is not { } team
            || Season is not { } current
            || StadiumData.GetPopulationMetaById(StadiumPopulationMetadata.PopulationTouristId) is not { } tourists)
        {
            return;
        }

        // The level that is shown is Size + 1, as Size counts from zero.
        StadiumName.Text = arena.Name;
        (Stars.Level, LevelLabel.Text) = (arena.Size + 1, GetString("stadium_level", arena.Size + 1));
        Money.Text = Figures.Till(arena.Money);
        ShowAttendance(arena);
        ShowNextLevel(arena);
        List<VisitorWish> wishes = tourists.ListWishes(arena);
        Wishes.Show(wishes, StadiumPopulationMetadata.ChooseSpeaker(wishes).Say());
        ShowWays(current, arena, team);
        // Before the first game of the season there is no fullness yet, and 0.3 takes its place.
        double fullness = arena.ListSeasonFullness().LastOrDefault(0.3);
        List<MaterialIconKind> missed = [.. wishes.Where(wish => wish.IsMissed).Select(WishIcons.GetIcon)];
        // Each missed wish goes in twice: with food and events missed the list is food, music,
        // food, music.
        Place.Show(team, arena.Size + 1, ListSigns(arena), fullness, [.. RetiredNumbers.List().Select(player => player.JerseyNumber)], [.. missed, .. missed]);
    }

    private void ShowAttendance(Stadium arena)
    {
        bool hasPlayed = arena.ListSeasonAttendances.Count > 0;
        Attendance.Text = Figures.Grouped(hasPlayed ? arena.ListSeasonAttendances[^1] : 0);
        // The order keeps the last line from reading an empty list: no game comes first, then a
        // game without earnings, and only then is the last entry taken. Both texts of the last
        // case get the same sum.
        AttendanceText.Text = !hasPlayed ? GetString("stadium_attendance_no_game")
            : arena.ListSeasonEarnings.Count == 0 ? GetString("stadium_money_zero")
            : GetString(arena.WasSoldOut ? "stadium_sold_out" : "stadium_money_formatter", Figures.Till(arena.ListSeasonEarnings[^1]));
    }

    private void ShowNextLevel(Stadium arena)
    {
        UpgradeButton.IsVisible = arena.CanBuildExtension();
        int price = arena.GetExtensionPrice();
        // The level on show is Size + 1, so the next one is Size + 2: an arena of Size 0 stands at
        // level 1 and is offered level 2.
        NextLevel.Text = GetString("stadium_level", arena.Size + 2);
        NextLevelText.Text = GetString("stadium_next_level", Figures.Grouped(Stadium.CapacityPerExtension), Stadium.ShopsPerSize - arena.UnlockedShopsSpots);
        // The bar must not run past its end when the club has more money than the extension costs.
        NextLevelBar.Ratio = Math.Min(1, arena.Money / price);
        (NextLevelMoney.Text, NextLevelPrice.Text) = (Figures.Till(arena.Money), Figures.Till(price));
    }

    private void OnShopsBuilt(IReadOnlyList<StadiumShop> shops) =>
        Toast(GetString("stadium_new_shop_success", string.Join(", ", shops.Select(built => built.Name))));

    /// <summary>A new level is a feast.</summary>
    private void Celebrate()
    {
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, false);
        // The sound is played in any case; the party needs full motion and is hidden again after
        // PartyTime.
        if (Motion.Instance.IsFull)
        {
            Party.IsVisible = true;
            DispatcherTimer.RunOnce(() => Party.IsVisible = false, PartyTime);
        }
    }

    private void OnRenameClick(object? sender, RoutedEventArgs e)
    {
        if (Stadium is { } arena)
        {
            new StadiumRenameDialog(arena, UpdateUi).Show();
        }
    }

    private void OnWishesClick(object? sender, RoutedEventArgs e) => NavigateToScreen<StadiumTouristsScreen>();
}
