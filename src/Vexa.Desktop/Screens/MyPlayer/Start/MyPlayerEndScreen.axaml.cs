using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A franchise player's jersey goes up to the roof; his child, or he himself as a coach, goes on.</summary>
public sealed partial class MyPlayerEndScreen : AbstractPlayerScreen
{
    private bool isStartingAsChild;

    public MyPlayerEndScreen() => InitializeComponent();

    private static BasketballPlayer? Player => coachTeam is { } team ? MyPlayerEngine.GetInstance().GetPlayerFromTeam(team) : null;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (season is not { } current || coachTeam is not { } team || MyPlayerEngine.GetInstance().GetPlayer() is not { } record || Player is not { } player)
        {
            Logger.Log("No franchise player or not in team!");
            Finish(true);
            return;
        }

        if (fromBack)
        {
            return;
        }

        Jersey.Source = TeamUiUtils.GetJersey(team, player.JerseyNumber);
        PlayerName.Text = player.name;
        Score.Text = Figures.Grouped(MyPlayerEngine.GetInstance().GetCareerScore(current));
        Achievements.Children.AddRange(ListAchievements(current, player).Select(text => new AwardChipCell { Award = text }));
        Ratings.Children.AddRange(GetStringArray("draft_custom_stats").Select((label, i) => CreateRating(label, record.GetRatingByIndex(i))));
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_END";

    private IEnumerable<string> ListAchievements(BasketballSeason current, BasketballPlayer player)
    {
        if (current.IsPlayerWorthyOfTheHall(player))
        {
            yield return GetString("hof_title");
        }

        foreach ((string key, int count) in new[]
        {
            ("my_player_end_mvp", player.CountTitles(BasketballPlayer.TITLE_MVP)),
            ("my_player_end_all_star", player.CountTitles(BasketballPlayer.TITLE_ALL_STAR)),
            ("my_player_end_rings", player.CupTitles),
        })
        {
            if (count > 0)
            {
                yield return GetString(key, count);
            }
        }

        yield return GetString("my_player_end_points", player.GetTotalPointsMade());
        yield return GetString("my_player_end_rebounds", player.GetTotalRebounds());
        yield return GetString("my_player_end_assists", player.GetTotalAssists());
    }

    private static StackPanel CreateRating(string label, int rating) => new()
    {
        Spacing = 6,
        Children =
        {
            new TextBlock { Text = Figures.Whole(rating), Classes = { "figure" }, TextAlignment = Avalonia.Media.TextAlignment.Center },
            CreateBar(rating),
            new TextBlock { Text = label, Classes = { "caption", "second" }, TextAlignment = Avalonia.Media.TextAlignment.Center },
        },
    };

    private static RatioBar CreateBar(int rating)
    {
        RatioBar bar = new() { Height = 6, Ratio = rating / 100.0 };
        bar[!RatioBar.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("text");
        bar[!RatioBar.BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("s3");
        return bar;
    }

    private void OnSeePlayerDetailsClick(object? sender, RoutedEventArgs e) => SeePlayerDetails(coachTeam, Player);

    private void OnPlayAsChildClick(object? sender, RoutedEventArgs e) =>
        GoOn("my_player_end_child", "EVENT_MY_PLAYER_END_CHILD", (current, team, profile) => MyPlayerEngine.GetInstance().PlayWithChild(current, team, profile)).Watch();

    private void OnPlayAsManagerClick(object? sender, RoutedEventArgs e) =>
        GoOn("my_player_end_manager", "EVENT_MY_PLAYER_END_MANAGER", (current, team, profile) => MyPlayerEngine.GetInstance().StartCareerManager(current, team, profile)).Watch();

    private async Task GoOn(string key, string report, Action<BasketballSeason, BasketballTeam, PlayerProfile> retire)
    {
        if (isStartingAsChild || !await new ConfirmPopup(GetString(key), GetString($"{key}_text"), GetString("my_player_end_keep"), GetString(key)).Show() || isStartingAsChild)
        {
            return;
        }

        isStartingAsChild = true;
        (BasketballSeason current, BasketballTeam team, PlayerProfile profile) = (season!, coachTeam!, playerProfile!);
        CareerStepResult result = await CareerStep.Run(() =>
        {
            retire(current, team, profile);
            Career.Save(withGameDays: false);
            return Task.CompletedTask;
        });
        if (!result.IsDone)
        {
            isStartingAsChild = false;
            ToastWithTranslation("error_unexpected");
            return;
        }

        SendEvent(report);
        ScreenManager.SwitchTo<EndSeasonScreen>();
    }
}
