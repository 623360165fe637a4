namespace Vexa.Game.Services;

/// <summary>The analytics service that follows how far players come.</summary>
[NotBuiltYet]
public static class DevToDev
{
    public static void LevelUp(int level)
    {
    }
}
