using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Match;

/// <summary>How far one team was ahead in the course of the match, as an area over its half of the chart.</summary>
public sealed class LeadArea : Control
{
    public static readonly StyledProperty<IBrush?> ForegroundProperty = AvaloniaProperty.Register<LeadArea, IBrush?>(nameof(Foreground));

    /// <summary>The area grows downwards.</summary>
    public static readonly StyledProperty<bool> IsBelowProperty = AvaloniaProperty.Register<LeadArea, bool>(nameof(IsBelow));

    private const int LeastScale = 8;

    private readonly List<(double Time, int Lead)> leads = [];
    private double length = 1;
    private int scale = LeastScale;

    static LeadArea()
    {
        AffectsRender<LeadArea>(ForegroundProperty, IsBelowProperty);
        IsHitTestVisibleProperty.OverrideDefaultValue<LeadArea>(false);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    public bool IsBelow
    {
        get => GetValue(IsBelowProperty);
        set => SetValue(IsBelowProperty, value);
    }

    /// <param name="time">In seconds of play.</param>
    /// <param name="lead">Negative while the team is behind, which is the other area's to show.</param>
    public void Add(double time, int lead)
    {
        leads.Add((time, lead));
        scale = Math.Max(scale, Math.Abs(lead));
    }

    /// <summary>Draws what has been added.</summary>
    public void Refresh(double matchLength)
    {
        length = matchLength;
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        if (leads.Count == 0)
        {
            return;
        }

        double zero = IsBelow ? 0 : Bounds.Height;
        StreamGeometry area = new();
        using (StreamGeometryContext path = area.Open())
        {
            path.BeginFigure(new Point(0, zero), true);
            double before = zero;
            foreach ((double time, int lead) in leads)
            {
                double x = time / length * Bounds.Width;
                double height = Math.Max(0, lead) * Bounds.Height / scale;
                path.LineTo(new Point(x, before));
                before = IsBelow ? height : zero - height;
                path.LineTo(new Point(x, before));
            }

            path.LineTo(new Point(leads[^1].Time / length * Bounds.Width, zero));
            path.EndFigure(true);
        }

        context.DrawGeometry(Foreground, null, area);
    }
}
