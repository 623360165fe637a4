using System.Text.RegularExpressions;

namespace Vexa.Desktop.Framework;

/// <summary>The system library without which no window can be drawn. The loader hides its name among the places where it looked.</summary>
internal static partial class MissingLibrary
{
    /// <summary>Its name, such as "libfontconfig.so.1", or nothing when the failure has another reason.</summary>
    public static string? Find(Exception? failure)
    {
        for (; failure is not null; failure = failure.InnerException)
        {
            if (failure is DllNotFoundException && LibraryInNeed().Match(failure.Message) is { Success: true } found)
            {
                return found.Groups[1].Value;
            }
        }

        return null;
    }

    /// <summary>The game's own libraries are looked for in many folders, and named with them.</summary>
    [GeneratedRegex(@"^(lib[^\s/:]+\.so[^\s/:]*):", RegexOptions.Multiline)]
    private static partial Regex LibraryInNeed();
}
