using Avalonia;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>Where a value lies between a low and a high one: a marker on a line, with a score out of 100.</summary>
public sealed partial class BalanceChart : GameControl
{
    private const int Percent = 100;

    /// <summary>The colours from the worst score to the best.</summary>
    private static readonly string[] Scale = ["bad", "low", "mid", "good"];

    public BalanceChart()
    {
        InitializeComponent();
        Track.SizeChanged += (_, _) => UpdateScoreObject();
        ActualThemeVariantChanged += (_, _) => UpdateScoreObject();
    }

    /// <summary>From 0 to 1.</summary>
    public double Ratio { get; private set; }

    /// <summary>The share of the best value that a value reaches. Where less is better, the low end is the larger number.</summary>
    public static double GetRatio(double min, double max, double value)
    {
        double share = min < max ? Math.Clamp(value, min, max) / max : 1 - Math.Clamp(value, max, min) / min;
        return double.IsFinite(share) ? share : 0;
    }

    /// <param name="label">Nothing where one stands above several.</param>
    public void SetStat(string? label, double min, double max, double value)
    {
        StatLabel.Text = label;
        StatLabel.IsVisible = label is not null;
        Ratio = GetRatio(min, max, value);
        ScoreLabel.Text = Figures.Whole((Ratio * Percent).TruncateToInt());
        UpdateScoreObject();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        UpdateScoreObject();
    }

    private void UpdateScoreObject()
    {
        double place = Math.Clamp(Ratio, 0, 1);
        ScoreObjectContainer.Margin = new Thickness(place * Math.Max(0, Track.Bounds.Width - ScoreObjectContainer.Width), 0, 0, 0);
        double step = place * (Scale.Length - 1);
        int from = Math.Min((int)step, Scale.Length - 2);
        ScoreObjectContainer.Background = new SolidColorBrush(Tones.Mix(GetColor(Scale[from]), GetColor(Scale[from + 1]), step - from));
    }

    private Color GetColor(string token) => Look.FindBrush(this, token) is ISolidColorBrush brush ? brush.Color : default;
}
