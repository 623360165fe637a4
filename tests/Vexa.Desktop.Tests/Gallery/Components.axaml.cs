/*
 * Fills the table with sample rows, among them an own and a cut one, and focuses one control.
 */
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The parts that the look gives to every screen.</summary>
public sealed partial class Components : UserControl
{
    public Components()
    {
        InitializeComponent();
        // Focus can be taken only once the control is loaded; Tab makes it count as keyboard
        // focus, so the focus mark shows.
        Loaded += (_, _) => Focused.Focus(NavigationMethod.Tab);
        Table.ItemsSource = new TableRow[]
        {
            new("Summits", ".738", 31, 11),
            new("Breakers", ".690", 29, 13, IsOwn: true),
            new("Ironwoods", ".643", 27, 15, IsCut: true),
            new("Regents", ".619", 26, 16),
        };
    }
}
