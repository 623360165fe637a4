using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Metadata;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Widgets;

/// <summary>A long page under a bar that takes the team's colour while the page scrolls away beneath it.</summary>
[TemplatePart("PART_Page", typeof(ScrollViewer))]
[TemplatePart("PART_Ground", typeof(Control))]
public sealed class ColoredScrollView : ContentControl
{
    public static readonly StyledProperty<object?> ToolbarProperty = AvaloniaProperty.Register<ColoredScrollView, object?>(nameof(Toolbar));

    /// <summary>The share of the page after which the bar has its full colour.</summary>
    public static readonly StyledProperty<double> ToolbarScrollThresholdProperty =
        AvaloniaProperty.Register<ColoredScrollView, double>(nameof(ToolbarScrollThreshold), 0.2);

    private ScrollViewer? page;
    private Control? ground;

    public object? Toolbar
    {
        get => GetValue(ToolbarProperty);
        set => SetValue(ToolbarProperty, value);
    }

    public double ToolbarScrollThreshold
    {
        get => GetValue(ToolbarScrollThresholdProperty);
        set => SetValue(ToolbarScrollThresholdProperty, value);
    }

    public void SetTeam(BasketballTeam team) => Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        ground = e.NameScope.Find<Control>("PART_Ground");
        page = e.NameScope.Find<ScrollViewer>("PART_Page");
        if (page is not null)
        {
            page.ScrollChanged += (_, _) => OnScrollValueChanged(page.Offset.Y / Math.Max(1, page.ScrollBarMaximum.Y));
        }

        OnScrollValueChanged(0);
    }

    /// <param name="scrolled">0 at the top of the page, 1 at its end.</param>
    private void OnScrollValueChanged(double scrolled)
    {
        if (ground is not null)
        {
            ground.Opacity = Math.Clamp(scrolled / ToolbarScrollThreshold, 0, 1);
        }
    }
}
