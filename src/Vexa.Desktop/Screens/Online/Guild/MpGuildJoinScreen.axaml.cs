/*
 * Lets a player without a guild join one by its tag or found a new one. Both buttons check the
 * input first and then hand their request to MoveIn, which saves the guild's id in the profile and
 * goes on to the letter boxes. A player who has a guild on arrival is sent there through the same
 * NavigateToGuild.
 */
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The hall of a house in which the player doesn't live yet. Whoever has a key goes straight to the letter boxes.</summary>
public sealed partial class MpGuildJoinScreen : AbstractMpScreen
{
    private const int MinSeasonsCountToCreateGuild = 2;
    private const int ShortestTag = 5;

    public MpGuildJoinScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_GUILD_JOIN";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack && CurrentMpProfile is { GuildId: not null })
        {
            // Only when this page has opened can another one take its place.
            Dispatcher.UIThread.Post(NavigateToGuild);
        }
    }

    private void NavigateToGuild()
    {
        // Runs later than the event that led to it, after a post or a request, so the player may
        // have moved on; then nothing is opened over the page he is on.
        if (IsOnTop)
        {
            Finish(false);
            NavigateToScreen<MpGuildDetailsScreen>();
        }
    }

    /// <summary>The studio has handed out a key.</summary>
    private async Task MoveIn(Func<Task<MpApiResponse?>> request)
    {
        // The id of the guild comes in the Message of the reply. Without a reply or a Message the
        // profile stays as it was and the page stays open.
        if (await Ask(GetString("guild_loading"), request) is { Message: { } guildId } && CurrentMpProfile is { } user)
        {
            // Has to be set before navigating, because MpGuildDetailsScreen reads the id from the
            // profile and closes at once if there is none.
            user.GuildId = guildId;
            Studio.SaveUserAccount(user);
            Toast(GetString("mp_guilds_welcome", CoachTeam?.CoachName));
            NavigateToGuild();
        }
    }

    private async void OnJoinValidateClick(object? sender, RoutedEventArgs e)
    {
        // The length is checked on the cleaned tag, so spaces round a short one don't help it
        // through; four characters are refused without asking the studio.
        string tag = Strings.CleanInput(JoinGuildTagField.Text ?? "").ToUpperInvariant();
        if (tag.Length >= ShortestTag)
        {
            await MoveIn(() => StudioApi.JoinGuild(GetSessionId(), tag));
        }
        else
        {
            ToastWithTranslation("studio_refused_guild");
        }
    }

    private async void OnCreateGuildClick(object? sender, RoutedEventArgs e)
    {
        // A missing profile counts as no seasons and is refused; two seasons are enough.
        if ((PlayerProfile?.SeasonsCount ?? 0) < MinSeasonsCountToCreateGuild)
        {
            Toast(GetString("mp_guilds_create_error_seasons", MinSeasonsCountToCreateGuild));
        }
        else if (await new GuildNamePopup().Show() is { } name)
        {
            await MoveIn(() => StudioApi.CreateGuild(GetSessionId(), name));
        }
    }

    private void OnTalkClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpBlacktopStreetScreen>();

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
