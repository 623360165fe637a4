/*
 * Shows the player's own gamer tag for copying and takes the tag of the coach who referred him.
 * Navigation first paints what the profile already holds; MeetReferrer then reloads the user, asks
 * the studio for the referrer's account and paints again through ShowReferrer. A code that is
 * accepted goes the same way, so the referrer shown comes from the profile and not from the typed
 * text.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The player's gamer tag to pass on, and the window of the coach who has brought him here: dark until he says who it was.</summary>
public sealed partial class ReferralScreen : AbstractMpScreen
{
    private const int TagLength = 7;

    public ReferralScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_REFERRAL";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CurrentMpProfile is null || BackendAccount.Instance.GetGamerTag() is not { } tag)
        {
            ToastWithTranslation("settings_referral_account_needed");
            Finish(true);
            return;
        }

        SendEvent("EVENT_REFERRAL_DIALOG");
        OwnTag.Show(tag);
        OwnWindow.Show(CoachTeam, 1);
        OwnName.Text = CoachTeam?.CoachName;
        // The first paint knows at most the tag, so the answer names the tag until MeetReferrer
        // can put the coach's name in its place.
        ShowReferrer(CurrentMpProfile.ReferrerGamerTag, null);
        MeetReferrer().Watch();
    }

    private async Task MeetReferrer()
    {
        await TryLoadUserInfo();
        // The profile is read after the reload, as that may have brought a referrer. Without a tag
        // no request is sent, and IsOnTop is tested last, once the reply is in, so a late one
        // doesn't repaint a page that is covered by then.
        if (CurrentMpProfile?.ReferrerGamerTag is { } tag && await StudioApi.GetFriendProfileAccount(GetSessionId(), tag).OrNothing() is { } coach && IsOnTop)
        {
            ShowReferrer(tag, coach);
        }
    }

    /// <param name="tag">Nothing while the player hasn't said who it was.</param>
    /// <param name="coach">As the studio describes him, once it has.</param>
    private void ShowReferrer(string? tag, StudioUser? coach)
    {
        OtherWindow.Show(coach, -1, "smile");
        OtherName.Text = coach?.Name;
        Question.IsVisible = tag is null;
        Answer.Text = tag is null ? GetString("settings_referral_once") : GetString("settings_referral_known", coach?.Name ?? tag);
    }

    private async void OnCopyMyCodeClick(object? sender, RoutedEventArgs e)
    {
        SendEvent("EVENT_REFERRAL_COPY");
        await CopyToClipboard(GetString("settings_referral_shared_text", BackendAccount.Instance.GetGamerTag()), "settings_referral_copy_success");
    }

    private async void OnValidateCodeClick(object? sender, RoutedEventArgs e)
    {
        // Trimmed and upper-cased before both checks: " ab12cd3 " becomes "AB12CD3", which has the
        // seven characters needed and can be compared exactly with the player's own tag.
        string code = (ReferrerCodeField.Text ?? "").Trim().ToUpperInvariant();
        if (code.Length < TagLength)
        {
            ToastWithTranslation("mp_gamer_tag_error");
        }
        else if (code == BackendAccount.Instance.GetGamerTag())
        {
            ToastWithTranslation("settings_referral_use_code_same");
        }
        else if (await Ask(GetString("settings_referral_loading"), () => Referral.Thank(code)) is not null)
        {
            SendEvent("EVENT_REFERRAL_USE");
            ToastWithTranslation("settings_referral_success");
            await MeetReferrer();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
