using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>A large piece of news, with the player it is about or whoever wrote it.</summary>
public sealed partial class InboxNewsBigCell : GameControl
{
    public InboxNewsBigCell() => InitializeComponent();

    /// <summary>The reader wants the article behind the news.</summary>
    public event Action? ReadAsked;

    public void SetBigMessage(PostmanMessage message, BasketballSeason season, BasketballTeam coachTeam, bool hasArticle, bool shouldAnimate)
    {
        Correspondent author = Correspondent.Of(message.Sender, season, coachTeam);
        BasketballPlayer? star = season.GetPlayerById(MagazineIssue.FindPlayer(message.Body));
        BasketballTeam? club = season.GetPlayerTeamById(star?.Id);
        // The paper only prints a player who has won something, and he smiles for it, whatever his club has lost.
        Star.Source = star is not null ? TeamUiUtils.GetPortrait(Avatar.Of(star) with { Mood = Mood.Excellent }, club, hasGround: false)
            : author.IsPerson ? author.GetPicture(hasGround: false)
            : null;
        StarPlace.IsVisible = Star.Source is not null;
        Emblem.Source = StarPlace.IsVisible ? null : author.GetPicture(hasGround: false);
        Look.SetTeamColor(Page, club is null || club == coachTeam ? null : TeamUiUtils.GetTeamColor(club));
        Color ground = TeamUiUtils.GetTeamColor(club ?? coachTeam);
        Text.Resources["text"] = new ImmutableSolidColorBrush(AccentColors.ForTextOnDeep(ground, ground));
        Title.Text = message.Subject.WithoutWidow();
        AuthorLabel.Text = author.Sign(message, season);
        Text.Markup = NameLinks.Add(message.Body, season);
        ReadArticleButton.IsVisible = hasArticle;
        if (shouldAnimate)
        {
            _ = AnimationUtils.FadeIn(Page);
        }
    }

    private void OnReadClick(object? sender, RoutedEventArgs e) => ReadAsked?.Invoke();
}
