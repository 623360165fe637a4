/*
 * Fills a farewell night with a player's honors, totals and ratings, and offers two ways to go on.
 * OnNavigateTo builds it all once, with AddWay making the two large buttons and ListHonors the
 * banners. Both buttons end in GoOn, which asks for a confirmation and then switches to
 * EndSeasonScreen with the chosen successor. Nothing about the season or the player is changed
 * here; the choice only travels in the arguments.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A franchise player's jersey goes up to the roof; his child, or he himself as a coach, goes on.</summary>
public sealed partial class MyPlayerEndScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Set once a way is confirmed and not reset, so this screen switches to the end of the season
    /// at most once.
    /// </summary>
    private bool isGoingOn;

    public MyPlayerEndScreen() => InitializeComponent();

    private static BasketballPlayer? Player => CoachTeam is { } team ? MyPlayerEngine.GetInstance().GetPlayerFromTeam(team) : null;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Two objects describe him: the record from the engine holds ratings and challenge mode,
        // while the player from the team holds statistics, name and jersey number. If either, the
        // season or the team is missing, the screen closes.
        if (Season is not { } current || CoachTeam is not { } team || MyPlayerEngine.GetInstance().GetPlayer() is not { } record || Player is not { } player)
        {
            Logger.Log("No franchise player or not in team!");
            Finish(true);
            return;
        }

        // The night is still built on a return. Everything below adds to its panels without
        // clearing them, so a second run would double banners, buttons, totals and ratings.
        if (fromBack)
        {
            return;
        }

        LastNight.AddBanners(Night, team, [.. ListHonors(current, player)]);
        LastNight.AddJersey(Night, TeamUiUtils.GetJersey(team, player.JerseyNumber));
        // The first Rect is the button's place, the second the shadow's: 239 wide and 325 high
        // from (348, 332), so it reaches (587, 657).
        AddWay("ChildButton", "end.child", "my_player_end_child", MaterialIconKind.HumanMaleChild, LastNight.ChildPlace, new Rect(348, 332, 239, 325), HorizontalAlignment.Right, OnPlayAsChildClick);
        AddWay("ManagerButton", "end.coach", "my_player_end_manager", MaterialIconKind.Whistle, LastNight.CoachPlace, new Rect(867, 234, 309, 420), HorizontalAlignment.Left, OnPlayAsManagerClick);
        LastNight.AddPlayer(Night, player, team);
        PlayerName.Text = player.Name;
        Score.Text = Figures.Grouped(MyPlayerEngine.GetInstance().GetCareerScore(current));
        Totals.Children.AddRange(
        [
            CreateTotal("my_player_end_points", player.GetTotalPointsMade()),
            CreateTotal("my_player_end_rebounds", player.GetTotalRebounds()),
            CreateTotal("my_player_end_assists", player.GetTotalAssists()),
        ]);
        // A label's position in the string array is also the index of its rating, so the order of
        // the array must match GetRatingByIndex.
        Ratings.Children.AddRange(GetStringArray("draft_custom_stats").Select((label, i) => CreateRating(label, record.GetRatingByIndex(i))));
        DuelsButton.IsVisible = record.IsChallengeMode;
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_END";

    private IEnumerable<(string Name, int? Count)> ListHonors(BasketballSeason current, BasketballPlayer player)
    {
        // Honors with a count of zero are left out, and one ring takes the singular text. Two MVP
        // titles, one ring and no all-star game give two banners, with the counts 2 and 1.
        int rings = SeasonTitles.CountRings(player);
        foreach ((string key, int count) in new[]
        {
            ("my_player_end_mvp", player.CountTitles(BasketballPlayer.TitleMvp)),
            (rings == 1 ? "my_player_end_ring" : "my_player_end_rings", rings),
            ("my_player_end_all_star", player.CountTitles(BasketballPlayer.TitleAllStar)),
        })
        {
            if (count > 0)
            {
                yield return (GetString(key), count);
            }
        }

        // The hall of fame is a yes or no, so its banner carries null instead of a count.
        if (current.IsPlayerWorthyOfTheHall(player))
        {
            yield return (GetString("hof_title"), null);
        }
    }

    /// <summary>A shadow on the wall, and before it what it stands for.</summary>
    private void AddWay(string name, string scene, string key, MaterialIconKind icon, Rect place, Rect shadow, HorizontalAlignment side, EventHandler<RoutedEventArgs> act)
    {
        Icon sign = new() { Kind = icon, Size = 26, VerticalAlignment = VerticalAlignment.Center };
        // Bound to the resource instead of a fixed brush, so the icon follows when the theme
        // changes.
        sign[!ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("text");
        StackPanel words = new()
        {
            VerticalAlignment = VerticalAlignment.Center,
            Spacing = 2,
            Children =
            {
                new TextBlock { Text = GetString(key), FontSize = 16, FontWeight = FontWeight.Bold, TextTrimming = TextTrimming.CharacterEllipsis },
                new TextBlock { Text = GetString($"{key}_hint"), FontSize = 13, LineHeight = 16, Opacity = 0.8, FontWeight = FontWeight.Medium, TextWrapping = TextWrapping.Wrap },
            },
        };
        Border card = new() { Classes = { "card" }, HorizontalAlignment = side, Child = new DockPanel { HorizontalSpacing = 18, Children = { sign, words } } };
        // Shadow and card lie together inside the button, so a click on either takes this way.
        Button way = new() { Name = name, Classes = { "drawn", "way" }, Content = new Panel { Children = { LastNight.MakeShadow(scene, place, shadow), card } } };
        // The content is a panel and not a text, so screen readers need the name set by hand.
        AutomationProperties.SetName(way, GetString(key));
        way.Click += act;
        Night.Add(way, place);
    }

    private StackPanel CreateTotal(string key, int total) => new()
    {
        Classes = { "total" },
        Children = { new TextBlock { Text = Figures.Grouped(total), Classes = { "figure" } }, new TextBlock { Text = GetString(key), Classes = { "small", "second" } } },
    };

    private static StackPanel CreateRating(string label, int rating) => new()
    {
        Spacing = 5,
        Children =
        {
            new DockPanel
            {
                // The first child docks to the left and the last one fills what is left, which
                // lets the label align to the far right edge.
                Children =
                {
                    new TextBlock { Text = Figures.Whole(rating), FontSize = 22, FontWeight = FontWeight.ExtraBold, LetterSpacing = -0.6 },
                    new TextBlock { Text = label, Classes = { "small", "second" }, HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Center },
                },
            },
            CreateBar(rating),
        },
    };

    /// <summary>
    /// The bar takes a share, so a rating of 73 becomes 0.73. Dividing by 100.0 matters: with
    /// integers, any rating below 100 would give 0.
    /// </summary>
    private static RatioBar CreateBar(int rating)
    {
        RatioBar bar = new() { Height = 5, Ratio = rating / 100.0 };
        bar[!RatioBar.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("mark");
        bar[!RatioBar.BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("s3");
        return bar;
    }

    private void OnSeePlayerDetailsClick(object? sender, RoutedEventArgs e) => SeePlayerDetails(CoachTeam, Player);

    private void OnMpModeClick(object? sender, RoutedEventArgs e) => GoToMpMode(ScreenManager, Season, null);

    /// <summary>
    /// The key serves three texts in GoOn: itself as title and as confirm button, and with "_text"
    /// added as the question.
    /// </summary>
    private void OnPlayAsChildClick(object? sender, RoutedEventArgs e) =>
        GoOn("my_player_end_child", "EVENT_MY_PLAYER_END_CHILD", Successor.Child).Watch();

    private void OnPlayAsManagerClick(object? sender, RoutedEventArgs e) =>
        GoOn("my_player_end_manager", "EVENT_MY_PLAYER_END_MANAGER", Successor.Coach).Watch();

    /// <summary>He retires when his last season is closed.</summary>
    private async Task GoOn(string key, string report, Successor successor)
    {
        // The flag is checked before the popup, to open none once a way is taken, and again after
        // it, because another popup may have been confirmed during the wait.
        if (isGoingOn || !await new ConfirmPopup(GetString(key), GetString($"{key}_text"), GetString("my_player_end_keep"), GetString(key)).Show() || isGoingOn)
        {
            return;
        }

        // Set before the event and the switch, so that a popup confirmed later finds the way
        // already taken.
        isGoingOn = true;
        SendEvent(report);
        ScreenManager.SwitchTo<EndSeasonScreen>(new EndSeasonArgs(new SeasonChoices(Successor: successor)));
    }
}
