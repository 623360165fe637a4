/*
 * Adds everything overhead to one MeshBuilder: the ceiling, crossing trusses, two rows of lamps
 * over the court and a ring of smaller lamps around the bowl. Build sets the shade for each group,
 * while AddLamp changes the surface itself, so the surface has to be set again after lamps. Lamps
 * also serves as the list of places from which Beams picks.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>The ceiling, its trusses and the lamps over the court.</summary>
internal static class RoofBuilder
{
    public const float Height = 29;
    public const float LampHeight = 23.5f;

    private const float TrussHeight = 25;
    private const float TrussReach = 44;
    private const float TrussStep = 3.4f;

    /// <summary>A ring of smaller lamps over the upper tier.</summary>
    private const float RingDistance = 19;
    private const float RingHeight = 25;
    private const float RingStep = 6.4f;

    private static readonly float[] TrussPlaces = [-21, -7.5f, 7.5f, 21];

    /// <summary>Where the lamps hang.</summary>
    public static IEnumerable<Vector3> Lamps
    {
        // Yields 24 places, twelve on one side and then twelve on the other, with x from -22 to
        // 22. Beams relies on this order: every third index from 1 on gives x = -18, -6, 6 and 18
        // on both sides.
        get
        {
            for (int side = -1; side <= 1; side += 2)
            {
                for (int i = 0; i < 12; i++)
                {
                    yield return new Vector3(-22 + i * 4, LampHeight, side * 10.5f);
                }
            }
        }
    }

    /// <summary>Lamps whose light is seen in the air.</summary>
    public static IEnumerable<Vector3> Beams => Lamps.Where((_, i) => i % 3 == 1);

    public static void Build(MeshBuilder mesh)
    {
        mesh.Surface = Surfaces.Ceiling;
        mesh.Shade = 0.35f;
        // The box is 1 thick and centered half of that above Height, so its underside lies exactly
        // at Height, where the outer wall ends.
        mesh.Box(new Vector3(0, Height + 0.5f, 0), new Vector3(110, 1, 96));
        mesh.Shade = 0.8f;
        mesh.Surface = Surfaces.DarkMetal;
        foreach (float place in TrussPlaces)
        {
            AddTruss(mesh, new Vector3(place, TrussHeight, 0), Vector3.UnitZ, 38);
        }

        for (int side = -1; side <= 1; side += 2)
        {
            // These two run above the lamp rows. Their lower bar at 24.2 has a radius of 0.13 and
            // so meets the lamp housings, whose tops are at 24.1.
            AddTruss(mesh, new Vector3(0, TrussHeight - 0.8f, side * 10.5f), Vector3.UnitX, TrussReach);
        }

        mesh.Shade = 1;
        foreach (Vector3 lamp in Lamps)
        {
            AddLamp(mesh, lamp, Vector3.UnitX, 1.7f);
        }

        foreach ((Vector3 point, Vector3 outward) in Bowl.Walk(RingDistance, RingStep))
        {
            // Crossing outward with up turns each lamp so that its length follows the bowl.
            AddLamp(mesh, point + Vector3.UnitY * RingHeight, Vector3.Cross(outward, Vector3.UnitY), 0.9f);
        }

        mesh.Surface = Surfaces.DarkMetal;
        for (int i = 1; i < Bowl.Stations.Count; i++)
        {
            // At 0.7 above the ring's height the bar touches the housings, which end at 0.6.
            mesh.Bar(Bowl.Stations[i - 1].At(RingDistance, RingHeight + 0.7f), Bowl.Stations[i].At(RingDistance, RingHeight + 0.7f), 0.12f, 4);
        }
    }

    private static void AddLamp(MeshBuilder mesh, Vector3 place, Vector3 along, float length)
    {
        mesh.Surface = Surfaces.DarkMetal;
        mesh.Box(place + Vector3.UnitY * 0.35f, new Vector3(length, 0.5f, length * 0.6f), along, 0.12f);
        mesh.Surface = Surfaces.Lamp;
        // The shining plate reaches from 0.02 to 0.10 above the place, just up to the underside of
        // the housing.
        mesh.Box(place + Vector3.UnitY * 0.06f, new Vector3(length * 0.82f, 0.08f, length * 0.41f), along, 0);
    }

    private static void AddTruss(MeshBuilder mesh, Vector3 center, Vector3 along, float reach)
    {
        // The section is a triangle: two upper bars 0.7 to either side and 1.5 up, and one lower
        // bar in the middle.
        Vector3 side = Vector3.Cross(along, Vector3.UnitY) * 0.7f;
        Vector3 up = Vector3.UnitY * 1.5f;
        Vector3 from = center - along * reach;
        Vector3 to = center + along * reach;
        mesh.Bar(from + side + up, to + side + up, 0.11f, 4);
        mesh.Bar(from - side + up, to - side + up, 0.11f, 4);
        mesh.Bar(from, to, 0.13f, 4);
        for (float place = -reach; place < reach; place += TrussStep)
        {
            // Each bay climbs from the lower bar to both upper ones within 1.7 and comes down
            // again at 3.4, where the next bay starts.
            Vector3 foot = center + along * place;
            Vector3 next = along * (TrussStep / 2);
            mesh.Bar(foot, foot + next + side + up, 0.05f, 3);
            mesh.Bar(foot, foot + next - side + up, 0.05f, 3);
            mesh.Bar(foot + next + side + up, foot + next * 2, 0.05f, 3);
            mesh.Bar(foot + next - side + up, foot + next * 2, 0.05f, 3);
        }
    }
}
