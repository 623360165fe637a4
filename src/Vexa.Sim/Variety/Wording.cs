using System.Text.RegularExpressions;

namespace Vexa.Sim.Variety;

/// <summary>Knows a text again after names and chosen words were put in.</summary>
internal static partial class Wording
{
    /// <summary>The longest part that always reads the same.</summary>
    public static string FindCore(string text) => Gap().Split(text).MaxBy(part => part.Length)!;

    /// <summary>Where a name or a choice of words is put in.</summary>
    [GeneratedRegex(@"[A-Z][A-Z_0-9]{2,}|[{}|\[\]<>]|~\w+~")]
    private static partial Regex Gap();
}
