/*
 * Builds a wide button whose content is a title above a smaller line of details, with room for an
 * icon or a drawing. Both public constructors run the private layout first, then set the texts and
 * hook the action to Click.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>A button that says what lies behind it.</summary>
public sealed class ExplainedButton : Button
{
    private readonly DockPanel row = new();
    private readonly TextBlock title = new() { FontWeight = FontWeight.SemiBold, TextWrapping = TextWrapping.Wrap };
    private readonly TextBlock details = new() { Classes = { "caption" }, TextWrapping = TextWrapping.Wrap };

    public ExplainedButton()
    {
        (HorizontalAlignment, HorizontalContentAlignment) = (HorizontalAlignment.Stretch, HorizontalAlignment.Left);
        (MinHeight, Padding) = (60, new Avalonia.Thickness(14, 10));
        // Binds to the resource instead of reading it once, so the ground follows when the
        // resource changes.
        this[!BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("s2");
        row.Children.Add(new StackPanel { VerticalAlignment = VerticalAlignment.Center, Margin = new Avalonia.Thickness(6, 0, 0, 0), Children = { title, details } });
        Content = row;
    }

    public ExplainedButton(string title, string details, MaterialIconKind icon, Action act)
        : this()
    {
        (Title, Details) = (title, details);
        Look.SetIcon(this, icon);
        Click += (_, _) => act();
    }

    /// <param name="thing">The drawing that stands for it, in place of an icon.</param>
    public ExplainedButton(string title, string details, string thing, Action act)
        : this()
    {
        (Title, Details) = (title, details);
        // The drawing must come before the texts: a DockPanel docks a child at the left by default
        // and gives the rest of the room to its last child, where the texts then wrap.
        row.Children.Insert(0, new SceneView { Scene = thing, Width = 56, Height = 56, Margin = new Avalonia.Thickness(0, -4, 8, -4) });
        Click += (_, _) => act();
    }

    public string? Title
    {
        get => title.Text;
        set
        {
            title.Text = value;
            // The content is a panel and not a string, so a screen reader is given the title as
            // the button's name.
            Avalonia.Automation.AutomationProperties.SetName(this, value);
        }
    }

    public string? Details
    {
        get => details.Text;
        set => details.Text = value?.WithoutWidow();
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
