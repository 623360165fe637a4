/*
 * Presents one show with its gains, a field for the attraction and the booking button. Show fills
 * everything and decides whether booking is possible; the button then only raises BookClicked.
 * Attraction gives the name typed in the field, or draws one if that is empty, and is null for a
 * show that takes no name.
 */
using Avalonia.Automation;
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>What a show brings, who is to appear in it, and the button that books it.</summary>
public sealed partial class ShowDetails : GameControl
{
    /// <summary>
    /// Null until Show has run. Attraction draws anew at each reading while the field is empty, so
    /// a caller should read it once and keep the result.
    /// </summary>
    private StadiumEvent? shown;

    public ShowDetails() => InitializeComponent();

    public event EventHandler? BookClicked;

    /// <summary>Whom or what the coach wants to see; somebody is found when he doesn't say. Nothing for a show that is its own attraction.</summary>
    public string? Attraction => shown is not { } show || !show.IsCustomizable() ? null
        : Strings.CleanInput(NameInput.Text ?? "") is { Length: > 0 } named ? named
        : Draw(show);

    public void Show(Stadium stadium, StadiumEvent show)
    {
        shown = show;
        Motif.Scene = show.Picture;
        NameLabel.Text = show.Name;
        DescriptionLabel.Text = show.Description;
        Gains.Children.Clear();
        // The bonus counts thousands of people here: 3 becomes 3,000. The line below passes the
        // same number on as it is.
        AddGain(MaterialIconKind.SeatOutline, GetString("market_show_people", Figures.Grouped(show.Bonus * 1000)));
        AddGain(MaterialIconKind.CashRegister, GetString("market_show_money", show.Bonus));
        AddGain(MaterialIconKind.CameraOutline, GetString("market_show_tourists"));
        Worth.Show(show.FansPoints, show.FamilyPoints);

        Naming.IsVisible = show.IsCustomizable();
        HelpLabel.Text = show.Help;
        // Keeps a name typed for the show seen before from being used for this one.
        NameInput.Text = "";
        NameInput.PlaceholderText = show.FieldHint;
        AutomationProperties.SetName(NameInput, show.FieldHint);

        // A show already booked is named first, whether or not the money would do. Null means no
        // objection, and that alone enables the button below.
        string? refusal = stadium.UpcomingEvent is { } booked ? GetString("market_show_booked", booked.EventAttractionName)
            : ArenaShows.IsAffordable(stadium, show) ? null
            : GetString("stadium_new_event_error_money");
        RefusalLabel.IsVisible = refusal is not null;
        RefusalLabel.Text = refusal;
        BookButton.IsEnabled = refusal is null;
        BookButton.Content = GetString("market_show_book", Figures.Till(show.Price));
    }

    /// <summary>A film, a band, or one of the coach's own players.</summary>
    private string Draw(StadiumEvent show) => show.Type switch
    {
        StadiumEvent.EventType.TYPE_PLAYER_PROMO => CoachedTeam.Find() is BasketballTeam team && team.ListPlayers.Sample() is { } player ? player.Name : show.Name,
        StadiumEvent.EventType.TYPE_MOVIE => GetStringArray("stadium_event_movies").Sample() ?? show.Name,
        _ => GetStringArray("stadium_event_concert_bands").Sample() ?? show.Name,
    };

    private void AddGain(MaterialIconKind icon, string text) => Gains.Children.Add(new IconLine(icon, text));

    /// <summary>
    /// Puts the drawn name into the field, where the coach can change it and Attraction then finds
    /// it.
    /// </summary>
    private void OnDrawClick(object? sender, RoutedEventArgs e) => NameInput.Text = shown is null ? "" : Draw(shown);

    private void OnBookClick(object? sender, RoutedEventArgs e) => BookClicked?.Invoke(this, EventArgs.Empty);
}
