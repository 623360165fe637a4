/*
 * Draws one staff job as a button: a speech bubble on top, the coach's face or an empty chair in
 * the middle, and a panel with job, name and facts below. The constructor builds all parts at once
 * and hides the optional ones. A screen then calls SetScout to choose between face and chair, and
 * adds either a spoken line (Say, PinNote) or facts (ShowSkills, Invite). The static members give
 * the order of the jobs and the text keys that belong to each.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Clubhouse;

/// <summary>
/// One job of the coaching staff, with whoever holds it standing behind his panel. He may say something; an empty place waits for somebody.
/// </summary>
public sealed class FrontOfficeCoachCell : Button
{
    private readonly TextBlock words = new() { TextWrapping = TextWrapping.Wrap };
    private readonly StackPanel speech;
    private readonly AvatarView face = new() { Classes = { "staff" }, HasGround = false, HorizontalAlignment = HorizontalAlignment.Center };
    private readonly SceneView chair = new() { Classes = { "staff" }, Scene = "office.chair", HorizontalAlignment = HorizontalAlignment.Center };
    private readonly Border note;
    private readonly TextBlock noted = new() { TextWrapping = TextWrapping.Wrap, TextAlignment = TextAlignment.Center };
    private readonly TextBlock job = new() { Classes = { "caption" } };
    private readonly NameText name = new() { Classes = { "panel-title" } };
    /// <summary>
    /// Hidden until ShowSkills or Invite fills it, so a cell that only speaks has no gap under the
    /// name. The minimum height keeps a short invitation from making its panel much lower than one
    /// full of skills.
    /// </summary>
    private readonly StackPanel facts = new() { Spacing = 6, Margin = new Thickness(0, 10, 0, 0), MinHeight = 116, IsVisible = false };

    public FrontOfficeCoachCell(AssistantCoaches.CoachType type)
    {
        Name = $"{type}Button";
        Classes.Add("staff");
        job.Text = Texts.GetString(GetJobTitle(type));
        // A triangle with its 24 wide edge on top and its tip 16 below, left of the middle at x =
        // 6. The top margin of -1 draws it one unit up into the bubble, so no gap shows between
        // them.
        Polygon tail = new() { Fill = new SolidColorBrush(Tones.Paper), Points = [new Point(0, 0), new Point(24, 0), new Point(6, 16)], Margin = new Thickness(0, -1, 0, 6), HorizontalAlignment = HorizontalAlignment.Center };
        speech = new StackPanel { IsVisible = false, Children = { new Border { Classes = { "speech" }, Child = words }, tail } };
        Border panel = new() { Classes = { "staff-panel" }, Child = new StackPanel { Children = { job, name, facts } } };
        note = new Border
        {
            Classes = { "speech" },
            CornerRadius = default,
            Child = noted,
            IsVisible = false,
            MaxWidth = 150,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            RenderTransform = new RotateTransform(-4),
        };
        // Face, chair and note share one Panel and so lie on top of each other; the note comes
        // last and is drawn over the chair.
        Content = new StackPanel { Children = { speech, new Panel { Children = { face, chair, note } }, panel } };
    }

    /// <summary>In the order in which the staff stands side by side.</summary>
    public static IReadOnlyList<AssistantCoaches.CoachType> Jobs { get; } =
        [AssistantCoaches.CoachType.LEADER, AssistantCoaches.CoachType.GUARDS, AssistantCoaches.CoachType.FORWARDS, AssistantCoaches.CoachType.DEFENSE];

    /// <summary>
    /// Avalonia looks up a control's theme by its own type, so without this the derived class would
    /// not get the look of a Button.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);

    private static TranslationService Texts => TranslationService.Instance;

    /// <summary>The key of what the job is called.</summary>
    public static string GetJobTitle(AssistantCoaches.CoachType type) => type switch
    {
        AssistantCoaches.CoachType.LEADER => "coaches_leader",
        AssistantCoaches.CoachType.GUARDS => "coaches_guards",
        AssistantCoaches.CoachType.FORWARDS => "coaches_forwards",
        _ => "coaches_defense",
    };

    /// <summary>The key of what the coach has from whoever holds the job.</summary>
    public static string GetTask(AssistantCoaches.CoachType type) => type switch
    {
        AssistantCoaches.CoachType.LEADER => "coaches_leader_task",
        AssistantCoaches.CoachType.GUARDS => "coaches_guards_task",
        AssistantCoaches.CoachType.FORWARDS => "coaches_forwards_task",
        _ => "coaches_defense_task",
    };

    /// <summary>Nothing for a free chair.</summary>
    public void SetScout(MinorCoach? coach)
    {
        // Without a coach, the text for a free chair stands where the name would be. Face and
        // chair are set together, so exactly one of them shows even when the same cell is given
        // another coach.
        name.Text = coach?.GetCompleteName() ?? Texts.GetString("coaches_free_chair");
        (face.IsVisible, chair.IsVisible) = (coach is not null, coach is null);
        if (coach is not null)
        {
            face.SetNpc(coach);
        }

        // Must come after the name is set, as it reads the text back. A screen reader then gets
        // the job and the holder as one phrase.
        AutomationProperties.SetName(this, $"{job.Text}, {name.Text}");
    }

    /// <summary>
    /// The bubble gets the text as WithoutWidow returns it, while the help text keeps the plain
    /// wording. PinNote writes the same help text, so the later of the two calls is what a screen
    /// reader offers.
    /// </summary>
    public void Say(string text)
    {
        words.Text = text.WithoutWidow();
        speech.IsVisible = true;
        AutomationProperties.SetHelpText(this, text);
    }

    /// <summary>Somebody has left a note on the empty chair.</summary>
    public void PinNote(string text)
    {
        noted.Text = text.WithoutWidow();
        note.IsVisible = true;
        AutomationProperties.SetHelpText(this, text);
    }

    /// <summary>What he can do, and whether he is ready to learn more.</summary>
    public void ShowSkills(MinorCoach coach, bool canLearn)
    {
        facts.IsVisible = true;
        // ShowSkills and Invite fill the same panel. Clearing it first means that the last call
        // decides what stands there and that repeated calls don't pile up lines.
        facts.Children.Clear();
        DockPanel level = new() { Height = 20 };
        if (canLearn)
        {
            Icon arrow = new() { Kind = MaterialIconKind.ArrowUpBoldCircle, Size = 18, Classes = { "good" } };
            NameText text = new() { Text = Texts.GetString("coaches_can_train"), Classes = { "small", "strong", "good" } };
            StackPanel ready = new() { Orientation = Orientation.Horizontal, Spacing = 6, Children = { arrow, text } };
            // A DockPanel gives its last child the space that is left, so the training hint has to
            // be docked and added before the stars.
            DockPanel.SetDock(ready, Dock.Right);
            level.Children.Add(ready);
        }

        level.Children.Add(new LevelStars { Level = coach.Level, HorizontalAlignment = HorizontalAlignment.Left });
        facts.Children.Add(level);
        facts.Children.AddRange(CoachSkillLine.ListAll(coach));
    }

    /// <summary>What stands in an empty place.</summary>
    public void Invite(string text)
    {
        facts.IsVisible = true;
        facts.Children.Clear();
        // The first line is the caller's text, the second a fixed call to hire. The second is no
        // button of its own; a click on it counts for the whole cell.
        facts.Children.Add(new TextBlock { Text = text, Classes = { "body", "second" }, FontWeight = FontWeight.Normal });
        facts.Children.Add(new TextBlock { Text = Texts.GetString("coaches_hire"), Classes = { "strong", "accent" } });
    }
}
