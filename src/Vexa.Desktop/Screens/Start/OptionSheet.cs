/*
 * A bottom sheet that asks for one of several options and reports the Value of the chosen one
 * through a callback. One sheet can be shown again and again, as Show replaces its title and rows
 * on each call.
 */
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Screens.Start;

/// <summary>Offers a few ways to play, each with what it means. Enter takes the one that is set.</summary>
public sealed class OptionSheet : GameBottomSheet
{
    private const double Gap = 8;

    private readonly StackPanel rows = new() { Spacing = Gap };

    public OptionSheet()
    {
        Styles.Add(new Avalonia.Markup.Xaml.Styling.StyleInclude((Uri?)null) { Source = new Uri("avares://Vexa.Desktop/Screens/Start/StartStyles.axaml") });
        XYFocus.SetNavigationModes(rows, XYFocusNavigationModes.Keyboard);
        Content = new ScrollViewer { Content = rows };
    }

    /// <summary>
    /// The selected number is compared with Option.Value, not with the position in the list. If no
    /// option has that value, no row is marked and Enter has no default row to press.
    /// </summary>
    public void Show(string title, IEnumerable<Option> options, int selected, Action<int> choose)
    {
        Title = title;
        // Rows of an earlier call would otherwise stay, with their old callbacks.
        rows.Children.Clear();
        rows.Children.AddRange(options.Select(option => CreateRow(option, option.Value == selected, choose)));
        Show();
    }

    private Button CreateRow(Option option, bool isSelected, Action<int> choose)
    {
        Button row = new()
        {
            Classes = { "option" },
            IsDefault = isSelected,
            Content = new StackPanel
            {
                Children =
                {
                    new TextBlock { Text = option.Title, FontSize = 15, FontWeight = Avalonia.Media.FontWeight.Bold },
                    new TextBlock { Text = option.Details, Classes = { "body", "second" }, FontWeight = Avalonia.Media.FontWeight.Normal },
                },
            },
        };
        row.Classes.Set("picked", isSelected);
        row.Click += (_, _) =>
        {
            // The sheet is told to hide before the callback runs, so the callback can go on to
            // show something else.
            Hide(true);
            choose(option.Value);
        };
        return row;
    }

    public sealed record Option(int Value, string Title, string Details);
}
