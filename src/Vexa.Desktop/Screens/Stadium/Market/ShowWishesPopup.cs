/*
 * Leads through two or three questions in one popup: for whom the show is, which dish if the menu
 * is long enough, and how it ends. The constructor writes all the steps into a queue; Show takes
 * the first, and each click goes to GoOn, which takes the next or answers when none is left. Only
 * the first reply is kept. The queue is used up on the way, so each run needs a new popup.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The great shows ask what the coach has in mind before they sign. Answers for whom they play, once he has told them everything.</summary>
public sealed class ShowWishesPopup : QuestionPopup<StadiumEvent.Audience?>
{
    /// <summary>
    /// Matched to the reply texts by position. The length also sets how many dishes are offered.
    /// </summary>
    private static readonly string[] GuestPictures = ["gen.fans", "poster.balloons", "goods.camera"];
    private static readonly string[] EndingPictures = ["poster.spotlight", "poster.fireworks", "poster.dawn"];

    private readonly TextBlock question = new() { Classes = { "panel-title" }, TextWrapping = TextWrapping.Wrap };
    private readonly StackPanel answers = new() { Spacing = 4 };
    private readonly Queue<Step> steps;
    /// <summary>
    /// Null until the first question is answered.
    /// </summary>
    private StadiumEvent.Audience? audience;

    public ShowWishesPopup(StadiumEvent show, string attraction, Stadium stadium, SportsTeam coachTeam)
        : base(null)
    {
        DialogWidth = 600;
        Title = attraction;
        // Fills attraction and team into questions and replies; the queue runs through the whole
        // list at once, so later changes to the menu don't show.
        steps = new Queue<Step>(ListSteps(show, stadium).Select(step => new Step(
            ArenaShows.Tell(step.Question, attraction, coachTeam),
            [.. step.Answers.Select(answer => answer with { Text = ArenaShows.Tell(answer.Text, attraction, coachTeam) })])));
        XYFocus.SetNavigationModes(answers, XYFocusNavigationModes.Keyboard);
        Content = new StackPanel { Spacing = 14, Children = { question, answers } };
        AddButton(GetString("cancel"));
    }

    /// <summary>
    /// Puts the first question in place before the popup opens. There is one to take, since
    /// ListSteps yields the first and the last step unconditionally.
    /// </summary>
    public new Task<StadiumEvent.Audience?> Show()
    {
        Ask(steps.Dequeue());
        return Ask();
    }

    private IEnumerable<Step> ListSteps(StadiumEvent show, Stadium stadium)
    {
        yield return new Step(show.AdvancedCustomizationIntroText, Join(GetStringArray("stadium_event_advanced_population"), GuestPictures));

        List<StadiumFood> menu = ArenaMenu.ListDishes(stadium);
        // With fewer than three dishes, say two, the food question is left out and the ending
        // follows directly.
        if (menu.Count >= GuestPictures.Length)
        {
            yield return new Step(GetString("stadium_event_advanced_food"), [.. menu.Take(GuestPictures.Length).Select(dish => new Reply(dish.Name.UcFirst(), FoodPictures.Find(dish)))]);
        }

        yield return new Step(GetString("stadium_event_advanced_ending"), Join(show.AdvancedCustomizationConclusionTexts, EndingPictures));
    }

    /// <summary>
    /// Pairs by position and stops at the shorter list: four texts with three pictures give three
    /// replies.
    /// </summary>
    private static Reply[] Join(IEnumerable<string> texts, IEnumerable<string> pictures) => [.. texts.Zip(pictures, (text, picture) => new Reply(text, picture))];

    private void Ask(Step step)
    {
        question.Text = step.Question;
        answers.Children.Clear();
        // Select also hands over each reply's index, which becomes its place.
        answers.Children.AddRange(step.Answers.Select(CreateButton));
        AnimationUtils.FadeIn(question).Watch();
    }

    private Button CreateButton(Reply answer, int place)
    {
        DockPanel line = new()
        {
            HorizontalSpacing = 16,
            Margin = new Thickness(0, 8),
            Children =
            {
                new SceneView { Scene = answer.Picture, Width = 56, Height = 56 },
                new TextBlock { Text = answer.Text, Classes = { "body", "strong" }, VerticalAlignment = VerticalAlignment.Center },
            },
        };
        Button button = new() { Content = line, Classes = { "menu-item" }, HorizontalContentAlignment = HorizontalAlignment.Stretch };
        AutomationProperties.SetName(button, answer.Text);
        // Passes on the position, not the text, because GoOn reads the first one as an audience.
        button.Click += (_, _) => GoOn(place);
        return button;
    }

    /// <summary>The first question is for whom they play; the others only want to be asked.</summary>
    private void GoOn(int place)
    {
        // Set only while still null: place 1 at the first question becomes audience 1, and place 0
        // at the next changes nothing. The order of the first replies must therefore follow the
        // values of the enum.
        audience ??= (StadiumEvent.Audience)place;
        if (steps.TryDequeue(out Step? next))
        {
            Ask(next);
        }
        else
        {
            Answer(audience);
        }
    }

    private sealed record Reply(string Text, string Picture);

    private sealed record Step(string Question, IReadOnlyList<Reply> Answers);
}
