using Avalonia;
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>A player's mood as a face; the tooltip has the figure.</summary>
public sealed class MoraleFace : Decorator
{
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

    private static (MaterialIconKind Kind, Tone Tone) GetFace(int morale) => morale switch
    {
        >= 80 => (MaterialIconKind.EmoticonExcitedOutline, Tone.Good),
        >= 60 => (MaterialIconKind.EmoticonHappyOutline, Tone.Good),
        >= 50 => (MaterialIconKind.EmoticonNeutralOutline, Tone.Mid),
        >= 40 => (MaterialIconKind.EmoticonSadOutline, Tone.Low),
        _ => (MaterialIconKind.EmoticonFrownOutline, Tone.Bad),
    };
}
