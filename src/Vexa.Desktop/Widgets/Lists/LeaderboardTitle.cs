using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>A chip after a name on the leaderboard.</summary>
public sealed record LeaderboardTitle(string Text, Color Color)
{
    /// <summary>For kings and patrons.</summary>
    public static readonly Color Gold = Color.FromRgb(0xE6, 0xB9, 0x4F);
}
