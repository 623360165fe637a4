/*
 * Draws one candidate's card and keeps the scout, so that the hiring screen can read him back from
 * the selected card. Colour and car depend on the card's place in the list, not on the scout.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>A scout for hire, on his press card.</summary>
public sealed partial class DraftScoutCell : UserControl
{
    private static readonly Color[] Colors =
        [Color.Parse("#2D6BC4"), Color.Parse("#C8413A"), Color.Parse("#2F8F52"), Color.Parse("#C98A14"), Color.Parse("#7A42C8"), Color.Parse("#0A8F8F"), Color.Parse("#B25C2A"), Color.Parse("#C23B7A")];

    private static readonly string[] Cars =
        ["car.taxi", "car.pickup", "car.convertible", "car.milk", "car.comet", "car.toaster", "car.heron", "car.marshal", "car.finch", "car.glasshouse"];

    /// <summary>
    /// Loads the markup alone and leaves Scout null.
    /// </summary>
    public DraftScoutCell() => InitializeComponent();

    public DraftScoutCell(DraftScout scout, int index)
        : this()
    {
        Scout = scout;
        // The remainder starts the colours over when they run out. There are 8 colours and 10
        // cars, so card 8 has the first colour again but the ninth car, and a pair first repeats
        // at card 40.
        Look.SetTeamColor(this, Colors[index % Colors.Length]);
        Face.SetNpc(scout);
        (FirstName.Text, FamilyName.Text) = (scout.FirstName, scout.Name);
        Skills.Show(scout);
        Car.Key = Cars[index % Cars.Length];
        Price.Text = Figures.Grouped(scout.GetRecruitingPrice());
        AutomationProperties.SetName(this, scout.GetCompleteName());
    }

    public DraftScout? Scout { get; }
}
