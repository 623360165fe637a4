/*
 * Shows an issue of the magazine one story at a time. The public Show sets what belongs to the
 * whole issue, the cover and the author, and hands the cover story to the private Show, which
 * fills the text, the figures and a list of the other stories. A click in that list calls the
 * private Show again, so the chosen story leaves the list and the one just read returns to it. No
 * field remembers the current story: issue, story and season live in the click handlers.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>An issue of the magazine: its cover, and beside it one story at a time.</summary>
public sealed partial class MagazineView : GameControl
{
    private const int WordsPerMinute = 200;

    public MagazineView() => InitializeComponent();

    public void Show(MagazineIssue issue, string author, BasketballSeason season)
    {
        // Without a player the issue counts as one of season 1.
        Cover.Show(issue, season, DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 1);
        Author.Text = author;
        Face.Person = PersonaAuthor.Cast(author, Role.Journalist);
        Show(issue, issue.CoverStory, season);
    }

    private void Show(MagazineIssue issue, MagazineIssue.Story story, BasketballSeason season)
    {
        // Words are counted by splitting at spaces. The cast keeps the fraction: 390 words give
        // 1.95 and so 2 minutes, where whole numbers would give 1. Math.Round takes halves to the
        // even number, so 500 words (2.5) give 2 and 700 (3.5) give 4. A text of 60 words rounds
        // to 0, which Max lifts to 1.
        ReadingTime.Text = GetString("mail_minutes", Math.Max(1, (int)Math.Round(story.Text.Split(' ').Length / (double)WordsPerMinute)));
        StoryTitle.Text = story.Title.WithoutWidow();
        Story.Children.Clear();
        Story.Children.AddRange(StoryText.Set(NameLinks.Add(story.Text, season)));
        ShowFigures(season.GetPlayerById(story.PlayerId));
        Others.Children.Clear();
        Others.Children.AddRange(issue.Stories.Where(other => other != story).Select(other =>
        {
            Button line = MakeLine(other, season);
            line.Click += (_, _) =>
            {
                // This call empties the list, the pressed button included. Hence the steps after
                // it: the page goes back to the top for the new story, and the focus moves to the
                // first line of the new list so that the keyboard keeps its place.
                Show(issue, other, season);
                Page.Offset = default(Vector);
                (Others.Children.FirstOrDefault() as Button)?.Focus();
            };
            return line;
        }));
    }

    /// <summary>What the player of the story does in a game.</summary>
    private void ShowFigures(BasketballPlayer? player)
    {
        BasketPlayerHistory? season = player?.GetRegularSeason();
        // A missing player or record makes the comparison false, so the box is hidden. A record
        // with zero games hides it too, although its figures are still filled in below.
        FiguresBox.IsVisible = season?.SeasonGames > 0;
        Figures.Children.Clear();
        if (season is null)
        {
            return;
        }

        (string Key, double Value)[] figures =
        [
            ("player_card_points", season.GetPtsPerGame()),
            ("player_card_rebounds", season.GetReboundsPerGame()),
            ("player_card_assists", season.GetAssistsPerGame()),
            ("player_steals", season.GetStealsPerGame()),
        ];
        Figures.Children.AddRange(figures.Select(figure => new StackPanel
        {
            Children =
            {
                new TextBlock { Text = Widgets.Figures.Average(figure.Value), Classes = { "figure" } },
                new TextBlock { Text = GetString(figure.Key), Classes = { "caption" } },
            },
        }));
    }

    private static Button MakeLine(MagazineIssue.Story story, BasketballSeason season)
    {
        BasketballPlayer? player = season.GetPlayerById(story.PlayerId);
        // A story without a known player is given a club by its text: the first team in ListTeams
        // whose name occurs there, whatever the case of the letters. If two clubs are named, the
        // order of ListTeams decides, not that of the text. With neither player nor club the line
        // gets a quotation mark; past that test a missing player means that the club exists, so
        // its logo can be used.
        BasketballTeam? club = player is null ? season.ListTeams.Find(team => story.Text.Contains(team.NameInSentence(), StringComparison.OrdinalIgnoreCase)) : season.GetPlayerTeamById(player.Id);
        Grid row = new()
        {
            ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"),
            ColumnSpacing = 12,
            Children =
            {
                player is null && club is null
                    ? new Icon { Kind = MaterialIconKind.FormatQuoteOpen, Width = 36, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center }
                    : new PictureView
                    {
                        Source = player is not null ? TeamUiUtils.GetPortrait(player, club) : TeamUiUtils.GetTeamLogo(club!),
                        Width = 36,
                        Height = 36,
                        CornerRadius = new CornerRadius(6),
                    },
                new TextBlock { Text = story.Title, TextTrimming = TextTrimming.CharacterEllipsis, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center, [Grid.ColumnProperty] = 1 },
                new Icon { Kind = MaterialIconKind.ChevronRight, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center, [Grid.ColumnProperty] = 2 },
            },
        };
        Button line = new()
        {
            Classes = { "bare" },
            Content = row,
            Padding = new Thickness(0, 8),
            CornerRadius = default,
            BorderThickness = new Thickness(0, 1, 0, 0),
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
            HorizontalContentAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
        };
        // Bound to the resource instead of set once, so the border follows when the theme changes
        // the value of "line".
        line[!Button.BorderBrushProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("line");
        // The content is a grid, not a text, so the button needs a name for screen readers.
        AutomationProperties.SetName(line, story.Title);
        return line;
    }
}
