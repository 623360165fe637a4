/*
 * Rebuilds the list from the end of the feed on every UpdateUi, with a new PersonaCell for each
 * post, and scrolls back to the top.
 */
using Avalonia;

namespace Vexa.Desktop.Widgets;

/// <summary>The newest posts of the league's feed, the latest first.</summary>
public sealed partial class PersonaView : GameControl
{
    public PersonaView() => InitializeComponent();

    public int MessagesToDisplay { get; set; } = 3;

    public void UpdateUi<T>(AbstractPlayerScreen screen, IReadOnlyList<T> listTeams) where T : SportsTeam
    {
        // Through AsEnumerable this is LINQ's Reverse, which leaves the feed's own list in its
        // order.
        List<PersonaMessage> messages = [.. Career.Feed.GetListMessages().AsEnumerable().Reverse().Take(MessagesToDisplay)];
        Cells.Children.Clear();
        foreach (PersonaMessage message in messages)
        {
            PersonaCell cell = new();
            cell.SetMessage(screen, message, listTeams, message == messages[^1]);
            Cells.Children.Add(cell);
        }

        EmptyView.IsVisible = messages.Count == 0;
        Scroll.Offset = default(Vector);
    }
}
