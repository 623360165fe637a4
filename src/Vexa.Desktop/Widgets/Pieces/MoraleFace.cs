/*
 * Shows a morale value as an icon with a tone. A change of Morale picks both from the mood that
 * Moods finds for the number, and writes the number itself into the tooltip.
 */
using Avalonia;
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>A player's mood as a face; the tooltip has the figure.</summary>
public sealed class MoraleFace : Decorator
{
    /// <summary>
    /// Starts outside the range, so that a first value of 0 is a change too and sets face, tone and
    /// tooltip.
    /// </summary>
    public static readonly StyledProperty<int> MoraleProperty = AvaloniaProperty.Register<MoraleFace, int>(nameof(Morale), -1);

    private readonly Icon face = new();

    public MoraleFace() => Child = face;

    /// <summary>0 to 100.</summary>
    public int Morale
    {
        get => GetValue(MoraleProperty);
        set => SetValue(MoraleProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == MoraleProperty)
        {
            (MaterialIconKind kind, Tone tone) = GetFace(Morale);
            face.Kind = kind;
            tone.Mark(face);
            ToolTip.SetTip(this, $"{TranslationService.Instance.GetString("player_morale")} {Morale}");
        }
    }

    /// <summary>
    /// The two best moods share a tone and differ only in the icon. A mood not named here falls to
    /// the frown and the bad tone.
    /// </summary>
    private static (MaterialIconKind Kind, Tone Tone) GetFace(int morale) => Moods.Of(morale) switch
    {
        Mood.Excellent => (MaterialIconKind.EmoticonExcitedOutline, Tone.Good),
        Mood.Good => (MaterialIconKind.EmoticonHappyOutline, Tone.Good),
        Mood.Even => (MaterialIconKind.EmoticonNeutralOutline, Tone.Mid),
        Mood.Low => (MaterialIconKind.EmoticonSadOutline, Tone.Low),
        _ => (MaterialIconKind.EmoticonFrownOutline, Tone.Bad),
    };
}
