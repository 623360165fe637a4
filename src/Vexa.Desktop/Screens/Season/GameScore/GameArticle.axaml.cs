using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>What the paper writes about a match, whole: a longer text is set smaller, and scrolls only if it must. Its title opens the issue.</summary>
public sealed partial class GameArticle : GameControl
{
    /// <summary>The size of the letters, and the height of a line.</summary>
    private static readonly (double Letters, double Line) Smallest = (12, 17), Small = (13, 19), Large = (15, 24);

    private (double Letters, double Line) font;

    public GameArticle()
    {
        InitializeComponent();
        Issue.Click += (_, _) => IssueOpened?.Invoke();
    }

    public event Action? IssueOpened;

    public void Show(NewsArticle article, string day)
    {
        Day.Text = day;
        ArticleTitle.Text = article.Title.WithoutWidow();
        Paragraphs.Children.Clear();
        Paragraphs.Children.AddRange(article.Content.Replace("<br/>", "\n", StringComparison.Ordinal)
            .Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(paragraph => new LinkableText { Markup = paragraph }));
        SetFont(Look.GetIsCompact(this) ? Small : Large);
    }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        SetFont(Look.GetIsCompact(this) ? Small : Large);
    }

    private void OnTextLaidOut(object? sender, ScrollChangedEventArgs e)
    {
        if (Text.Extent.Height > Text.Viewport.Height)
        {
            SetFont(font == Large ? Small : Smallest);
        }
    }

    private void SetFont((double Letters, double Line) size)
    {
        font = size;
        foreach (LinkableText paragraph in Paragraphs.Children.OfType<LinkableText>())
        {
            (paragraph.FontSize, paragraph.LineHeight, paragraph.Margin) = (size.Letters, size.Line, new Thickness(0, 0, 0, Math.Round(size.Letters / 2)));
        }
    }
}
