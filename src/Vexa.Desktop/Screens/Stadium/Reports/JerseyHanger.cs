/*
 * Builds a button out of a hook, a jersey, the player's name and the number sold, all in the
 * constructor and from one sales entry. A click runs the action handed in, so whoever creates the
 * hanger decides where it leads.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A jersey on the rail, with its player and what it sold.</summary>
internal sealed class JerseyHanger : Button
{
    private const double JerseyHeight = 150;
    private static readonly Geometry Hook = Geometry.Parse("M0 4A7 7 0 1 1 12 9L7 14V20L-34 36M7 20L48 36");

    public JerseyHanger(JerseySales sold, Action open)
    {
        JerseyView jersey = new() { Height = JerseyHeight, Margin = new Thickness(0, -8, 0, 4) };
        jersey.DisplayTeamJersey(sold.Team, sold.Player);
        Avalonia.Controls.Shapes.Path hook = new() { Data = Hook, StrokeThickness = 3, HorizontalAlignment = HorizontalAlignment.Center };
        // Bound to the resource instead of read once, so the hook changes colour along with the
        // theme.
        hook.Bind(Shape.StrokeProperty, hook.GetResourceObservable("t3"));
        Classes.Add("bare");
        (Padding, HorizontalAlignment) = (new Thickness(4, 18, 4, 4), HorizontalAlignment.Stretch);
        Content = new StackPanel
        {
            Children =
            {
                hook,
                jersey,
                new NameText { Text = sold.Player.Name, FontWeight = FontWeight.Bold, HorizontalAlignment = HorizontalAlignment.Center },
                new TextBlock { Text = Figures.Grouped(sold.Count), Classes = { "second" }, HorizontalAlignment = HorizontalAlignment.Center },
            },
        };
        // The content is a panel and not plain text, so assistive tools get the name from here.
        AutomationProperties.SetName(this, sold.Player.Name);
        Click += (_, _) => open();
    }

    /// <summary>
    /// Avalonia looks for a control's theme by its own type unless told otherwise; without this the
    /// hanger would miss the button's template.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);
}
