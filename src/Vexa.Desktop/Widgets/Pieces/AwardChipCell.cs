using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Widgets;

/// <summary>One award of a player. Legends and event players wear theirs in colour. Look.Icon sets the picture before the words.</summary>
public sealed class AwardChipCell : TemplatedControl
{
    public static readonly StyledProperty<string?> AwardProperty = AvaloniaProperty.Register<AwardChipCell, string?>(nameof(Award));

    /// <summary>The award's title as it is shown.</summary>
    public string? Award
    {
        get => GetValue(AwardProperty);
        set => SetValue(AwardProperty, value);
    }

    public void SetAward(string title) => Award = title;

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == AwardProperty)
        {
            TranslationService texts = TranslationService.Instance;
            PseudoClasses.Set(":legend", Award == texts.GetString("legendary_player_title"));
            PseudoClasses.Set(":event", Award == texts.GetString("event_player_title"));
        }
    }
}
