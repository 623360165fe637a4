/*
 * Builds one clickable row of the hub out of icon, title, note and figure. All four go into one
 * grid and get their columns from the order in which they are added, and a click runs the action
 * handed in.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>What one side thinks of the player, or has for him: who, in a word, and as a figure. A click leads on or explains it.</summary>
internal sealed class HubLine : Button
{
    public HubLine(MaterialIconKind icon, string title, string note, string figure, Action open)
    {
        Classes.AddRange(["bare", "hub-line"]);
        HorizontalAlignment = HorizontalAlignment.Stretch;
        HorizontalContentAlignment = HorizontalAlignment.Stretch;
        Padding = new Thickness(0);
        AutomationProperties.SetName(this, title);
        // The note takes the width that is left, while icon, title and figure are as wide as they
        // need.
        Grid line = new() { ColumnDefinitions = new ColumnDefinitions("Auto,Auto,*,Auto"), ColumnSpacing = 10 };
        line.Children.Add(new Icon { Kind = icon });
        line.Children.Add(new NameText { Text = title, Classes = { "body", "strong" }, MaxWidth = 170 });
        line.Children.Add(new NameText { Text = note, Classes = { "caption" }, FontWeight = Avalonia.Media.FontWeight.Normal, TextAlignment = Avalonia.Media.TextAlignment.Right });
        line.Children.Add(new TextBlock { Text = figure, Classes = { "panel-title" } });
        // The index is the column: icon 0, title 1, note 2, figure 3. Adding a cell in between
        // shifts the rest, so the column definitions must change with it.
        foreach ((int column, Control cell) in line.Children.Index())
        {
            cell.VerticalAlignment = VerticalAlignment.Center;
            Grid.SetColumn(cell, column);
        }

        Content = line;
        Click += (_, _) => open();
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
