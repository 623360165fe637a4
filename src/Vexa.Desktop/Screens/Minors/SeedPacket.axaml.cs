/*
 * Fills a card with one coach's portrait, name, age, grade, skills and price, and passes a click
 * on it to the owner through an event. All of this is set once, by the constructor that takes a
 * coach; only the chosen state can change later, and it is held in a style class of the button.
 */
using Avalonia.Automation;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>Somebody who would like to coach the minor team, printed on a packet of seeds.</summary>
public sealed partial class SeedPacket : GameControl
{
    public SeedPacket() => InitializeComponent();

    public SeedPacket(MinorCoach coach, Color color)
        : this()
    {
        Coach = coach;
        Paper.Source = new ScenePicture("seed.packet", color, Tones.Paper);
        AvatarView.SetNpc(coach);
        CoachName.Text = coach.GetCompleteName();
        CoachSubtitle.Text = $"{GetString("minor_team_coach_subtitle", coach.Age)}, {GetString("minor_team_grade", MinorTeamCoachCell.GetGrade(coach))}";
        CoachSkills.Children.AddRange(CoachSkillLine.ListAll(coach));
        CoachRecruitmentPrice.Text = MinorTeamCoachCell.GetPrice(coach);
        // Comes after the three texts, because it reads them back from their labels.
        AutomationProperties.SetName(CardButton, $"{CoachName.Text}, {CoachSubtitle.Text}, {CoachRecruitmentPrice.Text}");
        CardButton.Click += (_, _) => Clicked?.Invoke();
    }

    public event Action? Clicked;

    /// <summary>
    /// Null when the packet was made without a coach.
    /// </summary>
    public MinorCoach? Coach { get; }

    public bool IsChosen
    {
        get => CardButton.Classes.Contains("chosen");
        set => CardButton.Classes.Set("chosen", value);
    }
}
