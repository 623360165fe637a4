namespace Vexa.Desktop.Art;

/// <summary>
/// How somebody is shown by his avatar text: "default/npc_portrait_…" was drawn by lot and is a new face for everybody,
/// "npc/npc_portrait_…" was picked and stays that face, "family/…" looks like somebody else's child, "face/…" was put together feature by feature, and anything else is a picture that
/// the user brought along.
/// </summary>
/// <param name="Person">The face to draw, also while a picture is missing.</param>
/// <param name="Address">Where the user's picture comes from, if there is one.</param>
internal readonly record struct Avatar(Person Person, string? Address)
{
    private const string PickedFolder = "npc/";

    public static Avatar Of(SportsPlayer player)
    {
        string text = player.AvatarUrl is { Length: > 0 } own ? own : DataContainer.Instance.GetPlayerAvatar(player.id) ?? "";
        // A legend looks the same in the album, in the shop and on the court.
        Avatar avatar = Of(text, player.IsLegendary() ? player.uniqueId! : player.id, player.IsFemale(), player.age);
        return avatar with { Person = avatar.Person with { Mood = Moods.Of(player.morale) } };
    }

    public static Avatar Of(string text, string id, bool isFemale, int age)
    {
        if (FaceText.Read(text) is { } face)
        {
            return new Avatar(new Person(id, isFemale, age, Role.Player) { Face = face }, null);
        }

        if (Family.Find(text, id, isFemale, age) is { } child)
        {
            return new Avatar(child, null);
        }

        string name = GetName(text);
        if (Person.FromPortraitName(name) is not { } cast)
        {
            return new Avatar(new Person(id, isFemale, age, Role.Player), text.Length > 0 ? text : null);
        }

        return text.StartsWith(PickedFolder, StringComparison.Ordinal)
            ? new Avatar(cast with { Clothes = Clothes.Jersey }, null)
            : new Avatar(new Person($"{id}/{name}", isFemale, age, Role.Player), null);
    }

    /// <summary>The portrait's name without its folder.</summary>
    public static string GetName(string text) => text[(text.LastIndexOf('/') + 1)..];
}
