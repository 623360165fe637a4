using Avalonia;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.League;

/// <summary>The evening before a club's first game: its team stands around the fresh varnish, which shows them upside down. Only the cat has been on it.</summary>
internal static class FreshFloor
{
    private const int MostPeople = 7;
    private const double Width = 1232;
    private const double FirstMiddle = 82;
    private const double PersonSize = 215;

    /// <summary>Where the floor ends and what stands there is mirrored.</summary>
    private const double Edge = 386;

    private const double FloorTop = 376;
    private const double MirrorLight = 0.16;
    private const int Steps = 14;

    private static readonly Point Door = new(1012, 462);
    private static readonly Rect Cat = new(412, 632, 170, 206);
    private static readonly Rect Circle = new(476, 500, 280, 280);

    /// <summary>What the drawn circle makes of an emblem that lies on the floor.</summary>
    private const double Flatness = 0.35;

    /// <param name="floor">In units of the hall's drawing.</param>
    /// <param name="team">Whose floor it is.</param>
    public static void Fill(PlanPanel floor, BasketballTeam team)
    {
        BasketballPlayer[] people = [.. team.ListPlayers.Take(MostPeople)];
        double apart = (Width - 2 * FirstMiddle) / Math.Max(1, people.Length - 1);
        foreach ((int index, BasketballPlayer player) in people.Index())
        {
            double left = FirstMiddle + index * apart - PersonSize / 2;
            floor.Add(MakePerson(player, team), new Rect(left, FloorTop - PersonSize, PersonSize, PersonSize));
            AvatarView mirrored = MakePerson(player, team);
            (mirrored.Opacity, mirrored.RenderTransform) = (MirrorLight, new ScaleTransform(1, -1));
            floor.Add(mirrored, new Rect(left, 2 * Edge - FloorTop, PersonSize, PersonSize));
        }

        floor.Add(new Emblem { Team = team, RenderTransform = new ScaleTransform(1, Flatness) }, Circle);
        Point cat = Cat.Center + new Point(20, 60);
        for (int step = 0; step < Steps; step++)
        {
            // From the door to where it sits; near steps are larger, left and right ones alternate.
            double way = step / (double)Steps, size = 14 + 20 * way;
            Point place = Door + (cat - Door) * way + new Point(0, step % 2 == 0 ? -0.35 * size : 0.35 * size);
            floor.Add(new SceneView { Scene = "floor.paw" }, new Rect(place.X, place.Y, size, size * 0.75));
        }

        floor.Add(new SceneView { Scene = "fridge.cat", Team = team }, Cat);
    }

    private static AvatarView MakePerson(BasketballPlayer player, BasketballTeam team)
    {
        AvatarView person = new() { HasGround = false };
        person.SetPlayer(player, team);
        return person;
    }
}
