/*
 * Leads the coach or the franchise player through a press interview after a game. `OnNavigateTo`
 * begins the `PressInterview`, which holds the questions, the answers and the progress, and the
 * screen draws the people, the score and the current line from it. Each click on a reply gives the
 * answer to the interview and calls `ShowLine` again, until it is over and the continue button
 * appears.
 */
using System.Globalization;
using Avalonia.Interactivity;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Press;

/// <summary>A reporter asks about the last game, and the coach, or the franchise player, answers in front of the club's wall.</summary>
public sealed partial class InterviewsScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Null until an interview has begun, and null again if `Begin` gives none; `CanLeave` allows
    /// leaving in both cases.
    /// </summary>
    private PressInterview? interview;

    public InterviewsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_INTERVIEWS";

    /// <summary>Who has begun to talk can't walk away.</summary>
    public override bool CanLeave() => interview is null or { IsOver: true };

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back must not begin a new interview, so the page is left as it was.
        if (fromBack || Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        interview = PressInterview.Begin(current, team);
        if (interview is null)
        {
            ToastWithTranslation("interviews_canceled");
            // `Finish` waits until this call has returned to its caller.
            await Task.Yield();
            Finish(true);
            return;
        }

        ShowPeople(current, team, interview);
        ShowGame(current, interview.Game);
        ShowLine(interview);
    }

    private void ShowPeople(BasketballSeason current, BasketballTeam team, PressInterview talk)
    {
        Wall.Source = PressWallPicture.Of(team, ActualThemeVariant == ThemeVariant.Light);
        // The player speaks when there is one in this season and the career follows one player; in
        // all other cases the coach does.
        if (MyPlayerEngine.GetInstance().GetPlayerFromSeason(current) is { } player && Career.Mode.FollowsOnePlayer)
        {
            SpeakerFace.Player = player;
        }
        else
        {
            SpeakerFace.Person = Person.CoachOf(team);
        }

        SpeakerFace.Source = Faces.Turn(SpeakerFace.Source, Faces.Right, "smirk");
        ReporterFace.Person = PersonaAuthor.Cast(talk.Reporter, Role.Journalist);
        ReporterName.Text = talk.Reporter;
        ReporterBio.Text = talk.ReporterBio;
    }

    private void ShowGame(BasketballSeason current, BasketballGameScore game)
    {
        // Numbers are written in the user's culture. A team that isn't found leaves its name
        // blank, since null adds nothing to the text.
        GamescoreLabel.Text = string.Create(
            CultureInfo.CurrentCulture,
            $"{GetCity(game.HomeTeamId)} {game.FinalHomeTeamScore}, {GetCity(game.VisitorTeamId)} {game.FinalVisitorTeamScore}");

        string? GetCity(string teamId) => current.GetTeamById(teamId)?.CityOrName();
    }

    private void ShowLine(PressInterview talk)
    {
        QuestionBubble.Say(talk.Line);
        ReporterFace.Source = Faces.Turn(ReporterFace.Source, Faces.Left, talk.IsOver ? "smile" : "parted");
        QuestionNumber.Text = talk.IsOver ? GetString("interviews_over") : GetString("interviews_question", talk.Number, talk.QuestionsCount);
        // The replies of the last question go first. Each new button holds its own answer and is
        // numbered from 1.
        Responses.Children.Clear();
        Responses.Children.AddRange(talk.ListAnswers.Select((answer, i) =>
        {
            ReplyButton button = new(answer, i + 1);
            button.Click += (_, _) => OnResponseClick(talk, answer);
            return button;
        }));
        // The visibility is set before the focus moves, as a hidden button can't take it. While
        // the interview runs there must be at least one answer, because the first reply gets the
        // focus.
        ContinueButton.IsVisible = talk.IsOver;
        (talk.IsOver ? ContinueButton : Responses.Children[0]).Focus();
    }

    private void OnResponseClick(PressInterview talk, PressInterviews.Answer answer)
    {
        FxManager.Instance.PlaySound(FxManager.CourtMessageSounds, true);
        // The answer has to be given before drawing, since `ShowLine` reads the line, number and
        // replies that follow from it.
        talk.Give(answer);
        ShowLine(talk);
    }

    private void OnContinueClick(object? sender, RoutedEventArgs e) => Finish(true);
}
