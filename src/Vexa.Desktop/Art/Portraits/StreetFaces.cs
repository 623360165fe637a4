namespace Vexa.Desktop.Art;

/// <summary>The five of a street club from near: they look like the small people who wait on its road.</summary>
internal static class StreetFaces
{
    private static readonly Lazy<Features[]> Five = new(() => ArtFile.Read<Features[]>("street"));

    /// <summary>Nothing when the avatar text is nobody's of the street.</summary>
    public static Person? Find(string text, string id, int age)
    {
        if (!text.StartsWith(CityMatch.AvatarPrefix, StringComparison.Ordinal)
            || !int.TryParse(text.AsSpan(CityMatch.AvatarPrefix.Length), out int place)
            || Five.Value.ElementAtOrDefault(place) is not { } features)
        {
            return null;
        }

        Person person = new(id, features.Female, age, Role.Player) { Skin = features.Skin };
        return person with { Face = Casting.GetFace(person) with { Hair = features.Hair, HairColor = features.HairColor, Hat = null, HasHeadband = false } };
    }

    /// <summary>What can be seen from afar; all else follows from the id.</summary>
    private sealed record Features(bool Female, int Skin, string Hair, string HairColor);
}
