/*
 * Describes a batter as a kind of baseball player and builds one from a name and a level;
 * positions listed twice weigh double in an even draw.
 */
namespace Vexa.Game.Baseball;

[SavedRecord]
[NotBuiltYet]
public class BaseballBatter : BaseballPlayer
{
    public static readonly IReadOnlyList<string> POSITIONS =
        ["1B", "1B", "2B", "2B", "3B", "3B", "RF", "RF", "CF", "CF", "LF", "LF", "C", "SS"];

    public bool IsSwitchHitter;

    public static BaseballBatter GenerateBatter(string name, string position, int level, float initialCoeff) => new() { name = name, playerLevel = level };
}
