/*
 * Builds one row with a rating's name, its signed bonus, a bar and two buttons. Every change goes
 * through Change, which keeps Bonus between 0 and Most, redraws the row and then raises Changed,
 * so listeners read the new value.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Material.Icons;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>How much a designed pair helps one rating, with a button for less and one for more.</summary>
public sealed class BonusLine : Grid
{
    /// <summary>
    /// Upper limit of Bonus and also the number of bar segments, so one step fills exactly one
    /// segment.
    /// </summary>
    public const int Most = 5;

    private const double ButtonGap = 8;
    private const double BarWidth = 72;
    private const double BarHeight = 12;

    private readonly TextBlock figure = new() { Classes = { "body", "strong" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly SlantedBar bar = new()
    {
        Segments = Most,
        Width = BarWidth,
        Height = BarHeight,
        Margin = new(ButtonGap, 0),
        [!SlantedBar.ForegroundProperty] = new DynamicResourceExtension("mark"),
        [!SlantedBar.BackgroundProperty] = new DynamicResourceExtension("s3"),
    };

    private readonly Button less;
    private readonly Button more;

    public BonusLine(string rating)
    {
        ColumnDefinitions = new ColumnDefinitions("*,34,Auto,Auto,Auto");
        Margin = new(0, 3);
        less = CreateButton(MaterialIconKind.Minus, $"{rating} −1", -1);
        more = CreateButton(MaterialIconKind.Plus, $"{rating} +1", 1);
        // The order here decides the grid column, so it must match the widths above: the name
        // takes the free space and the figure gets 34.
        Control[] columns = [new NameText { Text = rating, Classes = { "body" }, VerticalAlignment = VerticalAlignment.Center }, figure, less, bar, more];
        foreach ((int column, Control control) in columns.Index())
        {
            SetColumn(control, column);
            Children.Add(control);
        }

        // Draws the first state through the same path: a bonus of 0, with the minus button
        // disabled. Nobody can listen to Changed yet.
        Change(0);
    }

    public event Action? Changed;

    public int Bonus { get; private set; }

    private Button CreateButton(MaterialIconKind icon, string name, int change)
    {
        Button button = new() { Classes = { "square", "small" } };
        Look.SetIcon(button, icon);
        AutomationProperties.SetName(button, name);
        button.Click += (_, _) => Change(change);
        return button;
    }

    private void Change(int change)
    {
        // From 2, a change of +1 gives 3 and a bar ratio of 3 / 5 = 0.6. At 5 it would stay 5,
        // though Changed is still raised.
        Bonus = Math.Clamp(Bonus + change, 0, Most);
        figure.Text = Figures.Signed(Bonus);
        figure[!TextBlock.ForegroundProperty] = new DynamicResourceExtension(Bonus > 0 ? "good" : "t3");
        bar.Ratio = (double)Bonus / Most;
        (less.IsEnabled, more.IsEnabled) = (Bonus > 0, Bonus < Most);
        Changed?.Invoke();
    }
}
