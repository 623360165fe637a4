using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The landing on which the franchises live, with one of their doors in the middle. The motto lies on its mat.</summary>
public sealed partial class FranchiseDoors : UserControl
{
    public FranchiseDoors()
    {
        InitializeComponent();
        Before.Presses(PreviousButton);
        After.Presses(NextButton);
    }

    /// <summary>The player wants to see the door at the left (-1) or at the right (1).</summary>
    public event Action<int>? Stepped;

    /// <param name="doors">All of them, as they stand side by side.</param>
    /// <param name="middle">The one before which the player stands.</param>
    /// <param name="canStep">Whether he may go on to the others.</param>
    public void Show(IReadOnlyList<MpFranchise> doors, int middle, bool canStep)
    {
        MpFranchise franchise = doors[middle];
        MpFranchise after = doors[(middle + 1) % doors.Count];
        Before.Source = Draw(doors[(middle + doors.Count - 1) % doors.Count]);
        After.Source = Draw(after);
        Door.Source = Draw(franchise);
        Keypad.IsVisible = franchise.IsPrivate || after.IsPrivate;
        FranchiseName.Text = franchise.Name;
        Motto.Text = TranslationService.Instance.GetString(franchise.Description);
        PreviousButton.IsVisible = NextButton.IsVisible = canStep;
        _ = AnimationUtils.FadeIn(Middle);
    }

    private static FranchiseDoorPicture Draw(MpFranchise franchise) => new(EmblemDesign.Of(franchise));

    private void OnPreviousClick(object? sender, RoutedEventArgs e) => Stepped?.Invoke(-1);

    private void OnNextClick(object? sender, RoutedEventArgs e) => Stepped?.Invoke(1);
}
