/*
 * Shows the offered achievements in one section per category and lets the player share those he
 * has won. OnNavigateTo builds the sections once from AchievementRow.List, and CreateCard makes a
 * button for a won achievement and a plain panel for a locked one. Share is also used by the
 * trophy room.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Screens.Trophies;

/// <summary>Everything that a player can achieve in all his careers. What he has achieved can be shared.</summary>
public sealed partial class AchievementsScreen : AbstractPlayerScreen
{
    private const int Columns = 3;
    private const double Gap = 12;

    public AchievementsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_ACHIEVEMENTS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the sections are still there, and building them again would show each
        // twice.
        if (fromBack || Season is not { } current)
        {
            return;
        }

        List<AchievementRow> rows = AchievementRow.List();
        Subtitle = GetString("achievements_count", rows.Count(row => row.IsUnlocked), rows.Count);
        // Grouping keeps the order of the rows, which List has sorted by category and then by
        // difficulty.
        foreach (IGrouping<Achievement.AchievementCategory, AchievementRow> section in rows.GroupBy(row => row.Category))
        {
            UniformGrid cards = new() { Columns = Columns, ColumnSpacing = Gap, RowSpacing = Gap };
            cards.Children.AddRange(section.Select(CreateCard));
            // The category's number picks the title, so the texts must stand in the order of the
            // enum.
            Sections.Children.Add(new StackPanel
            {
                Spacing = Gap,
                Children = { new TextBlock { Text = GetStringArray("achievements_sections")[(int)section.Key], Classes = { "panel-title" } }, cards },
            });
        }

        if (!AchievementsEngine.CanUnlockAchievementsInSave(current) && !current.Mode.FollowsOnePlayer)
        {
            ToastWithTranslation("achievements_no_unlock");
        }
    }

    /// <summary>Copies the news for the player's friends.</summary>
    internal static void Share(GameControl place, AchievementRow achievement) =>
        place.CopyToClipboard(place.GetString("achievements_share", achievement.Name), "achievements_share_done").Watch();

    private Control CreateCard(AchievementRow row)
    {
        // The class has to be set before the data context: the cell looks for it when the context
        // changes, and in the other order the rarity would stay hidden.
        AchievementCell cell = new() { Classes = { "large" }, DataContext = row };
        if (!row.IsUnlocked)
        {
            return new Border { Classes = { "panel" }, Padding = new(16, 12), Child = cell };
        }

        Button card = new() { Classes = { "achievement" }, Content = cell };
        ToolTip.SetTip(card, GetString("achievements_share_hint"));
        card.Click += (_, _) => Share(this, row);
        return card;
    }
}
