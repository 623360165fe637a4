using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>A piece of news, cut out of the paper.</summary>
public sealed partial class InboxNewsCell : GameControl
{
    public InboxNewsCell() => InitializeComponent();

    /// <summary>The reader wants the article behind the news.</summary>
    public event Action? ReadAsked;

    public void SetMessage(PostmanMessage message, BasketballSeason season, BasketballTeam coachTeam, bool hasArticle)
    {
        Correspondent author = Correspondent.Of(message.Sender, season, coachTeam);
        Picture.Source = author.GetPicture(hasGround: true);
        Title.Text = message.Subject;
        AuthorLabel.Text = author.Sign(message, season);
        Text.Markup = NameLinks.Add(message.Body, season);
        ReadArticleButton.IsVisible = hasArticle;
    }

    private void OnReadClick(object? sender, RoutedEventArgs e) => ReadAsked?.Invoke();
}
