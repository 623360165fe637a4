/*
 * Builds one show's poster as a button: a tilted, coloured sheet with the picture on top, the name
 * below it and the price at the foot. The constructor does all of it once, so other data needs a
 * new cell. StadiumEventsScreen listens to its clicks and compares Event to mark the chosen
 * poster.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The poster of a show, pasted to the wall by somebody in a hurry.</summary>
public sealed class StadiumEventCell : Button
{
    private const double MostLean = 1.6;

    /// <summary>Dark enough for white letters.</summary>
    private static readonly Color[] Papers =
    [
        Color.FromRgb(0x7A, 0x2E, 0x46), Color.FromRgb(0x1C, 0x55, 0x69), Color.FromRgb(0x3D, 0x3A, 0x7A), Color.FromRgb(0x2C, 0x60, 0x44),
        Color.FromRgb(0x9A, 0x34, 0x2B), Color.FromRgb(0x5B, 0x2A, 0x6E), Color.FromRgb(0x24, 0x40, 0x5E), Color.FromRgb(0x7C, 0x4A, 0x14),
    ];

    public StadiumEventCell(StadiumEvent show, bool isAffordable)
    {
        Event = show;
        Classes.Add("poster");
        AutomationProperties.SetName(this, show.Name);
        // The lean depends on the id alone, so a show hangs the same way each time: id 1 gives 5 %
        // 7 - 3 = 2, about 1.07 degrees, and id 2 gives 0. Ids from 0 up stay within MostLean on
        // either side.
        RenderTransform = new RotateTransform((show.Id * 5 % 7 - 3) / 3.0 * MostLean);

        Border price = new() { Classes = { "price" }, Child = new TextBlock { Text = Figures.Till(show.Price) }, HorizontalAlignment = HorizontalAlignment.Center, Margin = new Thickness(0, 8, 0, 12) };
        price.Classes.Set("dear", !isAffordable);
        DockPanel.SetDock(price, Dock.Bottom);
        TextBlock name = new() { Text = show.Name, Classes = { "poster-name" } };
        DockPanel.SetDock(name, Dock.Bottom);
        DockPanel sheet = new() { Children = { price, name, new SceneView { Scene = show.Picture, Margin = new Thickness(24, 18, 24, 8) } } };
        Content = new Border
        {
            Classes = { "paper" },
            Child = new Panel { Background = new SolidColorBrush(Papers[show.Id % Papers.Length]), Children = { new Facet { Shade = new SolidColorBrush(Colors.Black, 0.16) }, sheet } },
        };
    }

    public StadiumEvent Event { get; }

    /// <summary>
    /// Styles written for Button match this type only through this key.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);
}
