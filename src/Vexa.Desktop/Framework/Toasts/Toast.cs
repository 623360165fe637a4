using Avalonia;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Framework;

/// <summary>One short message that fades in, stays and fades away.</summary>
public sealed class Toast : TemplatedControl
{
    public static readonly StyledProperty<string> LabelProperty = AvaloniaProperty.Register<Toast, string>(nameof(Label), "");

    /// <summary>Longer texts stay as much longer.</summary>
    private const double LettersReadInTime = 60;

    public Toast() => Opacity = 0;

    public string Label
    {
        get => GetValue(LabelProperty);
        set => SetValue(LabelProperty, value);
    }

    public double ToastDurationInS { get; set; } = 3;

    /// <summary>Ends when the message has gone.</summary>
    public async Task SetText(string text)
    {
        Label = text;
        _ = AnimationUtils.FadeIn(this);
        await Task.Delay(TimeSpan.FromSeconds(ToastDurationInS * Math.Max(1, text.Length / LettersReadInTime)));
        await AnimationUtils.FadeOut(this);
    }
}
