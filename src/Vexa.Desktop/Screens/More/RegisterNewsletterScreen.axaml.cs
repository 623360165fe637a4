/*
 * Registers the player's address for the newsletter, on a letter that bears his coach and team. A
 * click checks the address, sends it under a busy overlay and closes the screen only on success,
 * so that after a failure the address is still there for another try.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.More;

/// <summary>A letter to the studio, which writes back now and then. It waits for the player's address.</summary>
public sealed partial class RegisterNewsletterScreen : AbstractPlayerScreen
{
    public RegisterNewsletterScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_NEWSLETTER";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        (Sender.Text, SenderClub.Text) = (CoachTeam?.CoachName, CoachTeam?.ToString());
        Stamp.Show(CoachTeam, "");
    }

    private async void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        // An untouched field may hold null, and blanks around a pasted address should not make it
        // invalid.
        string email = (EmailField.Text ?? "").Trim();
        if (!RegexUtilities.IsValidEmail(email))
        {
            ToastWithTranslation("newsletter_error");
            return;
        }

        // The overlay runs the work as a callback, so the result is carried out through this
        // variable. It is read only after the await.
        bool isRegistered = false;
        await BusyOverlay.Instance.Run(GetString("newsletter_loading"), async _ => isRegistered = await Newsletter.Register(email));
        ToastWithTranslation(isRegistered ? "newsletter_success" : "mp_gamescore_loading_error");
        if (isRegistered)
        {
            Finish(true);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
