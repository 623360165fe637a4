using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>The stamp of the club that a letter comes from, cancelled on the day on which it was sent.</summary>
public sealed partial class Postmark : GameControl
{
    private const int LongestNumber = 3;

    public Postmark() => InitializeComponent();

    /// <param name="sender">The club.</param>
    /// <param name="day">What the mark says; without it the stamp isn't cancelled.</param>
    public void Show(SportsTeam? sender, string day)
    {
        Stamp.Team = sender;
        Emblem.Team = sender;
        City.Text = sender?.CityOrName();
        City.Foreground = new ImmutableSolidColorBrush(Tones.WriteOn(TeamUiUtils.ParseColor(sender?.Color)));
        Day.Text = day;
        Day.FontSize = day.Length > LongestNumber ? 9 : 16;
        Mark.IsVisible = day.Length > 0;
    }
}
