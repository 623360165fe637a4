using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.More;

/// <summary>One of the player's colours, worn by a jersey that hangs on the rail.</summary>
public sealed class ColorPickerCell : Button
{
    private const double CellWidth = 224;

    /// <summary>The page has a rail for each row of this height.</summary>
    private const double CellHeight = 350;

    private const double JerseyHeight = 290;

    public ColorPickerCell(CustomColor color, Action open)
    {
        (Width, Height) = (CellWidth, CellHeight);
        Classes.Add("drawn");
        AutomationProperties.SetName(this, color.Name);
        Content = new StackPanel
        {
            Children =
            {
                Hang(TeamUiUtils.ParseColor(color.ColorCode)),
                new TextBlock { Text = color.Name, Foreground = Brushes.White, Classes = { "panel-title" }, TextAlignment = TextAlignment.Center, TextTrimming = TextTrimming.CharacterEllipsis },
                new TextBlock { Text = color.ColorCode, Foreground = Brushes.White, Classes = { "caption" }, TextAlignment = TextAlignment.Center },
            },
        };
        Click += (_, _) => open();
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>A jersey, as it hangs in each cell.</summary>
    public static PlanPanel Hang(Color color)
    {
        PlanPanel hanger = new() { Plan = new Size(CellWidth, JerseyHeight), Width = CellWidth, Height = JerseyHeight, VerticalAlignment = VerticalAlignment.Top };
        JerseyView jersey = new();
        jersey.DisplayTeamJersey(color);
        JerseyRail.Hang(hanger, CellWidth / 2, 4, jersey);
        return hanger;
    }
}
