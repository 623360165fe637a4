namespace Vexa.Desktop.Widgets;

/// <summary>People of the storyline who look as it describes them, wherever they turn up.</summary>
internal static class StoryPeople
{
    private static readonly Dictionary<string, Func<Person>> People = new()
    {
        ["Redezazava"] = () => Draw(new Person("Redezazava", false, 68, Role.Staff) { Clothes = Clothes.Suit }),
        ["Leopold Harrow"] = () => Draw(new Person("Leopold Harrow", false, 36, Role.Staff) { Clothes = Clothes.Suit }),
        ["Linnet"] = () => Draw(new Person("Linnet", true, 19, Role.Staff)),
    };

    public static Person? Find(string name) => People.GetValueOrDefault(name)?.Invoke();

    /// <summary>None of them wears jewelry.</summary>
    private static Person Draw(Person person) => person with { Face = Casting.GetFace(person) with { HasEarrings = false } };
}
