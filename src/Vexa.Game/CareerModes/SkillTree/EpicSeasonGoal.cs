/*
 * Describes a goal that is measured at the season's end and, once reached, pays skill points.
 */
namespace Vexa.Game.CareerModes;

/// <summary>What a season can bring the club in skill points.</summary>
public sealed class EpicSeasonGoal
{
    public enum GoalType
    {
        Mvp = 0,
        Roy = 1,
        Coty = 2,
        FiveAllStars = 3,
        FiftyWins = 4,
        SixtyWins = 5,
    }

    /// <summary>
    /// The progression stores drawn goals by this id alone.
    /// </summary>
    public string Id { get; init; } = RandomExtension.GenerateShortId();
    public GoalType Type { get; init; }
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";
    public int RewardSkillPoints { get; init; } = 1000;
}
