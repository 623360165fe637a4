using System.Globalization;

namespace Vexa.Game.Core;

/// <summary>Checks on what is typed, imported or downloaded.</summary>
public static class RegexUtilities
{
    /// <summary>Where the service of 3D portraits keeps its pictures; a deployment sets its own.</summary>
    private static readonly string AvatarModelsUrl = Environment.GetEnvironmentVariable("VEXA_AVATAR_URL") ?? "https://avatars.vexa.example/";

    private static readonly string[] ShippedPictures = ["default/", "npc/"];
    private static readonly string[] PictureEndings = [".jpg", ".jpeg", ".png"];

    /// <summary>One "@", no blanks, and a domain that is valid and has a dot inside.</summary>
    public static bool IsValidEmail(string? email)
    {
        if (string.IsNullOrEmpty(email) || email.Any(char.IsWhiteSpace) || email.Split('@') is not [{ Length: > 0 }, { Length: > 2 } domain])
        {
            return false;
        }

        try
        {
            return new IdnMapping().GetAscii(domain)[1..^1].Contains('.');
        }
        catch (ArgumentException)
        {
            return false;
        }
    }

    /// <summary>Whether a picture may be shown from this address: one that ships with the game, a 3D portrait, or a picture file on a safe web address.</summary>
    public static bool ValidateImageUrl(string? url)
    {
        if (url is null)
        {
            return false;
        }

        if (ShippedPictures.FirstOrDefault(folder => url.StartsWith(folder, StringComparison.Ordinal)) is { } shipped)
        {
            return url[shipped.Length..].Split('/').All(IsPictureName);
        }

        return url.StartsWith(AvatarModelsUrl, StringComparison.Ordinal)
            || url.StartsWith("https://", StringComparison.Ordinal) && PictureEndings.Any(ending => url.EndsWith(ending, StringComparison.Ordinal));
    }

    /// <summary>Without dots, so that no name leads out of the pictures' folder.</summary>
    private static bool IsPictureName(string name) =>
        name.Length > 0 && name.All(character => char.IsAsciiLetterOrDigit(character) || character is '_' or '-');
}
