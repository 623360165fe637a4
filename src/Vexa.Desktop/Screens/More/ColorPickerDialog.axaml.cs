/*
 * Lets the player set a colour with the mixer or by its hex code, and hands name and code to the
 * owner through Keeping. A move in the mixer rewrites the code, while a typed code moves the
 * mixer, whose setter raises no event. The sheet closes once the colour is kept or deleted.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.More;

/// <summary>Mixes one colour, on a jersey that wears it at once.</summary>
public sealed partial class ColorPickerDialog : GameBottomSheet
{
    private bool isFilling;

    public ColorPickerDialog()
    {
        InitializeComponent();
        Mixer.ColorChanged += color => Display(color, true);
    }

    /// <summary>Told with name and code; answers whether they can be kept.</summary>
    public Func<string, string, bool>? Keeping { get; set; }

    public event Action? Deleting;

    /// <summary>Starts a new colour from the team's own.</summary>
    public void Show(Color start)
    {
        DeleteColorButton.IsVisible = false;
        Mixer.Color = start;
        // Called by hand, because setting the mixer's colour doesn't raise ColorChanged.
        Display(start, true);
        Show();
    }

    public void Show(CustomColor edited)
    {
        Show(TeamUiUtils.ParseColor(edited.ColorCode));
        ColorNameField.Text = edited.Name;
        // Has to follow the other Show, which hides the button for new colours.
        DeleteColorButton.IsVisible = true;
    }

    private void Display(Color color, bool withCode)
    {
        ColorPreview.DisplayTeamJersey(color);
        if (withCode)
        {
            isFilling = true;
            HexCodeField.Text = $"#{color.R:X2}{color.G:X2}{color.B:X2}";
            isFilling = false;
        }
    }

    private void OnCodeChanged(object? sender, TextChangedEventArgs e)
    {
        if (!isFilling && GameColor.FromHex(HexCodeField.Text) is { } typed)
        {
            Mixer.Color = TeamUiUtils.ToColor(typed);
            // The code is left out, so that the text isn't rewritten while the player types it.
            Display(Mixer.Color, false);
        }
    }

    private void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        // Only a plain false is a refusal: without a handler the result is null, and the sheet
        // closes.
        Refusal.IsVisible = Keeping?.Invoke(ColorNameField.Text ?? "", HexCodeField.Text ?? "") == false;
        if (!Refusal.IsVisible)
        {
            Hide(true);
        }
    }

    private void OnDeleteClick(object? sender, RoutedEventArgs e)
    {
        Deleting?.Invoke();
        Hide(true);
    }
}
