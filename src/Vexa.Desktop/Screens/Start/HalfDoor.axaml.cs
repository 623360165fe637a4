using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Start;

/// <summary>A door with two halves: somebody stands in the upper one, the lower one says what goes on behind it.</summary>
public sealed partial class HalfDoor : Button
{
    private static readonly IBrush Dark = new Avalonia.Media.Immutable.ImmutableSolidColorBrush(Color.FromRgb(0x25, 0x2A, 0x32));

    private string details = "";
    private string? reason;

    public HalfDoor() => InitializeComponent();

    public string? Title
    {
        get => TitleText.Text;
        set
        {
            TitleText.Text = value;
            AutomationProperties.SetName(this, value);
        }
    }

    public string Details
    {
        get => details;
        set
        {
            details = value;
            Tell();
        }
    }

    public bool IsDark
    {
        get => Lower.Background == Dark;
        set
        {
            Lower.Background = value ? Dark : Brushes.White;
            Light.IsVisible = !value;
            Avalonia.Controls.Documents.TextElement.SetForeground(Lower, value ? Brushes.White : new Avalonia.Media.Immutable.ImmutableSolidColorBrush(Tones.Print));
        }
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>Closes the door and says why; without a reason it is open.</summary>
    public void Close(string? why)
    {
        reason = why;
        IsEnabled = why is null;
        Closing.IsVisible = why is not null;
        ToolTip.SetTip(this, why);
        Tell();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == Look.IsCompactProperty)
        {
            Tell();
        }
    }

    /// <summary>In a small window there is only room for what keeps the door closed.</summary>
    private void Tell()
    {
        bool isCompact = Look.GetIsCompact(this);
        DetailsText.Text = reason ?? details;
        DetailsText.IsVisible = reason is not null || !isCompact;
        Arrow.IsVisible = reason is null && !isCompact;
        ArrowBelow.IsVisible = reason is null && isCompact;
    }
}
