namespace Vexa.Desktop.Widgets;

/// <summary>Lets somebody turn to whom he talks, and look as he feels. Pictures that the user brought along stay as they are.</summary>
internal static class Faces
{
    public const double Left = -0.9;
    public const double Right = 0.9;

    public static Picture? Turn(Picture? picture, double turn, string expression) => picture is PortraitPicture portrait
        ? portrait with { Face = portrait.Face with { Turn = turn, Tilt = 0, Mouth = expression } }
        : picture;
}
