using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>
/// Gives the player his account at the studio, when the first start could not. Whoever has one never sees this page.
/// </summary>
public sealed partial class MpLoginScreen : AbstractPlayerScreen
{
    private MpLoginArgs? navigationArgs;

    public MpLoginScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_LOGIN";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        navigationArgs = args as MpLoginArgs;
        if (StudioCache.GetInstance().HasAccount())
        {
            // Only when this page has opened can another one take its place, and nobody wants to see it.
            Wall.IsVisible = false;
            Dispatcher.UIThread.Post(() => GoOn(typeof(MpDashboardScreen)));
        }
        else if (BackendAccount.Instance.IsLoggedIn && Analytics.GetRemoteConfigBool("firebase_qhr_auto_login", true))
        {
            Join().Watch();
        }
    }

    /// <summary>The hub sends the team when it opens.</summary>
    private async Task Join()
    {
        JoinButton.IsEnabled = false;
        StudioUser? user = null;
        await BusyOverlay.Instance.Run(GetString("mp_join_loading"), async _ =>
            user = await StudioApi.Login(BackendAccount.Instance.GetSessionId(), BackendAccount.Instance.GetGamerTag()).OrNothing());
        JoinButton.IsEnabled = true;
        if (user?.Id is null)
        {
            ToastWithTranslation("mp_account_creation_error");
            return;
        }

        StudioCache.GetInstance().SaveUserAccount(user);
        ToastWithTranslation("mp_account_creation_success");
        SendEvent("EVENT_MP_ACCOUNT_CREATED");
        if (Analytics.GetRemoteConfigBool("firebase_prediction_mp", false))
        {
            SendEvent("EVENT_MP_PREDICTION_CONVERSION");
        }

        GoOn(navigationArgs?.RedirectScreen ?? typeof(MpDashboardScreen));
    }

    private void GoOn(Type screen)
    {
        if (ScreenManager.CurrentScreen == this)
        {
            Finish(false);
            NavigateToScreen(screen);
        }
    }

    private async void OnJoinClick(object? sender, RoutedEventArgs e) => await Join();
}
