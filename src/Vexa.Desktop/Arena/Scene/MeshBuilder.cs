/*
 * Turns simple shapes into a flat list of triangles, three vertices each, with no shared indices.
 * Box, Bar and Ring break down into Quad and Triangle, which are the ones that append to the list.
 * Surface and Shade are state that is read at the moment a shape is added, so callers set them
 * first and they stay set for later shapes. ToArray copies what has been collected so far.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>Collects triangles. Every shape takes the surface and shade set before it.</summary>
internal sealed class MeshBuilder
{
    private readonly List<ArenaVertex> vertices = [];

    public Surface Surface { get; set; } = new(0xFFFFFF);

    /// <summary>How much light reaches the place, from 0 to 1, apart from the lamps over the court.</summary>
    public float Shade { get; set; } = 1;

    public ArenaVertex[] ToArray() => [.. vertices];

    /// <summary>Corners run around the edge, either way: every surface is lit on the side that is looked at.</summary>
    public void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d) => Quad(a, b, c, d, Shade, Shade);

    /// <summary>The first two corners have one shade, the last two another.</summary>
    public void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float shadeAb, float shadeCd)
    {
        // The corners a, b and d give one normal for both triangles, so the four corners should
        // lie in a plane. If a, b and d lie on one line, the cross product is zero and cannot be
        // normalized.
        Bytes4 normal = Bytes4.Of(Vector3.Normalize(Vector3.Cross(b - a, d - a)));
        Bytes4 first = Surface.Color(shadeAb);
        Bytes4 last = Surface.Color(shadeCd);
        Bytes4 surface = Surface.Numbers;
        ArenaVertex one = new(a, normal, first, surface);
        ArenaVertex three = new(c, normal, last, surface);
        // The quad is split along the diagonal from a to c, into a-b-c and a-c-d.
        vertices.Add(one);
        vertices.Add(new ArenaVertex(b, normal, first, surface));
        vertices.Add(three);
        vertices.Add(one);
        vertices.Add(three);
        vertices.Add(new ArenaVertex(d, normal, last, surface));
    }

    public void Triangle(Vector3 a, Vector3 b, Vector3 c)
    {
        Bytes4 normal = Bytes4.Of(Vector3.Normalize(Vector3.Cross(b - a, c - a)));
        Bytes4 color = Surface.Color(Shade);
        vertices.Add(new ArenaVertex(a, normal, color, Surface.Numbers));
        vertices.Add(new ArenaVertex(b, normal, color, Surface.Numbers));
        vertices.Add(new ArenaVertex(c, normal, color, Surface.Numbers));
    }

    public void Box(Vector3 center, Vector3 size) => Box(center, size, Vector3.UnitX, 0);

    /// <summary>A standing box whose width runs along <paramref name="along"/>, with its edges cut off by <paramref name="bevel"/>.</summary>
    public void Box(Vector3 center, Vector3 size, Vector3 along, float bevel)
    {
        // The axes are width, height and depth. They are square to each other and of length one
        // only if along is a level unit vector.
        Vector3[] axes = [along, Vector3.UnitY, Vector3.Cross(along, Vector3.UnitY)];
        Vector3 half = size / 2;
        for (int axis = 0; axis < 3; axis++)
        {
            for (int sign = -1; sign <= 1; sign += 2)
            {
                Face(center, axes, half, axis, sign, bevel);
            }
        }

        // Without a bevel the strips would have no width and no usable normal, so they are left
        // out.
        if (bevel > 0)
        {
            Edges(center, axes, half, bevel);
        }
    }

    /// <summary>A round bar from one point to another.</summary>
    public void Bar(Vector3 from, Vector3 to, float radius, int sides = 6) => Bar(from, to, radius, radius, sides);

    public void Bar(Vector3 from, Vector3 to, float fromRadius, float toRadius, int sides)
    {
        Vector3 direction = Vector3.Normalize(to - from);
        // The helper axis must not be nearly parallel to the bar, or the cross product shrinks
        // towards zero. A steep bar therefore takes X, any other Y.
        Vector3 side = Vector3.Normalize(Vector3.Cross(direction, MathF.Abs(direction.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY));
        Vector3 other = Vector3.Cross(direction, side);
        for (int i = 0; i < sides; i++)
        {
            Vector3 one = Around(i);
            Vector3 next = Around(i + 1);
            // The last side ends at a full turn, where the first began, which closes the tube. Its
            // ends stay open.
            Quad(from + one * fromRadius, from + next * fromRadius, to + next * toRadius, to + one * toRadius);
        }

        Vector3 Around(int i)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / sides);
            return side * cos + other * sin;
        }
    }

    /// <summary>A lying ring of round section.</summary>
    public void Ring(Vector3 center, float radius, float thickness, int segments, int sides)
    {
        for (int i = 0; i < segments; i++)
        {
            for (int j = 0; j < sides; j++)
            {
                Quad(Point(i, j), Point(i, j + 1), Point(i + 1, j + 1), Point(i + 1, j));
            }
        }

        Vector3 Point(int segment, int side)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * segment / segments);
            (float up, float away) = MathF.SinCos(MathF.Tau * side / sides);
            // Thickness is the radius of the section, so the ring reaches from radius - thickness
            // to radius + thickness.
            float distance = radius + thickness * away;
            return center + new Vector3(cos * distance, up * thickness, sin * distance);
        }
    }

    private void Face(Vector3 center, Vector3[] axes, Vector3 half, int axis, int sign, float bevel)
    {
        int first = (axis + 1) % 3;
        int second = (axis + 2) % 3;
        Vector3 middle = center + axes[axis] * half[axis] * sign;
        // The face keeps its full distance from the center but shrinks by the bevel on each side,
        // which leaves room for the strips from Edges. The bevel has to stay below the smallest
        // half size.
        Vector3 u = axes[first] * (half[first] - bevel);
        Vector3 v = axes[second] * (half[second] - bevel);
        Quad(middle - u - v, middle + u - v, middle + u + v, middle - u + v);
    }

    private void Edges(Vector3 center, Vector3[] axes, Vector3 half, float bevel)
    {
        for (int axis = 0; axis < 3; axis++)
        {
            int first = (axis + 1) % 3;
            int second = (axis + 2) % 3;
            Vector3 along = axes[axis] * (half[axis] - bevel);
            for (int corner = 0; corner < 4; corner++)
            {
                // Corners 0 to 3 give the signs ++, -+, -- and +-, so three axes with four corners
                // make the twelve edges.
                float one = corner is 0 or 3 ? 1 : -1;
                float two = corner is 0 or 1 ? 1 : -1;
                // Here a lies on the border of one face and b on that of its neighbour; the strip
                // between them is the cut edge.
                Vector3 a = center + axes[first] * half[first] * one + axes[second] * (half[second] - bevel) * two;
                Vector3 b = center + axes[first] * (half[first] - bevel) * one + axes[second] * half[second] * two;
                Quad(a - along, b - along, b + along, a + along);
            }
        }

        for (int corner = 0; corner < 8; corner++)
        {
            // Each bit of the corner number picks a side of one axis: 5 is binary 101 and gives
            // (1, -1, 1).
            Vector3 sign = new((corner & 1) * 2 - 1, (corner >> 1 & 1) * 2 - 1, (corner >> 2 & 1) * 2 - 1);
            Triangle(Corner(sign, 0), Corner(sign, 1), Corner(sign, 2));
        }

        Vector3 Corner(Vector3 sign, int outermost)
        {
            Vector3 point = center;
            for (int axis = 0; axis < 3; axis++)
            {
                // Only the outermost axis keeps its full half size. The three points are thus the
                // nearest corners of the three faces that meet here, and the triangle closes the
                // hole between them.
                point += axes[axis] * sign[axis] * (half[axis] - (axis == outermost ? 0 : bevel));
            }

            return point;
        }
    }
}
