namespace Vexa.Game.Core;

/// <summary>Two global save keys, and the addresses of the studio.</summary>
public static class AppConsts
{
    public const string PrefsSettings = "PREFS_SETTINGS";
    public const string PrefsPush = "PREFS_PUSH";

    /// <summary>The rules that online games are played by. A team is sent with this number, so that old and new ones don't meet.</summary>
    public const int MetaVersion = 15;

    /// <summary>The studio's web domain; a deployment sets its own.</summary>
    private static readonly string StudioUrl = Environment.GetEnvironmentVariable("VEXA_STUDIO_URL") ?? "https://vexa.example";

    /// <summary>The mailbox of the studio's support; a deployment sets its own.</summary>
    public static string SupportMail => Environment.GetEnvironmentVariable("VEXA_SUPPORT_MAIL") ?? "support@vexa.example";

    public static string AboutUrl => StudioUrl + "/tz20/about";

    public static string TermsUrl => StudioUrl + "/terms";

    public static string PrivacyPolicyUrl => TermsUrl + "#privacy";

    public static string DiscordUrl => GetCommunityUrl("discord");

    public static string GameLink => StudioUrl.Replace("://", "://go.", StringComparison.Ordinal) + "/qhr22";

    /// <summary>Without a domain of its own the game has no pages to lead to.</summary>
    public static bool HasStudioPages => Environment.GetEnvironmentVariable("VEXA_STUDIO_URL") is { Length: > 0 };

    /// <summary>The server of the online modes; nothing where the game answers itself. A session travels there, so only a safe way will do.</summary>
    public static Uri? StudioApiHost =>
        Uri.TryCreate(Environment.GetEnvironmentVariable("VEXA_STUDIO_API"), UriKind.Absolute, out Uri? host) && host.Scheme == Uri.UriSchemeHttps ? host : null;

    /// <summary>The studio's place in a network; its domain leads on to it.</summary>
    public static string GetCommunityUrl(string network) => StudioUrl.Replace("://", $"://{network}.", StringComparison.Ordinal);
}
