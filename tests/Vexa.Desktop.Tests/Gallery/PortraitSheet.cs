/*
 * Draws 120 people once and shows the same pictures in rows of three sizes, with name, age, role
 * and skin following from a running number.
 */
namespace Vexa.Desktop.Tests.Gallery;

public sealed class PortraitSheet() : ArtSheet(Row(People, 200, 8), Row(People, 64, 6), Row(People, 22, 3))
{
    private const int Count = 120;

    private static readonly Picture[] People = [.. Enumerable.Range(0, Count).Select(Draw)];

    /// <summary>Three players to two others, of every age and skin.</summary>
    private static PortraitPicture Draw(int number)
    {
        // Numbers 0 to 2 are players, 3 gets role 4 and 4 gets role 1.
        Role role = number % 5 < 3 ? Role.Player : (Role)(1 + number % 4);
        // Players are 18 to 37 years old, others 24 to 75: number 9 gives 24 + 63 % 52 = 35.
        Person person = new($"sample{number}", number % 3 == 2, role == Role.Player ? 18 + number % 20 : 24 + number * 7 % 52, role) { Skin = number * 7 % 10 };
        EmblemDesign team = Clubs[number % Clubs.Length].Emblem;
        return new PortraitPicture(Casting.GetFace(person), Outfit.For(person, team.First, team.Second), team.First);
    }
}
