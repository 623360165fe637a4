namespace Vexa.Desktop.Art;

/// <summary>
/// How somebody is shown by his avatar text: "default/npc_portrait_…" was drawn by lot and is a new face for everybody,
/// "npc/npc_portrait_…" was picked and stays that face, "street/…" is one of the coach's five there, "family/…" looks like somebody else's child, "face/…" was put together feature by
/// feature, and anything else is a picture that the user brought along.
/// </summary>
internal static class Avatar
{
    private const string PickedFolder = "npc/";
    private const string DrawnFolder = "default/";

    public static Person Of(SportsPlayer player)
    {
        string text = DataContainer.Instance.GetAvatarText(player);
        if (player.EventId is { Length: > 0 } eventId && (text.Length == 0 || text.StartsWith(DrawnFolder, StringComparison.Ordinal)))
        {
            // He keeps the face that he had in his event.
            return new Person(eventId, player.IsFemale(), player.Age, Role.Player) { Mood = Moods.Of(player.Morale) };
        }

        // A legend looks the same in the album, in the shop and on the court.
        Person person = Of(text, player.IsLegendary() ? player.UniqueId! : player.Id, player.IsFemale(), player.Age);
        return person with { Mood = Moods.Of(player.Morale), OwnPicture = person.OwnPicture is { } own ? own with { Id = player.Id } : null };
    }

    public static Person Of(string text, string id, bool isFemale, int age)
    {
        if (FaceText.Read(text) is { } face)
        {
            return new Person(id, isFemale, age, Role.Player) { Face = face };
        }

        if (StreetFaces.Find(text, id, age) is { } neighbor)
        {
            return neighbor;
        }

        if (Family.Find(text, id, isFemale, age) is { } child)
        {
            return child;
        }

        string name = GetName(text);
        if (Person.FromPortraitName(name) is not { } cast)
        {
            return new Person(id, isFemale, age, Role.Player) { OwnPicture = text.Length > 0 ? new OwnPicture(text, id) : null };
        }

        return text.StartsWith(PickedFolder, StringComparison.Ordinal)
            ? cast with { Clothes = Clothes.Jersey }
            : new Person($"{id}/{name}", isFemale, age, Role.Player);
    }

    /// <summary>The portrait's name without its folder.</summary>
    public static string GetName(string text) => text[(text.LastIndexOf('/') + 1)..];
}
