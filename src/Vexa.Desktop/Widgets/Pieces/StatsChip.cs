using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>A few words on a small ground, in the colour of how good the thing is or in a team's colour.</summary>
public class StatsChip : Border
{
    public static readonly StyledProperty<string?> TextProperty = AvaloniaProperty.Register<StatsChip, string?>(nameof(Text));
    public static readonly StyledProperty<Tone> ToneProperty = AvaloniaProperty.Register<StatsChip, Tone>(nameof(Tone));

    private readonly TextBlock label = new() { HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center };

    public StatsChip()
    {
        Child = label;
        label.Bind(TextBlock.TextProperty, this.GetObservable(TextProperty));
    }

    public string? Text
    {
        get => GetValue(TextProperty);
        set => SetValue(TextProperty, value);
    }

    public Tone Tone
    {
        get => GetValue(ToneProperty);
        set => SetValue(ToneProperty, value);
    }

    /// <summary>Shows a rating, on the scale of 100 or on that of single skills, which ends at 80.</summary>
    public virtual void SetDetails(string text, int rating, bool over100, bool withRating)
    {
        Text = withRating ? $"{text} - {rating}" : text;
        Tone = ToneExtensions.OfRating(rating, over100);
    }

    /// <summary>A chip in a colour of its own, such as a team's.</summary>
    public void SetTextAndColor(string text, Color color)
    {
        Text = text;
        Tone = Tone.None;
        Look.SetTeamColor(this, color);
        Classes.Set("team", true);
    }

    public void Disable()
    {
        Tone = Tone.None;
        Classes.Set("team", false);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == ToneProperty)
        {
            Tone.Mark(this);
        }
    }
}
