using Avalonia;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Players;

/// <summary>A player before his wardrobe: the jerseys of his past seasons in this career, each with what he did in it, the latest first.</summary>
public sealed partial class PlayerHistoryScreen : AbstractPlayerScreen
{
    /// <summary>How many hang on the rail at a time.</summary>
    private const int OnRail = 3;

    private const int EmptyHangers = 5;

    /// <summary>The moth waits beside this hanger.</summary>
    private static readonly Rect Moth = new(909, 166, 112, 90);

    private PlayerDetailsArgs? args;

    /// <summary>How many newer seasons lie in the drawers.</summary>
    private int skipped;

    public PlayerHistoryScreen() => InitializeComponent();

    private BasketballPlayer? SelectedPlayer => PlayerFinder.FindPlayer(Season, PlayerFinder.GetPlace(args), args);

    public override string GetScreenNameForAnalytics() => "SCREEN_PLAYER_HISTORY";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        this.args = PlayerFinder.Follow(Season, fromBack ? this.args : args as PlayerDetailsArgs);
        if (SelectedPlayer is not { } player)
        {
            Finish(true);
            return;
        }

        PlayerPlace place = PlayerFinder.GetPlace(this.args);
        BasketballTeam? team = place == PlayerPlace.FreeAgents ? null : PlayerFinder.FindTeam(Season, place, this.args?.TeamId);
        Room.Team = Poster.Team = PosterEmblem.Team = team;
        Poster.IsVisible = team is not null;
        Heading.Title = player.Name;
        Face.SetPlayer(player, team);
        LoadHistory().Watch();
    }

    /// <summary>One season more than is shown tells whether there are any.</summary>
    private async Task LoadHistory()
    {
        if (SelectedPlayer is not { } player)
        {
            return;
        }

        int first = skipped;
        List<(int Year, BasketPlayerHistory Season)> past = await BasketballDataContainer.Instance.ListPastSeasons(player.Id, first + OnRail + 1);

        // Once the coach has left, days may be passing.
        if (!IsOnTop || Season is not { } current || first != skipped)
        {
            return;
        }

        Rail.Children.Clear();
        foreach ((int index, (int year, BasketPlayerHistory line)) in past.Skip(first).Take(OnRail).Index())
        {
            PastSeasonCard.Hang(Rail, index, player, line, year, current.GetTeamById(line.TeamId));
        }

        LoadMoreButton.IsVisible = past.Count > first + OnRail;
        NewerButton.IsVisible = first > 0;
        EmptyCard.IsVisible = past.Count == 0;
        Face.Source = Faces.Turn(Face.Source, Faces.Right / 2, past.Count == 0 ? "smile" : "grin");
        if (past.Count == 0)
        {
            Empty.Text = GetString("history_player_none", player.Name);
            for (int i = 0; i < EmptyHangers; i++)
            {
                PastSeasonCard.AddBareHanger(Rail, 507 + 152 * i);
            }

            Rail.Add(new SceneView { Scene = "closet.moth" }, Moth);
        }
    }

    private void Turn(int seasons)
    {
        skipped += seasons;
        LoadHistory().Watch();
    }

    private void OnSeasonClick(object? sender, RoutedEventArgs e) => NavigateToScreen<SeasonScreen>();

    private void OnLoadMoreClick(object? sender, RoutedEventArgs e) => Turn(OnRail);

    private void OnNewerClick(object? sender, RoutedEventArgs e) => Turn(-OnRail);
}
