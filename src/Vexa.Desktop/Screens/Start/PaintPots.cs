/*
 * Draws a row of paint pots and reports the colour of a clicked one through ColorPicked. The
 * constructor makes one empty pot for each entry of Colors, and Use then gives them paint, names
 * and the brush. Use has to run before the first click, because the click reads the colour from
 * the pot's Tag.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Start;

/// <summary>Paint for the club, a pot for each of the common colours. The brush stands in the one that is on the wall.</summary>
public sealed class PaintPots : PlanPanel
{
    private const double Step = 58;
    private const double PotHeight = 116;

    private static readonly string[] Colors =
        ["#B3261E", "#C2410C", "#E86A1C", "#F5C518", "#2F7D4F", "#0A8F8F", "#1596B4", "#2456D6", "#12355B", "#5B21B6", "#C2266B", "#2B2D34"];

    public PaintPots()
    {
        // Twelve colours at 58 each make a plan of 696 by 116.
        Plan = new Size(Colors.Length * Step, PotHeight);
        // Tab stops at the row once, and the arrow keys walk from pot to pot.
        KeyboardNavigation.SetTabNavigation(this, KeyboardNavigationMode.Once);
        XYFocus.SetNavigationModes(this, XYFocusNavigationModes.Keyboard);
        foreach ((int index, string _) in Colors.Index())
        {
            Button pot = new() { Classes = { "drawn", "pot" }, Content = new Panel { Children = { new PictureView(), new Border { Classes = { "line" } } } } };
            pot.Click += (_, _) => ColorPicked?.Invoke((TeamColor)pot.Tag!);
            Add(pot, new Rect(index * Step, 0, Step, PotHeight));
        }
    }

    public event Action<TeamColor>? ColorPicked;

    /// <summary>A colour that has no pot of its own is in the one that is most like it.</summary>
    public void Use(Color color)
    {
        Color[] paints = [.. Colors.Select(Color.Parse)];
        // The nearest pot takes on the exact colour of the club. The array is made anew on each
        // call, so that pot gets its common colour back when another one is used.
        int used = Tones.FindNearest(color, paints);
        paints[used] = color;
        List<TeamColor> known = DataContainer.Instance.GetTeamData().GetSortedListColors();
        foreach ((int index, Button pot) in Children.OfType<Button>().Index())
        {
            string code = TeamUiUtils.GetCode(paints[index]);
            // A colour that the team data doesn't know becomes one with just a code, and that code
            // is then read out in place of a name.
            TeamColor paint = known.Find(one => one.Code.Equals(code, StringComparison.OrdinalIgnoreCase)) ?? new TeamColor { Code = code };
            pot.Tag = paint;
            ToolTip.SetTip(pot, paint.Name);
            AutomationProperties.SetName(pot, string.IsNullOrEmpty(paint.Name) ? code : paint.Name);
            pot.Classes.Set("used", index == used);
            ((PictureView)((Panel)pot.Content!).Children[0]).Source = new PaintPotPicture(paints[index], index == used);
        }

        // Tab enters the row at the used pot; the index fits because pots and Colors share one
        // order.
        KeyboardNavigation.SetTabOnceActiveElement(this, (Button)Children[used]);
    }
}
