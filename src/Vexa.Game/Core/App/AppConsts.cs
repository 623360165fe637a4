namespace Vexa.Game.Core;

/// <summary>Two global save keys, and the addresses of the studio.</summary>
public static class AppConsts
{
    public const string PREFS_SETTINGS = "PREFS_SETTINGS";
    public const string PREFS_PUSH = "PREFS_PUSH";

    /// <summary>The rules that online games are played by. A team is sent with this number, so that old and new ones don't meet.</summary>
    public const int META_VERSION = 15;

    /// <summary>The studio's web domain; a deployment sets its own.</summary>
    private static readonly string StudioUrl = Environment.GetEnvironmentVariable("VEXA_STUDIO_URL") ?? "https://vexa.example";

    /// <summary>The mailbox of the studio's support; a deployment sets its own.</summary>
    public static string SUPPORT_MAIL => Environment.GetEnvironmentVariable("VEXA_SUPPORT_MAIL") ?? "support@vexa.example";

    public static string ABOUT_URL => StudioUrl + "/tz20/about";

    public static string TERMS_URL => StudioUrl + "/terms";

    public static string PRIVACY_POLICY_URL => TERMS_URL + "#privacy";

    public static string DISCORD_URL => GetCommunityUrl("discord");

    public static string GAME_LINK => StudioUrl.Replace("://", "://go.", StringComparison.Ordinal) + "/qhr22";

    /// <summary>Without a domain of its own the game has no pages to lead to.</summary>
    public static bool HasStudioPages => Environment.GetEnvironmentVariable("VEXA_STUDIO_URL") is { Length: > 0 };

    /// <summary>The server of the online modes; nothing where the game answers itself. A session travels there, so only a safe way will do.</summary>
    public static Uri? StudioApiHost =>
        Uri.TryCreate(Environment.GetEnvironmentVariable("VEXA_STUDIO_API"), UriKind.Absolute, out Uri? host) && host.Scheme == Uri.UriSchemeHttps ? host : null;

    /// <summary>The studio's place in a network; its domain leads on to it.</summary>
    public static string GetCommunityUrl(string network) => StudioUrl.Replace("://", $"://{network}.", StringComparison.Ordinal);
}
