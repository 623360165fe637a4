/*
 * Checks a roster against one requirement selected by Type; MpTask.IsOpenTo accepts a team only
 * when every condition in its list passes.
 */
namespace Vexa.Game.Online;

/// <summary>What a roster must or mustn't have for a task.</summary>
[SavedRecord]
[SavedName("MpVezoredTaskCondition")]
public sealed class MpTaskCondition
{
    public ConditionType Type;
    /// <summary>
    /// Read only for LEGEND_COUNT, as an inclusive minimum: with 2, two legends pass and one fails.
    /// </summary>
    public int ValueInt;
    public string? ValueString;

    [SavedRecord]
    public enum ConditionType
    {
        NONE = 0,
        NO_LEGEND = 1,
        LEGEND_COUNT = 2,
        EVENT_PLAYER = 3,
    }

    /// <summary>
    /// NONE and unlisted values pass; an empty roster meets NO_LEGEND but fails EVENT_PLAYER.
    /// </summary>
    public bool IsMetBy(BasketballTeam team) => Type switch
    {
        ConditionType.NO_LEGEND => !team.ListPlayers.Exists(player => player.IsLegendary()),
        ConditionType.LEGEND_COUNT => team.ListPlayers.Count(player => player.IsLegendary()) >= ValueInt,
        ConditionType.EVENT_PLAYER => team.ListPlayers.Exists(player => player.EventId == ValueString),
        _ => true,
    };
}
