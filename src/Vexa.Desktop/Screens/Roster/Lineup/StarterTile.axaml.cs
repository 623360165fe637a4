/*
 * Fills one starter's tile from a lineup row and turns clicks on its two buttons into routed
 * events. SetPlayer stores the row as DataContext, and Raise sends that same row along, so it must
 * be called before a click can carry a player.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>A starter at his place on the floor. It raises the same events as a <see cref="LineupCell"/>.</summary>
public sealed partial class StarterTile : GameControl
{
    public StarterTile()
    {
        InitializeComponent();
        OpenButton.Click += (_, _) => Raise(RowList.RowOpenedEvent);
        SwapButton.Click += (_, _) => Raise(LineupCell.ButtonPressedEvent);
    }

    public void SetPlayer(LineupRow row, string[] titles)
    {
        DataContext = row;
        Energy.UpdateBar(row.Energy, 0, 100, animate: false);
        ToneExtensions.OfEnergy(row.Energy).Mark(Energy);
        AutomationProperties.SetName(Energy, $"{GetString("lineup_energy")} {row.Energy}");
        // A tile can be given another player later, so the old headings go first or they would
        // pile up.
        Heads.Children.Clear();
        Heads.Children.AddRange(titles.Select(title => new TextBlock { Text = title, Classes = { "tile-head" } }));
        // A warning takes precedence; otherwise the full name is offered only where it differs
        // from the last name.
        ToolTip.SetTip(OpenButton, row.HasWarning ? $"{row.Name}, {row.Details}" : row.Name == row.LastName ? null : row.Name);
    }

    private void Raise(RoutedEvent<RowOpenedEventArgs> what) => RaiseEvent(new RowOpenedEventArgs(what, DataContext!));
}
