using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Asks for a position where it is played: on the court.</summary>
public sealed partial class PositionCourt : GameControl
{
    /// <summary>Where each position stands on the drawn court.</summary>
    private static readonly (double X, double Y)[] Spots = [(200, 218), (76, 180), (324, 180), (282, 74), (118, 74)];

    private readonly RadioButton[] spots;
    private int chosen = -1;

    public PositionCourt()
    {
        InitializeComponent();
        (string[] positions, string[] acronyms) = (GetStringArray("player_positions"), GetStringArray("player_positions_acronyms"));
        spots = [.. Spots.Select((_, position) => CreateSpot(position, acronyms[position], positions[position]))];
        Court.Children.AddRange(spots);
    }

    public event Action? Chosen;

    /// <summary>From 0, the point guard, to 4; -1 before one is chosen.</summary>
    public int Position
    {
        get => chosen;
        set => spots[value].IsChecked = true;
    }

    private RadioButton CreateSpot(int position, string text, string name)
    {
        RadioButton spot = new() { Content = text, Classes = { "spot" }, GroupName = "Position" };
        AutomationProperties.SetName(spot, name);
        ToolTip.SetTip(spot, name);
        Canvas.SetLeft(spot, Spots[position].X - 23);
        Canvas.SetTop(spot, Spots[position].Y - 23);
        spot.IsCheckedChanged += (_, _) =>
        {
            if (spot.IsChecked == true)
            {
                // The spot chosen before is still checked here.
                chosen = position;
                Chosen?.Invoke();
            }
        };
        return spot;
    }
}
