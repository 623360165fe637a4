/*
 * Lists the universities of both leagues as clickable pennants above a campus in the colour of the
 * best-ranked one. Each visit, also one by the back button, runs OnNavigateTo, which sets the
 * buttons, paints the campus and has ShowLeague refill both panels. ShowLeague takes its share of
 * the one ranked list and turns each university into a button with CreatePennant. A click there
 * leads to UniversityScreen with the id of the university.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>The universities' two leagues, each from its best.</summary>
public sealed partial class UniversitiesListScreen : AbstractPlayerScreen
{
    public UniversitiesListScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        MyUniversityButton.IsVisible = UniversityEngine.GetInstance().GetMyUniversityData() is not null;
        PicksButton.IsVisible = Career.Mode is { LeadsTeam: true, HasDraft: true };
        // Needs at least one ranked university, since the first entry is read without a check.
        Color best = UniversityEngine.GetInstance().GetRankedListUniversities()[0].GetColor();
        // The picture is made for day or night when Campus asks, and the colour is fixed here.
        Campus.Show(isDay => CampusPicture.Complete(best) with { IsDay = isDay });
        ShowLeague(FirstLeague, isFirst: true);
        ShowLeague(SecondLeague, isFirst: false);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_UNIVERSITIES_LIST";

    private void ShowLeague(Panel league, bool isFirst)
    {
        // Without this a second visit would append the same pennants again.
        league.Children.Clear();
        // The index is counted after the filter, so the ranking starts at 1 in each league,
        // whatever the place in the common list.
        league.Children.AddRange(UniversityEngine.GetInstance().GetRankedListUniversities()
            .Where(university => university.IsInFirstLeague == isFirst)
            .Select((university, index) => CreatePennant(university, index + 1)));
    }

    /// <summary>
    /// The flag and the text share one Panel, where later children lie on top, so the Pennant has
    /// to come first. In the DockPanel the names come last, because the last child fills what the
    /// ranking and the right side leave over.
    /// </summary>
    private Button CreatePennant(UniversityData university, int ranking)
    {
        bool isMine = UniversityEngine.GetInstance().IsManaging(university);
        Button pennant = new()
        {
            Classes = { "pennant" },
            Content = new Panel
            {
                Children =
                {
                    new Pennant(),
                    new DockPanel
                    {
                        Margin = new Thickness(24, 0, 40, 0),
                        HorizontalSpacing = 14,
                        Children =
                        {
                            new TextBlock { Text = Figures.Whole(ranking), FontSize = 20, FontWeight = FontWeight.ExtraBold, Width = 28, VerticalAlignment = VerticalAlignment.Center },
                            CreateRightSide(isMine, university.Friendship),
                            new StackPanel
                            {
                                VerticalAlignment = VerticalAlignment.Center,
                                Children =
                                {
                                    new Widgets.NameText { Text = university.GetName(), FontSize = 18, FontWeight = FontWeight.Bold },
                                    new Widgets.NameText { Text = university.DescribeCoach(), FontSize = 13 },
                                },
                            },
                        },
                    },
                },
            },
        };
        Avalonia.Automation.AutomationProperties.SetName(pennant, university.GetName());
        Look.SetTeamColor(pennant, university.GetColor());
        // Hands over only the id; the next screen looks the university up itself.
        pennant.Click += (_, _) => NavigateToScreen<UniversityScreen>(new UniversityArgs(university.Id));
        return pennant;
    }

    /// <summary>A coffee for each step of the friendship, or the sign that the coach himself works here.</summary>
    private static StackPanel CreateRightSide(bool isMine, int friendship)
    {
        StackPanel side = new() { Orientation = Orientation.Horizontal, Spacing = 4, VerticalAlignment = VerticalAlignment.Center };
        // A friendship of 3 gives three cups, and 0 leaves the side empty.
        side.Children.AddRange(isMine
            ? [new Icon { Kind = Material.Icons.MaterialIconKind.Bank, Size = 22 }]
            : Enumerable.Range(0, friendship).Select(_ => new Icon { Kind = Material.Icons.MaterialIconKind.Coffee, Size = 16 }));
        DockPanel.SetDock(side, Dock.Right);
        return side;
    }

    private void OnListPicksClick(object? sender, RoutedEventArgs e)
    {
        // Without a season or a team there is nothing to pick for, and the click does nothing.
        if (Season is { } current && CoachTeam is { } team)
        {
            new DraftListPicksPopup(this).Show(current, team);
        }
    }

    private void OnMyUniversityClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MyUniversityScreen>();
}
