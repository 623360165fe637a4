using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Players;

/// <summary>The jerseys that a player wore in past seasons of the career, each with what he did in it, the latest first.</summary>
public sealed partial class PlayerHistoryScreen : AbstractPlayerScreen
{
    /// <summary>How many seasons are shown at first, and after each wish for more.</summary>
    private static readonly int[] Steps = [3, 7, 20];

    private PlayerDetailsArgs? args;
    private int step;

    public PlayerHistoryScreen() => InitializeComponent();

    private BasketballPlayer? selectedPlayer => PlayerFinder.FindPlayer(season, PlayerFinder.GetPlace(args), args);

    public override string GetScreenNameForAnalytics() => "SCREEN_PLAYER_HISTORY";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        this.args = PlayerFinder.Follow(season, fromBack ? this.args : args as PlayerDetailsArgs);
        if (selectedPlayer is not { } player)
        {
            Finish(true);
            return;
        }

        PlayerPlace place = PlayerFinder.GetPlace(this.args);
        Band.Show(player, place == PlayerPlace.FreeAgents ? null : PlayerFinder.FindTeam(season, place, this.args?.TeamId), GetString("history_subtitle"));
        LoadHistory().Watch();
    }

    /// <summary>One season more than is shown tells whether there are any.</summary>
    private async Task LoadHistory()
    {
        if (selectedPlayer is not { } player)
        {
            return;
        }

        int shown = Steps[step];
        List<(int Year, BasketPlayerHistory Season)> past = await BasketballDataContainer.Instance.ListPastSeasons(player.id, shown + 1);

        // Once the coach has left, days may be passing.
        if (ScreenManager.CurrentScreen != this || season is not { } current)
        {
            return;
        }

        Seasons.Children.Clear();
        Seasons.Children.AddRange(past.Take(shown).Select(entry =>
            new PastSeasonCard(player, entry.Season, entry.Year + current.GetSeasonConfig().OriginYear - 1, current.GetTeamById(entry.Season.TeamId))));
        LoadMoreButton.IsVisible = past.Count > shown && step < Steps.Length - 1;
        EmptyCard.IsVisible = past.Count == 0;
        Empty.Text = GetString("history_player_none", player.name);
    }

    private void OnSeasonClick(object? sender, RoutedEventArgs e) => NavigateToScreen<SeasonScreen>();

    private void OnLoadMoreClick(object? sender, RoutedEventArgs e)
    {
        step++;
        LoadHistory().Watch();
    }
}
