namespace Vexa.Desktop.Screens.Online;

/// <summary>Gamer tags as players type them.</summary>
internal static class GamerTags
{
    public const int Length = 7;

    /// <summary>Somebody else's tag in capitals. Nothing when it can't be one; then the player has been told why.</summary>
    public static string? Read(GameControl page, string? typed, StudioUser? player)
    {
        string tag = (typed ?? "").Trim().ToUpperInvariant();
        string? error = tag.Length < Length ? "mp_gamer_tag_error"
            : tag.Equals(player?.GamerTag, StringComparison.OrdinalIgnoreCase) ? "mp_gamer_tag_error_same"
            : null;
        if (error is not null)
        {
            page.ToastWithTranslation(error);
        }

        return error is null ? tag : null;
    }
}
