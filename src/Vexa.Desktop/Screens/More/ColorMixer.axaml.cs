/*
 * Keeps one colour in step with three sliders and paints their tracks with the colours they lead
 * to. Setting Color moves the sliders through Show and raises no event; a slider moved by hand
 * goes through OnMoved, which stores the mix and raises ColorChanged. The flag isFilling keeps the
 * first way from setting off the second.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.More;

/// <summary>Mixes a colour from its hue, its strength and its lightness.</summary>
public sealed partial class ColorMixer : GameControl
{
    /// <summary>
    /// Twelve steps give thirteen stops, at 0, 1/12 and so on up to 1.
    /// </summary>
    private const int Steps = 12;

    private Color color = Look.HouseColor;
    private bool isFilling;

    public ColorMixer()
    {
        InitializeComponent();
        // Ends at 359, since 360 would be the same hue as 0.
        HueTrack.Background = Paint(share => new HslColor(1, share * 359, 0.85, 0.5));
        foreach (Slider slider in (Slider[])[Hue, Strength, Lightness])
        {
            slider.ValueChanged += (_, _) => OnMoved();
        }

        Show();
    }

    /// <summary>The player has mixed another colour.</summary>
    public event Action<Color>? ColorChanged;

    public Color Color
    {
        get => color;
        set
        {
            if (value != color)
            {
                color = value;
                Show();
            }
        }
    }

    private HslColor Mixed => new(1, Hue.Value, Strength.Value / 100, Lightness.Value / 100);

    private static LinearGradientBrush Paint(Func<double, HslColor> at)
    {
        LinearGradientBrush brush = new() { EndPoint = new RelativePoint(1, 0, RelativeUnit.Relative), StartPoint = new RelativePoint(0, 0, RelativeUnit.Relative) };
        brush.GradientStops.AddRange(Enumerable.Range(0, Steps + 1).Select(step => new GradientStop(at((double)step / Steps).ToRgb(), (double)step / Steps)));
        return brush;
    }

    private void Show()
    {
        // The sliders are set one after another, and each reports its change. Without the flag,
        // OnMoved would store and announce a mix of new and old values.
        isFilling = true;
        HslColor parts = color.ToHsl();
        if (parts.S > 0)
        {
            // Grey has no hue: the slider stays where it was.
            Hue.Value = parts.H;
        }

        (Strength.Value, Lightness.Value) = (parts.S * 100, parts.L * 100);
        PaintTracks();
        isFilling = false;
    }

    private void OnMoved()
    {
        if (isFilling)
        {
            return;
        }

        color = Mixed.ToRgb();
        PaintTracks();
        ColorChanged?.Invoke(color);
    }

    private void PaintTracks()
    {
        // Read from the sliders and not from the colour, so that the tracks of a grey still show
        // the hue its slider kept.
        HslColor parts = Mixed;
        StrengthTrack.Background = Paint(share => new HslColor(1, parts.H, share, parts.L));
        LightnessTrack.Background = Paint(share => new HslColor(1, parts.H, parts.S, share));
    }
}
