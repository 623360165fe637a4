using Avalonia.Controls;
using Avalonia.Input.Platform;

namespace Vexa.Desktop.Framework;

/// <summary>The doors to the online modes, and the links that leave the game.</summary>
public abstract partial class GameControl
{
    /// <summary>Whether the career may enter the online modes; when not, the player is told why unless it is asked silently.</summary>
    public bool CanPlayMp(Season season, bool isSilent)
    {
        bool isOpen = CareerGates.CanPlayMp(season);
        if (!isOpen && !isSilent)
        {
            ToastWithTranslation("scenarios_mp_disabled");
        }

        return isOpen;
    }

    public static bool CanPostOnLeaderboards(Season season) => CareerGates.CanPostOnLeaderboards(season);

    /// <summary>Opens the online modes, which log in first and then go on to the given screen. A career as one player knows only duels.</summary>
    public void GoToMpMode(ScreenManager stack, Season? season, Type? redirectionScreen)
    {
        season ??= BasketballDataContainer.Instance.GetSeason();
        bool isDuellist = season is not null && CareerGates.CanDuel(season);
        if (season is null || (!isDuellist && !CanPlayMp(season, false)))
        {
            return;
        }

        Type hub = isDuellist ? typeof(MpMyPlayerScreen) : typeof(MpDashboardScreen);

        if (!BackendAccount.Instance.IsLoggedIn)
        {
            ToastWithTranslation("mp_login_error_network");
            return;
        }

        if (StudioCache.GetInstance().HasAccount())
        {
            stack.LoadScreen(hub, true);
        }
        else
        {
            stack.LoadScreen<MpLoginScreen>(true, new MpLoginArgs(redirectionScreen ?? hub));
        }
    }

    /// <summary>Opens a web page or a mail in the player's own program. Addresses of any other kind stay closed.</summary>
    public void OpenLink(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out Uri? link)
            && (link.Scheme == Uri.UriSchemeHttps || link.Scheme == Uri.UriSchemeMailto)
            && TopLevel.GetTopLevel(this) is { } window)
        {
            window.Launcher.LaunchUriAsync(link).Watch();
        }
    }

    /// <summary>Hands a text to the player, who pastes it wherever he wants to share it, and tells him so.</summary>
    public async Task CopyToClipboard(string text, string doneKey)
    {
        if (TopLevel.GetTopLevel(this)?.Clipboard is { } clipboard)
        {
            await clipboard.SetTextAsync(text);
            ToastWithTranslation(doneKey);
        }
    }
}
