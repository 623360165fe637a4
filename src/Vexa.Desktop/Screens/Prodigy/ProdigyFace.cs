namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>The prodigy's face, which grows older with him.</summary>
internal static class ProdigyFace
{
    private const int SchoolAge = 17;

    public static Person Of(ProdigyCharacter character) =>
        Avatar.Of(character.Avatar ?? "", ProdigyEngine.PrefsProdigy, character.IsFemale(), SchoolAge + character.Level) with { Clothes = Clothes.Hood };

    /// <summary>Somebody nobody has met yet.</summary>
    public static Person Draw(bool isFemale) => new(RandomExtension.GenerateId(), isFemale, SchoolAge, Role.Player) { Clothes = Clothes.Hood };

    /// <summary>He looks at the scale beside him.</summary>
    public static Picture? AtTheDoor(Person person, SportsTeam? team) => Faces.Turn(TeamUiUtils.GetPortrait(person, team, hasGround: false), Faces.Right / 3, "grin");
}
