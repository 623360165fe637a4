/*
 * Describes a pitcher, built from a name, a level and a starter flag, who answers true for the
 * pitching scout where other baseball players answer false.
 */
namespace Vexa.Game.Baseball;

[SavedRecord]
[NotBuiltYet]
public class BaseballPitcher : BaseballPlayer
{
    public bool isStarter;

    public static BaseballPitcher GeneratePitcher(string name, int level, bool isStarter, float coeffArg) =>
        new() { name = name, playerLevel = level, isStarter = isStarter };

    public override bool? IsForPitchingScout() => true;

    public bool IsCloser() => false;
}
