namespace Vexa.Desktop.Arena;

/// <summary>A piece of a picture, from 0 to 1; the top is 0.</summary>
internal readonly record struct PicturePlace(float Left, float Top, float Right, float Bottom)
{
    public static PicturePlace Of(float x, float y, float width, float height, float pictureWidth, float pictureHeight) =>
        new(x / pictureWidth, y / pictureHeight, (x + width) / pictureWidth, (y + height) / pictureHeight);
}
