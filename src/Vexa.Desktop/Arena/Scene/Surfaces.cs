/*
 * Holds the shared materials that builders assign to MeshBuilder.Surface before adding shapes.
 * They are records without setters after creation, so a variant is made with a with expression, as
 * the suites do with Lamp, and the shared one stays as it is.
 */
namespace Vexa.Desktop.Arena;

/// <summary>The materials of the building.</summary>
internal static class Surfaces
{
    public static readonly Surface Concrete = new(0x6B7280);
    public static readonly Surface Step = new(0x596070);
    public static readonly Surface Nosing = new(0xB8AE90, Glow: 0.06f);
    public static readonly Surface Wall = new(0x4A515D);
    /// <summary>
    /// With Team at 1 the grey is a factor: 0xC8 is 200 of 255, so about 78 percent comes back.
    /// </summary>
    public static readonly Surface TeamWall = new(0xC8C8C8, Team: 1);
    public static readonly Surface TeamPadding = new(0xE0E0E0, Team: 1, Gloss: 0.25f);
    public static readonly Surface TeamLight = new(0xFFFFFF, Team: 1, Glow: 1);
    public static readonly Surface Metal = new(0x9AA3AF, Gloss: 0.5f);
    public static readonly Surface DarkMetal = new(0x2B3038, Gloss: 0.3f);
    public static readonly Surface Black = new(0x0A0C10);
    public static readonly Surface Ceiling = new(0x2A2F38);
    public static readonly Surface Rim = new(0xFF7A35, Gloss: 0.6f);
    public static readonly Surface White = new(0xF4F4F0);
    public static readonly Surface Lamp = new(0xFFF6E4, Glow: 1);
    public static readonly Surface Glass = new(0xDCEBF5, Gloss: 1, Opacity: 0.16f);
    public static readonly Surface Net = new(0xF4F4F0, Opacity: 0.9f);
}
