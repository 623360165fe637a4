/*
 * Shows an error key from the career plan's checks beside the input at fault: the translated text
 * goes on one shared plate, which ForgetError hides again, and the input takes the focus.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Screens.Start;

/// <summary>What is missing is told on a plate below its sign, until the player changes something.</summary>
public sealed partial class CreateTeamScreen
{
    private const double PlateWidth = 460;

    private void ShowError(string error)
    {
        (Control? field, Point below) = error switch
        {
            "create_team_error_name" => (TeamNameInput, new Point(720, 440)),
            "create_team_error_coach" => (CoachNameInput, new Point(610, 684)),
            "create_team_error_city" => (Sign.Field, new Point(720, 132)),
            "create_team_error_logo" => (LogoButton, new Point(720, 320)),
            _ => ((Control?)null, default(Point)),
        };
        // A key that belongs to no input still reaches the player, as a toast; plate and focus
        // stay as they are.
        if (field is null)
        {
            ToastWithTranslation(error);
            return;
        }

        ErrorText.Text = GetString(error).WithoutWidow();
        // The point's X is the plate's centre: 720 gives a left edge of 720 - 230 = 490.
        PlanPanel.SetPlace(ErrorPlate, new Rect(below.X - PlateWidth / 2, below.Y, PlateWidth, 96));
        ErrorPlate.IsVisible = true;
        field.Focus(NavigationMethod.Tab);
    }

    private void ForgetError() => ErrorPlate.IsVisible = false;
}
