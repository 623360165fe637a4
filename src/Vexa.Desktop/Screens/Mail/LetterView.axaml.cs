/*
 * Fills the controls of one opened letter and can be used again for the next. Show is the way in:
 * it stores the letter first, because the helpers that it calls read that field, then fills head,
 * text, offers, answers, action and figures. ParentScreen has to be set before Show, or the offers
 * and the action button are left out. Send stores the answer, replaces the letter with a fresh
 * ReceivedLetter and redraws only the answers. The bars of recent games arrive later from
 * ShowForm, and deleting is left to whoever listens to DeleteAsked.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>An open letter: its writer, what he wants, how he has played, and what the coach can answer or do.</summary>
public sealed partial class LetterView : GameControl
{
    /// <summary>
    /// The number asked of RecentGames.List. The title counts what came back: with 5 games played
    /// it says 5.
    /// </summary>
    private const int GamesShown = 14;

    /// <summary>
    /// Null until the first Show. Helpers that run from Show rely on it being set; the click
    /// handlers test it.
    /// </summary>
    private ReceivedLetter? letter;
    /// <summary>
    /// Chosen anew by each Show; null when the letter leads nowhere or there is no ParentScreen.
    /// </summary>
    private LetterAction? action;

    public LetterView() => InitializeComponent();

    /// <summary>The coach wants to be rid of the letter.</summary>
    public event Action? DeleteAsked;

    /// <summary>The coach has answered: the button that he pressed is gone, and the keyboard with it.</summary>
    public event Action? Answered;

    /// <summary>Opens what the letter leads to.</summary>
    public AbstractPlayerScreen? ParentScreen { get; set; }

    internal void Show(ReceivedLetter shown, BasketballSeason season, BasketballTeam coachTeam)
    {
        letter = shown;
        Correspondent sender = Correspondent.Of(shown.Message, season, coachTeam);
        ShowHead(sender, coachTeam);
        ShowSender(sender);
        Text.Markup = shown.Text;
        Offers.Children.Clear();
        // Only the latest letter about trades speaks of the offers that lie on the table now.
        if (ParentScreen is { } parent && shown.Message == Career.Inbox.GetListAllMessages().FindLast(message => message.Tag == BasePostmanEngine.TradesTag))
        {
            Offers.Children.AddRange(OfferLine.ListAll(season, coachTeam, parent));
        }

        // Nothing is listed for an older letter about trades, without a ParentScreen, or when
        // trades are closed, since OfferLine.ListAll then gives an empty list.
        Offers.IsVisible = Offers.Children.Count > 0;
        ShowAnswers(coachTeam);

        action = ParentScreen is null ? null : LetterAction.Find(shown, season);
        ActionButton.IsVisible = action is not null;
        if (action is not null)
        {
            ActionButton.Content = GetString(action.Label);
            Look.SetIcon(ActionButton, action.Icon);
        }

        ShowWhyNoContract(season, coachTeam);

        ShowFigures(season);
        // The page would otherwise keep the scroll position of the letter shown before.
        Page.Offset = default(Vector);
    }

    private void ShowHead(Correspondent sender, BasketballTeam coachTeam)
    {
        // A person's role follows his name within the line, so it goes through LcFirst; the role
        // of a sender who is no person stays as it is. An empty or missing role leaves the name
        // alone.
        SenderLine.Text = sender.Role is { Length: > 0 } role ? GetString("mail_sender", sender.Name, sender.IsPerson ? role.LcFirst() : role) : sender.Name;
        Subject.Text = letter!.Message.Subject;
        // A sender without a club gets the coach's club on the postmark. The head is coloured
        // differently: only another club gives its colour, while the coach's own club and no club
        // both pass null.
        Postmark.Show(sender.Club ?? coachTeam, LetterDate.Stamp(letter.Message));
        Look.SetTeamColor(Head, sender.Club is { } club && club != coachTeam ? TeamUiUtils.GetTeamColor(club) : null);
        Facts.Children.Clear();
        if (letter.Writer is { } writer)
        {
            AddFact(MaterialIconKind.EmoticonOutline, GetString("mail_morale", writer.Morale));
            if (letter.AsksForContract && writer.LeavesInSummer())
            {
                AddFact(MaterialIconKind.FileSign, GetString("mail_contract_ends"));
            }
        }
    }

    /// <summary>An unhappy player may ask for a contract, but doesn't sign one.</summary>
    private void ShowWhyNoContract(BasketballSeason season, BasketballTeam coachTeam)
    {
        // Uses the same IsTooUnhappy test by which LetterAction.FindContract withholds its button,
        // so the two should change together. Without talks the comparison with true fails and the
        // line is hidden; that is also why talks and writer can be taken as present when the text
        // is made.
        ContractTalks? talks = letter is { AsksForContract: true, Writer: { } writer } ? new(season, coachTeam, coachTeam, writer) : null;
        NoContract.IsVisible = talks?.IsTooUnhappy == true;
        NoContract.Text = NoContract.IsVisible ? GetString(talks!.ReasonOfSilence, letter!.Writer!.Name, talks.WinsUntilTalks) : "";
    }

    private void AddFact(MaterialIconKind icon, string text) => Facts.Children.Add(new StackPanel
    {
        Orientation = Orientation.Horizontal,
        Spacing = 8,
        Children = { new Icon { Kind = icon, Size = 16 }, new TextBlock { Text = text, Classes = { "small", "strong" } } },
    });

    /// <summary>People stand at the edge of the paper; emblems lie on it.</summary>
    private void ShowSender(Correspondent sender)
    {
        Sender.Children.Clear();
        Sender.Children.Add(new PictureView
        {
            Source = sender.GetPicture(hasGround: false),
            Margin = sender.IsPerson ? default : new Thickness(44, 26, 44, 62),
        });

        // The picture can be clicked only if the letter has a Subject, because OnSenderClick opens
        // the Subject, who need not be the writer.
        SenderButton.IsHitTestVisible = SenderButton.Focusable = letter?.Subject is not null;
        AutomationProperties.SetName(SenderButton, sender.Name);
    }

    private void ShowAnswers(BasketballTeam coachTeam)
    {
        Answer.IsVisible = letter!.Answer is not null;
        AnswerAuthor.Text = GetString("mail_your_answer");
        AnswerText.Markup = letter.Answer;
        Answers.Children.Clear();
        // Each button keeps its own reply. After Send the list is built from the new letter's
        // replies, so a further round of replies would appear here as well.
        foreach (PostmanReply reply in letter.Replies)
        {
            Button button = new() { Classes = { "answer" }, Content = new TextBlock { Text = reply.Label, TextWrapping = TextWrapping.Wrap } };
            button.Click += (_, _) => Send(reply, coachTeam);
            Answers.Children.Add(button);
        }

        Answers.IsVisible = AnswerTitle.IsVisible = letter.Replies.Count > 0;
    }

    private void Send(PostmanReply reply, BasketballTeam coachTeam)
    {
        if (letter is null || BasketballDataContainer.Instance.GetSeason() is not { } season)
        {
            return;
        }

        // The order counts: the reply is stored first, so that the ReceivedLetter made from the
        // same message can contain it. ShowAnswers then removes the pressed button, and Answered
        // is raised last, when listeners find the new state and can move the focus.
        Career.Inbox.SendReply(letter.Message, reply, coachTeam);
        letter = new ReceivedLetter(season, letter.Message);
        ShowAnswers(coachTeam);
        Answer.BringIntoView();
        Answered?.Invoke();
    }

    private void ShowFigures(BasketballSeason season)
    {
        // Only a RingsTag whose TagId matches a known ring gives a picture. In every other case
        // the source becomes null, which also clears the ring of the letter before.
        Ring.Source = letter!.Message.Tag == BasePostmanEngine.RingsTag
            && GameAssets.Get<CollectableRings>().ListRings.Find(ring => ring.Id == letter.Message.TagId) is { } ring ? Picture.Find(ring.Sprite) : null;
        Ring.IsVisible = Ring.Source is not null;
        PlayerButton.IsVisible = letter.Subject is not null;
        Figures.IsVisible = Ring.IsVisible || PlayerButton.IsVisible;
        Lines.Children.Clear();
        // Hidden at once and shown again only by ShowForm; otherwise the bars of the previous
        // player would stand here while files are read, or for good if the letter has no writer.
        Bars.IsVisible = BarsTitle.IsVisible = false;
        if (letter.Writer is not { } player)
        {
            return;
        }

        // Averages appear only after a first regular season game; the pattern also rejects a
        // missing record. The defence grade below needs no games.
        if (player.GetRegularSeason() is { SeasonGames: > 0 } line)
        {
            // Widgets.Figures is written out because plain Figures is a control in this class.
            Lines.Children.Add(new FactLine(GetString("mail_points_average"), Widgets.Figures.Average(line.GetPtsPerGame())));
            Lines.Children.Add(new FactLine(GetString("mail_threes"), Widgets.Figures.Ratio(line.Get3FieldGoalPercentage())));
        }

        Lines.Children.Add(new FactLine(
            GetString("mail_defense"), new LetterChip { Grade = BasketballRatingHelper.GetRatingLetter(BasketballRatingHelper.GetDefenseRatingWithTraining(player)) }));
        ShowForm(season, player).Watch();
    }

    /// <summary>His last games are read from files, while the letter can already be read.</summary>
    private async Task ShowForm(BasketballSeason season, BasketballPlayer player)
    {
        // Another letter may be opened during the wait. Comparing afterwards keeps one player's
        // games from appearing under another's letter. A single game draws no bars, since Count
        // must be above 1.
        ReceivedLetter? asked = letter;
        List<BasketGameStats> games = await RecentGames.List(season, player.Id, GamesShown);
        if (asked == letter && games.Count > 1)
        {
            BarsTitle.Text = GetString("mail_last_games", games.Count);
            Bars.Points = games.ConvertAll(game => game.PointsMade);
            Bars.IsVisible = BarsTitle.IsVisible = true;
        }
    }

    private void OnSenderClick(object? sender, RoutedEventArgs e)
    {
        if (letter?.Subject is not { } player || BasketballDataContainer.Instance.GetSeason() is not { } season)
        {
            return;
        }

        // If the subject wrote the letter himself, the letter's club is used; for anyone else the
        // season is searched. Without a team the free agents are tried, and a player found in
        // neither place leads to the toast.
        if ((player == letter.Writer ? letter.Club : season.GetPlayerTeamById(player.Id)) is { } team)
        {
            ParentScreen?.SeePlayerDetails(team, player);
        }
        else if (season.GetFreeAgentsTeam() is var freeAgents && freeAgents.GetBasketballPlayerById(player.Id) is not null)
        {
            ParentScreen?.NavigateToScreen<PlayerDetailsScreen>(new PlayerDetailsArgs(freeAgents.Id, player.Id, isFreeAgents: true));
        }
        else
        {
            ToastWithTranslation("mail_player_gone");
        }
    }

    private void OnActionClick(object? sender, RoutedEventArgs e)
    {
        if (ParentScreen is { } screen)
        {
            action?.Act(screen);
        }
    }

    private void OnDeleteClick(object? sender, RoutedEventArgs e) => DeleteAsked?.Invoke();
}
