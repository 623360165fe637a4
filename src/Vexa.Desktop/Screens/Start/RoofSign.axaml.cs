using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The city's name on the arena's roof, written on directly. While it is being put up, the last letter still hangs on its cable.</summary>
public sealed partial class RoofSign : UserControl
{
    public RoofSign()
    {
        InitializeComponent();
        Light();
        ActualThemeVariantChanged += (_, _) => Light();
        Input.PropertyChanged += (_, e) =>
        {
            if (e.Property == TextBox.TextProperty || e.Property == TextBox.CaretIndexProperty || e.Property == TextBox.SelectionStartProperty
                || e.Property == TextBox.SelectionEndProperty || e.Property == InputElement.IsFocusedProperty)
            {
                Hang();
            }
        };
    }

    /// <summary>Where the name is typed.</summary>
    public TextBox Field => Input;

    /// <summary>By night the letters shine, by day they wear the club's colour.</summary>
    private void Light()
    {
        this[!ForegroundProperty] = new DynamicResourceExtension(ActualThemeVariant == ThemeVariant.Light ? "deep" : "lit-letter");
        Hang();
    }

    private void Hang()
    {
        string text = Input.Text ?? "";
        bool isHanging = Input.IsFocused && text.Length > 0 && Input.CaretIndex == text.Length && Input.SelectionStart == Input.SelectionEnd;
        Hanging.IsVisible = isHanging;
        Side.Text = isHanging ? "" : text;
        if (isHanging)
        {
            Standing.Text = StandingSide.Text = text[..^1];
            Last.Text = LastSide.Text = text[^1..];
            Input.Foreground = Input.CaretBrush = Brushes.Transparent;
        }
        else
        {
            Input[!TextBox.ForegroundProperty] = this[!ForegroundProperty];
            Input[!TextBox.CaretBrushProperty] = this[!ForegroundProperty];
        }
    }
}
