/*
 * Sets out a club's trophies as a row of buttons, each opening a flyout with the trophy's story
 * and the years it was won. Show rebuilds the shelf from the places it is given, CreatePlace makes
 * the button and TellStory the content of its flyout. A trophy not yet won keeps its place but is
 * drawn dimly, and its story can be read all the same.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Trophy = Vexa.Game.League.TrophyCabinet.Trophy;

namespace Vexa.Desktop.Screens.Trophies;

/// <summary>A club's trophies side by side. Whoever takes one in his hand reads how it was won, and when.</summary>
public sealed partial class TrophyShelf : GameControl
{
    private const float EmptyLight = 0.22f;
    private const double StoryWidth = 300;
    private const double LongestStory = 320;

    public TrophyShelf() => InitializeComponent();

    public void Show(IEnumerable<TrophyCabinet.Place> places)
    {
        Places.Children.Clear();
        Places.Children.AddRange(places.Select(place => CreatePlace(place)));
    }

    private Button CreatePlace(TrophyCabinet.Place place)
    {
        Picture picture = Picture.Find(GetPicture(place.Trophy));
        // The trophy's enum value is the index into this array, and into the one with the stories.
        // A new trophy needs an entry at the same position in both.
        string name = GetStringArray("awards_shelf")[(int)place.Trophy];
        TextBlock label = new() { Text = name, Classes = { "small", place.Count > 0 ? "strong" : "quiet" }, TextAlignment = TextAlignment.Center, TextWrapping = TextWrapping.Wrap, Margin = new(0, 6, 0, 0) };
        // The label is docked and comes first among the children, because a DockPanel gives its
        // last child the room that is left, and that is the trophy.
        DockPanel.SetDock(label, Dock.Bottom);
        Panel trophy = new() { Children = { new PictureView { Source = place.Count > 0 ? picture : new UnlitPicture(picture, EmptyLight), Classes = { "trophy" }, HorizontalAlignment = HorizontalAlignment.Center } } };
        // The number is shown from two on. One is told by the lit picture, none by the dim one.
        if (place.Count > 1)
        {
            trophy.Children.Add(new Border
            {
                Classes = { "count" },
                Child = new TextBlock { Text = Figures.Whole(place.Count), FontWeight = FontWeight.Bold, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center },
            });
        }

        return new Button
        {
            Classes = { "trophy" },
            Content = new DockPanel { Children = { label, trophy } },
            Flyout = new ButtonFlyout { Placement = PlacementMode.Top, Content = TellStory(place, name) },
        };
    }

    private StackPanel TellStory(TrophyCabinet.Place place, string name)
    {
        StackPanel years = new() { Spacing = 4 };
        // The years are turned round for display. A winning that names no winner is credited to
        // everybody.
        years.Children.AddRange(place.Years.Reverse().Select(winning => new FactLine(
            winning.Winner ?? GetString("awards_everybody"), RingTexts.DescribeSeason(winning))));
        // The list of years scrolls once it is higher than LongestStory, and is hidden when there
        // are no years to list.
        return new StackPanel
        {
            Width = StoryWidth,
            Margin = new(16, 14),
            Spacing = 8,

            // Escape reaches the story, and not the screen beneath it.
            Focusable = true,
            FocusAdorner = null,
            Children =
            {
                new TextBlock { Text = name, Classes = { "panel-title" } },
                new TextBlock { Text = GetStringArray("awards_shelf_stories")[(int)place.Trophy], Classes = { "small", "second" }, TextWrapping = TextWrapping.Wrap },
                new ScrollViewer { Content = years, MaxHeight = LongestStory, IsVisible = place.Years.Count > 0 },
            },
        };
    }

    /// <summary>
    /// The first, second and third league title share one picture. Whatever is not named here gets
    /// the common award.
    /// </summary>
    private static string GetPicture(Trophy trophy) => trophy switch
    {
        Trophy.ConferenceTitle => "trophy_conference",
        Trophy.LeagueTitle or Trophy.SecondTitle or Trophy.ThirdTitle => "trophy_league",
        _ => "trophy_award",
    };
}
