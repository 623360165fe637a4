using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>Collects surfaces that show pieces of the <see cref="DressPicture"/>.</summary>
internal sealed class BoardBuilder
{
    private readonly List<BoardVertex> vertices = [];

    /// <summary>How much it shines by itself.</summary>
    public float Glow { get; set; }

    /// <summary>How fast the picture runs sideways.</summary>
    public float Speed { get; set; }

    public BoardVertex[] ToArray() => [.. vertices];

    /// <summary>From the lower left corner on, the way the picture is looked at.</summary>
    public void Add(Vector3 lowerLeft, Vector3 lowerRight, Vector3 upperRight, Vector3 upperLeft, PicturePlace place)
    {
        Bytes4 glow = Bytes4.Of(Glow, Speed, 0, 0);
        BoardVertex one = new(lowerLeft, new Vector2(place.Left, place.Bottom), glow);
        BoardVertex three = new(upperRight, new Vector2(place.Right, place.Top), glow);
        vertices.Add(one);
        vertices.Add(new BoardVertex(lowerRight, new Vector2(place.Right, place.Bottom), glow));
        vertices.Add(three);
        vertices.Add(one);
        vertices.Add(three);
        vertices.Add(new BoardVertex(upperLeft, new Vector2(place.Left, place.Top), glow));
    }
}
