/*
 * Lays a coach's portrait and a picture of a can over each other at the bottom of one panel, the
 * can to the right and in front, since it is the later child.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>The minor team's coach behind the bench, with the can before him.</summary>
public sealed class WateringCoach : Panel
{
    private static readonly ScenePicture Can = new("plant.can", Color.FromRgb(0x7C, 0x86, 0x95), Color.FromRgb(0xFF, 0x7A, 0x59));

    private readonly AvatarView face = new() { HasGround = false, CornerRadius = default, VerticalAlignment = VerticalAlignment.Bottom };

    /// <summary>
    /// The scale of -1 mirrors the can about its own middle, so it faces the other way without
    /// leaving its place.
    /// </summary>
    public WateringCoach() => Children.AddRange(
    [
        face,
        new PictureView
        {
            Source = Can,
            Width = 150,
            Height = 112,
            VerticalAlignment = VerticalAlignment.Bottom,
            HorizontalAlignment = HorizontalAlignment.Right,
            Margin = new Thickness(0, 0, 0, -2),
            RenderTransform = new ScaleTransform(-1, 1),
        },
    ]);

    public void SetCoach(MinorCoach coach) => face.SetNpc(coach);
}
