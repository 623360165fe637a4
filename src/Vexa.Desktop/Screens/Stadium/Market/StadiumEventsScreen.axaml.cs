/*
 * Lets the coach pick a show and book it for the arena. OnNavigateTo fills the wall with posters
 * and chooses one; each click goes through Choose, which keeps selectedEvent, the marked poster
 * and the details in step. OnValidateClick then books selectedEvent and closes the screen.
 */
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The posters of all shows that the coach can put on at his next home game.</summary>
public sealed partial class StadiumEventsScreen : StadiumBaseScreen
{
    private StadiumEvent? selectedEvent;

    public StadiumEventsScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Stadium is not { } arena)
        {
            Finish(true);
            return;
        }

        Till.Show(arena);
        List<StadiumEvent> shows = ArenaShows.ListShows();
        Posters.Children.Clear();
        foreach (StadiumEvent show in shows)
        {
            StadiumEventCell poster = new(show, ArenaShows.IsAffordable(arena, show));
            poster.Click += (_, _) => Choose(arena, show);
            Posters.Children.Add(poster);
        }

        // Starts with the first show in the list that the arena can afford, or else with the
        // cheapest, so the list must not be empty.
        Choose(arena, shows.Find(show => ArenaShows.IsAffordable(arena, show)) ?? shows.MinBy(show => show.Price)!);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_STADIUM_EVENTS";

    private void Choose(Stadium arena, StadiumEvent show)
    {
        selectedEvent = show;
        foreach (StadiumEventCell poster in Posters.Children.OfType<StadiumEventCell>())
        {
            poster.Classes.Set("chosen", poster.Event == show);
            if (poster.Event == show)
            {
                // Tab enters the wall at the chosen poster when the wall is a single tab stop.
                KeyboardNavigation.SetTabOnceActiveElement(Posters, poster);
            }
        }

        Details.Show(arena, show);
    }

    private async void OnValidateClick(object? sender, EventArgs e)
    {
        if (Stadium is not { } arena || selectedEvent is not { } show || CoachTeam is not { } team)
        {
            return;
        }

        string attraction = Details.Attraction ?? show.Name;
        StadiumEvent.Audience? audience = show.HasAdvancedCustomization ? await new ShowWishesPopup(show, attraction, arena, team).Show() : null;
        // A show with wishes needs an audience, so closing the popup without one stops here,
        // before Book is called. When Book returns false the screen also stays open, without the
        // event, toast or sound.
        if ((show.HasAdvancedCustomization && audience is null) || !ArenaShows.Book(arena, show, attraction, audience))
        {
            return;
        }

        SendEvent("EVENT_STADIUM_EVENT_CREATION");
        Toast(GetString("stadium_new_event_success", attraction));
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Finish(true);
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
