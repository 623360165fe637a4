/*
 * Hangs the members of the hall of fame on a wall, with the coach and some of his players as
 * visitors before it. All of it is filled on a forward visit only; coming back leaves the wall as
 * it was. A click on a member arrives as a routed row event and opens his card.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.League;

/// <summary>The hall of fame: a niche for each of the greatest, club by club.</summary>
public sealed partial class HofScreen : AbstractPlayerScreen
{
    private const int Guests = 3;

    public HofScreen()
    {
        InitializeComponent();
        // The handler sits on the screen and catches the event as it comes up from the rows. The
        // cast requires that what they carry is a HofPlayer.
        AddHandler(RowList.RowOpenedEvent, (_, e) => OnPlayerOpened((HofPlayer)e.Item));
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_HOF";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack || Season is not { } current)
        {
            return;
        }

        List<HofPlayer> members = [.. HallOfFame.List(current, CoachTeam).SelectMany(entry => entry.Players.Select(player => HofPlayer.Of(player, entry.Team)))];
        Wall.ItemsSource = HofRow.Hang(members);
        Wall.IsVisible = Floor.IsVisible = members.Count > 0;
        Empty.IsVisible = members.Count == 0;
        if (CoachTeam is { } team)
        {
            // The coach stands first, followed by the three youngest of the team, or by fewer if
            // the team is smaller: four visitors at most.
            Visitors.ItemsSource = team.ListPlayers.OrderBy(player => player.Age).Take(Guests).Select(Avatar.Of).Prepend(Person.CoachOf(team))
                .Select(person => new UnlitPicture(TeamUiUtils.GetPortrait(person, team, hasGround: false), 0)).ToList();
            HallOfFame.CompleteRetiredPlayers(current, team);
        }
    }

    private void OnPlayerOpened(HofPlayer player) => NavigateToScreen<PlayerDetailsScreen>(new PlayerDetailsArgs(player.TeamId, player.Id, isHof: true));

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnHistoryClick(object? sender, RoutedEventArgs e) => NavigateToScreen<HistoryScreen>();

    private void OnRecordsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<LeagueRecordsScreen>();

    private void OnLegendsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<LegendsCollectionScreen>();

    private void OnNextGameClick(object? sender, RoutedEventArgs e) => ScreenManager.SwitchTo<NextGameScreen>();
}
