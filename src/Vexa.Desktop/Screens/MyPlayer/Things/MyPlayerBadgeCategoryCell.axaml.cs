/*
 * Fills a banner with a category's name, progress, reward and one MyPlayerBadgeCell for each
 * badge.
 */
using Avalonia.Controls.Shapes;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A banner with the badges of one category. When the last of them is on it, it gets a golden hem.</summary>
public sealed partial class MyPlayerBadgeCategoryCell : GameControl
{
    private const double HemWidth = 4;

    public MyPlayerBadgeCategoryCell() => InitializeComponent();

    /// <summary>
    /// Meant for one call on a new cell: badges are added without clearing the old ones, and the
    /// golden hem isn't taken off again.
    /// </summary>
    public void SetCategory(MyPlayerBadgesCategory category, MyFranchisePlayer player)
    {
        CategoryName.Text = category.Name;
        Count.Text = GetString("my_player_badges_unlocked", category.ListBadges.Count(badge => player.IsBadgeUnlocked(badge.Id)), category.ListBadges.Count);
        // One flag decides both the reward text and the hem, so a banner can't call the reward
        // paid without showing the gold.
        bool isComplete = category.HasAllBadgesUnlocked(player);
        Reward.Text = GetString(isComplete ? "my_player_badges_reward_paid" : "my_player_badges_reward", category.RewardFranchisePoints);
        if (isComplete)
        {
            Cloth[!Shape.StrokeProperty] = new DynamicResourceExtension("gold");
            Cloth.StrokeThickness = HemWidth;
        }

        foreach (MyPlayerBadge badge in category.ListBadges)
        {
            MyPlayerBadgeCell cell = new();
            cell.SetBadge(badge, player.IsBadgeUnlocked(badge.Id));
            Badges.Children.Add(cell);
        }
    }
}
