using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>A piece of news: a cutting from the paper, or the day's large story with whom it is about.</summary>
public sealed partial class InboxNewsCell : CalvornComponent
{
    public InboxNewsCell() => InitializeComponent();

    /// <summary>The reader wants the article behind the news.</summary>
    public event Action? ReadAsked;

    public void SetMessage(PostmanMessage message, BasketballSeason season, BasketballTeam coachTeam, bool hasArticle)
    {
        Correspondent author = Correspondent.Of(message.sender, season, coachTeam);
        Small.IsVisible = true;
        Picture.Source = author.GetPicture(hasGround: true);
        Picture.IsVisible = Picture.Source is not null;
        Initial.IsVisible = !Picture.IsVisible;
        InitialText.Text = author.Name.UcFirst()[..Math.Min(1, author.Name.Length)];
        Title.Text = message.subject;
        AuthorLabel.Text = MakeAuthorLine(message, author, season);
        Text.Markup = NameLinks.Add(message.body, season);
        ReadArticleButton.IsVisible = hasArticle;
    }

    public void SetBigMessage(PostmanMessage message, BasketballSeason season, BasketballTeam coachTeam, bool hasArticle, bool shouldAnimate)
    {
        Correspondent author = Correspondent.Of(message.sender, season, coachTeam);
        BasketballPlayer? star = season.GetPlayerById(MagazineIssue.FindPlayer(message.body));
        BasketballTeam? club = season.GetPlayerTeamById(star?.id);
        BigScope.IsVisible = true;
        Star.Source = star is not null ? TeamUiUtils.GetPortrait(star, club, hasGround: false) : author.IsPerson ? author.GetPicture(hasGround: false) : null;
        StarPlace.IsVisible = Star.Source is not null;
        BigEmblem.Source = StarPlace.IsVisible ? null : TeamUiUtils.GetTeamLogo(club ?? coachTeam);
        Look.SetTeamColor(Big, club is null || club == coachTeam ? null : TeamUiUtils.GetTeamColor(club));
        BigTitle.Text = message.subject.WithoutWidow();
        BigAuthor.Text = MakeAuthorLine(message, author, season);
        BigText.Markup = NameLinks.Add(message.body, season);
        BigReadButton.IsVisible = hasArticle;
        if (shouldAnimate)
        {
            _ = AnimationUtils.FadeIn(Big);
        }
    }

    private string MakeAuthorLine(PostmanMessage message, Correspondent author, BasketballSeason season)
    {
        string date = LetterDate.Describe(message, season);
        return date.Length == 0 ? author.Name : GetString("mail_sender", author.Name, date.LcFirst());
    }

    private void OnReadClick(object? sender, RoutedEventArgs e) => ReadAsked?.Invoke();
}
