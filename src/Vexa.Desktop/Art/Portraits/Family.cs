namespace Vexa.Desktop.Art;

/// <summary>Some looks run in the family: skin, hair, eyes and nose. Everything else is the child's own.</summary>
internal static class Family
{
    private static readonly string[] Greys = ["pepper", "silver", "white"];

    /// <summary>Nothing when the avatar text names no parent.</summary>
    public static Person? Find(string text, string id, bool isFemale, int age)
    {
        if (!text.StartsWith(DataContainer.FamilyPrefix, StringComparison.Ordinal))
        {
            return null;
        }

        string[] parent = text[DataContainer.FamilyPrefix.Length..].Split('/', 2);

        // As young as the child is now: hair doesn't turn grey in the cradle.
        Face model = Casting.GetFace(Avatar.Of(parent.ElementAtOrDefault(1) ?? "", parent[0], isFemale, age));
        Person child = new(id, isFemale, age, Role.Player) { Skin = model.Skin };
        Face own = Casting.GetFace(child);
        return child with
        {
            Face = own with
            {
                Head = model.Head,
                Nose = model.Nose,
                Eyes = model.Eyes,
                EyeColor = model.EyeColor,
                Brows = model.Brows,
                HairColor = Greys.Contains(model.HairColor) ? own.HairColor : model.HairColor,
            },
        };
    }
}
