namespace Vexa.Desktop.Arena;

/// <summary>Numbers that look like chance and are always the same for the same place.</summary>
internal static class Hash
{
    public static uint Of(int value)
    {
        uint mixed = (uint)value * 0x9E3779B9 + 0x7F4A7C15;
        mixed = (mixed ^ mixed >> 16) * 0x85EBCA6B;
        mixed = (mixed ^ mixed >> 13) * 0xC2B2AE35;
        return mixed ^ mixed >> 16;
    }

    /// <summary>From 0 to 1.</summary>
    public static float Share(int value) => (Of(value) & 0xFFFFFF) / (float)0xFFFFFF;
}
