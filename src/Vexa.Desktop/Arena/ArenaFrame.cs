using Avalonia;

namespace Vexa.Desktop.Arena;

/// <summary>One picture of the arena.</summary>
/// <param name="Time">Seconds since the arena opened, for everything that moves by itself.</param>
/// <param name="Day">From 0, the evening of a match, to 1, all lights on.</param>
internal readonly record struct ArenaFrame(PixelSize Size, CameraPose Pose, float Time, float Day, ArenaQuality Quality);
