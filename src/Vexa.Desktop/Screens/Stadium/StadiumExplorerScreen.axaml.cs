/*
 * Steers the camera of the 3D arena and shows the name of the current view. OnNavigateTo closes
 * the screen again if the 3D arena is switched off in the settings; otherwise it dresses the arena
 * for the team. The arrow buttons go through Step, which moves the camera and then lets ShowCamera
 * read the index back from the arena.
 */
using Avalonia.Interactivity;
using Vexa.Desktop.Arena;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A walk through the arena in the club's colours, from camera to camera.</summary>
public sealed partial class StadiumExplorerScreen : StadiumBaseScreen
{
    public StadiumExplorerScreen() => InitializeComponent();

    public override string? GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        StadiumName.Text = Stadium?.Name;
        if (!fromBack && !GetGameSettingsSync().PcHasEnabled3DStadium)
        {
            ToastWithTranslation("stadium_tour_off");
            Finish(true);
            // Without this return the arena would still be updated for a screen that is closing.
            return;
        }

        if (CoachTeam is { } team)
        {
            GetPc3DArena()?.UpdateUi(team);
        }

        ShowCamera();
    }

    private void OnNextCameraClick(object? sender, RoutedEventArgs e) => Step(1);

    private void OnPreviousCameraClick(object? sender, RoutedEventArgs e) => Step(-1);

    private void Step(int cameras)
    {
        GetPc3DArena()?.SwitchCameraAngle(cameras);
        ShowCamera();
    }

    private void ShowCamera()
    {
        // Without an arena the first camera's name is shown. The string array needs a name for
        // each camera, in the same order.
        int camera = GetPc3DArena()?.CurrentCameraAngleIndex ?? 0;
        CameraName.Text = GetStringArray("stadium_cameras")[camera];
        // The cameras don't run in a circle here: the buttons stop at either end. With four
        // cameras, index 3 turns off the next button.
        PreviousButton.IsEnabled = camera > 0;
        NextButton.IsEnabled = camera < BasketballArena3D.ListCameras.Count - 1;
    }

    private void OnCloseClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
