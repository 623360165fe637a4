/*
 * Fills one feed entry from a message. SetMessage asks PersonaAuthor.Of who wrote it, sets
 * picture, name, role, text and likes, and leaves votes to UpdatePollUi and the link button to
 * OfferMore. The poll, the missing separator and the button with its click handler are only ever
 * switched on here, so a cell takes one message, and PersonaView builds a new cell for each post.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>One post of the league's feed.</summary>
public sealed partial class PersonaCell : GameControl
{
    /// <summary>
    /// Both limits are exclusive at the lower end: 55 likes look plain, 56 to 84 popular, 85 and
    /// more super-popular.
    /// </summary>
    private const int PopularLikes = 55;
    private const int SuperPopularLikes = 84;

    public PersonaCell() => InitializeComponent();

    /// <param name="screen">Opens what the post is about; without one the post leads nowhere.</param>
    /// <param name="message">The post.</param>
    /// <param name="listTeams">The league, to know its clubs' own accounts.</param>
    /// <param name="isLast">No line follows.</param>
    public void SetMessage<T>(AbstractPlayerScreen? screen, PersonaMessage message, IReadOnlyList<T>? listTeams, bool isLast) where T : SportsTeam
    {
        PersonaAuthor author = Widgets.PersonaAuthor.Of(message, listTeams);
        PersonaImage.Person = author.Person;
        // A club comes with an emblem and no person; for other authors the source is left to the
        // person set above.
        if (author.Emblem is { } emblem)
        {
            PersonaImage.Source = emblem;
        }

        PersonaAuthor.Text = message.Author;
        PersonaRole.Text = GetString(author.Title);
        ToolTip.SetTip(PersonaImage, author.Bio);
        VerifiedAccountCheck.IsVisible = author.IsVerified;
        PersonaText.Markup = Emojis.ReplaceEmojis(message.Content);
        PersonaText.ParentScreen = screen;
        if (isLast)
        {
            Separator.BorderThickness = default;
        }

        LikesLabel.Text = GetString("persona_likes", message.Likes);
        Likes.Classes.Set("popular", message.Likes is > PopularLikes and <= SuperPopularLikes);
        Likes.Classes.Set("super-popular", message.Likes > SuperPopularLikes);
        if (message.IsPoll)
        {
            UpdatePollUi(message);
        }

        if (screen is not null)
        {
            OfferMore(screen, message);
        }
    }

    private void UpdatePollUi(PersonaMessage message)
    {
        int total = message.PollOption1Votes + message.PollOption2Votes;
        // The check for zero avoids a division by zero. The division drops the remainder, and the
        // second option gets what is left of 100: with 1 vote against 2 the shares are 33 and 67,
        // never 33 and 66.
        int share = total == 0 ? 0 : message.PollOption1Votes * 100 / total;
        PollContainer.IsVisible = true;
        PollOption1Text.Text = GetString("persona_poll_option", message.PollOption1, share);
        PollOption2Text.Text = GetString("persona_poll_option", message.PollOption2, 100 - share);
        PollOption1ProgressBar.UpdateBar(share, 0, 100, animate: true);
        PollOption2ProgressBar.UpdateBar(100 - share, 0, 100, animate: true);
    }

    private void OfferMore(AbstractPlayerScreen screen, PersonaMessage message)
    {
        // The article goes first, so a trade post that has one offers only the article. The flag
        // alone is not enough, since the id is needed to open it.
        if (message is { HasArticle: true, GamescoreId: { } article })
        {
            Offer("persona_read_article", () => screen.DisplayArticle(article));
        }
        else if (message.Tag == PersonaMessage.PersonaTag.Trade)
        {
            Offer("persona_see_transactions", () => screen.NavigateToScreen<TransactionsScreen>());
        }
    }

    private void Offer(string text, Action open)
    {
        PersonaCellButton.Content = GetString(text);
        // Handlers add up: a second call on the same cell would make one click open both targets.
        PersonaCellButton.Click += (_, _) => open();
        PersonaCellButton.IsVisible = true;
    }
}
