using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>One thing that is settled for the new career, in words, with the button that changes it.</summary>
public sealed partial class RuleCard : GameControl
{
    public RuleCard() => InitializeComponent();

    public event EventHandler<RoutedEventArgs>? Click
    {
        add => Action.Click += value;
        remove => Action.Click -= value;
    }

    public MaterialIconKind? Icon
    {
        get => Sign.Kind;
        set => Sign.Kind = value;
    }

    public string? ButtonText
    {
        get => Action.Content as string;
        set => Action.Content = value;
    }

    public void Show(string title, string details) => (TitleLabel.Text, DetailsLabel.Text) = (title, details);
}
