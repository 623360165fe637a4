using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.LogicalTree;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Start;

/// <summary>What is missing is told under its field, until the player changes something.</summary>
public sealed partial class CreateTeamScreen
{
    private readonly TextBlock fieldError = new() { Name = "FieldError", Classes = { "small", "bad" }, TextWrapping = TextWrapping.Wrap };

    private void ShowError(string error)
    {
        ForgetError();
        if (FindField(error) is not { } field || field.FindLogicalAncestorOfType<StackPanel>() is not { } place)
        {
            ToastWithTranslation(error);
            return;
        }

        fieldError.Text = GetString(error);
        place.Children.Add(fieldError);
        field.Focus(NavigationMethod.Tab);
    }

    private void ForgetError() => (fieldError.Parent as Panel)?.Children.Remove(fieldError);

    private Control? FindField(string error) => error switch
    {
        "create_team_error_name" => TeamNameInput,
        "create_team_error_coach" => CoachNameInput,
        "create_team_error_city" => CityNameInput,
        "create_team_error_logo" => Logos.Children.FirstOrDefault(),
        _ => null,
    };
}
