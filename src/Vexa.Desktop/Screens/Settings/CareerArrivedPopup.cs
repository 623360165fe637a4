/*
 * Builds in code a popup that sums up a career: its team with emblem, season and day, then a row
 * for each figure. The constructor does the work from the CareerContents it is given, with AddLine
 * filling the panel that is placed below the heading. Show hands back the task from Ask, so
 * callers can wait for the answer before they leave the screen.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Says what a career holds that has just come back or come from elsewhere.</summary>
public sealed class CareerArrivedPopup : QuestionPopup<bool>
{
    public CareerArrivedPopup(string title, CareerContents contents)
        : base(true)
    {
        Title = title;
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(contents.Team));
        // AddLine appends to this panel, so it must exist before the first call; the rows appear
        // in the order of the calls.
        StackPanel lines = new() { Spacing = 8 };
        AddLine("career_arrived_record", $"{contents.Wins}-{contents.Losses}");
        AddLine("career_arrived_players", Write(contents.Players));
        AddLine("career_arrived_letters", Write(contents.Letters));
        AddLine("career_arrived_past", Write(contents.PastSeasons));
        Content = new StackPanel
        {
            Spacing = 20,
            Margin = new Thickness(0, 8, 0, 0),
            Children =
            {
                new StackPanel
                {
                    Orientation = Orientation.Horizontal,
                    Spacing = 16,
                    Children =
                    {
                        new Emblem { Team = contents.Team, Width = 72, Height = 72 },
                        new StackPanel
                        {
                            VerticalAlignment = VerticalAlignment.Center,
                            Children =
                            {
                                new TextBlock { Text = $"{contents.Team}", Classes = { "title" } },
                                new TextBlock { Text = GetString("career_arrived_season", contents.Season, contents.Day), Classes = { "body", "second" } },
                            },
                        },
                    },
                },
                lines,
            },
        };
        AddButton(GetString("career_arrived_go"), isMain: true);

        void AddLine(string key, string figure)
        {
            TextBlock value = new() { Text = figure, Classes = { "strong", "number" } };
            // The last child of a DockPanel fills what is left, so the figure comes first, docked
            // right, and the label takes the rest.
            DockPanel.SetDock(value, Dock.Right);
            lines.Children.Add(new DockPanel { Children = { value, new TextBlock { Text = GetString(key), Classes = { "second" } } } });
        }
    }

    public new Task<bool> Show() => Ask();

    /// <summary>
    /// Groups digits in the player's culture and drops decimals: 1234 reads "1,234" in US English.
    /// </summary>
    private static string Write(int figure) => figure.ToString("N0", CultureInfo.CurrentCulture);
}
