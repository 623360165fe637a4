/*
 * Shows one of three forms, to sign up, to log in or for an account that already has an address,
 * and sends what is typed to BackendAccount. ChangeScreenState is the one place that sets
 * currentState and the visible form; opening the page, the form selector and signing out go
 * through it. Both requests run through Try, which shows the busy overlay while it waits and tells
 * the player of a failure, so the click handlers only go on after success and then finish the
 * screen.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Gives the player's account an address and a password, with which he finds it again.</summary>
public sealed partial class MpAccountScreen : AbstractPlayerScreen
{
    private const int ShortestPassword = 7;

    private ScreenState currentState;

    public MpAccountScreen() => InitializeComponent();

    /// <summary>
    /// The first two values are also the places in the form selector, so they must keep the order
    /// of Forms.ItemsSource: 0 signs up, 1 logs in.
    /// </summary>
    public enum ScreenState
    {
        SignUp,
        Login,
        LoggedIn,
    }

    private static BackendAccount Account => BackendAccount.Instance;

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_ACCOUNT";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back leaves the chosen form as it was.
        if (!fromBack)
        {
            Forms.ItemsSource = new[] { GetString("mp_account_signup"), GetString("mp_account_login") };
            SignUpNewsletterToggle.IsVisible = Newsletter.IsWritten;
            BonusHint.Text = AccountBonus.IsWaiting(Account.GetGamerTag()) ? GetString("mp_account_bonus", AccountBonus.TrainingPoints) : null;
            ChangeScreenState(Account.HasEmailInAccount() ? ScreenState.LoggedIn : ScreenState.SignUp);
        }
    }

    private void ChangeScreenState(ScreenState state)
    {
        // Set before the selector moves: the handler for that then finds its index equal to the
        // state and stops instead of starting over.
        currentState = state;
        (SignUpContent.IsVisible, LoginContent.IsVisible, LoggedInContent.IsVisible) = (state == ScreenState.SignUp, state == ScreenState.Login, state == ScreenState.LoggedIn);
        Forms.IsVisible = state != ScreenState.LoggedIn;
        Forms.SelectedIndex = state == ScreenState.Login ? 1 : 0;
        LoggedInTag.Text = Account.GetGamerTag();
    }

    private void OnFormSelected(object? sender, SelectionChangedEventArgs e)
    {
        // The selector reports -1 while nothing is chosen, and its index is reset to 0 behind the
        // logged-in page; neither may change the form.
        if (currentState != ScreenState.LoggedIn && Forms.SelectedIndex is var index and >= 0 && index != (int)currentState)
        {
            ChangeScreenState((ScreenState)index);
        }
    }

    private async void OnValidateLoginClick(object? sender, RoutedEventArgs e)
    {
        (string email, string password) = (Read(LoginEmailField), Read(LoginPasswordField));
        if (!RegexUtilities.IsValidEmail(email))
        {
            ToastWithTranslation("newsletter_error");
            return;
        }

        if (!await Try(() => Account.LoginWithEmail(email, password)))
        {
            return;
        }

        SendEvent("EVENT_MP_ACCOUNT_SIGNED_IN");
        Account.SendEvent("EVENT_MP_ACCOUNT_SIGNED_IN");
        Toast(GetString("mp_account_login_success", CoachTeam?.CoachName ?? ""));
        if (Account.GetGamerTag() is { } tag && DataContainer.Instance.GetGlobalPlayerProfile().AddGamerTagToLoggedInIfNeeded(tag))
        {
            DataContainer.Instance.SaveGlobalPlayerProfile();
        }

        Finish(true);
    }

    private async void OnValidateSignUpClick(object? sender, RoutedEventArgs e)
    {
        (string email, string password) = (Read(SignUpEmailField), Read(SignUpPasswordField));
        // The first rule that fails gives the one message: a bad address hides a short password,
        // and the terms come last.
        string? error = !RegexUtilities.IsValidEmail(email) ? "newsletter_error"
            : password.Length < ShortestPassword ? "mp_account_error_password_length"
            : SignUpTermsToggle.IsChecked != true ? "mp_account_error_terms"
            : null;
        if (error is not null)
        {
            ToastWithTranslation(error);
            return;
        }

        if (await Try(() => Account.SignUpWithEmail(email, password)))
        {
            AccountBonus.Take(Account.GetGamerTag());
            SendEvent("EVENT_MP_ACCOUNT_SIGNED_UP");
            // The account exists by now, so a failed newsletter only changes the message.
            bool hasFailed = SignUpNewsletterToggle.IsChecked == true && !await Newsletter.Register(email);
            ToastWithTranslation(hasFailed ? "mp_account_newsletter_error" : "mp_account_signup_success");
            Finish(true);
        }
    }

    private async Task<bool> Try(Func<Task<bool>> request)
    {
        bool isDone = false;
        await BusyOverlay.Instance.Run(GetString("mp_account_signup_loading"), async _ => isDone = await request());
        if (!isDone)
        {
            ToastWithTranslation("mp_account_email_error");
        }

        return isDone;
    }

    /// <summary>
    /// An empty field reads as an empty text. Spaces at both ends are dropped from passwords too,
    /// so six letters and a space count as 6 and are refused at sign-up.
    /// </summary>
    private static string Read(TextBox field) => (field.Text ?? "").Trim();

    private void OnSignOutClick(object? sender, RoutedEventArgs e)
    {
        SendEvent("EVENT_MP_ACCOUNT_SIGNED_OUT");
        // Sent before SignOut, while the tag can still be read from the account.
        Account.SendEvent("EVENT_MP_ACCOUNT_SIGNED_OUT", new Dictionary<string, object> { ["gamerTag"] = Account.GetGamerTag() ?? "" });
        Account.SignOut();
        ChangeScreenState(ScreenState.Login);
    }

    private void OnReadTermsClick(object? sender, RoutedEventArgs e)
    {
        if (AppConsts.HasStudioPages)
        {
            OpenLink(AppConsts.TermsUrl);
        }
        else
        {
            new NoticePopup(GetString("mp_account_terms_title"), GetString("mp_account_terms_text")).Show();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
