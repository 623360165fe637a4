using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>What the paper writes about a match, whole: a longer text is set smaller, and scrolls only if it must. Its title opens the issue.</summary>
public sealed partial class GameArticle : GameControl
{
    /// <summary>The place of the largest font for a small window.</summary>
    private const int Small = 2;

    /// <summary>The size of the letters, and the height of a line: the first that fits is taken.</summary>
    private static readonly (double Letters, double Line)[] Fonts = [(15, 24), (14, 22), (13, 19), (12, 17)];

    private int font;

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
        SetFont(Look.GetIsCompact(this) ? Small : 0);
    }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        SetFont(Look.GetIsCompact(this) ? Small : 0);
    }

    private void OnTextLaidOut(object? sender, ScrollChangedEventArgs e)
    {
        if (Text.Extent.Height > Text.Viewport.Height && font + 1 < Fonts.Length)
        {
            SetFont(font + 1);
        }
    }

    private void SetFont(int number)
    {
        font = number;
        (double letters, double line) = Fonts[number];
        foreach (LinkableText paragraph in Paragraphs.Children.OfType<LinkableText>())
        {
            (paragraph.FontSize, paragraph.LineHeight, paragraph.Margin) = (letters, line, new Thickness(0, 0, 0, Math.Round(letters / 2)));
        }
    }
}
