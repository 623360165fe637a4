/*
 * Lays out one rating from 0 to 100 as a single line of a four-column grid, filled from left to
 * right by the constructor through Add.
 */
using System.Globalization;
using Avalonia.Controls;
using Avalonia.Layout;
using Vexa.Desktop.Widgets;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>One skill of a player: name, bar, figure and letter.</summary>
public sealed class RatingLine : Grid
{
    private const int Best = 100;

    public RatingLine(string title, int rating)
    {
        ColumnDefinitions = new ColumnDefinitions("104,*,36,Auto");
        ColumnSpacing = 8;
        Height = 34;
        Add(new TextBlock { Text = title, Classes = { "second" } });
        Add(new CorgiProgressBar { Ratio = CorgiProgressBar.GetRatio(rating, 0, Best), IsAnimated = true });
        Add(new TextBlock { Text = rating.ToString(CultureInfo.CurrentCulture), Classes = { "number", "strong" } });
        Add(new LetterChip { Grade = BasketballRatingHelper.GetRatingLetter(rating) });
    }

    /// <summary>
    /// The number of children before adding is the next free column, so the order of the calls in
    /// the constructor decides the columns: title 0, bar 1, figure 2, letter 3.
    /// </summary>
    private void Add(Control control)
    {
        control.VerticalAlignment = VerticalAlignment.Center;
        SetColumn(control, Children.Count);
        Children.Add(control);
    }
}
