using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>A page of the league's paper: its name, a headline, a picture of whom it is about, and the text in columns.</summary>
public sealed partial class PaperView : GameControl
{
    /// <summary>A shorter text is set larger, so that it fills the page.</summary>
    private const int ShortArticle = 1300;

    private static readonly SolidColorBrush DayPaper = new(Tones.Paper);
    private static readonly SolidColorBrush EveningPaper = new(Tones.Mix(Tones.Paper, Colors.Black, 0.1));

    public PaperView()
    {
        InitializeComponent();
        ActualThemeVariantChanged += (_, _) => LightPaper();
        LightPaper();
    }

    /// <summary>The reader wants to see the figures of the all-star game.</summary>
    public event Action? AllStarGameAsked;

    /// <param name="article">What is printed.</param>
    /// <param name="game">The game that it tells, if it tells one.</param>
    /// <param name="season">The league that it is about.</param>
    public void Show(NewsArticle article, BasketballGameScore? game, BasketballSeason season)
    {
        SeasonLine.Text = Figures.Season(DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 1);
        DayLine.Text = game is null ? "" : GetString("schedule_day", season.GetDayOfGame(game) + 1);
        ArticleTitle.Text = article.Title.WithoutWidow();
        ArticleAuthor.Text = GetString("mail_written_by", article.Author);
        Face.IsVisible = !Career.Inbox.IsOffice(article.Author);
        Face.Person = PersonaAuthor.Cast(article.Author, Role.Journalist);
        ShowResult(game, season);

        bool isShort = article.Content.Length < ShortArticle;
        Columns.Children.Clear();
        if (season.GetPlayerById(MagazineIssue.FindPlayer(article.Content)) is { } player)
        {
            Columns.Children.Add(MakePhoto(player, season.GetPlayerTeamById(player.Id), isShort ? 380 : 230));
        }

        Columns.Children.AddRange(StoryText.Set(NameLinks.Add(article.Content, season), isShort ? 18 : 15, isShort ? 28 : 23));
        AllStarGameButton.IsVisible = article.GameScoreId == BasketballArticlesEngine.AllStarGameId && DataContainer.Instance.GetLegendsContestGame() is not null;
    }

    private void ShowResult(BasketballGameScore? game, BasketballSeason season)
    {
        Result.Children.Clear();
        if (game is null || season.GetTeamById(game.HomeTeamId) is not { } home || season.GetTeamById(game.VisitorTeamId) is not { } visitor)
        {
            return;
        }

        Result.Children.AddRange(
        [
            new Emblem { Team = visitor, Width = 40, Height = 40 },
            new TextBlock { Text = Figures.Whole(game.FinalVisitorTeamScore), Classes = { "figure" } },
            new TextBlock { Text = "-", Classes = { "figure" } },
            new TextBlock { Text = Figures.Whole(game.FinalHomeTeamScore), Classes = { "figure" } },
            new Emblem { Team = home, Width = 40, Height = 40 },
        ]);
    }

    private StackPanel MakePhoto(BasketballPlayer player, BasketballTeam? club, double height) => new()
    {
        Spacing = 6,
        Children =
        {
            new PictureView { Source = TeamUiUtils.GetPortrait(player, club), Height = height, Covers = true },
            new TextBlock { Text = club is null ? player.Name : GetString("mail_sender", player.Name, club.NameInTable()), Classes = { "caption" } },
        },
    };

    /// <summary>Under the evening's lamp white paper would dazzle.</summary>
    private void LightPaper() => Sheet.Background = ActualThemeVariant == ThemeVariant.Dark ? EveningPaper : DayPaper;

    private void OnAllStarGameClick(object? sender, RoutedEventArgs e) => AllStarGameAsked?.Invoke();
}
