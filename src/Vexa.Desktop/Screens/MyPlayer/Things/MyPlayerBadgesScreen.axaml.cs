/*
 * Lists all badge categories as banners, with a total count above them. OnNavigateTo rebuilds the
 * list from the metadata on each visit and closes the screen when there is no franchise player.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The franchise player's badges, on banners under the roof of his arena.</summary>
public sealed partial class MyPlayerBadgesScreen : AbstractMyFranchisePlayerScreen
{
    public MyPlayerBadgesScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        BackButton.IsVisible = ScreenManager.CanGoBack();
        if (FranchisePlayer is not { } player)
        {
            Finish(true);
            return;
        }

        List<MyPlayerBadgesCategory> categories = GetMetadata().BadgesCategories.ListCategories;
        // The total is summed over the categories: two with 4 and 6 badges give 10. The unlocked
        // count comes straight from the player's own list.
        Count.Text = GetString("my_player_badges_unlocked", player.ListUnlockedBadges.Count, categories.Sum(category => category.ListBadges.Count));
        // Cleared first, because OnNavigateTo can run again on the same screen and would otherwise
        // add each banner twice.
        Banners.Children.Clear();
        foreach (MyPlayerBadgesCategory category in categories)
        {
            MyPlayerBadgeCategoryCell banner = new();
            banner.SetCategory(category, player);
            Banners.Children.Add(banner);
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_BADGES";

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
