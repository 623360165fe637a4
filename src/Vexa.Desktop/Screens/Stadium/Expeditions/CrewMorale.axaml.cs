/*
 * Shows the crew's faces and the morale of an expedition as a percentage, a coloured bar and a
 * remark by one member. Show can be called again for a later state, since it clears the faces and
 * overwrites the rest.
 */
using Avalonia.Controls;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Who is on the way, and how they feel.</summary>
public sealed partial class CrewMorale : GameControl
{
    private const double FaceSide = 56;
    private const int MoraleForOneMood = 20;

    public CrewMorale() => InitializeComponent();

    public void Show(Expedition expedition)
    {
        List<ExpeditionArcheologist> crew = ExpeditionEngine.GetInstance().GetListCrewArcheologists();
        Crew.Children.Clear();
        foreach (ExpeditionArcheologist archeologist in crew)
        {
            AvatarView face = new() { Width = FaceSide, Height = FaceSide };
            face.SetNpc(archeologist);
            Crew.Children.Add(new StackPanel
            {
                MinWidth = FaceSide,
                Spacing = 2,
                Children = { face, new NameText { Text = archeologist.FirstName, Classes = { "caption", "strong" }, TextAlignment = Avalonia.Media.TextAlignment.Center } },
            });
        }

        int morale = expedition.CurrentMorale;
        MoraleLabel.Text = GetString("expeditions_percent", morale);
        MoraleBar.UpdateBar(morale, 0, 100, animate: true);
        // The tone's name in lower case is the resource key, so the bar's colour follows the
        // theme's resources.
        MoraleBar[!RatioBar.ForegroundProperty] = new DynamicResourceExtension(ToneExtensions.OfEnergy(morale).ToString().ToLowerInvariant());

        // Somebody else speaks for the crew after each thing that has happened.
        string[] moods = GetStringArray("expeditions_moods");
        // The remainder walks through the crew and starts over: with three members, step 4 picks
        // index 1.
        ExpeditionArcheologist speaker = crew[expedition.NextStepIndex % crew.Count];
        // A morale of 45 gives 45 / 20 = 2, the third mood. A morale of 100 gives 5, which Min
        // holds to the last mood if the array is shorter.
        Mood.Text = string.Format(System.Globalization.CultureInfo.CurrentCulture, moods[Math.Min(morale / MoraleForOneMood, moods.Length - 1)], speaker.FirstName);
    }
}
