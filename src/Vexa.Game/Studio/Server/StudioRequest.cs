using System.Collections.Specialized;
using System.Globalization;

namespace Vexa.Game.Studio;

/// <summary>One request as it has arrived: nothing in it has been checked.</summary>
/// <param name="Path">Below the studio's address, without what follows a question mark.</param>
/// <param name="Fields">The form, or the values behind the question mark.</param>
/// <param name="Visitor">Who asks.</param>
internal sealed record StudioRequest(string Path, NameValueCollection Fields, StudioVisitor Visitor)
{
    /// <summary>An empty text for a field that was not sent.</summary>
    public string this[string field] => Fields[field] ?? "";

    public bool IsSet(string field) => this[field].Equals("true", StringComparison.OrdinalIgnoreCase);

    /// <exception cref="StudioRefusal">The field holds no whole number.</exception>
    public int GetInt(string field) => int.TryParse(this[field], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int value) ? value : throw new StudioRefusal("studio_refused_unreadable");

    /// <summary>A score, which travels as its reciprocal.</summary>
    /// <exception cref="StudioRefusal">No match can end so.</exception>
    public int GetScore(string field) =>
        double.TryParse(this[field], NumberStyles.Float, CultureInfo.InvariantCulture, out double reciprocal) && reciprocal is > 0.001 and <= 1
            ? (int)Math.Round(1 / reciprocal)
            : throw new StudioRefusal("studio_refused_unreadable");

    /// <summary>What the path adds to the beginning that a desk knows: somebody's gamer tag, for example.</summary>
    public string GetRest(string beginning) => Uri.UnescapeDataString(Path[beginning.Length..]);
}
