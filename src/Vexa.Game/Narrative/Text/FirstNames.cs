using System.Globalization;
using System.Text;

namespace Vexa.Game.Narrative;

/// <summary>Common first names of the three languages, by which a coach is known for a woman or a man. Nobody is named from here.</summary>
public sealed class FirstNames
{
    private readonly HashSet<string> women = [];
    private readonly HashSet<string> men = [];

    /// <summary>A name that women and men bear stands in both lists.</summary>
    public IReadOnlyCollection<string> ListWomen
    {
        get => women;
        init => women = [.. value.Select(Simplify)];
    }

    public IReadOnlyCollection<string> ListMen
    {
        get => men;
        init => men = [.. value.Select(Simplify)];
    }

    /// <summary>Whether "Zoe Miller" is a woman. A name that is unknown or both gives nothing away; "Jean" alone doesn't either, "Jean-Pierre" does.</summary>
    public bool? IsWoman(string name) => Simplify(name.Trim().Split(' ')[0]).Split('-')
        .Select(part => women.Contains(part) == men.Contains(part) ? (bool?)null : women.Contains(part))
        .FirstOrDefault(answer => answer is not null);

    /// <summary>Not everybody types capitals and accents.</summary>
    private static string Simplify(string name) => string.Concat(name.Normalize(NormalizationForm.FormD)
        .Where(letter => CharUnicodeInfo.GetUnicodeCategory(letter) != UnicodeCategory.NonSpacingMark)).ToUpperInvariant();
}
